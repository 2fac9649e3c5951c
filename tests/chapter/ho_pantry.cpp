// The pantry off the cellar: nine things, each to be put back where the dust still shows its shape.
//
// It is written by hand: copy from ho_attic.cpp instead.
#include "levels/common/cmn.h"
#include "shared/chapter.h"
#include "shared/interface/mod_interface.h"
#include "tests/chapter/chapter.h"

namespace test_house {

namespace {

const std::vector<std::string> THINGS = {"cup",   "plate",  "bottle", "jar",  "cheese",
                                         "bread", "candle", "basket", "broom"};

void stand(const std::string& place) { scene::set(place, {.input = false, .tint = scene::Colour{}}); }

}  // namespace

Module ho_pantry() {
  Module m = {"ho_pantry"};
  m["Init"] = [] {
    game::chapter.relations["ho_pantry"].exitroom = "rm_cellar";
    cmn::AddSubscriber(
        "win_pantry",
        [] {
          for (const auto& found : common_impl::FindRecord("win_pantry")->found) stand(found.object);
        },
        "ho_pantry");
    cmn::AddSubscriber("win_pantry", [] {
      if (cmn::IsEventDone("win_pantry")) interface::InventoryItemAdd("inv_pie", "spr_pantry_win");
    });
    cmn::AddSubscriber(
        "win_pantry",
        [] {
          if (cmn::IsEventDone("win_pantry")) scene::remove("gho_cellar_pantry");
        },
        "rm_cellar");
  };
  m["PreOpen"] = [] { interface::ItemPanelShow(THINGS); };
  m["ItemFound"] = [](const Arguments& item) {
    stand("obj_" + common::GetObjectName(item(0)));
    interface::ItemPanelTryToComplete();
  };
  m["PreClose"] = interface::ItemPanelHide;
  return m;
}

}  // namespace test_house
