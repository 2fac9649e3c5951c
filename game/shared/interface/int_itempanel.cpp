/*
 * Lends the loose items of a scene to a row on a panel and gives back those that are left. Show
 * takes them from their parent, and Hide returns them there once the panel has slid out.
 * DeleteObject removes an item for good, so it isn't given back.
 */
#include "shared/interface/int_itempanel.h"

#include "platform/device.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/per_level.h"

namespace int_itempanel {

namespace {

constexpr char PANEL[] = "int_itempanel_impl";

struct State {
  interface::ItemRow row;
  std::string home;  // of the items, in their scene
  bool shown = false;
};
PerLevel<State> state;

void put_back() {
  for (const auto& item : state->row.GetItems()) {
    state->row.Remove(item);
    scene::attach(item, state->home);
  }
}

}  // namespace

void Init() { state->row.Init("int_itempanel", int_itempanel_impl::ROW); }

void Show(const std::vector<std::string>& items) {
  // This also has to come before the parent is read below, or an item still in the panel would
  // give the wrong home.
  put_back();  // the panel may still be on its way out
  // The first item's parent stands for all, so the items of one call must share a parent.
  if (!items.empty()) state->home = scene::parent(items.front());
  for (const auto& item : items) state->row.Add(item, false);
  state->shown = true;
  interface::PartShow(PANEL, int_itempanel_impl::FROM_BELOW);
}

void Hide() {
  // A second Hide does nothing.
  if (std::exchange(state->shown, false)) interface::PartHide(PANEL, int_itempanel_impl::FROM_BELOW, put_back);
}

bool HasObject(const std::string& item) { return state->row.Has(item); }

void DeleteObject(const std::string& item) {
  if (!HasObject(item)) return;
  state->row.Remove(item);
  scene::remove(item);
}

bool IsEmpty() { return state->row.GetItems().empty(); }
void ShowObject(const std::string& item) { state->row.ShowItem(item); }

void ShowHoHint() {
  const auto items = state->row.GetItems();
  if (!state->shown || items.empty()) return;
  // Cutting off the fraction picks the index: with 4 items, a draw of 0.6 gives 2.4 and so the
  // item at index 2.
  const std::string& item = items[size_t(device::random() * double(items.size()))];
  interface::HoHintShow({"obj_" + common::GetObjectName(item)}, item);
}

}  // namespace int_itempanel
