// How a close-up grows out of the place that was pressed, and shrinks back into it.
#include "platform/scene.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_subroom.h"
#include "shared/motion.h"
#include "shared/this_game.h"

namespace subroom_impl {

using scene::Channel;

namespace {

constexpr double ZOOM_TIME = 0.5, BACKDROP_OPACITY = 0.8;
constexpr char BACKDROP[] = "spr_subroom_black_screen";

void scale(const std::string& zz, const std::vector<scene::Key>& keys) { scene::animate(zz, Channel::SCALE, keys); }

}  // namespace

// Both ends of zoom are read without a test, so from and to have to be set. Presses stay locked
// until the position track ends, and end runs only after the unlocking.
void Show(const std::string& zz, const common::Zoom& zoom, const std::string& frame, std::function<void()> end) {
  const scene::Size size = scene::drawn_size(zz);
  common_impl::Lock(true);
  scene::animate(zz, Channel::OPACITY, {{0, 0, 0}, {ZOOM_TIME, 1, 1}});
  scene::animate(zz, Channel::POSITION, {{0, 0, zoom.from->x, zoom.from->y}, {ZOOM_TIME, 1, zoom.to->x, zoom.to->y}},
                 {.end = [end = std::move(end)] {
                   common_impl::Lock(false);
                   end();
                 }});
  // Grows past its size to 1.1 at 0.4 seconds, then settles at 1 by 0.5.
  scale(zz, {{0, 0, 0}, {0.4, 3, 1.1}, {ZOOM_TIME, 3, 1}});
  motion::Fade(BACKDROP, BACKDROP_OPACITY, ZOOM_TIME);
  // Centred on the origin: a close-up of 800 by 600 gives -400, -300, 800, 600.
  const scene::Rect rect = {-size.width / 2, -size.height / 2, size.width, size.height};
  scene::set(zz, {.hit_rect = rect});
  scene::set("obj_" + common::GetObjectName(zz) + "_crop", {.clip_rect = rect});
  interface::ShowFrameSubroom(zz, frame);
}

void Hide(const std::string& zz, const common::Zoom& zoom, bool others_stay, std::function<void()> end) {
  common_impl::Lock(true);
  scene::animate(zz, Channel::OPACITY, {{0, 0, 1}, {ZOOM_TIME, 0, 0}});
  scene::animate(zz, Channel::POSITION, {{0, 0, zoom.to->x, zoom.to->y}, {ZOOM_TIME, 0, zoom.from->x, zoom.from->y}},
                 {.end = [end = std::move(end)] {
                   // The frame stays until the close-up has shrunk away, and end finds it hidden
                   // and the lock released.
                   interface::HideFrameSubroom();
                   common_impl::Lock(false);
                   end();
                 }});
  scale(zz, {{0, 0, 1}, {0.1, 3, 1.1}, {ZOOM_TIME, 3, 0}});
  // When other close-ups stay open the backdrop keeps its darkness for them.
  if (!others_stay) scene::animate(BACKDROP, Channel::OPACITY, {{0, 0, BACKDROP_OPACITY}, {ZOOM_TIME, 0, 0}});
}

}  // namespace subroom_impl
