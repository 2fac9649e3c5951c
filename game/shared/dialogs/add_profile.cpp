// A new player's name, from the keyboard or from keys on the screen.
#include <algorithm>
#include <utility>

#include "platform/device.h"
#include "platform/store.h"
#include "platform/texts.h"
#include "shared/analytics.h"
#include "shared/dialogs/dialogs.h"
#include "shared/letters.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace dialog {

namespace {

constexpr char FIELD[] = "ted_dialog_addprofile", KEYBOARD[] = "wnd_dialog_addprofile_keyboard";
constexpr size_t LONGEST = 10;  // letters that the keys on the screen give

PerLevel<bool> untouched;  // no key on the screen has been pressed since the opening

std::string default_name() { return texts::text("str_dialog_addprofile_name"); }  // the first key takes its place

std::string typed() { return scene::get(FIELD)->text; }

void open(const std::string& opening) {
  scene::set(FIELD, {.visible = true, .text = default_name()});
  untouched = true;
  if (port::InDevices()) device::analytics(analytics::PROFILE_OFFERED);
  const bool first = opening == "new";  // which can't be called off
  // The first player sees only the center button, which creates; later ones get left to create and
  // right to call it off.
  ButtonsSet("addprofile", {!first, first, !first});
}

void close() { common::DialogWindowHide("addprofile"); }

// Each refusal opens a box and returns before closing, so the window stays with the name as typed.
void create() {
  const std::string name = common::ProfileNameTrim(typed());
  if (name.empty()) return common::DialogWindowShow("common", "emptyfield");
  const auto profiles = store::profiles();
  // Case is ignored: with a profile "Ann", the name "ANN" is taken.
  const auto same = [&](const std::string& other) { return letters::Lower(other) == letters::Lower(name); };
  const bool taken = std::any_of(profiles.begin(), profiles.end(), same);
  if (taken || !store::add(name)) return common::DialogWindowShow("common", "existprofile");
  // No check is asked for, since a profile just added has no save table to load; ProfileSet stores
  // a fresh one.
  common::ProfileSet(name, false);
  ProfileRefresh();
  if (port::InDevices()) device::analytics(analytics::PROFILE_ADDED, {name});
  close();
}

void touch(const std::string& key) {
  common_impl::PlayAudio("sfx", "aud_menu_click");
  scene::animate("wnd_dialog_addprofile_" + key, scene::Channel::TINT,
                 {{0, 0, 1, 1, 1}, {0.15, 0, 0.6, 0.6, 0.6}, {0.3, 0, 1, 1, 1}});
  // Any first key lowers the flag, even backspace. The default name goes only if it is still in
  // the field, so a name already typed on a real keyboard is added to. From the default, "b" gives
  // "B" and then "o" gives "Bo".
  std::string name = std::exchange(*untouched, false) && typed() == default_name() ? "" : typed();
  if (key == "backspace")
    letters::RemoveLast(name);
  else if (letters::Count(name) < LONGEST)
    name += name.empty() ? std::string(1, char(toupper(key[0]))) : key;
  scene::set(FIELD, {.text = name});
}

}  // namespace

common::Dialog AddProfile() {
  // What follows the last underscore is the key: a letter to add, or "backspace". touch() builds
  // the object's name from it again for the blink, so the names must keep this pattern.
  for (const auto& key : scene::children(KEYBOARD))  // wnd_dialog_addprofile_a and so on
    scene::set(key, {.press = [name = key.substr(key.rfind('_') + 1)] { touch(name); }});
  return {
      .Open = [](const std::string& opening, scene::Point) { open(opening); },
      .ButtonMouseDown = [](const std::string& button, const std::string&) { button == "right" ? close() : create(); },
      .Close = close};
}

}  // namespace dialog
