// Who has made the game, to its own melody. Here a story ends, too; in the middle of one the player goes back to it.
#include "interface/int_timer_secret.h"
#include "levels/common/cmn.h"
#include "levels/menu/mod_menu.h"
#include "platform/input.h"
#include "platform/store.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace {

constexpr char SCREEN[] = "rm_credits", COLUMN[] = "obj_credits_screens", THEME[] = "aud_main_theme_mus";
constexpr double TOP = 170, BOTTOM = -3610, SCROLL_TIME = 107, FADE_TIME = 2;

struct State {
  bool left = false;
};
PerLevel<State> state;

void save() {
  CommonRecord& story = game_data.current().common;
  if (common::IsStoryOver()) story.gamewin = true, story.gamestart = false;
  common::SaveProfiles();
  store::save_settings();
}

void leave() {
  if (std::exchange(state->left, true)) return;  // the fade at its end may be under way already
  common_impl::StopAllMus();
  if (common::IsStoryOver()) {
    save();
    input::set_cursor(CURSOR_DEFAULT);
    return common::LevelSwitch("menu", "game");
  }
  const std::string from = common::GetCurrentRoom();  // "": the menu
  common::GotoRoom(from.empty() ? "rm_menu" : from);
}

void init() {
  menu::BindButton("obj_credits_btn_quit", [] {
    scene::set(SCREEN, {.input = false});
    leave();
    common_impl::PlayAudio("sfx", "common/audio/aud_menu_click");
  });
}

void pre_open() {
  *state = {};
  if (!common::GetCurrentRoom().empty()) common_impl::ShowHud(false);
  int_timer_secret::PauseTimer();  // the room that he comes back to starts it again
  common_impl::StopMusEnv();
  common_impl::StopAllMus();
  common_impl::EnvPlay({THEME}, 0.5);
  if (game_data.currentprogress == "std" || game_data.currentprogress == "ext") save();
}

void open() {
  scene::animate(COLUMN, scene::Channel::Y, {{0, 0, TOP}, {SCROLL_TIME, 0, BOTTOM}},
                 {.end = [] { motion::Fade(SCREEN, 0, FADE_TIME, leave); }});
}

void close() {
  scene::stop(SCREEN, scene::Channel::OPACITY);
  scene::stop(COLUMN, scene::Channel::Y);
  scene::set(COLUMN, {.y = TOP});
  common_impl::StopAudio("env", THEME, 2.5);
  if (common::GetCurrentRoom().empty()) return;
  common_impl::ExitRmWithoutInterface();
  common_impl::PlayMusEnv();
}

}  // namespace

Module rm_credits() {
  return {SCREEN, {{"Init", init}, {"PreOpen", pre_open}, {"Open", open}, {"Close", close}, {"Exit", leave}}};
}
