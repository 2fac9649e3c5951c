/*
 * Shows what the present stage of the secret hunt seeks and how many have been found. Show takes
 * the task from game_data.secret and fills in words, count and icon before the panel slides in.
 * The root carries the place at the edge of the view and the body the slide, so a change of width
 * does not disturb a running animation.
 */
#include "interface/int_morph_secret.h"

#include "interface/int_taskpanel_secret.h"
#include "platform/device.h"
#include "shared/mod_common.h"
#include "shared/motion.h"

namespace int_morph_secret {

using scene::Channel;

namespace {

constexpr char ROOT[] = "obj_int_morph_secret_root", BODY[] = "obj_int_morph_secret";
constexpr char COUNTER[] = "txt_int_morph_secret_counter";
constexpr char ICON[] = "spr_int_morph_secret_icon", GREY_ICON[] = "spr_int_morph_secret_icon_off";
constexpr double POS_X = -43, POS_Y = 280;
constexpr double MOVE_ANIM_POS_X_BEG = -188, MOVE_ANIM_POS_X_END = 193, MOVE_ANIM_TIME = 0.6;

void SetTaskText(const std::string& task) {
  scene::set("txt_int_morph_secret_task", {.text = "str_task_secret_" + task});
}

void SetTaskIcon(const std::string& task) {
  const std::string picture = "assets/interface/resources/morph_secret/" + task;
  scene::set(ICON, {.picture = picture});
  scene::set(GREY_ICON, {.picture = picture + "_off"});
}

// One that is out already goes back first.
void slide_in() {
  const double from = motion::Now(BODY, Channel::X);
  // The way back takes time by its length: 0.6 seconds from 193, 0.3 from 2.5, which is halfway,
  // and none from -188, where the first two keys fall together.
  const double back = MOVE_ANIM_TIME * (from - MOVE_ANIM_POS_X_BEG) / (MOVE_ANIM_POS_X_END - MOVE_ANIM_POS_X_BEG);
  scene::animate(BODY, Channel::X,
                 {{0, 2, from}, {back, 2, MOVE_ANIM_POS_X_BEG}, {back + MOVE_ANIM_TIME, 2, MOVE_ANIM_POS_X_END}});
}

}  // namespace

void Init() { scene::set(BODY, {.x = MOVE_ANIM_POS_X_BEG}); }
// Half of the width beyond 1024 lies to the left of 0, so a width of 1366 puts the root at -43 -
// 171 = -214.
void WideScreenUpdate() { scene::set(ROOT, {.x = POS_X - (device::app_width() - 1024) / 2, .y = POS_Y}); }

void Show() {
  const std::string task = game_data.secret.curren_task;
  scene::set(ROOT, {.visible = true, .active = true, .input = true});
  SetTaskText(task);
  SetTaskCount(task);
  SetTaskIcon(task);
  slide_in();
  int_taskpanel_secret::UpdateAchievpanel();
}

void Hide() {
  // Presses stop at once, while the panel is still sliding out.
  scene::set(ROOT, {.input = false});
  motion::To(BODY, Channel::X, MOVE_ANIM_POS_X_BEG, MOVE_ANIM_TIME, {}, 1);
}

void SetTaskCount(const std::string& task) {
  const secret::Record& run = game_data.secret;
  scene::set(COUNTER, {.raw = std::to_string(run.found(task)) + " / " + std::to_string(run.total(task))});
}

void UpdateTaskIcon(const std::string& task) {
  // Asks about the current room only. The two icons swap opacity, so exactly one of them is
  // opaque.
  const bool any_left = game_data.secret.first_left(common::GetCurrentRoom(), task);
  scene::set(ICON, {.opacity = double(any_left)});
  scene::set(GREY_ICON, {.opacity = double(!any_left)});
}

void ShowCounter(bool on) { scene::set(COUNTER, {.opacity = double(on)}); }

// Reads the label and not the record, so it returns what SetTaskCount last wrote there.
std::string GetCounter() {
  const std::string shown = scene::lettering(COUNTER).raw;
  return shown.empty() ? "0/0" : shown;
}

}  // namespace int_morph_secret
