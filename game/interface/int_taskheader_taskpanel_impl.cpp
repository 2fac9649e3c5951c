// The list of tasks under the task header: what has been found flies to its line, without a sound.
#include "platform/widgets.h"
#include "shared/interface/int_taskheader.h"
#include "shared/interface/int_taskpanel.h"
#include "shared/motion.h"

namespace int_taskheader_taskpanel_impl {

using int_taskpanel::PANEL;
using scene::Channel;

namespace {

constexpr char COLLECT[] = "obj_int_taskpanel_collect";  // what lies over all, and sinks with the header
// The panel is away at 888 and there at 714. HideAnim takes this way as it is; ShowAnim replaces
// the 888.
constexpr interface::Way SLIDE = {Channel::Y, 888, 714, 0.6, 2, 1};
// Used for both directions with the header. Its length, 839 - 661 = 178, is also how far
// TaskHeaderHideAnim lets COLLECT sink.
constexpr interface::Way RISE = {Channel::Y, 839, 661, int_taskheader_impl::TIME, 2, 1, int_taskheader_impl::WAIT};
constexpr double UNDER_HEADER = 52;  // from there to where the strip lies

// The emitter plays from the start and takes no input, so it doesn't catch presses meant for what
// lies below it. As a child of parent it moves along with it.
void add_emitter(const std::string& name, const std::string& effect, const std::string& parent) {
  scene::create(scene::Kind::PARTICLES, name,
                {.input = false, .picture = "assets/interface/resources/fx/" + effect, .playing = true}, parent);
}

// The sparkle is brightest at 0.3 seconds and gone at 0.6. A timer calls end at the peak, so the
// line can change under the light, before the sparkle is removed.
void light_up(const std::string& area, const std::string& sparkle, const scene::Handler& end) {
  // Named after the sparkle, so that finds with different sparkles don't share a timer.
  const std::string timer = "tmr_" + sparkle;
  add_emitter(sparkle, "tasks", area);
  scene::animate(sparkle, Channel::OPACITY, {{0, 0, 0}, {0.3, 0, 1}, {0.6, 0, 0}},
                 {.end = [=] { scene::remove(sparkle); }});
  scene::create(scene::Kind::TIMER, timer, {}, "int_taskpanel");
  motion::After(timer, 0.3, [=] {
    scene::remove(timer);
    end();
  });
}

void CompleteTaskAnim(const int_taskpanel::Find& find, const scene::Handler& end) {
  using scene::Flight;
  const bool listed = find.line >= 1 && find.line <= int_taskpanel::LINES;
  const std::string area = "obj_int_taskpanel" + (listed ? "_task_" + std::to_string(find.line) : "");
  const std::string effect = "_effect_" + std::to_string(find.left), trail = find.object + effect;
  add_emitter(trail, "p_hint_selection", find.object);
  scene::fly(Flight::SCENE_TO_TASK_PANEL, trail, area, {}, [=] { scene::remove(trail); });
  const std::string sparkle = listed ? area + effect : trail + "_end";
  // Only the object's own flight leads on to light_up and end; the trail's flight just removes the
  // trail. The handler holds copies, since find and end are references that may not last as long
  // as the flight.
  scene::fly(Flight::SCENE_TO_TASK_PANEL, find.object, area, {.faster = 0.2}, [=] { light_up(area, sparkle, end); });
}

void ShowAnim() {  // without the header, from where it stands
  interface::Way way = SLIDE;
  // Starting from the current height avoids a jump: a panel standing at 839 goes from 839 to 714,
  // not from 888.
  way.away = motion::Now(PANEL, Channel::Y);
  // Takes back the UNDER_HEADER that TaskHeaderShowAnim has set.
  scene::set("spr_int_taskpanel", {.y = 0});
  interface::PartShow(PANEL, way);
}

}  // namespace

// Init hangs COLLECT on widgets::TOP, which is why the header's animations move it by calls of
// their own.
const int_taskpanel::Skin SKIN = {.open = {1, 0.89411, 0.78},
                                  .marked = {1, 0.705882, 0.368627},
                                  .completed = {0.552941, 0.454902, 0.443137},
                                  .Init = [] { scene::attach(COLLECT, widgets::TOP); },
                                  .ShowAnim = ShowAnim,
                                  .HideAnim = [] { interface::PartHide(PANEL, SLIDE); },
                                  .CompleteTaskAnim = CompleteTaskAnim};

void TaskHeaderShowAnim() {
  // A sinking that still runs would overwrite the 0 set next.
  scene::stop(COLLECT, Channel::Y);
  scene::set(COLLECT, {.y = 0});
  scene::set("spr_int_taskpanel", {.y = UNDER_HEADER});
  interface::PartShow(PANEL, RISE);
}

void TaskHeaderHideAnim() {
  scene::animate(COLLECT, Channel::Y, {{0, 1, 0}, {RISE.seconds, 1, RISE.away - RISE.there}});
  interface::PartHide(PANEL, RISE);
}

}  // namespace int_taskheader_taskpanel_impl
