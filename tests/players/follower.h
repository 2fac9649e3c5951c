#pragma once  // The hint follower. He does what the hint shows and skips the puzzles, but walks where it offers to
              // carry him, so that a closed way shows. In hardcore mode he asks a copy of himself who plays casual.
#include <string>

#include "tests/players/player.h"

namespace players {

inline constexpr char MENU_BUTTON[] = "obj_int_button_menu";

class Follower {
 public:
  explicit Follower(Player& p) : player(p) {}

  void step();    // the next sensible move, wherever he finds himself
  void finish();  // steps until the chapter is won

 private:
  void act();
  void leave_menu();
  void choose_mode(GameMode);
  void check_items();
  void check_goal();
  void follow(const Names& shown);
  void turn(const std::string& half, const std::string& other);
  void walk_to(const std::string& place);

  Player& player;
};

}  // namespace players
