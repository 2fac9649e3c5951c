// The mirror remembers the day of Rachel's wedding: three pictures with four things in each, and at last a bulb.
#include "content/hidden.h"
using namespace content;

namespace {

// clang-format off
constexpr HoScene IN_MIRROR = {
  .level = "level2", .location = "jamesroom2", .name = "inmirror",
  .reward = "bulb2",
  .tasks = {{"item_1_1"}, {"item_1_2"}, {"item_1_3"}, {"item_1_4"},
            {"item_2_1"}, {"item_2_2"}, {"item_2_3"}, {"item_2_4"},
            {"item_3_1"}, {"item_3_2"}, {"item_3_3"}, {"item_3_4"}, {"item_win"}},
  .stages = {
    {"item_2_1 item_2_2 item_2_3 item_2_4",
      {{sound, "level2/sfx/aud_inmirror_tasks"},
       {fade, "obj_inmirror_taskpanel_1"}, {appear, "obj_inmirror_taskpanel_2"}, {wait},
       {sound, "level2/sfx/aud_change_image_in_mirror"},
       {show, "anm_inmirror_scene_2"}, {fade, {"anm_inmirror_scene_1", 1.2}}, {clip, "anm_inmirror_scene_1_to_2"},
       {in, "rm_jamesroom2", {{gone, "anm_jamesroom2_ho_mirror_1"}, {show, "anm_jamesroom2_ho_mirror_2"}}}}},
    {"item_3_1 item_3_2 item_3_3 item_3_4",
      {{sound, "level2/sfx/aud_inmirror_tasks"},
       {fade, "obj_inmirror_taskpanel_2"}, {appear, "obj_inmirror_taskpanel_3"}, {wait},
       {sound, "level2/sfx/aud_change_image_in_mirror"},
       {show, "anm_inmirror_scene_3"}, {fade, {"anm_inmirror_scene_2", 1.2}}, {clip, "anm_inmirror_scene_2_to_3"},
       {in, "rm_jamesroom2", {{gone, "anm_jamesroom2_ho_mirror_2"}, {show, "anm_jamesroom2_ho_mirror_3"}}}}},
    {"item_win",
      {{sound, "level2/sfx/aud_inmirror_tasks"},
       {fade, "obj_inmirror_taskpanel_3"}, {appear, "obj_inmirror_taskpanel_4"}, {wait},
       {sound, "level2/sfx/aud_change_image_in_mirror"},
       {fade, {"anm_inmirror_scene_3", 1.2}}, {clip, "anm_inmirror_scene_3_win"},
       {in, "rm_jamesroom2", {{gone, "anm_jamesroom2_ho_mirror_3"}}}}}},
  .opening = {"see_inmirror_start",
    {{sound, "level2/sfx/aud_change_image_in_mirror"},
     {appear, {"anm_inmirror_scene_1", 1.2}}, {clip, "anm_inmirror_scene_1_on"},
     {in, "rm_jamesroom2", {{show, "anm_jamesroom2_ho_mirror_1"}}}}},
  .won = {{gone, "spr_jamesroom2_zz_mirror_ho anm_jamesroom2_ho_mirror_items_2"}},
  .panel = "obj_inmirror_taskpanel"};
// clang-format on

}  // namespace

// Each picture in IN_MIRROR is brought in by one list of steps and taken away by the next, so
// their names must agree. The opening brings scene_1 and shows mirror_1 in the room. The stage for
// the item_2 things shows scene_2, fades scene_1 and swaps mirror_1 for mirror_2, and the stage
// for the item_3 things does the same one number on. The item_win stage has no fourth picture: it
// fades scene_3 and takes mirror_3 away. The task panels run alongside, 1 giving way to 2, 2 to 3
// and 3 to 4. The item_1 things need no stage entry, as the opening sets up their picture.
Module ho_inmirror() { return module_of(IN_MIRROR); }
