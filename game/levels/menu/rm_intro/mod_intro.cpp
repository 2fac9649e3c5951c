// Before the main menu: who made the game, and how the story begins. On a phone the player is asked for consent first.
#include "levels/common/cmn.h"
#include "levels/common/touch/port.h"
#include "levels/menu/mod_menu.h"
#include "platform/device.h"
#include "platform/session.h"
#include "shared/analytics.h"
#include "shared/interface/int_pause.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace {

constexpr char LOGO[] = "obj_intro_logo", ANIMS[] = "obj_intro_anims", VIDEO[] = "vid_intro_video";
constexpr char NOISE[] = "level1/sfx/aud_preintro", VOICE[] = "level1/voc/aud_preintro_voc";
// The order here is the order of showing, and each name completes two picture files and a text id
// in prepare. Index 2 is the one for which fade_in and hold bring in the animations.
constexpr const char* LOGOS[] = {"publisher", "studio", "sound"};
constexpr double FADE_TIME = 0.8, HOLD_TIME = 2.5;

struct State {
  size_t logo = 0;  // on view
  bool video_ended = false;
};
PerLevel<State> state;

void fade_in();

// Sets a logo up unseen: opacity 0 is where fade_in starts from, and input stays off until hold,
// so a press can't cut the fade in short.
void prepare(size_t logo) {
  state->logo = logo;
  const std::string pictures = "assets/levels/menu/rm_intro/";
  scene::set("spr_intro_logo_back", {.picture = pictures + "back_" + LOGOS[logo]});
  scene::set("spr_intro_logo", {.picture = pictures + "logo_" + LOGOS[logo]});
  scene::set("txt_intro_logo", {.text = std::string("str_intro_") + LOGOS[logo]});
  scene::set(LOGO, {.opacity = 0, .active = true, .input = false});
}

// Once, whether it is skipped or not.
void end_video(bool skipped) {
  // Both a skip and the video's own end lead here. The first sets the flag and the other returns,
  // so the room is left once per showing.
  if (std::exchange(state->video_ended, true)) return;
  interface::DialogVideoHide();
  // The sounds were started apart from the video, so a skip has to stop them too.
  if (skipped) {
    common_impl::StopAudio("sfx", NOISE, 0.2);
    common_impl::StopAudio("voc", VOICE, 0.2);
  }
  if (port::InDevices()) device::analytics(analytics::INTRO_ENDED, {skipped ? "yes" : "no"});
  motion::Wait(0.6, [] { common::GotoRoom("rm_menu"); });
  session::allow_loading_screen();
}

void start_video() {
  // The room can be entered again, as when the menu deletes the player's data. A flag left set
  // would make end_video return at once.
  state->video_ended = false;
  interface::DialogVideoShow("obj_intro_video", true, [] { end_video(true); });
  scene::play(VIDEO, [] { end_video(false); });
  common_impl::PlayAudio("sfx", NOISE);
  common_impl::PlayAudio("voc", VOICE);
}

void next() {
  if (state->logo + 1 == std::size(LOGOS)) return start_video();
  prepare(state->logo + 1);
  fade_in();
}

void fade_out() {
  // Input goes off first, so a second press can't call fade_out again and run next twice.
  scene::set(LOGO, {.input = false});
  motion::Fade(LOGO, 0, FADE_TIME, next);
}

void hold() {  // a press ends it
  scene::set(ANIMS, {.active = state->logo == 2});
  scene::set(LOGO, {.input = true});
  // The opacity is 1 already, so this fade serves as a timer. A logo that nobody presses takes 0.8
  // + 2.5 + 0.8 = 4.1 in all.
  motion::Fade(LOGO, 1, HOLD_TIME, fade_out);
}

void fade_in() {
  const bool last = state->logo == 2;
  if (last) common_impl::PlayAudio("sfx", "aud_picture");
  scene::set(ANIMS, {.visible = last});
  motion::Fade(LOGO, 1, FADE_TIME, hold);
}

void ask_for_consent() {
  static constexpr scene::Point PLACE = {512, 334};
  scene::set("spr_dialog_gdpr_back", {.y = 50, .opacity = 1});
  const auto open = [] { common::FindDialog("gdpr")->Open("", PLACE); };
  interface::WindowShow("wnd_dialog_gdpr", {.shown = open, .from = PLACE, .to = PLACE});
}

void open();

void wait_for_start() {
  // Asks again every 0.5 until the start is allowed, then goes back through open, so that consent
  // is still checked.
  if (device::start_allowed())
    open();
  else
    motion::After("tmr_intro_gamecanstart", 0.5, wait_for_start);
}

void open() {
  // A desktop goes straight to the logos. A phone without consent stops after the question, and
  // gdprAcceptNextStep starts the logos instead.
  if (!port::InDevices()) return fade_in();
  device::analytics(analytics::INTRO_OPENED);
  if (!device::start_allowed())
    wait_for_start();
  else if (device::consent() != 1)
    ask_for_consent();
  else
    fade_in();
}

}  // namespace

Module rm_intro() {
  Module m = {"rm_intro"};
  m["Init"] = [] {
    if (device::platform() == "android") device::set_performance_mode(1);
    scene::set(LOGO, {.press = fade_out});
    prepare(0);
    session::level_loaded();
  };
  m["Open"] = open;
  m["Close"] = [] {
    scene::set(ANIMS, {.visible = false, .active = false});
    // Back to the first logo, unseen, so that the next visit doesn't begin with the last one.
    prepare(0);
  };
  m["gdprAcceptNextStep"] = [] {
    if (device::platform() == "android") int_pause::Hide();
    fade_in();
  };
  return m;
}
