/*
 * Lets developer tools steer the running game: they move the pointer, send keys, change the pace
 * of time and take pictures. Most pointer calls go through anywhere(), which lifts the limits of
 * the view for just one call. The pace is the only state kept here, and it lasts until
 * reset_developer() puts it back to 1.
 */
#include "platform/developer.h"

#include <algorithm>
#include <filesystem>

#include "host/devices.h"
#include "host/input/pointer.h"
#include "host/record.h"
#include "host/reset.h"
#include "host/scene/clock.h"
#include "host/scene/course.h"
#include "platform/device.h"
#include "platform/messages.h"

namespace fs = std::filesystem;

namespace {

constexpr double SLOWEST = 0.01, FASTEST = 100;
double pace = 1;

void save_screenshot() {
  const fs::path folder = device::setting("documents");
  if (folder.empty()) return device::trace("no screenshot: there are no documents");
  std::error_code error;
  fs::create_directories(folder, error);
  fs::path file;
  // The empty path gets the loop started. If review-1.png exists and review-2.png doesn't, the
  // second round ends it, so no earlier picture is overwritten.
  for (int n = 1; file.empty() || fs::exists(file, error); ++n)
    file = folder / ("review-" + std::to_string(n) + ".png");
  if (host::devices->save_picture(file))
    device::trace("screenshot " + file.string());
  else
    device::warn("could not write " + file.string());
}

}  // namespace

void host::reset_developer() { pace = 1; }

namespace developer {

namespace {

// The destructor takes the wider reach back once the result is there, and also if act throws.
auto anywhere(auto act, scene::Point p) {
  struct Reach {
    Reach() { host::reach_out_of_view(true); }
    ~Reach() { host::reach_out_of_view(false); }
  } reach;
  return act(p);
}

}  // namespace

void pointer_move(scene::Point p) { anywhere(host::pointer_move, p); }
void pointer_down(scene::Point p) { anywhere(host::pointer_down, p); }
void pointer_up(scene::Point p) { anywhere(host::pointer_up, p); }
void pointer_leave(scene::Point p) { host::leave_view(p); }

void key(int code) {
  if (!device::developer_build()) return;
  host::call([code] {
    for (const char* message : {messages::PANEL_KEY, messages::DEVELOPER_KEY})
      messages::send(message, Value::Map{{"key", code}});
  });
}

scene::Name object_at(scene::Point p) {
  const host::Object* o = anywhere(host::on_top, p);
  return o ? o->name : "";
}

bool drag_is_held() { return host::drag_is_held(); }
void allow_game_drags(bool on) { host::allow_game_drags(on); }
void capture_trace(host::Listener listener) { host::capture(std::move(listener)); }

double time_scale() { return pace; }
// 0 becomes 0.01 and 500 becomes 100, so the pace stays above zero.
void set_time_scale(double scale) { pace = std::clamp(scale, SLOWEST, FASTEST); }

void set_touch_drag(bool on) { device::trace(on ? "touch drag on" : "touch drag off"); }  // a mouse drags either way

void request_screenshot() {
  host::after(0, [] {
    save_screenshot();
    messages::send(messages::SCREENSHOT_SAVED);
  });
}

}  // namespace developer
