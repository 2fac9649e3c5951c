/*
 * Keeps the running courses in two ordered maps, one by the moment of their end, one by the turn
 * in which they are shown. Only run enters a course there and takes it out, and starting, pausing,
 * winding and destroying all lead to it. The clock calls run_courses, which refreshes what is
 * shown and then ends what is due. The keys come from a course's own fields, so these must not
 * change while it is entered.
 */
#include "host/scene/course.h"

#include <cmath>
#include <map>

#include "host/scene/clock.h"

namespace host {

namespace {

using Moment = long long;

struct Courses {
  long started = 0;                                // so far
  std::map<std::pair<Moment, long>, Course*> due;  // those that run and end, the next one first
  std::map<std::pair<bool, long>, Course*> shown;  // those that run and move something
  std::map<int, std::unique_ptr<Course>> own;      // those of the platform, on no object
};
Courses& all = *new Courses;  // never destroyed: objects may go later

}  // namespace

// A plan of 0 seconds still lasts a millionth, so its end can't fall due in the step that starts
// it.
Course::Course(Object* on, int which, Plan plan)
    : what(which),
      object(on),
      order(++all.started),
      length(plan.seconds == FOREVER ? -1 : std::max(1LL, millionths(plan.seconds))),
      end(std::move(plan.end)),
      show(std::move(plan.show)),
      begun(moment()),
      halted(begun) {
  follow_object();
}

Course::~Course() { run(false); }

double Course::passed() const { return double((running ? moment() : halted) - begun) / 1e6; }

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
    // Leaves out the standstill: begun at 0, halted at 2 s and resumed at 5 s, it now counts as
    // begun at 3 s, and 2 s have still passed.
    begun += moment() - halted;
    if (!endless()) all.due.emplace(due(), this);
    if (show) all.shown.emplace(turn(), this);
  } else {
    if (!endless()) all.due.erase(due());
    if (show) all.shown.erase(turn());
    halted = moment();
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

int after(double seconds, std::function<void()> handler) {
  const int number = int(all.started) + 1;
  const Course::Plan plan = {std::max(0.0, seconds), [handler] { call(handler); }};
  all.own[number] = std::make_unique<Course>(nullptr, number, plan);
  return number;
}

void cancel(int number) { all.own.erase(number); }

// ---- For the clock

void run_courses() {
  for (const auto& [turn, course] : all.shown) course->refresh();
  while (!all.due.empty() && all.due.begin()->first.first <= moment()) {
    Course& over = *all.due.begin()->second;
    // Moved out first, since the halt below destroys the course. The end may then start the same
    // again.
    const auto end = std::move(over.end);
    if (over.object)
      halt(*over.object, over.what);
    else
      all.own.erase(over.what);
    if (end) end();
  }
}

std::optional<Moment> next_end() {
  return all.due.empty() ? std::nullopt : std::optional(all.due.begin()->first.first);
}

void forget_courses() {
  all.own.clear();
  all.started = 0;
}

}  // namespace host
