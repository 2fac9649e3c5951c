/*
 * Lists the locations that can be visited again, each with its level, its screen and the numbers
 * of the things hidden in it. Start walks the table in order, sets up every screen under its own
 * level and notes its name in game::chapter.borrowed. It then loads levelexp with the screen of
 * the first row, so the order of the rows matters there. A few more rooms are set up by Start
 * without a row here, because what was done in them has changed the listed ones.
 */
#pragma once  // The expedition: one location as the story has left it, for what was missed there.
#include "levels/level1/mod_level1.h"
#include "levels/level2/mod_level2.h"
#include "levels/level3/mod_level3.h"
#include "levels/levelext/mod_levelext.h"
#include "shared/mod_common.h"

namespace levelexp {

struct Place {
  // The level that the screen belongs to in the story; Start passes it to InitScreens along with
  // the screen.
  const char* level;
  // Pairs the room's name with the function that builds its module, and the two must match.
  common::Screen screen;
  // These follow the numbers in the rooms' own tables: rm_rachelsroom3 has 7 and 12 for its
  // get_collect_item_7 and get_collect2_item_12. Each number from 1 to 13 for rare and from 1 to
  // 20 for piece stands in exactly one row, and no row has 0 for both.
  int rare, piece;  // the numbers of what is hidden there; 0: none
};
// clang-format off
inline constexpr Place PLACES[] = {
  {"level1",   {"rm_hotelgrounds",            rm_hotelgrounds},             0,  1},
  {"level1",   {"rm_lobby",                   rm_lobby},                    1,  2},
  {"level1",   {"rm_jamesroom",               rm_jamesroom},                3,  0},
  {"level1",   {"rm_rachelsroom",             rm_rachelsroom},              2,  3},
  {"level1",   {"rm_cellar",                  rm_cellar},                   0,  4},
  {"level1",   {"rm_concerthall",             rm_concerthall},              0,  5},
  {"level2",   {"rm_chapel",                  rm_chapel},                   0,  6},
  {"level2",   {"rm_jamesroom2",              rm_jamesroom2},               0,  8},
  {"level2",   {"rm_lobby2",                  rm_lobby2},                   0,  7},
  {"level2",   {"rm_beyondthelabyrinth",      rm_beyondthelabyrinth},       4,  0},
  {"level2",   {"rm_catacombs",               rm_catacombs},                6,  9},
  {"level2",   {"rm_strangeroom",             rm_strangeroom},              5, 10},
  {"level3",   {"rm_basement",                rm_basement},                 0, 11},
  {"level3",   {"rm_rachelsroom3",            rm_rachelsroom3},             7, 12},
  {"level3",   {"rm_concerthall3",            rm_concerthall3},             9, 13},
  {"level3",   {"rm_attic",                   rm_attic},                    0, 14},
  {"level3",   {"rm_hotelroof",               rm_hotelroof},                8, 15},
  {"levelext", {"rm_betweenworldsext",        rm_betweenworldsext},         0, 16},
  {"levelext", {"rm_lobbyext",                rm_lobbyext},                12,  0},
  {"levelext", {"rm_jamesandjessicasroomext", rm_jamesandjessicasroomext}, 13,  0},
  {"levelext", {"rm_behindlabyrinthext",      rm_behindlabyrinthext},       0, 17},
  {"levelext", {"rm_ancientforestext",        rm_ancientforestext},        10, 18},
  {"levelext", {"rm_jameshouseext",           rm_jameshouseext},           11, 19},
  {"levelext", {"rm_jamesatticext",           rm_jamesatticext},            0, 20},
};
// clang-format on

void Start(const std::string& parameter);

}  // namespace levelexp
