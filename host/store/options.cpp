/*
 * Keeps the shared settings in one object, fills it from the settings file and writes it back.
 * Reading passes the values through the device and sound setters, so that they also take effect; a
 * missing or broken file leaves the defaults.
 */
#include "host/store/options.h"

#include "host/devices.h"
#include "host/files.h"
#include "host/reset.h"
#include "host/store/json.h"
#include "platform/device.h"
#include "platform/store.h"

namespace {

constexpr char FILE_NAME[] = "settings.json";
// These are keys in the file as well: after a renaming the saved volume is no longer found.
constexpr std::array VOLUMES = {"effects", "ambience", "music", "voice"};  // by sound::Channel

host::Options now;

}  // namespace

host::Options& host::options() { return now; }

void host::reset_options() {
  const Value file = read_json(read_file(user_file(FILE_NAME)).value_or("")).value_or(Value());
  now = {};
  for (size_t i = 0; i < VOLUMES.size(); ++i)
    sound::set_volume(sound::Channel(i), file["volumes"][VOLUMES[i]].number(now.volumes[i]));
  device::set_gamma(file["gamma"].number(now.gamma));
  device::set_system_cursor(file["system_cursor"].truth());
  device::set_performance_mode(file["performance_mode"].integer());
  // The device is asked first, so it is also told when full screen is not wanted.
  now.full_screen = devices->set_full_screen(file["full_screen"].truth()) && file["full_screen"].truth();
  const std::string wanted = device::setting("wide");
  const bool fits = device::setting("wide_display") == "yes";
  // The device's setting goes before the file, and the file before what suits the display.
  const bool wide = wanted.empty() ? file["wide_screen"].truth(fits) : wanted == "yes";
  now.wide_screen = devices->set_wide_screen(wide) && wide;
  now.consent = file["consent"].integer(device::setting("consent") == "1");
}

bool store::save_settings() {
  Value file;
  for (size_t i = 0; i < VOLUMES.size(); ++i) file["volumes"][VOLUMES[i]] = now.volumes[i];
  file["gamma"] = now.gamma;
  file["full_screen"] = now.full_screen;
  file["wide_screen"] = now.wide_screen;
  file["system_cursor"] = now.system_cursor;
  file["performance_mode"] = now.performance_mode;
  file["consent"] = now.consent;
  // A failure is remembered here, and store::save() then tries again.
  now.waiting = !host::write_file(host::user_file(FILE_NAME), host::write_json(file));
  return !now.waiting;
}
