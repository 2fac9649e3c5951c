// The three things of chapter 1 that open: a bag, a diary and a flashlight.
#include "content/deploy.h"
using namespace content;

namespace {

// clang-format off
constexpr Inventory LEVEL1 = {
  .level = "level1",
  .views = {
    {"bag", {
      {"use_pendant",
        {{feedback, "anm_deploy_inv_bag_qz_bril"}, {refuse, "spr_bench_bag", {{remark, "bbt_early_take"}}},
         {picture, "inv_bag assets/levels/level1/inv_deploy/inv_bag/inv/inv_bag1"},
         {show, "spr_bag_passport spr_bag_cover1"},
         {clip, "anm_deploy_inv_bag_use_bril"}, {show, "spr_deploy_inv_bag_raised1"},
         {open, "clk_brochure"}}},
      {"clk_brochure",
        {{gone, "anm_deploy_inv_bag_use_bril"}, {show, "anm_deploy_inv_bag_bril"}, {open, "get_passport"}}},
      {"get_passport", {{gone, "spr_bag_passport anm_deploy_inv_bag_bril"}, {show, "anm_deploy_inv_bag_use_amulet"}}},
      {"use_birdamulet",
        {{feedback, "anm_deploy_inv_bag_qz_amulet"},
         {gone, "spr_bag_cover1"}, {show, "spr_bag_cover2 spr_bag_note spr_bag_diary"},
         {clip, "anm_deploy_inv_bag_use_amulet"},
         {gone, "anm_deploy_inv_bag_use_amulet"}, {show, "anm_deploy_inv_bag_amulet spr_deploy_inv_bag_raised2"},
         {open, "get_personalorganizer get_note"}}},
      {"get_personalorganizer", {{gone, "spr_bag_diary"}}},
      {"get_note", {{gone, "spr_bag_note"}}}}},

    {"diary", {
      {"use_goldenpendant",
        {{feedback, "anm_deploy_inv_diary_qz_goldenpendant"},
         {picture, "inv_diary assets/levels/level1/inv_deploy/inv_diary/inv/inv_diary1"},
         {show, "spr_diary_hook spr_diary_photo spr_diary_note"},
         {clip, "anm_deploy_inv_diary_open"},
         {gone, "anm_deploy_inv_diary_open"}, {show, "anm_deploy_inv_diary_back anm_deploy_inv_diary_qz_candle"},
         {open, "use_candle"}}},
      {"use_candle",
        {{needs, "use_goldenpendant"}, {feedback, "anm_deploy_inv_diary_qz_candle"},
         {clip, "anm_deploy_inv_diary_use_candle"},
         {gone, "anm_deploy_inv_diary_use_candle"}, {show, "anm_deploy_inv_diary_use"},
         {open, "clk_diary"}},
        {{remark, "bbt_deploy_inv_diary_note"}}},
      {"clk_diary",
        {{gone, "spr_diary_note"},
         {clip, "anm_deploy_inv_diary_use"},
         {open, "get_photo get_hook"}, {show, "gfx_deploy_inv_diary_photo"}}},
      {"get_photo",
        {{flight, "assets/levels/level1/inv_deploy/inv_diary/inv/inv_photo"},
         {gone, "spr_diary_photo spr_deploy_inv_diary_card spr_deploy_inv_diary_card_over"}}},
      {"get_hook", {{gone, "spr_diary_hook spr_deploy_inv_diary_hook_over"}}},
      {"see_task_photo", {{needs, "get_photo"}}, {{goal, "lvl1_task_6"}}}}},

    {"brokenflashlight", {
      {"use_lamp",
        {{feedback, "anm_deploy_inv_brokenflashlight_qz_lamp"}, {show, "spr_brokenflashlight_lamp"},
         {clip, "anm_deploy_inv_brokenflashlight_use_lamp"}}},
      {"use_battery",
        {{feedback, "anm_deploy_inv_brokenflashlight_qz_battery"}, {show, "spr_brokenflashlight_battery"},
         {clip, "anm_deploy_inv_brokenflashlight_use_battery"}}},
      {"use_lamp use_battery",
        {{sound, "level1/sfx/aud_flashlight_on_brokenflashlight"}, {clip, "anm_deploy_inv_brokenflashlight_light"},
         {open, "get_flashlight"}}},
      {"get_flashlight", {{flight, "assets/levels/level1/inv_deploy/inv_brokenflashlight/inv/inv_flashlight"}}}}}}};
// clang-format on

void InvPhoto() {  // it is dragged as the large picture
  scene::set("obj_photo_inv", {.opacity = 0});
  scene::set("obj_photo_big", {.opacity = 1});
}

}  // namespace

Module level1_inv() {
  Module m = module_of(LEVEL1);
  m.add("InvPhoto", InvPhoto);
  note(m, "clk_brochure", "obj_deploy_inv_bag_clk_brochure", "anm_deploy_inv_bag_broch", "bag_PreClose");
  enlarge(m, "get_photo", "spr_deploy_inv_diary_card", "spr_deploy_inv_diary_photo", "level1/sfx/aud_clk_photo");
  return m;
}
