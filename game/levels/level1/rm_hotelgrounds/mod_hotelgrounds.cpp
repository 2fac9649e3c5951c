// The hotel's grounds. Here the story begins with an eclipse, and chapter 1 ends at the door of the chapel.
#include "content/location.h"
#include "levels/level1/rm_hotelgrounds/figures.h"

using namespace content;

namespace {

// ---- The eclipse, and what follows it

constexpr Shot TO_THE_SUN[] = {{.4}, {1, 1.6, 95, 0}, {3.6, 1.6, 95, 0}, {4}};
constexpr Shot TO_THE_DOOR[] = {{.4, 1.7, -331, -188}, {3.6, 1.7, -331, -188}, {4}};

void opacity(const std::string& object, double from, double begin, double end) {
  scene::animate(object, scene::Channel::OPACITY, {{0, 0, from}, {begin, 0, from}, {end, 0, 1 - from}});
}

void darken() {
  for (const char* dark : {"obj_hotelgrounds_anim_dark", "anm_hotelgrounds_jessica_stand_eclipse"})
    opacity(dark, 0, 2, 3.3);
  for (const char* light : {"obj_hotelgrounds_anim_light", "anm_hotelgrounds_jessica_stand_light"})
    opacity(light, 1, 3.3, 3.5);
}

// ---- What is explained, and when

// clang-format off
constexpr Steps NOT_ANSWERED = {                         // the player left at the first question
  {when, "see_intro_1", {{unless, "dlg_hotelgrounds_hepin_1", {{tutorial, "tutorial_page_1"}}}}}};
constexpr Steps PLAYER_ENTERS = {
  {unless, "dlg_hotelgrounds_hepin_1", {{tutorial, "tutorial_page_101"}}},
  {when, "see_hotelgrounds_door_and_cast", {{unless, "use_antrepellent", {{tutorial, "tutorial_page_2"}}}}},
  {when, "get_secateurs", {{unless, "use_secateurs", {{tutorial, "tutorial_page_4"}}}}},
  {when, "get_ringhandle", {{unless, "use_ringhandle", {{tutorial, "tutorial_page_7"}}}}},
  {when, "use_ringhandle", {{unless, "opn_lobby", {{tutorial, "tutorial_page_51"}}}}}};

constexpr Location GROUNDS = {
  .level = "level1",
  .view = {"hotelgrounds", {
    {"see_intro_1",
      {{movie, "vid_hotelgrounds_intro level1/voc/aud_see_intro_1_voc level1/sfx/aud_see_intro_1"}},
      {{goal, "lvl1_task_1"}, {tutorial, "tutorial_page_1"}, {remark, "bbt_hotelgrounds_opn"}}},
    {"opn_hotelgrounds"},
    {"dlg_hotelgrounds_hepin_1", {{open, "gho_hotelgrounds_prediction"}}, {{go, "ho_prediction"}},
      {.away = "obj_hotelgrounds_pers",
       .speakers = "happin james jassica happin happin james happin happin jassica james",
       .portraits = true}},
    {"see_hotelgrounds_eclipse",
      {{needs, "win_prediction"},
       {appear, {"anm_hotelgrounds_eclipse", .2}}, {wait, .2},
       {camera, TO_THE_SUN}, {run, darken}, {clip, "anm_hotelgrounds_eclipse"},
       {picture, "spr_hotelgrounds_back assets/levels/level1/rm_hotelgrounds/back2"},
       {fade, {"anm_hotelgrounds_eclipse", .5}}, {wait, .5},
       {open, "gzz_hotelgrounds_bench gzz_hotelgrounds_maze gzz_hotelgrounds_hotelentrance gzz_hotelgrounds_chapeldoor "
              "dlg_hotelgrounds_jessica_hepin"},
       {show, "obj_hotelgrounds_anim_dark obj_hotelgrounds_patch_dark obj_hotelgrounds_patch2_dark "
              "anm_hotelgrounds_jessica_stand_eclipse obj_hotelgrounds_zz_bench_dark obj_hotelgrounds_zz_maze_dark "
              "obj_hotelgrounds_zz_hotelentrance_dark obj_hotelgrounds_zz_chapeldoor_dark"},
       {gone, "obj_hotelgrounds_anim_light obj_hotelgrounds_patch_light obj_hotelgrounds_patch2_light "
              "anm_hotelgrounds_jessica_stand_light obj_hotelgrounds_zz_bench_light obj_hotelgrounds_zz_maze_light "
              "obj_hotelgrounds_zz_hotelentrance_light obj_hotelgrounds_zz_chapeldoor_light "
              "anm_hotelgrounds_jessica_static_normal anm_hotelgrounds_eclipse"}},
      {{goal, "lvl1_task_2"}, {remark, "bbt_hotelgrounds_eclipse"}}},
    {"dlg_hotelgrounds_jessica_hepin", {{open, "get_antrepellent"}}, {{take, "get_antrepellent"}},
      {.away = "obj_hotelgrounds_pers", .speakers = "happin jassica james jassica happin happin happin happin",
       .portraits = true,
       .gesture = {{clip, "anm_hotelgrounds_jessica_hepin_arm_h"},
                   {loop, "anm_hotelgrounds_jessica_hepin_arm_h:up_happin__static"}}}},
    {"get_antrepellent"},
    {"see_hotelgrounds_door_and_cast",
      {{needs, "dlg_hotelgrounds_jessica_hepin"},
       {camera, TO_THE_DOOR},
       {clip, "anm_hotelgrounds_door_and_ghost"}, {gone, "anm_hotelgrounds_door_and_ghost spr_hotelentrance_door_open"},
       {hide, "spr_hotelgrounds_zz_hotelentrance_dark_door_open"},
       {show, "spr_hotelgrounds_zz_hotelentrance_dark_door_closed"}, {open, "use_ringhandle"}},
      {{remark, "bbt_hotelgrounds_door_and_cast"}, {tutorial, "tutorial_page_2"}}},
    {"dlg_hotelgrounds_hepin_2", {{needs, "get_bone"}, {open, "get_ringhandle"}}, {{take, "get_ringhandle"}},
      {.away = "anm_hotelgrounds_happin_static", .speakers = "happin",
       .portraits = true,
       .gesture = {{clip, "anm_hotelgrounds_hepin_2_arm"}, {loop, "anm_hotelgrounds_hepin_2_arm:up_static"}}}},
    {"get_ringhandle", {}, {{tutorial, "tutorial_page_7"}}},
    {"dlg_hotelgrounds_jessica_hepin_2",
      {{needs, "use_personalorganizer"},
       {gone, "anm_bench_diary anm_hotelgrounds_happin_static anm_hotelgrounds_jessica_static_eclipse"}}, {},
      {.away = "obj_hotelgrounds_pers", .speakers = "james jassica james happin james happin",
       .portraits = true}},
    {"see_hotelgrounds_jessica_and_hepin_leaving",
      {{needs, "dlg_hotelgrounds_jessica_hepin_2"},
       {hide, "anm_hotelgrounds_1st_left"}, {clip, "anm_hotelgrounds_happin_jassica_gone"},
       {gone, "anm_hotelgrounds_happin_jassica_gone"}, {show, "anm_hotelgrounds_1st_left"},
       {in, "rm_lobby", {{open, "use_roomkey"}, {gone, "obj_roomdoor_leave anm_roomdoor_qz_cl"}}}},
      {{goal, "lvl1_task_5"}}},
    {"see_outro_1",
      {{needs, "use_doorhandle use_screwdriver"},
       {movie, "vid_hotelgrounds_outro level1/voc/aud_see_outro_1_voc level1/sfx/aud_see_outro_1"}},
      {{go, "rm_demo"}}}}},

  .places = {
    {.name = "bench", .elements = {
      {"get_bag", {{gone, "spr_hotelgrounds_zz_bench_dark_bag"}},
        {{remark, "bbt_hotelentrance_bag"}, {tutorial, "tutorial_page_10"}}},
      {"get_secateurs", {{gone, "spr_hotelgrounds_zz_bench_dark_scissors"}}},
      {"get_hammer", {{gone, "spr_hotelgrounds_zz_bench_dark_hammer"}}},
      {"get_bone", {{gone, "spr_hotelgrounds_zz_bench_dark_bone"}}},
      {"get_pliers", {{gone, "spr_hotelgrounds_zz_bench_dark_pliers"}}},
      {"use_antrepellent",
        {{feedback, "anm_bench_antiinsect_qz"}, {resting, "anm_bench_ants"}, {clip, "anm_bench_antiinsect"},
         {open, "get_secateurs get_hammer spr_bench_note"}, {gone, "spr_hotelgrounds_zz_bench_dark_ants"},
         {show, "spr_hotelgrounds_zz_bench_note"}},
        {{tutorial, "tutorial_page_3"}}},
      {"use_statue",
        {{feedback_stays, "anm_bench_glue_statue_qz"}, {clip, "anm_bench_statue"},
         {show, "spr_hotelgrounds_zz_bench_head"}}},
      {"use_glue",
        {{unless, "use_statue", {{feedback_remark, "bbt_bench_use_statue"}}},  // there is nothing to glue yet
         {feedback_stays, "anm_bench_glue_statue_qz"}, {clip, "anm_bench_glue"}}},
      {"use_statue use_glue",
        {{hide, "anm_bench_statue anm_bench_glue anm_bench_glue_statue_qz"},
         {sound, "level1/sfx/aud_glueing_statue_hotelgrounds"}, {clip, "anm_bench_glue1"},
         {open, "get_bone get_pliers"}, {show, "spr_hotelgrounds_zz_bench_dark_statue"},
         {gone, "anm_bench_glue anm_bench_statue anm_bench_glue_statue_qz spr_hotelgrounds_zz_bench_dark_cap"}}},
      {"use_personalorganizer",
        {{needs, "get_hacksaw"}, {feedback, "anm_bench_diary_qz"}, {resting, "anm_bench_jessica"},
         {clip, "anm_bench_diary"}},
        {{run, common::CloseSubRoom}}}},
      .stays = true,
      .opened = {
        {unless, "use_antrepellent", {{when, "get_antrepellent", {{tutorial, "tutorial_page_5"}}}}},
        {when, "use_antrepellent",
          {{unless, "get_secateurs", {{unless, "get_hammer", {{tutorial, "tutorial_page_3"}}}}}}}},
      .closed = {{when, "get_secateurs", {{unless, "use_secateurs", {{tutorial, "tutorial_page_4"}}}}}}},

    {"maze", {
      {"get_chisel", {{open, "use_herbicide"}, {gone, "spr_hotelgrounds_zz_maze_chisel"}}},
      {"get_doorhandle", {{gone, "spr_hotelgrounds_zz_maze_dark_handle"}}},
      {"get_collect2_item_1", {{gone, "spr_hotelgrounds_zz_maze_1puzzle"}}},
      {"use_secateurs",
        {{feedback, "anm_maze_branches_qz"}, {clip, "anm_maze_branches_cut"},
         {open, "get_chisel"}, {gone, "spr_hotelgrounds_zz_maze_dark_branches"},
         {show, "spr_hotelgrounds_zz_maze_chisel"}}},
      {"use_herbicide",
        {{needs, "get_chisel"}, {feedback, "anm_maze_weed_qz"}, {clip, "anm_maze_herbicide"},
         {open, "use_bone"}, {show, "anm_maze_ground_qz"},
         {gone, "anm_maze_herbicide spr_hotelgrounds_zz_maze_dark_weed"}}},
      {"use_bone",
        {{needs, "use_herbicide"}, {feedback, "anm_maze_ground_qz"}, {clip, "anm_maze_bone_appl"},
         {open, "use_scarf"}, {show, "anm_maze_handle_qz"},
         {gone, "anm_maze_bone_appl spr_hotelgrounds_zz_maze_dark_ground"}}},
      {"use_scarf",
        {{needs, "use_bone"}, {feedback, "anm_maze_handle_qz"}, {clip, "anm_maze_scarf"},
         {open, "get_doorhandle"}, {gone, "anm_maze_scarf"}},
        {{take, "get_doorhandle"}}}}},

    {"hotelentrance", {
      {"use_hammer",
        {{feedback_stays, "anm_hotelentrance_qz_hammer_chisel"}, {clip, "anm_hotelentrance_hammer"}}},
      {"use_chisel",
        {{feedback_stays, "anm_hotelentrance_qz_hammer_chisel"}, {clip, "anm_hotelentrance_chisel"}}},
      {"use_hammer use_chisel",
        {{show, "obj_hotelentrance_not_crop"}, {open, "obj_hotelentrance_not_crop"}, {shut, "obj_hotelentrance_use"},
         {gone, "spr_hotelgrounds_zz_hotelentrance_dark_cube"}}},
      {"win_hotelentrance",
        {{needs, "use_hammer use_chisel"},
         {fade, "obj_hotelentrance_mmg_button_5_1 obj_hotelentrance_mmg_button_5_2 "
                "obj_hotelentrance_mmg_button_6_1 obj_hotelentrance_mmg_button_6_2"}, {wait},
         {sound, "level1/sfx/aud_win_mg_statue"},
         {clip, "anm_hotelentrance_mmg_above_frame anm_hotelentrance_mmg_under_frame"},
         {gone, "anm_hotelentrance_mmg_above_frame anm_hotelentrance_mmg_under_frame obj_hotelentrance_mmg_button"},
         {show, "spr_hotelentrance_statue spr_hotelgrounds_zz_hotelentrance_dark_statue"}, {open, "get_statue"}}},
      {"get_statue",
        {{gone, "obj_hotelentrance_not_crop anm_hotelentrance_hammer anm_hotelentrance_chisel "
                "anm_hotelentrance_qz_hammer_chisel spr_hotelgrounds_zz_hotelentrance_dark_statue"},
         {open, "obj_hotelentrance_use"}}},
      {"use_ringhandle",
        {{feedback, "anm_hotelentrance_handle_ring_qz1"}, {clip, "anm_hotelentrance_handle_ring"},
         {open, "grm_hotelgrounds_lobby"}, {show, "spr_hotelgrounds_zz_hotelentrance_dark_door_open"},
         {hide, "spr_hotelgrounds_zz_hotelentrance_dark_door_closed"}},
        {{tutorial, "tutorial_page_51"}}}}, &FIGURES},

    {"chapeldoor", {
      {"get_glue", {{gone, "spr_hotelgrounds_zz_chapeldoor_glue"}}},
      {"get_birdamulet", {{gone, "spr_hotelgrounds_zz_chapeldoor_dark_amulet"}}},
      {"get_candle",
        {{flight, "assets/levels/level1/rm_hotelgrounds/zz_chapeldoor/inv/inv_candle"},
         {gone, "anm_chapeldoor_light_candle anm_chapeldoor_statics_candle "
                "spr_hotelgrounds_zz_chapeldoor_dark_candle spr_hotelgrounds_zz_chapeldoor_dark_add"}}},
      {"use_hacksaw",
        {{feedback, "anm_chapeldoor_hacksaw_qz"}, {hide, "spr_chapeldoor_candle"},
         {show, "anm_chapeldoor_hacksaw_candle_patch"}, {clip, "anm_chapeldoor_hacksaw_candle anm_chapeldoor_hacksaw"},
         {open, "get_birdamulet get_candle"},
         {show, "spr_chapeldoor_birdamulet spr_chapeldoor_candle anm_chapeldoor_statics_candle"},
         {gone, "anm_chapeldoor_hacksaw anm_chapeldoor_hacksaw_candle spr_hotelgrounds_zz_chapeldoor_dark_bars"}}},
      {"use_doorhandle",
        {{feedback_stays, "anm_chapeldoor_handle_qz"}, {clip, "vid_chapeldoor_handle"},
         {open, "use_screwdriver"}, {show, "vid_chapeldoor_screw_qz"}, {gone, "vid_chapeldoor_handle"},
         {show, "spr_hotelgrounds_zz_chapeldoor_handle"}}},
      {"use_screwdriver",
        {{needs, "use_doorhandle"}, {feedback, "vid_chapeldoor_screw_qz"}, {clip, "vid_chapeldoor_screwdriver"},
         {gone, "anm_chapeldoor_handle_qz vid_chapeldoor_screwdriver"}, {clip, "anm_chapeldoor_door"},
         {show, "spr_hotelgrounds_zz_chapeldoor_dark_open"}, {gone, "spr_hotelgrounds_zz_chapeldoor_dark_closed"}}}}}},
  .intro = "see_intro_1",
  .expedition = "gzz_hotelgrounds_bench obj_maze_bbt_arch obj_hotelgrounds_bbt_after_trap"};
// clang-format on

}  // namespace

Module rm_hotelgrounds() {
  Module m = module_of(GROUNDS);
  note(m, "", "spr_bench_note", "spr_bench_note_big", "bench_Close");
  m["Open"].then([] { play(cmn::IsEventStart("see_tutorial") ? PLAYER_ENTERS : NOT_ANSWERED); });
  m["Check"].then([] {
    for (const Steps* steps : {&PLAYER_ENTERS, &NOT_ANSWERED}) check(*steps, "rm_hotelgrounds");
  });
  m["win_hotelentrance_beg"].then([] { common_impl::TutorialShow("tutorial_page_8"); });
  return m;
}
