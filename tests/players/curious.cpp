/*
 * Picks the things worth a press out of the tree of visible objects and presses each in a process
 * of its own, so that no press changes what the next one meets. ask_about_all starts with the
 * screen itself, then has ask_behind open each gate and held item in another process, where ask_in
 * goes through what has opened. The findings travel back as lines of text, and a process without
 * an answer counts as a crash.
 */
#include "tests/players/curious.h"

#include <algorithm>

#include "game.h"
#include "host/files.h"
#include "host/story/hand.h"
#include "shared/mod_common.h"
#include "tests/players/apart.h"
#include "tests/players/player.h"
#include "tests/players/rests.h"
#include "tests/players/rows.h"
#include "tests/players/sight.h"

namespace players {

namespace {

using host::Object;

constexpr const char* SHOWN_AT_TIMES[] = {"before", "during", "after", "arrives", "touched", "nothing"};

// What lies in a close-up is asked about there. A search is full of small things that only distract.
bool is_interesting(const Object& o, bool in_location) {
  const bool door = o.drawing.find("door") != o.drawing.npos, small = !o.icon.empty();
  return o.name.find("_zz_") == o.name.npos &&
         (o.drawing.starts_with("people/") || o.drawing.starts_with("items/") || (in_location && (door || small)));
}

void add_interesting(const Object& above, double opacity, bool in_location, std::vector<const Object*>& things) {
  for (const Object* o : above.children) {
    // Opacity multiplies on the way down: 0.5 within 0.5 is seen at 0.25, which is below 0.3, so
    // the thing is left out with all its children.
    const double seen = opacity * o->opacity;
    const auto has = [o](const char* word) { return o->look.find(word) != o->look.npos; };
    if (!o->visible || seen < 0.3 || std::ranges::any_of(SHOWN_AT_TIMES, has)) continue;
    if (is_interesting(*o, in_location)) things.push_back(o);
    add_interesting(*o, seen, in_location, things);
  }
}

// Whatever else lies on top answers for itself.
std::string ask_about(const Object& thing, const std::string& view) {
  const scene::Rect area = seen(thing);
  const scene::Point there = middle(area);
  const bool mostly_cut_off = area.width < touched(thing).width / 2;
  // A press counts only where it reaches the view itself. If the view isn't what takes it, or less
  // than half of the width shows, nothing is asked.
  if (mostly_cut_off || pressed_at(there) != view) return "";
  const auto press = [&] {
    host::press({"", there}, settle);
    settle(1);
    return can_press("obj_int_blackbartext_transpanent") ? "" : thing.name + " is met with silence\n";
  };
  return apart(press).value_or(thing.name + " crashes the game\n");
}

std::string ask_in(const std::string& view) {
  std::vector<const Object*> things;
  if (const Object* o = host::find(view)) add_interesting(*o, 1, view == game::Screen(), things);
  std::string said;
  for (const Object* thing : things) said += ask_about(*thing, view);
  return said;
}

std::string ask_behind(const std::string& gate) {
  if (!can_press(gate)) return "";
  const auto look_in = [&] {
    host::press(gate, settle);
    settle();
    return ask_in(gate.starts_with("inv_") ? "deploy_" + gate : common::GetCurrentSubRoom());
  };
  return apart(look_in).value_or(gate + " crashes the game\n");
}

}  // namespace

std::string ask_about_all(const Chapter& chapter) {
  return ask_at_rests(chapter, [] {
    // A new process copies the memory but not the files, so this is switched before anything goes
    // on.
    host::disk_works = [] { return false; };
    settle();
    if (!at_rest()) return std::string();
    std::string said = heading() + ask_in(game::Screen());
    for (const auto& gate : scene::children("obj_" + game::Screen().substr(3) + "_gates"))
      if (gate.starts_with("gzz_")) said += ask_behind(gate);
    for (const auto& item : held_items())
      if (scene::exists("deploy_" + item)) said += ask_behind(item);
    return said;
  });
}

}  // namespace players
