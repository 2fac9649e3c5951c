// The strange room: a lady's boudoir with a waterfall in it, through which James crosses to the other side.
#include "content/location.h"
using namespace content;

namespace {

// The loop is started when a place opens and stopped when it closes, and both steps must name the
// same sound, hence the constants. FIRE is also stopped in the middle of use_water, and its start
// stands under unless use_water, so a fire that has been put out stays silent on later visits.
// WATER has no such condition and sounds at each opening.
constexpr Names WATER = "level2/env/aud_zz_waterfall_env", FIRE = "level2/env/aud_zz_fireplace_env";

// clang-format off
constexpr Steps READING = {
  {gone, "anm_waterfall_use_i anm_waterfall_use_z"}, {meanwhile, "anm_waterfall_use_z_i"},
  {sound, "level2/sfx/aud_move_hands_strangeroom level2/voc/aud_james_cast_spell_voc"},
  {remark, "bbt_strangeroom_read_before_outro_2_1"}, {wait, 2},
  {remark, "bbt_strangeroom_read_before_outro_2_2"}, {wait, 2},
  {remark, "bbt_strangeroom_read_before_outro_2_3"}, {wait, 2},
  {remark, "bbt_strangeroom_read_before_outro_2_4"}, {wait, 2},
  {remark, "bbt_strangeroom_read_before_outro_2_5"}, {wait, 2}};

// Two threads meet at the waterfall. There use_bucket opens the key, the key opens the water, and
// the water opens use_spell and use_tincture, which also need both finds. The spell itself is
// taken in the talk that needs win_beauty, so the coffee table has to be finished first. When
// spell and tincture are both used, READING plays: it removes the two single clips, runs the joint
// one meanwhile, and spaces five remarks 2 seconds apart, 10 in all. see_outro_2 needs the same
// pair and ends in next_chapter, so nothing in this room can follow it.
constexpr Location STRANGEROOM = {
  .level = "level2",
  .view = {"strangeroom", {
    {"opn_strangeroom", {{in, "rm_catacombs", {{gone, "anm_catacombs_happin"}}}}, {{remark, "bbt_strangeroom_opn"}}},
    {"get_collect_item_5"},
    {"dlg_strangeroom_hepin2_3", {{needs, "win_beauty"}}, {{take, "get_spell"}, {goal, "lvl2_task_5"}},
      {.away = "anm_strangeroom_happin_statiks", .speakers = "happin",
       .gesture = {{clip, "anm_strangeroom_hepin2_3_arm:up"}, {loop, "anm_strangeroom_hepin2_3_arm:up_statiks"}}}},
    {"get_spell"},
    {"see_outro_2",
      {{needs, "use_spell use_tincture"},
       {movie, "vid_strangeroom_outro_2 level2/voc/aud_see_outro_2_voc level2/sfx/aud_see_outro_2"}},
      {{next_chapter, "level3"}}}}},
  .places = {
    {.name = "waterfall", .elements = {
      {"use_bucket",
        {{feedback, "anm_waterfall_qz_key"}, {clip, "vid_waterfall_bucket"},
         {gone, "vid_waterfall_bucket spr_strangeroom_zz_waterfall_adrift"},
         {show, "spr_waterfall_water spr_waterfall_key spr_waterfall_pach2"}, {open, "get_key"},
         {show, "spr_strangeroom_zz_waterfall_water spr_strangeroom_zz_waterfall_key"}}},
      {"get_key", {{gone, "spr_waterfall_pach2"}, {open, "get_water"}, {gone, "spr_strangeroom_zz_waterfall_key"}}},
      {"get_water",
        {{open, "use_spell use_tincture"}, {gone, "obj_waterfall_bbt_lectern spr_strangeroom_zz_waterfall_water"}}},
      {"use_spell",
        {{needs, "get_key get_water"}, {clip, "anm_waterfall_use_i"}, {show, "spr_strangeroom_zz_waterfall_scroll"}}},
      {"use_tincture",
        {{needs, "get_key get_water"}, {clip, "anm_waterfall_use_z"}, {show, "spr_strangeroom_zz_waterfall_dye"}}},
      {"use_spell use_tincture", READING}},
     .opened = {{sound_loop, WATER}}, .closed = {{sound_off, WATER}}},

    {.name = "fireplace", .elements = {
      {"use_water",
        {{feedback, "vid_fireplace_fireplace_qz"}, {resting, "vid_fireplace_fire"},
         {clip, "vid_fireplace_bucket"}, {sound_off, FIRE}, {gone, "vid_fireplace_bucket"}, {clip, "anm_fireplace_t"},
         {fade, {"anm_fireplace_t", .4}}, {wait, .4}, {gone, "anm_fireplace_t vid_strangeroom_fireplace "
                                                            "spr_strangeroom_fireplace_1"},
         {show, "spr_strangeroom_fireplace_2"}, {open, "use_poker"}}},
      {"use_poker",
        {{needs, "use_water"}, {feedback, "anm_fireplace_qz"}, {clip, "anm_fireplace_use"},
         {open, "get_box get_doorknob"},
         {show, "spr_strangeroom_fireplace_3"}, {gone, "spr_strangeroom_fireplace_2"}}},
      {"get_box",
        {{flight, "assets/levels/level2/rm_strangeroom/zz_fireplace/inv/inv_box"},
         {gone, "spr_strangeroom_fireplace_box"}}},
      {"get_doorknob", {{gone, "spr_strangeroom_fireplace_handle"}}}},
     .opened = {{unless, "use_water", {{sound_loop, FIRE}}}}, .closed = {{sound_off, FIRE}}},

    {"balconydoor", {
      {"get_collect2_item_10", {{gone, "spr_strangeroom_zz_balconydoor_collect2_5"}}},
      {"use_doorknob",
        {{feedback, "anm_balconydoor_qz"}, {clip, "anm_balconydoor_app"}, {open, "get_cream get_acid"},
         {show, "spr_strangeroom_zz_balconydoor_window_opend"},
         {gone, "spr_strangeroom_zz_balconydoor_window_closed"}}},
      {"get_cream", {{gone, "spr_strangeroom_zz_balconydoor_cream"}}},
      {"get_acid", {{gone, "spr_strangeroom_zz_balconydoor_bottle"}}}}},

    {"coffeetable", {
      {"use_hairpin2",
        {{feedback, "anm_coffeetable_curl_qz"}, {resting, "anm_coffeetable_curl"}, {clip, "anm_coffeetable_curl_app"},
         {gone, "anm_coffeetable_curl_app spr_strangeroom_zz_coffeetable_curl"},
         {show, "anm_coffeetable_curl_2 spr_strangeroom_zz_coffeetable_pinned"}, {open, "use_cream use_brooch"}}},
      {"use_perfume", {{feedback, "anm_coffeetable_perfume_qz"}, {clip, "anm_coffeetable_perfume"},
                       {show, "spr_strangeroom_zz_coffeetable_perfume"}}},
      {"use_cream",
        {{needs, "use_hairpin2"}, {early, "bbt_coffeetable_curl_first"},
         {feedback, "anm_coffeetable_cream_qz"}, {clip, "anm_coffeetable_cream"},
         {gone, "spr_strangeroom_zz_coffeetable_crack"}}},
      {"use_brooch",
        {{needs, "use_hairpin2"}, {early, "bbt_coffeetable_curl_first"},
         {feedback, "anm_coffeetable_brooch_qz"}, {clip, "anm_coffeetable_brooch"},
         {show, "spr_strangeroom_zz_coffeetable_brooch"}}},
      {"use_hairpin2 use_perfume use_cream use_brooch",
        {{show, "spr_strangeroom_zz_coffeetable_ho"}, {open, "gho_strangeroom_beauty"}},
        {{remark, "bbt_coffeetable_case_opens"}}}}}},
  .expedition = "anm_strangeroom_happin_statiks"};
// clang-format on

}  // namespace

// The fireplace and the table have their own order. use_water puts out the fire and opens
// use_poker, which opens the box and the doorknob; use_doorknob at the balcony door opens the
// cream and the acid. At the table the hairpin comes before cream and brooch: used too early,
// either one gets the remark bbt_coffeetable_curl_first. The perfume has no such need and may come
// at any point. Only the row that names all four opens gho_strangeroom_beauty, so a fifth item
// would have to be added to that row as well.
Module rm_strangeroom() { return module_of(STRANGEROOM); }
