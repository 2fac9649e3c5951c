#include "levels/common/effects.h"
#include "platform/device.h"
#include "shared/interface/int_taskheader.h"
#include "shared/interface/int_taskpanel.h"
#include "shared/motion.h"
#include "shared/this_game.h"

namespace int_taskpanel_impl {

using scene::Channel;

namespace {

constexpr char PANEL[] = "int_taskpanel_impl";
constexpr int LINES = 12;

struct Skin {
  scene::Colour open, marked, completed;  // of a task's line
  interface::Way way;
};
constexpr Skin USUAL = {
    {1, 1, 1}, {0.7804, 0.60392, 0.42352}, {0.02745, 0.09019, 0.10588}, {Channel::Y, 838, 720, 0.5, 2, 1}};
constexpr Skin WITH_HEADER = {{1, 0.89411, 0.78},
                              {1, 0.705882, 0.368627},
                              {0.552941, 0.454902, 0.443137},
                              {Channel::Y, 839, 661, int_taskheader_impl::TIME, 2, 1, int_taskheader_impl::WAIT}};
constexpr double UNDER_HEADER = 52;  // from there to where the strip lies

bool has_header() { return interface::Has("int_taskheader"); }
const Skin& skin() { return has_header() ? WITH_HEADER : USUAL; }

std::string light(int line) { return "spr_int_taskpanel_task_" + std::to_string(line); }
std::string line_text(int line) { return "txt_int_taskpanel_task_" + std::to_string(line); }

// Under the header what has been found flies to its line.
void fly_to_line(const std::string& object, const std::string& sparkle, int line, const scene::Handler& end) {
  using scene::Flight;
  scene::fly(Flight::SCENE_TO_TASK_PANEL, sparkle, line_text(line), {}, [=] { scene::remove(sparkle); });
  scene::fly(Flight::SCENE_TO_TASK_PANEL, object, line_text(line), {.faster = 0.2}, [=] {
    motion::Fade(light(line), 1, 0.3, [=] {
      motion::Fade(light(line), 0, 0.3);
      end();
    });
  });
}

}  // namespace

void Init() {
  if (has_header()) scene::set("spr_int_taskpanel", {.y = UNDER_HEADER});
}

void ShowAnim() { interface::PartShow(PANEL, skin().way); }
void HideAnim() { interface::PartHide(PANEL, skin().way); }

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

void CompleteTaskAnim(const std::string& object, int line, bool no_sound, scene::Handler end) {
  if (!no_sound) common_impl::PlayAudio("sfx", "aud_clk_ho_sfx2");
  const std::string sparkle = common_impl::SparkleOnTop(object);
  if (has_header()) return fly_to_line(object, sparkle, line, end);
  scene::animate(object, Channel::OPACITY, {{0, 0, 1}, {0.5, 0, 1}, {1, 0, 0}}, {.end = [=] {
                   scene::remove(sparkle);
                   end();
                 }});
  scene::animate(light(line), Channel::OPACITY, {{0, 2, 0}, {0.7, 2, 1}, {1, 2, 0}});
}

}  // namespace int_taskpanel_impl
