// Letters, photographs and papers that the player takes a closer look at.
#include "levels/common/notes.h"

#include <algorithm>
#include <map>

#include "levels/common/remarks.h"
#include "platform/device.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/motion.h"
#include "shared/overlay.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace common_impl {

using scene::Channel;

namespace {

constexpr double FLIGHT = 0.3;

struct State {
  std::map<std::string, std::string> open;  // the big picture, by screen; also of those in its close-ups
  scene::Point from;                        // where the last one came from
  std::string flying;                       // the big picture that is on its way
};
PerLevel<State> state;

std::string big_of(const std::string& small, const std::string& big) {
  return big.empty() ? "spr_" + common::GetObjectName(small) + "_big" : big;
}

// What lies on top holds both pictures.
std::string place() {
  const std::string view = interface::GetCurrentInv(), zz = common::GetCurrentSubRoom();
  return !view.empty() ? view : !zz.empty() ? zz : common::GetCurrentRoom();
}

}  // namespace

std::string GetOpenNote() { return state->open[room::GetCurrent()]; }
bool IsNoteOpen() { return !state->flying.empty() || !GetOpenNote().empty(); }

bool PutAwayNote() {
  if (!IsNoteOpen()) return false;
  if (state->flying.empty()) scene::handler(GetOpenNote(), &scene::Change::press)();
  return true;
}

bool IsNoteOpen(const std::string& big) {
  return state->flying == big || std::ranges::any_of(state->open, [&](const auto& note) { return note.second == big; });
}

void NoteScale(const std::string& small, const std::string& big_picture, const NoteOptions& options) {
  const std::string big = big_of(small, big_picture);
  const auto rest = scene::get(big);
  if (!rest) return device::warn("the note " + small + " has no " + big);
  const bool opening = !IsNoteOpen();
  if (!state->flying.empty()) return;
  state->flying = big;
  if (!options.notlock) Lock(true);
  PlayAudio("sfx", opening ? "aud_clk_paper" : "aud_clk_paper2");
  if (opening) {
    state->from = scene::position_in(small, place());
    scene::set(big, {.opacity = 1,
                     .visible = true,
                     .active = true,
                     .input = true,
                     .hit_rect = scene::Rect{-1000, -1000, 2000, 2000}});  // a press anywhere closes it
    if (!options.notbbt) ShowBbt("bbt_" + common::GetObjectName(small));
  }
  for (const std::string& part : {small, small + "_shadow"})
    if (scene::exists(part)) motion::Fade(part, !opening, FLIGHT);
  const scene::Key away = {0, 3, state->from.x, state->from.y}, there = {0, 3, rest->x, rest->y};
  const auto after = [](scene::Key key) { return key.time = FLIGHT, key; };
  scene::animate(big, Channel::POSITION, {opening ? away : there, after(opening ? there : away)});
  scene::animate(big, Channel::SCALE, {{0, 3, double(!opening)}, {FLIGHT, 3, double(opening)}}, {.end = [=] {
                   if (!options.notlock) Lock(false);
                   // Its place may have closed meanwhile.
                   const bool stays = std::exchange(state->flying, "") == big && opening;
                   state->open[room::GetCurrent()] = stays ? big : "";
                   if (stays) return;
                   scene::set(big, {.x = rest->x, .y = rest->y, .opacity = 0, .active = false, .input = false});
                   overlay::ViewChanged();
                 }});
}

void NoteScaleClose(const std::string& small, const std::string& big_picture) {
  const std::string big = big_of(small, big_picture);
  state->open[room::GetCurrent()] = state->flying = "";
  // An item's view may close only when the player is in the next room.
  std::erase_if(state->open, [&](const auto& note) { return note.second == big; });
  scene::stop(small, Channel::OPACITY);  // it may still be fading
  scene::set(small, {.opacity = 1, .input = true});
  scene::set(big, {.opacity = 0, .input = false});
}

}  // namespace common_impl
