// The words below the picture fade into the next ones.
#include "shared/interface/int_dialog_story.h"
#include "shared/interface/telling.h"
#include "shared/motion.h"

namespace int_dialog_story_impl {

namespace {
constexpr char TEXT[] = "txt_int_dialog_story";
constexpr double CHANGE_TIME = 0.15;
}  // namespace

void WideScreenUpdate() {
  for (const char* part : {"skip", "continue"}) telling::KeepRight(std::string("obj_int_dialog_story_") + part, 465);
}

void ChangeAnim(const std::string& text) {
  motion::FadeRest(
      TEXT, 0, CHANGE_TIME,
      [=] {
        scene::set(TEXT, {.text = text});
        motion::FadeRest(TEXT, 1, CHANGE_TIME, {}, 2);
      },
      1);
}

}  // namespace int_dialog_story_impl
