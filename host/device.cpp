// The build, the display and the services of a phone, as the settings and the window have them.
#include "platform/device.h"

#include <algorithm>
#include <cstdint>
#include <cstdlib>
#include <cstring>

#include "host/devices.h"
#include "host/files.h"
#include "host/input/pointer.h"
#include "host/record.h"
#include "host/reset.h"
#include "host/stand_ins/stand_ins.h"
#include "host/store/options.h"
#include "platform/messages.h"
#include "platform/store.h"

namespace fs = std::filesystem;

namespace {

host::Settings settings;
std::uint64_t chance;

// The key is noted in the record even if it isn't set. A setting that is there but empty counts as
// set, so the fallback isn't used for it.
std::string setting_or(const std::string& key, const std::string& otherwise) {
  host::record().settings.insert(key);
  const auto entry = settings.find(key);
  return entry == settings.end() ? otherwise : entry->second;
}

// Nothing but the exact word "yes" switches a setting on; "true" or "1" leaves it off.
bool is_set(const std::string& key) { return setting_or(key, "no") == "yes"; }

// The whole mode counts as refused, so that the player is told.
void report_display_mode(bool accepted) {
  if (accepted)
    messages::send(messages::DISPLAY_MODE);
  else
    messages::send(messages::DISPLAY_MODE, Value::Map{{"full_screen", false}, {"wide_screen", false}});
}

// The game leaves the extension out where it names a picture or a sound.
fs::path with_extension(const std::string& path) {
  // Places are searched in their order, and the files of each by sorted name. If door.jpg and
  // door.ogg lie in one folder, "door" gives door.jpg; the full name "door.ogg" gives that very
  // file.
  for (const fs::path& place : host::asset_places(path))
    for (const fs::path& file : host::files_in(place.parent_path()))
      if (file == place || file.stem() == place.filename()) return file;
  return {};
}

// Copies a file of the game to the player's documents.
bool hand_out(const std::string& path) {
  const fs::path source = with_extension(path), folder = setting_or("documents", "");
  const std::optional<std::string> content = host::read_file(source);
  // Without a documents folder nothing is written, yet the file must still be found and read for
  // the copy to count. When no file is found, the source is an empty path, from which read_file
  // gets nothing.
  const bool copied = content && (folder.empty() || host::write_file(folder / source.filename(), *content));
  if (copied) host::record().copied.push_back(path);
  device::trace((copied ? "copied " : "could not copy ") + path);
  return copied;
}

bool is_page(const std::string& address) {
  // Letters beyond ASCII fail whether char is signed or not: their bytes are either negative or
  // above 127. An address has to bring them percent-encoded.
  return (address.starts_with("https://") || address.starts_with("http://")) &&
         std::all_of(address.begin(), address.end(),
                     [](char c) { return c > ' ' && c < 127 && !std::strchr("\"'`\\<>", c); });
}

}  // namespace

// The keys that this file asks for by name are all in the list. A new one has to be added here
// too, or it won't be recognised as the platform's.
bool host::is_platform_setting(const std::string& key) {
  // clang-format off
  static const std::set<std::string> KEYS = {
      "assets", "audio", "consent", "developer", "documents", "editor", "expansion", "full_screen_forced",
      "hint_time_adv", "hint_time_casual", "language", "level", "model", "parameter", "personal_data", "platform",
      "platform_version", "privacy_page", "profiles", "project_version", "seed", "skip_time_adv", "skip_time_casual",
      "start_allowed", "support_page", "tablet", "terms_page", "wide", "wide_display"};
  // clang-format on
  return KEYS.contains(key);
}

void host::reset_chance(std::uint64_t seed) { chance = seed; }

// The order matters: the seed is read from the new settings, and reading it leaves a note in the
// record, which therefore has to be reset before. Without a seed, 1 is taken, so that such runs
// draw the same numbers.
void host::reset_device(const Settings& given) {
  settings = given;
  reset_record();
  reset_chance(std::strtoull(setting_or("seed", "1").c_str(), nullptr, 10));
}

namespace device {

// ---- Display

double app_width() { return wide_screen() ? 1366 : 1024; }
bool full_screen() { return host::options().full_screen; }
bool wide_screen() { return host::options().wide_screen; }
bool system_cursor() { return host::options().system_cursor; }
int performance_mode() { return host::options().performance_mode; }
double gamma() { return host::options().gamma; }

void set_full_screen(bool on) {
  // The device is asked first, and the option changes only if it agrees. After a refusal
  // full_screen() still tells the earlier mode.
  const bool accepted = host::devices->set_full_screen(on);
  if (accepted) host::options().full_screen = on;
  report_display_mode(accepted);
}

void set_wide_screen(bool on) {
  const bool accepted = host::devices->set_wide_screen(on);
  if (accepted) {
    host::options().wide_screen = on;
    // Sent after the option has changed, because app_width() reads it: whoever lays out the screen
    // on this message gets 1366 after switching to wide, not 1024.
    messages::send(messages::LAYOUT_CHANGED);
  }
  report_display_mode(accepted);
}

void set_system_cursor(bool on) {
  host::options().system_cursor = on;
  host::show_cursor();
}
// Any mode but 0 is kept as 1.
void set_performance_mode(int mode) { host::options().performance_mode = mode == 0 ? 0 : 1; }

void set_gamma(double gamma) {
  // The device gets the limited value back from the options, so both agree: 2 becomes 1.5 for
  // either.
  host::options().gamma = std::clamp(gamma, 0.5, 1.5);
  host::devices->set_gamma(host::options().gamma);
}

bool has_picture(const std::string& path) { return host::is_picture(path); }
bool full_screen_forced_at_start() { return is_set("full_screen_forced"); }
void release_graphics(const scene::Name& object) { host::devices->release_graphics(object); }
void purge_resources() { host::devices->purge_resources(); }

// ---- Build and configuration

std::string platform() { return setting_or("platform", "pc"); }
std::string platform_version() { return setting_or("platform_version", "1.0"); }
std::string project_version() { return setting_or("project_version", "1.0"); }
bool developer_build() { return is_set("developer"); }
bool in_editor() { return is_set("editor"); }
std::string setting(const std::string& key) { return setting_or(key, ""); }
double frame_rate() { return host::devices->frame_rate(); }

void trace(const std::string& line) { host::write_line(line); }

void warn(const std::string& line) {
  // The insertion succeeds only for a text that the record doesn't hold yet, so a warning that
  // comes up again and again is traced once.
  if (host::record().warnings.insert(line).second) trace("warning: " + line);
}

// The same numbers on every machine, which the standard library's distributions don't promise.
double random() {
  // The state only moves on by a fixed step and wraps at 64 bits; the mixing below works on a
  // copy. The whole sequence therefore follows from the seed, and one more or one fewer call
  // shifts all later numbers.
  std::uint64_t z = chance += 0x9E3779B97F4A7C15;
  z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
  z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
  // The shift leaves 53 bits, which a double holds exactly. Scaled by 2^-53 they give at least 0
  // and always less than 1, so a product with a count, rounded down, can serve as an index for
  // ordinary small counts.
  return double((z ^ (z >> 31)) >> 11) * 0x1p-53;
}

// ---- Phone services

std::string expansion_state() { return setting("expansion"); }
bool start_allowed() { return setting_or("start_allowed", "yes") == "yes"; }
int consent() { return host::options().consent; }

void set_consent(int consent) {
  host::options().consent = consent;
  store::save_settings();  // it must not be asked for again
}

std::string personal_data() { return setting("personal_data"); }
void delete_personal_data() { trace("delete personal data"); }
std::string language() { return setting_or("language", "en"); }
std::string model() { return setting("model"); }
bool tablet() { return is_set("tablet"); }
void keep_awake(bool on) { trace(on ? "keep awake" : "may sleep"); }
void warn_performance() { trace("warn of performance"); }
void request_rating() { trace("request rating"); }
void request_feedback() { trace("request feedback"); }

void analytics(int code, const std::vector<Value>& details) {
  const bool phone = platform() == "ios" || platform() == "android";
  // Consent matters on ios and android alone, and there only the value 1 lets anything through.
  // Otherwise neither the record nor the trace gets the event.
  if (phone && consent() != 1) return;  // nothing is told of a player who hasn't agreed
  host::record().sent.insert(code);
  std::string line = "sent " + std::to_string(code);
  for (const Value& detail : details) line += " " + detail.written();
  trace(line);
}

// ---- The player's desktop

bool open_support_page() { return open_page(setting_or("support_page", "https://marrowgate.example/support")); }
bool open_terms_page() { return open_page(setting_or("terms_page", "https://marrowgate.example/terms")); }
bool open_privacy_page() { return open_page(setting_or("privacy_page", "https://marrowgate.example/privacy")); }

bool open_page(const std::string& address) {
  if (!is_page(address)) {
    warn("not the address of a page: " + address);
    return false;
  }
  // Noted only after the check, so a refused address never stands in the record as the page.
  host::record().page = address;
  trace("page " + address);
  return host::devices->open_page(address);
}

bool copy_to_documents(const std::string& path) { return hand_out(path); }

std::string documents_folder() {
  const fs::path folder = setting_or("documents", "Documents/Marrowgate");
  // Only the last two parts are told: /data/Documents/Marrowgate becomes Documents/Marrowgate.
  return folder.parent_path().filename() / folder.filename();
}

// This desktop runs no such program. Where none lies, the player gets the picture that lies in its folder.
bool install_screensaver(const std::string& path) {
  const fs::path program = host::asset(path);
  // The picture's name is passed on without its extension, which with_extension() finds again:
  // saver/beach.jpg goes on as saver/beach. Files come sorted, so the first .jpg by name is
  // chosen.
  if (program.extension() == ".scr" && !fs::exists(program))
    for (const fs::path& file : host::files_in(host::asset(fs::path(path).parent_path())))
      if (file.extension() == ".jpg") return hand_out(fs::path(path).replace_filename(file.stem()));
  return hand_out(path);
}

}  // namespace device
