// The taproom, the room to copy from: it has what most rooms have, and each thing once.
#include "content/location.h"
#include "tests/chapter/tavern/rm_taproom/strongbox.h"

using namespace content;

namespace {

// The first number of a shot is its time. From 1 to 2.4 the values are the same, 1.4, -300 and
// -130, so the view rests there; the shots at .3 and 3 give only a time and leave the rest at its
// defaults.
constexpr Shot TO_THE_GHOST[] = {{.3}, {1, 1.4, -300, -130}, {2.4, 1.4, -300, -130}, {3}};

// clang-format off
constexpr Location TAPROOM = {
  .level = "tavern",
  .view = {"taproom", {
    {"opn_taproom", {}, {{remark, "bbt_taproom_opn"}}},
    {"use_casekey",
      {{feedback, "anm_taproom_clock_qz"}, {clip, "anm_taproom_clock"}, {open, "gzz_taproom_clockcase"}}},
    {"see_taproom_ghost",
      {{needs, "use_cog use_weight"}, {camera, TO_THE_GHOST}, {clip, "anm_taproom_ghost"}, {wait, 2}}},
    {.name = "dlg_taproom_ghost",
     .steps = {{needs, "see_taproom_ghost"}},
     .talk = {
       .away = "anm_taproom_ghost", .speakers = "happin james happin",
       .gesture = {{clip, "anm_taproom_ghost_arm:up"}, {loop, "anm_taproom_ghost_arm:still"}}}}}},
  .places = {
    {"counter", {
      {"get_casekey", {{gone, "spr_taproom_zz_counter_casekey"}}},
      {"get_dial", {{gone, "spr_taproom_zz_counter_dial"}}}}},

    {"strongbox", {
      {"use_dial", {{feedback, "anm_strongbox_dial_qz"}, {clip, "anm_strongbox_dial"}}},
      {"win_strongbox",
        {{needs, "use_dial"},
         {clip, "anm_strongbox_open"}, {gone, "anm_strongbox_open spr_strongbox_door"}, {open, "get_cog get_weight"},
         {gone, "obj_strongbox_mmg spr_taproom_zz_strongbox_door"}}},
      {"get_cog", {{gone, "spr_taproom_zz_strongbox_cog"}}},
      {"get_weight", {{gone, "spr_taproom_zz_strongbox_weight"}}}}, &STRONGBOX},

    {"clockcase", {
      {"use_cog", {{clip, "anm_clockcase_cog"}}},
      {"use_weight", {{clip, "anm_clockcase_weight"}}},
      {"use_cog use_weight",
        {{clip, "anm_clockcase_ticks"}, {show, "obj_taproom_zz_clockcase"}}, {{remark, "bbt_clockcase_goes"}}}}}}};
// clang-format on

}  // namespace

// The table above is all there is to the room: module_of turns it into the module. Its event names
// are those of the chapter's rows, and a needs step repeats an order given there, as use_dial
// before win_strongbox, so a change to one has to be made in the other.
Module rm_taproom() { return module_of(TAPROOM); }
