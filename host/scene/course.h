#pragma once  // What takes time: an animation, a clip, a timer, a flight, a sound. It stands still with its object.
#include <functional>
#include <optional>
#include <utility>

#include "host/scene/tree.h"

namespace host {

class Course {
 public:
  // What runs on an object. A lower number is a scene::Channel: the animation of a property.
  enum { CLIP = 100, SUBTITLES, TIMER, FLIGHT /* and three more, one for each kind */ };
  static constexpr double FOREVER = -1;

  struct Plan {
    double seconds = FOREVER;
    // When they are over, at the next tick at the earliest. By then the course is off its object.
    std::function<void()> end = {};
    // Sets what the object looks like after so many seconds, before anything else happens or is seen.
    std::function<void(double passed)> show = {};
  };
  Course(Object*, int what, Plan);
  ~Course();  // nothing is reported
  Course(const Course&) = delete;

  double passed() const;      // seconds, without those in which it stood still
  void wind(double seconds);  // to this moment of it
  void refresh() {
    if (show) show(passed());
  }
  void pause(bool);
  void follow_object();  // which has woken up or fallen asleep
  bool endless() const { return length < 0; }

  const int what;

 private:
  friend void run_courses();
  using Moment = long long;  // millionths of a second
  std::pair<Moment, long> due() const { return {begun + length, order}; }
  std::pair<bool, long> turn() const { return {what >= FLIGHT, order}; }  // flights follow what the others have moved
  void run(bool);

  Object* const object;
  const long order;  // in which they were started
  const Moment length;
  std::function<void()> end;
  std::function<void(double)> show;
  Moment begun, halted;  // while it is halted, both move on together
  bool running = false, paused = false;
};

// Starts something on an object, in place of the same that runs on it.
Course& start(Object&, int what, Course::Plan = {});
void halt(Object&, int what);              // takes it off
Course* running(const Object&, int what);  // nullptr when there is none

// For the platform's own ends, of a sound for instance. Not frozen with the level. `cancel` takes the number that it
// gives.
int after(double seconds, std::function<void()>);
void cancel(int);

// What an object's own properties keep going: a timer, and a clip that goes round.
void keep_playing(Object&);  // unless it does already
void change_playing(Object&, const scene::Change&);
scene::Properties current(const Object&);  // its time and frame as they are now

// ---- For the clock
void run_courses();                   // as they are now; then the ends that are due
std::optional<long long> next_end();  // its moment
void forget_courses();                // those on no object

}  // namespace host
