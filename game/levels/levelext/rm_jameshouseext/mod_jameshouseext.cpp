// James's house: the last guest frightens Jessica, stops time, and opens a door that only he can see.
#include "content/location.h"
using namespace content;

// clang-format off
constexpr Location HOUSE = {
  .level = "levelext",
  .view = {"jameshouseext", {
    {"opn_jameshouseext", {{leave, "ancientforestext hotelvicinityext"}}},
    {"get_collect_item_11"},
    {"see_jameshouseext_jessica_scared",
      {{needs, "opn_jameshouseext"}, {clip, "anm_jameshouseext_jessica_scared"},
       {show, "anm_jameshouseext_jessica_static"}, {gone, "anm_jameshouseext_jessica_scared"}},
      {{remark, "bbt_jameshouseext_jessica_scared"}}},
    {"use_magicwatchext",
      {{clip, "anm_jameshouseext_az"}, {gone, "anm_jameshouseext_az"}, {clip, "anm_jameshouseext_knife_fall"},
       {last, "anm_jameshouseext_back anm_jameshouseext_add anm_jameshouseext_1st anm_jameshouseext_jessica_static"},
       {show, "spr_jameshouseext_spoiledknifeext"}, {open, "get_spoiledknifeext"}}},
    {"get_spoiledknifeext", {}, {{goal, "lvlext_task_7"}}},
    {"see_jameshouseext_open_door",
      {{needs, "use_invisiblehandleext use_invisiblekeyext"},
       {gone, "spr_jameshouseext_zz_invisibledoor_closed obj_jameshouseext_zz_invisibledoor_lock"},
       {clip, "anm_jameshouseext_door"}}}}},
  .places = {
    {"invisibledoorext", {
      {"get_knittingneedleext",
        {{open, "use_invisiblehandleext use_invisiblekeyext"}, {gone, "spr_jameshouseext_zz_invisibledoor_spoke"}}},
      {"use_invisiblehandleext",
        {{needs, "get_knittingneedleext"}, {feedback_stays, "anm_invisibledoorext_qz_handel"},
         {clip, "anm_invisibledoorext_handel_use"}, {show, "spr_jameshouseext_zz_invisibledoor_handle"}}},
      {"use_invisiblekeyext",
        {{needs, "get_knittingneedleext"}, {feedback, "anm_invisibledoorext_qz_key"},
         {clip, "anm_invisibledoorext_key_use"}, {show, "spr_jameshouseext_zz_invisibledoor_key"}}},
      {"use_invisiblehandleext use_invisiblekeyext", {{open, "grm_jameshouseext_jamesatticext"}}}}},

    {"sofaext", {
      {"get_collect2_item_19", {{gone, "spr_jameshouseext_zz_sofa_puzzle4"}}},
      {"get_tuningforkext", {{gone, "spr_jameshouseext_zz_sofa_tuning_fork"}}},
      {"use_knittingneedleext",
        {{feedback, "anm_sofaext_spoke_qz"}, {clip, "anm_sofaext_spoke_use"},
         {gone, "anm_sofaext_spoke_use spr_jameshouseext_zz_sofa_gap"},
         {show, "spr_sofaext_knofehandleext spr_sofaext_typewriterkey13ext"},
         {open, "get_knofehandleext get_typewriterkey13ext"},
         {show, "spr_jameshouseext_zz_sofa_button spr_jameshouseext_zz_sofa_handle"}}},
      {"get_knofehandleext", {{gone, "spr_jameshouseext_zz_sofa_handle"}}},
      {"get_typewriterkey13ext",
        {{flight, "assets/levels/levelext/rm_jameshouseext/zz_sofaext/inv/inv_typewriterkey13ext"},
         {gone, "spr_jameshouseext_zz_sofa_button"}}},
      {"use_trayext",
        {{feedback, "anm_sofaext_tray_qz"}, {clip, "anm_sofaext_tray_use"}, {open, "use_lablanternext"},
         {show, "anm_sofaext_lamp_qz spr_sofaext_shape "
                "spr_jameshouseext_zz_sofa_the_tray spr_jameshouseext_zz_sofa_shape"},
         {gone, "spr_jameshouseext_zz_sofa_phials"}}},
      {"use_lablanternext",
        {{needs, "use_trayext"}, {feedback, "anm_sofaext_lamp_qz"}, {clip, "anm_sofaext_lamp_use"},
         {gone, "anm_sofaext_lamp_use spr_sofaext_shape spr_jameshouseext_zz_sofa_shape"},
         {show, "spr_sofaext_invisiblekeyext spr_jameshouseext_zz_sofa_key"},
         {open, "get_invisiblekeyext"}}},
      {"get_invisiblekeyext", {{gone, "spr_jameshouseext_zz_sofa_key"}}}}},

    {"cabinetext", {
      {"get_trayext", {{gone, "spr_jameshouseext_zz_cabinetext_tray"}}},
      {"get_cakeext", {{gone, "spr_jameshouseext_zz_cabinetext_cakeext"}}},
      {"use_tuningforkext",
        {{feedback, "anm_cabinetext_invisiblehandleext_qz"}, {clip, "anm_cabinetext_tuningfork_use"},
         {gone, "anm_cabinetext_tuningfork_use spr_jameshouseext_zz_cabinetext_lamp_1"},
         {show, "anm_cabinetext_lamp spr_cabinetext_invisiblehandleext spr_jameshouseext_zz_cabinetext_lamp_2"},
         {open, "get_invisiblehandleext"}, {show, "spr_jameshouseext_zz_cabinetext_invisiblehandleext"}}},
      {"get_invisiblehandleext", {{gone, "spr_jameshouseext_zz_cabinetext_invisiblehandleext"}}}}},

    {"diningtableext", {
      {"use_basketext",
        {{feedback, "anm_diningtableext_basket_qz"}, {clip, "anm_diningtableext_basket"},
         {open, "get_sharpenerext use_cakeext"}, {show, "spr_jameshouseext_zz_diningtableext_basket"},
         {gone, "spr_jameshouseext_zz_diningtableext_apples"},
         {show, "spr_jameshouseext_zz_diningtableext_sharpenerext"}}},
      {"get_sharpenerext", {{gone, "spr_jameshouseext_zz_diningtableext_sharpenerext"}}},
      {"use_cakeext",
        {{needs, "use_basketext"}, {feedback, "anm_diningtableext_cake_qz"}, {clip, "anm_diningtableext_cake"},
         {gone, "anm_diningtableext_cake"}, {open, "use_knifeext"},
         {show, "anm_diningtableext_knife_qz spr_jameshouseext_zz_diningtableext_ho_cake1"}}},
      {"use_knifeext",
        {{needs, "use_cakeext"}, {feedback, "anm_diningtableext_knife_qz"}, {clip, "anm_diningtableext_knife"},
         {open, "gho_jameshouseext_lunchext"}, {show, "spr_jameshouseext_zz_diningtableext_ho_cake2"},
         {gone, "spr_jameshouseext_zz_diningtableext_ho_cake1"}}}}}},
  .expedition = "anm_jameshouseext_jessica_static"};
// clang-format on

Module rm_jameshouseext() { return module_of(HOUSE); }
