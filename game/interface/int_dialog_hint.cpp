/*
 * Fills an overlay with the picture and name of one place, and takes the player there when he
 * presses it. Show claims the overlay first and gives it Hide as the way to close, then sets
 * words, picture and buttons before the root fades in. Hide fades the root out only while that
 * overlay is open.
 */
#include "interface/int_dialog_hint.h"

#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "shared/interface/widget.h"
#include "shared/overlay.h"

namespace int_dialog_hint {

namespace {

constexpr char ROOT[] = "obj_int_dialog_hint_root";
constexpr interface::Way FADE = {scene::Channel::OPACITY, 0, 1, 0.3, 2, 2};

void travel(const std::string& place) {
  cmn::GotoRoom(place);  // which hides the offer
  common_impl::PlayAudio("sfx", "aud_clk_teleport");
}

// A place may have changed so much that it has another picture.
std::string picture_of(const std::string& place) {
  // The place's opn_ record decides only if it exists and names a miniback; otherwise the file is
  // miniback in the place's own folder of the current chapter.
  const ElementRecord* opened = common_impl::FindRecord("opn_" + common::GetObjectName(place));
  const std::string name = opened && !opened->miniback.empty() ? opened->miniback : "miniback";
  return "assets/levels/" + game_data.current().common.chapter + "/" + place + "/" + name;
}

}  // namespace

void Init() { interface::BindButton("obj_int_dialog_hint_teleport_close", Hide); }

void Show(const std::string& place) {
  overlay::Come(overlay::TELEPORT, {Hide});
  const bool hunting = prg::current == "secret";
  scene::set("txt_int_dialog_hint", {.text = hunting ? "str_int_dialog_hint_secret" : "str_int_dialog_hint"});
  scene::set("spr_int_dialog_hint", {.picture = picture_of(place)});
  scene::set("txt_int_dialog_hint_room_name", {.text = "pop_" + common::GetObjectName(place)});
  // Each handler keeps its own copy of place, as the reference may no longer hold when the press
  // comes.
  for (const char* button : {"obj_int_dialog_hint_teleport", "obj_int_dialog_hint_teleport_frame"})
    interface::BindButton(button, [place] { travel(place); });
  interface::PartShow(ROOT, FADE);
}

void Hide() {
  if (overlay::IsOpen(overlay::TELEPORT))
    interface::PartHide(ROOT, FADE, overlay::Leave(overlay::TELEPORT, common_impl::DeleteHintFx));
}

bool IsShown() { return overlay::IsOver(overlay::TELEPORT); }

}  // namespace int_dialog_hint
