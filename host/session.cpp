// The program from the game's point of view: its first start, its level switches, its end.
#include "host/session.h"

#include <optional>
#include <utility>

#include "game.h"
#include "host/reset.h"
#include "host/scene/clock.h"
#include "host/scene/tree.h"
#include "host/stand_ins/stand_ins.h"
#include "platform/device.h"
#include "platform/messages.h"
#include "platform/session.h"

namespace {

bool over = true, starting = false;
std::optional<std::pair<std::string, std::string>> next;  // the level to switch to, and its parameter

void start(const std::string& level, const std::string& parameter) {
  starting = true;
  game::Start(level, parameter);
  starting = false;
}

// Nothing of what has played so far is heard of again.
void clear_stage() {
  host::reset_sounds();
  host::new_scene();
}

void switch_now() {
  const auto [level, parameter] = *std::exchange(next, {});
  clear_stage();
  start(level, parameter);
}

}  // namespace

void host::open(const Settings& settings) {
  clear_stage();
  reset_clock();
  next = {};
  over = false;
  reset_device(settings);
  reset_options();
  reset_store();
  reset_texts();
  reset_messages();
  reset_developer();
  check_stand_ins();
  call([] { start(device::setting("level"), device::setting("parameter")); });
}

void host::close() {
  call([] { messages::send(messages::APP_CLOSING); });
  clear_stage();
  reset_clock();
  over = true;
}

bool host::closed() { return over; }

namespace session {

void switch_level(const std::string& level, const std::string& parameter) {
  if (!next) host::when_idle(switch_now);
  next = {level, parameter};
}

bool level_loading() { return starting || next; }

// A level is there at once: there is no time to show a loading screen in.
void allow_loading_screen() {}
void level_loaded() {}

void quit() { over = true; }
void leave_application() { quit(); }

}  // namespace session
