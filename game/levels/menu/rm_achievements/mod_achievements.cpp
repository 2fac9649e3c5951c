// The hall of honour: a medal for each achievement, in the shade until it has been earned.
#include <algorithm>

#include "levels/common/cmn.h"
#include "levels/menu/collection_room.h"
#include "levels/menu/mod_menu.h"
#include "platform/device.h"
#include "platform/input.h"
#include "shared/interface/widget.h"
#include "shared/motion.h"

namespace {

constexpr double SHOW_TIME = 0.3;
constexpr char WINDOW[] = "achievements_window", WINDOW_ROOT[] = "obj_achievements_window";
constexpr double WIDTH = 568, HEIGHT = 284;  // of the window that tells of a medal

std::string medal(const Achievement& a) { return std::string("spr_achievements_") + a.medal; }
// The sizeof counts the closing zero too, so it is 4 and skips "fin" and the character after it: a
// medal "fin_x" has the shadow spr_achievements_x. A medal's name must therefore have at least
// four characters.
std::string shadow(const Achievement& a) { return std::string("spr_achievements_") + (a.medal + sizeof "fin"); }

// Its foot stands at the pointer, or it hangs from the upper edge; to the left and right it never leaves the view.
scene::Point window_place(scene::Point pointer) {
  // The margin is what the view has on each side beyond 1024. At a width of 1366 it is 171, and
  // the window's centre may lie between 113 and 911; at 1024 it is 0, and the range is 284 to 740.
  const double width = device::app_width(), margin = (width - 1024) / 2;
  double x = pointer.x;
  if (margin == 0 && x >= 840)
    x -= 180;
  else if (margin == 0 && x <= 200)
    x += 190;
  // A pointer above 426 gives the centre 142, so the window touches the upper edge. At 500 the
  // centre is 358 and the window reaches from 216 down to 500.
  const double y = pointer.y < HEIGHT * 1.5 ? HEIGHT / 2 : pointer.y - HEIGHT / 2;
  return {std::clamp(x, WIDTH / 2 - margin, 1024 + margin - WIDTH / 2), y};
}

void tell_of(const Achievement& a) {
  input::set_cursor(CURSOR_LOUPE);
  scene::set("txt_achievements_window_title", {.text = std::string("pop_achievements_") + a.medal});
  scene::set("txt_achievements_window", {.text = std::string("str_achievements_description_") + a.id});
  interface::FrameGridSet(WINDOW, WIDTH, HEIGHT, {283, 141, 2, 2});
  const auto [x, y] = window_place(input::pointer());
  // The window is made visible and active before the fade, since hide_window leaves it neither.
  scene::set(WINDOW_ROOT, {.x = x, .y = y, .visible = true, .active = true});
  motion::Fade(WINDOW_ROOT, 1, SHOW_TIME, {}, 2);
}

// The window is switched off only at the end of the fade; done earlier, it would vanish at once.
void hide_window() {
  input::set_cursor(CURSOR_DEFAULT);
  motion::Fade(
      WINDOW_ROOT, 0, SHOW_TIME, [] { scene::set(WINDOW_ROOT, {.visible = false, .active = false}); }, 2);
}

void init() {
  for (const Achievement& a : ACHIEVEMENTS) scene::set(medal(a), {.enter = [&a] { tell_of(a); }, .leave = hide_window});
}

void pre_open() {
  // Records and achievements are matched by index alone, so both lists must keep the same order.
  for (size_t i = 0; i < std::size(ACHIEVEMENTS); ++i) {
    const Achievement& a = ACHIEVEMENTS[i];
    Medal& earned = game_data.achievements.medals[i];
    // An unearned medal shows its shadow and a seen one itself. One that is earned but not yet
    // seen starts as a shadow, and the two fades below exchange them.
    const bool seen = earned.done && earned.show;
    scene::set(medal(a), {.opacity = double(seen)});
    scene::set(shadow(a), {.opacity = double(!seen)});
    if (!earned.done || earned.show) continue;
    motion::Fade(shadow(a), 0, SHOW_TIME, {}, 1);
    // The mark is set only as the fade ends, so a medal whose fade has not run to its end still
    // counts as new.
    motion::Fade(
        medal(a), 1, SHOW_TIME, [i] { game_data.achievements.medals[i].show = 1; }, 1);
  }
}

}  // namespace

Module rm_achievements() { return collection_room::Make({"achievements", init, pre_open}); }
