// Behind the labyrinth: a bridge, a pond, a hollow tree and a heap of stones, and ground that gives way.
#include "content/location.h"
using namespace content;

namespace {

// clang-format off
constexpr Location BEHINDLABYRINTH = {
  .level = "levelext",
  .view = {"behindlabyrinthext", {
    {"opn_behindlabyrinthext"},
    {"see_behindlabyrinthext_falling_into_the_past",
      {{clip, "anm_behindlabyrinthext_fall_to_forest"}, {gone, "anm_behindlabyrinthext_fall_to_forest"},
       {open, "grm_behindlabyrinthext_ancientforestext"}},
      {{remark, "bbt_behindlabyrinthext_falling_into_the_past"}, {go, "rm_ancientforestext"}}}}},
  .places = {
    {"bridgeext", {
      {"get_widupkeyext", {{gone, "spr_behindlabyrinthext_zz_bridgeext_key"}}},
      {"use_ropeext",
        {{feedback, "anm_bridgeext_qz_stainerext"}, {clip, "anm_bridgeext_use_stainerext"}, {open, "get_stainerext"},
         {gone, "spr_behindlabyrinthext_zz_bridgeext_out_of_reach"},
         {show, "spr_bridgeext_stainerext_shadow spr_behindlabyrinthext_zz_bridgeext_stainerext"}}},
      {"get_stainerext", {{gone, "spr_bridgeext_stainerext_shadow spr_behindlabyrinthext_zz_bridgeext_stainerext"}}},
      {"use_rubyext",
        {{feedback, "anm_bridgeext_qz_ruby"}, {clip, "anm_bridgeext_use_ruby"},
         {show, "spr_behindlabyrinthext_zz_bridgeext_ruby"}}},
      {"use_emeraldext",
        {{feedback, "anm_bridgeext_qz_emerald"}, {clip, "anm_bridgeext_use_emerald"},
         {show, "spr_behindlabyrinthext_zz_bridgeext_emerald"}}},
      {"use_rubyext use_emeraldext",
        {{sound, "levelext/sfx/aud_use_emeraldruby_behindlabyrinthext"},
         {gone, "anm_bridgeext_use_ruby anm_bridgeext_use_emerald"}, {clip, "anm_bridgeext_op"},
         {open, "get_spoiledspyglassext"}, {gone, "spr_behindlabyrinthext_zz_bridgeext_slab"},
         {show, "spr_behindlabyrinthext_zz_bridgeext_spoiledspyglass"}}},
      {"get_spoiledspyglassext",
        {{gone, "spr_behindlabyrinthext_zz_bridgeext_spoiledspyglass"}, {loop, "anm_behindlabyrinthext_az"},
         {open, "obj_behindlabyrinthext_clk_falling_into_the_past"}}}}},

    {"stonesext", {
      {"clk_butterflyext",
        {{clip, "anm_stonesext_click_butterfly"}, {open, "get_powderext"},
         {gone, "anm_stonesext_click_butterfly spr_behindlabyrinthext_zz_stones_butterfly"}}},
      {"get_powderext", {{gone, "spr_stonesext_powderext_shadow"}}},
      {"use_codecombinationext",
        {{feedback_stays, "anm_stonesext_idle_code"}, {clip, "anm_stonesext_use_code"},
         {show, "spr_behindlabyrinthext_zz_stones_code"}}},
      {"use_grasshopperext",
        {{feedback_stays, "anm_stonesext_idle_code"}, {appear, "anm_stonesext_static_grasshopper1"}, {wait},
         {show, "spr_behindlabyrinthext_zz_stones_grasshopper"}}},
      {"use_codecombinationext use_grasshopperext", {{open, "clk_grasshopperext_1"}}},
      {"clk_grasshopperext_1",
        {{gone, "anm_stonesext_static_grasshopper1"}, {clip, "anm_stonesext_lvl1"}, {gone, "anm_stonesext_lvl1"},
         {show, "anm_stonesext_lvl1_static"}, {open, "clk_grasshopperext_2"}}},
      {"clk_grasshopperext_2",
        {{gone, "anm_stonesext_lvl1_static"}, {clip, "anm_stonesext_lvl2"}, {gone, "anm_stonesext_lvl2"},
         {show, "anm_stonesext_lvl2_static"}, {open, "clk_grasshopperext_3"}}},
      {"clk_grasshopperext_3",
        {{gone, "anm_stonesext_lvl2_static"}, {clip, "anm_stonesext_lvl3"}, {gone, "anm_stonesext_lvl3"},
         {show, "anm_stonesext_lvl3static"}, {open, "clk_grasshopperext_4"}}},
      {"clk_grasshopperext_4",
        {{gone, "anm_stonesext_lvl3static"}, {clip, "anm_stonesext_lvl4"},
         {hide, "anm_stonesext_lvl4static anm_stonesext_lvl4"}, {clip, "anm_stonesext_clicklvlwin"},
         {open, "gmg_behindlabyrinthext_hopscotchext"}},
        {{go, "mg_hopscotchext"}}}}},

    {"waterext", {
      {"use_vaseext",
        {{feedback_stays, "vid_waterext_toy_qz"}, {resting, "vid_waterext_vase"}, {clip, "vid_waterext_vase"},
         {gone, "vid_waterext_toy_qz vid_waterext_vase"},
         {show, "obj_waterext_recipe spr_behindlabyrinthext_zz_waterext_paper_qz"},
         {open, "get_toyext use_stainerext use_powderext use_phosphorusext"}},
        {{take, "get_toyext"}}},
      {"get_toyext", {{gone, "spr_behindlabyrinthext_zz_waterext_toy"}}},
      {"use_stainerext",
        {{needs, "use_vaseext"}, {feedback_stays, "anm_waterext_qz_dye"},
         {clip, "vid_waterext_paint_start"}, {gone, "vid_waterext_paint_start"}, {clip, "vid_waterext_paint"},
         {clip, "anm_waterext_line_dye"}, {gone, "vid_waterext_paint"},
         {show, "spr_behindlabyrinthext_zz_waterext_tick_stainer"}}},
      {"use_powderext",
        {{needs, "use_vaseext"}, {feedback_stays, "anm_waterext_qz_pollen"},
         {clip, "anm_waterext_pollen"}, {gone, "anm_waterext_pollen"}, {clip, "anm_waterext_line_pollen"},
         {show, "spr_behindlabyrinthext_zz_waterext_tick_powder"}}},
      {"use_phosphorusext",
        {{needs, "use_vaseext"}, {feedback_stays, "anm_waterext_qz_phosphorus"},
         {clip, "anm_waterext_phosphorus"}, {gone, "anm_waterext_phosphorus"}, {clip, "anm_waterext_line_phosphorus"},
         {show, "spr_behindlabyrinthext_zz_waterext_tick_phosphorus"}}},
      {"use_stainerext use_powderext use_phosphorusext",
        {{sound, "levelext/sfx/aud_watercolor_change_behindlabyrinthext"},
         {appear, {"vid_waterext_water_magic", 1.4}}, {clip, "vid_waterext_water_magic"},
         {clip, "anm_waterext_subjects vid_waterext_magic_bottle"},
         {show, "spr_waterext_water_red spr_behindlabyrinthext_zz_waterext_red_water "
                "spr_behindlabyrinthext_zz_waterext_emerald spr_behindlabyrinthext_zz_waterext_grasshopper"},
         {gone, "anm_waterext_subjects vid_waterext_magic_bottle vid_waterext_water_magic "
                "spr_behindlabyrinthext_zz_waterext_green_water"},
         {open, "get_emeraldext get_grasshopperext get_magicwaterext"}},
        {{take, "get_magicwaterext"}}},
      {"get_magicwaterext"},
      {"get_emeraldext", {{gone, "spr_behindlabyrinthext_zz_waterext_emerald"}}},
      {"get_grasshopperext", {{gone, "spr_behindlabyrinthext_zz_waterext_grasshopper"}}}}},

    {"treeext", {
      {"get_collect2_item_17", {{gone, "spr_behindlabyrinthext_zz_treeext_puzzle2"}}},
      {"use_toyext",
        {{feedback, "anm_treeext_toy_qz"}, {clip, "anm_treeext_toy"}, {gone, "anm_treeext_toy"},
         {show, "anm_treeext_key_qz spr_behindlabyrinthext_zz_treeext_toy"}, {open, "use_widupkeyext"}}},
      {"use_widupkeyext",
        {{needs, "use_toyext"}, {feedback, "anm_treeext_key_qz"}, {clip, "anm_treeext_key"},
         {gone, "spr_treeext_cache spr_behindlabyrinthext_zz_treeext_toy spr_behindlabyrinthext_zz_treeext_cache"},
         {show, "spr_behindlabyrinthext_zz_treeext_toy_at_rest"},
         {open, "get_ropeext get_codecombinationext get_phosphorusext"}}},
      {"get_ropeext", {{gone, "spr_behindlabyrinthext_zz_treeext_subjects"}}},
      {"get_codecombinationext", {{gone, "spr_behindlabyrinthext_zz_treeext_codecombinationext"}}},
      {"get_phosphorusext", {{gone, "spr_behindlabyrinthext_zz_treeext_phosphorusext"}}},
      {"use_magicwaterext",
        {{feedback, "anm_treeext_magic_water_qz"}, {clip, "anm_treeext_magic_water"},
         {gone, "anm_treeext_magic_water spr_behindlabyrinthext_zz_treeext_bud"},
         {show, "anm_treeext_sprayer_qz spr_behindlabyrinthext_zz_treeext_magic_water"}, {open, "use_sprayext"}}},
      {"use_sprayext",
        {{needs, "use_magicwaterext"}, {feedback, "anm_treeext_sprayer_qz"}, {clip, "anm_treeext_sprayer"},
         {gone, "anm_treeext_sprayer spr_behindlabyrinthext_zz_treeext_magic_water"}, {clip, "anm_treeext_ruby"},
         {show, "spr_behindlabyrinthext_zz_treeext_blossom spr_behindlabyrinthext_zz_treeext_ruby"},
         {open, "get_rubyext"}}},
      {"get_rubyext", {{gone, "spr_behindlabyrinthext_zz_treeext_ruby"}}}}}},
  .expedition = "anm_behindlabyrinthext_az"};
// clang-format on

}  // namespace

// In waterext the dye, powder and phosphorus steps open nothing themselves; the entry that names
// all three opens the emerald, grasshopper and magic water. Ruby and emerald work alike in
// bridgeext: their joint entry opens get_spoiledspyglassext, and taking that opens the fall into
// the past. The four clk_grasshopperext steps form a chain, each clearing the still picture the
// one before left, so a new step must take over both the open and the gone. Long name lists are
// split into adjacent literals, which the compiler joins as they are: without the space before the
// closing quote two names would become one.
Module rm_behindlabyrinthext() { return module_of(BEHINDLABYRINTH); }
