// The party table. Once its twelve letters are back in their row, the cloche comes off the spirit stove.
#include "content/hidden.h"
using namespace content;

// clang-format off
constexpr HoScene CELEBRATION = {
  .level = "levelext", .location = "hotelvicinityext", .name = "celebrationext",
  .reward = "spiritstoveext",
  .tasks = {
    {.name = "part1", .steps = {{show, "spr_celebrationext_letter1"}}},
    {.name = "part2", .steps = {{show, "spr_celebrationext_letter2"}}},
    {.name = "part3", .steps = {{show, "spr_celebrationext_letter3"}}},
    {.name = "part4", .steps = {{show, "spr_celebrationext_letter4"}}},
    {.name = "part5", .steps = {{show, "spr_celebrationext_letter5"}}},
    {.name = "part6", .steps = {{show, "spr_celebrationext_letter6"}}},
    {.name = "part7", .steps = {{show, "spr_celebrationext_letter7"}}},
    {.name = "part8", .steps = {{show, "spr_celebrationext_letter8"}}},
    {.name = "part9", .steps = {{show, "spr_celebrationext_letter9"}}},
    {.name = "part10", .steps = {{show, "spr_celebrationext_letter10"}}},
    {.name = "part11", .steps = {{show, "spr_celebrationext_letter11"}}},
    {.name = "part12", .steps = {{show, "spr_celebrationext_letter12"}}},
    {"spirt"}},
  .stages = {{"spirt",
    {{sound, "levelext/sfx/aud_open_cap_ho_celebrationext"}, {clip, "anm_celebrationext_open_cap"},
     {hide, "obj_celebrationext_taskpanel_1"}, {show, "obj_celebrationext_taskpanel_2 spr_celebrationext_spirt"}}}},
  .panel = "obj_celebrationext_taskpanel", .strip = true};
// clang-format on

Module ho_celebrationext() { return module_of(CELEBRATION); }
