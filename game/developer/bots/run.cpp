/*
 * Keeps a bot's run apart from earlier ones. BeginRun gives each run a number, and InRun wraps a
 * handler so that it acts only while that run is going; Later builds the chain of steps on this.
 * The rest reads settings, looks up elements and forces one through the progress list.
 */
#include "developer/bots/run.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

#include "developer/progress.h"
#include "platform/developer.h"
#include "platform/device.h"
#include "platform/keys.h"
#include "platform/session.h"
#include "shared/mod_common.h"
#include "shared/motion.h"

namespace bot {

namespace {

constexpr double START_DELAY = 0.5, LAST_FUNCTION_KEY = 12;

struct State {
  int runs = 0;  // begun so far
  bool running = false;
};
PerLevel<State> state;

double autostart() { return BotGetConfigParam("start", 0.0); }

}  // namespace

double BotGetConfigParam(const std::string& key, double otherwise) {
  const std::string text = device::setting("bot." + key);
  char* end = nullptr;
  const double number = std::strtod(text.c_str(), &end);
  // The whole text must be a finite number: "12x", "nan" and the overflowing "1e999" all give
  // `otherwise`.
  return text.empty() || *end || !std::isfinite(number) ? otherwise : number;
}

bool BotGetConfigParam(const std::string& key, bool otherwise) {
  const std::string text = device::setting("bot." + key);
  return text.empty() ? otherwise : text == "true";
}

void BotForceStart(scene::Handler start, std::function<bool()> resume) {
  motion::Wait(START_DELAY, [start, resume, number = autostart()] {
    // `resume` is asked even when bot.start is absent or zero, and the setting matters just when
    // it declines.
    if ((resume && resume()) || number <= 0) return;
    if (!common::GetCurrentRoom().empty()) return start();
    // No current room means the menu. There 3 presses F3, while 13 presses nothing, though in a
    // chapter it starts the bot as well.
    if (number <= LAST_FUNCTION_KEY) developer::key(keys::F(int(number)));
  });
}

void BeginRun(double speed) {
  *state = {state->runs + 1, true};
  developer::set_time_scale(speed);
}

bool IsRunning() { return state->running; }
void EndRun() { state->running = false; }

// Leaves `running` as it is, so steps already planned still happen unless EndRun is called too.
void GiveUp() {
  developer::set_time_scale(1);
  if (autostart() > 0) session::quit();
}

scene::Handler InRun(scene::Handler handler) {
  // The number is taken when the handler is wrapped, not when it fires: one wrapped in run 2 stays
  // silent in run 3, although `running` is true again.
  return [handler = std::move(handler), run = state->runs] {
    if (state->running && state->runs == run) handler();
  };
}

void Later(double seconds, scene::Handler handler) { motion::Wait(seconds, InRun(std::move(handler))); }

void BotLog(const std::string& text) { device::trace("BotLog: " + text); }

void Force(const std::string& element) {
  BotLog("forced " + element);
  const auto& names = cheater::GetProgressNames();
  const auto number = size_t(std::find(names.begin(), names.end(), element) - names.begin());
  // First and last are the same index, so this one element is completed. It has to stand in the
  // progress list.
  cheater::ProgressExecute(number, number, cheater::Marking::AS_IN_PLAY);
}

std::string NextElement(const std::vector<std::string>& order, const std::set<std::string>& passed_over) {
  for (const auto& element : order)
    if (cheater::IsUndone(element) && !passed_over.contains(element)) return element;
  return "";
}

const common_impl::Hint* FindHint(const std::string& element) {
  const auto found = common_impl::hint->find(element);
  // Points into the level's table, so it holds no longer than the record stays there.
  return found == common_impl::hint->end() ? nullptr : &found->second;
}

bool IsGameOver() { return common::GetCurrentRoom() == "rm_demo" || common::GetCurrentRoom() == "rm_credits"; }

}  // namespace bot
