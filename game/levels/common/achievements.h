#pragma once  // What the player can earn, over all games played under a name.
#include <string>

namespace common_impl {

struct Achievement {
  const char *id, *counter = "";                         // of a thing done several times; "": a rule gives it at once
  int threshold = 1;
};
inline constexpr Achievement ACHIEVEMENTS[] = {
  {"not_skip_mg_0", "win_mg", 1}, {"not_skip_mg_1", "win_mg", 3}, {"not_skip_mg_2", "win_mg", 5},
  {"not_skip_mg_3", "win_mg", 10}, {"not_skip_mg_4", "win_mg", 21},
  {"not_skip_ho_0", "win_ho", 1}, {"not_skip_ho_1", "win_ho", 3}, {"not_skip_ho_2", "win_ho", 5},
  {"not_skip_ho_3", "win_ho", 10}, {"not_skip_ho_4", "win_ho", 14},
  {"ho_three_1", "ho_3", 3}, {"ho_three_2", "ho_3", 5}, {"ho_three_3", "ho_3", 10},
  {"ho_three_obj_three"}, {"ho_five_obj_five"}, {"ho_ten_obj_ten"}, {"ho_ten_min"}, {"ho_one_min"}, {"mg_one_min"},
  {"get_all_collect", "get_collect", 13}, {"get_all_collect2", "get_collect2", 20}, {"getsecretroom"}};

void GiveAchiev(const std::string& id);                  // once
void CountAchiev(const std::string& counter);            // one more; whoever has enough of them earns something

}
