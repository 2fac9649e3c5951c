// The lights that the hint button puts on things. Each hangs where its thing is, and goes with it when that place
// closes.
#include <algorithm>

#include "levels/common/hint.h"
#include "platform/scene.h"
#include "shared/interface/int_inventory.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace common_impl {

namespace {

constexpr char HOLDER[] = "obj_hint_", CLOSE_BUTTON[] = "obj_int_frame_subroom_button_";
constexpr double SHOW_TIME = 0.4, HIDE_TIME = 0.4, ITEM_HIDE_TIME = 0.3;
constexpr scene::Colour LIGHT = {0.3, 0.8078, 0.8196};

struct State {
  std::vector<std::string> holders;  // some may have gone by themselves
};
PerLevel<State> state;

// The scene node that the light will hang in. A close button carries its close-up's name after the
// prefix: obj_int_frame_subroom_button_zz_desk gives zz_desk. sizeof counts the closing zero too,
// hence the minus 1.
std::string place_of(const std::string& target) {
  if (target.starts_with(CLOSE_BUTTON)) return target.substr(sizeof CLOSE_BUTTON - 1);
  if (target.find("deploy_inv_") != target.npos) return interface::GetCurrentInv();
  return common::IsInSubRoom() ? common::GetCurrentSubRoom() : room::GetCurrent();
}

void show_item(const std::string& item) {
  if (!int_inventory::IsOpened()) interface::InventoryOpen();  // an open strip would take it as a wish to close
  interface::InventoryShowObject(item);
}

}  // namespace

// Does nothing if the target isn't in the scene or its light is still there, so quick repeated
// presses neither stack lights nor restart them.
void HintShowAnim(const std::string& target, bool silent) {
  const std::string holder = HOLDER + target, light = "anm_hint_" + target;
  if (!scene::exists(target) || scene::exists(holder)) return;
  if (!silent) PlayAudio("sfx", "aud_clk_hint");
  const bool item = target.starts_with("inv_");
  if (item)
    show_item(target);
  else
    modules::Call("cheater", "SetHintTarget", {target});  // the developers' bot follows

  // An item holds its own light and so carries it along in the strip. For other targets the
  // position is worked out within the place, because the holder becomes a child of that place.
  const std::string place = item ? target : place_of(target);
  const scene::Point at = scene::position_in(target, place);
  scene::create(scene::Kind::NODE, holder, {.x = at.x, .y = at.y, .depth = 1000, .input = false}, place);
  scene::copy_object(item ? "anm_hint_inventory" : "anm_hint", light, holder);
  scene::set(light, {.tint = LIGHT});
  scene::play(light, {}, "DoAnim");
  state->holders.push_back(holder);

  // In a location the light is full at 0.4, starts to fade at 2.5 and is gone at 2.9; inside a
  // close-up it fades from 2.3 to 2.7. An item's light is full at once and fades from 2.5 to 2.8.
  // Removing the holder at the end lets the same target be lit again.
  const double until = common::GetObjectPrefix(place) == "zz" && !target.starts_with(CLOSE_BUTTON) ? 2.3 : 2.5;
  std::vector<scene::Key> way = {{0, 0, 0}, {SHOW_TIME, 0, 1}, {until, 0, 1}, {until + HIDE_TIME, 0, 0}};
  if (item) way = {{0, 0, 1}, {until, 0, 1}, {until + ITEM_HIDE_TIME, 0, 0}};
  scene::animate(holder, scene::Channel::OPACITY, way, {.end = [holder] { scene::remove(holder); }});
}

int CountHintFx() { return int(std::count_if(state->holders.begin(), state->holders.end(), scene::exists)); }

// Names stay listed after their light has faded; this is where the list is emptied.
void DeleteHintFx() {
  for (const auto& holder : std::exchange(state->holders, {})) scene::remove(holder);
}

}  // namespace common_impl
