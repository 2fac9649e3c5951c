// The catacombs: Hepin waits among the graves, and a lantern shows the way on.
#include "content/location.h"
#include "levels/level2/rm_catacombs/nameplate.h"

using namespace content;

// clang-format off
constexpr Location CATACOMBS = {
  .level = "level2",
  .view = {"catacombs", {
    {"opn_catacombs", {}, {{remark, "bbt_catacombs_opn"}, {goal, "lvl2_task_4"}}},
    {"get_collect_item_6"},
    {"use_hapinsnote", {{feedback, "anm_catacombs_arm_paper_qz"}, {clip, "anm_catacombs_arm_paper"}}},
    {"use_ancientbook",
      {{keep}, {feedback, "anm_catacombs_arm_book_qz"}, {clip, "anm_catacombs_arm_book"},
       {refuse, "obj_waterfall_bbt_lectern obj_waterfall_use_spell gzz_strangeroom_waterfall",
         {{unless, "use_spell", {{remark, "bbt_waterfall_use_spell"}}},
          {when, "use_spell", {{remark, "bbt_see_waterfall_scroll"}}}}}}},
    {"use_hapinsnote use_ancientbook",
      {{gone, "anm_catacombs_arm_paper anm_catacombs_arm_book spr_catacombs_happin_asking"},
       {show, "spr_catacombs_happin"}}},
    {"dlg_catacombs_hepin2_1",
      {{needs, "use_hapinsnote use_ancientbook"}, {open, "get_statuependant"}},
      {{take, "get_statuependant"}},
      {.away = "anm_catacombs_happin", .speakers = "happin james happin james happin",
       .gesture = {{clip, "anm_catacombs_hepin2_1_arm:up"}, {loop, "anm_catacombs_hepin2_1_arm:up_statiks"}},
       .videos = "catacombs_hepin2"}},
    {"get_statuependant"}}},
  .places = {
    {"gallery", {
      {"use_lantern",
        {{feedback, "anm_gallery_qz_brokenlantern"}, {fade, {"spr_gallery_dark", 1}}, {clip, "anm_gallery_use_dro_1"},
         {gone, "spr_gallery_dark spr_catacombs_zz_gallery_dark"},
         {open, "get_hairpin2 get_poker"}, {show, "spr_catacombs_zz_gallery_brokenlantern_1"}}},
      {"get_hairpin2", {{gone, "spr_catacombs_zz_gallery_hairpin_2"}}},
      {"get_poker", {{gone, "spr_catacombs_zz_gallery_poker_2"}}},
      {"get_hairpin2 get_poker", {{open, "clk_lantern"}}, {{remark, "bbt_gallery_hook_gives"}}},
      {"clk_lantern",
        {{gone, "anm_gallery_use_dro_1"}, {fade, "anm_gallery_fon_2"}, {clip, "anm_gallery_use_dro_2"},
         {gone, "anm_gallery_fon_2 spr_catacombs_zz_gallery_door"}, {open, "grm_catacombs_strangeroom"}}}}},

    {"pileofstones", {
      {"get_planetimage", {{gone, "spr_pileofstones_planetimage_over spr_catacombs_zz_pileofstones_planetimage"}}},
      {"get_bracelet22",
        {{flight, "assets/levels/level2/rm_catacombs/zz_pileofstones/inv/inv_bracelet22"},
         {gone, "spr_catacombs_zz_pileofstones_bracelet"}}},
      {"get_planetimage get_bracelet22", {{open, "use_crowbar_2"}}},
      {"use_crowbar_2",
        {{needs, "get_planetimage get_bracelet22"}, {feedback, "anm_pileofstones_qz_crowbar"},
         {clip, "anm_pileofstones_use_crowbar"}, {open, "gmg_catacombs_stones"},
         {show, "spr_catacombs_zz_pileofstones_stone_2"}, {gone, "spr_catacombs_zz_pileofstones_stone_1"}},
        {{go, "mg_stones"}}}}},

    {"nameplate", {
      {"get_brokenlantern", {{gone, "spr_catacombs_zz_nameplate_brokenlantern"}}},
      {"get_bracelet12",
        {{flight, "assets/levels/level2/rm_catacombs/zz_nameplate/inv/inv_bracelet12"},
         {gone, "spr_catacombs_zz_nameplate_bracelet"}}},
      {"use_planetimage",
        {{feedback, "anm_nameplate_planetimage_qz"}, {clip, "anm_nameplate_planetimage"},
         {show, "spr_catacombs_zz_nameplate_planet"}}},
      {"use_stonecube",
        {{feedback, "anm_nameplate_stonecube_qz"}, {clip, "anm_nameplate_stonecube"},
         {show, "spr_catacombs_zz_nameplate_cube"}}},
      {"use_planetimage use_stonecube",
        {{gone, "anm_nameplate_planetimage anm_nameplate_stonecube spr_nameplate_door"},
         {show, "anm_nameplate_door_open"},
         {sound, "level2/sfx/aud_start_mg_zz_nameplate"}, {clip, "anm_nameplate_mmg_open"},
         {gone, "anm_nameplate_mmg_open spr_catacombs_zz_nameplate_plate"}}},
      {"win_nameplate",
        {{needs, "use_planetimage use_stonecube"}, {fade, "obj_nameplate_mmg"}, {wait},
         {sound, "level2/sfx/aud_win_mg_slide_plate"}, {clip, "anm_nameplate_door_open"},
         {gone, "obj_nameplate_mmg anm_nameplate_door_open spr_catacombs_zz_nameplate_door"}, {open, "get_headband"}}},
      {"get_headband", {{gone, "spr_catacombs_zz_nameplate_hoop"}}}}, &NAMEPLATE},

    {"statue", {
      {"get_collect2_item_9", {{gone, "spr_catacombs_zz_statue_piece"}}},
      {"get_stonecube",
        {{gone, "spr_statue_stonecube_over spr_catacombs_zz_statue_stonecube"},
         {open, "use_statuependant use_bracelet22 use_headband"}}},
      {"use_statuependant",
        {{needs, "get_stonecube"}, {early, "bbt_statue_holds_cube"}, {feedback_stays, "anm_statue_qz"},
         {clip, "anm_statue_necklace"}, {show, "spr_catacombs_zz_statue_pendant"}}},
      {"use_bracelet22",
        {{needs, "get_stonecube"}, {early, "bbt_statue_holds_cube"}, {feedback_stays, "anm_statue_qz"},
         {clip, "anm_statue_bracelet_2_2 anm_statue_bracelet_1_2"}, {show, "spr_catacombs_zz_statue_bracelet"}}},
      {"use_headband",
        {{needs, "get_stonecube"}, {early, "bbt_statue_holds_cube"}, {feedback_stays, "anm_statue_qz"},
         {clip, "anm_statue_hoop"}, {show, "spr_catacombs_zz_statue_headband"}}},
      {"use_statuependant use_bracelet22 use_headband",
        {{gone, "anm_statue_qz anm_statue_bracelet_1_2 anm_statue_bracelet_2_2 anm_statue_hoop anm_statue_necklace "
                "spr_statue_statue"},
         {sound, "level2/sfx/aud_move_statuependant_catacombs"}, {clip, "anm_statue_statue"},
         {open, "get_kerosene get_bucket"},
         {gone, "spr_catacombs_zz_statue_statue"}, {show, "spr_catacombs_zz_statue_statue_aside"}}},
      {"get_kerosene", {{gone, "spr_catacombs_zz_statue_kerosene"}}},
      {"get_bucket", {{gone, "spr_catacombs_zz_statue_bucket"}}}}}}};
// clang-format on

Module rm_catacombs() { return module_of(CATACOMBS); }
