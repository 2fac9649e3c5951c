// The strip under the task header: wider slots, no flash and no sound. It rises and sinks with the header.
#include "platform/input.h"
#include "platform/widgets.h"
#include "shared/interface/int_inventory.h"
#include "shared/interface/int_taskheader.h"
#include "shared/motion.h"

namespace int_taskheader_inventory_impl {

namespace {

constexpr char STRIP[] = "spr_int_inventory", HANDLE[] = "spr_int_inventory_header";
constexpr double OUT_OF_VIEW = 891, UNDER_HEADER = 713;

void slide(double y, double seconds, int curve, scene::Handler end = {}) {
  motion::To(int_inventory::ROOT, scene::Channel::Y, y, seconds, std::move(end), curve);
}

void show_handle(bool on) { scene::set(HANDLE, {.visible = on, .active = on, .input = on}); }

void touched() {
  if (!int_inventory::IsOpened()) int_inventory::Show(true);
}

void left() {  // on an item the pointer is still there
  const double top = scene::scene_position(STRIP).y - scene::drawn_size(STRIP).height / 2;
  if (input::pointer().y < top) int_inventory::Hide(false);
}

// The strip opens as soon as the pointer touches it, its handle or its arrows.
void Init() {
  show_handle(true);
  for (const char* part : {HANDLE, STRIP}) scene::set(part, {.enter = touched, .leave = left});
  for (const char* arrow : {widgets::STRIP_LEFT, widgets::STRIP_RIGHT})
    scene::set(arrow, {.enter =
                           [=] {
                             interface::ButtonMouseEnterAnim(arrow);
                             touched();
                           },
                       .leave =
                           [=] {
                             interface::ButtonMouseLeaveAnim(arrow);
                             left();
                           }});
}

}  // namespace

const int_inventory::Skin SKIN = {
    .row = {.step = 110, .scale = 0.7, .scale_focus = 0.8, .slots = 5, .arrows_hide = true, .moves_end_fades = true},
    .shown = 714,
    .hidden = 803,
    .seconds = 0.6,
    .DONT_DELETE_ITEMS = false,
    .Init = Init};

void TaskHeaderShowAnim() {
  slide(OUT_OF_VIEW, int_taskheader_impl::WAIT, 1, [] {
    show_handle(false);
    slide(UNDER_HEADER, int_taskheader_impl::TIME, 2);
  });
}

void TaskHeaderHideAnim() {
  slide(OUT_OF_VIEW, int_taskheader_impl::TIME, 1, [] {
    show_handle(true);
    slide(SKIN.hidden, int_taskheader_impl::WAIT, 1);
  });
}

}  // namespace int_taskheader_inventory_impl
