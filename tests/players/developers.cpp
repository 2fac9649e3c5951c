/*
 * Runs a chapter with the developer settings on and throws a Finding once it stops getting on. The
 * bot runs only start a Player and leave it to watch_bot, which counts the finished rows. The
 * other runs complete rows or change screens by key and panel, let travel_to_next_step bring the
 * player to where the next row can be done, and hand over to a Follower.
 */
#include "tests/players/developers.h"

#include <algorithm>
#include <random>
#include <utility>

#include "developer/progress.h"
#include "game.h"
#include "host/record.h"
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "shared/interface/int_tutorial.h"
#include "tests/players/follower.h"
#include "tests/players/rows.h"

namespace players {

using cheater::GetProgressNames, cheater::IsUndone;
using std::string;

namespace {

constexpr double BOT_PATIENCE = 900, PANEL_PATIENCE = 30;  // seconds without getting on
constexpr size_t ENDING = 4;  // rows that only a scene leads to, which may have been passed over
constexpr char PANEL_KEY[] = "key alt 112";

// The bot's own stop proves nothing: it may miss the last screen, or give up.
double watch_bot(Player& player) {
  string said;
  Names forced;
  host::listen([&](const string& line) {
    // The element is the last word of the line, so it is cut off behind the last space.
    if (line.starts_with("BotLog: forced ")) forced.push_back(line.substr(line.rfind(' ') + 1));
    if (line.starts_with("BotLog") || line.starts_with("Error") || line.starts_with("Game Block")) said += "\n" + line;
  });
  const Names rows = GetProgressNames();
  auto& records = game_data.progress;
  const auto done = [&](const string& element) { return records[player.progress_type].elements[element].done != 0; };
  long reached = 0;
  // Looks every 5 seconds. Patience is measured from the last change in the number of finished
  // rows, so a long chapter is fine as long as rows keep falling.
  for (double since = 0; !player.has_won() && !done(rows.back()); player.wait(5)) {
    player.check_warnings();
    if (const long now = std::count_if(rows.begin(), rows.end(), done); std::exchange(reached, now) != now)
      since = player.time_played();
    if (host::closed() || player.time_played() - since > BOT_PATIENCE)
      throw Finding("the bot doesn't get past " + next_step() + " in " + game::Screen() + said);
  }
  player.check_warnings();
  // Up to a tenth of the rows may be forced, rounded down: of 85 rows 8 are accepted and 9 are
  // not.
  if (forced.size() > rows.size() / 10) throw Finding("the bot has hardly played" + said);
  host::listen([](const string&) {});
  return player.time_played();
}

// A won chapter ends the wait as well, since what was waited for may then never come.
void wait_for(Player& player, const std::function<bool()>& over, const string& what) {
  for (const double since = player.time_played(); !over() && !player.has_won(); player.wait(0.3))
    if (player.time_played() - since > PANEL_PATIENCE) throw Finding("the panel doesn't " + what);
}

void press_line(Player& player, const string& list, size_t index) {
  player.move(PANEL_KEY);
  player.move("press spr_cheater_" + list + "_back");
  const string line = "spr_cheater_" + list + "_" + std::to_string(index + 1);
  while (!scene::exists(line) && player.press("obj_cheater_" + list + "_arrow_right")) continue;
  if (!player.press(line)) throw Finding("the panel has no " + line);
  player.move(PANEL_KEY);
}

void travel(Player& player, const string& place) {
  const Names& screens = game::chapter.room_names;
  // The position among the chapter's screens is also the line in the panel's list. A place that
  // isn't a screen of the chapter, such as an empty one, is passed over without a word.
  const auto screen = std::find(screens.begin(), screens.end(), place);
  if (screen == screens.end()) return;
  press_line(player, "room", size_t(screen - screens.begin()));
  wait_for(
      player, [&] { return game::Screen() == place; }, "travel to " + place);
  player.wait(1);
}

void travel_to_next_step(Player& player) {
  player.wait(1);
  while (int_tutorial::IsActive() && player.press_soon("obj_int_tutorial_buttons_left")) player.wait(1);
  for (const auto& row : game::chapter.progress_names_room) {  // no hint leads to a scene that starts by itself
    if (row.element == next_step()) break;
    if (row.element.starts_with("see_") && IsUndone(row.element) && row.location != game::Screen())
      travel(player, row.location);
  }
  // With every row done there is no hint to look up.
  if (next_step().empty()) return;
  const common_impl::Hint& h = common_impl::hint[next_step()];
  string place = h.where == h.SCREEN ? h.zz : h.room;
  if (h.where == h.ITEM && game::Screen().starts_with("ho_"))  // no hint leads out of a scene that is won
    place = game::chapter.relations[game::Screen()].exitroom;
  travel(player, place);
}

void play_next_step(Player& player) {
  const string step = next_step();
  Follower follower(player);
  // Unlike in watch_bot, the time isn't renewed by progress: the one step has to be done within
  // 900 seconds.
  for (const double since = player.time_played(); IsUndone(step) && !player.has_won(); follower.step())
    if (player.time_played() - since > BOT_PATIENCE) throw Finding("no way on to " + step + " from " + game::Screen());
}

}  // namespace

double let_embedded_bot_play(const Visit& visit) {
  Player player(visit, "developer=yes bot.start=1");
  return watch_bot(player);
}

double let_controller_play(const Visit& visit, const string& settings) {
  Player player(visit, "developer=yes cheater=alt bot.start=1 bot.allow_skip=false " + settings);
  return watch_bot(player);
}

double complete_one_by_one(const Visit& visit) {
  Player player(visit, "developer=yes");
  for (const string& element : Names(GetProgressNames())) {
    if (player.has_won()) break;
    if (!IsUndone(element)) continue;  // it has happened by itself
    player.move("key 81");
    wait_for(
        player, [&] { return !IsUndone(element); }, "complete " + element);
    travel_to_next_step(player);
    player.try_out([&] { play_next_step(player); });
  }
  player.check_warnings();
  return player.time_played();
}

double complete_at_once(const Visit& visit) {
  double played = 0;
  // Seed 1 starts at row 30 and goes on with 90 and 150, seed 31 starts at row 0; 60 seeds in a
  // row start once at each row from 0 to 59. The count is known only when a game runs, so its
  // first value just lets the loop begin.
  for (size_t last = (LEAP / 2 + visit.seed - 1) % LEAP, count = last + ENDING + 1; last + ENDING < count;
       last += LEAP) {
    // Each leap starts the story afresh; otherwise the rows of the last one would still be done.
    std::filesystem::remove_all(visit.profiles);
    Player player(visit, "developer=yes");
    count = GetProgressNames().size();
    if (last + ENDING >= count) break;
    const Names& rows = GetProgressNames();
    const string element = rows[last];
    player.wait(2);  // into the opening
    // The panel's line is counted among the rows that are still undone. If the opening has
    // finished 2 of the 30 rows before row 30, its index is 28.
    press_line(player, "progress", size_t(std::count_if(rows.begin(), rows.begin() + long(last), IsUndone)));
    wait_for(
        player, [&] { return std::none_of(rows.begin(), rows.begin() + long(last) + 1, IsUndone); },
        "complete " + element);
    travel_to_next_step(player);
    Follower(player).finish();
    played += player.time_played();
    host::close();
  }
  return played;
}

double cheat_while_playing(const Visit& visit) {
  // All chance comes from the seed, so a failing run can be repeated with the same number.
  std::mt19937 chance(visit.seed);
  Player player(visit, visit.seed % 2 ? "developer=yes" : "developer=yes cheater=alt");
  const Names screens = game::chapter.room_names;
  const auto near_end = [&] {
    // Stops cheating 8 rows before the end: of 100 rows, once ProgressFind gives 92. The last
    // stretch is left to the follower.
    return player.has_won() || cheater::ProgressFind() + 2 * ENDING >= GetProgressNames().size();
  };
  while (!near_end()) {
    Follower follower(player);
    for (auto steps = chance() % 12; steps > 0; --steps) follower.step();
    if (near_end()) break;
    player.wait(double(chance() % 10) / 10);
    // Three times in four the key is pressed, else a screen is chosen from the list.
    if (chance() % 4) {
      player.move("key 81");
    } else if (const size_t to = chance() % screens.size(); screens[to] != "rm_demo") {  // which ends the chapter
      press_line(player, "room", to);
      player.wait(double(chance() % 30) / 10);
    }
    travel_to_next_step(player);
    player.check_warnings();
  }
  Follower(player).finish();
  return player.time_played();
}

}  // namespace players
