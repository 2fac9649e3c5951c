#include "content/deploy.h"

#include "content/site.h"
#include "shared/overlay.h"

namespace content {

using std::string;

namespace {

bool emptied(const Place& view) {
  bool any = false;
  for (const Element& e : view.elements)
    if (string(e.name).starts_with("get_")) {
      if (!cmn::IsEventDone(e.name)) return false;
      any = true;
    }
  return any;
}

// What was to be seen inside an item is seen once the player is back in the story's place.
void see_after(const Place& view, const string& module) {
  for (const Element& e : view.elements)
    if (string(e.name).starts_with("see_") && done(find(e.steps, needs)) && !cmn::IsEventDone(e.name) &&
        overlay::MayStart(common::GetCurrentRoom()))
      modules::Call(module, e.name);
}

}  // namespace

Module module_of(const Inventory& inventory) {
  Module m = {string(inventory.level) + "_inv"};
  for (const Place& v : inventory.views) {
    const string name = v.name, view = "deploy_inv_" + name, item = "inv_" + name;
    const At at = std::make_shared<const Site>(Site{.module = m.name,
                                                    .screen = "instant",
                                                    .place = view,
                                                    .sounds = name,
                                                    .level = inventory.level,
                                                    .way = {.room = "int_deploy_inv", .zz = view, .zz_gate = item},
                                                    .gate = "",
                                                    .dropped =
                                                        [view](const string& dragged, const string& spot) {
                                                          return interface::GetCurrentInv() == view &&
                                                                 scene::overlaps(dragged, spot);
                                                        },
                                                    .changed =
                                                        [&v, view, item] {
                                                          if (!emptied(v)) return;
                                                          interface::InventoryItemRemove(item);
                                                          if (interface::GetCurrentInv() == view)
                                                            common_impl::HideDeployInv();
                                                        },
                                                    .next = [] {}});
    for (const Element& e : v.elements) add(m, at, e);

    m["Init"].then([&v, at, name, module = m.name] {
      Module handlers = {name};
      for (const char* moment : {"PreOpen", "Open", "PreClose", "Close"})
        handlers[moment] = by_name(module, name + "_" + moment);
      modules::Load(handlers);
      for (const Element& e : v.elements) bind(*at, e);
      overlay::OnView([&v, module] { see_after(v, module); });
    });
  }
  m["Init"].then([level = string(inventory.level)] {
    cmn::AddSubscriber(
        "update_game_mode_inv_deploy",
        [level] {
          const string views = level + "_inv_deploy";
          common_impl::TurnChildGfx({views}, views, common_impl::Sparkle(&CustomMode::sparkle_area));
        },
        "instant");
  });
  return m;
}

}  // namespace content
