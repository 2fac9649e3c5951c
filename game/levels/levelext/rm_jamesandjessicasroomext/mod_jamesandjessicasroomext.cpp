// The room that James and Jessica have left, and what its nooks still hold.
#include "content/location.h"
#include "levels/levelext/rm_jamesandjessicasroomext/tiles.h"

using namespace content;

namespace {

// Both get_colorpieces23ext and get_colorpieces33ext use this path for their flight, so changing
// it changes both. It points into the lobby's folder, not this room's, and moving the lobby's
// pictures therefore affects this room as well. It must be declared before ROOM, and at namespace
// scope it has static storage, which lets a constexpr table refer to it.
constexpr char TILES[] = "assets/levels/levelext/rm_lobbyext/zz_windowext/inv/inv_colorpieces13ext";

// clang-format off
constexpr Location ROOM = {
  .level = "levelext",
  .view = {"jamesandjessicasroomext", {
    {"opn_jamesandjessicasroomext"},
    {"see_jamesandjessicasroomext_flashback_james",
      {{needs, "opn_jamesandjessicasroomext"},
       {movie, "vid_lobbyext_flashback_james levelext/sfx/aud_see_jamesandjessicasroomext_flashback"}},
      {{remark, "bbt_jamesandjessicasroomext_flashback_james"}}},
    {"get_collect_item_13"}}},
  .places = {
    {"oncabinetext", {
      {"get_glueext", {{gone, "spr_jamesandjessicasroomext_zz_oncabinetext_glueext"}}},
      {"get_colorpieces23ext",
        {{flight, TILES}, {gone, "spr_jamesandjessicasroomext_zz_oncabinetext_colorpieces23ext"}}},
      {"get_glueext get_colorpieces23ext", {{open, "use_matchesext"}}},
      {"use_matchesext",
        {{needs, "get_colorpieces23ext get_glueext"}, {feedback_stays, "anm_oncabinetext_qz_matches"},
         {spot, "obj_oncabinetext_use_matchesext obj_oncabinetext_use_matchesext2"},
         {fade, "anm_oncabinetext_qz_matches"}, {clip, "vid_oncabinetext_match"},
         {gone, "anm_oncabinetext_qz_matches vid_oncabinetext_match spr_oncabinetext_candle "
                "spr_jamesandjessicasroomext_zz_oncabinetext_dark"},
         {loop, "vid_oncabinetext_match_loop"}, {show, "spr_jamesandjessicasroomext_zz_oncabinetext_flame"},
         {open, "use_improvisedhookext"}}},
      {"use_improvisedhookext",
        {{needs, "use_matchesext"}, {feedback, "anm_oncabinetext_qz_hook"}, {clip, "anm_oncabinetext_hook_use"},
         {gone, "anm_oncabinetext_hook_use"},
         {open, "get_greencrystalext get_kaleidoscopeext"}}},
      {"get_greencrystalext", {{gone, "spr_jamesandjessicasroomext_zz_oncabinetext_crystal"}}},
      {"get_kaleidoscopeext", {{gone, "spr_jamesandjessicasroomext_zz_oncabinetext_kaleidoscope"}},
        {{goal, "lvlext_task_3"}}}}},

    {.name = "underceilingext", .elements = {
      {"get_colorpieces33ext", {{flight, TILES}, {gone, "spr_jamesandjessicasroomext_zz_underceilingext_mosaic"}}},
      {"use_stethoscopeext",
        {{feedback, "anm_underceilingext_stethoscope_qz"},
         {clip, "anm_underceilingext_stethoscope_use"}, {gone, "anm_underceilingext_stethoscope_use"},
         {show, "anm_underceilingext_hammer_qz spr_jamesandjessicasroomext_zz_underceilingext_cross"},
         {open, "use_hammerext"}}},
      {"use_hammerext",
        {{needs, "use_stethoscopeext"}, {feedback_stays, "anm_underceilingext_hammer_qz"},
         {clip, "anm_underceilingext_hammer_use"},
         {gone, "anm_underceilingext_hammer_use anm_underceilingext_hammer_qz "
                "spr_jamesandjessicasroomext_zz_underceilingext_cross"},
         {show, "anm_underceilingext_wall spr_jamesandjessicasroomext_zz_underceilingext_hole"},
         {open, "get_matchesext get_hookext"}}},
      {"get_matchesext", {{gone, "spr_jamesandjessicasroomext_zz_underceilingext_matches"}}},
      {"get_hookext", {{gone, "spr_jamesandjessicasroomext_zz_underceilingext_hook"}}}},
     .opened = {{unless, "use_stethoscopeext", {{remark, "bbt_underceilingext_opn"}}}}},

    {"tableext", {
      {"use_colorpieces33ext",
        {{feedback, "anm_tableext_qz"}, {clip, "anm_tableext_app"},
         {show, "spr_jamesandjessicasroomext_zz_tableext_tiles"}}},
      {"win_tableext",
        {{needs, "use_colorpieces33ext"}, {hide, "obj_tableext_cell"},
         {show, "anm_tableext_mmg_back spr_tableext_stethoscopeext spr_tableext_brokenvaseext"},
         {sound, "levelext/sfx/aud_win_mg_puzzle_james_val"}, {clip, "anm_tableext_mmg_win"},
         {gone, "obj_tableext_mg"}, {show, "spr_jamesandjessicasroomext_zz_tableext_open"},
         {open, "get_stethoscopeext get_brokenvaseext"},
         {show, "spr_jamesandjessicasroomext_zz_tableext_stethoscopeext "
                "spr_jamesandjessicasroomext_zz_tableext_brokenvaseext"}}},
      {"get_stethoscopeext", {{gone, "spr_jamesandjessicasroomext_zz_tableext_stethoscopeext"}}},
      {"get_brokenvaseext", {{gone, "spr_jamesandjessicasroomext_zz_tableext_brokenvaseext"}}}},
      &TABLE},

    {"balconyledgeext", {
      {"get_hammerext", {{gone, "spr_jamesandjessicasroomext_zz_balconyledgeext_hammer"}}},
      {"get_vasepartext", {{gone, "spr_jamesandjessicasroomext_zz_balconyledgeext_shard"}}},
      {"get_hammerext get_vasepartext", {{open, "use_netext"}}},
      {"use_netext",
        {{needs, "get_hammerext get_vasepartext"}, {early, "bbt_balconyledgeext_full"},
         {feedback_stays, "anm_balconyledgeext_qz_net"},
         {clip, "anm_balconyledgeext_use_net"},
         {gone, "anm_balconyledgeext_qz_net spr_jamesandjessicasroomext_zz_balconyledgeext_key "
                "obj_jamesandjessicasroomext_bbt_storageext"},
         {show, "spr_jamesandjessicasroomext_ho_storageext"}, {open, "gho_jamesandjessicasroomext_storageext"}},
        {{remark, "bbt_balconyledgeext_after_use_netext"}}}}}}};
// clang-format on

}  // namespace

// The places depend on each other here. Tiles from underceilingext go to tableext, whose
// win_tableext opens the stethoscope and the broken vase. The stethoscope opens use_hammerext in
// underceilingext, the hammer itself comes from balconyledgeext, and the wall then gives matches
// and hook. In oncabinetext the joint entry for glue and tiles opens use_matchesext, which opens
// use_improvisedhookext, and taking the kaleidoscope sets lvlext_task_3. The remark on opening
// underceilingext is tied to use_stethoscopeext being undone.
Module rm_jamesandjessicasroomext() {
  // ROOM is constexpr and cannot be changed, so the extra entry goes into the Module built from
  // it. It is kept in a local for that reason, where a room described by its table alone can
  // return the result of module_of at once.
  Module m = module_of(ROOM);
  // The key starts with tableext, the place in ROOM that is given &TABLE, so renaming that place
  // means changing this string too. This has to come after module_of, which supplies the Module
  // being added to, and before the return, or the caller would get the room without this entry.
  m["tableext_Skip"] = skip_table;
  return m;
}
