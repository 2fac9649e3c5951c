/*
 * Runs a small search for a list of objects and keeps the finds in the record of the task, so that
 * they outlast the panel. Show sets up the panel and makes the objects still missing pressable. A
 * press leads to find, which records the object, fades it out and then calls check. When the count
 * is full, check marks the task done and goes on to won, directly or through the prize dialog. The
 * input is locked from the press until check, and for the dialog the lock stays on.
 */
#include "interface/int_button_mini_ho.h"

#include <algorithm>

#include "levels/common/effects.h"
#include "levels/common/hidden_objects.h"
#include "levels/common/hint.h"
#include "levels/common/mod_common_impl.h"
#include "platform/device.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace int_button_mini_ho {

namespace {

constexpr char WIDGET[] = "int_button_mini_ho", PANEL[] = "obj_int_button_mini_ho",
               PICTURE[] = "spr_int_button_mini_ho_picture";
constexpr char AMBIENCE[] = "aud_new_ho_env";
constexpr char LOCK[] = "win_ho";  // the dialog that shows the prize takes it off
constexpr double SLIDE_TIME = 0.6, FIND_TIME = 0.5, DISTANCE = 150;

struct State {
  interface::MiniHo search;
  double away = 0;  // x of the panel behind the edge
};
PerLevel<State> state;

// Follows the record without a test, so it may be used once Show has made sure that the task has
// one.
std::vector<FoundEntry>& found() { return common_impl::FindRecord(state->search.task)->found; }

bool is_found(const std::string& object) {
  return std::any_of(found().begin(), found().end(), [&](const FoundEntry& entry) { return entry.object == object; });
}

void refresh() {
  const auto& objects = state->search.objects;
  scene::set("txt_int_button_mini_ho_count",
             {.raw = std::to_string(found().size()) + "/" + std::to_string(objects.size())});
  // The hint moves on to the first object not yet found. The prefix of the task decides whether it
  // is given as the thing to get or as the place to use.
  const auto hint = common_impl::hint->find(state->search.task);
  const auto next = std::find_if_not(objects.begin(), objects.end(), is_found);
  if (hint == common_impl::hint->end() || next == objects.end()) return;
  (common::GetObjectPrefix(state->search.task) == "get" ? hint->second.get_obj : hint->second.use_place) = *next;
}

void won() {
  const std::string task = state->search.task;
  const bool screen_first = state->search.no_dialog;
  Hide();
  if (screen_first) modules::Call(room::GetCurrent(), task);
  common::CallEventHandler(task);
  if (!screen_first) modules::Call(room::GetCurrent(), task);
}

void check() {
  // A task already done does not count as a win again, so showing a finished search gives no
  // second prize.
  const bool all = found().size() >= state->search.objects.size() && !common_impl::IsEventDone(state->search.task);
  if (all) common_impl::SetEventDone(state->search.task);
  // The lock taken by find is released here unless the prize dialog is about to open.
  if (!all || state->search.no_dialog) common_impl::Lock(false, LOCK);
  if (!all) return;
  if (state->search.no_dialog) return won();
  interface::DialogHoShow("spr_" + state->search.place + "_win", won);
  common_impl::PlayAudio("sfx", "aud_win_miniho");
}

// A copy is told by the last character of the object's name: for an object ending in 3 it is
// copies plus _3. So the objects of one search need different last characters.
void remove_copy(const std::string& copies, const std::string& object) {
  if (!object.empty()) scene::remove(copies + "_" + object.back());  // a damaged save may hold a find without a name
}

void find(const std::string& object) {
  common_impl::Lock(true, LOCK);
  remove_copy(state->search.copies, object);
  // Recorded before the fade, so that refresh below already counts it and moves the hint on while
  // the object is still fading.
  found().push_back({.task = "", .item = "", .object = object});
  common_impl::PlayAudio("sfx", "aud_clk_ho_sfx1");
  const std::string sparkle = common_impl::SparkleOnTop(object);
  motion::Fade(object, 0, FIND_TIME, [=] {
    for (const auto& gone : {sparkle, object}) scene::remove(gone);
    check();
  });
  refresh();
}

}  // namespace

void Init() { scene::detach(WIDGET); }

void Show(const interface::MiniHo& search) {
  if (!common_impl::FindRecord(search.task)) return device::warn("no element " + search.task);
  state->search = search;
  std::vector<FoundEntry> hidden;
  for (const auto& object : search.objects) hidden.push_back({.task = "", .item = "", .object = object});
  found() = common_impl::CheckedFinds(found(), hidden);
  common_impl::PlayAudio("env", AMBIENCE, {.loop = true});
  const std::string place = "zz_" + search.place;
  const scene::Size size = scene::drawn_size(place);
  scene::attach(WIDGET, place);
  scene::set("obj_int_button_mini_ho_root", {.y = size.height / 2 - 55 + search.height});
  scene::set("obj_int_button_mini_ho_crop",
             {.clip_rect = scene::Rect{-size.width / 2, -size.height, size.width, 2 * size.height}});
  if (scene::exists(search.picture)) {  // it may have been found since the panel was shown last
    scene::remove(PICTURE);
    scene::copy_object(search.picture, PICTURE, PANEL);
    scene::set(PICTURE, {.x = 0, .y = -14, .input = false});
  }
  for (const auto& object : search.objects) {
    // Finds kept in the record are taken out of the close-up again, as the scene may still have
    // them.
    if (is_found(object))
      scene::remove(object);
    else
      scene::set(object, {.press = [=] { find(object); }});
  }
  refresh();
  // For a place 600 wide the panel waits at -65 - 300 = -365 and comes to rest at -215.
  state->away = -65 - size.width / 2;
  scene::set(PANEL, {.x = state->away});
  motion::To(PANEL, scene::Channel::X, state->away + DISTANCE, SLIDE_TIME, {}, 2);
  // If the record holds the full number but the task is not done, the win follows at once, without
  // a press.
  check();
}

void Hide() {
  common_impl::StopAudio("env", AMBIENCE);
  motion::To(
      PANEL, scene::Channel::X, state->away, SLIDE_TIME, [] { scene::detach(WIDGET); }, 2);
}

// Needs no search to be on view: it goes by the record of the task and not by the state.
void UpdateLocation(const std::string& task, const std::string& copies) {
  const ElementRecord* record = common_impl::FindRecord(task);
  if (!record) return;
  for (const FoundEntry& entry : record->found) remove_copy(copies, entry.object);
}

}  // namespace int_button_mini_ho
