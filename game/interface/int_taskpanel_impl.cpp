// The list of tasks as it usually looks: what has been found sparkles and fades where it lies.
#include "levels/common/effects.h"
#include "platform/texts.h"
#include "shared/interface/int_taskpanel.h"
#include "shared/this_game.h"

namespace int_taskpanel_impl {

using int_taskpanel::LINES, int_taskpanel::PANEL;
using scene::Channel;

namespace {

constexpr char LIST[] = "obj_int_taskpanel";
// Away at 838, there at 720; showing and hiding share this way.
constexpr interface::Way SLIDE = {Channel::Y, 838, 720, 0.5, 2, 1};

std::string line_text(int line) { return "txt_int_taskpanel_task_" + std::to_string(line); }

// Calls end in every case: at once with no_anim, which skips the sound too, or after one second
// when the object has faded. The object stays opaque for the first half second, under the sparkle.
void CompleteTaskAnim(const int_taskpanel::Find& find, const scene::Handler& end) {
  if (find.no_anim) return end();
  if (!find.no_sound) common_impl::PlayAudio("sfx", "aud_clk_ho_sfx2");
  const std::string sparkle = common_impl::SparkleOnTop(find.object);
  scene::animate(find.object, Channel::OPACITY, {{0, 0, 1}, {0.5, 0, 1}, {1, 0, 0}}, {.end = [=] {
                   scene::remove(sparkle);
                   end();
                 }});
  // A find beyond the visible lines has no line to flash, but its fade above is already running
  // and will still call end.
  if (find.line > LINES) return;
  // The line's light peaks at 0.7 seconds and is out at 1, together with the object.
  scene::animate("spr_int_taskpanel_task_" + std::to_string(find.line), Channel::OPACITY,
                 {{0, 2, 0}, {0.7, 2, 1}, {1, 2, 0}});
}

}  // namespace

const int_taskpanel::Skin SKIN = {.open = {1, 1, 1},
                                  .marked = {0.7804, 0.60392, 0.42352},
                                  .completed = {0.52, 0.5, 0.48},
                                  .ShowAnim = [] { interface::PartShow(PANEL, SLIDE); },
                                  .HideAnim = [] { interface::PartHide(PANEL, SLIDE); },
                                  .CompleteTaskAnim = CompleteTaskAnim};

// Puts a scene's own panel in the place of the list: "attic" brings in "obj_attic_taskpanel".
// ShowTextPanel needs the same name to detach it again.
void HideTextPanel(const std::string& scene) {
  scene::set(LIST, {.visible = false});
  scene::attach("obj_" + scene + "_taskpanel", "obj_int_taskpanel_impl_root");
}

void ShowTextPanel(const std::string& scene) {
  scene::set(LIST, {.visible = true});
  scene::detach("obj_" + scene + "_taskpanel");
}

// SetTask writes one line only, so without this the lines of a longer list would stay below a
// shorter one.
void ClearTasks() {
  for (int line = 1; line <= LINES; ++line) scene::set(line_text(line), {.text = ""});
}

void SetTask(int line, const interface::HoTask& task, const int_taskpanel::Skin& skin) {
  if (line > LINES) return;
  // A mark outweighs the count: a marked task with a count of 0 still gets the marked colour. The
  // skin comes as an argument, so each look brings its own colours.
  const scene::Colour c = task.marked ? skin.marked : task.count < 1 ? skin.completed : skin.open;
  const std::string several = task.count > 1 ? "_multiple" : "";
  // A count of 3 takes the "_multiple" pattern, 1 or 0 the plain one. The parameters go in by
  // position: three parts of the colour, the name, the count.
  scene::set(line_text(line), {.text = "str_int_taskpanel_pattern" + several,
                               .parameters = {{c.r, c.g, c.b, texts::text(task.name), task.count}}});
}

}  // namespace int_taskpanel_impl
