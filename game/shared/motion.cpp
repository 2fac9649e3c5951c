/*
 * Builds moves as scene animations with two keys, the present value at time 0 and the target at
 * the end, so a move that interrupts another goes on from where the object stands. Delays run on
 * timer objects of the scene instead.
 */
#include "shared/motion.h"

#include <cmath>

namespace motion {

using scene::Channel;

// An object that doesn't exist gives the values of default properties. SCALE is answered with the
// horizontal scale alone.
double Now(const scene::Name& name, Channel channel) {
  const scene::Properties o = scene::get(name).value_or(scene::Properties());
  switch (channel) {
    case Channel::X: return o.x;
    case Channel::Y: return o.y;
    case Channel::SCALE:
    case Channel::SCALE_X: return o.scale_x;
    case Channel::ANGLE: return o.angle;
    case Channel::DEPTH: return o.depth;
    default: return o.opacity;
  }
}

void To(const scene::Name& name, Channel channel, double to, double seconds, scene::Handler end, int curve) {
  scene::animate(name, channel, {{0, curve, Now(name, channel)}, {seconds, curve, to}}, {.end = std::move(end)});
}

void Fade(const scene::Name& name, double to, double seconds, scene::Handler end, int curve) {
  To(name, Channel::OPACITY, to, seconds, std::move(end), curve);
}

void FadeRest(const scene::Name& name, double to, double seconds, scene::Handler end, int curve) {
  const auto object = scene::get(name);
  // `seconds` is the time for a full fade between 0 and 1: with 2 seconds, going from 0.25 to 1
  // takes 1.5. Without the object nothing starts and `end` doesn't run.
  if (object) Fade(name, to, seconds * std::abs(to - object->opacity), std::move(end), curve);
}

void Move(const scene::Name& name, scene::Point to, double seconds, scene::Handler end, int curve) {
  const auto object = scene::get(name);
  if (!object) return;
  scene::animate(name, Channel::POSITION, {{0, curve, object->x, object->y}, {seconds, curve, to.x, to.y}},
                 {.end = std::move(end)});
}

void After(const scene::Name& timer, double seconds, scene::Handler end) {
  scene::set(timer, {.playing = true, .time = seconds, .end = std::move(end)});
}

void Wait(double seconds, scene::Handler end) {
  // Takes the lowest free number, so waits can overlap without restarting each other's timer.
  std::string timer = "tmr_wait_1";
  for (int n = 2; scene::exists(timer); ++n) timer = "tmr_wait_" + std::to_string(n);
  scene::create(scene::Kind::TIMER, timer, {}, "cmn_timers");
  After(timer, seconds, [timer, end = std::move(end)] {
    // Removed before `end` runs, so a wait that `end` starts can use the name again.
    scene::remove(timer);
    if (end) end();
  });
}

}  // namespace motion
