/*
 * Takes the view of an inventory item from where it waits, shows it over the room and puts it back
 * afterwards. Show attaches the view and fades the panel in; Hide fades it out and returns the
 * view to its old parent. Both lock the input during the fade, and the item's module is called
 * before and after it. state->item marks the view in use, so it is set first in Show and cleared
 * when the fade out is over.
 */
#include "interface/int_deploy_inv.h"

#include <map>

#include "levels/common/inventory.h"
#include "levels/common/mini_games.h"
#include "platform/input.h"
#include "platform/widgets.h"
#include "shared/interface/widget.h"
#include "shared/mod_common.h"
#include "shared/motion.h"
#include "shared/overlay.h"
#include "shared/per_level.h"

namespace int_deploy_inv {

namespace {

constexpr char PANEL[] = "obj_int_deploy_inv_root";
constexpr double HOVER_TIME = 0.5;
constexpr interface::Way FADE = {scene::Channel::OPACITY, 0, 1, 0.5};

struct State {
  std::string item;  // bag
  std::string home;  // where its view waits
  bool closing = false;
  std::map<std::string, std::string> previous_loc;  // by mini-game
};
PerLevel<State> state;

void closes(const std::string& control, Cursor cursor) {
  const std::string focus = control + "_focus";
  scene::set(control, {.press = common_impl::LeaveDeployInv,
                       .enter =
                           [=] {
                             input::set_cursor(cursor);
                             motion::FadeRest(focus, 1, HOVER_TIME, {}, 2);
                           },
                       .leave =
                           [=] {
                             input::set_cursor(CURSOR_DEFAULT);
                             motion::FadeRest(focus, 0, HOVER_TIME, {}, 1);
                           }});
}

}  // namespace

void Init() {
  closes("spr_int_deploy_inv_close", CURSOR_HAND);
  closes("int_deploy_inv_exit", CURSOR_DOWN);
  scene::set(widgets::ITEM_VIEW_BACK, {.press = common_impl::LeaveDeployInv});
}

void Show(const std::string& item) {
  state->item = common::GetObjectName(item);
  // GetCurrentName builds its answer from state->item, so the item has to be set by now. The
  // parent is noted here because the attach below changes it.
  state->home = scene::parent(GetCurrentName());
  overlay::Come(overlay::DEPLOY_VIEW, {common_impl::LeaveDeployInv});
  scene::attach(GetCurrentName(), widgets::ITEM_VIEW_BACK);
  scene::set(GetCurrentName(), {.x = 0, .y = 0});
  modules::Call(state->item, "PreOpen");
  common_impl::Lock(true);
  interface::PartShow(PANEL, FADE, [] {
    common_impl::Lock(false);
    scene::set(GetCurrentName(), {.active = true, .input = true});
    // Now the player can act in there.
    overlay::Come(overlay::DEPLOY_VIEW, {common_impl::LeaveDeployInv, GetCurrentName()});
    modules::Call(state->item, "Open");
    overlay::ViewChanged();
  });
}

void Hide() {
  // closing keeps a second call during the fade from running PreClose and the fade again; with no
  // item there is nothing to hide.
  if (state->item.empty() || std::exchange(state->closing, true)) return;
  modules::Call(state->item, "PreClose");
  // The item bag is treated as a mini-game if there is a record win_bag.
  if (common_impl::FindRecord("win_" + state->item)) common_impl::MiniGameHide(state->item);
  common_impl::Lock(true);
  interface::PartHide(PANEL, FADE, overlay::Leave(overlay::DEPLOY_VIEW, [] {
                        common_impl::Lock(false);
                        // The name is taken first, because clearing the item empties
                        // GetCurrentName. The item is kept for the Close call, which thus runs
                        // when no view counts as open.
                        const std::string view = GetCurrentName(), item = std::exchange(state->item, "");
                        state->closing = false;
                        scene::attach(view, state->home);
                        scene::set(view, {.active = false, .input = false});
                        modules::Call(item, "Close");
                      }));
}

std::string GetCurrentName() { return state->item.empty() ? "" : widgets::ITEM_VIEW + state->item; }
// The item is set from the start of Show, before the panel has faded in, so the panel's input is
// asked as well.
bool IsOpened() { return !state->item.empty() && scene::get(PANEL)->input; }

// emplace keeps the first location noted for a game: after hall and then attic, CheckPreviousLoc
// still gives hall.
void PreviousLoc(const std::string& game, const std::string& location) { state->previous_loc.emplace(game, location); }

std::string CheckPreviousLoc(const std::string& game) {
  const auto location = state->previous_loc.find(game);
  return location == state->previous_loc.end() ? "" : location->second;
}

}  // namespace int_deploy_inv
