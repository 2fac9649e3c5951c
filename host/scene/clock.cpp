/*
 * Counts game time in whole steps; each advance runs the courses first, then the idle handlers.
 * These wait while `calls` shows that a handler is still running, and call() starts them once the
 * outermost has returned.
 */
#include "host/scene/clock.h"

#include <algorithm>
#include <cmath>
#include <vector>

#include "host/reset.h"
#include "host/scene/course.h"

namespace host {

namespace {

constexpr long long STEP = 10'000;  // a tick, in millionths of a second

long long steps = 0;
int calls = 0;  // into the game, one within another
std::vector<std::function<void()>> idle;

// Each is taken off the list before it runs, as it may add others. The raised count keeps a call()
// inside it from starting the next one.
void run_idle() {
  while (calls == 0 && !idle.empty()) {
    const auto next = std::move(idle.front());
    idle.erase(idle.begin());
    ++calls;
    next();
    --calls;
  }
}

void run_step() {
  run_courses();
  run_idle();
}

}  // namespace

long long moment() { return steps * STEP; }
// The cap keeps the product within a long long, even for infinity.
long long millionths(double seconds) { return seconds > 0 ? std::llround(std::min(seconds, 1e9) * 1e6) : 0; }
double now() { return double(moment()) / 1e6; }

void tick() {
  ++steps;
  run_step();
}

// Rounds up, so that the end is reached: one at 25,000 gives step 3, not 2. It moves at least one
// step, never past the limit.
double skip(double seconds) {
  const long long from = steps, limit = from + std::max(1LL, millionths(seconds) / STEP);
  const auto next = next_end();
  steps = std::clamp(next ? (*next + STEP - 1) / STEP : limit, from + 1, limit);
  run_step();
  return double(steps - from) * TICK;
}

void pass(double seconds) {
  while (seconds > TICK / 2) seconds -= skip(seconds);
}

void reset_clock() {
  forget_courses();
  idle.clear();
  steps = 0;
}

std::function<void(bool)> watch_calls;

void call(std::function<void()> handler) {
  if (!handler) return;
  if (calls++ == 0 && watch_calls) watch_calls(true);
  handler();
  if (--calls == 0 && watch_calls) watch_calls(false);
  run_idle();
}

void when_idle(std::function<void()> handler) { idle.push_back(std::move(handler)); }

}  // namespace host
