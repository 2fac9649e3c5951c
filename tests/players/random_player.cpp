#include "tests/players/random_player.h"

#include <algorithm>
#include <random>

#include "game.h"
#include "host/input/pointer.h"
#include "shared/chapter.h"
#include "shared/mod_common.h"
#include "tests/players/follower.h"
#include "tests/players/sight.h"

namespace players {

namespace {

constexpr int MOVES = 2500;
constexpr double PATIENCE = 200;  // seconds in which nothing can be pressed
constexpr char QUICK_HELP[] = "hint_time_casual=4 skip_time_casual=4";

struct Choices {
  Names buttons, movable, places;
};

// The menu leads out of the game, and its windows are played by stories.
void add_choices(const host::Object& o, Choices& all) {
  if (!o.visible || !o.active || !o.input || o.name == MENU_BUTTON || o.name.starts_with("wnd_dialog_")) return;
  if ((o.press || o.release) && !is_ground(o)) all.buttons.push_back(o.name);
  if (o.draggable) all.movable.push_back(o.name);
  if (o.name.find("_use_") != o.name.npos || o.name.starts_with("gzz_")) all.places.push_back(o.name);
  for (const host::Object* child : o.children) add_choices(*child, all);
}

bool is_story(const std::string& progress_type) { return progress_type == "std" || progress_type == "ext"; }

// What is done in the stories that he doesn't play.
Names done_elsewhere(const Player& player) {
  Names done;
  for (const auto& [type, table] : game_data.progress)
    if (is_story(type) && !(*player.visit.chapter.story && type == player.progress_type))
      for (const auto& [element, record] : table.elements)
        if (record.done) done.push_back(element);
  return done;
}

class RandomPlayer {
 public:
  explicit RandomPlayer(const Visit& visit)
      : numbers(visit.seed),
        has_story(*visit.chapter.story),
        on_phone(visit.seed % 2 == 0),
        wildness(20 + below(60)),
        player(visit, std::string(QUICK_HELP) + (on_phone ? " platform=android" : "")) {}

  double play() {
    if (has_story && player.visit.seed % 4 >= 2) jump();
    for (int moves = 0; moves < MOVES && !player.has_won(); ++moves) {
      if (!has_story && has_left_mode()) begin_again();
      if (done_elsewhere(player) != untouched) throw Finding("the progress of another story has changed");
      if (has_story && (!player.in_chapter() || below(100) >= wildness)) {
        follower.step();
        last_choice = player.time_played();
      } else {
        act_wildly();
        player.wait(below(3) ? double(1 + below(40)) / 100 : double(1 + below(15)) / 10);
        player.check_warnings();
      }
    }
    if (has_story) follower.finish();
    return player.time_played();
  }

 private:
  // The engine's own numbers are the same everywhere; those of the library's distributions are not.
  size_t below(size_t n) { return numbers() % n; }
  const std::string& any(const Names& names) { return names[below(names.size())]; }
  std::string any_point() {
    const size_t x = below(1024), y = below(768);
    return std::to_string(x) + " " + std::to_string(y);
  }

  bool has_left_mode() const {
    return host::closed() || (cmn::is_inmenunow ? game::Screen() == "rm_menu" : is_story(prg::current));
  }
  void begin_again() {
    player.start(player.visit.chapter.start);
    untouched = done_elsewhere(player);
  }

  // To any step of the chapter, as a developer does: its later parts get their share of wild play, too.
  void jump() {
    auto rows = game::chapter.progress_names_room;
    std::erase_if(rows, [](const game::ProgressRow& row) {  // an item may come with the step before it, in one save
      return row.location.empty() || row.element.starts_with("get_");
    });
    const game::ProgressRow& row = rows[below(rows.size())];
    const auto jump_to = [&, element = row.element](const std::string& screen) {
      player.start("developer=yes parameter=12 jump_level=" + player.level + " jump_element=" + element +
                   " jump_room=" + screen);
    };
    const std::string name = common::GetObjectName(row.element);
    jump_to(row.location);
    // The story itself carries him into a game that no open gate leads to: he can't be standing before it.
    const auto gate = scene::get("gmg_" + common::GetObjectName(row.location) + "_" + name);
    if (scene::exists("mg_" + name) && !(gate && gate->input)) jump_to("mg_" + name);
    player.start("developer=no");
  }

  void close_game() {
    const Value before = player.start("level=menu parameter=game");
    if (game::Saved() != before) throw Finding("the save doesn't bring back what was played");
  }

  void act_wildly() {
    const size_t roll = below(200);
    if (roll < 2) return has_story ? close_game() : begin_again();
    if (roll < 5) return use_options(below(2) ? "dialog_options_button_left" : "dialog_options_button_right");
    if (roll < 10) return look_at_credits();
    if (roll < 20 && on_phone) return player.move("key 27");
    if (!has_story &&
        player.press_any({"dialog_options_button_right", "dialog_common_button_center", "dialog_common_button_right"}))
      return;

    Choices all;
    add_choices(*host::find(host::ROOT), all);
    const size_t first = all.buttons.empty() ? 0 : below(all.buttons.size());
    std::rotate(all.buttons.begin(), all.buttons.begin() + long(first), all.buttons.end());
    const auto button = std::find_if(all.buttons.begin(), all.buttons.end(), can_press);
    if (button != all.buttons.end()) last_choice = player.time_played();
    if (player.time_played() - last_choice > PATIENCE) throw Finding("nothing can be pressed in " + game::Screen());

    if (roll >= 140 && !all.movable.empty()) {
      const std::string thing = any(all.movable);
      player.move("drag " + thing + " " + (all.places.empty() || below(5) == 0 ? any_point() : any(all.places)));
    } else if (button != all.buttons.end()) {
      player.move((roll % 4 == 0 ? "doubleclick " : "press ") + *button);
      if (!on_phone || below(10) != 0) return;
      player.wait(double(1 + below(20)) / 10);
      look_at_credits();
    }
  }

  // What is under way may come to its end behind the window.
  void use_options(const std::string& button) {
    if (on_phone)  // whose key also works in the middle of a move
      player.move("key 27");
    else if (!player.press(MENU_BUTTON))
      return;
    player.wait(double(1 + below(20)) / 10);
    player.press_soon(button);
  }

  // What is under way stands still meanwhile, and goes on.
  void look_at_credits() {
    use_options("dialog_options_button_credits");
    player.wait(double(1 + below(40)) / 10);
    player.press_soon("obj_credits_btn_quit");
  }

  std::mt19937 numbers;
  const bool has_story, on_phone;
  const size_t wildness;  // moves in a hundred
  Player player;
  Follower follower{player};
  Names untouched = done_elsewhere(player);
  double last_choice = 0;  // when he last had one
};

}  // namespace

double play_at_random(const Visit& visit) { return RandomPlayer(visit).play(); }

}  // namespace players
