// The services for developers that are no part of the pointer or the debug output.
#include "platform/developer.h"

#include <algorithm>
#include <filesystem>

#include "host/devices.h"
#include "host/reset.h"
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

double time_scale() { return pace; }
void set_time_scale(double scale) { pace = std::clamp(scale, SLOWEST, FASTEST); }

void set_touch_drag(bool on) { device::trace(on ? "touch drag on" : "touch drag off"); }  // a mouse drags either way

void request_screenshot() {
  host::after(0, [] {
    save_screenshot();
    messages::send(messages::SCREENSHOT_SAVED);
  });
}

}  // namespace developer
