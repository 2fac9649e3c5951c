/*
 * Lights up the buttons, check boxes, sliders and player rows of the dialog windows under the
 * pointer, and dims them again. AddDialogHover enters a pair of operations for each kind into the
 * module's table, and both call the same function with `on` true or false. The functions build the
 * names of scene objects from the operation's arguments, so objects and scene files have to keep
 * to these patterns. No earlier look is remembered: leaving sets fixed values.
 */
#include "levels/common/dialog_hover.h"

#include "platform/input.h"
#include "shared/interface/widget.h"
#include "shared/motion.h"
#include "shared/this_game.h"

namespace common_impl {

namespace {

constexpr double ANIM_TIME = 0.3;
constexpr scene::Colour LIT = {0.7019, 0.396, 0.16}, WHITE = {}, MODE = {0.3215, 0.7019, 0.6274};

void point(bool on) { input::set_cursor(on ? CURSOR_HAND : CURSOR_DEFAULT); }
void light(const std::string& focus, bool on, int curve = 0) { motion::FadeRest(focus, on, ANIM_TIME, {}, curve); }

void hover_button(const Arguments& a, bool on) {
  (on ? interface::ButtonMouseEnterAnim : interface::ButtonMouseLeaveAnim)(a(0), "spr_" + a(0) + "_focus");
}

void hover_check(const Arguments& a, bool on) {
  const std::string name = "dialog_" + a(0);
  const bool own_button = a(0) == "gamemode_custom";  // it lights up in place of the text
  // Decides the colour to which the text returns: gamemode_easy goes back to MODE, while
  // options_cursor and whatever starts with gamemode_custom go back to WHITE.
  const bool mode = a(0).starts_with("gamemode_") && !a(0).starts_with("gamemode_custom");
  point(on);
  scene::set("obj_" + name + "_focus", {.visible = on, .active = on});
  if (own_button)
    light("spr_" + name + "_button_focus", on);
  else
    scene::set("txt_" + name, {.colour = on ? LIT : mode ? MODE : WHITE});
  light("spr_" + name + "_check_focus", on);
}

// The arguments options and mus give spr_dialog_options_mus_scroll_slider_focus, and three texts
// that change colour together; the empty ending is the text without a suffix.
void hover_scroll(const Arguments& a, bool on) {
  const std::string name = "dialog_" + a(0) + "_" + a(1);
  point(on);
  light("spr_" + name + "_scroll_slider_focus", on);
  for (const char* text : {"_percent", "_header", ""}) scene::set("txt_" + name + text, {.colour = on ? LIT : WHITE});
}

void hover_profile(const Arguments& a, bool on) {
  point(on);
  light("spr_dialog_profile_names_" + a(0) + "_focus", on, on ? 2 : 1);
}

}  // namespace

void AddDialogHover(Module& m) {
  using Hover = void (*)(const Arguments&, bool);
  const std::tuple<const char*, const char*, Hover> hovers[] = {
      {"DialogButtonMouseEnter", "DialogButtonMouseLeave", hover_button},
      {"DialogCheckMouseEnter", "DialogCheckMouseLeave", hover_check},
      {"DialogScrollMouseEnter", "DialogScrollMouseLeave", hover_scroll},
      {"DialogProfileMouseEnter", "DialogProfileMouseLeave", hover_profile}};
  for (const auto& [enter, leave, hover] : hovers) {
    // The function pointer is copied into the lambda because the table of hovers is gone when
    // AddDialogHover returns.
    m[enter] = [hover = hover](const Arguments& a) { hover(a, true); };
    m[leave] = [hover = hover](const Arguments& a) { hover(a, false); };
  }
}

}  // namespace common_impl
