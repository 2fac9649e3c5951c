// The attic: what the ritual needs lies among its lumber. Once the ghosts are free, the doors to the roof open.
#include "content/location.h"
using namespace content;

namespace {

// clang-format off
constexpr Location ATTIC = {
  .level = "level3",
  .view = {"attic", {
    {"opn_attic", {{in, "rm_concerthall3", {{gone, "anm_concerthall3_desheng"}}}}},
    {"use_charm",
      {{feedback, "anm_attic_amulet_qz"}, {clip, "anm_attic_amulet"}, {gone, "anm_attic_amulet"},
       {show, "spr_attic_charm"}, {open, "use_magicbutterfly"}}},
    {"use_magicbutterfly",
      {{needs, "use_charm"}, {feedback, "anm_attic_butterfly_qz"}, {clip, "anm_attic_butterfly"},
       {open, "gzz_attic_sacredcircle"}}},
    {"dlg_attic_desheng_2", {{needs, "use_magicbutterfly"}}, {}, {.away = "anm_attic_desheng", .speakers = "desheng"}},
    {"see_attic_ghosts_released",
      {{needs, "win_ritual"},
       {movie, "vid_attic_ghosts_released level3/voc/aud_see_attic_ghosts_released_voc "
               "level3/sfx/aud_see_attic_ghosts_released"},
       {open, "get_pad"}},
      {{take, "get_pad"}}},
    {"get_pad"},
    {"dlg_attic_desheng_3", {{needs, "see_attic_ghosts_released"}}, {},
      {.away = "anm_attic_desheng", .speakers = "desheng james"}},
    {"see_attic_open_doors",
      {{needs, "dlg_attic_desheng_3"}, {clip, "anm_attic_door"}, {gone, "obj_attic_bbt_doors"},
       {open, "grm_attic_hotelroof"}},
      {{remark, "bbt_attic_open_doors"}}}}},

  .places = {
    {"hazel", {
      {"get_rope3", {{gone, "spr_hazel_patch spr_attic_zz_hazel_rope"}, {open, "use_bushcutter"}}},
      {"use_bushcutter",
        {{needs, "get_rope3"}, {feedback, "anm_hazel_qz"}, {resting, "anm_hazel_back"},
         {clip, "anm_hazel_app"}, {gone, "anm_hazel_app spr_attic_zz_hazel_branch2"}, {show, "anm_hazel_back2"},
         {open, "get_nut get_silverhieroglyph"}},
        {{take, "get_nut"}}},
      {"get_nut", {{gone, "spr_attic_zz_hazel_nut"}}},
      {"get_silverhieroglyph", {{gone, "spr_attic_zz_hazel_moon1"}}},
      {"get_collect2_item_14", {{gone, "spr_attic_zz_hazel_piece"}}}}},

    {"chest3", {
      {"use_nut",
        {{feedback, "anm_chest3_squirrel_qz"}, {resting, "anm_chest3_squirrel"},
         {clip, "anm_chest3_nut"}, {gone, "anm_chest3_nut anm_attic_zz_chest3_squirrel1"},
         {show, "spr_chest3_squirrel_fed anm_attic_zz_chest3_squirrel2"}, {open, "get_rockshoes get_weight3"}}},
      {"get_rockshoes", {{gone, "spr_attic_zz_chest3_rockrock"}}},
      {"get_weight3", {{gone, "spr_attic_zz_chest3_weight"}}},
      {"get_rockshoes get_weight3", {{open, "use_picklock3"}, {shut, "obj_chest3_lock"}}},
      {"use_picklock3",
        {{needs, "get_rockshoes get_weight3"}, {feedback, "anm_chest3_masterkey_qz"},
         {show, "spr_chest3_picklock"}, {clip, "anm_chest3_masterkey"}, {gone, "spr_attic_zz_chest3_cap_closed"},
         {show, "spr_attic_zz_chest3_cap_open"}, {open, "gho_attic_forgottenstuff"}}}}},

    {"oldfurniture", {
      {"use_rope3",
        {{spot, "obj_oldfurniture_use_rope3 obj_oldfurniture_pulley"},
         {feedback, "anm_oldfurniture_rope_qz"}, {resting, "anm_oldfurniture_rope_static1"},
         {clip, "anm_oldfurniture_rope"}, {gone, "anm_oldfurniture_rope anm_attic_zz_sacredcircle1"},
         {show, "anm_oldfurniture_rope_static2 anm_attic_zz_sacredcircle2"}}},
      {"use_weight3",
        {{feedback, "anm_oldfurniture_hook_qz"}, {resting, "anm_oldfurniture_hook_static1"},
         {clip, "anm_oldfurniture_weight"},
         {show, "spr_attic_zz_sacredcircle1_weight_1 spr_attic_zz_sacredcircle1_weight_2"}}},
      {"use_rope3 use_weight3",
        {{gone, "anm_oldfurniture_rope_static2 anm_oldfurniture_weight spr_oldfurniture_hook"},
         {sound, "level3/sfx/aud_pickup_ropenweight3"}, {clip, "anm_oldfurniture_app"},
         {gone, "anm_oldfurniture_app anm_attic_zz_sacredcircle2 spr_attic_zz_oldfurmiture_hook "
                "spr_attic_zz_sacredcircle1_weight_1 spr_attic_zz_sacredcircle1_weight_2"},
         {show, "anm_oldfurniture_app_static anm_attic_zz_sacredcircle3"},
         {open, "get_scoopnet get_goldhieroglyph use_brush_lvl3_2"}}},
      {"get_scoopnet", {{gone, "spr_attic_zz_oldfurmiture_net"}}},
      {"get_goldhieroglyph", {{gone, "spr_attic_zz_oldfurmiture_moon2"}}},
      {"use_brush_lvl3_2",
        {{needs, "use_rope3 use_weight3"}, {early, "bbt_oldfurniture_use_brush_lvl3_2_early"},
         {refuse, "obj_atticladder_use_dusterbrush", {{remark, "bbt_atticladder_use_brush_lvl3_wrong"}}},
         {feedback, "anm_oldfurniture_tassel_qz"},
         {feedback_sound, "qz_use_brush_lvl33"},
         {show, "anm_oldfurniture_shtikhel_qz"}, {clip, "anm_oldfurniture_tassel"},
         {gone, "anm_oldfurniture_tassel spr_attic_zz_oldfurmiture_dust"}, {open, "use_burin"}}},
      {"use_burin",
        {{needs, "use_brush_lvl3_2"}, {feedback, "anm_oldfurniture_shtikhel_qz"},
         {clip, "anm_oldfurniture_shtikhel"}, {gone, "spr_attic_zz_oldfurmiture_cache"},
         {show, "spr_attic_zz_oldfurniture_door"},
         {open, "get_gem get_talisman"}},
        {{take, "get_gem"}}},
      {"get_gem", {{gone, "spr_attic_zz_oldfurniture_gem"}}},
      {"get_talisman", {{gone, "spr_attic_zz_oldfurmiture_mascot"}}}}},

    {"lawn", {
      {"get_ritualflower", {{gone, "spr_attic_zz_lawn_flowers"}}},
      {"use_scoopnet",
        {{feedback, "anm_lawn_m_qz anm_lawn_butterfly_qz"},
         {resting, "anm_lawn_butterfly_stat anm_lawn_butterfly_add"},
         {show, "spr_lawn_magicbutterfly"}, {clip, "anm_lawn_net_b_use"}, {gone, "anm_lawn_net_b_use"},
         {take, "get_magicbutterfly"},
         {clip, "anm_lawn_net_m_use"}, {gone, "anm_lawn_net_m_use"}, {open, "get_picklock3"}},
        {{take, "get_picklock3"}}},
      {"get_magicbutterfly", {{gone, "spr_attic_zz_lawn_buterfly"}}},
      {"get_picklock3", {{gone, "spr_attic_zz_lawn_m"}}}}},

    {"sacredcircle", {
      {"use_ancientbook3",
        {{needs, "dlg_attic_desheng_2"}, {feedback, "anm_sacredcircle_qz_book"},
         {clip, "anm_sacredcircle_book"}, {gone, "anm_sacredcircle_book"},
         {show, "spr_sacredcircle_book spr_attic_zz_sacredcircle_book anm_sacredcircle_qz_flower"},
         {open, "use_talisman use_ritualflower"}}},
      {"use_talisman",
        {{needs, "use_ancientbook3"}, {early, "bbt_sacredcircle_early"}, {feedback_stays, "anm_sacredcircle_qz_mascot"},
         {resting, "anm_sacredcircle_qz_flower"},
         {clip, "anm_sacredcircle_mascot"}, {gone, "anm_sacredcircle_mascot"},
         {show, "anm_sacredcircle_mascot_back spr_attic_zz_sacredcircle_talisman"}}},
      {"use_ritualflower",
        {{needs, "use_ancientbook3"}, {early, "bbt_sacredcircle_early"}, {feedback_stays, "anm_sacredcircle_qz_flower"},
         {clip, "anm_sacredcircle_flower"}, {gone, "anm_sacredcircle_flower"},
         {show, "anm_sacredcircle_flower_back spr_attic_zz_sacredcircle_flower"}}},
      {"use_talisman use_ritualflower",
        {{gone, "anm_sacredcircle_qz_flower anm_sacredcircle_qz_mascot anm_sacredcircle_flower_back "
                "anm_sacredcircle_mascot_back"},
         {sound, "level3/sfx/aud_magic_zz_sacredcircle"}, {clip, "anm_sacredcircle_fin"},
         {open, "gmg_attic_ritual"}, {show, "anm_attic_mg"}},
        {{go, "mg_ritual"}}}}}},
  .expedition = "anm_attic_desheng"};
// clang-format on

}  // namespace

// The places feed one another. The hazel's nut opens the way to the chest's weight; weight and the
// hazel's rope together free the scoop net, and the net catches the butterfly on the lawn. The
// hazel's silver hieroglyph, with the gold one and the gem from the old furniture, goes into the
// charm of level3_inv. Charm, then butterfly, open the sacred circle, where the book must precede
// talisman and flower. Those two open mg_ritual, and its win_ritual is what the freed ghosts wait
// for; the last talk and the roof doors follow. Moving an item can close this circle on itself.
Module rm_attic() { return module_of(ATTIC); }
