/*
 * Ties each achievement's identifier to its pictures and to the way it is earned. A row either
 * points to one of the counters with the threshold that it has to reach, or has no counter and is
 * left to a rule. The pointer names a field and not a number, so the constant table holds no
 * player's state.
 */
#pragma once  // What the player can earn, over all games played under a name.

struct AchievementCounts {  // of what earns something once it has been done often enough
  int win_mg = 0, win_ho = 0, ho_3 = 0, get_collect = 0, get_collect2 = 0, get_morph = 0;
  // Hands each counter to `f` with its name. R is deduced, so the same list serves a const object
  // for reading and a mutable one for writing. A new counter has to be added here too, or whatever
  // goes through Fields passes it by.
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("win_mg", r.win_mg), f("win_ho", r.win_ho), f("ho_3", r.ho_3), f("get_collect", r.get_collect);
    f("get_collect2", r.get_collect2), f("get_morph", r.get_morph);
  }
};

struct Achievement {
  const char *id, *icon;
  int AchievementCounts::*counter = nullptr;  // without one a rule gives it at once
  int threshold = 1;
  // Rows are filled by position: "ho_ten_min" stops after its icon and uses it as medal, while
  // "ho_one_min" must spell out nullptr and 1 to reach this field.
  const char* medal = icon;  // its picture in the hall of honour
};
// Rows may share a counter: win_mg at 5 meets the thresholds 1, 3 and 5, but not yet 10 and 21.
inline constexpr Achievement ACHIEVEMENTS[] = {
    {"not_skip_mg_0", "fin_1_mg_withoutskip", &AchievementCounts::win_mg, 1},
    {"not_skip_mg_1", "fin_3_mg_withoutskip", &AchievementCounts::win_mg, 3},
    {"not_skip_mg_2", "fin_5_mg_withoutskip", &AchievementCounts::win_mg, 5},
    {"not_skip_mg_3", "fin_10_mg_withoutskip", &AchievementCounts::win_mg, 10},
    {"not_skip_mg_4", "fin_all_mg_withoutskip", &AchievementCounts::win_mg, 21},
    {"not_skip_ho_0", "fin_1_ho_withouthint", &AchievementCounts::win_ho, 1},
    {"not_skip_ho_1", "fin_3_ho_withouthint", &AchievementCounts::win_ho, 3},
    {"not_skip_ho_2", "fin_5_ho_withouthint", &AchievementCounts::win_ho, 5},
    {"not_skip_ho_3", "fin_10_ho_withouthint", &AchievementCounts::win_ho, 10},
    {"not_skip_ho_4", "fin_all_ho_withouthint", &AchievementCounts::win_ho, 14},
    {"ho_three_1", "fin_3ho_3minutes", &AchievementCounts::ho_3, 3},
    {"ho_three_2", "fin_5ho_3minutes", &AchievementCounts::ho_3, 5},
    {"ho_three_3", "fin_10ho_3minutes", &AchievementCounts::ho_3, 10},
    {"ho_three_obj_three", "get3object_ho_3seconds", nullptr, 1, "fin_get3object_ho_3seconds"},
    {"ho_five_obj_five", "get5object_ho_5seconds", nullptr, 1, "fin_get5object_ho_5seconds"},
    {"ho_ten_obj_ten", "get10object_ho_10seconds", nullptr, 1, "fin_get10object_ho_10seconds"},
    {"ho_ten_min", "fin_1ho_10minutes"},
    {"ho_one_min", "fin_1ho_1minute", nullptr, 1, "fin_1ho_1minutes"},
    {"mg_one_min", "fin_1mg_1minutes"},
    {"get_all_collect", "fin_get_all_collect", &AchievementCounts::get_collect, 13},
    {"get_all_collect2", "fin_get_all_collect2", &AchievementCounts::get_collect2, 20},
    {"getsecretroom", "fin_secretroom"},
};
