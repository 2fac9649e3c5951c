// Game time, and all that falls due in it.
#include "host/scene/clock.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <memory>
#include <vector>

#include "host/reset.h"
#include "host/scene/course.h"

namespace host {

namespace {

constexpr long long STEP = 10'000;  // a tick, in millionths of a second

struct Clock {
  long long steps = 0;
  long started = 0;                                   // courses, so far
  std::map<std::pair<long long, long>, Course*> due;  // those that run and end, the next one first
  std::map<std::pair<bool, long>, Course*> shown;     // those that run and move something
  std::map<int, std::unique_ptr<Course>> own;         // those of the platform, on no object
  int calls = 0;                                      // into the game, one within another
  std::vector<std::function<void()>> idle;
};
Clock& clock = *new Clock;  // never destroyed: objects may go later

long long millionths(double seconds) { return seconds > 0 ? std::llround(std::min(seconds, 1e9) * 1e6) : 0; }

void run_idle() {
  while (clock.calls == 0 && !clock.idle.empty()) {
    const auto next = std::move(clock.idle.front());
    clock.idle.erase(clock.idle.begin());
    ++clock.calls;
    next();
    --clock.calls;
  }
}

}  // namespace

Course::Course(Object* on, int which, Plan plan)
    : what(which),
      object(on),
      order(++clock.started),
      length(plan.seconds == FOREVER ? -1 : std::max(1LL, millionths(plan.seconds))),
      end(std::move(plan.end)),
      show(std::move(plan.show)),
      begun(clock.steps * STEP),
      halted(begun) {
  follow_object();
}

Course::~Course() { run(false); }

double Course::passed() const { return double((running ? clock.steps * STEP : halted) - begun) / 1e6; }

void Course::wind(double seconds) {
  run(false);
  begun = halted - millionths(seconds);
  follow_object();
}

void Course::pause(bool on) {
  paused = on;
  follow_object();
}

void Course::follow_object() { run(!paused && (!object || object->awake)); }

void Course::run(bool on) {
  if (on == running) return;
  running = on;
  if (on) {
    begun += clock.steps * STEP - halted;
    if (!endless()) clock.due.emplace(due(), this);
    if (show) clock.shown.emplace(turn(), this);
  } else {
    if (!endless()) clock.due.erase(due());
    if (show) clock.shown.erase(turn());
    halted = clock.steps * STEP;
  }
}

Course& start(Object& o, int what, Course::Plan plan) {
  halt(o, what);
  if (plan.show) plan.show(0);
  return *o.courses.emplace_back(std::make_unique<Course>(&o, what, std::move(plan)));
}

void halt(Object& o, int what) {
  std::erase_if(o.courses, [what](const auto& course) { return course->what == what; });
}

Course* running(const Object& o, int what) {
  for (const auto& course : o.courses)
    if (course->what == what) return course.get();
  return nullptr;
}

void run_step() {
  for (const auto& [turn, course] : clock.shown) course->refresh();
  while (!clock.due.empty() && clock.due.begin()->first.first <= clock.steps * STEP) {
    Course& over = *clock.due.begin()->second;
    const auto end = std::move(over.end);
    if (over.object)
      halt(*over.object, over.what);
    else
      clock.own.erase(over.what);
    if (end) end();
  }
  run_idle();
}

double now() { return double(clock.steps * STEP) / 1e6; }

void tick() {
  ++clock.steps;
  run_step();
}

double skip(double seconds) {
  const long long from = clock.steps, limit = from + std::max(1LL, millionths(seconds) / STEP);
  const long long next = clock.due.empty() ? limit : (clock.due.begin()->first.first + STEP - 1) / STEP;
  clock.steps = std::clamp(next, from + 1, limit);
  run_step();
  return double(clock.steps - from) * TICK;
}

int after(double seconds, std::function<void()> handler) {
  const int number = int(clock.started) + 1;
  const Course::Plan plan = {std::max(0.0, seconds), [handler] { call(handler); }};
  clock.own[number] = std::make_unique<Course>(nullptr, number, plan);
  return number;
}

void cancel(int number) { clock.own.erase(number); }

void reset_clock() {
  clock.own.clear();
  clock.idle.clear();
  clock.steps = clock.started = 0;
}

std::function<void(bool)> watch_calls;

void call(std::function<void()> handler) {
  if (!handler) return;
  if (clock.calls++ == 0 && watch_calls) watch_calls(true);
  handler();
  if (--clock.calls == 0 && watch_calls) watch_calls(false);
  run_idle();
}

void when_idle(std::function<void()> handler) { clock.idle.push_back(std::move(handler)); }

}  // namespace host
