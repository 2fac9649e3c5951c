/*
 * Grows and shrinks a window by its scale while a second object, its holder, fades over the same
 * 0.6 seconds.
 */
#include "interface/card.h"

#include "platform/input.h"
#include "shared/interface/widget.h"

namespace card {

using scene::Channel;

namespace {

constexpr double SHOW_ANIM_TIME = 0.6;
constexpr interface::Way GROW = {Channel::SCALE, 0, 1, SHOW_ANIM_TIME, 2, 1};

// It is seen only in the half of the time in which it is large.
void fade(const Card& card, double from, double to, int curve) {
  // Show gives the opacities 0, 0 and 1 at 0, 0.3 and 0.6 seconds, so the holder appears in the
  // second half; Hide gives 1, 0 and 0, so it is gone after the first.
  scene::animate(card.holder, Channel::OPACITY,
                 {{0, curve, from}, {SHOW_ANIM_TIME / 2, curve, 0}, {SHOW_ANIM_TIME, curve, to}});
}

}  // namespace

void Show(const Card& card, scene::Handler end) {
  fade(card, 0, 1, 2);
  interface::PartShow(card.body, GROW, std::move(end));
}

void Hide(const Card& card, scene::Handler end) {
  fade(card, 1, 0, 1);
  interface::PartHide(card.body, GROW, std::move(end));
}

void BindArea(const scene::Name& area, const scene::Handler& press, Cursor cursor) {
  scene::set(area, {.press = press,
                    .enter = [=] { input::set_cursor(cursor); },
                    .leave = [] { input::set_cursor(CURSOR_DEFAULT); }});
}

}  // namespace card
