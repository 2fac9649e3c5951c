#include "tests/players/doubter.h"

#include <algorithm>
#include <set>
#include <sstream>
#include <utility>

#include "game.h"
#include "host/files.h"
#include "host/record.h"
#include "host/reset.h"
#include "host/scene/clock.h"
#include "host/scene/pointer.h"
#include "host/story/scratch.h"
#include "shared/chapter.h"
#include "shared/mod_common.h"
#include "shared/overlay.h"
#include "tests/players/apart.h"
#include "tests/players/rests.h"
#include "tests/players/rows.h"

namespace fs = std::filesystem;

namespace players {

namespace {

using host::Object;
using View = std::set<std::string>;  // a line for each thing that is seen

// What only answers to the pointer, what comes and goes by itself, and the interface's own.
bool is_passing(const Object& o) {
  return o.kind == scene::Kind::TIMER || o.name.find("_focus") != o.name.npos ||
         o.name.find("_mg_glow_") != o.name.npos || o.name.ends_with("_collect") || o.name.starts_with("obj_hint_") ||
         o.name.find("_int_") != o.name.npos || o.name.starts_with("int_");
}

void add_seen(const Object& parent, bool input, View& view) {
  for (const Object* o : parent.children) {
    const bool reachable = input && o->input && o->active, pressed = reachable && o->press;
    if (!o->visible || (o->opacity < 0.01 && !pressed) || is_passing(*o)) continue;
    std::string line = o->name;
    if (pressed) line += " to be pressed";
    if (!o->active) line += " asleep";
    const bool moves = o->kind == scene::Kind::ANIMATION || o->kind == scene::Kind::VIDEO;
    const bool feedback = o->name.find("qz") != o->name.npos;  // stands where the last press has left it
    if (moves && !feedback && !o->playing && scene::get(o->name)->frame > 0) line += " played";
    if (!o->picture.empty()) line += " as " + o->picture;
    view.insert(line);
    add_seen(*o, reachable, view);
  }
}

// He looks into each close-up: some things are only laid out as it opens.
std::string look_around() {
  const std::string location = game::Screen(), name = location.substr(3);
  View view;
  add_seen(*host::find(location), true, view);
  for (const auto& item : held_items()) view.insert(item + " as " + scene::get(item)->picture);
  for (const auto& gate : scene::children("obj_" + name + "_gates")) {
    const Object* o = host::find(gate);
    if (!gate.starts_with("gzz_") || !o || !o->press || !host::takes_input(*o) || !at_rest()) continue;
    host::call(o->press);
    settle();
    if (const Object* close_up = host::find(common::GetCurrentSubRoom())) add_seen(*close_up, true, view);
    host::call([] { common::CloseSubRoomAll(); });
    settle();
  }
  std::string lines;
  for (const auto& line : view) lines += line + "\n";
  return lines;
}

std::string lines_missing(const std::string& some, const std::string& others, const std::string& label) {
  std::istringstream in(some);
  const std::string all = "\n" + others;
  std::string missing;
  for (std::string line; std::getline(in, line);)
    if (all.find("\n" + line + "\n") == all.npos) missing += label + line + "\n";
  return missing;
}

// Nothing when the story goes on by itself; else a heading, and a line for each difference.
std::string compare_with_load(GameMode mode) {
  const host::Scratch profiles;
  fs::copy(host::user_file(""), profiles.path, fs::copy_options::recursive);
  const host::Settings settings = {
      {"assets", "assets"}, {"profiles", profiles.path}, {"level", game_data.current().common.chapter}};
  host::reset_device(settings);
  if (std::exchange(game_data.gamemode, mode) != mode) host::call(common::UpdateGameMode);
  settle();
  if (!at_rest()) return "";
  host::call([] { common::CloseSubRoomAll(); });
  settle();
  if (!at_rest()) return "";
  const std::string location = game::Screen();
  std::string said = heading();
  const auto played = apart([] {
    host::disk_works = [] { return false; };
    return look_around();
  });
  if (!played) return said + "a close-up crashes the game\n";
  host::close();
  host::open(settings);
  settle();
  if (game::Screen() != location || !at_rest()) return said + "a load doesn't come to rest in " + location + "\n";
  const std::string loaded = look_around();
  for (const auto& warning : host::record().warnings) said += "warning: " + warning + "\n";
  return said + lines_missing(*played, loaded, "only in play: ") +
         lines_missing(loaded, *played, "only after a load: ");
}

}  // namespace

std::string doubt(const Chapter& chapter, GameMode mode) {
  return ask_at_rests(chapter, [mode] { return compare_with_load(mode); });
}

}  // namespace players
