// Rachel's safe. Among her keepsakes lies all that belongs into her diary.
#include "content/hidden.h"
using namespace content;

// clang-format off
constexpr HoScene RACHELSSECRET = {
  .level = "level1", .location = "rachelsroom", .name = "rachelssecret",
  .reward = "diary",
  .tasks = {{"part1"}, {"part2"}, {"part3"}, {"part4"}, {"part5"}, {"part6"},
            {"part7"}, {"part8"}, {"part9"}, {"part10"}, {"part11"}, {"part12"}},
  .opened = {{tutorial, "tutorial_page_15"}},
  .won = {{gone, "spr_rachelsroom_diary"}},
  .panel = "obj_rachelssecret_taskpanel", .strip = true};
// clang-format on

Module ho_rachelssecret() { return module_of(RACHELSSECRET); }
