// The four things of chapter 2 that open: a backpack, a ball, a lantern and a box.
#include "content/deploy.h"
using namespace content;

namespace {

// The clk_letter steps wait this long after starting unfold_note, and both of its tracks end at
// this time too. Sharing the one value keeps get_hapinsnote from opening before the note has come
// to rest. A longer flight therefore needs a change here and nowhere else.
constexpr double UNFOLDS_IN = .3;

// The clk_letter entry runs this right after it shows the note's sprite. The function only sets up
// the two tracks, and the wait for them is the table's next step. Used anywhere else, it would
// need the same three steps in the same order: show, run, then a wait of UNFOLDS_IN.
void unfold_note() {  // out of the open ball, to the middle of the view
  // This is the sprite that clk_letter shows just before the run step, so the two names must
  // change together.
  constexpr char NOTE[] = "spr_deploy_inv_ball_hapinsnote";
  // The starting point is read from the battery animation when the letter is clicked, in the
  // coordinates of the ball's own view, so the note still comes out of the ball if that animation
  // is moved in the scene. By then use_battery_lvl2 has played the animation. Unlike the pin and
  // cleaner clips, it has no gone step in the table.
  const scene::Point from = scene::position_in("anm_deploy_inv_ball_use_battery", "deploy_inv_ball");
  // Each key starts with its time and ends with its values. The note is at the ball's position at
  // 0 and at 0, 0 when UNFOLDS_IN has passed.
  scene::animate(NOTE, scene::Channel::POSITION, {{0, 3, from.x, from.y}, {UNFOLDS_IN, 3, 0, 0}});
  // The size runs over the same span as the flight, so the note reaches full size just as it
  // reaches the middle. It starts from 0 because the sprite has already been shown, and would
  // otherwise appear full-grown over the ball.
  scene::animate(NOTE, scene::Channel::SCALE, {{0, 3, 0}, {UNFOLDS_IN, 3, 1}});
}

// clang-format off
constexpr Inventory LEVEL2 = {
  .level = "level2",
  .views = {
    {"backpack", {
      {"use_amuleth",
        {{feedback, "anm_deploy_inv_backpack_qz_amulet"}, {show, "spr_backpack_4"},
         {clip, "anm_deploy_inv_backpack_open_pocket"},
         {open, "get_treat get_coloredglass3"}}},
      {"get_treat", {{gone, "spr_backpack_5"}}},
      {"get_coloredglass3", {{gone, "spr_backpack_6"}}},
      {"use_lockpart",
        {{feedback_stays, "anm_deploy_inv_backpack_qz_twist_lock"}, {gone, "spr_backpack_2"}, {show, "spr_backpack_3"},
         {clip, "anm_deploy_inv_backpack_open_twist_lock"},
         {appear, {"obj_deploy_inv_backpack_backpack_open", .6}},
         {fade, {"obj_deploy_inv_backpack_backpack_close", .6}},
         {wait, .6},
         {gone, "obj_deploy_inv_backpack_backpack_close"}, {open, "get_catstoy get_lighter"}}},
      {"get_catstoy", {{gone, "spr_backpack_7"}}},
      {"get_lighter",
        {{flight, "assets/levels/level2/inv_deploy/inv_backpack/inv/inv_lighter"}, {gone, "spr_backpack_8"}}}}},

    {"ball", {
      {"use_pin2",
        {{feedback, "anm_deploy_inv_ball_qz_pin"},
         {refuse, "obj_maze2_use_lighter", {{remark, "bbt_maze2_use_pin_wrong"}}},
         {picture, "inv_ball assets/levels/level2/inv_deploy/inv_ball/inv/inv_ball1"},
         {clip, "anm_deploy_inv_ball_use_pin"},
         {gone, "anm_deploy_inv_ball_use_pin"}, {show, "anm_deploy_inv_ball_qz_cleaner"}, {open, "use_steamcleaner"}}},
      {"use_steamcleaner",
        {{needs, "use_pin2"}, {feedback, "anm_deploy_inv_ball_qz_cleaner"}, {show, "spr_ball_2"},
         {clip, "anm_deploy_inv_ball_use_cleaner"},
         {gone, "anm_deploy_inv_ball_use_cleaner"}, {show, "anm_deploy_inv_ball_qz_battery"},
         {open, "use_battery_lvl2"}}},
      {.name = "use_battery_lvl2", .steps =
        {{needs, "use_steamcleaner"}, {feedback, "anm_deploy_inv_ball_qz_battery"}, {feedback_sound, "qz_use_battery"},
         {gone, "spr_ball_2"}, {picture, "inv_ball assets/levels/level2/inv_deploy/inv_ball/inv/inv_ball3"},
         {clip, "anm_deploy_inv_ball_use_battery"},
         {open, "clk_letter"}},
       .sound = "use_battery_ball"},
      {"clk_letter",
        {{show, "spr_deploy_inv_ball_hapinsnote"}, {run, unfold_note}, {wait, UNFOLDS_IN}, {open, "get_hapinsnote"}}},
      {"get_hapinsnote", {}, {{goal, "lvl2_task_3"}}}}},

    {"brokenlantern", {
      {"clk_brokenlantern",
        {{picture, "inv_brokenlantern"}, {show, "spr_brokenlantern1"},
         {clip, "anm_deploy_inv_brokenlantern_open"},
         {gone, "anm_deploy_inv_brokenlantern_open"}, {show, "anm_deploy_inv_brokenlantern_close"},
         {open, "use_fuse"}}},
      {"use_fuse",
        {{needs, "clk_brokenlantern"}, {early, "bbt_deploy_inv_brokenlantern_shut"},
         {feedback, "anm_deploy_inv_brokenlantern_qz_wick"}, {show, "spr_brokenlantern2"},
         {clip, "anm_deploy_inv_brokenlantern_use_wick"},
         {gone, "anm_deploy_inv_brokenlantern_use_wick"}, {show, "anm_deploy_inv_brokenlantern_qz_lighter"}}},
      {"clk_kerosene",
        {{clip, "anm_deploy_inv_brokenlantern_op_kerosene"},
         {hide, "anm_deploy_inv_brokenlantern_op_kerosene"}, {show, "anm_deploy_inv_brokenlantern_cl_kerosene"},
         {open, "use_kerosene"}}},
      {"use_kerosene",
        {{feedback, "anm_deploy_inv_brokenlantern_qz_kerosene"},
         {unless, "clk_kerosene", {{clip, "anm_deploy_inv_brokenlantern_op_kerosene"}, {take, "clk_kerosene"}}},
         {gone, "anm_deploy_inv_brokenlantern_op_kerosene"}, {show, "anm_deploy_inv_brokenlantern_cl_kerosene"},
         {clip, "vid_deploy_inv_brokenlantern_kerosene"},
         {gone, "vid_deploy_inv_brokenlantern_kerosene"},
         {clip, "anm_deploy_inv_brokenlantern_cl_kerosene"}}},
      {"use_fuse use_kerosene", {{open, "use_lighter_2"}}},
      {"use_lighter_2",
        {{needs, "use_fuse use_kerosene"}, {feedback_stays, "anm_deploy_inv_brokenlantern_qz_lighter"},
         {refuse, "obj_lamp2_use_bulb2", {{remark, "bbt_lamp2_use_bulb2"}}},
         {unless, "use_bulb2", {{refuse, "gzz_jamesroom2_lamp2", {{remark, "bbt_lamp2_use_bulb2"}}}}},
         {refuse, "obj_gallery_use_lantern gzz_catacombs_gallery", {{remark, "bbt_gallery_use_lantern"}}},
         {show, "anm_brokenlantern5"},
         {clip, "vid_deploy_inv_brokenlantern_lighter"},
         {gone, "vid_deploy_inv_brokenlantern_lighter"},
         {clip, "vid_deploy_inv_brokenlantern_fire"},
         {gone, "vid_deploy_inv_brokenlantern_fire"}, {loop, "vid_deploy_inv_brokenlantern_wick_cycle"},
         {clip, "anm_deploy_inv_brokenlantern_close"},
         {open, "get_lantern"}}},
      {"get_lantern", {{flight, "assets/levels/level2/inv_deploy/inv_brokenlantern/inv/inv_lantern"}}}}},

    {"box", {
      {"use_key",
        {{feedback, "vid_deploy_inv_box_rust_qz"}, {show, "spr_box_7"},
         {refuse, "obj_coffeetable_bbt_case", {{remark, "bbt_coffeetable_case"}}},
         {clip, "vid_deploy_inv_box_key"},
         {gone, "vid_deploy_inv_box_key"}, {show, "spr_deploy_inv_box_rust"}, {open, "use_acid"}}},
      {"use_acid",
        {{feedback, "vid_deploy_inv_box_acid_qz"}, {show, "spr_box_6"},
         {clip, "vid_deploy_inv_box_bottle"},
         {gone, "vid_deploy_inv_box_bottle"}, {show, "spr_deploy_inv_box_acid"}}},
      {"use_key use_acid",
        {{gone, "spr_box_4 spr_box_6 spr_box_7 spr_box_8"}, {show, "spr_box_5"},
         {gone, "spr_deploy_inv_box_acid spr_deploy_inv_box_rust"}, {fade, {"spr_deploy_inv_box_crust", 1.2}},
         {sound, "level2/sfx/aud_use_acid_key_box"}, {clip, "vid_deploy_inv_box_rust"},
         {gone, "vid_deploy_inv_box_rust spr_deploy_inv_box_crust"},
         {clip, "vid_deploy_inv_box_key_open"},
         {gone, "vid_deploy_inv_box_key_open spr_deploy_inv_box_shut"},
         {clip, "anm_deploy_inv_box_open_box"},
         {open, "get_perfume get_brooch"}}},
      {"get_perfume", {{gone, "spr_box_2"}}},
      {"get_brooch", {{gone, "spr_box_3"}}}}}}};
// clang-format on

}  // namespace

// The ball is a strict chain: pin, steam cleaner, battery, letter, note, where each entry opens
// the next. The lantern has two branches that meet in the entry named "use_fuse use_kerosene", and
// only that one opens use_lighter_2. Kerosene can come before its cap is clicked: use_kerosene
// then plays the opening clip and takes clk_kerosene itself, so the click isn't left over. In the
// box the key opens use_acid, and the entry naming both plays the rust away and opens the perfume
// and the brooch. A new step in a chain needs its name in the open step before it, and in the
// needs that follow.
Module level2_inv() { return module_of(LEVEL2); }
