// The chapel: an ornament and a window to mend, two cats to win over, and the hotel's page.
#include "content/location.h"
using namespace content;

namespace {

// clang-format off
constexpr Location CHAPEL = {
  .level = "level2",
  .view = {"chapel", {
    {"opn_chapel", {}, {{goal, "lvl2_task_1"}}},
    {"see_chapel_ghost_appearance",
      {{needs, "get_steamcleaner"}, {clip, "anm_chapel_young_ghost_disappearance"},
       {gone, "anm_chapel_young_ghost_disappearance"}, {show, "anm_chapel_young_ghost_statiks"}}},
    {"dlg_chapel_young_ghost",
      {{needs, "see_chapel_ghost_appearance"}, {take, "get_magnet"},
       {open, "get_magnet grm_chapel_hotelneighborhood"}, {show, "spr_chapel_door_open"},
       {gone, "obj_chapel_bbt_door"}},
      {{goal, "lvl2_task_2"}},
      {.away = "anm_chapel_young_ghost_statiks", .speakers = "page james page page james page james page james page",
       .gesture = {{clip, "anm_chapel_young_ghost_arm:up"}, {loop, "anm_chapel_young_ghost_arm:up_statiks"}}}},
    {"get_magnet"}}},
  .places = {
    {"chapelbench", {
      {"get_decorationsilverpart", {{gone, "spr_chapel_zz_chapelbench_silver"}}},
      {"get_backpack",
        {{flight, "assets/levels/level2/rm_chapel/zz_chapelbench/inv/inv_backpack"},
         {gone, "spr_chapel_zz_chapelbench_backpack"}}},
      {"get_kitten",
        {{flight, "assets/levels/level2/rm_chapel/zz_chapelbench/inv/inv_kitten"},
         {gone, "anm_chapel_cat3_zz_chapelbench2"}}},
      {"get_collect2_item_6", {{gone, "spr_chapel_zz_chapelbench_piece"}}},
      {"use_catstoy",
        {{feedback, "anm_chapelbench_toy_qz"}, {resting, "anm_chapelbench_cat1"},
         {clip, "anm_chapelbench_toy"}, {gone, "anm_chapelbench_toy anm_chapel_cat1_zz_chapelbench"},
         {show, "anm_chapelbench_cat2 anm_chapel_cat2_zz_chapelbench1"}, {open, "use_treat"}}},
      {"use_treat",
        {{needs, "use_catstoy"}, {feedback, "anm_chapelbench_delicacy_qz"}, {resting, "anm_chapelbench_cat2"},
         {refuse, "obj_foldingscreen_use_kitten gzz_chapel_foldingscreen", {{remark, "bbt_foldingscreen_use_kitten"}}},
         {clip, "anm_chapelbench_delicacy"}, {gone, "anm_chapelbench_delicacy anm_chapel_cat2_zz_chapelbench1"},
         {show, "anm_chapelbench_cat3 anm_chapelbench_patch_cat3 anm_chapel_cat3_zz_chapelbench2 "
                "spr_chapel_zz_chapelbench_sleeper spr_chapelbench_kitten"},
         {open, "get_kitten"}}}}},

    {"stainedglasswindow", {
      {"use_coloredglass1",
        {{feedback, "anm_stainedglasswindow_glass1_qz"}, {fade, {"anm_stainedglasswindow_glass1_add", .7}},
         {clip, "anm_stainedglasswindow_glass1_over_frame"}, {show, "spr_chapel_zz_stainedglasswindow_glass1"},
         {gone, "anm_stainedglasswindow_glass1_add spr_chapel_zz_stainedglasswindow_addlight_glass1"}}},
      {"use_coloredglass2",
        {{feedback, "anm_stainedglasswindow_glass2_qz"}, {fade, {"anm_stainedglasswindow_glass2_add", .7}},
         {clip, "anm_stainedglasswindow_glass2_over_frame"}, {show, "spr_chapel_zz_stainedglasswindow_glass2"},
         {gone, "anm_stainedglasswindow_glass2_add spr_chapel_zz_stainedglasswindow_addlight_glass2"}}},
      {"use_coloredglass3",
        {{feedback, "anm_stainedglasswindow_glass3_qz"}, {fade, {"anm_stainedglasswindow_glass3_add", .7}},
         {clip, "anm_stainedglasswindow_glass3_over_frame"}, {show, "spr_chapel_zz_stainedglasswindow_glass3"},
         {gone, "anm_stainedglasswindow_glass3_add spr_chapel_zz_stainedglasswindow_addlight_glass3"}}},
      {"use_coloredglass1 use_coloredglass2 use_coloredglass3",
        {{open, "gho_chapel_stainedglass"}, {show, "spr_chapel_ho_stainedglass"}}}}},

    {"walldecoration", {
      {"use_decorationsilverpart",
        {{feedback, "anm_walldecoration_silver_qz"}, {clip, "anm_walldecoration_silver"},
         {show, "spr_chapel_zz_walldecoration_decordetail_silver"}}},
      {"use_decorationgoldpart",
        {{feedback, "anm_walldecoration_gold_qz"}, {clip, "anm_walldecoration_gold"},
         {show, "spr_chapel_zz_walldecoration_decordetail_gold"}}},
      {"use_decorationsilverpart use_decorationgoldpart",
        {{gone, "anm_walldecoration_cap spr_chapel_zz_walldecoration_cap obj_walldecoration_bbt_doors"},
         {sound, "level2/sfx/aud_move_clock_chapel"}, {clip, "anm_walldecoration_open"},
         {open, "get_coloredglass2 get_amuleth"}}},
      {"get_coloredglass2", {{gone, "spr_chapel_zz_walldecoration_amulet_glass"}}},
      {"get_amuleth", {{gone, "spr_chapel_zz_walldecoration_amulet"}}}}},

    {"foldingscreen", {
      {"get_coloredglass1", {{gone, "spr_chapel_zz_foldingscreen_glass"}}},
      {"get_decorationgoldpart", {{gone, "spr_chapel_zz_foldingscreen_gold"}}},
      {"use_kitten",
        {{feedback, "anm_foldingscreen_qz_cat"}, {show, "anm_foldingscreen_cleaner"},
         {clip, "anm_foldingscreen_app_cat"}, {gone, "anm_foldingscreen_app_cat spr_chapel_zz_foldingscreen_sheet"},
         {show, "anm_foldingscreen_cat spr_foldingscreen_kitten anm_chapel_cat_zz_foldingscreen "
                "spr_chapel_zz_foldingscreen_kitten"},
         {open, "use_catstoy_2"}}},
      {.name = "use_catstoy_2", .steps =
        {{needs, "use_kitten"}, {feedback, "anm_foldingscreen_qz_toy"}, {resting, "anm_foldingscreen_cat"},
         {gone, "anm_foldingscreen_cleaner"}, {show, "spr_foldingscreen_steamcleaner"},
         {clip, "anm_foldingscreen_toy"}, {gone, "anm_foldingscreen_toy anm_chapel_cat_zz_foldingscreen"},
         {show, "anm_foldingscreen_cat2 spr_chapel_zz_foldingscreen_cat2"}, {open, "get_steamcleaner"}},
        .then = {{take, "get_steamcleaner"}}, .sound = "use_catstoy_chapel2"},
      {"get_steamcleaner", {{gone, "spr_chapel_zz_foldingscreen_cleaner"}}}}}},
  .expedition = "anm_chapel_young_ghost_statiks obj_chapel_bbt_hatch"};
// clang-format on

}  // namespace

// The silver and gold parts together open the wall decoration, which gives the second glass and
// the amulet. The amulet opens the backpack's pocket with the treat and the third glass, and all
// three glasses open gho_chapel_stainedglass. The cats form the other chain: toy, then treat,
// frees the kitten on the bench. The kitten goes to the folding screen, where the toy is used
// again and get_steamcleaner is taken. The ghost's appearance needs that cleaner and his dialogue
// needs the appearance, so the door to the hotel's neighborhood opens only after both cats.
Module rm_chapel() { return module_of(CHAPEL); }
