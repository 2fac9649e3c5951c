// Chapter 1 as those play it who don't know it: one asks for a hint at every step, the other presses whatever there is.
#include <gtest/gtest.h>
#include <unistd.h>

#include <algorithm>
#include <filesystem>
#include <random>

#include "game.h"
#include "host/record.h"
#include "host/scene/clock.h"
#include "host/scene/pointer.h"
#include "host/scene/tree.h"
#include "host/session.h"
#include "host/story/hand.h"

namespace {

using host::Object;
using Names = std::vector<std::string>;

void pass(double seconds) {
  while (seconds > 0) seconds -= host::skip(seconds);
}
bool can_press(const std::string& name) { return host::find(name) && host::reach(name).at; }

// What is told is put away as soon as it can be.
const Names TOLD = {"obj_int_dialog_video_skip", "obj_int_dialog_character_skip", "obj_int_tutorial_buttons_left",
                    "obj_int_dialog_ho_button",  "obj_int_dialog_task",           "obj_int_dialog_hint_teleport_frame"};

// What a press on a thing reaches: a picture that only lights up takes none itself.
std::string under(const std::string& thing) {
  if (can_press(thing) || !scene::exists(thing)) return thing;
  const Object* o = host::on_top(scene::scene_position(thing));
  return o ? o->name : thing;
}

// What lies under the lights of the hint button.
void lit(const Object& o, Names& things) {
  if (!o.visible || !o.active) return;
  for (const std::string light : {"obj_hint_", "anm_int_effects_ho_hint_"})
    if (o.name.starts_with(light)) things.push_back(under(o.name.substr(light.size())));
  for (const Object* child : o.children) lit(*child, things);
}

struct Chapter1 : testing::Test {
  Chapter1() {
    host::listen([](const std::string&) {});
  }
  ~Chapter1() override {
    host::close();
    std::filesystem::remove_all(folder);
  }
  void start(host::Settings more = {}) {
    more.insert({{"assets", "assets"}, {"profiles", folder}, {"level", "level1"}});
    host::open(more);
  }

  std::string last;  // what the player did
  bool press(const std::string& name) {
    return can_press(name) && act(name, [&] { host::press(name, pass); });
  }
  bool drag(const std::string& item, const std::string& place) {
    return can_press(place) && act(item + " " + place, [&] { host::drag(item, place, pass); });
  }
  bool act(const std::string& what, const std::function<void()>& do_it) {
    try {
      do_it();
    } catch (const host::Failure&) {  // something came in between
      return false;
    }
    last = what;
    return true;
  }
  // Does what the hint points at: an item and a place belong together.
  bool follow_hint() {
    Names things;
    if (!game::IsFree()) return false;
    lit(*host::find(host::ROOT), things);
    const auto item = std::find_if(things.begin(), things.end(), [](auto& name) { return name.starts_with("inv_"); });
    if (item == things.end() || things.size() == 1)
      return std::any_of(things.begin(), things.end(), [&](auto& name) { return press(name); });
    return drag(*item, things[item == things.begin()]);
  }

  const std::string folder = testing::TempDir() + "chapter1-" + std::to_string(getpid());
};

}  // namespace

TEST_F(Chapter1, TheHintButtonLeadsToItsEnd) {
  start();
  double since = 0;  // the last thing was done
  for (; game::Screen() != "rm_menu"; pass(.5)) {
    ASSERT_LT(host::now() - since, 400) << "no hint leads on in " << game::Screen() << ", after " << last;
    if (std::any_of(TOLD.begin(), TOLD.end(), [&](auto& name) { return press(name); }) || follow_hint()) {
      since = host::now();
      continue;
    }
    const Object* resting = host::find("obj_int_button_hint_reload");
    if (resting && !resting->visible) press("obj_int_button_hint_button");
    press("obj_int_button_skip_button");  // a puzzle has no hints
  }
  EXPECT_TRUE(host::record().warnings.empty());
}

// Whatever may take a press, and where an item may be of use. The menu leads out of the chapter.
void collect(const Object& o, Names& buttons, Names& items, Names& places) {
  if (!o.visible || !o.active || o.name == "obj_int_button_menu") return;
  if (o.input && o.press) buttons.push_back(o.name);
  if (o.input && o.draggable && o.name.starts_with("inv_")) items.push_back(o.name);
  if (o.input && (o.name.find("_use_") != o.name.npos || o.name.starts_with("gzz_"))) places.push_back(o.name);
  for (const Object* child : o.children) collect(*child, buttons, items, places);
}

struct RandomPlay : Chapter1, testing::WithParamInterface<std::pair<const char*, const char*>> {
  std::mt19937 numbers{7};
  size_t below(size_t n) { return numbers() % n; }
};

// Twenty minutes of it. A player who is at a loss may do anything, and must always be able to do something else.
TEST_P(RandomPlay, LeavesNothingLocked) {
  const auto [element, room] = GetParam();
  start({{"parameter", "12"},
         {"developer", "yes"},
         {"jump_level", "level1"},
         {"jump_element", element},
         {"jump_room", room}});
  for (double since = 0; host::now() < 1200 && !host::find("rm_menu");) {
    pass(.2 + .1 * double(below(15)));
    Names buttons, items, places;
    collect(*host::find(host::ROOT), buttons, items, places);
    if (!buttons.empty()) std::rotate(buttons.begin(), buttons.begin() + long(below(buttons.size())), buttons.end());
    const auto button = std::find_if(buttons.begin(), buttons.end(), can_press);
    if (button != buttons.end()) since = host::now();
    ASSERT_LT(host::now() - since, 100) << "nothing can be done any more in " << game::Screen() << ", after " << last;
    if (!items.empty() && !places.empty() && below(2))
      drag(items[below(items.size())], places[below(places.size())]);
    else if (button != buttons.end())
      press(*button);
  }
  const std::string room_left = game::Saved()["progress"]["std"]["common"]["currentroom"].text();
  for (const auto& warning : host::record().warnings) ADD_FAILURE() << warning;
  host::close();
  const std::string saved = game::Saved()["progress"].written();
  start();  // and it goes on where it was left
  EXPECT_EQ(game::Saved()["progress"].written(), saved);
  pass(100);
  EXPECT_EQ(game::Screen(), room_left);
}

INSTANTIATE_TEST_SUITE_P(Chapter1, RandomPlay,
                         testing::Values(std::pair{"use_statue", "rm_hotelgrounds"},
                                         std::pair{"use_birdamulet", "rm_lobby"},
                                         std::pair{"opn_rachelsroom", "rm_rachelsroom"},
                                         std::pair{"use_flashlight", "rm_cellar"},
                                         std::pair{"opn_concerthall", "rm_rachelsroom"}));
