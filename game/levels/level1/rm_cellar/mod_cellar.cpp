// The cellar. Steam keeps James from the workbench, and so from the stone of truth, until he has mended the boiler.
#include "content/location.h"
#include "levels/level1/rm_cellar/workbench.h"

using namespace content;

namespace {

// The heating system hisses until the manometer and the pipe part are both in, in either order. Whoever has put in one
// and comes back hears it no more, but a load finds him still there.
constexpr Names STEAM = "level1/env/aud_steam_loop_rm_cellar";
bool untouched() { return !cmn::IsEventDone("use_manometer") && !cmn::IsEventDone("use_pipepart"); }
Value& is_heard() { return common_impl::Record("opn_cellar").extra["steam"]; }
void start_steam() {
  is_heard() = untouched() || (is_heard().truth() && !done("use_manometer use_pipepart"));
  if (is_heard().truth()) common_impl::PlayAudio("env", STEAM, {.loop = true});
}
void stop_steam() {
  if (common::GetCurrentRoom() != "rm_cellar") is_heard() = false;  // else he only looks elsewhere
  if (untouched()) common_impl::StopAudio("env", STEAM, .2);
}

// clang-format off
constexpr Steps PIPE_CLOSES = {
  {sound_off, STEAM}, {sound, "level1/sfx/aud_use_pipepart_cellar"},
  {fade, "anm_heatingsystem_f_pipe"},
  {fade, {"anm_heatingsystem_fon_3 anm_heatingsystem_fon_1", .9}}};
// clang-format on

void put_paper_aside() { scene::set("obj_workbench_paper_1", {.x = 82, .y = -187, .depth = 0}); }

// Until the boiler is mended nobody gets to the workbench.
constexpr Step IN_THE_STEAM = {early, "bbt_cellar_steam"};

// clang-format off
constexpr Location CELLAR = {
  .level = "level1",
  .view = {"cellar", {
    {"opn_cellar", {}, {{remark, "bbt_cellar_opn"}}},
    {"see_cellar_angry_ghosts",
      {{needs, "get_stoneoftruth"},
       {movie, "vid_cellar_angry_ghosts level1/sfx/aud_cellar_angry_ghosts"},
       {leave, "cellar"},
       {in, "rm_jamesroom", {{gone, "grm_jamesroom_cellar obj_jamesroom_az_basement_door"}}}},
      {{goal, "lvl1_task_7"}, {remark, "bbt_cellar_angry_ghosts"}, {go, "rm_jamesroom"}}}}},
  .places = {
    {"niche", {
      {"get_umbrellabutton", {{gone, "spr_cellar_zz_niche_botton"}}},
      {"get_broomamulet", {{gone, "spr_cellar_zz_niche_amulet_broom"}}},
      {"get_hairpin", {{gone, "spr_cellar_zz_niche_hairgrip"}}},
      {"get_manometer", {{gone, "spr_cellar_zz_niche_manometer"}}},
      {"get_collect2_item_4", {{gone, "spr_cellar_zz_niche_4puzzle"}}},
      {"use_hook",
        {{feedback, "anm_niche_qz_botton"}, {clip, "anm_niche_use_botton"},
         {open, "get_umbrellabutton get_hairpin anm_niche_use_botton"},
         {show, "spr_cellar_zz_niche_hairgrip spr_cellar_zz_niche_botton"}}},
      {"use_flashlight",
        {{feedback, "anm_niche_qz_lamp"}, {clip, "anm_niche_use_lamp"},
         {open, "get_manometer anm_niche_use_lamp"}, {show, "spr_cellar_zz_niche_manometer"}}}}},

    {"householdcabinet", {
      {"get_brush", {{gone, "spr_cellar_zz_householdcabinet_brush"}}},
      {"get_peel", {{gone, "spr_cellar_zz_householdcabinet_skin"}}},
      {"get_pipepart", {{gone, "spr_cellar_zz_householdcabinet_pipe"}}},
      {"get_battery", {{gone, "spr_cellar_zz_householdcabinet_battery"}}},
      {"use_ruler",
        {{feedback, "anm_householdcabinet_qz_ruler"}, {clip, "anm_householdcabinet_use_ruler"},
         {open, "get_pipepart use_broomamulet"},
         {show, "spr_cellar_zz_householdcabinet_2cap_2"}, {gone, "spr_cellar_zz_householdcabinet_2cap_1"}}},
      {"use_broomamulet",
        {{needs, "use_ruler"}, {feedback, "anm_householdcabinet_qz_amulet"},
         {clip, "anm_householdcabinet_use_amulet"},
         {open, "get_battery"},
         {show, "spr_cellar_zz_householdcabinet_3cap_2"}, {gone, "spr_cellar_zz_householdcabinet_3cap_1"}}},
      {"use_hairpin",
        {{feedback, "anm_householdcabinet_qz_hairgrip"}, {clip, "anm_householdcabinet_use_hairgrip"},
         {open, "get_brush get_peel"},
         {show, "spr_cellar_zz_householdcabinet_1cap_2"}, {gone, "spr_cellar_zz_householdcabinet_1cap_1"}}}}},

    {"heatingsystem", {
      {"get_woodcutter", {{gone, "spr_cellar_zz_heatingsystem_chisel"}}},
      {"get_woodpiece", {{gone, "spr_cellar_zz_heatingsystem_timber"}}},
      {"use_manometer",
        {{feedback_stays, "anm_heatingsystem_qz_gauge"}, {clip, "anm_heatingsystem_use_gauge"},
         {gone, "anm_heatingsystem_use_gauge anm_heatingsystem_qz_gauge"}, {fade, "anm_heatingsystem_fon_2"},
         {clip, "anm_heatingsystem_gauge"},
         {when, "use_pipepart", PIPE_CLOSES},
         {when, "use_pipepart", {{hide, "anm_heatingsystem_pipe_fl"}, {clip, "anm_heatingsystem_pipe_u"}}},
         {gone, "anm_heatingsystem_gauge obj_heatingsystem_steam"},
         {open, "use_pipepart"}, {show, "anm_heatingsystem_qz_pipe spr_cellar_zz_heatingsystem_gauge"}}},
      {.name = "use_pipepart", .steps =
        {{when, "use_manometer", {{feedback_stays, "anm_heatingsystem_qz_pipe"}}},  // only then does the pipe stir
         {unless, "use_manometer", {{feedback_sound, "-"}}},
         {when, "use_manometer", PIPE_CLOSES},
         {when, "use_manometer", {{gone, "anm_heatingsystem_qz_pipe"}, {clip, "anm_heatingsystem_use_pipe"}}},
         {unless, "use_manometer", {{sound, "level1/sfx/aud_use_pipepart_before_cellar"},
                                    {clip, "anm_heatingsystem_pipe_fl"}}},
         {show, "spr_cellar_zz_heatingsystem_pipe"}},
        .sound = "-"},
      {"use_manometer use_pipepart",
        {{gone, "anm_heatingsystem_pipe_u anm_heatingsystem_f_pipe anm_heatingsystem_fon_3 anm_heatingsystem_fon_1 "
                "anm_heatingsystem_pipe_fl anm_heatingsystem_qz_pipe anm_cellar_zz_heatingsystem obj_cellar_steam"},
         {last, "anm_heatingsystem_use_pipe"},
         {open, "get_woodpiece gzz_cellar_workbench"}}}}},

    {"workbench", {
      {"use_peel",
        {{needs, "use_pipepart use_manometer"}, IN_THE_STEAM, {feedback, "anm_workbench_sandpaper_qz"},
         {clip, "anm_workbench_sandpaper"}, {show, "spr_cellar_zz_workbench_sandpaper"}}},
      {"use_woodcutter",
        {{needs, "use_pipepart use_manometer"}, IN_THE_STEAM, {feedback, "anm_workbench_chisel_qz"},
         {refuse, "obj_householdcabinet_use_ruler", {{remark, "bbt_householdcabinet_use_woodcutter_wrong"}}},
         {clip, "anm_workbench_chisel"}, {show, "spr_cellar_zz_workbench_chisel"}}},
      {"use_woodpiece",
        {{needs, "use_pipepart use_manometer"}, {feedback, "anm_workbench_timber_qz"},
         {clip, "anm_workbench_timber"}, {show, "spr_cellar_zz_workbench_timber"}}},
      {"win_workbench",
        {{needs, "use_peel use_woodcutter use_woodpiece"},
         {sound, "level1/sfx/aud_win_mg_workbench"}, {clip, "anm_workbench_turtle"},
         {gone, "anm_workbench_mmg_1 anm_workbench_mmg_2 anm_workbench_mmg_3 anm_workbench_mmg_4 anm_workbench_turtle "
                "obj_workbench_mmg_line obj_workbench_mmg_line_fin obj_workbench_mmg_point "
                "spr_cellar_zz_workbench_sandpaper spr_cellar_zz_workbench_timber spr_cellar_zz_workbench_chisel"},
         {show, "obj_workbench_mmg spr_cellar_zz_workbench_turtle"}, {open, "obj_workbench_mmg get_ancientfigurine"}}},
      {"get_ancientfigurine",
        {{shut, "obj_workbench_mmg"},
         {gone, "anm_workbench_timber anm_workbench_chisel anm_workbench_sandpaper "
                "spr_cellar_zz_workbench_turtle"},
         {open, "use_brush"},
         {show, "spr_workbench_stoneoftruth obj_workbench_paper_1 anm_workbench_sawdust_qz "
                "spr_cellar_zz_workbench_stone spr_cellar_zz_workbench_paper spr_cellar_zz_workbench_sawdust"}},
        // The board is out of the way already, but shall be seen to go.
        {{show, "obj_workbench_mmg"}, {fade, "obj_workbench_mmg"}, {wait}, {gone, "obj_workbench_mmg"}}},
      {"use_brush",
        {{needs, "get_ancientfigurine"}, {unless, "use_pipepart use_manometer", {IN_THE_STEAM}},
         {unless, "win_workbench", {{early, "bbt_early_step"}}},
         {feedback, "anm_workbench_sawdust_qz"},
         {clip, "anm_workbench_sawdust"}, {open, "obj_workbench_paper_1"}, {gone, "spr_cellar_zz_workbench_sawdust"}}},
      {"clk_letterstone",
        {{open, "get_stoneoftruth"}, {gone, "spr_cellar_zz_workbench_paper"},
         {show, "spr_cellar_zz_workbench_paper_aside"}}},
      {"get_stoneoftruth", {{gone, "spr_cellar_zz_workbench_stone"}}}}, &WORKBENCH}}};
// clang-format on

}  // namespace

Module rm_cellar() {
  Module m = module_of(CELLAR);
  note(m, "clk_letterstone", "obj_workbench_paper_1", "anm_workbench_paper", "workbench_Close");
  m["clk_letterstone_end"].then(put_paper_aside);
  m["PreOpen"].then(start_steam);
  m["Close"].then(stop_steam);
  return m;
}
