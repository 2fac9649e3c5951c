// The roof: James finds a way over the precipice and gives Rachel her wedding. Here the main story ends.
#include "content/location.h"
#include "content/search.h"
#include "levels/common/touch/port.h"
#include "platform/device.h"
#include "shared/analytics.h"
using namespace content;

namespace {

// What moves in the last film, from one of its seconds to another.
struct Move {
  // The same object may stand in more than one row: the couple has one row that moves it and one
  // that shrinks it, both from second 25 to 30.3.
  Names object;
  // The channel decides how many values end each key: one for SCALE and OPACITY, an x and a y for
  // POSITION.
  scene::Channel channel;
  // A key starts with its time in seconds, counted from the start of the film, and ends with its
  // values. So {9.6, 0, 900, 580} to {13, 0, 754, 580} slides a picture 146 to the left in 3.4
  // seconds.
  scene::Key from, to;
};
using enum scene::Channel;

// clang-format off
const Move OUTRO_MOVES[] = {
  {"spr_hotelroof_outro_3_1_rays",        SCALE,    {0, 0, .3},            {5, 0, 1.5}},
  {"spr_hotelroof_outro_3_2_valentine",   OPACITY,  {6.5, 0, 0},           {9, 0, 1}},
  {"spr_hotelroof_outro_3_3_valentine",   POSITION, {9.6, 0, 900, 580},    {13, 0, 754, 580}},
  {"spr_hotelroof_outro_3_5_petals",      POSITION, {19.6, 0, 540, 80},    {25.3, 0, 490, 620}},
  {"obj_hotelroof_outro_3_6_couple",      POSITION, {25, 0, 440, 520},     {30.3, 0, 730, 230}},
  {"obj_hotelroof_outro_3_6_couple",      SCALE,    {25, 0, 1},            {30.3, 0, .3}},
  {"spr_hotelroof_outro_3_6_moon",        POSITION, {26.5, 0, 760, 112},   {30.3, 0, 930, 70}},
  {"spr_hotelroof_outro_3_6_rays",        OPACITY,  {26.5, 0, 0},          {30, 0, 1}},
  {"spr_hotelroof_outro_3_ce",            OPACITY,  {30, 0, 0},            {30.3, 0, 1}},
  {"spr_hotelroof_outro_3_9_car",         POSITION, {40, 0, 60, 580},      {45.5, 0, 980, 580}},
  {"obj_hotelroof_outro_3_10_photograph", SCALE,    {45, 0, 1.2},          {51, 0, 1.4}}};
// clang-format on

void begin_outro() {
  // Both reports are made as the film begins, not when it ends, because see_outro_3 has its run
  // step ahead of its movie step. Moving that step behind the movie would also start the moves
  // below too late for their times.
  device::analytics(analytics::STORY_FINISHED);
  port::IsAllProgressDone("main_game");
  for (const Move& move : OUTRO_MOVES) {
    // A copy is changed because the table is const, and because the row's own first key is still
    // needed as the second of the three.
    scene::Key start = move.from;
    // The extra key at 0 keeps an object at its first value until its move is due. Valentine in
    // 3_2 gets opacity 0 at 0, 0 at 6.5 and 1 at 9, so he stays unseen for 6.5 seconds and then
    // fades in. The first row starts at 0 anyway and simply gets the same key twice.
    start.time = 0;
    scene::animate(move.object, move.channel, {start, move.from, move.to});
  }
}

// A run step of see_hotelroof_thrown_insurance calls this between hiding the resting people and
// playing the clip of the throw. It has to stay right before that clip, since the times below are
// meant to go with it.
void throw_rope() {
  // The first two keys are the same point, so the rope waits there for .8 seconds. It then takes
  // 1.5 seconds to get from (30, -20) to (-144, 346). If the clip's timing changes, the .8 and the
  // 2.3 have to follow it.
  scene::animate("anm_hotelroof_insurance_flying", POSITION, {{0, 0, 30, -20}, {.8, 0, 30, -20}, {2.3, 1, -144, 346}});
}

// clang-format off
constexpr Search BEHIND_THE_WINDOW = {
  .tasks = {{"icon1"}, {"icon2"}, {"icon3"}, {"icon4"}, {"icon5"}, {"icon6"}},
  .pictures = "assets/levels/level3/rm_hotelroof/zz_window3/icons/", .away = -343, .out = -160};

// Two scenes hang on pairs of uses. The rockshoes and the insurance together bring the fall, which
// opens the precipice's iron, bird and ladder rows. The iron breaks the window, where the search
// yields the ladder; the cage and the window's grain win the bird from the pigeonry. Bird and
// ladder may be used in either order, and the row naming both clears their separate pictures and
// opens the mountains. There, Rachel's pad comes before her rings, and rings and buttonhole before
// the watch. The outro needs all four, then goes to the credits.
constexpr Location ROOF = {
  .level = "level3",
  .view = {"hotelroof", {
    {"opn_hotelroof", {}, {{goal, "lvl3_task_4"}}},
    {"get_collect_item_8"},
    {.name = "see_hotelroof_screams_of_help", .steps =
      {{spot, "obj_hotelroof_see_hotelroof_screams_of_help"},
       {sound, "level3/voc/aud_hotelroof_scream_of_help_1_voc"}, {remark, "bbt_hotelroof_screams_of_help jassica"},
       {hide, "anm_hotelroof_anims_people_statiks"}, {clip, "anm_hotelroof_anims_cry_for_help"},
       {gone, "anm_hotelroof_anims_cry_for_help"}, {show, "anm_hotelroof_anims_people_statiks"}},
      .sound = "-"},
    {"see_hotelroof_james_voice",
      {{needs, "see_hotelroof_screams_of_help"}, {remark, "bbt_hotelroof_james_voice james"},
       {sound, "level3/voc/aud_hotelroof_scream_of_help_2_voc"}, {wait, 3}}},
    {.name = "see_hotelroof_thrown_insurance", .steps =
      {{needs, "see_hotelroof_james_voice"},
       {sound, "level3/voc/aud_hotelroof_scream_of_help_3_voc"}, {remark, "bbt_hotelroof_thrown_insurance"},
       {hide, "anm_hotelroof_anims_people_statiks"}, {run, throw_rope}, {clip, "anm_hotelroof_anims_insurance"},
       {gone, "anm_hotelroof_anims_insurance"}, {show, "anm_hotelroof_anims_people_statiks spr_hotelroof_insurance"},
       {open, "get_insurance"}},
      .then = {{remark, "bbt_hotelroof_thrown_insurance_after"}}, .sound = "-"},
    {"get_insurance"},
    {"use_rockshoes",
      {{feedback, "anm_hotelroof_qz"}, {clip, "anm_hotelroof_az_mountains_1"},
       {gone, "anm_hotelroof_az_mountains_1"}, {show, "spr_hotelroof_footholds"}}},
    {"use_insurance",
      {{feedback, "anm_hotelroof_qz_royp"}, {clip, "anm_hotelroof_az_mountains_royp"},
       {gone, "anm_hotelroof_az_mountains_royp"}, {show, "anm_hotelroof_roup_statiks"}}},
    {"see_hotelroof_fall",
      {{needs, "use_rockshoes use_insurance"}, {movie, "vid_hotelroof_fall level3/sfx/aud_see_hotelroof_fail"},
       {picture, "zz_precipice assets/levels/level3/rm_hotelroof/zz_precipice/back_2"},
       {show, "spr_precipice_pieceofiron spr_precipice_patch_pieceofiron spr_hotelroof_zz_precipice_pieceofiron"},
       {open, "get_pieceofiron use_magicbird use_ladder3"}},
      {{remark, "bbt_hotelroof_fall"}}},
    {"see_hotelroof_ladder",
      {{needs, "use_magicbird use_ladder3"}, {clip, "anm_hotelroof_anims_bracing"},
       {gone, "anm_hotelroof_anims_bracing"}, {show, "anm_hotelroof_anims_bracing_statiks"}}},
    {"see_outro_3",
      {{needs, "use_pad use_weddingrings3 use_buttonhole use_watch3"}, {run, begin_outro},
       {movie, "vid_hotelroof_outro_3 level3/voc/aud_see_outro_3_voc level3/sfx/aud_see_outro_3"}},
      {{go, "rm_credits"}}}}},

  .places = {
    {.name = "precipice", .elements = {
      {"get_cage", {{gone, "spr_hotelroof_zz_precipice_1"}}},
      {"get_pieceofiron", {{gone, "spr_hotelroof_zz_precipice_pieceofiron"}}},
      {"use_magicbird",
        {{feedback_stays, "anm_precipice_qz"}, {clip, "anm_precipice_use_b"}, {gone, "anm_precipice_use_b"},
         {show, "anm_precipice_fon_b spr_hotelroof_zz_precipice_2"}}},
      {"use_ladder3",
        {{needs, "get_pieceofiron"}, {feedback_stays, "anm_precipice_qz"}, {clip, "anm_precipice_use_l"}}},
      {"use_magicbird use_ladder3",
        {{gone, "anm_precipice_use_l anm_precipice_fon_b spr_hotelroof_zz_precipice_2"},
         {sound, "level3/sfx/aud_bird_ladder_hotelroof"}, {clip, "anm_precipice_l_b"},
         {show, "spr_hotelroof_zz_precipice_3"}, {open, "gzz_hotelroof_mountains"}}}},
      .opened = {{when, "see_hotelroof_fall", {{unless, "get_pieceofiron", {{remark, "bbt_precipice_pieceofiron"}}}}}}},

    {"mountains", {
      {"dlg_hotelroof_jessica_rachel", {{open, "use_pad use_buttonhole"}}, {}, {.speakers = "jassica rachel"}},
      {"use_pad",
        {{feedback, "anm_mountains_pad_qz"},
         {refuse, "obj_mountains_use_buttonhole", {{remark, "bbt_mountains_use_pad"}}}, {appear, "spr_mountains_pad"},
         {clip, "anm_mountains_rachel_arm:rachel_up_pad"}, {loop, "anm_mountains_rachel_arm:rachel_up_pad_statiks"},
         {open, "use_weddingrings3"}}},
      {"use_weddingrings3",
        {{needs, "use_pad"}, {feedback, "anm_mountains_weddingrings_qz"}, {appear, "spr_mountains_weddingrings"},
         {clip, "anm_mountains_rachel_arm:rachel_up_weddingrings"},
         {loop, "anm_mountains_rachel_arm:rachel_up_weddingrings_statiks"}}},
      {"use_buttonhole",
        {{feedback, "anm_mountains_boutonniere_qz"},
         {refuse, "obj_mountains_use_pad obj_mountains_use_weddingrings3",
           {{remark, "bbt_mountains_use_buttonhole"}}},
         {hide, "anm_mountains_jessica_statiks"}, {clip, "anm_mountains_jessica_boutonniere"},
         {gone, "anm_mountains_jessica_boutonniere"},
         {show, "anm_mountains_jessica_statiks spr_mountains_buttonhole"}}},
      {.name = "see_jessica_voc", .steps =
        {{needs, "use_weddingrings3 use_buttonhole"},
         {sound, "level3/voc/aud_use_buttonhole_voc"}, {remark, "bbt_jessica_voc jassica"},
         {hide, "anm_mountains_jessica_statiks"}, {clip, "vid_mountains_jessica_voc"},
         {hide, "vid_mountains_jessica_voc"}, {show, "anm_mountains_jessica_statiks"}, {open, "use_watch3"}},
        .sound = "-"},
      {"use_watch3",
        {{needs, "see_jessica_voc"}, {feedback, "anm_mountains_watch_qz"}, {clip, "anm_mountains_jessica_watch"}}}}},

    {"window3", {
      {"get_grain", {{gone, "spr_hotelroof_zz_window3_fake"}}},
      {"use_pieceofiron",
        {{needs, "get_grain"}, {feedback, "anm_window3_glass_qz"}, {clip, "anm_window3_iron_appl"},
         {gone, "spr_hotelroof_zz_window3_glass"}, {show, "spr_hotelroof_zz_window3_glass_broke"},
         {open, "obj_window3_ho"}}},
      {"win_window3", {{needs, "use_pieceofiron"}, {gone, "obj_window3_ho"}}, {{take, "get_ladder3"}}},
      {"get_ladder3"}}, &BEHIND_THE_WINDOW},

    {"pigeonry", {
      {"use_cage",
        {{feedback_stays, "anm_pigeonry_qz_cage"}, {clip, "anm_pigeonry_use_cage"},
         {gone, "spr_hotelroof_zz_pigeonry_1"}, {show, "spr_hotelroof_zz_pigeonry_2"}, {open, "use_grain"}}},
      {"use_grain",
        {{needs, "use_cage"}, {feedback, "anm_pigeonry_qz_grain"}, {gone, "anm_pigeonry_use_cage anm_pigeonry_fon_2"},
         {clip, "anm_pigeonry_bird"}, {gone, "anm_pigeonry_bird spr_hotelroof_zz_pigeonry_2"},
         {show, "spr_pigeonry_magicbird anm_pigeonry_fon_4 anm_pigeonry_qz_cage spr_hotelroof_zz_pigeonry_3"},
         {open, "get_magicbird"}}},
      {"get_magicbird", {{gone, "spr_hotelroof_zz_pigeonry_3"}, {show, "spr_hotelroof_zz_pigeonry_4"}}},
      {"get_collect2_item_15", {{gone, "spr_hotelroof_zz_pigeonry_piece"}}}}}},
  .expedition = "anm_hotelroof_anims_people_statiks"};
// clang-format on

}  // namespace

// The module is built from the ROOF table, with one addition made by hand: ROOF knows begin_outro
// only as a function to run, so the objects that it animates appear nowhere in the table and need
// a check of their own.
Module rm_hotelroof() {
  Module m = module_of(ROOF);
  m["Check"].then([] {
    // This walks the same rows that begin_outro animates, so a row added to OUTRO_MOVES is covered
    // without a change here. The couple is looked up twice, once for each of its rows.
    for (const Move& move : OUTRO_MOVES) check_objects("rm_hotelroof", move.object);
  });
  return m;
}
