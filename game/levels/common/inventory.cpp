// What the rules do with the inventory: items that can be opened, and the plus sign of those inside which there is
// something to do now.
#include "levels/common/inventory.h"

#include <algorithm>

#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "levels/common/remarks.h"
#include "levels/common/touch/port.h"
#include "shared/chapter.h"
#include "shared/interface/mod_interface.h"
#include "shared/per_level.h"

namespace common_impl {

namespace {

struct State {
  std::map<std::string, std::vector<std::string>> steps;  // inside each item, in the order of the story
};
PerLevel<State> state;

// Only GET looks at get_obj, other types at use_place. The target must exist and take input, and
// USE also needs its item at hand.
bool can_be_done(const Hint& step) {
  const auto target = scene::get(step.type == Hint::GET ? step.get_obj : step.use_place);
  return target && target->input && (step.type != Hint::USE || IsInvItemUsable(step.use_place));
}

}  // namespace

// ---- Items that can be opened

void BindItems(const std::string& hub) {
  // Two passes around InventoryPopupInit: the first gives each item its popup and openable ones
  // their press. The second reads the press handler of the remaining items only afterwards, so
  // that whatever is bound by then is kept and runs first.
  for (const auto& item : scene::children(hub)) {
    scene::set(item, {.enter = [item] { interface::PopupShow(item); }, .leave = interface::PopupHide});
    if (scene::exists("deploy_" + item)) scene::set(item, {.press = [item] { ShowDeployInv(item); }});
  }
  port::InventoryPopupInit(hub);
  for (const auto& item : scene::children(hub)) {
    if (scene::exists("deploy_" + item)) continue;
    const auto press = [item, named = scene::handler(item, &scene::Change::press)] {
      if (named) named();
      // Asked at each press, not when binding, so the remark stops as soon as the item becomes
      // draggable.
      if (!scene::get(item)->draggable) ShowBbt("bbt_early_parts");  // it can't be used before it is whole
    };
    scene::set(item, {.press = press});
  }
}

// One press does one thing. With a note open it only puts the note away; with a view open it only
// closes that view, even if another item was pressed. Otherwise hints and close-ups are cleared
// first, and a location named by DeployCheckPreviousLoc is entered before the view is shown.
void ShowDeployInv(const std::string& item) {
  if (PutAwayNote()) return;
  if (!interface::GetCurrentInv().empty()) return HideDeployInv();
  interface::DialogHintHide();
  DeleteHintFx();
  PlayAudio("sfx", "aud_take_inventory");
  common::CallRoomEventHandlers(item);
  common::CloseSubRoomAll();
  const std::string location = interface::DeployCheckPreviousLoc(common::GetCurrentRoom());
  if (!location.empty()) cmn::GotoRoom(location);
  interface::DeployInvShow(item);
}

void HideDeployInv() { interface::DeployInvHide(); }

// Unlike HideDeployInv, this lets an open note take the press, and the view stays until the next
// one.
void LeaveDeployInv() {
  if (!PutAwayNote()) HideDeployInv();
}

// ---- Plus signs

void InventoryPlusSetActive(const std::string& item, bool on) {
  scene::set("anm_" + item + "_plus_light", {.opacity = double(on), .active = on});
}

// False as well for an item that isn't in the list of taps.
bool CheckPortInv(const std::string& item) {
  const auto& taps = port::GetInventoryInfo();
  const auto tap = std::find_if(taps.begin(), taps.end(), [&](const auto& info) { return info.name == item; });
  return tap != taps.end() && !tap->has_tap_action;
}

// Skips the five characters of "_use_": obj_deploy_inv_bag_use_pendant asks for inv_pendant, and
// so does ..._use_pendant_2. The item must be in the inventory, draggable and without a tap action
// of its own.
bool IsInvItemUsable(const std::string& place) {
  const size_t use = place.find("_use_");
  if (use == place.npos) return false;
  std::string item = "inv_" + place.substr(use + 5);
  if (item.ends_with("_2")) item.resize(item.size() - 2);  // its second use
  return interface::InventoryHas(item) && scene::get(item)->draggable && CheckPortInv(item);
}

// Rebuilds the lists from the story's order and the hints, so both must be filled before. Steps
// done later stay listed, which is why CheckInvPlus asks again about each.
void ArrInvPlus() {
  state->steps.clear();
  for (const auto& element : game::chapter.progress_names)
    if (const auto step = hint->find(element);
        step != hint->end() && step->second.where == Hint::ITEM && !IsEventDone(element))
      state->steps[step->second.zz_gate].push_back(element);
  CheckInvPlus();
}

void CheckInvPlus() {
  for (const auto& [item, elements] : state->steps) {
    if (!interface::InventoryHas(item)) continue;
    const auto open = [](const std::string& element) { return !IsEventDone(element); };
    // One step that can be done now is enough for the light, even if an earlier one in the list is
    // still blocked.
    const auto now = [&](const std::string& element) { return open(element) && can_be_done(hint[element]); };
    if (std::any_of(elements.begin(), elements.end(), open))
      InventoryPlusSetActive(common::GetObjectName(item), std::any_of(elements.begin(), elements.end(), now));
  }
}

// The game mode shows the signs, or hides them.
void ShowInvPlus() {
  // Uses visible, while InventoryPlusSetActive uses opacity and active, so the game mode and the
  // state of the steps don't overwrite each other.
  const bool on = IsAllowed(&CustomMode::plus_inv);
  for (const auto& info : port::GetInventoryInfo()) {
    const std::string item = common::GetObjectName(info.name);
    scene::set("spr_" + item + "_plus", {.visible = on});
    scene::set("anm_" + item + "_plus_light", {.visible = on});
  }
}

// ---- The lock on the strip

void ButtonLock_Click() {
  // The new value goes both to the strip, which acts on it now, and to the game data.
  const bool autohide = !interface::InventoryAutoHideGet();
  interface::InventoryAutoHideSet(autohide);
  game_data.inventory_autohide = autohide;
  PlayAudio("sfx", autohide ? "aud_lock" : "aud_unlock");
}

}  // namespace common_impl
