#include "levels/common/mod_common_impl.h"
#include "platform/device.h"
#include "shared/interface/int_taskpanel.h"

namespace int_taskpanel_impl {

using scene::Channel;

namespace {

constexpr int LINES = 12;
constexpr scene::Colour TASK_COLOR = {1, 1, 1}, TASK_MARKED_COLOR = {0.7804, 0.60392, 0.42352},
                        TASK_COMPLETED_COLOR = {0.02745, 0.09019, 0.10588};

std::string line_text(int line) { return "txt_int_taskpanel_task_" + std::to_string(line); }

}

void ClearTasks() {
  for (int line = 1; line <= LINES; ++line) scene::set(line_text(line), {.text = ""});
}

void SetTask(int line, const interface::HoTask& task) {
  if (line > LINES) return;
  const scene::Colour c = task.marked ? TASK_MARKED_COLOR : task.count < 1 ? TASK_COMPLETED_COLOR : TASK_COLOR;
  scene::set(line_text(line), {.text = task.count > 1 ? "str_int_taskpanel_pattern_multiple" : "str_int_taskpanel_pattern",
                               .parameters = {{c.r, c.g, c.b, device::text(task.name), task.count}}});
}

void CompleteTaskAnim(const std::string& object, int line, bool no_sound, scene::Handler end) {
  if (!no_sound) common_impl::PlayAudio("sfx", "aud_clk_ho_sfx2");
  const std::string sparkle = common_impl::SparkleOnTop(object);
  scene::animate(object, Channel::OPACITY, {{0, 0, 1}, {0.5, 0, 1}, {1, 0, 0}}, {.end = [=] {
    scene::remove(sparkle);
    end();
  }});
  scene::animate("spr_int_taskpanel_task_" + std::to_string(line), Channel::OPACITY, {{0, 2, 0}, {0.7, 2, 1}, {1, 2, 0}});
}

}
