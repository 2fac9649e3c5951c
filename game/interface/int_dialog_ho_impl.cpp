#include "platform/input.h"
#include "shared/interface/int_dialog_ho.h"
#include "shared/interface/widget.h"
#include "shared/this_game.h"

namespace int_dialog_ho_impl {

using scene::Channel;

namespace {

constexpr char WINDOW[] = "obj_int_dialog_ho_root";
constexpr double SHOW_ANIM_TIME = 0.6;
constexpr interface::Way GROW = {Channel::SCALE, 0, 1, SHOW_ANIM_TIME, 2, 1};

void bind_area(const std::string& area, const std::function<void()>& press, Cursor cursor) {
  scene::set(area, {.press = press,
                    .enter = [=] { input::set_cursor(cursor); },
                    .leave = [] { input::set_cursor(CURSOR_DEFAULT); }});
}

// It is seen only in the half of the time in which it is large.
void fade(double from, double to, int curve) {
  scene::animate("int_dialog_ho_impl", Channel::OPACITY,
                 {{0, curve, from}, {SHOW_ANIM_TIME / 2, curve, 0}, {SHOW_ANIM_TIME, curve, to}});
}

}  // namespace

void Init(std::function<void()> press) {
  interface::BindButton("obj_int_dialog_ho_button", press);
  bind_area("obj_int_dialog_ho_exit", press, CURSOR_DOWN);
  bind_area("obj_int_dialog_ho_focus", press, CURSOR_GET);
}

void ShowAnim(std::function<void()> end) {
  common_impl::PlayAudio("sfx", "aud_win_ho");
  fade(0, 1, 2);
  interface::PartShow(WINDOW, GROW, std::move(end));
}

void HideAnim(std::function<void()> end) {
  fade(1, 0, 1);
  interface::PartHide(WINDOW, GROW, std::move(end));
}

}  // namespace int_dialog_ho_impl
