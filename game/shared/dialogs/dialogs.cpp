/*
 * Builds the dialog windows at every start and gives them their common behaviour. Init walks a
 * table that pairs a name with a maker, loads the scene, registers the record and then binds
 * hovers to whatever can be pressed. Presses named in the scene files come back through the module
 * "common" as text arguments. The remaining functions set buttons, frames and lights by object
 * names put together from the dialog's name, so the names in the scenes have to match.
 */
#include "shared/dialogs/dialogs.h"

#include <algorithm>

#include "shared/interface/hud.h"
#include "shared/interface/mod_interface.h"

namespace dialog {

namespace {

constexpr struct {
  const char* name;
  common::Dialog (*make)();
} DIALOGS[] = {{"common", MessageBox},
               {"profile", Profile},
               {"addprofile", AddProfile},
               {"playchoice", PlayChoice},
               {"gdpr", Consent},
               {"options", Options},
               {"gamemode", GameMode},
               {"gamemode_custom", CustomMode},
               {"togglescreen", ToggleScreen}};

// Which of the rules' hovers it has is told by its name.
void bind_hover(const std::string& dialog, const std::string& parent) {
  for (const auto& object : scene::children(parent)) {
    // Goes down before the test below, so pressable children of a plain parent are found too.
    bind_hover(dialog, object);
    const size_t at = object.find("dialog_");
    if (at == object.npos || !scene::handler(object, &scene::Change::press)) continue;
    const std::string name = object.substr(at), sender = name.substr(sizeof "dialog_" - 1);
    // For "spr_dialog_options_music_scroll" the sender is "options_music_scroll", the scroll mark
    // is at 13 and the thing begins at 8, which leaves "music". The minimum keeps the start within
    // a sender shorter than the dialog's name.
    const size_t scroll = sender.find("_scroll"), thing = std::min(sender.size(), dialog.size() + 1);
    std::string hover = "DialogCheck";
    Arguments of = {sender};
    if (name.find("_button") != name.npos)
      hover = "DialogButton", of = {name};
    else if (scroll != sender.npos)
      hover = "DialogScroll", of = {dialog, sender.substr(thing, scroll - thing)};
    else if (dialog == "profile")
      hover = "DialogProfile", of = {sender.substr(sender.rfind('_') + 1)};
    scene::set(object, {.enter = [=] { modules::Call("common_impl", hover + "MouseEnter", of); },
                        .leave = [=] { modules::Call("common_impl", hover + "MouseLeave", of); }});
  }
}

}  // namespace

void Init() {
  const auto press = [](const Arguments& a) { common::DialogButtonDown(a(0), a(1), a(2)); };
  const auto track = [](const Arguments& a) { common::PlaySoundTrack(a(0), a(1) == "1", atof(a(2).c_str())); };
  modules::Load({"common", {{"DialogButtonDown", press}, {"PlaySoundTrack", track}}});
  for (const auto& [name, make] : DIALOGS) {
    // The order matters: a maker may set presses on objects of its scene, as AddProfile does for
    // its keys, and bind_hover skips whatever has no press yet.
    scene::load(std::string("levels/common/dialogs/") + name);
    common::AddDialog(name, make());
    bind_hover(name, std::string("wnd_dialog_") + name);
  }
}

void ButtonsSet(const std::string& dialog, std::array<bool, 3> shown) {
  const char* const sides[] = {"left", "center", "right"};
  for (int i = 0; i < 3; ++i) {
    const bool on = shown[i];
    // All three go together, so a button that isn't shown can't be pressed either.
    scene::set("dialog_" + dialog + "_button_" + sides[i], {.visible = on, .active = on, .input = on});
  }
}

void FrameSet(const std::string& dialog) { interface::FrameGridSet("dialog_" + dialog, 518, 246, {258, 122, 2, 2}); }

void HoldGame(bool on) {
  hud::StepBack(hud::OPTIONS, on);
  hud::HoldLevel(hud::OPTIONS_WINDOW, on);
}

void Enable(const std::string& button, bool on) {
  const double light = on ? 1 : 0.5;
  scene::set(button, {.input = on, .tint = scene::Colour{light, light, light}});
}

void CheckLight(const std::string& check, bool on) {
  scene::set("spr_dialog_" + check + "_check_light", {.opacity = double(on), .visible = on});
}

}  // namespace dialog
