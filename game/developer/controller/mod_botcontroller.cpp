// The bot's settings, its start and its stop.
#include "developer/controller/controller.h"
#include "developer/controller/order.h"
#include "developer/progress.h"
#include "platform/developer.h"
#include "shared/chapter.h"
#include "shared/mod_common.h"

namespace botcontroller {

namespace {

void read_settings() {
  Config& s = *settings;
  // One generic lambda serves the bool and the double fields, handing over the field's present
  // value with its key. A new setting needs both a field in Config and a read here.
  const auto read = [](const char* key, auto& value) { value = bot::BotGetConfigParam(key, value); };
  read("no_hint_skip", s.no_hint_skip), read("step_wait", s.step_wait), read("lock_wait_time", s.lock_wait_time);
  read("clicks_before_fake", s.clicks_before_fake), read("clicks_before_stop", s.clicks_before_stop);
  read("game_lock_check_max", s.game_lock_check_max), read("game_prg_repeats_count", s.game_prg_repeats_count);
  read("use_place_clicks", s.use_place_clicks), read("allow_skip", s.allow_skip), read("speed", s.speed);
  read("screenshot_steps_wait", s.screenshot_steps_wait), read("hint_screenshot_time", s.hint_screenshot_time);
  read("hint_on_step", s.hint_on_step), read("all_objs_touch", s.all_objs_touch), read("stop_on_mg", s.stop_on_mg);
  read("force_quit", s.force_quit), read("map_open", s.map_open), read("auto_bonus", s.auto_bonus);
  read("tutorial_skip", s.tutorial_skip), read("ho_skip", s.ho_skip), read("get_collect", s.get_collect);
  read("get_screensaver", s.get_screensaver), read("use_alternate_progress", s.use_alternate_progress);
}

void BotStart() {
  if (bot::IsRunning()) return;
  interface::InventoryAutoHideSet(false, true);
  *run = {};
  bot::ResetHands();
  // This fills the graph inside run, so it must follow the reset above. It also reads the story's
  // order, which BotInit has prepared by then.
  BotMakeGateConnections();
  bot::BeginRun(settings->speed);
  common::LogTrace(common::LOG_UNKNOWN,
                   "BotStart; " + Value(settings->speed).written() + "; " + common::GetCurrentRoom());
  // The game's own drags stay off for the whole run, until BotStop allows them again; a handler
  // that needs one has to switch them on around it.
  developer::allow_game_drags(false);
  BotStep();
}

// After a forced quit: from the menu back into the chapter, and there on.
bool resume() {
  const auto& quit = game_data.bot.force_quit;
  if (settings->force_quit <= 0 || !quit) return false;
  // This is the second half of the way back: the chapter has loaded and a room is there, so the
  // bot can start. In the menu there is no room yet, and the lines below load the chapter; its own
  // BotInit then offers resume again.
  if (!common::GetCurrentRoom().empty()) return BotStart(), true;
  if (quit->level == "menu" || !common::IsChapter(quit->level)) return false;  // a save may name anything
  common::LevelSwitch(quit->level);
  return true;
}

void BotRestartCurrentLevel() {
  // Stopping first also wipes the force-quit record, so the reloaded chapter finds nothing to
  // resume.
  BotStop("the chapter starts anew");
  common::LevelSwitch(game_data.current().common.chapter);
}

}  // namespace

void BotStop(const std::string& why) {
  bot::BotLog("stopped: " + why);
  // Drops the force-quit record with the rest, so a stopped bot isn't resumed at the next load.
  // What is in state stays, handlers included.
  game_data.bot = {};
  bot::EndRun();
  BotMakeScreenshot();
  developer::allow_game_drags(true);
  // Comes last, when the run is ended, the picture taken and the game's drags are back.
  bot::GiveUp();
}

void BotTryStartStop() { bot::IsRunning() ? BotStop("by the key") : BotStart(); }

// Goes through the module table by name, because a game's own module may or may not offer it.
void BotMakeScreenshot() { modules::Call("botcontroller_impl", "BotMakeScreenshot"); }

// Each element has one handler of a kind: adding another replaces the first. That is how a special
// handler added late takes over from a general one.
void AddForceHandler(const std::string& element, Handler h) { state->ForceHandler_events[element] = std::move(h); }
void AddActionHandler(const std::string& element, Handler h) { state->ActionHandler_events[element] = std::move(h); }
void AddStackHandler(const std::string& element, Handler h) { state->StackHandler_events[element] = std::move(h); }
void AddLockHandler(const std::string& element, Handler h) { state->LockHandler_events[element] = std::move(h); }

bool Execute(const State::Handlers& handlers, const std::string& element) {
  const auto handler = handlers.find(element);
  // False stands both for no handler and for one that has not acted; the bot may go on to its
  // other means in either case.
  return handler != handlers.end() && handler->second();
}

const std::vector<std::string>& GetProgressNames() {
  return settings->use_alternate_progress ? state->BotAlternateProgressNames : cheater::GetProgressNames();
}

// Elements in BotNoHintSkips are handed over apart from the list, so the order itself stays
// untouched.
std::string BotGetNextProgressName() { return bot::NextElement(GetProgressNames(), run->BotNoHintSkips); }

Module BotInit() {
  // The settings come first, as the order of the story depends on one of them. The order and the
  // handlers must both be in place before BotForceStart, which may set the bot going.
  read_settings();
  if (settings->use_alternate_progress)
    state->BotAlternateProgressNames = BotGetAlternateProgressNames(game::chapter.progress_names_room);
  botcontroller_impl::Init();
  bot::BotForceStart(BotStart, resume);

  Module m = {"botcontroller"};
  // The argument is compared as text: anything but "true" switches the bonus off.
  m["BonusEnabled"] = [](const Arguments& a) { state->bonus_enabled = a(0) == "true"; };
  m["BotTryStartStop"] = BotTryStartStop;
  m["BotStop"] = [] { BotStop("when asked to"); };
  m["BotRestartCurrentLevel"] = BotRestartCurrentLevel;
  return m;
}

}  // namespace botcontroller
