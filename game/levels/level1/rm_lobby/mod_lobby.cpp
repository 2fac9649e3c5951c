// The lobby: a receptionist who wants a passport, two locked rooms, and Jessica, who has had enough of this hotel.
#include "content/location.h"
using namespace content;

namespace {

// clang-format off
constexpr Location LOBBY = {
  .level = "level1",
  .view = {"lobby", {
    {"opn_lobby", {}, {{goal, "lvl1_task_3"}, {remark, "bbt_lobby_opn"}}},
    {"get_collect_item_1"},
    {"dlg_lobby_jessica_1",
      {{open, "get_pendant"},
       {in, "rm_hotelgrounds", {{shut, "anm_hotelgrounds_jessica_static_eclipse"},
                                {gone, "anm_hotelgrounds_jessica_stand_eclipse"}}}},
      {{take, "get_pendant"}},
      {.away = "anm_lobby_jessica_static", .speakers = "jassica",
       .gesture = {{hide, "anm_lobby_jessica_1_arm_up_static"}, {clip, "anm_lobby_jessica_1_arm_up"},
                   {hide, "anm_lobby_jessica_1_arm_up"}, {show, "anm_lobby_jessica_1_arm_static"}}}},
    {"get_pendant"},
    {"use_table",
      {{feedback, "anm_lobby_az_chandelier_table_qz"},
       {clip, "anm_lobby_az_chandelier_table_use"},
       {open, "gzz_lobby_chandelier"}}},
    {"use_passport",
      {{feedback_stays, "anm_lobby_jessica_az_receptionist_passport_qz"},
       {hide, "anm_lobby_jessica_az_receptionist"}, {clip, "anm_lobby_jessica_az_receptionist_passport_use"},
       {gone, "anm_lobby_jessica_az_receptionist_passport_use"}, {show, "anm_lobby_jessica_az_receptionist"},
       {open, "gmg_lobby_conversation"}},
      {{go, "mg_conversation"}}}}},
  .places = {
    {"wall", {
      {"get_table", {{gone, "anm_wall_fon_2 spr_lobby_zz_wall_table"}}},
      {"get_collect2_item_2", {{gone, "spr_lobby_zz_wall_piece"}}}}},
    {"chandelier", {
      {"use_pliers",
        {{needs, "use_table"}, {early, "bbt_lobby_use_table"},
         {feedback, "anm_chandelier_qz"},
         {clip, "anm_chandelier_use"},
         {open, "get_diamond"},
         {gone, "spr_lobby_zz_chandelier_wire_1"}, {show, "spr_lobby_zz_chandelier_wire_2"}},
        {{take, "get_diamond"}}},
      {"get_diamond", {{gone, "spr_lobby_zz_chandelier_stone"}}}}},
    {.name = "roomdoor", .elements = {
      {"get_hacksaw",
        {{gone, "spr_roomdoor_patch spr_lobby_zz_roomdoor_hacksaws anm_lobby_jessica_static"},
         {open, "obj_roomdoor_leave"},
         {in, "rm_hotelgrounds", {
           {show, "anm_bench_jessica anm_hotelgrounds_jessica_static_eclipse "
                  "spr_hotelgrounds_jessica_static_eclipse_over"},
           {open, "use_personalorganizer"}}}},
        // Jessica has had enough of this hotel. Two voices answer each other while the player stands at the door.
        {{sound, "level1/voc/aud_take_saw_voc_1"}, {remark, "bbt_roomdoor_jessica_leave1 jassica"}, {wait, 3},
         {sound_off, "level1/voc/aud_take_saw_voc_1"},
         {sound, "level1/voc/aud_take_saw_voc_2"}, {remark, "bbt_roomdoor_jessica_leave2 james"}, {wait, 4},
         {sound_off, "level1/voc/aud_take_saw_voc_2"},
         {run, common::CloseSubRoom}, {remark, "bbt_lobby_jessica_leave"}}},
      {"use_roomkey",
        {{needs, "see_hotelgrounds_jessica_and_hepin_leaving"},
         {unless, "get_hacksaw", {{early, "bbt_early_take"}}}, {when, "get_hacksaw", {{early, "bbt_roomdoor_leave"}}},
         {feedback, "anm_roomdoor_qz"},
         {clip, "anm_roomdoor_use"},
         {open, "grm_lobby_jamesroom"}, {show, "spr_lobby_zz_roomdoor_open"}}}},
      .looks = {{"obj_roomdoor_leave",  // until she is found again, the door only rattles
        {{remark, "bbt_roomdoor_leave"}, {sound, "level1/sfx/aud_qz_leave"}, {clip, "anm_roomdoor_qz_cl"}}}},
      .closed = {{when, "get_hacksaw", {{unless, "use_hacksaw", {{tutorial, "tutorial_page_12"}}}}}}},
    {"rachelsdoor", {
      {"use_eyeamulet",
        {{feedback, "anm_rachelsdoor_qz"},
         {fade, {"anm_rachelsdoor_fon_2", .5}},
         {clip, "anm_rachelsdoor_use"},
         {open, "grm_lobby_rachelsroom"},
         {gone, "anm_lobby_rachelsdoor_paranormal"},
         {show, "anm_lobby_rachelsdoor_normal spr_lobby_zz_rachelsdoor_open"}}}}}},
  .expedition = "anm_lobby_jessica_az_receptionist obj_lobby_bbt_roomdoor obj_lobby_bbt_rachelsdoor "
                "obj_lobby_bbt_clock"};
// clang-format on

}  // namespace

Module rm_lobby() { return module_of(LOBBY); }
