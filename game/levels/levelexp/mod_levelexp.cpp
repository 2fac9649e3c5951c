// Each location sets itself up as it opens: levels/common/expedition.h.
#include "levels/levelexp/mod_levelexp.h"

#include "content/story.h"
#include "levels/common/cmn.h"
#include "shared/interface/widget.h"

namespace levelexp {

void Start(const std::string& parameter) {
  interface::WidgetsAdd(&interface::WidgetRow::expedition);
  game::chapter = {};
  for (const Place& place : PLACES) {
    common::InitScreens(place.level, {place.screen});
    game::chapter.borrowed.push_back(place.screen.name);
  }
  common::InitScreens("level3", {{"mg_ritual", mg_ritual}});  // is never shown, but its win clears the attic
  common::LevelLoad({"levelexp", "exp", PLACES[0].screen.name, parameter, menu::SharedScreens()});
  common_impl::PlayMusEnv();
}

}  // namespace levelexp
