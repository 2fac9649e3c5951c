/*
 * Gives a plate its button, its movement and its waiting time, all found by names made from the
 * plate's own. Bind is for setting up; then Slide brings the plate in, Stay counts the seconds,
 * and its handler can slide the plate out. The state lies in the scene's objects and timers, so
 * the same calls serve several plates.
 */
#include "interface/plate.h"

#include "shared/interface/widget.h"
#include "shared/motion.h"
#include "shared/this_game.h"

namespace plate {

namespace {

constexpr double STAY_TIME = 3;

std::string part(const std::string& plate) { return "obj_" + plate; }
std::string timer(const std::string& plate) { return "tmr_" + plate + "_hide"; }

}  // namespace

void Bind(const std::string& plate, std::function<void()> press, std::vector<std::string> others) {
  const std::string button = part(plate) + "_button";
  // The plate joins the others, so a pointer on its button halts its own timer too.
  others.push_back(plate);
  const auto wait = [waiting = std::move(others)](bool on) {
    for (const auto& p : waiting) scene::set(timer(p), {.active = !on});
  };
  scene::set(button, {.press = std::move(press),
                      .enter =
                          [=] {
                            interface::ButtonMouseEnterAnim(button);
                            wait(true);
                          },
                      .leave =
                          [=] {
                            interface::ButtonMouseLeaveAnim(button);
                            wait(false);
                          }});
}

void Slide(const std::string& plate, double x, int curve, scene::Handler end, double seconds) {
  // A wait still running would otherwise call its leave handler in the middle of the move.
  scene::set(timer(plate), {.playing = false});
  scene::set(part(plate), {.input = false});
  motion::To(
      part(plate), scene::Channel::X, x, seconds,
      [=] {
        // Input is back before end runs, so end may switch it off again or start another slide. An
        // empty end is allowed.
        scene::set(part(plate), {.input = true});
        if (end) end();
      },
      curve);
}

void Stay(const std::string& plate, scene::Handler leave) { motion::After(timer(plate), STAY_TIME, std::move(leave)); }

}  // namespace plate
