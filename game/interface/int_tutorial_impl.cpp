// The bubble is as high as its text, and the arrows swing.
#include <cmath>

#include "platform/device.h"
#include "shared/interface/int_tutorial.h"
#include "shared/motion.h"

namespace int_tutorial_impl {

using scene::Channel;

namespace {

constexpr char TEXT[] = "txt_int_tutorial", ARROW[] = "spr_int_tutorial_arrow";
constexpr interface::Grid GRID = {258, 122, 2, 2, {.fixed = 518}, {.border = 2, .min = 246}};
constexpr double FADE_TIME = 0.3, ARROW_WAY = 20, ARROW_TIME = 1.4;

std::string arrow_name(size_t number) { return std::string(ARROW) + "_" + std::to_string(number); }

}  // namespace

void Init() {
  // Each button is tied to the answer that it hands to int_tutorial::MouseDown, so these words
  // must be ones it knows.
  for (const auto& [side, answer] : {std::pair{"left", "yes"}, {"right", "no"}, {"mid", "skipall"}})
    interface::BindButton(std::string("obj_int_tutorial_buttons_") + side,
                          [reply = answer] { int_tutorial::MouseDown(reply); });
}

void SetPage(const interface::TutorialPage& page) {
  scene::set(TEXT, {.text = page.text});
  // Only the first page asks a question, so its left button says yes; on the other pages the same
  // button says ok. Its answer remains "yes" on all of them.
  scene::set("txt_int_tutorial_buttons_left",
             {.text = page.text == "str_tutorial_page_1" ? "str_int_tutorial_yes" : "str_int_tutorial_ok"});
  scene::set("obj_int_tutorial_buttons_mid", {.visible = page.can_skip_all, .input = page.can_skip_all});
  // Measured after the text is set above, or the frame would be fitted to the page before.
  const scene::Size size = interface::GetParamsForGrid(GRID, scene::drawn_size(TEXT));
  interface::FrameGridSet("int_tutorial", size.width, size.height, GRID);
  scene::set("int_tutorial_impl", {.x = page.at.x, .y = page.at.y});
}

// It swings back from what it points at, and home.
void ArrowShow(size_t number, const interface::TutorialArrow& arrow) {
  // An arrow without a target hangs on the tutorial itself.
  const std::string name = arrow_name(number), target = arrow.target.empty() ? "int_tutorial" : arrow.target;
  if (!scene::exists(target)) return device::warn("the tutorial points at " + target + ", which isn't there");
  std::string hook = target;  // a place that is seen under the pointer alone can't hold it
  // Climbs from parent to parent past everything with an opacity of 0, since an arrow hung there
  // would be unseen as well.
  for (auto o = scene::get(hook); o && o->opacity == 0; o = scene::get(hook)) hook = scene::parent(hook);
  // The target's place is taken in the hook's coordinates, so the arrow points at the target even
  // when it hangs on something further up.
  const scene::Point from = scene::position_in(target, hook);
  const double x = from.x + arrow.at.x, y = from.y + arrow.at.y;
  // The swing goes 20 units along the arrow's angle in radians: an angle of 0 gives (x, y + 20), a
  // quarter turn (x + 20, y). It takes 0.7 seconds out and as long home, in a loop.
  const double back_x = x + ARROW_WAY * std::sin(arrow.angle), back_y = y + ARROW_WAY * std::cos(arrow.angle);
  scene::copy_object(ARROW, name, hook);
  scene::set(name, {.angle = arrow.angle});
  scene::animate(name, Channel::POSITION, {{0, 3, x, y}, {ARROW_TIME / 2, 3, back_x, back_y}, {ARROW_TIME, 3, x, y}},
                 {.loop = true});
  scene::animate(name, Channel::OPACITY, {{0, 3, 0}, {FADE_TIME, 3, 1}});
}

// Takes the number given to ArrowShow. The copy is removed only after fading; the original ARROW
// stays for further copies.
void ArrowHide(size_t number) {
  const std::string name = arrow_name(number);
  scene::animate(name, Channel::OPACITY, {{0, 2, 1}, {FADE_TIME, 2, 0}}, {.end = [name] { scene::remove(name); }});
}

}  // namespace int_tutorial_impl
