#include "interface/int_dialog_hint.h"

#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "shared/interface/widget.h"
#include "shared/overlay.h"

namespace int_dialog_hint {

namespace {

constexpr char ROOT[] = "obj_int_dialog_hint_root";
constexpr interface::Way FADE = {scene::Channel::OPACITY, 0, 1, 0.3, 2, 2};

struct State {
  bool shown = false;
};
State state;

void travel(const std::string& place) {
  cmn::GotoRoom(place);  // which hides the offer
  state.shown = false;
  common_impl::PlayAudio("sfx", "aud_clk_teleport");
}

// A place may have changed so much that it has another picture.
std::string picture_of(const std::string& place) {
  const ElementRecord* opened = common_impl::FindRecord("opn_" + common::GetObjectName(place));
  const std::string name = opened && !opened->miniback.empty() ? opened->miniback : "miniback";
  return "assets/levels/" + game_data.current().common.chapter + "/" + place + "/" + name;
}

}  // namespace

void Init() {
  state = {};
  interface::BindButton("obj_int_dialog_hint_teleport_close", Hide);
}

void Show(const std::string& place) {
  state.shown = true;
  overlay::Come(overlay::TELEPORT, {Hide});
  scene::set("spr_int_dialog_hint", {.picture = picture_of(place)});
  scene::set("txt_int_dialog_hint_room_name", {.text = "pop_" + common::GetObjectName(place)});
  for (const char* button : {"obj_int_dialog_hint_teleport", "obj_int_dialog_hint_teleport_frame"})
    interface::BindButton(button, [place] { travel(place); });
  interface::PartShow(ROOT, FADE);
}

void Hide() {
  if (!state.shown) return;
  interface::PartHide(ROOT, FADE, overlay::Leave(overlay::TELEPORT, [] {
                        state.shown = false;
                        common_impl::DeleteHintFx();
                      }));
}

bool IsShown() { return state.shown; }

}  // namespace int_dialog_hint
