#include "shared/interface/int_dialog_story.h"

#include "shared/interface/telling.h"
#include "shared/overlay.h"

namespace int_dialog_story {

namespace {

constexpr char WIDGET[] = "int_dialog_story";

struct State {
  std::string picture;
  scene::Handler go_on, skip;
};
State state;

void call(scene::Handler handler) {  // a copy: it may close the dialog
  if (handler) handler();
}

}  // namespace

void Init() {
  state = {};
  telling::Init(WIDGET, [] { call(state.skip); });
  scene::set("obj_int_dialog_story_input", {.press = [] { call(state.go_on); }});
}

void Show(const std::string& picture, const std::string& text, scene::Handler go_on, scene::Handler skip,
          double skip_after) {
  int_dialog_story_impl::ChangeAnim(text);
  if (picture == state.picture) return;
  scene::detach(state.picture);
  state = {picture, std::move(go_on), std::move(skip)};
  overlay::Come(overlay::STORY_PICTURE);
  telling::Open(WIDGET, picture, skip_after);
  telling::BringForward(WIDGET, picture);
}

void Hide() {
  const std::string picture = std::exchange(state, {}).picture;
  if (!picture.empty()) telling::Close(WIDGET, overlay::STORY_PICTURE, picture, [=] { scene::detach(picture); });
}

std::string GetPicture() { return state.picture; }

}  // namespace int_dialog_story
