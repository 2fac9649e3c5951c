// Rachel's room on the other side, at the top of the tree. A stain hides the picture on the door to the concert hall.
#include "content/location.h"
#include "content/search.h"
using namespace content;

namespace {

// The position is fixed, not an offset from where the pillow lies, so running this again leaves
// the pillow at the same spot.
void put_pillow_aside() { scene::set("spr_rachelsroom3_zz_bed_pillow2", {.x = 790, .y = 487}); }

// clang-format off
constexpr Search TRINKETS = {
  .tasks = {{"a"}, {"e"}, {"q"}, {"w"}, {"z"}, {"p"}},
  .pictures = "assets/levels/level3/rm_rachelsroom3/zz_roundtable/task/task_", .away = -440, .out = -261};

// The places depend on each other in a long chain, so moving one open or needs can shut the room
// off. In the bed the brush, pillow, knife, slingshot, pouch and lavender follow in that order.
// The slingshot goes to the treetop, where the shell then frees the right eye. Both eyes, in
// either order, open the round table's search, which yields the solvent and the rattle. The rattle
// goes back to the treetop for brush3, and at the hall door solvent and brush lead on to
// mg_drawing. The pouch is needed twice: taking it opens use_amuletlefteye, and the bed uses it
// later.
constexpr Location RACHELSROOM = {
  .level = "level3",
  .view = {"rachelsroom3", {
    {"opn_rachelsroom3", {{in, "rm_lobby3", {{gone, "anm_lobby3_desheng"}}}}},
    {"get_collect_item_7"}}},
  .places = {
    {"halldoor", {
      {"get_powderbox", {{gone, "spr_rachelsroom3_zz_halldoor_powderbox"}}},
      {"use_solvent3",
        {{feedback, "anm_halldoor_solvent_qz"}, {clip, "anm_halldoor_solvent_use"}, {gone, "anm_halldoor_solvent_use"},
         {hide, "spr_rachelsroom3_zz_halldoor_blood"},
         {show, "anm_halldoor_brush_qz spr_rachelsroom3_zz_halldoor_foam"}, {open, "use_brush3"}}},
      {"use_brush3",
        {{needs, "use_solvent3"}, {feedback, "anm_halldoor_brush_qz"}, {clip, "anm_halldoor_brush_use"},
         {gone, "spr_rachelsroom3_zz_halldoor_blood spr_rachelsroom3_zz_halldoor_foam"},
         {open, "gmg_rachelsroom3_drawing"}},
        {{go, "mg_drawing"}}}}},

    {"roundtable", {
      {"get_pouch", {{gone, "spr_rachelsroom3_zz_roundtable_bag"}, {open, "use_amuletlefteye"}}},
      {"use_amuletrighteye",
        {{feedback, "anm_roundtable_qz_amuletrighteye"}, {clip, "anm_roundtable_use_amuletrighteye"},
         {show, "spr_rachelsroom3_zz_roundtable_amuletrighteye"}}},
      {"use_amuletlefteye",
        {{needs, "get_pouch"}, {feedback, "anm_roundtable_qz_amuletlefteye"},
         {clip, "anm_roundtable_use_amuletlefteye"}, {show, "spr_rachelsroom3_zz_roundtable_amuletlefteye"}}},
      {"use_amuletrighteye use_amuletlefteye",
        {{gone, "obj_roundtable_cap"}, {sound, "level3/sfx/aud_tableopen_zz_roundtable"}, {clip, "anm_roundtable_open"},
         {open, "obj_roundtable_ho"},
         {show, "spr_rachelsroom3_zz_roundtable_ho_1"}, {gone, "spr_rachelsroom3_zz_roundtable"}}},
      {"win_roundtable",
        {{needs, "use_amuletrighteye use_amuletlefteye"},
         {gone, "obj_roundtable_ho spr_rachelsroom3_zz_roundtable_ho_1"},
         {show, "spr_rachelsroom3_zz_roundtable_ho_2"}},
        {{take, "get_solvent3 get_rattle"}}},
      {"get_solvent3"},
      {"get_rattle"}}, &TRINKETS},

    {"bed", {
      {"get_collect2_item_12", {{gone, "spr_rachelsroom3_zz_bed_puzzle2"}}},
      {"get_brush_lvl3", {{gone, "spr_rachelsroom3_zz_bed_brush"}, {open, "clk_pillow"}}},
      {"clk_pillow", {{clip, "anm_bed_pillow"}, {open, "use_knife3_2"}}},
      {"use_knife3_2",  // lays the lavender bare, which is seen behind the slingshot
        {{needs, "clk_pillow"}, {feedback, "anm_bed_knef_qz"}, {feedback_sound, "qz_use_knife33"},
         {clip, "anm_bed_knef_use"}, {open, "get_slingshot"},
         {show, "spr_bed_slit obj_bed_use_pouch spr_rachelsroom3_zz_bed_hole"},
         {gone, "spr_rachelsroom3_zz_bed_hole2"}}},
      {"get_slingshot", {{gone, "anm_bed_knef_use"}, {show, "anm_bed_bag_qz"}, {open, "use_pouch"}}},
      {"use_pouch",
        {{needs, "get_slingshot"}, {feedback, "anm_bed_bag_qz"}, {clip, "anm_bed_bag_use"}, {gone, "anm_bed_bag_use"},
         {open, "get_drylavender"}, {show, "spr_rachelsroom3_zz_bed_bag"}}},
      {"get_drylavender", {{gone, "spr_rachelsroom3_zz_bed_bag"}}}}},

    {"treetop", {
      {"use_slingshot",
        {{feedback_stays, "anm_treetop_qz_roadblock_projectile"},
         {refuse, "obj_treetop_use_rattle", {{remark, "bbt_treetop_use_slingshot_wrong"}}},
         {clip, "anm_treetop_roadblock"}, {open, "use_shell obj_treetop_hung"},
         {show, "spr_rachelsroom3_zz_treetop_slingshot"}}},
      {"use_shell",
        {{needs, "use_slingshot"}, {spot, "obj_treetop_use_shell obj_treetop_hung"},
         {feedback_stays, "anm_treetop_qz_roadblock_projectile"},
         {clip, "anm_treetop_projectile"},
         {gone, "anm_treetop_qz_roadblock_projectile anm_treetop_roadblock anm_treetop_projectile"},
         {clip, "anm_treetop_use_roadblock"}, {open, "get_amuletrighteye get_letterr"},
         {show, "spr_rachelsroom3_zz_treetop_letterr spr_rachelsroom3_zz_treetop_amuletrighteye_1"},
         {gone, "spr_rachelsroom3_zz_treetop_1 spr_rachelsroom3_zz_treetop_slingshot"}}},
      {"get_amuletrighteye", {{gone, "spr_rachelsroom3_zz_treetop_amuletrighteye_1"}}},
      {"get_letterr", {{gone, "spr_rachelsroom3_zz_treetop_letterr"}}},
      {"use_rattle",
        {{feedback, "anm_treetop_qz_b"}, {resting, "anm_treetop_fon_bird"},
         {gone, "anm_treetop_tree anm_treetop_fon_3"}, {clip, "vid_treetop_rattle anm_treetop_tree_bird"},
         {gone, "vid_treetop_rattle anm_treetop_tree_bird spr_rachelsroom3_zz_treetop_2"},
         {show, "anm_treetop_fon_4 spr_rachelsroom3_zz_treetop_brush3 spr_rachelsroom3_zz_treetop_grandpianopart3"},
         {open, "get_brush3 get_grandpianopart3"}}},
      {"get_brush3", {{gone, "spr_rachelsroom3_zz_treetop_brush3"}}},
      {"get_grandpianopart3", {{gone, "spr_rachelsroom3_zz_treetop_grandpianopart3"}}}}}}};
// clang-format on

}  // namespace

// Nearly all of the room is the table's doing. The one thing added by hand is the pillow's new
// position, which is a pair of coordinates and so is set by a function instead of a step that
// shows or hides an object.
Module rm_rachelsroom3() {
  // The module is kept in a local variable so that the handler can be attached before it is handed
  // out; the table itself is constexpr and stays as it is.
  Module m = module_of(RACHELSROOM);
  // The name is the table's clk_pillow with _end added, so the pillow is put aside at the end of
  // that click, whose row plays anm_bed_pillow. The two are tied only by this string: if the row
  // is renamed, this has to be renamed with it.
  m["clk_pillow_end"].then(put_pillow_aside);
  return m;
}
