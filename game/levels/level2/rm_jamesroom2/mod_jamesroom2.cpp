// Room 12 once more. The mirror gives a bulb, its light a ladder, and on the cabinet lie the plan and the book.
#include "content/location.h"
using namespace content;

namespace {

// clang-format off
constexpr Location JAMES_ROOM = {
  .level = "level2",
  .view = {"jamesroom2", {
    {"opn_jamesroom2"},
    {"use_extendingladder",
      {{feedback_stays, "anm_jamesroom2_az_ladder_qz"}, {resting, "anm_jamesroom2_zz_cabinettop_1"},
       {clip, "anm_jamesroom2_az_ladder_use"},
       {open, "gzz_jamesroom2_cabinettop"}}}}},
  .places = {
    {"armchair", {
      {"use_straightrazor",
        {{feedback, "anm_armchair_qz_blade"},
         {clip, "anm_armchair_use_blade"},
         {show, "spr_armchair_lever spr_armchair_amuletanimal spr_jamesroom2_zz_armchair_back"},
         {gone, "spr_jamesroom2_zz_armchair_seam"},
         {open, "get_lever get_amuletanimal"}}},
      {"get_lever", {{gone, "spr_jamesroom2_zz_armchair_lever"}}},
      {"get_amuletanimal", {{gone, "spr_jamesroom2_zz_armchair_amulet"}}}}},
    {"mirror", {
      {"use_amuletbeetle",
        {{feedback, "anm_mirror_amuletbeetle_qz"},
         {clip, "anm_mirror_amuletbeetle_use"}, {show, "spr_jamesroom2_zz_mirror_amuletbeetle"}}},
      {"use_amuletanimal",
        {{feedback, "anm_mirror_amuletanimal_qz"},
         {refuse, "obj_lamp2_bbt_hollow", {{remark, "bbt_lamp2_hollow"}}},
         {clip, "anm_mirror_amuletanimal_use"}, {gone, "obj_lamp2_bbt_hollow"},
         {show, "spr_jamesroom2_zz_mirror_amuletanimal spr_lamp2_fox"}}},
      {"use_amuletbeetle use_amuletanimal",
        {{gone, "anm_mirror_amuletbeetle_use anm_mirror_amuletanimal_use"},
         {sound, "level2/sfx/aud_use_amulets_jamesroom2"}, {clip, "anm_mirror_get_lamp"},
         {gone, "anm_jamesroom2_zz_mirror"}, {show, "spr_jamesroom2_zz_mirror_ho anm_jamesroom2_ho_mirror_items_2"},
         {open, "gho_jamesroom2_inmirror"}}}}},
    {"lamp2", {
      {"use_bulb2",
        {{feedback, "anm_lamp2_bulb2_qz"},
         {clip, "vid_lamp2_bulb"},
         {gone, "vid_lamp2_bulb"}, {show, "spr_lamp2_bulb spr_jamesroom2_zz_lamp_bulb"},
         {open, "clk_bulb2"}}},
      {"clk_bulb2",
        {{gone, "obj_lamp2_before"}, {show, "obj_lamp2_after"},
         {clip, "anm_lamp2_light_on anm_lamp2_light_on_2"},
         {gone, "spr_jamesroom2_zz_lamp_extendingladder_1 spr_jamesroom2_zz_lamp_symbol_1 "
                "anm_jamesroom2_zz_lamp_curtain_1"},
         {show, "spr_jamesroom2_zz_lamp_extendingladder_2 spr_jamesroom2_zz_lamp_symbol_2 "
                "anm_jamesroom2_zz_lamp_curtain_2 spr_jamesroom2_zz_lamp_back spr_jamesroom2_zz_lamp_light"},
         {open, "get_symbol24 get_extendingladder"}}},
      {"get_symbol24",
        {{flight, "assets/levels/level2/rm_jamesroom2/zz_lamp/inv/inv_symbol24"},
         {gone, "spr_jamesroom2_zz_lamp_symbol_2"}}},
      {"get_extendingladder", {{gone, "spr_jamesroom2_zz_lamp_extendingladder_2"}}}}},
    {"cabinettop", {
      {"clk_pot",
        {{gone, "anm_cabinettop_pot_1"}, {clip, "anm_cabinettop_pot_move"},
         {gone, "anm_cabinettop_pot_move anm_jamesroom2_zz_cabinettop_1"},
         {show, "anm_cabinettop_pot_2 anm_jamesroom2_zz_cabinettop_2"},
         {open, "get_plan"}}},
      {"get_plan", {{open, "use_screwdriver2"}}},
      {"use_screwdriver2",
        {{needs, "get_plan"}, {feedback_stays, "vid_cabinettop_screwdriver_qz"},
         {resting, "vid_cabinettop_screwdriver"},
         {clip, "vid_cabinettop_screwdriver"},
         {gone, "vid_cabinettop_screwdriver vid_cabinettop_screwdriver_qz"},
         {open, "clk_screwdriver2"}}},
      {"clk_screwdriver2", {{clip, "anm_cabinettop_plank_away"}, {open, "get_valve get_ancientbook"}}},
      {"get_valve"},
      {"get_ancientbook"},
      {"get_collect2_item_8", {{gone, "spr_jamesroom2_zz_cabinettop_piece"}}}}}}};
// clang-format on

}  // namespace

// The places form a chain, so an element renamed in one row must be renamed where others open or
// need it. The razor opens the lever and the animal amulet; both amulets together open
// gho_jamesroom2_inmirror. That amulet is refused with a remark on obj_lamp2_bbt_hollow, which is
// removed once it has been used in its place. At the lamp, use_bulb2 opens clk_bulb2, which swaps
// the dark pictures for the lit ones and opens the symbol and the ladder. The ladder opens the
// cabinet top, where clk_pot, get_plan, use_screwdriver2 and clk_screwdriver2 follow one another
// up to the valve and the book.
Module rm_jamesroom2() { return module_of(JAMES_ROOM); }
