// What a screen does differently here is in the forms: look for `replay()`.
#include "levels/levelscr/mod_levelscr.h"

#include "levels/common/cmn.h"
#include "levels/level1/mod_level1.h"
#include "levels/level2/mod_level2.h"
#include "levels/level3/mod_level3.h"
#include "levels/levelext/mod_levelext.h"
#include "levels/menu/mod_menu.h"
#include "shared/interface/hud.h"
#include "shared/interface/widget.h"

namespace levelscr {

namespace {

// One row names the level that a screen is loaded from and the screen's own name and maker. An
// opening left at the empty string means that there is none, so the field is never null.
struct Replay {
  const char* level;
  common::Screen screen;
  const char* opening = "";  // an element of its own that comes first, and only the first time
};
// The order of the rows counts. Screens keeps it, and the extras store a scene by its place among
// those of its kind, so a row put in between shifts the numbers after it. Start also passes the
// name of the very first row to LevelLoad.
constexpr Replay REPLAYS[] = {
    {"level1", {"mg_avoidtrap", mg_avoidtrap}},
    {"level1", {"mg_conversation", mg_conversation}, "opn_conversation"},
    {"level1", {"ho_prediction", ho_prediction}},
    {"level1", {"ho_rachelssecret", ho_rachelssecret}},
    {"level1", {"ho_truth", ho_truth}},
    {"level2", {"mg_road", mg_road}},
    {"level2", {"mg_stones", mg_stones}},
    {"level2", {"mg_valentine", mg_valentine}},
    {"level2", {"ho_beauty", ho_beauty}},
    {"level2", {"ho_inmirror", ho_inmirror}, "see_inmirror_start"},
    {"level2", {"ho_stainedglass", ho_stainedglass}},
    {"level3", {"mg_drawing", mg_drawing}},
    {"level3", {"mg_mystery", mg_mystery}},
    {"level3", {"mg_ritual", mg_ritual}},
    {"level3", {"ho_forgottenstuff", ho_forgottenstuff}},
    {"level3", {"ho_mummy", ho_mummy}},
    {"levelext", {"mg_hopscotchext", mg_hopscotchext}},
    {"levelext", {"mg_moonlightext", mg_moonlightext}},
    {"levelext", {"mg_addressext", mg_addressext}},
    {"levelext", {"mg_homeext", mg_homeext}},
    {"levelext", {"ho_everythingforpetext", ho_everythingforpetext}},
    {"levelext", {"ho_storageext", ho_storageext}},
    {"levelext", {"ho_celebrationext", ho_celebrationext}},
    {"levelext", {"ho_lunchext", ho_lunchext}},
};

// Names are pushed in the order opening, opn_, win_. The row of ho_inmirror yields three names,
// that of mg_conversation two (its opening and a win_), and that of mg_road only its win_.
void add(const Replay& replay) {
  const std::string screen = replay.screen.name, name = common::GetObjectName(screen);
  std::vector<std::string>& elements = game::chapter.progress_names;
  if (*replay.opening) elements.push_back(replay.opening);
  if (screen.starts_with("ho_")) elements.push_back("opn_" + name);
  elements.push_back("win_" + name);
  // Here the full screen name goes in, prefix and all, while the progress names above are built
  // from what GetObjectName returns.
  game::chapter.borrowed.push_back(screen);
}

}  // namespace

// A kind that matches no row gives an empty list. The extras rely on this in pre_open to drop a
// remembered kind that leads nowhere.
std::vector<std::string> Screens(const std::string& kind) {
  std::vector<std::string> screens;
  for (const Replay& replay : REPLAYS)
    if (common::GetObjectPrefix(replay.screen.name) == kind) screens.push_back(replay.screen.name);
  return screens;
}

void InitAll() {
  // The level differs from row to row, so each screen goes in as a list of one with its own level.
  for (const Replay& replay : REPLAYS) common::InitScreens(replay.level, {replay.screen});
}

void Start(const std::string& parameter) {
  interface::WidgetsAdd(&interface::WidgetRow::replay);
  hud::StepBack(hud::REPLAY, true);
  // The chapter is emptied before add appends to it; otherwise names already in its lists would
  // stay in front of the new ones.
  game::chapter = {};
  for (const Replay& replay : REPLAYS) add(replay);
  InitAll();
  // Only the credits are listed here, as InitAll has already taken care of the screens in the
  // table.
  common::LevelLoad({"levelscr", "scr", REPLAYS[0].screen.name, parameter, {{"rm_credits", rm_credits}}});
}

}  // namespace levelscr
