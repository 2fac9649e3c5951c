// Every location of the expedition and every screen of the replay, entered from the extras.
#include <gtest/gtest.h>

#include <set>

#include "game.h"
#include "host/input/pointer.h"
#include "host/scene/clock.h"
#include "host/story/scratch.h"
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "levels/levelexp/mod_levelexp.h"
#include "levels/levelscr/mod_levelscr.h"
#include "shared/overlay.h"
#include "tests/players/apart.h"
#include "tests/players/follower.h"
#include "tests/players/onlooker.h"
#include "tests/players/rests.h"
#include "tests/players/view.h"

namespace players {

namespace {

using std::string;
using Things = std::set<string>;

void add_in_reach(const host::Object& o, Things& things) {
  // What can be pressed is asked of each thing by itself, so children are visited even below a
  // parent that doesn't count.
  if ((o.press || o.release || o.draggable) && can_press(o.name)) things.insert(o.name);
  for (const host::Object* child : o.children) add_in_reach(*child, things);
}

Things in_reach(const string& place) {
  Things things;
  add_in_reach(*host::find(place), things);
  return things;
}

// Has won both stories, and found nothing.
struct Winner : testing::TestWithParam<string> {
  // Runs before the members are destroyed, so the game is closed while its scratch folder still
  // exists.
  ~Winner() override { host::close(); }

  void press(const string& thing) {
    // Waits up to 30 seconds, 300 times a tenth, for the thing to come into reach. After that the
    // press fails and is thrown as a Finding.
    for (int i = 0; i < 300 && !can_press(thing); ++i) player.wait(0.1);
    if (!player.press(thing)) throw Finding(thing + " can't be pressed in " + game::Screen());
    player.wait(3);
    player.check_warnings();
  }
  Value stories() const {
    const Value saved = game::Saved();
    return Value::List{saved["progress"]["std"], saved["progress"]["ext"], saved["task_current"]};
  }

  // Declared before the player, whose folders lie in it: members are destroyed in reverse, so it
  // outlasts him.
  const host::Scratch scratch;
  Player player{{{"Extras", "level=menu parameter=extra profiles=parts/careless_winner hint_time_casual=2"},
                 CASUAL,
                 1,
                 scratch.path / "profiles",
                 scratch.path / "story"}};
  const string screen = GetParam(), name = common::GetObjectName(screen);
  // Read once the player has started the game, hence declared after him. The tests compare it at
  // their end, as playing the extras must leave both stories alone.
  const Value stories_before = stories();
};

string name_of(const testing::TestParamInfo<string>& info) { return info.param; }

// ---- The expedition

Names locations() {
  Names all;
  for (const levelexp::Place& place : levelexp::PLACES) all.push_back(place.screen.name);
  return all;
}

struct Expedition : Winner {
  // Takes what is collected here. Nothing of the story may be left to take or to use.
  void search(const string& place) {
    // Goes through the hints of the whole story: a thing that a step takes lies in the step's
    // close-up if it names one, else in its room.
    for (const auto& [element, step] : *common_impl::hint) {
      const auto item = scene::get(step.get_obj);
      if (item && item->visible && item->opacity > 0 && (step.zz.empty() ? step.room : step.zz) == place)
        ADD_FAILURE() << step.get_obj << " still lies in " << place;
    }
    // The set is made before the first press, so taking pieces doesn't disturb the loop. Gates,
    // the interface, the way back and the rare item are passed over here; whatever else can be
    // pressed is an error.
    for (const string& thing : in_reach(place)) {
      if (thing.find("_collect2_item_") != thing.npos)
        press(thing);
      else if (!thing.starts_with("gzz_") && !thing.starts_with("obj_int_") && thing != way_back && thing != rare_item)
        ADD_FAILURE() << thing << " can be pressed in " << place;
    }
  }
  void search_everywhere() {
    player.wait(5);
    ASSERT_EQ(game::Screen(), screen);
    ASSERT_TRUE(game::IsFree() && overlay::IsClear());
    // A crash gives no string, which isn't equal to an empty one, so it fails here as well.
    EXPECT_EQ(apart([&] { return look_at(screen); }), "");
    search(screen);
    if (scene::exists(rare_item)) press(rare_item);
    for (const string& gate : scene::children("obj_" + name + "_gates")) {
      // The way back is among the gates, but would leave the location before the search is over.
      if (gate == way_back || !can_press(gate)) continue;
      press(gate);
      const string close_up = common::GetCurrentSubRoom(), rare = "spr_" + close_up.substr(3) + "_collect_item";
      if (scene::exists(rare)) press(rare);
      search(close_up);
      // The close-up may have shut by itself after a press, and then there is no frame to press.
      if (common::IsInSubRoom()) press("obj_int_frame_subroom_button_" + close_up);
    }
  }
  // Nothing may stand here that the finished story has taken away.
  void compare_with_story() {
    const string here = apart(names_seen).value_or("the expedition crashes\n");
    const string level =
        std::find_if(std::begin(levelexp::PLACES), std::end(levelexp::PLACES), [this](const auto& place) {
          return screen == place.screen.name;
        })->level;
    // Runs in a process of its own, so that closing this game and opening the story at its end
    // leaves the expedition as it was.
    const auto at_its_end = [&] {
      host::close();
      host::open({{"assets", "assets"},
                  {"profiles", scratch.path / "other"},
                  {"level", level},
                  {"parameter", "12"},
                  {"developer", "yes"},
                  {"jump_level", level},
                  {"jump_element", "none"},
                  {"jump_room", screen}});
      return names_seen();
    };
    // Only one direction counts: the story may show more. If its process crashes, the empty text
    // makes everything here a difference.
    EXPECT_EQ(lines_missing(here, apart(at_its_end).value_or(""), "only in the expedition: "), "");
  }
  static string names_seen() {
    settle(5);
    string names;
    for (const string& line : look_around())
      if (const string thing = line.substr(0, line.find(' ')); !thing.ends_with("_expedition")) names += thing + "\n";
    return names;
  }
  static std::vector<int> found(const Collection& all) {
    std::vector<int> numbers;
    for (size_t i = 0; i < all.things.size(); ++i)
      if (all.things[i].done) numbers.push_back(int(i) + 1);
    return numbers;
  }
  static std::vector<int> only(int number) { return number ? std::vector{number} : std::vector<int>{}; }

  const string way_back = "grm_" + name + "_expedition", rare_item = "spr_" + name + "_collect_item";
};

TEST_P(Expedition, HasWhatTheListPromisesAndNothingElse) {
  const Names all = locations();
  const size_t index = size_t(std::find(all.begin(), all.end(), screen) - all.begin());
  // Four tiles make a page: index 6 is tile 3 after one press of the button for the next page.
  const string tile = "obj_expedition_room_" + std::to_string(index % 4 + 1);
  press("btn_extra_expedition");
  for (size_t page = 0; page < index / 4; ++page) press("obj_expedition_list_button2");
  press(tile);
  // Has to come before the search, which takes things away that would then be missing from the
  // comparison.
  compare_with_story();
  search_everywhere();
  // What is still in reach after the search has to be just the same on the second visit.
  const Things left = in_reach(screen);
  press(way_back);
  ASSERT_EQ(game::Screen(), "rm_expedition");
  // The player came with nothing found, so the lists have to hold exactly what this one location
  // promises.
  EXPECT_EQ(found(game_data.collectibles.item), only(levelexp::PLACES[index].rare));
  EXPECT_EQ(found(game_data.collectibles2), only(levelexp::PLACES[index].piece));

  press(tile);
  press("dialog_common_button_left");
  player.wait(5);
  EXPECT_FALSE(scene::exists(rare_item));
  EXPECT_EQ(in_reach(screen), left);
  EXPECT_EQ(stories(), stories_before);
}

INSTANTIATE_TEST_SUITE_P(Extras, Expedition, testing::ValuesIn(locations()), name_of);

// ---- The replay

Names replays() {
  Names all = levelscr::Screens("ho");
  for (const string& game : levelscr::Screens("mg")) all.push_back(game);
  return all;
}

struct Replay : Winner {
  void begin() {
    press("btn_extra_replay" + kind + "_play");
    // Gives the opening up to a minute to end. If he still can't act, the check below fails.
    for (int i = 0; i < 60 && !game::IsFree(); ++i) player.wait(1);
    ASSERT_EQ(game::Screen(), screen);
    ASSERT_TRUE(game::IsFree() && overlay::IsClear());
    EXPECT_FALSE(can_press("obj_int_button_skip_button") || can_press("spr_int_inventory"));
  }
  // Hints lead through a scene. A puzzle's moves are played by its chapter's story: here its rules solve it.
  void win() {
    if (kind == "mg") {
      ASSERT_EQ(common_impl::GetCurrentMgName(), name);
      host::call([&] { modules::Call(screen, "Skip"); });
    }
    player.progress_type = "scr";
    Follower follower(player);
    // A search is played by the follower and a puzzle just waits, at most 200 seconds. Nothing is
    // thrown when the menu isn't reached; the test sees it by the screen.
    for (int i = 0; i < 2000 && !cmn::is_inmenunow; ++i) kind == "ho" ? follower.step() : player.wait(0.1);
    player.wait(3);
  }

  const string kind = common::GetObjectPrefix(screen);
};

TEST_P(Replay, CanBeWonAndIsFreshTheNextTime) {
  const Value achievements = game::Saved()["achievements"]["count"];
  press("btn_extra_replay" + kind);
  // Each screen before the wanted one costs one press of the arrow: the third is reached with two.
  for (const string& other : levelscr::Screens(kind)) {
    if (other == screen) break;
    press("btn_extra_change_rgt");
  }
  begin();
  // Taken before anything is played, as the measure for the second round.
  const Things fresh = in_reach(screen);
  EXPECT_GT(fresh.size(), 1);
  win();
  ASSERT_EQ(game::Screen(), "rm_extra");

  // The list still stands at this screen, so the button to play is enough.
  begin();
  EXPECT_EQ(in_reach(screen), fresh);
  EXPECT_TRUE(common_impl::Record("win_" + name).found.empty());
  // The name of the passage depends on the screen, so it is picked by its prefix from what was in
  // reach at the start.
  const auto way_back = std::find_if(fresh.begin(), fresh.end(), [](const string& s) { return s.starts_with("grm_"); });
  ASSERT_NE(way_back, fresh.end());
  press(*way_back);
  EXPECT_EQ(game::Screen(), "rm_extra");
  // Winning once more in the replay must not add to the achievements.
  EXPECT_EQ(game::Saved()["achievements"]["count"], achievements);
  EXPECT_EQ(stories(), stories_before);
}

INSTANTIATE_TEST_SUITE_P(Extras, Replay, testing::ValuesIn(replays()), name_of);

}  // namespace

}  // namespace players
