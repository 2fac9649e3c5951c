// How one screen gives way to the next.
#include "platform/scene.h"
#include "shared/mod_room.h"
#include "shared/motion.h"

namespace room_impl {

namespace {

constexpr char BLACK[] = "spr_room_black_screen";
constexpr double FADE_TIME = 1.0;

void fade_black(double from, double to, std::function<void()> end) {
  // 64 x 64 pixels, enlarged over the widest layout.
  scene::set(BLACK, {.x = 512, .y = 384, .scale_x = 21.3438, .scale_y = 12});
  scene::animate(BLACK, scene::Channel::OPACITY, {{0, 0, from}, {FADE_TIME / 2, 0, to}}, {.end = std::move(end)});
}

}  // namespace

void ShowBlack(std::function<void()> end) { fade_black(0, 1, std::move(end)); }
void HideBlack(std::function<void()> end) { fade_black(1, 0, std::move(end)); }
void Show(const std::string& screen, std::function<void()> end) { motion::Fade(screen, 1, FADE_TIME, std::move(end)); }
void Hide(const std::string& screen, std::function<void()> end) { motion::Fade(screen, 0, FADE_TIME, std::move(end)); }

}  // namespace room_impl
