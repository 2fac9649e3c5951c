// The three things of chapter 3 that open: a fishing rod, a powder box and a damaged charm.
#include "content/deploy.h"
using namespace content;

namespace {

// clang-format off
constexpr Inventory LEVEL3 = {
  .level = "level3",
  .views = {
    {"fishingrod", {
      {.name = "use_hook3", .steps =
        {{show, "spr_fishingrod_3"},
         {when, "use_fishingline", {
           {feedback_stays, "anm_deploy_inv_fishingrod_hook_qz2"},
           {hide, "anm_deploy_inv_fishingrod_hook_qz2"}, {clip, "anm_deploy_inv_fishingrod_hook_appl2"}}},
         {unless, "use_fishingline", {
           {feedback_stays, "anm_deploy_inv_fishingrod_qz_rod"},
           {clip, "anm_deploy_inv_fishingrod_hook_use"}, {show, "spr_deploy_inv_fishingrod_add"}}}},
       .sound = "use_hook3_fishingrod3"},
      {.name = "use_fishingline", .steps =
        {{feedback, "anm_deploy_inv_fishingrod_qz_rod"}, {show, "spr_fishingrod_2"},
         {when, "use_hook3", {
           {hide, "anm_deploy_inv_fishingrod_hook_use spr_deploy_inv_fishingrod_add"},
           {clip, "anm_deploy_inv_fishingrod_line_appl"}}},
         {unless, "use_hook3", {
           {clip, "anm_deploy_inv_fishingrod_line"},
           {gone, "anm_deploy_inv_fishingrod_line"}, {show, "anm_deploy_inv_fishingrod_hook_qz2"}}}},
       .sound = "use_fishingline_fishingrod3"},
      {"use_hook3 use_fishingline", {{gone, "obj_deploy_inv_fishingrod_before"}, {open, "get_workingfishingrod"}}},
      {"get_workingfishingrod"}}},

    {"powderbox", {
      {"use_letterr",
        {{feedback, "anm_deploy_inv_powderbox_qz_cap"},
         {refuse, "spr_halldoor_powderbox", {{remark, "bbt_early_take"}}},
         {picture, "inv_powderbox assets/levels/level3/inv_deploy/inv_powderbox/inv/inv_powderbox2"},
         {clip, "anm_deploy_inv_powderbox_r_appl"},
         {show, "obj_deploy_inv_powderbox_inside"}, {open, "get_buttonhole"}}},
      {"get_buttonhole", {{gone, "spr_deploy_inv_powderbox_sh_amulet_above"}, {open, "use_brush_lvl3"}}},
      {"use_brush_lvl3",
        {{needs, "use_letterr get_buttonhole"}, {feedback, "anm_deploy_inv_powderbox_qz_pudra"},
         {clip, "anm_deploy_inv_powderbox_brush_appl"},
         {open, "get_amuletlefteye"}}},
      {"get_amuletlefteye", {{gone, "spr_deploy_inv_powderbox_sh_inv_amuletlefteye"}}}}},

    {"damagedshore", {
      {.name = "clk_chain3",
       .steps = {{clip, "anm_deploy_inv_damagedshore_chain_delete"}, {hide, "spr_damagedshore_chain"}},
       .sound = "clk_letter"},
      {"use_silverhieroglyph",
        {{feedback, "anm_deploy_inv_damagedshore_qz_red"}, {show, "spr_damagedshore_crystal3"},
         {clip, "anm_deploy_inv_damagedshore_red_moon"}}},
      {"use_goldhieroglyph",
        {{feedback, "anm_deploy_inv_damagedshore_qz_blue"}, {show, "spr_damagedshore_crystal2"},
         {clip, "anm_deploy_inv_damagedshore_blue_moon"}}},
      {"use_gem",
        {{feedback, "anm_deploy_inv_damagedshore_qz_stone"}, {show, "spr_damagedshore_crystal1"},
         {clip, "anm_deploy_inv_damagedshore_stone"}}},
      {"clk_chain3 use_silverhieroglyph use_goldhieroglyph use_gem", {{open, "use_chain3"}}},
      {"use_chain3",
        {{needs, "clk_chain3 use_silverhieroglyph use_goldhieroglyph use_gem"},
         {early, "bbt_deploy_inv_damagedshore_use_chain3_early"}, {feedback, "anm_deploy_inv_damagedshore_qz_chain"},
         {refuse, "spr_atticladder_damagedshore", {{remark, "bbt_early_take"}}},
         {gone, "obj_deploy_inv_damagedshore_all_before"},
         {picture, "spr_damagedshore_chain assets/levels/level3/inv_deploy/inv_damagedshore/inv/chain_new"},
         {show, "spr_damagedshore_chain spr_deploy_inv_damagedshore_charm"},
         {clip, "anm_deploy_inv_damagedshore_chain_new"},
         {open, "get_charm"}}},
      {"get_charm", {}, {{goal, "lvl3_task_3"}}}}}}};
// clang-format on

}  // namespace

// Entries are tied together by name alone, so a renamed one has to change in every open, needs and
// when as well. Hook and line fit the rod in either order: if the line comes first, its unless
// branch leaves the hook_qz2 hint showing, and the hook's when branch then hides it. The entry
// naming both opens the finished rod. The powder box is a strict chain from letter to buttonhole
// to brush to left eye. The charm takes its first four steps in any order; the list in
// use_chain3's needs must match the joint entry that opens it.
Module level3_inv() { return module_of(LEVEL3); }
