#include "content/location.h"
using namespace content;

namespace {

// Jessica has had enough of this hotel. Two voices answer each other while the player stands at the door.
void jessica_leaves() {
  cmn::Lock(true);
  common_impl::PlayAudio("voc", "level1/voc/aud_take_saw_voc_1");
  common_impl::ShowBbt("bbt_roomdoor_jessica_leave1", 1, "jassica");
  motion::After("tmr_roomdoor_bbt", 3, [] {
    common_impl::StopAudio("voc", "level1/voc/aud_take_saw_voc_1", .2);
    common_impl::PlayAudio("voc", "level1/voc/aud_take_saw_voc_2");
    common_impl::ShowBbt("bbt_roomdoor_jessica_leave2", 1, "james");
    motion::After("tmr_roomdoor_bbt", 4, [] {
      cmn::Lock(false);
      common::CloseSubRoom();
      common_impl::ShowBbt("bbt_lobby_jessica_leave");
      common_impl::StopAudio("voc", "level1/voc/aud_take_saw_voc_2", .2);
    });
  });
}

// Until she is found again, the door to James's room only rattles.
void feedback_leave() {
  common_impl::ShowBbt("bbt_roomdoor_leave");
  stir("anm_roomdoor_qz_cl", "level1/sfx/aud_qz_leave");
}

void explain_hacksaw() {
  if (cmn::IsEventDone("get_hacksaw") && !cmn::IsEventDone("use_hacksaw"))
    common_impl::TutorialShow("tutorial_page_12");
}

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
      {.away = "anm_lobby_jessica_static",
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
      {"get_collect2_item_2"}}},
    {"chandelier", {
      {"use_pliers",
        {{needs, "use_table"}, {feedback, "anm_chandelier_qz"},
         {clip, "anm_chandelier_use"},
         {open, "get_diamond"},
         {gone, "spr_lobby_zz_chandelier_wire_1"}, {show, "spr_lobby_zz_chandelier_wire_2"}},
        {{take, "get_diamond"}}},
      {"get_diamond", {{gone, "spr_lobby_zz_chandelier_stone"}}}}},
    {"roomdoor", {
      {"get_hacksaw",
        {{gone, "spr_roomdoor_patch spr_lobby_zz_roomdoor_hacksaws anm_lobby_jessica_static"},
         {open, "obj_roomdoor_leave"},
         {in, "rm_hotelgrounds", {
           {show, "anm_bench_jessica anm_hotelgrounds_jessica_static_eclipse spr_hotelgrounds_jessica_static_eclipse_over"},
           {open, "use_personalorganizer"}}}},
        {{run, jessica_leaves}}},
      {"use_roomkey",
        {{needs, "see_hotelgrounds_jessica_and_hepin_leaving"}, {feedback, "anm_roomdoor_qz"},
         {clip, "anm_roomdoor_use"},
         {open, "grm_lobby_jamesroom"}, {show, "spr_lobby_zz_roomdoor_open"}}}}},
    {"rachelsdoor", {
      {"use_eyeamulet",
        {{feedback, "anm_rachelsdoor_qz"},
         {.verb = fade, .what = "anm_rachelsdoor_fon_2", .seconds = .5f},
         {clip, "anm_rachelsdoor_use"},
         {open, "grm_lobby_rachelsroom"},
         {gone, "anm_lobby_rachelsdoor_paranormal"},
         {show, "anm_lobby_rachelsdoor_normal spr_lobby_zz_rachelsdoor_open"}}}}}}};
// clang-format on

}  // namespace

Module rm_lobby() {
  Module m = module_of(LOBBY);
  m["Init"].then([] { scene::set("obj_roomdoor_leave", {.press = feedback_leave}); });
  m["roomdoor_Close"].then(explain_hacksaw);
  return m;
}
