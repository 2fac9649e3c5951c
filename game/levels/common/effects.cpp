// How found objects leave the scene.
#include "levels/common/effects.h"

#include "platform/widgets.h"
#include "shared/interface/mod_interface.h"
#include "shared/this_game.h"

namespace common_impl {

// Moves the object to the top layer without a visible jump and lays particles over it. Returns
// their name, pfx_ and the object's, so that the caller can remove them; it is empty if there is
// no such object.
std::string SparkleOnTop(const std::string& object) {
  const auto drawn = scene::get(object);
  if (!drawn) return "";
  // Place, zoom and angle are measured under the old parent, so this must precede attach. A scale
  // of 0.5 under a parent seen at 2 becomes 1 on top.
  const scene::Point at = scene::position_in(object, widgets::TOP);
  const double zoom = scene::scene_scale(scene::parent(object));  // it stays as large as it was seen, and as upright
  const double angle = scene::scene_angle(object);
  scene::attach(object, widgets::TOP);
  scene::set(object, {.x = at.x,
                      .y = at.y,
                      .angle = angle,
                      .scale_x = drawn->scale_x * zoom,
                      .scale_y = drawn->scale_y * zoom,
                      .input = false});
  const std::string sparkle = "pfx_" + object;
  scene::create(scene::Kind::PARTICLES, sparkle,
                {.x = at.x + drawn->offset_x,
                 .y = at.y + drawn->offset_y,
                 .depth = 10,
                 .input = false,
                 .additive = true,
                 .picture = "assets/interface/resources/effects_ho",
                 .playing = true},
                widgets::TOP);
  scene::confine_particles(sparkle, object);
  return sparkle;
}

void PlayEffectHO(const std::string& object, std::function<void()> end) {
  if (!scene::exists(object)) return end ? end() : void();  // or what waits for it would wait forever
  const std::string sparkle = SparkleOnTop(object);
  PlayAudio("sfx", "aud_clk_ho_sfx2");
  // The object is gone from view at 0.3 seconds, and the end comes at 0.4. `end` is called before
  // the removal, so it still finds both the object and its particles.
  scene::animate(object, scene::Channel::OPACITY, {{0, 0, 1}, {0.3, 0, 0}, {0.4, 0, 0}}, {.end = [=] {
                   if (end) end();
                   for (const auto& gone : {sparkle, object}) scene::remove(gone);
                 }});
}

}  // namespace common_impl
