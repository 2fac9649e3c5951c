// The grounds on the day of the celebration. Nobody hears the last guest, so he has to write to Hepin.
#include "content/location.h"
using namespace content;

namespace {

// clang-format off
constexpr Location HOTELVICINITY = {
  .level = "levelext",
  .view = {"hotelvicinityext", {
    {"opn_hotelvicinityext",
      {{in, "rm_ancientforestext", {{gone, "anm_ancientforestext_return"}}}}, {{goal, "lvlext_task_5"}}},
    {"see_hotelvicinityext_appearance_of_hepin",
      {{needs, "get_noteext"}, {gone, "anm_hotelvicinityext_happin_static1 obj_hotelvicinityext_use_noteext2"},
       {clip, "anm_hotelvicinityext_happin_move"}, {gone, "anm_hotelvicinityext_happin_move"},
       {show, "anm_hotelvicinityext_happin_static2"}, {open, "use_noteext"}},
      {{goal, "lvlext_task_6"}}},
    {"use_noteext",
      {{spot, "obj_hotelvicinityext_use_noteext obj_hotelvicinityext_use_noteext2"},
       {hide, "anm_hotelvicinityext_happin_static2"}, {clip, "anm_hotelvicinityext_happin_give"},
       {gone, "anm_hotelvicinityext_happin_give"}, {show, "anm_hotelvicinityext_happin_static2"}}},
    {"dlg_hotelvicinityext_hepin",
      {{needs, "use_noteext"}, {take, "get_magicwatchext get_jamesaddressext"},
       {open, "get_magicwatchext get_jamesaddressext use_jamesaddressext"}, {gone, "obj_hotelvicinityext_bbt_map"}},
      {},
      {.away = "anm_hotelvicinityext_happin_static2", .speakers = "happin happin",
       .gesture = {{clip, "anm_hotelvicinityext_hepin_arm:up"}, {loop, "anm_hotelvicinityext_hepin_arm:up_static"}}}},
    {"get_magicwatchext"},
    {"get_jamesaddressext"},
    {"use_jamesaddressext",
      {{clip, "anm_hotelvicinityext_mg_start"}, {open, "gmg_hotelvicinityext_addressext"}},
      {{go, "mg_addressext"}}}}},
  .places = {
    {"hotelwindowext", {
      {"get_pincersext", {{gone, "spr_hotelvicinityext_zz_hotelwindowext_pincers"}, {open, "use_hotwaterext"}}},
      {"use_hotwaterext",
        {{needs, "get_pincersext"}, {feedback_stays, "anm_hotelwindowext_idle"},
         {clip, "anm_hotelwindowext_use_cup"}, {open, "use_polaroidext"},
         {show, "spr_hotelvicinityext_zz_hotelwindowext_glass"},
         {hide, "spr_hotelvicinityext_zz_hotelwindowext_lwindow"}}},
      {"use_polaroidext",
        {{needs, "use_hotwaterext"}, {feedback_stays, "anm_hotelwindowext_idle"},
         {clip, "anm_hotelwindowext_use_camera"}, {gone, "anm_hotelwindowext_use_camera"},
         {show, "spr_hotelwindowext_symbolext"}, {open, "get_symbolext"},
         {show, "spr_hotelvicinityext_zz_hotelwindowext_symbolext"}},
        {{take, "get_symbolext"}}},
      {"get_symbolext",
        {{open, "use_amuletinfinityext"},
         {gone, "obj_hotelwindowext_bbt_lock spr_hotelvicinityext_zz_hotelwindowext_symbolext"}}},
      {"use_amuletinfinityext",
        {{needs, "get_symbolext"}, {feedback_stays, "anm_hotelwindowext_idle"},
         {gone, "anm_hotelwindowext_use_cup"}, {clip, "anm_hotelwindowext_use_amulet"},
         {gone, "anm_hotelwindowext_use_amulet anm_hotelwindowext_static_tr spr_hotelwindowext_pane "
                "spr_hotelvicinityext_zz_hotelwindowext_glass spr_hotelvicinityext_zz_hotelwindowext_grille"},
         {show, "anm_hotelwindowext_use_armature spr_hotelvicinityext_zz_hotelwindowext_lwindow"},
         {open, "use_armatureext"}}},
      {"use_armatureext",
        {{needs, "use_amuletinfinityext"}, {feedback_stays, "anm_hotelwindowext_idle"},
         {clip, "anm_hotelwindowext_use_armature"}, {open, "get_foilext get_basketext"},
         {show, "spr_hotelvicinityext_zz_hotelwindowext_broken_glass"},
         {gone, "spr_hotelvicinityext_zz_hotelwindowext_lwindow"}}},
      {"get_basketext", {{gone, "spr_hotelvicinityext_zz_hotelwindowext_basket"}}},
      // The basket is needed in James's house, from where no way leads back.
      {"get_foilext", {{gone, "spr_hotelvicinityext_zz_hotelwindowext_holder"}}, {{take, "get_basketext"}}}}},

    {"chapeltopext", {
      {"use_pincersext",
        {{feedback, "anm_chapeltopext_func_qz_armature"}, {clip, "anm_chapeltopext_func_pincers"},
         {gone, "spr_hotelvicinityext_zz_chapeltopext_fittings"},
         {show, "spr_chapeltopext_armatureext"}, {open, "get_armatureext"},
         {show, "spr_hotelvicinityext_zz_chapeltopext_armatureext"}},
        {{take, "get_armatureext"}}},
      {"get_armatureext", {{gone, "spr_hotelvicinityext_zz_chapeltopext_armatureext"}}},
      {"use_weathervaneext",
        {{spot, "obj_chapeltopext_use_weathervaneext obj_chapeltopext_use_weathervaneext2"},
         {feedback_stays, "anm_chapeltopext_func_qz_symbol anm_chapeltopext_func_qz_cache"},
         {clip, "anm_chapeltopext_func_flagpole"}, {open, "use_symbolext"},
         {show, "spr_hotelvicinityext_zz_chapeltopext_weathervane"},
         {gone, "spr_hotelvicinityext_zz_chapeltopext_cover"}}},
      {"use_symbolext",
        {{needs, "use_weathervaneext"}, {feedback_stays, "anm_chapeltopext_func_qz_cache"},
         {clip, "anm_chapeltopext_func_symbol"}, {gone, "anm_chapeltopext_func_flagpole anm_chapeltopext_func_symbol"},
         {clip, "anm_chapeltopext_func_symbol_1"}, {gone, "anm_chapeltopext_func_qz_cache"},
         {clip, "anm_chapeltopext_func_cache_open"}, {open, "get_amuletinfinityext get_jamesstatueext"},
         {show, "spr_hotelvicinityext_zz_chapeltopext_title spr_hotelvicinityext_zz_chapeltopext_statuette"},
         {gone, "spr_hotelvicinityext_zz_chapeltopext_cap"}}},
      {"get_amuletinfinityext", {{gone, "spr_hotelvicinityext_zz_chapeltopext_amulet"}}},
      {"get_jamesstatueext",
        {{gone, "spr_chapeltopext_shadow_statue spr_hotelvicinityext_zz_chapeltopext_statuette"}}}}},

    {"balconyext", {
      {"get_weathervaneext", {{gone, "spr_hotelvicinityext_zz_balconyext_weathervane"}}},
      {"get_notebookext", {{gone, "spr_hotelvicinityext_zz_balconyext_blaknot"}}},
      {"use_jamesstatueext",
        {{feedback, "anm_balconyext_qz_statuette"}, {clip, "anm_balconyext_use_statuette"},
         {show, "spr_hotelvicinityext_zz_balconyext_statuette spr_hotelvicinityext_lanterns"},
         {open, "gho_hotelvicinityext_celebrationext"}}}}},

    {"benchext", {
      {"get_hotwaterext", {{gone, "spr_hotelvicinityext_zz_benchext_wineglass"}}},
      {"use_notebookext",
        {{feedback, "anm_benchext_notebook_qz"}, {clip, "anm_benchext_notebook"},
         {show, "spr_hotelvicinityext_zz_benchext_notebook"}}},
      {"use_coalext",
        {{feedback, "anm_benchext_coal_qz"}, {clip, "anm_benchext_coal"},
         {show, "spr_hotelvicinityext_zz_benchext_coal"}}},
      {"use_notebookext use_coalext",
        {{gone, "anm_benchext_notebook anm_benchext_coal spr_hotelvicinityext_zz_benchext_notebook "
                "spr_hotelvicinityext_zz_benchext_coal"},
         {sound, "levelext/sfx/aud_write_notebookext_hotelvicinityext"}, {clip, "anm_benchext_notebook_texst"},
         {gone, "anm_benchext_notebook_texst"}, {show, "spr_benchext_noteext spr_hotelvicinityext_zz_benchext_note"},
         {open, "get_noteext"}}},
      {"get_noteext", {{gone, "spr_hotelvicinityext_zz_benchext_note"}}}}}}};
// clang-format on

}  // namespace

// In this table gone and hide differ: both things that are hidden come back. use_hotwaterext hides
// the lwindow sprite, use_amuletinfinityext shows it again, and use_armatureext finally removes
// it. In the same way use_noteext hides anm_hotelvicinityext_happin_static2 for the giving clip
// and shows it afterwards, and the dialogue names that picture too. The window and chapel
// interlock: the window's symbol opens the cache on the chapel, whose amulet goes back to the
// window and opens use_armatureext. get_foilext also takes get_basketext, so the basket cannot be
// left behind. Notebook and coal may come in either order, since their joint entry opens
// get_noteext.
Module rm_hotelvicinityext() { return module_of(HOTELVICINITY); }
