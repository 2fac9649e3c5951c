/*
 * Turns the places inside a chapter's inventory items into one module, with a site for each place.
 * When a place opens or closes, the small module that init loads under its name passes the moment
 * on to the inventory's module, and once everything in it has been taken, the item leaves the
 * inventory. The handlers refer to the Inventory they were made from, so it must outlive them.
 */
#include "content/deploy.h"

#include "content/site.h"
#include "platform/widgets.h"

namespace content {

using std::string;

namespace {

// A place with nothing to take counts as not emptied, or its item would leave at the first change.
bool emptied(const Place& view) {
  bool any = false;
  for (const Element& e : view.elements)
    if (is(e.name, "get_") && !is_joint(e)) {
      if (!cmn::IsEventDone(e.name)) return false;
      any = true;
    }
  return any;
}

Site site(const Inventory& inventory, const Place& v) {
  const string name = v.name, view = widgets::ITEM_VIEW + name, item = "inv_" + name;
  const auto changed = [&v, view, item] {
    if (!emptied(v)) return;
    interface::InventoryItemRemove(item);
    // Another item's view may be open by then, and stays.
    if (interface::GetCurrentInv() == view) common_impl::HideDeployInv();
  };
  return {.place = v,
          .module = string(inventory.level) + "_inv",
          .screen = common::INSTANT,
          .prefix = name + "_",
          .name = view,
          .sounds = name,
          .level = inventory.level,
          .way = {.zz = view, .zz_gate = item, .where = common_impl::Hint::ITEM},
          .changed = changed};
}

void init(const Inventory& inventory) {
  const string module = string(inventory.level) + "_inv", views = module + "_deploy";
  for (const Place& v : inventory.views) {
    Module handlers = {v.name};
    for (const char* moment : {"PreOpen", "Open", "PreClose", "Close"})
      handlers[moment] = by_name(module, string(v.name) + "_" + moment);
    modules::Load(handlers);
  }
  cmn::AddSubscriber("update_game_mode_inv_deploy", [views] { refresh_sparkles({views}, views); });
}

}  // namespace

Module module_of(const Inventory& inventory) {
  Module m = {string(inventory.level) + "_inv"};
  m["Init"] = [&inventory] { init(inventory); };
  m["Check"] = [module = m.name] {
    for (const auto& item : scene::children(module + "_hub")) check_text(module, item);
  };
  std::vector<Site> sites;
  for (const Place& v : inventory.views) sites.push_back(site(inventory, v));
  furnish(m, std::move(sites));
  m.sealed = true;
  return m;
}

}  // namespace content
