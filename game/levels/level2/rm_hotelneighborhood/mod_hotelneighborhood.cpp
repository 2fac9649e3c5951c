// The grounds by night: Hepin's balloon at the labyrinth, a grating beside the hotel's door, and the page.
#include "content/location.h"
#include "content/search.h"
using namespace content;

namespace {

// The camera step of see_hotelneighborhood_open_door takes these shots just before the door's
// clip. The first two share 1.4, -138, -84, so nothing but their first number, .3 against 1.2,
// tells them apart; the view stays put between them. The last gives 1.7 alone and leaves the rest
// to the defaults of Shot.
constexpr Shot AT_THE_DOOR[] = {{.3, 1.4, -138, -84}, {1.2, 1.4, -138, -84}, {1.7}};
// Unlike the door's shots, these open with an entry that gives only its first number, 1, so the
// defaults of Shot stand there too. The same point, -305, -305, is then kept from 1.3 to 2.2, and
// 2.8 ends on the defaults again.
constexpr Shot AT_THE_PAGE[] = {{1}, {1.3, 1.4, -305, -305}, {2.2, 1.4, -305, -305}, {2.8}};

// clang-format off
constexpr Search BEHIND_THE_GRATING = {
  .tasks = {{"a"}, {"e"}, {"q"}, {"w"}, {"z"}, {.name = "p", .steps = {{gone, "spr_entrance_ho_p_1_s"}}}},
  .pictures = "assets/levels/level2/rm_hotelneighborhood/zz_entrance/task/task_", .away = -366, .out = -186,
  .follower = "obj_entrance_magnet"};

// The order of play is kept by needs and open. The second talk needs get_hapinsnote and takes the
// shovel, and the door opens only after it; the third needs get_plan, and the page's
// disappearance, which needs that talk, opens get_trowel. In maze2 the row named by three finds
// opens use_plan, and use_plan needs the same three, so the two lists must change together. At the
// entrance, use_magnet opens obj_entrance_ho and win_entrance removes it, then takes get_pin2.
constexpr Location HOTELNEIGHBORHOOD = {
  .level = "level2",
  .view = {"hotelneighborhood", {
    {"opn_hotelneighborhood", {{in, "rm_chapel", {{gone, "anm_chapel_young_ghost_statiks"}}}}},
    {"dlg_hotelneighborhood_young_ghost_2",
      {{needs, "get_hapinsnote"}, {take, "get_shovel"}, {open, "get_shovel"}},
      {},
      {.away = "anm_hotelneighborhood_young_ghost_statiks", .speakers = "page james page page",
       .gesture = {{clip, "anm_hotelneighborhood_young_ghost_2_arm:up"},
                   {loop, "anm_hotelneighborhood_young_ghost_2_arm:up_statiks"}}}},
    {"get_shovel"},
    {"see_hotelneighborhood_open_door",
      {{needs, "dlg_hotelneighborhood_young_ghost_2"},
       {camera, AT_THE_DOOR}, {clip, "anm_hotelneighborhood_door"}, {gone, "anm_hotelneighborhood_door"},
       {show, "anm_hotelneighborhood_door_statiks"}, {open, "grm_hotelneighborhood_lobby2"},
       {gone, "obj_hotelneighborhood_bbt_door"}},
      {{remark, "bbt_hotelneighborhood_open_door"}}},
    {"dlg_hotelneighborhood_young_ghost_3",
      {{needs, "get_plan"}}, {}, {.away = "anm_hotelneighborhood_young_ghost_statiks", .speakers = "page"}},
    {"see_hotelneighborhood_disappearance",
      {{needs, "dlg_hotelneighborhood_young_ghost_3"}, {gone, "anm_hotelneighborhood_young_ghost_statiks"},
       {camera, AT_THE_PAGE}, {clip, "anm_hotelneighborhood_young_ghost_disappearance"},
       {gone, "anm_hotelneighborhood_young_ghost_disappearance"},
       {show, "spr_hotelneighborhood_trowel"}, {open, "get_trowel"}}},
    {"get_trowel"}}},
  .places = {
    {"maze2", {
      {"get_pot", {{gone, "spr_maze2_pot_over spr_hotelneighborhood_zz_maze2_pot"}}},
      {"get_symbol34",
        {{flight, "assets/levels/level2/rm_hotelneighborhood/zz_maze2/inv/inv_symbol34"},
         {gone, "spr_maze2_symbol_over spr_hotelneighborhood_zz_maze2_symbol"}}},
      {"use_lighter",
        {{feedback, "anm_maze2_lighter_qz"}, {resting, "anm_maze2_balloon"},
         {clip, "anm_maze2_lighter_use"}, {gone, "anm_maze2_lighter_use"},
         {show, "spr_maze2_ball"}, {open, "get_ball"}},
        {{take, "get_ball"}}},
      {"get_ball", {{gone, "anm_hotelneighborhood_ballon"}}},
      {"get_pot get_ball get_symbol34", {{open, "use_plan"}, {gone, "obj_maze2_bbt_way"}}},
      {"use_plan",
        {{needs, "get_pot get_ball get_symbol34"}, {feedback, "anm_maze2_plan_qz"},
         {clip, "anm_maze2_plan_use"}, {open, "gmg_hotelneighborhood_road"}},
        {{go, "mg_road"}}}}},

    {"entrance", {
      {"get_battery_lvl2", {{gone, "spr_hotelneighborhood_zz_entrance_battery"}}},
      {"use_magnet",
        {{feedback, "anm_entrance_qz"}, {clip, "anm_entrance_use"}, {gone, "anm_entrance_use"},
         {open, "obj_entrance_ho"}, {show, "obj_entrance_magnet"}}},
      {"win_entrance", {{needs, "use_magnet"}, {gone, "obj_entrance_ho"}}, {{take, "get_pin2"}}},
      {"get_pin2"}}, &BEHIND_THE_GRATING}}};
// clang-format on

}  // namespace

// The tables above have internal linkage, so this function is the one way to reach them from
// elsewhere. To change the room's course, change the tables.
Module rm_hotelneighborhood() { return module_of(HOTELNEIGHBORHOOD); }
