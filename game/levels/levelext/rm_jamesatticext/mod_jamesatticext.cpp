// James's attic: the last guest mends a typewriter, writes to James, and is given the cup that opens his way home.
#include "content/location.h"
#include "levels/levelext/rm_jamesatticext/cubes.h"

using namespace content;

namespace {

// Both key pickups in this attic, get_typewriterkey23ext and get_typewriterkey33ext, hand this one
// path to their flight step, although it lies under the house's sofa. The house writes the same
// path out for get_typewriterkey13ext, so a moved or renamed picture has to be changed there as
// well as here.
constexpr Names KEYS = "assets/levels/levelext/rm_jameshouseext/zz_sofaext/inv/inv_typewriterkey13ext";

// clang-format off
constexpr Location ATTIC = {
  .level = "levelext",
  .view = {"jamesatticext", {
    {"opn_jamesatticext", {}, {{goal, "lvlext_task_8"}}},
    {"see_jamesatticext_return_of_james",
      {{needs, "get_notetojamesext"},
       {movie, "vid_jamesatticext_return_of_james levelext/sfx/aud_see_jamesatticext_return_of_james"},
       {show, "anm_jamesatticext_james_stat"}, {open, "use_notetojamesext"}},
      {{remark, "bbt_jamesatticext_return_of_james"}, {goal, "lvlext_task_9"}}},
    {"use_notetojamesext",
      {{hide, "anm_jamesatticext_james_stat"}, {clip, "anm_jamesatticext_james_paper"},
       {show, "anm_jamesatticext_james_stat"}, {gone, "anm_jamesatticext_james_paper"}}},
    {"dlg_jamesatticext_james",
      {{needs, "use_notetojamesext"}, {open, "get_magiccupext use_magiccupext"},
       {gone, "obj_jamesatticext_bbt_portal"}},
      {{take, "get_magiccupext"}},
      {.away = "anm_jamesatticext_james_stat", .speakers = "james james",
       .gesture = {{clip, "anm_jamesatticext_james_arm:up"}, {loop, "anm_jamesatticext_james_arm:up_static"}}}},
    {"get_magiccupext"},
    {"use_magiccupext",
      {{gone, "anm_jamesatticext_partal_stat"},
       {clip, "anm_jamesatticext_portal_activation"}, {gone, "anm_jamesatticext_portal_activation"},
       {show, "anm_jamesatticext_partal_stat2"},
       {open, "gmg_jamesatticext_homeext"}},
      {{go, "mg_homeext"}}}}},
  .places = {
    {"ladderext", {
      {"get_collect2_item_20", {{gone, "spr_jamesatticext_zz_ladderext_puzzle5"}}},
      {"get_spongeext", {{gone, "spr_jamesatticext_zz_ladderext_rope"}}},
      {"use_picklockext",
        {{feedback, "anm_ladderext_qz_box"}, {clip, "anm_ladderext_use_amulet"},
         {show, "spr_ladderext_carriageext spr_jamesatticext_zz_ladderext_openbox"}, {open, "get_carriageext"},
         {gone, "spr_jamesatticext_zz_ladderext_box"}, {show, "spr_jamesatticext_zz_ladderext_carriageext"}}},
      {"get_carriageext", {{gone, "spr_jamesatticext_zz_ladderext_carriageext"}}}}},

    {"typewriterext", {
      {"get_hacksawext",
        {{gone, "spr_jamesatticext_zz_typewriterext_saw"}, {open, "use_carriageext use_typewriterkey33ext"}}},
      {"use_carriageext",
        {{needs, "get_hacksawext"}, {feedback_stays, "anm_typewriterext_qz"}, {clip, "anm_typewriterext_use_part"},
         {open, "use_paperext"}, {show, "spr_jamesatticext_zz_typewriterext_part"}}},
      {"use_typewriterkey33ext",
        {{needs, "get_hacksawext"}, {feedback_stays, "anm_typewriterext_button_qz"},
         {clip, "anm_typewriterext_use_button"}, {show, "spr_jamesatticext_zz_typewriterext_keys"}}},
      {"use_paperext",
        {{needs, "use_carriageext"}, {feedback_stays, "anm_typewriterext_qz"}, {clip, "anm_typewriterext_use_paper"},
         {show, "spr_jamesatticext_zz_typewriterext_paper1"}}},
      {"win_typewriterext",
        {{needs, "use_paperext use_typewriterkey33ext"}, {hide, "anm_typewriterext_use_paper"},
         {sound, "levelext/sfx/aud_mg_typewriterext"}, {clip, "anm_typewriterext_writ"},
         {gone, "obj_typewriterext_mg_button anm_typewriterext_writ spr_jamesatticext_zz_typewriterext_paper1"},
         {show, "spr_typewriterext_notetojamesext spr_jamesatticext_zz_typewriterext_paper2"},
         {open, "get_notetojamesext"}}},
      {"get_notetojamesext", {{gone, "spr_jamesatticext_zz_typewriterext_paper2"}}}},
      &TYPEWRITER},

    {"atticwindowext", {
      {"get_nailpullerext", {{gone, "spr_jamesatticext_zz_atticwindowext1"}}},
      {"get_typewriterkey23ext", {{flight, KEYS}, {gone, "spr_jamesatticext_zz_atticwindowext_typewriterkey23ext"}}},
      {"use_spongeext",
        {{feedback, "anm_atticwindowext_paper_qz"}, {clip, "anm_atticwindowext_use_rope"},
         {gone, "anm_atticwindowext_use_rope"}, {show, "spr_atticwindowext_paperext"}, {open, "get_paperext"}},
        {{take, "get_paperext"}}},
      {"get_paperext", {{gone, "spr_jamesatticext_zz_atticwindowext2"}}}}},

    {"chestofdrawersext", {
      {"use_nailpullerext",
        {{feedback, "anm_chestofdrawersext_wood_qz"}, {clip, "anm_chestofdrawersext_use_iron"},
         {gone, "anm_chestofdrawersext_use_iron spr_jamesatticext_zz_chestofdrawersext_wood"},
         {open, "use_hacksawext"}}},
      {"use_hacksawext",
        {{needs, "use_nailpullerext"}, {feedback, "anm_chestofdrawersext_box_qz"},
         {clip, "anm_chestofdrawersext_use_saw"},
         {show, "spr_chestofdrawersext_picklockext spr_chestofdrawersext_typewriterkey33ext"},
         {open, "get_picklockext get_typewriterkey33ext"}, {show, "spr_jamesatticext_zz_chestofdrawersext_box_open"},
         {gone, "spr_jamesatticext_zz_chestofdrawersext_box_close"},
         {show, "spr_jamesatticext_zz_chestofdrawersext_picklockext "
                "spr_jamesatticext_zz_chestofdrawersext_typewriterkey33ext"}}},
      {"get_picklockext", {{gone, "spr_jamesatticext_zz_chestofdrawersext_picklockext"}}},
      {"get_typewriterkey33ext",
        {{flight, KEYS}, {gone, "spr_jamesatticext_zz_chestofdrawersext_typewriterkey33ext"}}}}}},
  .expedition = "anm_jamesatticext_james_stat"};
// clang-format on

}  // namespace

// Turns the ATTIC table into a module and adds the one thing that the table doesn't express. The
// steps in the table are tied together by name alone: get_hacksawext opens use_carriageext and
// use_typewriterkey33ext, use_carriageext opens use_paperext, and win_typewriterext needs both
// use_paperext and use_typewriterkey33ext. The win opens get_notetojamesext, which the return of
// James needs in turn. Whoever renames a step must therefore follow its name through each needs,
// open and take, and into the strings below.
Module rm_jamesatticext() {
  // The module has to exist before the hook can be added. The puzzle itself comes in through the
  // table, where typewriterext ends with &TYPEWRITER.
  Module m = module_of(ATTIC);
  m["win_typewriterext_end"].then([] {  // cubes and lights stay in view, also after a load
    // This hook belongs to the end of the win, but it acts only once the win is recorded as done.
    // Without the check, a run before that would set the cubes to 1, 1, 1 and solve the puzzle in
    // the player's place.
    if (!cmn::IsEventDone("win_typewriterext")) return;
    // Writes the winning faces over whatever the state holds, for example 2, 3, 4 at the start, so
    // that running the hook twice gives the same result as running it once.
    TYPEWRITER.rules.solve();
    // It has to follow solve(), which changes numbers and moves no sprite. With each face at 1,
    // draw() sets the cubes to angle 0, both close up and from afar, and gives all three lights
    // full opacity.
    TYPEWRITER.draw();
  });
  return m;
}
