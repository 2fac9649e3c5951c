// The truth about the last concert. Twelve links of a chain lie in the wreck.
#include "content/hidden.h"
using namespace content;

// clang-format off
constexpr HoScene TRUTH = {
  .level = "level1", .location = "concerthall", .name = "truth",
  .reward = "chain",
  .tasks = {{"part1"}, {"part2"}, {"part3"}, {"part4"}, {"part5"}, {"part6"},
            {"part7"}, {"part8"}, {"part9"}, {"part10"}, {"part11"}, {"part12"}},
  .opened = {{tutorial, "tutorial_page_16"}},
  .panel = "obj_truth_taskpanel", .strip = true};
// clang-format on

Module ho_truth() { return module_of(TRUTH); }
