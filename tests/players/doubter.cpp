/*
 * Writes down as lines of text what the game shows, plays and tells, and compares three such
 * texts: as play left it, after the credits, and after a load. The first two are taken in
 * processes of their own, so the running game is untouched until compare closes it and opens it
 * again from a copy of the profiles. The credits are tried before the close-ups are shut, to see
 * them from wherever the story rests.
 */
#include "tests/players/doubter.h"

#include <utility>

#include "game.h"
#include "host/files.h"
#include "host/record.h"
#include "host/reset.h"
#include "host/scene/clock.h"
#include "host/sound.h"
#include "host/story/hand.h"
#include "host/story/scratch.h"
#include "platform/input.h"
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
  for (const auto& path : host::all_playing())
    view.insert(path.find("/mus_env/aud_track") == path.npos ? path + " is heard" : "music in turn");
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
    // One line holds the items in their order, so a changed order is a difference too, even if
    // each item's own line stays the same.
    strip += " " + item;
    view.insert(item + " as " + scene::get(item)->picture);
  }
  view.insert(strip);
  view.insert("the goal is " + game_data.task_current.value_or("none"));
  // The map comes last, because it opens over the screen that has been looked at before.
  add_map(view);
  return written(view);
}

// From wherever he is, and back; "" when there is no way back.
std::string everything_after_credits() {
  constexpr char BACK[] = "obj_credits_btn_quit";
  const std::string screen = game::Screen();
  // Pressing the button moves the pointer, and what lies under it may look different, so it is put
  // back before he looks again.
  const scene::Point hand = input::pointer();
  host::call(common::MenuCredits);
  settle();
  if (!host::reach(BACK).at) return "";
  host::press(BACK, settle);
  host::hover({"", hand}, settle);
  settle(10);  // a scene may have waited for the close-up to shut
  return game::Screen() == screen ? everything() : "";
}

std::string differences(const std::string& here, const std::string& there, const std::string& where) {
  // Both directions are needed. A thing that has changed gives two lines: its old one only before,
  // its new one only after.
  return lines_missing(here, there, "only before " + where + ": ") +
         lines_missing(there, here, "only after " + where + ": ");
}

// Nothing when the story goes on by itself; else a heading, and a line for each difference.
std::string compare(GameMode mode) {
  const host::Scratch profiles;
  fs::copy(host::user_file(""), profiles.path, fs::copy_options::recursive);
  const host::Settings settings = {
      {"assets", "assets"}, {"profiles", profiles.path}, {"level", game_data.current().common.chapter}};
  host::reset_device(settings);
  if (std::exchange(game_data.gamemode, mode) != mode) host::call(common::UpdateGameMode);
  // Kept but not judged yet: if the story goes on by itself below, there is nothing to compare.
  const auto looked = apart(everything_after_credits);
  settle();
  if (!at_rest()) return "";
  host::call([] { common::CloseSubRoomAll(); });
  settle();
  if (!at_rest()) return "";
  const std::string location = game::Screen();
  std::string said = heading();
  const auto played = apart(everything);
  if (!played) return said + "a close-up crashes the game\n";
  if (looked.value_or("").empty()) return said + "the credits don't lead back\n";
  // From here on the state that play had left exists only as text in the two answers.
  host::close();
  host::open(settings);
  settle();
  if (game::Screen() != location || !at_rest()) return said + "a load doesn't come to rest in " + location + "\n";
  const std::string loaded = everything();
  for (const auto& warning : host::record().warnings) said += "warning: " + warning + "\n";
  return said + differences(*played, *looked, "a look at the credits") + differences(*played, loaded, "a load");
}

}  // namespace

std::string doubt(const Chapter& chapter, GameMode mode) {
  return ask_at_rests(
      chapter, [mode] { return compare(mode); }, true);
}

}  // namespace players
