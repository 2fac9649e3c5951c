// Between the worlds, where the bonus chapter begins. The last guest's own things hold what opens the portal.
#include "content/location.h"
using namespace content;

// clang-format off
constexpr Location BETWEEN_WORLDS = {
  .level = "levelext",
  .view = {"betweenworldsext", {
    {"see_intro_4",
      {{movie, "vid_betweenworldsext_intro_4 levelext/voc/aud_see_intro_4_voc levelext/sfx/aud_see_intro_4"}}},
    {"opn_betweenworldsext"},
    {"see_betweenworldsext_ghost",
      {{needs, "see_intro_4"}, {appear, {"anm_betweenworldsext_ghost", .6}}, {clip, "anm_betweenworldsext_ghost"},
       {fade, {"anm_betweenworldsext_ghost", .6}}, {wait, .6},
       {gone, "anm_betweenworldsext_ghost"}},
      {{remark, "bbt_betweenworldsext_intro_4"}, {goal, "lvlext_task_1"}}},
    {"see_betweenworldsext_flashback_life",
      {{needs, "use_sharpslabext_2 use_amulethorseshoeext"},
       {movie, "vid_betweenworldsext_flashback_life levelext/sfx/aud_see_betweenworldsext_flashback_life"},
       {open, "get_memorytrinketext"}},
      {{take, "get_memorytrinketext"}, {remark, "bbt_betweenworldsext_flashback_life"}}},
    {"get_memorytrinketext"},
    {"see_betweenworldsext_into_the_world",
      {{needs, "use_memorytrinketext use_redcrystalext"},
       {take, "get_magnifyingglassext"},  // the lobby needs it, and no way leads back
       {clip, "anm_betweenworldsext_into_the_world"},
       {gone, "anm_betweenworldsext_into_the_world"}, {open, "grm_betweenworldsext_lobbyext"}},
      {{go, "rm_lobbyext"}}}}},

  .places = {
    {"portaltoworldext", {
      {"get_paperclipext",
        {{gone, "spr_portaltoworldext_patch_paperclipext spr_betweenworldsext_zz_portaltoworldext_paperclipext"}}},
      {"use_redcrystalext",
        {{feedback, "anm_portaltoworldext_qz_crystal"}, {clip, "anm_portaltoworldext_use_crystal"},
         {show, "spr_betweenworldsext_zz_portaltoworldext_crist"}, {open, "use_memorytrinketext"},
         {gone, "obj_portaltoworldext_bbt_medallion"}}},
      {"use_memorytrinketext",
        {{needs, "use_redcrystalext"}, {feedback, "anm_portaltoworldext_qz_brillock"},
         {clip, "anm_portaltoworldext_use_brillock"}, {clip, "anm_portaltoworldext_port"},
         {show, "spr_betweenworldsext_zz_portaltoworldext_portal spr_betweenworldsext_zz_portaltoworldext_charm"}}}}},

    {"coatrackext", {
      {"use_paperclipext",
        {{feedback, "anm_coatrackext_zip_qz"}, {clip, "anm_coatrackext_zip_use"},
         {gone, "spr_betweenworldsext_zz_coatrackext_zipplock1"},
         {show, "spr_betweenworldsext_zz_coatrackext_zipplock2"}, {open, "get_keyext get_rawmaterialext"}}},
      {"get_keyext", {{gone, "spr_betweenworldsext_zz_coatrackext_key"}}},
      {"get_rawmaterialext", {{gone, "spr_betweenworldsext_zz_coatrackext_adresses"}}},
      {"use_sharpslabext",
        {{feedback, "anm_coatrackext_cut_qz"},
         {clip, "anm_coatrackext_cut_use"},
         {gone, "spr_betweenworldsext_zz_coatrackext_seamintact"},
         {show, "spr_betweenworldsext_zz_coatrackext_seamintact3"}, {open, "get_rustremoverext"}}},
      {"get_rustremoverext", {{gone, "spr_betweenworldsext_zz_coatrackext_anti_rust"}}}}},

    {"briefcaseswithpatternsext", {
      {"use_keyext",
        {{feedback, "anm_briefcaseswithpatternsext_suitcase_qz"}, {clip, "anm_briefcaseswithpatternsext_suitcase"},
         {gone, "spr_betweenworldsext_zz_briefcaseswithpatternsext_door"},
         {show, "spr_betweenworldsext_zz_briefcaseswithpatternsext_door_open"},
         {open, "get_redcrystalext get_engravingtoolext get_tracingext"}}},
      {"get_redcrystalext", {{gone, "spr_betweenworldsext_zz_briefcaseswithpatternsext_crystal"}}},
      {"get_engravingtoolext", {{gone, "spr_betweenworldsext_zz_briefcaseswithpatternsext_enegraver"}}},
      {"get_tracingext", {{gone, "spr_betweenworldsext_zz_briefcaseswithpatternsext_tracing"}}},
      {"use_rustremoverext",
        {{feedback_stays, "anm_briefcaseswithpatternsext_suitcase_1_qz vid_briefcaseswithpatternsext_rust_qz"},
         {fade, {"anm_briefcaseswithpatternsext_suitcase_1_qz", 1.4}}, {clip, "vid_briefcaseswithpatternsext_rust"},
         {gone, "anm_briefcaseswithpatternsext_suitcase_1_qz vid_briefcaseswithpatternsext_rust_qz "
                "vid_briefcaseswithpatternsext_rust"},
         {clip, "anm_briefcaseswithpatternsext_suitcase_1"},
         {gone, "spr_betweenworldsext_zz_briefcaseswithpatternsext_lid"},
         {show, "spr_betweenworldsext_zz_briefcaseswithpatternsext_door_open1"},
         {open, "get_holderext get_financialdocumentsext"}}},
      {"get_holderext", {{gone, "spr_betweenworldsext_zz_briefcaseswithpatternsext_cup_big"}}},
      {"get_financialdocumentsext", {{gone, "spr_betweenworldsext_zz_briefcaseswithpatternsext_paper"}}},
      {"get_collect2_item_16", {{gone, "spr_betweenworldsext_zz_briefcaseswithpatternsext_puzzle1"}}}}},

    {"goodsforsaleext", {
      {"use_tracingext",
        {{feedback, "anm_goodsforsaleext_qz_title"}, {clip, "anm_goodsforsaleext_vellum_appl"},
         {gone, "anm_goodsforsaleext_vellum_appl"}, {open, "get_sketchext"}},
        {{take, "get_sketchext"}}},
      {"get_sketchext"},
      {"use_addressbookext",
        {{feedback, "anm_goodsforsaleext_qz_bone_slot"}, {clip, "anm_goodsforsaleext_bone_appl"},
         {gone, "spr_betweenworldsext_zz_goodsforsaleext_close"},
         {show, "spr_betweenworldsext_zz_goodsforsaleext_open spr_betweenworldsext_zz_goodsforsaleext_amulet"},
         {open, "get_sharpslabext get_magnifyingglassext"}}},
      {"get_sharpslabext", {{gone, "spr_betweenworldsext_zz_goodsforsaleext_plate"}}},
      {"get_magnifyingglassext", {{gone, "spr_betweenworldsext_zz_goodsforsaleext_glass"}}},
      {"use_holderext",
        {{feedback, "anm_goodsforsaleext_qz_cup"}, {clip, "anm_goodsforsaleext_cup_apple"},
         {gone, "spr_betweenworldsext_zz_goodsforsaleext_close2"},
         {show, "spr_betweenworldsext_zz_goodsforsaleext_cup spr_betweenworldsext_zz_goodsforsaleext_open2 "
                "spr_betweenworldsext_ho_items"},
         {open, "gho_betweenworldsext_everythingforpetext"}}}}}},
  .intro = "see_intro_4"};
// clang-format on

Module rm_betweenworldsext() { return module_of(BETWEEN_WORLDS); }
