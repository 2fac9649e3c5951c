// The coal box in the cellar: a close-up that holds a small search of its own.
//
// It is written by hand: copy from the pane in inn.cpp instead.
#include "levels/common/cmn.h"
#include "shared/interface/mod_interface.h"
#include "tests/chapter/chapter.h"

namespace test_house {

namespace {

constexpr char BOX[] = "zz_coalbox";
const std::vector<std::string> GHOSTS = {"spr_coalbox_ghost1", "spr_coalbox_ghost2", "spr_coalbox_ghost3"};

bool is_searched() { return !cmn::IsEventDone("win_coalbox"); }

Module zz_coalbox() {
  Module m = {BOX};
  m["PreOpen"] = [] {
    if (!is_searched()) return;
    if (!cmn::IsEventStart("win_coalbox")) cmn::InitHo("coalbox");
    interface::HoTask task = {"ghost", int(GHOSTS.size())};
    for (const auto& ghost : GHOSTS) task.hint.push_back({ghost});
    interface::TaskPanelShow({task}, BOX);
    common_impl::PassingHoStart(BOX);
  };
  m["PreClose"] = [] {
    if (!is_searched()) return;
    interface::TaskPanelHide();
    common_impl::PassingHoStop(BOX);
  };
  m["HoComplete"] = [] { common_impl::PassingHoWin(BOX); };
  return m;
}

}  // namespace

void init_coalbox() {  // with its location
  modules::Load(zz_coalbox());
  for (const auto& ghost : GHOSTS) scene::set(ghost, {.press = [=] { cmn::HoTaskFind(ghost, "ghost", BOX); }});
  cmn::AddSubscriber("win_coalbox", [] {
    for (const auto& found : common_impl::FindRecord("win_coalbox")->found) scene::remove(found.object);
    if (cmn::IsEventDone("win_coalbox")) interface::InventoryItemAdd("inv_coal", "spr_coalbox_win");
  });
}

}  // namespace test_house
