// The concert hall: Valentine has to tell the truth, the lights go out, and the only way on is the emergency exit.
#include "content/location.h"
#include "content/search.h"
using namespace content;

namespace {

// clang-format off
constexpr Search PROMPTBOX = {  // eight tiny things, found through the magnifier
  .tasks = {{"ho_promptbox1_1"}, {"ho_promptbox2_1"}, {"ho_promptbox3_1"}, {"ho_promptbox4_1"},
            {"ho_promptbox5_1"}, {"ho_promptbox6_1"}, {"ho_promptbox7_1"}, {"ho_promptbox8_1"}},
  .reward = "blade", .twins = "_0", .follower = "obj_promptbox_magnifier", .enlarged = "spr_promptbox_bigback"};

constexpr Location CONCERTHALL = {
  .level = "level1",
  .view = {.name = "concerthall", .elements = {
    {"opn_concerthall", {{leave, "hotelgrounds lobby jamesroom rachelsroom"}}, {{remark, "bbt_concerthall_opn"}}},
    {"see_concerthall_ghosts",
      {{needs, "get_switch get_screwdriver"},
       {clip, "anm_concerthall_anims_ghosts"}, {gone, "anm_concerthall_anims_ghosts"},
       {show, "anm_concerthall_anims_ghosts_statik anm_concerthall_anims_ghosts_statik_1"},
       {open, "use_stoneoftruth"}},
      {{goal, "lvl1_task_8"}, {remark, "bbt_concerthall_ghosts"}}},
    {"use_stoneoftruth",
      {{needs, "see_concerthall_ghosts"}, {early, "bbt_concerthall_nobody"},
       {feedback_stays, "anm_concerthall_az_valentine_qz"}, {resting, "anm_concerthall_anims_ghosts_statik"},
       {hide, "anm_concerthall_anims_ghosts_statik"}, {clip, "anm_concerthall_az_valentine"},
       {gone, "anm_concerthall_az_valentine anm_concerthall_az_valentine_qz"},
       {show, "anm_concerthall_anims_ghosts_statik"}}},
    {"dlg_concerthall_valentine_2",
      {{needs, "use_stoneoftruth"}, {show, "anm_concerthall_truth"}, {open, "gho_concerthall_truth"}}, {},
      {.away = "anm_concerthall_anims_ghosts_statik", .speakers = "james valentine valentine valentine"}},
    {"see_concerthall_light_out",
      {{needs, "win_truth"},
       {hide, "anm_concerthall_2_plan_add anm_concerthall_anims_ghosts_statik anm_concerthall_anims_ghosts_statik_1"},
       {fade, {"spr_concerthall_zz_grandpiano_cap_3_add spr_concerthall_zz_grandpiano_cap_2_add "
                "spr_concerthall_zz_grandpiano_cap_1_add anm_concerthall_1_plan_add", 2}},
       {clip, "anm_concerthall_lights_go_out"},
       {gone, "anm_concerthall_lights_go_out anm_concerthall_2_plan_add anm_concerthall_1_plan_add "
              "spr_concerthall_zz_grandpiano_cap_3_add spr_concerthall_zz_grandpiano_cap_2_add "
              "spr_concerthall_zz_grandpiano_cap_1_add anm_concerthall_anims_ghosts_statik anm_concerthall_truth"},
       {show, "anm_concerthall_statiks anm_concerthall_anims_ghosts_statik_1"},
       {open, "use_chain"}},
      {{goal, "lvl1_task_9"}, {remark, "bbt_concerthall_light_out"}}},
    {"use_chain",
      {{feedback, "anm_concerthall_az_qz"}, {resting, "anm_concerthall_az_statiks_1"},
       {hide, "anm_concerthall_az_statiks"}, {clip, "anm_concerthall_az_light"},
       {gone, "anm_concerthall_az_statiks anm_concerthall_az_light"}, {show, "anm_concerthall_az_light_statiks"},
       {open, "gzz_concerthall_lamp"}}},
    {"see_concerthall_angry_ghosts",
      {{needs, "win_promptbox get_herbicide"},
       {hide, "anm_concerthall_statiks anm_concerthall_anims_ghosts_statik_1"},
       {clip, "anm_concerthall_anims_angry_ghosts"}, {clip, "anm_concerthall_zz_emergencyexit_on"},
       {gone, "anm_concerthall_anims_angry_ghosts anm_concerthall_statiks anm_concerthall_anims_ghosts_statik_1 "
              "anm_concerthall_zz_emergencyexit_on"},
       {show, "anm_concerthall_zz_emergencyexit_fon"}, {open, "gzz_concerthall_emergencyexit"},
       {gone, "obj_concerthall_bbt_emergencyexit"}},
      {{remark, "bbt_concerthall_angry_ghosts"}}}},
    .looks = {{"obj_concerthall_exit",  // once Valentine has spoken, James knows that there must be another way out
      {{unless, "see_cellar_angry_ghosts", {{remark, "bbt_concerthall_exit_map"}}},
       {when, "see_cellar_angry_ghosts", {{unless, "dlg_concerthall_valentine_2", {{remark, "bbt_concerthall_exit"}}}}},
       {when, "dlg_concerthall_valentine_2", {{remark, "bbt_concerthall_exit2"}}}}}}},
  .places = {
    {"promptbox", {
      {"get_prop", {{gone, "spr_concerthall_zz_promptbox_prop"}}},
      {"get_herbicide", {{gone, "spr_promptbox_big_herbicid spr_concerthall_zz_promptbox_herbicid"}}},
      {"win_promptbox", {{needs, "use_magnifier"}, {gone, "spr_concerthall_zz_promptbox_ho"}}},
      {"use_flashlight_2",
        {{feedback, "anm_promptbox_flashlight_qz"}, {resting, "anm_promptbox_shadow_static"},
         {clip, "anm_promptbox_flashlight"},
         {open, "get_prop get_herbicide use_magnifier"},
         {show, "spr_concerthall_zz_promptbox_light_add spr_concerthall_zz_promptbox_flashlight"},
         {gone, "spr_concerthall_zz_promptbox_shadow"}}},
      {.name = "use_magnifier",
       .steps = {{feedback, "anm_promptbox_lens_qz"}, {open, "obj_promptbox_ho"}, {show, "obj_promptbox_magnifier"}},
       .sound = "-"}}, &PROMPTBOX},

    {"grandpiano", {
      {"get_switch", {{gone, "spr_concerthall_zz_grandpiano_switch"}}},
      {"get_screwdriver", {{gone, "spr_concerthall_zz_grandpiano_screwdriver"}}},
      {"get_collect2_item_5", {{gone, "spr_concerthall_zz_grandpiano_5puzzle"}}},
      {"use_modelingclay",
        {{needs, "use_prop"}, {feedback, "anm_grandpiano_qz_modelingclay"}, {clip, "anm_grandpiano_use_modelingclay"},
         {open, "get_switch get_screwdriver anm_grandpiano_use_modelingclay"},
         {show, "spr_concerthall_zz_grandpiano_cap_3"}, {gone, "spr_concerthall_zz_grandpiano_cap_2"}}},
      {"use_prop",
        {{feedback, "anm_grandpiano_qz_prop"}, {clip, "anm_grandpiano_use_prop"}, {open, "use_modelingclay"},
         {show, "anm_grandpiano_qz_modelingclay spr_concerthall_zz_grandpiano_cap_2"},
         {gone, "anm_grandpiano_use_prop spr_concerthall_zz_grandpiano_cap_1"}}}}},

    {"lamp", {
      {"get_magnifier",
        {{gone, "anm_lamp_fon_2 anm_concerthall_az_light_statiks_2"}, {show, "anm_concerthall_az_light_statiks_3"}}},
      {"use_switch",
        {{needs, "use_chain"}, {early, "bbt_concerthall_use_chain"},
         {feedback, "anm_lamp_qz_r"}, {clip, "anm_lamp_use_r"}, {open, "get_magnifier"},
         {show, "anm_concerthall_az_light_statiks_2"}, {gone, "anm_concerthall_az_light_statiks"}}}}},

    {"emergencyexit", {
      {"get_scarf",
        {{gone, "spr_emergencyexit_patch_scarf spr_concerthall_zz_emergencyexit_scarf"}, {open, "use_blade"}}},
      {"use_blade",
        {{needs, "get_scarf see_concerthall_angry_ghosts"},
         {unless, "see_concerthall_angry_ghosts", {{early, "bbt_early_step"}}},
         {feedback, "anm_emergencyexit_qz_blade"},
         {clip, "anm_emergencyexit_use_blade"}, {leave, "concerthall"},
         {show, "spr_concerthall_zz_emergencyexit_open_door"}, {gone, "spr_concerthall_zz_emergencyexit_strap"}},
        {{go, "mg_avoidtrap"}}}}}},
  .expedition = "obj_concerthall_exit obj_concerthall_bbt_emergencyexit obj_grandpiano_piano"};
// clang-format on

}  // namespace

Module rm_concerthall() { return module_of(CONCERTHALL); }
