// Rachel's room: her diary lies in the safe, and behind her clothes is the door to the concert hall.
#include "content/location.h"
using namespace content;

namespace {

// clang-format off
constexpr Location RACHELSROOM = {
  .level = "level1",
  .view = {"rachelsroom", {
    {"opn_rachelsroom", {}, {{remark, "bbt_rachelsroom_opn"}}},
    {"get_collect_item_2"},
    {"see_rachelsroom_scary_ghosts",
      {{needs, "win_rachelssecret"}, {clip, "anm_rachelsroom_scary_ghosts"}, {gone, "anm_rachelsroom_scary_ghosts"}},
      {{remark, "bbt_rachelsroom_scary_ghosts"}}},
    {"see_rachelsroom_fall_hanger",
      {{needs, "get_modelingclay"},
       {gone, "anm_rachelsroom_zz_hanger_1 anm_rachelsroom_zz_hanger_2 anm_rachelsroom_zz_hanger_3"},
       {clip, "anm_rachelsroom_drop_hangers"}, {open, "gzz_rachelsroom_concerthalldoor"}},
      {{remark, "bbt_rachelsroom_fall_hanger"}}}}},
  .places = {
    {"table", {
      {"get_safespinner", {{gone, "spr_rachelsroom_zz_table_safespinner"}}},
      {"get_lamp"},
      {"get_ruler", {{gone, "spr_rachelsroom_zz_table_ruler"}}},
      {"get_stitchcutter", {{gone, "spr_rachelsroom_zz_table_stitchcutter"}}},
      {"get_collect2_item_3", {{gone, "spr_rachelsroom_zz_table_3puzzle"}}},
      {"use_glove",
        {{feedback, "vid_table_bulb_qz"}, {fade, "anm_table_fon_2"}, {clip, "vid_table_glove"},
         {gone, "anm_table_fon_2 vid_table_glove anm_rachelsroom_zz_table_add_lamp "
                "spr_rachelsroom_zz_table_figurine_1"},
         {show, "spr_table_lamp_endframe spr_table_ruler spr_rachelsroom_zz_table_ruler "
                "spr_rachelsroom_zz_table_figurine_2"},
         {open, "get_lamp get_ruler"}},
        {{take, "get_lamp"}}},
      {"use_ancientfigurine",
        {{feedback, "anm_table_qz_figurine"}, {clip, "anm_table_use_figurine"},
         {open, "anm_table_use_figurine get_stitchcutter"}, {gone, "spr_rachelsroom_zz_table_figurine_2"},
         {show, "spr_rachelsroom_zz_table_figurine_3 spr_rachelsroom_zz_table_stitchcutter"}}}}},

    {"safe", {
      {"use_safespinner",
        {{feedback, "anm_safe_qz vid_safe_qz"}, {clip, "vid_safe_safespinner"},
         {gone, "vid_safe_safespinner spr_rachelsroom_zz_safe_door_closed"},
         {show, "spr_rachelsroom_zz_safe_door_open"}, {open, "gho_rachelsroom_rachelssecret"}}}}},

    {"hanger", {
      {"get_glove", {{gone, "spr_rachelsroom_glove"}}},
      {"get_balletdancerfigurine", {{gone, "spr_rachelsroom_zz_hanger_dancer"}}},
      {"get_brokenflashlight", {{gone, "spr_rachelsroom_flashlight"}}},
      {"get_modelingclay", {{gone, "spr_rachelsroom_clay"}}},
      {"use_stitchcutter",
        {{feedback, "anm_hanger_pocket_qz"}, {clip, "anm_hanger_pocket"}, {open, "get_modelingclay"},
         {gone, "spr_rachelsroom_pocket"}, {show, "spr_rachelsroom_clay"}}},
      {"use_umbrellabutton",
        {{feedback, "anm_hanger_umbrella_qz"}, {resting, "anm_hanger_umbrella_static"},
         {clip, "anm_hanger_umbrella_botton"},
         {appear, "obj_hanger_umbrella_open"}, {fade, "anm_hanger_umbrella_botton"}, {wait},
         {gone, "anm_hanger_umbrella_botton anm_rachelsroom_zz_hanger_3"}, {show, "anm_rachelsroom_zz_hanger_2"},
         {open, "get_glove get_brokenflashlight"}}}}},

    {"box", {
      {"get_goldenpendant", {{gone, "spr_rachelsroom_zz_box_goldenpendant"}}},
      {"get_weddingrings", {{gone, "spr_rachelsroom_zz_box_ring"}}},
      {"use_spring",
        {{needs, "clk_spring"}, {early, "bbt_box_old_spring"},
         {feedback, "anm_box_qz_spring"}, {clip, "anm_box_use_spring"},
         {show, "spr_rachelsroom_zz_box_spring_2"}}},
      {"use_balletdancerfigurine",
        {{feedback, "anm_box_qz_figurine"}, {clip, "anm_box_use_figurine"},
         {show, "spr_rachelsroom_zz_box_figurine"}}},
      {"use_spring use_balletdancerfigurine",
        {{sound, "level1/sfx/aud_open_box_rachelroom"}, {clip, "anm_box_ope"}, {gone, "anm_box_ope"},
         {last, "anm_box_an"}, {show, "spr_rachelsroom_zz_box_cap"},
         {open, "anm_box_an get_goldenpendant get_weddingrings"}},
        {{remark, "bbt_box_ring"}}},
      {.name = "clk_spring", .steps =
        {{clip, "anm_box_spring"}, {gone, "anm_box_spring spr_rachelsroom_zz_box_spring_1"}, {open, "use_spring"}},
        .sound = "clk_spring"}}},

    {"concerthalldoor", {
      {"use_diamond",
        {{feedback, "anm_concerthalldoor_door_qz"}, {clip, "anm_concerthalldoor_door"},
         {gone, "spr_rachelsroom_zz_concerthalldoor_door_closed"},
         {show, "spr_rachelsroom_zz_concerthalldoor_door_open"}, {open, "grm_rachelsroom_concerthall"}}}}}},
  .expedition = "obj_rachelsroom_dress"};
// clang-format on

}  // namespace

Module rm_rachelsroom() { return module_of(RACHELSROOM); }
