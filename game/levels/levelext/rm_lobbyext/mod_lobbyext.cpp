// The lobby after everybody has left: two sealed doors, and the window whose light and pictures open them.
#include "content/location.h"
#include "levels/levelext/rm_lobbyext/window.h"
using namespace content;

namespace {

// The portal spreads over the seal and the mist that hung before it.
void raise_portal() {
  // The table calls this as the run step of use_jamesbuttonext, listed just before the clip of
  // this same sprite, so that the new depth is in place when the clip begins. Listed after the
  // clip, it would come too late for the portal's spreading to be seen in front.
  scene::set("anm_portaltojamesandjessicasroomext_op", {.depth = 30});
  // This depth is set in the same call and differs from the 30 above, so the two sprites don't
  // share a layer. Change them together if their order among the other sprites has to move.
  scene::set("anm_portaltojamesandjessicasroomext_fon_2", {.depth = 25});
}

// clang-format off
constexpr Location LOBBY = {
  .level = "levelext",
  .view = {"lobbyext", {
    {"opn_lobbyext", {{leave, "betweenworldsext"}}},
    {"see_lobbyext_flashback_ritual",
      {{needs, "opn_lobbyext"},
       {movie, "vid_lobbyext_flashback_ritual levelext/sfx/aud_see_lobbyext_flashback_ritual"}},
      {{remark, "bbt_lobbyext_flashback_ritual"}, {goal, "lvlext_task_2"}}},
    {"get_collect_item_12"}}},
  .places = {
    {"portaltojamesandjessicasroomext", {
      {"get_vesselext",
        {{gone, "anm_portaltojamesandjessicasroomext_fon_1 spr_lobbyext_zz_portaltojamesandjessicasroomext_vase"},
         {open, "use_orangecrystalext"}}},
      {"use_orangecrystalext",
        {{needs, "get_vesselext"}, {feedback, "anm_portaltojamesandjessicasroomext_qz_crystal"},
         {clip, "anm_portaltojamesandjessicasroomext_use_crystal"},
         {gone, "anm_portaltojamesandjessicasroomext_use_crystal"},
         {show, "anm_portaltojamesandjessicasroomext_use_button "
                "spr_lobbyext_zz_portaltojamesandjessicasroomext_crystal"},
         {open, "use_jamesbuttonext"}}},
      {"use_jamesbuttonext",
        {{needs, "use_orangecrystalext"}, {feedback_stays, "anm_portaltojamesandjessicasroomext_qz_button"},
         {clip, "anm_portaltojamesandjessicasroomext_use_button"},
         {run, raise_portal}, {clip, "anm_portaltojamesandjessicasroomext_op"},
         {show, "spr_lobbyext_zz_portaltojamesandjessicasroomext_port"}, {gone, "spr_lobbyext_chains"},
         {open, "grm_lobbyext_jamesandjessicasroomext"}}}}},

    {"portaltostreetext", {
      {"use_greencrystalext",
        {{feedback, "anm_portaltostreetext_qz_crystal"},
         {clip, "anm_portaltostreetext_use_crystal"}, {gone, "anm_portaltostreetext_use_crystal"},
         {show, "anm_portaltostreetext_use_brillock spr_lobbyext_zz_portaltostreetext_crystal_1"},
         {open, "use_palmtrinketext"}, {gone, "obj_portaltostreetext_bbt_hand"}}},
      {"use_palmtrinketext",
        {{needs, "use_greencrystalext"}, {feedback, "anm_portaltostreetext_qz_brillock"},
         {fade, {"anm_portaltostreetext_fon_3", 1}}, {clip, "anm_portaltostreetext_use_brillock"},
         {clip, "anm_portaltostreetext_fon_4"},
         {show, "spr_lobbyext_zz_portaltostreetext_port_1"}, {gone, "spr_lobbyext_front_chains"},
         {open, "grm_lobbyext_behindlabyrinthext"}}}}},

    {"windowext", {
      {"get_jamesbuttonext", {{gone, "spr_lobbyext_zz_windowext_button"}},
        {{remark, "bbt_windowext_get_jamesbuttonext"}}},
      {"use_magnifyingglassext",
        {{feedback, "anm_windowext_qz_magnifier"},
         {refuse, "obj_windowext_bbt_ice obj_windowext_bbt_tripod", {{remark, "bbt_windowext_use_magnifyingglassext"}}},
         {clip, "anm_windowext_magnifier"},
         {show, "spr_lobbyext_zz_windowext_lens"}, {open, "use_vesselext"}}},
      {"use_vesselext",
        {{needs, "use_magnifyingglassext"}, {feedback, "anm_windowext_qz_jug"},
         {refuse, "obj_windowext_bbt_ice", {
           {unless, "use_magnifyingglassext", {{remark, "bbt_windowext_use_magnifyingglassext"}}},
           {when, "use_magnifyingglassext", {{remark, "bbt_windowext_use_vesselext"}}}}},
         {clip, "anm_windowext_jug"},
         {gone, "anm_windowext_jug anm_windowext_magnifier"},
         {sound, "levelext/sfx/aud_light_through_glass"}, {fade, {"spr_windowext_ice", 1.5}},
         {clip, "anm_windowext_jug_1"},
         {show, "spr_lobbyext_zz_windowext_jug spr_lobbyext_zz_windowext_crystal spr_lobbyext_zz_windowext_tile"},
         {gone, "spr_lobbyext_zz_windowext_ice obj_windowext_bbt_ice obj_windowext_bbt_tripod"},
         {open, "get_orangecrystalext get_colorpieces13ext"}},
        {{remark, "bbt_windowext_after_use_vessel_magnifyingglass"}}},
      {"get_orangecrystalext", {{gone, "spr_lobbyext_zz_windowext_crystal"}}},
      {"get_colorpieces13ext",
        {{flight, "assets/levels/levelext/rm_lobbyext/zz_windowext/inv/inv_colorpieces13ext"},
         {gone, "spr_lobbyext_zz_windowext_tile"}}},
      {"use_hapinsphotoext",
        {{feedback, "anm_windowext_qz_photo"}, {clip, "anm_windowext_photo"},
         {show, "spr_lobbyext_zz_windowext_photo"}}},
      {"use_kaleidoscopeext",
        {{needs, "use_hapinsphotoext"}, {clip, "anm_windowext_kaleidoscope"},
         {gone, "anm_windowext_kaleidoscope anm_windowext_photo"}, {clip, "anm_windowext_mg_open"},
         {show, "spr_lobbyext_zz_windowext_kaleidoscope"}},
        {{remark, "bbt_windowext_after_use_kaleidoscopeext"}}},
      {"win_windowext",
        {{needs, "use_hapinsphotoext use_kaleidoscopeext"}, {run, lobbyext::turn_rings_back}, {wait},
         {fade, "obj_windowext_all obj_windowext_up"}, {wait}, {remark, "bbt_windowext_get_palmtrinketext"}}}},
      &lobbyext::WINDOW}}};
// clang-format on

}  // namespace

// Builds the lobby from its table and then adds the rings. The window and the first portal depend
// on each other: get_vesselext at the portal opens use_orangecrystalext there, while at the window
// use_magnifyingglassext opens use_vesselext, which opens get_orangecrystalext. Back at the
// portal, use_orangecrystalext opens use_jamesbuttonext, and that opens the way to the next room.
// A step that is renamed or moved in one place must be followed into the other.
Module rm_lobbyext() {
  // The table brings in the search through &lobbyext::WINDOW and names turn_rings_back as a step
  // of the win, but it says nothing about how the rings are dragged, drawn or kept.
  Module m = module_of(LOBBY);
  // Hooks the rings onto the module just built, which is why it comes second. It changes m in
  // place, adding to its Init step and to the beginning of win_windowext. Without this call the
  // rings would not answer the pointer, and the saved angles would not be shown when the search
  // begins. At the win, turn_rings_back only starts the motions and returns, so the wait listed
  // after it in the table stands between the turning and the fade.
  lobbyext::add_rings(m);
  return m;
}
