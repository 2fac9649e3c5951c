#pragma once  // The secret room's hunt: what is hidden where, and what a save keeps of it.
#include <map>
#include <string>
#include <vector>

namespace secret {

inline constexpr const char* ROOMS[] = {"rm_lobby_secret", "rm_basement_secret", "rm_rachelsroom_secret",
                                        "rm_attic_secret"};
struct Task {
  const char* name;
  int count;  // in each room
};
inline constexpr Task TASKS[] = {{"object1", 1}, {"object2", 2}, {"object3", 3},
                                 {"object4", 4}, {"object5", 5}, {"object6", 2}};  // a stage each
inline constexpr char LAST_TASK[] = "object6";                                     // asks for a single one

inline std::string Stage(const std::string& task) { return "get_" + task + "_secret"; }  // its element

struct Medals {
  bool win_secret, less_12minutes, less_6minutes, no_hint;
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("win_secret", r.win_secret), f("less_12minutes", r.less_12minutes), f("less_6minutes", r.less_6minutes);
    f("no_hint", r.no_hint);
  }
};
struct Medal {
  const char* name;
  bool Medals::*won;
  double seconds = 0;  // it is out of reach from then on; 0: it doesn't hang on the time
};
inline constexpr Medal MEDALS[] = {{"win_secret", &Medals::win_secret},
                                   {"less_12minutes", &Medals::less_12minutes, 720},
                                   {"less_6minutes", &Medals::less_6minutes, 360},
                                   {"no_hint", &Medals::no_hint}};

struct Record {
  static constexpr double LONGEST = 1e9;
  using Finds = std::map<std::string, std::map<std::string, std::vector<bool>>>;  // by room and task
  static Finds NothingFound();

  bool game = false;     // the stage's hunt is under way
  double best_time = 0;  // seconds; 0 until the first win
  Medals achiev = {};    // earned in any run

  // Of this run
  double curr_time = 0;  // at the clock's last tick
  std::string curren_task = "", curren_object = "";
  Medals achiev_temp = {true, true, true, true};  // still in reach
  std::vector<std::string> all_location = {std::begin(ROOMS), std::end(ROOMS)};
  Finds location = NothingFound();

  template <class R, class F>
  static void Fields(R& r, F f) {
    f("game", r.game), f("best_time", r.best_time, 0, LONGEST), f("achiev", r.achiev);
    f("curr_time", r.curr_time, 0, LONGEST), f("curren_task", r.curren_task), f("curren_object", r.curren_object);
    f("achiev_temp", r.achiev_temp), f("all_location", r.all_location), f("location", r.location);
  }

  void restart() { *this = {game, best_time, achiev}; }
  int total(const std::string& task) const;  // in all rooms
  int found(const std::string& task) const;
  int first_left(const std::string& room, const std::string& task) const;  // from 1 on; 0: none
  // Whether play can stand here with so many stages done. After the last one it is won.
  bool valid(size_t stages_done) const;
};

// 0:12:34, or with leading zeros 00:12:34.
std::string Time(double seconds, bool zeros = false);

}  // namespace secret
