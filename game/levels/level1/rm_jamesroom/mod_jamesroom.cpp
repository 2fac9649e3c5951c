// Room 12, where Valentine appears to James. A photograph opens the doorway that has been walled up.
#include "content/location.h"
#include "content/search.h"
#include "levels/level1/rm_jamesroom/labyrinth.h"

using namespace content;

namespace {

// clang-format off
constexpr Search CABINET = {
  .tasks = {{"bow"}, {"butterfly"}, {"cane"}, {"shoe"}, {"stone"}, {"napkin"}},
  .pictures = "assets/levels/level1/rm_jamesroom/zz_cabinet/task/task_", .away = -435, .out = -259,
  .twins = "_mini _afar"};
// clang-format on

void push_lid_aside() { motion::Move("vid_drawerchest_screwdriver", {268, 71}, .3, {}, 3); }

// ---- The photograph is held against the wall, where it was let go, and becomes what it shows.

constexpr char HELD_PHOTO[] = "spr_jamesroom_az_basement_photo";

void fit_photo() {
  motion::Move(HELD_PHOTO, {561, 354}, .3, {}, 3);
  scene::animate(HELD_PHOTO, scene::Channel::OPACITY, {{0, 0, .8}, {.5, 0, .8}, {.8, 0, 0}});
}

bool use_photo(Operation common_use) {
  const scene::Point at = scene::position_in("obj_photo_big", "rm_jamesroom");
  scene::set(HELD_PHOTO, {.x = at.x, .y = at.y});
  if (common_use()) return true;
  scene::set("obj_photo_inv", {.opacity = 1});
  scene::set("obj_photo_big", {.opacity = 0});
  return false;
}

// clang-format off
constexpr Location JAMESROOM = {
  .level = "level1",
  .view = {"jamesroom", {
    {"opn_jamesroom", {}, {{remark, "bbt_jamesroom_opn"}}},
    {"get_collect_item_3"},
    {"use_photo",
      {{feedback_remark, "-"}, {feedback_sound, "-"},  // the wall doesn't answer
       {run, fit_photo}, {wait, .8}, {gone, "obj_jamesroom_bbt_arch"},
       {clip, "anm_jamesroom_az_basement_door_photo_mmg"},
       {gone, "anm_jamesroom_az_basement_door_photo_mmg spr_jamesroom_az_basement_photo"}}},
    {"win_jamesroom",
      {{needs, "use_photo"},
       {fade, {"obj_jamesroom_az_basement_mmg", .8}},
       {clip, "anm_jamesroom_az_basement_mmg_victory"},
       {gone, "obj_jamesroom_az_basement_mmg obj_jamesroom_az_basement_mmg_anim"}}},
    {"see_jamesroom_appearance_valentine",
      {{needs, "get_eyeamulet"},
       {clip, "anm_jamesroom_valentine_appearance"},
       {gone, "anm_jamesroom_valentine_appearance"}, {show, "anm_jamesroom_valentine_static"}}},
    {"dlg_jamesroom_valentine_1", {{needs, "see_jamesroom_appearance_valentine"}}, {},
      {.away = "anm_jamesroom_valentine_static",
       .speakers = "valentine james valentine james valentine james james valentine"}},
    {"see_jamesroom_disappearance_valentine",
      {{needs, "dlg_jamesroom_valentine_1"},
       {gone, "anm_jamesroom_valentine_static"}, {clip, "anm_jamesroom_valentine_disappearance"},
       {gone, "anm_jamesroom_valentine_disappearance"}},
      {{remark, "bbt_jamesroom_disappearance_valentine"}}},
    {"see_jamesroom_that_place",
      {{needs, "win_jamesroom"},
       {gone, "anm_jamesroom_az_basement_door_statiks"}, {clip, "anm_jamesroom_az_basement_anmims_that_place_door"},
       {gone, "anm_jamesroom_az_basement_anmims_that_place_door"},
       {show, "anm_jamesroom_az_basement_statiks_door_open"},
       {open, "grm_jamesroom_cellar"}},
      {{remark, "bbt_jamesroom_that_place"}}}}, &LABYRINTH},
  .places = {
    {"drawerchest", {
      {"get_lockwheel", {{gone, "spr_jamesroom_zz_drawerchest_lockwheel"}}},
      {"get_cabinethandle1", {{gone, "spr_jamesroom_zz_drawerchest_handle1"}}},
      {"get_cabinethandle2", {{gone, "spr_jamesroom_zz_drawerchest_handle2"}}},
      {"get_spring", {{gone, "spr_jamesroom_zz_drawerchest_spring"}}},
      {"use_keyscrewdriver",
        {{feedback, "vid_drawerchest_bolt_qz"},
         {clip, "vid_drawerchest_screwdriver"}, {run, push_lid_aside}, {wait},
         {open, "get_cabinethandle2 get_spring"},
         {gone, "vid_drawerchest_screwdriver spr_jamesroom_zz_drawerchest_cap"}}}}},

    {"suitcase", {
      {"get_eyeamulet", {{gone, "spr_suitcase_eyeamulet_small spr_jamesroom_zz_suitcase_eyeamulet"}}},
      {"get_keyscrewdriver", {{gone, "spr_jamesroom_zz_suitcase_keyscrewdriver"}}},
      {"use_lockwheel",
        {{feedback_stays, "anm_suitcase_qz__lockwheel"}, {clip, "anm_suitcase_use_lockwheel"},
         {show, "spr_jamesroom_zz_suitcase_lockwheel"}}},
      {"use_note",
        {{feedback_stays, "anm_suitcase_qz_note"}, {clip, "anm_suitcase_use_note"},
         {show, "spr_jamesroom_zz_suitcase_note"}}},
      {"use_lockwheel use_note",
        {{gone, "anm_suitcase_qz_note anm_suitcase_qz__lockwheel anm_suitcase_use_note anm_suitcase_use_lockwheel"},
         {sound, "level1/sfx/aud_case_open_jamesroom"}, {clip, "anm_suitcase_use_open"},
         {open, "get_keyscrewdriver use_doily"}, {show, "spr_jamesroom_zz_suitcase_open"}},
        {{remark, "bbt_suitcase_bottle"}}},
      {"use_doily",
        {{needs, "get_keyscrewdriver"}, {feedback, "anm_suitcase_qz_napkin"},
         {gone, "anm_suitcase_patch"}, {clip, "anm_suitcase_use_napkin"},
         {open, "get_eyeamulet"}, {show, "gfx_suitcase_eyeamulet"},
         {gone, "spr_jamesroom_zz_suitcase_debris_1"}, {show, "spr_jamesroom_zz_suitcase_debris_2"}}}}},

    {"cabinet", {
      {"use_cabinethandle1",
        {{feedback, "anm_cabinet_handle1_qz"}, {clip, "anm_cabinet_handle1"},
         {show, "spr_jamesroom_zz_cabinet_handle1"}}},
      {"use_cabinethandle2",
        {{feedback, "anm_cabinet_handle2_qz"}, {clip, "anm_cabinet_handle2"},
         {show, "spr_jamesroom_zz_cabinet_handle2"}}},
      {"use_cabinethandle1 use_cabinethandle2",
        {{gone, "anm_cabinet_handle1 anm_cabinet_handle2"},
         {sound, "level1/sfx/aud_cupboard_open_jamesroom"}, {clip, "anm_cabinet_open"}, {open, "obj_cabinet_ho"},
         {show, "spr_jamesroom_zz_cabinet_door_open1 spr_jamesroom_zz_cabinet_door_open2"},
         {gone, "spr_jamesroom_zz_cabinet_door_closed1 spr_jamesroom_zz_cabinet_door_closed2"}}},
      {"win_cabinet",
        {{needs, "use_cabinethandle1 use_cabinethandle2"}, {gone, "obj_cabinet_ho spr_jamesroom_zz_cabinet_ho"}},
        {{take, "get_doily"}}},
      {"get_doily"}}, &CABINET}}};
// clang-format on

}  // namespace

Module rm_jamesroom() {
  Module m = module_of(JAMESROOM);
  enlarge(m, "get_eyeamulet", "spr_suitcase_eyeamulet_small", "spr_suitcase_eyeamulet", "level1/sfx/aud_clk_eyeamulet",
          "bbt_suitcase_eyeamulet");
  m["use_photo"] = [common_use = m["use_photo"]] { return use_photo(common_use); };
  m["Skip"].then(roll_ball);
  return m;
}
