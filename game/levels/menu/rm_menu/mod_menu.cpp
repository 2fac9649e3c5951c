// The main menu, in front of the hotel: the way into the stories, and to all that is besides them.
#include "levels/menu/mod_menu.h"

#include "levels/common/cmn.h"
#include "levels/common/touch/port.h"
#include "platform/device.h"
#include "platform/input.h"
#include "platform/texts.h"
#include "shared/dialogs/dialogs.h"
#include "shared/interface/mod_interface.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace {

// The gear is two objects: the picture, which gear_over_angle turns, and the button, which is
// pressed and grows.
constexpr char GEAR[] = "spr_menu_but_gear", GEAR_BUTTON[] = "menu_but_gear";
constexpr char SUB_MENU[] = "menu_port_hub_sub_menu", BACK_BUTTON[] = "spr_menu_but_back_button";
constexpr char MUSIC[] = "aud_main_theme_mus", AMBIENCE[] = "aud_mainmenu_env";
constexpr double PRESS_TIME = 0.5, GROWN = 1.1;

struct State {
  bool sub_menu_active = false;
};
PerLevel<State> state;

void click() { common_impl::PlayAudio("sfx", "aud_menu_click"); }

// Its picture grows, and it acts when nothing else can be pressed any more.
void grow(const std::string& button, void (*act)()) {
  // The lambda owns the picture's name and is copied into the callback below, which runs after the
  // button argument may be gone.
  const auto to = [picture = "spr_menu_but_" + button](double scale) {
    motion::To(picture, scene::Channel::SCALE, scale, 0.1);
  };
  click();
  common_impl::PlayAudio("sfx", "aud_menter_menu");
  input::set_cursor(CURSOR_HAND);
  to(GROWN);
  port::TapDown(PRESS_TIME, [=] {
    // Cursor and size are put right before act runs, since act may lead out of the menu.
    input::set_cursor(CURSOR_DEFAULT);
    to(1);
    act();
  });
}

// The flag and the scene change together here and nowhere else, so close_gear_sub_menu can rely on
// the flag.
void show_sub_menu(bool on) {
  state->sub_menu_active = on;
  scene::set(SUB_MENU, {.opacity = double(on), .visible = on, .active = on, .input = on});
}

// The callback keeps only the pointer, so the button's name must outlive the press. Both callers
// pass constants of this file. Unlike grow, it enlarges the button at once, without motion.
void switch_sub_menu(const char* button, bool on) {
  click();
  scene::set(button, {.scale_x = GROWN, .scale_y = GROWN});
  port::TapDown(PRESS_TIME, [=] {
    show_sub_menu(on);
    scene::set(button, {.scale_x = 1, .scale_y = 1});
  });
}

void open_gear_sub_menu() { switch_sub_menu(GEAR_BUTTON, true); }

bool close_gear_sub_menu() {  // whether it was open
  if (state->sub_menu_active) switch_sub_menu(BACK_BUTTON, false);
  // The flag is cleared in the callback given to TapDown, not by the call above, so this still
  // reads true for a menu that is about to close. It depends on that callback running later.
  return state->sub_menu_active;
}

void gear_over_angle() {  // it turns a little, and rests
  // Each step starts from the angle the gear has now, so the turns add up and coming back to the
  // room causes no jump. With 1 of turning and 0.5 of rest, a step begins every 1.5, until
  // pre_close breaks the chain.
  motion::To(GEAR, scene::Channel::ANGLE, motion::Now(GEAR, scene::Channel::ANGLE) + 0.785, 1,
             [] { motion::After("tmr_gear", 0.5, gear_over_angle); });
}

// ---- The player's data, and how to be rid of them

// Only a phone's game has sent something of which the player can be rid.
void offer_data() {
  common::DialogWindowShow("common", "personaldata");
  if (!port::InDevices()) scene::set("txt_dialog_common", {.text = "str_dialog_common_personaldata_desktop"});
}

void load_data() {
  common::DialogWindowShow("common", "loaddata");
  // Here raw takes the words themselves, where text takes the id of a string.
  scene::set("txt_dialog_common", {.raw = port::InDevices() ? device::personal_data() : "Personal Data Info"});
}

void delete_data() {
  if (port::InDevices()) {
    device::delete_personal_data();
    // The intro starts its logos on a phone only when consent is 1, so with 0 it asks again. This
    // must be done before the room changes. On a desktop nothing is deleted and the intro simply
    // plays again.
    device::set_consent(0);
  }
  common_impl::StopAudio("mus", MUSIC, 0.2);
  common_impl::StopAudio("env", AMBIENCE, 0.2);
  common::GotoRoom("rm_intro");
}

// A plain function pointer, so a lambda in the table can't capture anything.
struct Entry {
  const char* button;
  void (*act)();
};
constexpr Entry ENTRIES[] = {
    {"options", common::MenuOptions},
    {"profile", common::MenuProfile},
    {"quit", common::MenuQuit},
    {"guide", [] { interface::StrategyGuideShow(); }},
    {"moregames", [] { common::GotoRoom("rm_moregames"); }},
    {"personaldata", offer_data},
    {"sequel", common::MenuSneakPeak},
    {"support", [] { device::open_support_page(); }},
    {"terms", [] { device::open_terms_page(); }},
    {"privacy", [] { device::open_privacy_page(); }},
};

void init() {
  show_sub_menu(false);
  // Each button gets its own copy of the pointer, with the click sound in front. Play and extra
  // stay out of the table because grow clicks for them and delays the action.
  for (const auto& [button, act] : ENTRIES)
    scene::set(std::string("menu_but_") + button, {.press = [act = act] {
                 click();
                 act();
               }});
  scene::set("menu_but_quit", {.visible = !port::InDevices()});  // a phone has its own way out
  scene::set("menu_but_play", {.press = [] { grow("play", common::MenuPlay); }});
  scene::set("menu_but_extra", {.press = [] { grow("extra", common::MenuExtra); }});
  scene::set("menu_but_credits", {.press = common::MenuCredits});
  scene::set(GEAR_BUTTON, {.press = open_gear_sub_menu});
  scene::set(BACK_BUTTON, {.press = [] { close_gear_sub_menu(); }});
  // These are the two buttons of the box that offer_data opens.
  dialog::AddBox("personaldata", {.left = {"loaddata", load_data}, .right = {"deletedata", delete_data}});

  const std::vector<Value> title = {texts::text("window_title_ce")};
  scene::set("txt_menu_sub_menu_version_txt", {.parameters = std::vector<Value>{device::project_version()}});
  scene::set("txt_menu_sub_menu_info_txt", {.parameters = title});
  // The same test picks the text in rm_sequel, so the button and the room behind it agree.
  const char* sequel = menu::sneak_next_val == 1 ? "str_sequel_sneakpeak" : "str_btn_sneakpeak_like";
  scene::set("txt_menu_but_sequel", {.text = sequel, .parameters = title});
}

void pre_open() {
  common_impl::EnvPlay({AMBIENCE});  // in place of that of the extras
  common_impl::PlayAudio("mus", MUSIC, {.loop = true});
  common_impl::PlayAudio("sfx", "level1/sfx/aud_ring_fall_menu");
  // The sub menu may have been open when the player left, so it is closed before the room is seen
  // again.
  show_sub_menu(false);
  gear_over_angle();
  if (device::platform() == "android") device::set_performance_mode(1);
  if (device::platform() == "ios") motion::After("tmr_menu_performance", 0.5, device::warn_performance);
}

// What winning a story has opened is told once. Says whether it was now.
bool tell_of(const std::string& story, bool& told, const char* box) {
  const CommonRecord& record = game_data.progress[story].common;
  // The order matters: told is set only once the story is won and gamestart is off. While
  // gamestart is on, the news is kept for a later visit. The first time, exchange gives false and
  // the box opens; after that it gives true and nothing happens.
  if (!record.gamewin || record.gamestart || std::exchange(told, true)) return false;
  common::DialogWindowShow("common", box);
  // By now told, which refers to a field of game_data, is already true.
  common::SaveProfiles();
  return true;
}

void tell_news() {
  // The second story is looked at only if the first had no news, so one box at most opens per
  // visit. If both are won, the second is told the next time.
  if (!tell_of("std", game_data.bonusunlock, "bonusunlock")) tell_of("ext", game_data.secretunlock, "secretunlock");
}

void open() { common::StartChecks(tell_news); }

void pre_close() {
  // The gear is either turning or waiting for its timer, so both are stopped. A timer left running
  // would start the next turn after the room is closed.
  scene::stop(GEAR, scene::Channel::ANGLE);
  scene::set("tmr_gear", {.playing = false});
}

}  // namespace

Module rm_menu() {
  return {"rm_menu",
          {{"Init", init},
           {"PreOpen", pre_open},
           {"Open", open},
           {"PreClose", pre_close},
           {"closeGearSubMenu", close_gear_sub_menu}}};
}
