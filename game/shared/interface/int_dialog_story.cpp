/*
 * Keeps one picture of the story open at a time and passes presses and skips to the handlers that
 * came with it. The picture's name in the state tells whether it is open. Show fills the state and
 * Hide empties it.
 */
#include "shared/interface/int_dialog_story.h"

#include "shared/interface/telling.h"
#include "shared/overlay.h"
#include "shared/per_level.h"

namespace int_dialog_story {

namespace {

constexpr char WIDGET[] = "int_dialog_story", PROMPT[] = "obj_int_dialog_story_continue";

struct State {
  std::string picture;
  scene::Handler go_on, skip;
};
PerLevel<State> state;

void call(scene::Handler handler) {  // a copy: it may close the dialog
  if (handler) handler();
}

}  // namespace

void Init() {
  telling::Init(WIDGET, SkipClick);
  scene::set(PROMPT, {.input = false});
  scene::set("obj_int_dialog_story_input", {.press = ContinueClick});
}

void Show(const std::string& picture, const std::string& text, scene::Handler go_on, scene::Handler skip,
          double skip_after) {
  int_dialog_story_impl::ChangeAnim(text);
  // With the same picture the handlers of the first call stay, and the new ones are dropped.
  if (picture == state->picture) return;
  scene::detach(state->picture);
  state = {picture, std::move(go_on), std::move(skip)};
  overlay::Come(overlay::STORY_PICTURE);
  scene::set(PROMPT, {.input = false});
  telling::Open(WIDGET, picture, skip_after, [] { scene::set(PROMPT, {.input = true}); });
  telling::BringForward(WIDGET, picture);
}

void Hide() {
  scene::set(PROMPT, {.input = false});
  // The state is emptied first, so presses during the closing reach no handler; the local name
  // lets the picture be detached at the end.
  const std::string picture = std::exchange(*state, {}).picture;
  if (!picture.empty()) telling::Close(WIDGET, overlay::STORY_PICTURE, picture, [=] { scene::detach(picture); });
}

void ContinueClick() { call(state->go_on); }

void SkipClick() {
  if (state->picture.empty()) return;
  telling::NoteSkip();
  call(state->skip);
}

std::string GetPicture() { return state->picture; }

}  // namespace int_dialog_story
