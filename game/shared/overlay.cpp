#include "shared/overlay.h"

#include <algorithm>
#include <map>
#include <vector>

#include "platform/scene.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/mod_subroom.h"
#include "shared/motion.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace overlay {

namespace {

// By kind.
constexpr const char* WIDGETS[] = {"int_window",      "int_deploy_inv", "int_strategy_guide",   "int_map",
                                   "int_dialog_hint", "int_dialog_ho",  "int_dialog_character", "int_dialog_video",
                                   "int_dialog_story"};
constexpr scene::Rect WIDEST_VIEW = {-171, 0, 1366, 768};
constexpr double JUST_BENEATH = 0.5;  // the depths of widgets are whole numbers

struct Layer {
  Manner manner;
  bool leaving = false;
};
struct State {
  std::map<Kind, Layer> layers;
  std::vector<std::function<void()>> askers;
};
PerLevel<State> state;

// Those of a room wait out of sight while the player visits a collection room or the credits.
bool on_view(Kind kind) {
  const auto shield = scene::get(Shield(WIDGETS[kind]));
  return shield && shield->visible;
}

// Beside its widget and not below it, since a widget takes no input while it moves.
void raise_shield(const std::string& widget, bool on) {
  const std::string shield = Shield(widget);
  if (!scene::exists(shield))
    scene::create(scene::Kind::NODE, shield, {.hit_rect = WIDEST_VIEW}, scene::parent(widget));
  scene::set(shield, {.depth = motion::Now(widget, scene::Channel::DEPTH) - JUST_BENEATH, .input = on});
}

// A game that runs by itself waits until it is seen again. Under a close-up the room stands still anyway.
void let_screen_go_on(Kind kind, bool on) {
  if ((kind == MAP || kind == GUIDE) && !room::IsSwitching() && !subroom::IsOpen()) room::SetCurrentRoomActive(on);
}

// Where the player can act now; "" while that changes or something else lies over it.
std::string front() {
  if (IsChanging() || common_impl::IsNoteOpen()) return "";
  std::string place = common::IsInSubRoom() ? common::GetCurrentSubRoom() : room::GetCurrent();
  for (const auto& [kind, layer] : state->layers) {
    if (!on_view(kind)) continue;
    if (layer.leaving || layer.manner.place.empty()) return "";
    place = layer.manner.place;
  }
  return place;
}

}  // namespace

void Come(Kind kind, const Manner& manner) {
  state->layers[kind] = {manner};
  raise_shield(WIDGETS[kind], manner.shield);
  let_screen_go_on(kind, false);
}

std::function<void()> Leave(Kind kind, std::function<void()> gone) {
  if (const auto layer = state->layers.find(kind); layer != state->layers.end()) layer->second.leaving = true;
  return [kind, gone = std::move(gone)] {
    if (const auto layer = state->layers.find(kind); layer != state->layers.end() && layer->second.leaving) {
      state->layers.erase(layer);
      raise_shield(WIDGETS[kind], false);
      let_screen_go_on(kind, true);
    }
    if (gone) gone();
    ViewChanged();
  };
}

std::string Shield(const std::string& widget) { return widget + "_input"; }

bool IsOver(Kind kind) { return state->layers.contains(kind); }
bool IsOpen(Kind kind) { return IsOver(kind) && !state->layers[kind].leaving; }
bool IsTelling() { return IsOver(DIALOGUE) || IsOver(FILM) || IsOver(STORY_PICTURE); }
bool IsChanging() { return room::IsSwitching() || subroom::IsAnim(); }

bool IsSettled() {
  const auto leaving = [](const auto& layer) { return layer.second.leaving; };
  return !IsChanging() && !IsTelling() && std::none_of(state->layers.begin(), state->layers.end(), leaving);
}

bool IsClear() {
  const auto over = [](const auto& layer) { return on_view(layer.first); };
  return !IsChanging() && std::none_of(state->layers.begin(), state->layers.end(), over);
}

bool CloseTop() {
  for (const auto& [kind, layer] : state->layers) {
    if (!on_view(kind) || layer.leaving || !layer.manner.close) continue;
    const auto close = layer.manner.close;  // it may come anew
    close();
    return true;
  }
  return false;
}

bool MayStart(const std::string& place) { return !place.empty() && front() == place; }

void OnView(std::function<void()> ask) { state->askers.push_back(std::move(ask)); }

void ViewChanged() {
  for (const auto& ask : std::vector(state->askers))
    if (!front().empty()) ask();
}

}  // namespace overlay
