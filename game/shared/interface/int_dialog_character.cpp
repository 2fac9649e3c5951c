/*
 * Runs a dialogue with a character from its opening, through its lines, to its close. The first
 * Show opens the window and keeps the caller's options; further calls with the same dialogue only
 * change the line. Presses are passed to the caller's handlers and then to common_impl, and an
 * empty dialogue name means that nothing is open.
 */
#include "shared/interface/int_dialog_character.h"

#include "shared/interface/telling.h"
#include "shared/overlay.h"
#include "shared/per_level.h"
#include "shared/save.h"
#include "shared/this_game.h"

namespace int_dialog_character {

namespace {

constexpr char WIDGET[] = "int_dialog_character", SKIN[] = "int_dialog_character_impl";
constexpr char PRESS_AREA[] = "obj_int_dialog_character_input";

struct State {
  std::string dialogue;
  bool ready = false;
  interface::CharacterOptions options = {};
};
PerLevel<State> state;

void press_skip() {
  ++game_data.achievements.custom.no_skip_dialog;
  SkipClick();
}

void set_ready(bool on) {
  state->ready = on;
  scene::set(SKIN, {.input = on});
}

}  // namespace

void Init() {
  telling::Init(WIDGET, press_skip);
  scene::set(PRESS_AREA, {.input = false, .press = ContinueClick});
}

void Show(const std::string& dialogue, const interface::CharacterLine& line,
          const interface::CharacterOptions& options) {
  // Each line starts as not ready and without input on the skin, until its animation calls back.
  set_ready(false);
  const auto ready = [] { set_ready(true); };
  if (state->dialogue == dialogue) return int_dialog_character_impl::ChangeAnim(line, ready);
  state->dialogue = dialogue;
  state->options = options;
  int_dialog_character_impl::SetLine(line);
  overlay::Come(overlay::DIALOGUE);
  telling::Open(WIDGET, dialogue, options.can_skip ? 0 : telling::NO_SKIP, ready);
  telling::BringForward(WIDGET, dialogue);  // a picture of that name, where there is one
  scene::set(PRESS_AREA, {.input = true});
}

void Hide() {
  // Resets the whole state at once, so presses during the closing animation find no dialogue and
  // do nothing.
  const std::string dialogue = std::exchange(*state, {}).dialogue;
  if (dialogue.empty()) return;
  telling::Close(WIDGET, overlay::DIALOGUE, dialogue, [=] {
    scene::detach(dialogue);
    scene::set(PRESS_AREA, {.input = false});
  });
}

void ContinueClick() {
  if (state->dialogue.empty()) return;
  // Called through a copy, because the handler may call Hide, which replaces the stored options.
  if (const auto click = state->options.click) click();
  common_impl::DialogCharacterContinueClick();
}

void SkipClick() {
  if (state->dialogue.empty()) return;
  telling::NoteSkip();
  if (const auto skip = state->options.skip) skip();
  common_impl::DialogCharacterSkipClick();
}

bool IsReady() { return state->ready; }

}  // namespace int_dialog_character
