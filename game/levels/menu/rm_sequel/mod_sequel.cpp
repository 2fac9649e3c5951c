// Whether the player likes the game, beside three pictures of it, of which one at a time can be seen large.
#include "levels/common/cmn.h"
#include "levels/common/touch/port.h"
#include "levels/menu/mod_menu.h"
#include "platform/device.h"
#include "platform/texts.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace {

using scene::Channel;

// For each picture, its resting place and depth when small, and the x of the dot that marks it.
// Screens count from 1, so screen 3 is SCREENS[2].
constexpr struct { double x, y, depth, dot; } SCREENS[] = {{230, 640, 3, -48}, {230, 400, 2, 0}, {230, 160, 1, 47}};
constexpr scene::Point MIDDLE = {512, 384};
// ON_TOP has to stay above the resting depths 1 to 3.
constexpr double SMALL = 0.3, ON_TOP = 11, AWAY = 1100;
constexpr char BLACK[] = "spr_sequel_screen_black", CONTROLS[] = "obj_sequel_btn_screen_hub";
constexpr char DOTS[] = "spr_sequel_circles", DOT[] = "spr_sequel_circle";

struct State {
  int screen_curr = 1;  // that is seen large, or was last
  bool enlarged = false, slide_animation = false;
};
PerLevel<State> state;

std::string picture(int screen) { return "spr_sequel_screen_" + std::to_string(screen); }
void click() { common_impl::PlayAudio("sfx", "aud_menu_click"); }
// Frees what begin has locked. Every way past begin must end in a motion that calls this, or no
// later press is taken.
void come_to_rest() { state->slide_animation = false; }

// Says whether the player may: not while something moves.
bool begin(double seconds) {
  // Tests and locks in one step: a second press finds true and is dropped without a click.
  if (std::exchange(state->slide_animation, true)) return false;
  click();
  port::TapDown(seconds);
  return true;
}

void press_screen(const std::string& number) {  // without one: the one that is seen large
  if (!begin(0.7)) return;
  // Anything but 1, 2 or 3 means the current picture, so a press that names none shrinks the one
  // on view.
  const int screen = number == "1" ? 1 : number == "2" ? 2 : number == "3" ? 3 : state->screen_curr;
  const bool grows = state->enlarged = !state->enlarged;
  const auto& place = SCREENS[screen - 1];
  state->screen_curr = screen;
  scene::set(BLACK, {.input = grows});
  scene::set(CONTROLS, {.visible = grows, .active = grows, .input = grows});
  scene::set(DOT, {.x = place.dot});
  motion::Fade(BLACK, grows ? 0.6 : 0, 0.2);
  // The controls stay unseen until 0.1 and are full at 0.4. This runs when shrinking too, but then
  // they were made invisible above.
  scene::animate(CONTROLS, Channel::OPACITY, {{0, 0, 0}, {0.1, 0, 0}, {0.4, 0, 1}});
  motion::Move(picture(screen), grows ? MIDDLE : scene::Point{place.x, place.y}, 0.3, {}, 3);
  motion::To(picture(screen), Channel::DEPTH, grows ? ON_TOP : place.depth, 0.1);
  motion::To(picture(screen), Channel::SCALE, grows ? 1 : SMALL, 0.3, {}, 3);
  motion::Fade(DOTS, grows, 0.3, come_to_rest);
}

// The large one shrinks away to the side, and the next one grows out of its place.
void turn_page(int way) {
  if (!begin(1.3)) return;
  // Adding the count keeps the left side of % from going negative. From 1 with way -1: (0 - 1 + 3)
  // % 3 + 1 = 3. From 3 with way 1: (2 + 1 + 3) % 3 + 1 = 1.
  const int screens = int(std::size(SCREENS)), from = state->screen_curr, to = (from - 1 + way + screens) % screens + 1;
  const auto &old = SCREENS[from - 1], &next = SCREENS[to - 1];
  state->screen_curr = to;
  // The old picture goes back to its small place only after it has slid away. With way 1 it ends
  // at x = 512 + 1100 = 1612, with -1 at -588.
  const auto rest = [=] { scene::set(picture(from), {.x = old.x, .y = old.y, .depth = old.depth}); };
  motion::Move(picture(from), {MIDDLE.x + AWAY * way, MIDDLE.y}, 1, rest, 3);
  motion::To(picture(from), Channel::SCALE, SMALL, 1, {}, 3);
  scene::set(picture(to), {.depth = ON_TOP});
  motion::Move(picture(to), MIDDLE, 0.3, {}, 3);
  // This is the longest motion, so it is the one that unlocks: at 1.3, after the old picture was
  // put back at 1.
  motion::To(picture(to), Channel::SCALE, 1, 1.3, come_to_rest, 3);
  scene::animate(CONTROLS, Channel::OPACITY, {{0, 0, 1}, {0.3, 0, 0}, {1, 0, 0}, {1.3, 0, 1}});
  motion::Fade(
      DOT, 0, 0.3,
      [=] {
        // The dot jumps to its new place while it is faded out, then comes back.
        scene::set(DOT, {.x = next.dot});
        motion::Fade(DOT, 1, 0.7, {}, 3);
      },
      3);
}

void leave(void (*ask)()) {
  click();
  // BackDown passes null and asks for nothing; all three ways out end in the main menu.
  if (ask) ask();
  common::GotoRoom("rm_menu");
}

void init() {
  const bool sneak_peek = menu::sneak_next_val == 1;
  scene::set("txt_sequel_text", {.text = sneak_peek ? "str_sequel_text_2" : "str_sequel_text_1",
                                 .parameters = std::vector<Value>{texts::text("window_title_ce")}});
  scene::set("txt_sequel_sneakpeak", {.opacity = double(sneak_peek)});
}

}  // namespace

// Arguments arrive as text. For the arrows only "-1" goes back, and whatever else is given goes
// forward.
Module rm_sequel() {
  return {"rm_sequel",
          {{"Init", init},
           {"ScreenDown", [](const Arguments& a) { press_screen(a(0)); }},
           {"ArrowDown", [](const Arguments& a) { turn_page(a(0) == "-1" ? -1 : 1); }},
           {"BackDown", [] { leave(nullptr); }},
           {"SequelDown", [] { leave(device::request_rating); }},
           {"SequelFeedbackDown", [] { leave(device::request_feedback); }}}};
}
