#pragma once  // What the files of the bot controller share. An action says true when it has acted, or the bot must
              // wait.
#include <map>
#include <optional>
#include <set>
#include <string>
#include <vector>

#include "developer/bots/hands.h"
#include "developer/bots/run.h"
#include "developer/controller/mod_botcontroller.h"
#include "shared/per_level.h"

namespace botcontroller {

inline constexpr double MOMENT = 1;  // seconds in which a click takes effect

// bot.<name>, with their defaults; docs/developer.md tells what they do.
struct Config {
  bool no_hint_skip = true, allow_skip = true, hint_on_step = false, stop_on_mg = false, auto_bonus = false;
  bool tutorial_skip = true, ho_skip = false, get_collect = false, get_screensaver = false;
  bool use_alternate_progress = false;
  double step_wait = 1.5, lock_wait_time = 0.4, speed = 5, force_quit = 0, map_open = 0;
  double clicks_before_fake = 4, clicks_before_stop = 6, use_place_clicks = 1, all_objs_touch = 1;
  double game_lock_check_max = 30, game_prg_repeats_count = 100;
  double screenshot_steps_wait = 0, hint_screenshot_time = -1;
};
inline PerLevel<Config> settings;

struct Node {  // of the places, as the story opens one from another
  std::vector<std::string> childs;
  std::string parent;
};

// What each start begins afresh.
struct Run {
  std::map<std::string, Node> BotGateConnection;
  std::set<std::string> BotNoHintSkips;
  std::string stuck_on, BotStep_BotTryGoTo_last;
  int repeats = 0;  // steps on `stuck_on`
  int BotIsGameLocked_count = 0, BotStep_obj_in_transporter_steps = 0;
  int BotTryUsePlaceClickNow = 0, BotTryMakeScreenshot_stepCounter = 0;
  std::map<std::string, int> BotTryTouch_touched, BotClickCounterAll;
  std::map<std::pair<std::string, std::string>, int> BotTryMapOpen_params;  // by element and place
  std::pair<std::string, std::string> last_hint;                            // the same
};
inline PerLevel<Run> run;

// What outlasts a stop.
struct State {
  using Handlers = std::map<std::string, Handler>;
  Handlers StackHandler_events, ForceHandler_events, ActionHandler_events, LockHandler_events;
  std::vector<std::string> BotAlternateProgressNames;
  std::string Bot_prg_previous;
  bool bonus_enabled = false, BotLockNow = false;
  std::set<std::string> searched;  // places, for collectibles
  std::string last_searched_for;   // an element
};
inline PerLevel<State> state;

// ---- mod_botcontroller.cpp
void BotStop(const std::string& why);
void BotMakeScreenshot();
bool Execute(const State::Handlers&, const std::string& element);
const std::vector<std::string>& GetProgressNames();  // in the bot's order
std::string BotGetNextProgressName();

// ---- steps.cpp
void BotStep();

// ---- actions.cpp
std::string BotGetCurrentPlace();  // a deploy view, a close-up or a screen
std::string PlaceOf(const common_impl::Hint&);
bool BotIsGameLocked();  // meanwhile it moves on what is told
bool BotTryMapClose();
bool BotTryMapOpen(const std::string& element);
bool BotTryForceQuit(const std::string& element);
bool BotTryHoDialogClick();
bool BotTryClickHoObj();  // clicks or drags what the task list or the item panel would point at
bool BotTryHint(const std::string& element);
bool BotTrySkipMg();
void BotTryMakeScreenshot();
std::string BotTryGetCollects(const std::string& element);  // what it has clicked; "": nothing

// ---- clicks.cpp. The more often an object is tried in a row, the harder; then it is refused.
bool BotTryObjClick(const scene::Name&, bool fake = false);  // fake: its handlers are called
bool BotTryUsePlaceClick(const scene::Name&);
bool BotTryTouch();
int BotClickCounter(const scene::Name&, std::optional<bool> reset = {});  // for handlers; false: only reads it

// ---- routes.cpp
void BotMakeGateConnections();
bool BotTryGoTo(const std::string& place);  // one move towards it; false: the bot is there

}  // namespace botcontroller
