// The forest that stood here before the hotel. A sick deer knows the way back to the present.
#include "content/location.h"
#include "content/search.h"
using namespace content;

namespace {

// clang-format off
constexpr Search MODELS = {
  .tasks = {{"bridge", 6}, {"fence", 4}, {"home", 4}, {"rock", 6}, {"wood", 6}},
  .pictures = "assets/levels/levelext/rm_ancientforestext/zz_treehouseext/task/", .away = -435, .out = -259,
  .group = "obj_treehouseext_ho_all"};

// The places feed each other, so a step cannot be moved alone. By the paired get_ and use_ names,
// the jar from treehouseext and the lid from holeext give get_firefliesext in bushext, the
// fireflies open use_scissorsext in rootsext, and that gives get_grassext. Back in bushext the
// grass also waits for use_deterrentflowerext, whose flower comes from win_treehouseext. Only then
// do get_medicineext and get_twigsext open. An id is repeated in needs, open and take, so renaming
// a step means renaming it in each. MODELS stands above because treehouseext takes its address,
// which a constexpr table can do only with an object of static storage.
constexpr Location ANCIENTFOREST = {
  .level = "levelext",
  .view = {"ancientforestext", {
    {"opn_ancientforestext",
      {{leave, "lobbyext jamesandjessicasroomext behindlabyrinthext"}}, {{goal, "lvlext_task_4"}}},
    {"get_collect_item_10"},
    {"use_medicineext",
      {{feedback_stays, "anm_ancientforestext_qz_az"}, {resting, "anm_ancientforestext_fond_az"},
       {clip, "anm_ancientforestext_medicine"},
       {gone, "anm_ancientforestext_qz_az anm_ancientforestext_medicine"},
       {fade, {"anm_ancientforestext_fond_az", .6}}, {appear, {"anm_ancientforestext_app_az", .6}},
       {clip, "anm_ancientforestext_app_az"}, {gone, "anm_ancientforestext_fond_az"}}},
    {"see_ancientforestext_returnext",
      {{needs, "use_medicineext"}, {clip, "anm_ancientforestext_return"},
       {open, "grm_ancientforestext_hotelvicinityext"}},
      {{remark, "bbt_ancientforestext_returnext"}, {go, "rm_hotelvicinityext"}}}}},
  .places = {
    {"holeext", {
      {"get_lidext", {{gone, "spr_ancientforestext_zz_holeext_cap"}}},
      {"get_mapext", {{gone, "spr_ancientforestext_zz_holeext_map"}}},
      {"use_fileext",
        {{feedback, "anm_holeext_lattice_xx"}, {clip, "anm_holeext_file"},
         {gone, "spr_ancientforestext_zz_holeext_lattice"}, {open, "use_spyglassext"}}},
      {"use_spyglassext",
        {{needs, "use_fileext"}, {feedback, "anm_holeext_pipe_xx"}, {clip, "anm_holeext_pipe"},
         {show, "spr_ancientforestext_zz_holeext_pipe"}, {open, "gmg_ancientforestext_moonlightext"}},
        {{go, "mg_moonlightext"}}}}},

    {"treehouseext", {
      {"get_jarext", {{gone, "spr_ancientforestext_zz_treehouseext_bank"}}},
      {"get_scissorsext"},
      {"use_mapext", {{feedback, "anm_treehouseext_map_qz"}, {clip, "anm_treehouseext_map"}}},
      {"use_compassext",
        {{feedback, "anm_treehouseext_compass_qz"}, {clip, "anm_treehouseext_compass"}}},
      {"win_treehouseext",
        {{needs, "use_mapext use_compassext"}, {sound, "levelext/sfx/aud_win_ho_treehouseext"},
         {fade, "obj_treehouseext_ho_all"}, {wait}},
        {{take, "get_deterrentflowerext"}}},
      {"get_deterrentflowerext"}},
      &MODELS},

    {"bushext", {
      {"get_gemext", {{gone, "spr_ancientforestext_zz_bushext_precious_stone"}}},
      {"get_polaroidext", {{gone, "spr_ancientforestext_zz_bushext_polaroid"}}},
      {"use_jarext",
        {{feedback, "anm_bushext_fifly_qz"}, {resting, "anm_bushext_fifly1"}, {clip, "anm_bushext_bank"},
         {gone, "anm_bushext_bank anm_ancientforestext_zz_bushext_precious_glowworm"},
         {loop, "anm_bushext_bank_static anm_ancientforestext_zz_bushext_precious_glowworm_bank"},
         {open, "use_lidext"}}},
      {"use_lidext",
        {{needs, "use_jarext"}, {feedback, "anm_bushext_bank_qz"}, {resting, "anm_bushext_bank_static"},
         {clip, "anm_bushext_cap"}, {gone, "anm_bushext_cap"}, {open, "get_firefliesext"}},
        {{take, "get_firefliesext"}}},
      {"get_firefliesext", {{gone, "anm_ancientforestext_zz_bushext_precious_glowworm_bank"}}},
      {"use_deterrentflowerext",
        {{feedback_stays, "anm_bushext_flower_qz"}, {resting, "anm_bushext_waps1 anm_bushext_flower"},
         {gone, "anm_bushext_waps1"}, {clip, "anm_bushext_flower"},
         {gone, "anm_bushext_flower anm_bushext_flower_qz spr_ancientforestext_zz_bushext_wasps"},
         {open, "use_grassext"}}},
      {"use_grassext",
        {{needs, "use_deterrentflowerext"}, {feedback, "anm_bushext_branch_qz"}, {clip, "anm_bushext_branch"},
         {gone, "spr_ancientforestext_zz_bushext_broken"}, {show, "spr_ancientforestext_zz_bushext_flower"},
         {show, "spr_ancientforestext_zz_bushext_berries spr_ancientforestext_zz_bushext_twigs"},
         {open, "get_medicineext get_twigsext"}}},
      {"get_medicineext", {{gone, "spr_ancientforestext_zz_bushext_berries"}}},
      {"get_twigsext", {{gone, "spr_ancientforestext_zz_bushext_twigs"}}}}},

    {"rootsext", {
      {"get_collect2_item_18", {{gone, "spr_ancientforestext_zz_rootsext_puzzle3"}}},
      {"get_eyepieceext", {{gone, "spr_ancientforestext_zz_rootsext_eyepiece"}}},
      {"use_firefliesext",
        {{fade, {"spr_rootsext_dark", 1.2}}, {clip, "anm_rootsext_func_glowworm_bank"},
         {gone, "anm_rootsext_func_glowworm_bank spr_ancientforestext_zz_rootsext_darck"},
         {loop, "anm_rootsext_func_glowworm_cycle"}, {show, "spr_ancientforestext_zz_rootsext_glowworm_bank"},
         {open, "use_scissorsext"}}},
      {"use_scissorsext",
        {{needs, "use_firefliesext"}, {feedback, "anm_rootsext_func_thorn_xx"},
         {gone, "anm_rootsext_func_front_grass"}, {clip, "anm_rootsext_func_use_scissors"},
         {gone, "spr_ancientforestext_zz_rootsext_cut_grass"}, {open, "get_fileext get_grassext"},
         {show, "spr_ancientforestext_zz_rootsext_grassext"}},
        {{take, "get_grassext"}}},
      {"get_grassext", {{gone, "spr_ancientforestext_zz_rootsext_grassext"}}},
      {"get_fileext", {{gone, "spr_ancientforestext_zz_rootsext_file"}}}}}}};
// clang-format on

}  // namespace

// The table has internal linkage, so other source files reach this room through this function. The
// way out is see_ancientforestext_returnext: it needs use_medicineext, plays
// anm_ancientforestext_return, opens the passage and goes to rm_hotelvicinityext. No gone entry
// for that clip stands here; the opening step of the grounds has it, under the name
// rm_ancientforestext, so the clip and the room name must stay the same in both tables. In
// treehouseext, win_treehouseext needs both use_mapext and use_compassext and fades
// obj_treehouseext_ho_all, the same group MODELS names. The tasks there add up to 6 + 4 + 4 + 6 +
// 6 = 26.
Module rm_ancientforestext() { return module_of(ANCIENTFOREST); }
