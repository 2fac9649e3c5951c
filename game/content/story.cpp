#include "content/story.h"

#include "levels/common/cmn.h"
#include "platform/device.h"
#include "shared/chapter.h"
#include "shared/interface/mod_interface.h"

namespace content {

void start(const StoryChapter& chapter, const std::string& parameter) {
  interface::WidgetsAdd(&interface::WidgetRow::story);
  game::chapter = {};
  for (const common::Screen& s : chapter.screens) game::chapter.room_names.push_back(s.name);
  for (const StoryRow& row : chapter.rows) {
    const std::string location = *row.location ? std::string("rm_") + row.location : "";
    game::chapter.progress_names_room.push_back({row.element, location, words(row.needs)});
    game::chapter.progress_names.push_back(row.element);
  }
  common::InitInventory(chapter.level, chapter.inventory);
  common::InitScreens(chapter.level, chapter.screens);
  if (device::developer_build())
    for (const common::Screen& s : chapter.screens) modules::Call(s.name, "Check");
  common::LevelLoad({chapter.level, chapter.progress_type, chapter.start_room, parameter, menu::SharedScreens()});
  common_impl::CollectiblesLoad();
  interface::KeyUpdate();
  common_impl::ArrInvPlus();
  common_impl::PlayMusEnv();
}

}  // namespace content
