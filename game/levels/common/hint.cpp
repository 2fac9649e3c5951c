// The hint button. Each press works out afresh where the story goes on, and helps with the next stretch of the way
// there.
#include "levels/common/hint.h"

#include "interface/int_dialog_hint.h"
#include "levels/common/mod_common_impl.h"
#include "levels/common/secret_hunt.h"
#include "platform/device.h"
#include "platform/sound.h"
#include "shared/analytics.h"
#include "shared/chapter.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"

namespace common_impl {

namespace {

constexpr bool SILENT = true;

// Whether it can be done yet isn't asked: the story's order has what comes first before it.
std::string next_step() {
  for (const auto& element : game::chapter.progress_names)
    if (!IsEventDone(element) && hint->contains(element)) return element;
  return "";
}

void play(const std::string& file) { sound::play(sound::Channel::EFFECTS, "assets/levels/common/audio/" + file); }

void help_searching(const std::string& scene) {
  modules::Call(scene, "CloseNoteFromHint");
  PlayAudio("sfx", "aud_clk_hint");
  interface::TaskPanelHoHintShow();
  interface::ItemPanelHoHintShow();
  interface::ButtonHintUse();
}

// The player is where the step is done.
void show_step(const Hint& step) {
  if (step.ask_panel) return help_searching(step.zz);
  switch (step.type) {
    case Hint::USE:
      HintShowAnim(step.inv_obj, SILENT);
      HintShowAnim(step.use_place);
      break;
    case Hint::CLICK:
      HintShowAnim(step.use_place);
      HintShowAnim(step.use_place2, SILENT);
      HintShowAnim(step.inv_obj, SILENT);
      break;
    case Hint::GET_SECRET: SecretHintUsed(); [[fallthrough]];
    case Hint::GET: HintShowAnim(step.get_obj); break;
    case Hint::WIN: HintShowAnim(step.use_place); break;
    case Hint::GO: break;
  }
  interface::ButtonHintUse();
}

void offer_way(const std::string& place) {
  if (int_dialog_hint::IsShown()) return;
  interface::DeployInvHide();
  common::CloseSubRoomAll();
  interface::DialogHintShow(place);
  PlayAudio("sfx", "aud_teleport");
}

}  // namespace

void ButtonHint_Click(bool ready) {
  if (room::IsSwitching()) return;  // it would speak of the screen that is left
  const std::string screen = room::GetCurrent();
  if (!IsAllowed(&CustomMode::hint)) return interface::DialogShow("hnt_hardcore");
  if (ElementRecord* game = FindRecord("win_" + common::GetObjectName(screen))) game->hint_clk = true;
  if (!ready) return interface::DialogShow("hnt_not_ready");
  device::analytics(analytics::HINT_GIVEN, {++game_data.achievements.hint_counter});
  if (common::GetObjectPrefix(screen) == "ho") return help_searching(screen);

  const std::string element = next_step();
  if (element.empty()) return;
  const Hint step = hint[element];

  if (step.where == Hint::ITEM) {
    if (interface::GetCurrentInv() == step.zz) return show_step(step);
    interface::DeployInvHide();
    return HintShowAnim(step.zz_gate);
  }
  if (screen != step.room && screen != step.zz) return offer_way(step.room);

  const std::string close_up = common::GetCurrentSubRoom();
  if (!step.subzz.empty() && (close_up.empty() ? screen : close_up) == step.zz) {  // one further in
    HintShowAnim(step.subzz_gate);
    play("aud_clk_hint");
  } else if (!close_up.empty() && close_up != step.zz && close_up != step.subzz) {  // first out of that one
    HintShowAnim("obj_int_frame_subroom_button_" + close_up);
    if (step.where != Hint::ROOM) play("aud_clk_hint");
  } else if (!close_up.empty()) {
    show_step(step);
    play("aud_hint_sfx");
  } else if (step.where == Hint::ROOM || (step.where == Hint::SCREEN && screen == step.zz)) {
    show_step(step);
  } else {
    HintShowAnim(step.zz_gate);
    play("aud_clk_hint");
  }
  interface::DeployInvHide();
}

}  // namespace common_impl
