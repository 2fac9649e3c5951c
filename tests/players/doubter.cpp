#include "tests/players/doubter.h"

#include <utility>

#include "game.h"
#include "host/files.h"
#include "host/record.h"
#include "host/reset.h"
#include "host/scene/clock.h"
#include "host/story/scratch.h"
#include "shared/chapter.h"
#include "shared/interface/int_inventory.h"
#include "shared/interface/int_map.h"
#include "shared/mod_common.h"
#include "shared/overlay.h"
#include "shared/this_game.h"
#include "tests/players/apart.h"
#include "tests/players/rests.h"
#include "tests/players/view.h"

namespace fs = std::filesystem;

namespace players {

namespace {

// What lasts. Which track has its turn is left to chance.
void add_heard(View& view) {
  for (const char* type : {"env", "mus", "mus_env"})
    for (const auto& path : common_impl::GetAudio(type))
      view.insert(path.starts_with("mus_env/aud_track") ? "music in turn" : path + " is heard");
}

void add_map(View& view) {
  host::call(common_impl::ButtonMap_Click);
  settle();
  add_seen("int_map_impl", view);
  view.insert("the player is at " + scene::parent("obj_map_marker_player"));
  host::call(int_map::Close);
  settle();
}

std::string everything() {
  View view = look_around();
  add_heard(view);
  std::string strip = "the strip holds";
  for (const auto& item : int_inventory::GetItems()) {
    strip += " " + item;
    view.insert(item + " as " + scene::get(item)->picture);
  }
  view.insert(strip);
  view.insert("the goal is " + game_data.task_current.value_or("none"));
  add_map(view);
  return written(view);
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
    return everything();
  });
  if (!played) return said + "a close-up crashes the game\n";
  host::close();
  host::open(settings);
  settle();
  if (game::Screen() != location || !at_rest()) return said + "a load doesn't come to rest in " + location + "\n";
  const std::string loaded = everything();
  for (const auto& warning : host::record().warnings) said += "warning: " + warning + "\n";
  return said + lines_missing(*played, loaded, "only in play: ") +
         lines_missing(loaded, *played, "only after a load: ");
}

}  // namespace

std::string doubt(const Chapter& chapter, GameMode mode) {
  return ask_at_rests(
      chapter, [mode] { return compare_with_load(mode); }, true);
}

}  // namespace players
