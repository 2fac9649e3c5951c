#include "levels/common/effects.h"
#include "platform/device.h"
#include "shared/interface/int_taskheader.h"
#include "shared/interface/int_taskpanel.h"
#include "shared/motion.h"
#include "shared/this_game.h"

namespace int_taskpanel_impl {

using scene::Channel;

namespace {

constexpr char PANEL[] = "int_taskpanel_impl", LIST[] = "obj_int_taskpanel";
constexpr char COLLECT[] = "obj_int_taskpanel_collect";  // under the header: what lies over all, and sinks with it
constexpr int LINES = 12;

struct Skin {
  scene::Colour open, marked, completed;  // of a task's line
  interface::Way way;
};
constexpr Skin USUAL = {{1, 1, 1}, {0.7804, 0.60392, 0.42352}, {0.52, 0.5, 0.48}, {Channel::Y, 838, 720, 0.5, 2, 1}};
constexpr Skin WITH_HEADER = {{1, 0.89411, 0.78},
                              {1, 0.705882, 0.368627},
                              {0.552941, 0.454902, 0.443137},
                              {Channel::Y, 839, 661, int_taskheader_impl::TIME, 2, 1, int_taskheader_impl::WAIT}};
constexpr double UNDER_HEADER = 52;  // from there to where the strip lies

bool has_header() { return interface::Has("int_taskheader"); }
const Skin& skin() { return has_header() ? WITH_HEADER : USUAL; }

std::string light(int line) { return "spr_int_taskpanel_task_" + std::to_string(line); }
std::string line_text(int line) { return "txt_int_taskpanel_task_" + std::to_string(line); }

void add_emitter(const std::string& name, const std::string& effect, const std::string& parent) {
  scene::create(scene::Kind::PARTICLES, name,
                {.input = false, .picture = "assets/interface/resources/fx/" + effect, .playing = true}, parent);
}

void light_up(const std::string& area, const std::string& sparkle, const scene::Handler& end) {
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

// Under the header what has been found flies to its line, without a sound.
void fly_to_line(const std::string& object, int line, int left, const scene::Handler& end) {
  using scene::Flight;
  const std::string area = "obj_int_taskpanel_task_" + std::to_string(line);
  const std::string effect = "_effect_" + std::to_string(left), trail = object + effect;
  add_emitter(trail, "p_hint_selection", object);
  scene::fly(Flight::SCENE_TO_TASK_PANEL, trail, area, {}, [=] { scene::remove(trail); });
  scene::fly(Flight::SCENE_TO_TASK_PANEL, object, area, {.faster = 0.2}, [=] { light_up(area, area + effect, end); });
}

}  // namespace

void Init() {
  if (!has_header()) return;
  scene::set("spr_int_taskpanel", {.y = UNDER_HEADER});
  scene::attach(COLLECT, interface::TOP);
}

void ShowAnim() {
  scene::stop(COLLECT, Channel::Y);
  scene::set(COLLECT, {.y = 0});
  interface::PartShow(PANEL, skin().way);
}

void HideAnim() {
  const interface::Way& way = skin().way;
  if (has_header()) motion::To(COLLECT, Channel::Y, way.away - way.there, way.seconds, {}, way.curve_out);
  interface::PartHide(PANEL, way);
}

void HideTextPanel(const std::string& scene) {
  scene::set(LIST, {.visible = false});
  scene::attach("obj_" + scene + "_taskpanel", "obj_int_taskpanel_impl_root");
}

void ShowTextPanel(const std::string& scene) {
  scene::set(LIST, {.visible = true});
  scene::detach("obj_" + scene + "_taskpanel");
}

void ClearTasks() {
  for (int line = 1; line <= LINES; ++line) scene::set(line_text(line), {.text = ""});
}

void SetTask(int line, const interface::HoTask& task) {
  if (line > LINES) return;
  const scene::Colour c = task.marked ? skin().marked : task.count < 1 ? skin().completed : skin().open;
  const std::string several = task.count > 1 ? "_multiple" : "";
  scene::set(line_text(line), {.text = "str_int_taskpanel_pattern" + several,
                               .parameters = {{c.r, c.g, c.b, device::text(task.name), task.count}}});
}

void CompleteTaskAnim(const std::string& object, int line, int left, bool no_sound, scene::Handler end) {
  if (has_header() && line >= 1 && line <= LINES) return fly_to_line(object, line, left, end);
  if (!no_sound) common_impl::PlayAudio("sfx", "aud_clk_ho_sfx2");
  const std::string sparkle = common_impl::SparkleOnTop(object);
  scene::animate(object, Channel::OPACITY, {{0, 0, 1}, {0.5, 0, 1}, {1, 0, 0}}, {.end = [=] {
                   scene::remove(sparkle);
                   end();
                 }});
  if (line <= LINES) scene::animate(light(line), Channel::OPACITY, {{0, 2, 0}, {0.7, 2, 1}, {1, 2, 0}});
}

}  // namespace int_taskpanel_impl
