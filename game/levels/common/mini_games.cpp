// The buttons around the view while a puzzle is played: hint makes room for skip, reset and info.
#include "levels/common/mini_games.h"

#include "platform/device.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/per_level.h"

namespace common_impl {

namespace {

struct State {
  std::string current;
  bool skip_pressed = false;
};
PerLevel<State> state;

std::string named_or_on_view(const std::string& game) {
  return game.empty() ? common::GetObjectName(room::GetCurrent()) : game;
}

// Whose rules the buttons speak to: a close-up's, an opened item's or the screen's.
std::string puzzle() {
  if (common::IsInSubRoom()) return common::GetCurrentSubRoom();
  const std::string view = interface::GetCurrentInv();
  return view.empty() ? room::GetCurrent() : view.substr(std::string("deploy_inv_").size());
}

std::string played() { return state->current.empty() ? common::GetObjectName(puzzle()) : state->current; }

}  // namespace

void MiniGameShow(const std::string& name) {
  PlayAudio("sfx", common::GetObjectPrefix(room::GetCurrent()) == "mg" ? "aud_opn_mg" : "aud_opn_mmg");
  state->current = named_or_on_view(name);
  ElementRecord* game = FindRecord("win_" + state->current);
  if (!game) return device::warn("no element win_" + state->current);
  if (!std::exchange(game->start, 1)) game->skiptimer = 1;
  interface::ButtonHintHide();
  interface::ButtonInfoShow();
  interface::ButtonResetShow();
  interface::ButtonSkipShow();
  interface::ButtonSkipReload(game->skiptimer.value_or(0));
}

void MiniGameHide(const std::string& name) {
  state->current = "";
  ElementRecord* game = FindRecord("win_" + named_or_on_view(name));
  if (!game || !game->start || game->done) return;
  game->skiptimer = interface::ButtonSkipGetTime();
  interface::ButtonInfoHide();
  interface::ButtonResetHide();
  interface::ButtonSkipHide();
  interface::ButtonHintShow();
}

std::string GetCurrentMgName() { return state->current; }

// ---- The buttons

void ButtonInfo_Click(const std::string& game) {
  const std::string name = state->current.empty() && !game.empty() ? game : played();
  PlayAudio("sfx", "aud_task");
  const std::string variant = modules::Ask("mg_" + name, "GetInfo");  // its rules may change as it goes on
  interface::DialogShow("ifo_" + name + (variant.empty() ? "" : "_" + variant));
  scene::set("obj_dialog_transpanent_focus", {.input = true});  // a press anywhere goes on with the game
  PlayAudio("sfx", "aud_hint_txt_sfx");
}

// A close-up may lie over the room's own puzzle: then the buttons do nothing.
void ButtonReset_Click() {
  if (!modules::Has(puzzle(), "Reset")) return;
  PlayAudio("sfx", "aud_task");
  modules::Call(puzzle(), "Reset");
}

void ButtonSkip_Click(bool ready) {
  if (!modules::Has(puzzle(), "Skip")) return;
  state->skip_pressed = true;
  if (!IsAllowed(&CustomMode::skip)) return interface::DialogShow("str_skip_hardcore");
  if (!ready) return interface::DialogShow("hnt_not_ready");
  PlayAudio("sfx", "aud_skip");
  if (ElementRecord* game = FindRecord("win_" + played())) game->skip_clk = true;  // before the win that comes of it
  modules::Call(puzzle(), "Skip");
  interface::ButtonSkipUse();
}

bool TakeSkipPress() { return std::exchange(state->skip_pressed, false); }

}  // namespace common_impl
