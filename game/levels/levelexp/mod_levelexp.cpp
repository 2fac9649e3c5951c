// Each location sets itself up as it opens: levels/common/expedition.h.
#include "levels/levelexp/mod_levelexp.h"

#include "content/story.h"
#include "levels/common/cmn.h"
#include "levels/levelscr/mod_levelscr.h"
#include "shared/interface/widget.h"

namespace levelexp {

void Start(const std::string& parameter) {
  interface::WidgetsAdd(&interface::WidgetRow::expedition);
  game::chapter = {};
  for (const Place& place : PLACES) {
    common::InitScreens(place.level, {place.screen});
    game::chapter.borrowed.push_back(place.screen.name);
  }
  // These are never shown, but what has been done there has changed the others.
  common::InitScreens("level2", {{"rm_hotelneighborhood", rm_hotelneighborhood}});
  common::InitScreens("level3", {{"rm_strangeroom3", rm_strangeroom3}, {"rm_lobby3", rm_lobby3}});
  common::InitScreens("levelext", {{"rm_hotelvicinityext", rm_hotelvicinityext}});
  levelscr::InitAll();
  common::LevelLoad({"levelexp", "exp", PLACES[0].screen.name, parameter, menu::SharedScreens()});
}

}  // namespace levelexp
