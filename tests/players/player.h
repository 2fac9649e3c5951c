#pragma once  // Somebody at the game. All that he does is a step of a story, and is written down before he does it.
#include <filesystem>
#include <fstream>
#include <functional>
#include <stdexcept>
#include <string>
#include <vector>

#include "host/session.h"
#include "shared/save.h"
#include "tests/players/chapters.h"

namespace players {

using Names = std::vector<std::string>;

// What is wrong with the game.
struct Finding : std::runtime_error {
  using std::runtime_error::runtime_error;
};

struct Visit {
  Chapter chapter;
  GameMode mode = CASUAL;
  unsigned seed = 1;
  std::filesystem::path profiles = {}, story = {};  // a folder for him alone, and the file that he writes
};

bool can_press(const std::string& name);

class Player {
 public:
  Player(const Visit&, const std::string& more_settings = "");

  Value start(const std::string& settings);  // closes the game first, and gives the save table as that has left it
  void move(const std::string& step);        // if something comes in between, he lets it be
  void wait(double seconds);
  bool press(const std::string& name);  // false where it is out of reach
  bool press_any(const Names&);         // the first that is within reach
  bool press_soon(const std::string& name);
  void try_out(const std::function<void()>&);  // in a copy of the game; his story tells of it only if it fails

  bool in_chapter() const;  // and not in the menu
  bool has_won() const;
  double time_played() const { return played; }
  void check_warnings() const;

  const Visit visit;
  std::string level, progress_type;  // of the chapter

 private:
  void write(const std::string& step);

  host::Settings settings;
  std::ofstream story;
  double played = 0;  // seconds, through all starts
  bool running = false;
};

}  // namespace players
