// Beyond the labyrinth: past a pump, over a gangway and up broken steps to the mouth of the catacombs.
#include "content/location.h"
#include "content/search.h"
using namespace content;

namespace {

// clang-format off
constexpr Search SIGNS = {
  .tasks = {{"aaa"}, {"bbb"}, {"ccc"}, {"ddd"}, {"eee"}, {"fff"}},
  .pictures = "assets/levels/level2/rm_beyondthelabyrinth/zz_steps/task/task_", .away = -435, .out = -220,
  .group = "obj_steps_ho"};

// The valve and the lever don't name each other, so they can be used in either order, and the
// entry naming both opens the steps. The uses of the trowel, brick, solvent and symbol on the
// steps repeat that pair in their needs. The trowel picks its feedback by what has been done:
// before use_solvent it is anm_steps_qz_tazik, after it anm_steps_qz_mast, which use_solvent
// itself shows. Once all three repairs are done, their joint entry clears the separate pieces,
// shows the mended stairs, opens the catacombs' entrance and then closes the close-up.
constexpr Location BEYONDTHELABYRINTH = {
  .level = "level2",
  .view = {"beyondthelabyrinth", {
    {"opn_beyondthelabyrinth"},
    {"get_collect_item_4"},
    {"use_valve",
      {{feedback, "anm_beyondthelabyrinth_qz_pump"}, {gone, "vid_beyondthelabyrinth_water_cycle"},
       {clip, "vid_beyondthelabyrinth_valve vid_beyondthelabyrinth_valve_water"},
       {gone, "vid_beyondthelabyrinth_valve vid_beyondthelabyrinth_valve_water"},
       {show, "vid_beyondthelabyrinth_water_cycle_3 spr_beyondthelabyrinth_valve_endframe"}}},
    {"use_lever", {{feedback, "anm_beyondthelabyrinth_qz_holder"}, {clip, "anm_beyondthelabyrinth_descent"}}},
    {"use_valve use_lever", {{open, "gzz_beyondthelabyrinth_steps"}}}}},
  .places = {
    {"steps", {
      {"use_trowel",
        {{needs, "use_valve use_lever"},
         {when, "use_solvent", {{feedback_stays, "anm_steps_qz_mast"}}},
         {unless, "use_solvent", {{feedback_stays, "anm_steps_qz_tazik"}}},
         {clip, "anm_steps_use_mast"}, {show, "spr_beyondthelabyrinth_zz_steps_trowel"}}},
      {"use_brick",
        {{needs, "use_valve use_lever"}, {feedback, "anm_steps_qz_stones"},
         {clip, "anm_steps_use_stones"}, {show, "spr_beyondthelabyrinth_zz_steps_stones"}}},
      {"use_solvent",
        {{needs, "use_valve use_lever"}, {feedback_stays, "anm_steps_qz_tazik"},
         {clip, "anm_steps_use_tazik"}, {gone, "anm_steps_use_tazik"},
         {show, "anm_steps_qz_mast spr_beyondthelabyrinth_zz_steps_mortar"}}},
      {"use_trowel use_brick use_solvent",
        {{gone, "spr_steps_stairs anm_steps_qz_mast anm_steps_use_mast anm_steps_bac "
                "spr_beyondthelabyrinth_zz_steps_cracks spr_beyondthelabyrinth_zz_steps_mortar "
                "spr_beyondthelabyrinth_zz_steps_trowel obj_beyondthelabyrinth_bbt_portal"},
         {sound, "level2/sfx/aud_spreading_solvent"}, {clip, "anm_steps_mast_tazik"},
         {show, "spr_beyondthelabyrinth_zz_steps_mended"}, {open, "gzz_beyondthelabyrinth_catacombsentrance"}},
        {{run, [] { common::CloseSubRoom(); }}}},
      {"use_symbol44",
        {{needs, "use_valve use_lever"}, {feedback, "anm_steps_qz_symbo"},
         {clip, "anm_steps_use_symbo"}, {gone, "anm_steps_use_symbo"},
         {show, "anm_steps_poker spr_beyondthelabyrinth_zz_steps_symbol obj_beyondthelabyrinth_zz_steps_signs"},
         {open, "obj_steps_ho_items"}}},
      {"win_steps",
        {{needs, "use_symbol44"}, {fade, "obj_steps_ho"}, {wait}, {gone, "obj_steps_ho"},
         {sound, "level2/sfx/aud_win_ho_zz_steps"}, {clip, "anm_steps_poker"},
         {gone, "obj_steps_tasks obj_beyondthelabyrinth_zz_steps_signs"},
         {show, "spr_steps_crowbar spr_steps_crowbar_shadow spr_beyondthelabyrinth_zz_steps_niche "
                "spr_beyondthelabyrinth_zz_steps_poker_1"},
         {open, "get_crowbar"}}},
      {"get_crowbar", {{gone, "spr_steps_crowbar_shadow spr_beyondthelabyrinth_zz_steps_poker_1"}}}}, &SIGNS},

    {"catacombsentrance", {
      {"get_symbol44",
        {{flight, "assets/levels/level2/rm_beyondthelabyrinth/zz_catacombsentrance/inv/inv_symbol44"},
         {gone, "spr_beyondthelabyrinth_zz_catacombsentrance_symbol"}}},
      {"use_crowbar",
        {{needs, "get_symbol44"}, {feedback, "anm_catacombsentrance_qz"}, {clip, "anm_catacombsentrance_use"},
         {gone, "spr_beyondthelabyrinth_zz_catacombsentrance_stones_1"},
         {show, "spr_beyondthelabyrinth_zz_catacombsentrance_stones_2"},
         {open, "grm_beyondthelabyrinth_catacombs"}}}}}},
  .sounds = "hotelneighborhood"};
// clang-format on

}  // namespace

// The way through goes back and forth between the two places. Mending the steps opens
// catacombsentrance, where get_symbol44 is found. The symbol is used back on the steps and opens
// the items of the search SIGNS. Then win_steps fades obj_steps_ho, the group that SIGNS names,
// and opens the crowbar. The crowbar is used at catacombsentrance, which needs get_symbol44, and
// opens the passage to the catacombs. Cutting any link of this chain leaves the passage shut. The
// sounds are set to those of hotelneighborhood, not to this location's own name.
Module rm_beyondthelabyrinth() { return module_of(BEYONDTHELABYRINTH); }
