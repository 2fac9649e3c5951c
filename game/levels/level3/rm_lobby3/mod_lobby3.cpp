// The lobby on the other side. Its stairs have fallen in, and a tree has to grow before James gets up to Rachel's room.
#include "content/location.h"
#include "levels/level3/rm_lobby3/tree.h"

using namespace content;

namespace {

// clang-format off
constexpr Location LOBBY = {
  .level = "level3",
  .view = {"lobby3", {
    {"opn_lobby3", {{leave, "strangeroom3"}}, {{goal, "lvl3_task_2"}}},
    // Desheng is back: a game that goes on in the basement doesn't find him there again.
    {"see_lobby3_desheng",
      {{needs, "use_waterjug use_plantgrowthstimulator"}, {in, "rm_basement", {{gone, "anm_basement_desheng"}}}}}}},
  .places = {
    {.name = "tree", .elements = {
      {"get_gearwheel",
        {{gone, "spr_tree_gearwheel_over spr_tree_gearwheel_shadow spr_lobby3_zz_tree"}, {open, "obj_tree_clk_lasso"}}},
      {"use_lasso",
        {{needs, "see_basement_tree_grown"}, {early, "bbt_tree_clk_lasso"}, {feedback, "anm_tree_qz anm_tree_qz_los"},
         {clip, "anm_tree_use"},
         {gone, "anm_tree_use"}, {show, "anm_tree_use_los spr_lobby3_zz_tree_lasso"}}},
      {"win_tree",
        {{needs, "use_lasso"}, {sound, "level3/sfx/aud_win_mg_lasso"},
         {wait, .2}, {fade, "obj_tree_mmg"}, {wait},
         {gone, "obj_tree_mmg obj_lobby3_bbt_stairs obj_lobby3_bbt_rachelsdoor spr_lobby3_zz_tree_lasso"},
         {clip, "anm_tree_use_los"},
         {show, "anm_lobby3_tree"}, {open, "grm_lobby3_rachelsroom3"}}}},
      .game = &TREE,
      .looks = {{"obj_tree_clk_lasso", {{remark, "bbt_tree_clk_lasso"}}}}},
    {"wall3", {
      {"use_scraper",
        {{feedback, "anm_wall3_qz_blade"},
         {clip, "anm_wall3_use_blade"},
         {gone, "anm_wall3_use_blade spr_lobby3_zz_wall3_plaster"}, {open, "get_centraltile get_shell"}},
        {{take, "get_centraltile"}}},
      {"get_centraltile", {{gone, "spr_lobby3_zz_wall3_centraltile"}}},
      {"get_shell", {{gone, "spr_lobby3_zz_wall3_shell"}}}}},
    {"mosaic", {
      {"get_fishingrod",
        {{spot, "spr_mosaic_fishingrod obj_mosaic_rod obj_mosaic_reel"},
         {gone, "spr_lobby3_zz_mosaic_fishingrod obj_mosaic_rod obj_mosaic_reel"},
         {open, "use_tilelegend use_gearwheel use_centraltile"}}},
      {"use_tilelegend",
        {{needs, "get_fishingrod"}, {feedback_stays, "anm_mosaic_qz_central"},
         {clip, "anm_mosaic_use_leg"}, {show, "spr_lobby3_zz_mosaic_legend"}}},
      {"use_gearwheel",
        {{needs, "get_fishingrod"}, {feedback, "anm_mosaic_qz_gear"},
         {clip, "anm_mosaic_use_gear"}, {show, "spr_lobby3_zz_mosaic_gear"}}},
      {"use_centraltile",
        {{needs, "get_fishingrod"}, {feedback_stays, "anm_mosaic_qz_central"},
         {clip, "anm_mosaic_use_central"}, {show, "spr_lobby3_zz_mosaic_centraltile"}}},
      {"use_tilelegend use_gearwheel use_centraltile", {{open, "gmg_lobby3_mystery"}}, {{go, "mg_mystery"}}}}},
    {"carpet", {
      {"get_amuletnorth", {{gone, "spr_lobby3_zz_carpet_amuletnorth"}, {open, "use_coloredglass"}}},
      {.name = "use_coloredglass", .steps =
        {{needs, "get_amuletnorth"}, {feedback, "anm_carpet_qz_g"}, {feedback_sound, "qz_use_coloredglass33"},
         {clip, "anm_carpet_use_g"},
         {show, "spr_lobby3_zz_carpet_glasses"}, {open, "use_crystal"}},
       .sound = "use_coloredglass3_lobby3"},
      {"use_crystal",
        {{needs, "use_coloredglass"}, {feedback, "anm_carpet_qz_c"},
         {clip, "anm_carpet_use_c"},
         {gone, "spr_lobby3_zz_carpet_glasses"}, {show, "spr_lobby3_zz_carpet_crystal anm_lobby3_zz_carpet_fon_1"},
         {open, "grm_lobby3_basement"}}}}}}};
// clang-format on

}  // namespace

// Four places feed two ways out. On the carpet the amulet, the colored glass and the crystal go in
// that order, and the crystal opens the basement. The tree gives the gearwheel and the wall the
// central tile; both go into the mosaic, which takes its three parts in any order once the fishing
// rod is gone, and the row naming all three leads to mg_mystery. The lasso waits for
// see_basement_tree_grown, an event from another room, and shows its early remark until then. Only
// after it can the gem puzzle be won, which opens Rachel's room.
Module rm_lobby3() { return module_of(LOBBY); }
