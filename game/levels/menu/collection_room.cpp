/*
 * Builds the module of a collection room out of a few callbacks, and supplies the animations that
 * such rooms share. Make wraps the callbacks of a Room: PreOpen silences the music and hides the
 * bottom panel before the room prepares itself, and Close undoes this. Reveal, Grow and Shrink
 * lock the input, animate, unlock and only then call the handler they were given.
 */
#include "levels/menu/collection_room.h"

#include "levels/common/cmn.h"
#include "shared/interface/widget.h"
#include "shared/mod_common.h"
#include "shared/motion.h"

namespace collection_room {

namespace {

constexpr char BOTTOM[] = "spr_bottom_background_ui", MUSIC[] = "mus_env/aud_ho_mus_env";
constexpr double ZOOM_TIME = 0.3;

// Growing runs the scale from 0 to 1, shrinking from 1 to 0. Scale and position take the same
// time, so one end handler serves both.
void zoom(const std::string& picture, scene::Point from, scene::Point to, bool grows, scene::Handler end) {
  common_impl::Lock(true);
  scene::animate(picture, scene::Channel::SCALE, {{0, 3, double(!grows)}, {ZOOM_TIME, 3, double(grows)}});
  scene::animate(picture, scene::Channel::POSITION, {{0, 3, from.x, from.y}, {ZOOM_TIME, 3, to.x, to.y}}, {.end = [=] {
                   // The lock is lifted before the handler runs, because the handler may start a
                   // locked animation of its own, as the torn pictures do after Grow.
                   common_impl::Lock(false);
                   end();
                 }});
}

}  // namespace

void Leave() {
  const std::string from = common::GetCurrentRoom();  // "": the menu
  common::GotoRoom(from.empty() ? "rm_extra" : from);
}

Module Make(const Room& room) {
  Module m = {"rm_" + room.name};
  m["Init"] = [=] {
    interface::BindButton("obj_" + room.name + "_btn_" + room.button, room.exit);
    room.init();
  };
  m["PreOpen"] = [=] {
    common_impl::StopAllMus();
    common_impl::StopMusEnv();
    common_impl::PlayAudio("mus_env", MUSIC, {.loop = true});
    scene::set(BOTTOM, {.visible = false});
    room.pre_open();
  };
  m["Close"] = [=] {
    common_impl::StopAudio("mus_env", MUSIC, 0.2);
    scene::set(BOTTOM, {.visible = true});
    room.close();
    // Without a current room the player came from the menu, and there is no chapter room whose
    // interface and sounds must come back.
    if (common::GetCurrentRoom().empty()) return;
    common_impl::ExitRmWithoutInterface();
    common_impl::PlayMusEnv();
  };
  m["Hide"] = Leave;
  return m;
}

void Reveal(const std::string& thing, double seconds, scene::Handler end) {
  common_impl::Lock(true);
  scene::animate(thing, scene::Channel::OPACITY, {{0, 0, 0}, {seconds, 0, 1}}, {.end = [end = std::move(end)] {
                   common_impl::Lock(false);
                   end();
                 }});
}

void Grow(const std::string& picture, scene::Point from, scene::Point to, scene::Handler end) {
  zoom(picture, from, to, true, std::move(end));
}

void Shrink(const std::string& picture, scene::Point from, scene::Point to, scene::Handler end) {
  zoom(picture, from, to, false, std::move(end));
}

}  // namespace collection_room
