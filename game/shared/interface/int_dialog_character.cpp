#include "shared/interface/int_dialog_character.h"

#include "shared/interface/telling.h"
#include "shared/overlay.h"
#include "shared/save.h"
#include "shared/this_game.h"

namespace int_dialog_character {

namespace {

constexpr char WIDGET[] = "int_dialog_character", SKIN[] = "int_dialog_character_impl";

struct State {
  std::string dialogue;
  bool ready = false;
};
State state;

void skip() {
  ++game_data.achievements.custom.no_skip_dialog;
  common_impl::DialogCharacterSkipClick();
}

void set_ready(bool on) {
  state.ready = on;
  scene::set(SKIN, {.input = on});
}

}  // namespace

void Init() {
  state = {};
  telling::Init(WIDGET, skip);
  scene::set("obj_int_dialog_character_input", {.press = common_impl::DialogCharacterContinueClick});
}

void Show(const std::string& dialogue, const interface::CharacterLine& line, bool can_skip) {
  set_ready(false);
  const auto ready = [] { set_ready(true); };
  if (state.dialogue == dialogue) return int_dialog_character_impl::ChangeAnim(line, ready);
  state.dialogue = dialogue;
  int_dialog_character_impl::SetLine(line);
  overlay::Come(overlay::DIALOGUE);
  telling::Open(WIDGET, dialogue, can_skip ? 0 : telling::NO_SKIP, ready);
}

void Hide() {
  const std::string dialogue = std::exchange(state, {}).dialogue;
  if (!dialogue.empty()) telling::Close(WIDGET, overlay::DIALOGUE, dialogue);
}

bool IsReady() { return state.ready; }

}  // namespace int_dialog_character
