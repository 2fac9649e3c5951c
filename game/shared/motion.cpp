#include "shared/motion.h"

#include <cmath>

namespace motion {

using scene::Channel;

void Fade(const scene::Name& name, double to, double seconds, scene::Handler end, int curve) {
  const auto object = scene::get(name);
  if (!object) return;
  scene::animate(name, Channel::OPACITY, {{0, curve, object->opacity}, {seconds, curve, to}}, {.end = std::move(end)});
}

void FadeRest(const scene::Name& name, double to, double seconds, scene::Handler end, int curve) {
  const auto object = scene::get(name);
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

}
