// What the rules tell the map: where the player has been, what the story has closed, where there is something to do.
#include "levels/common/map.h"

#include <algorithm>

#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "levels/common/tutorial.h"
#include "platform/device.h"
#include "shared/chapter.h"
#include "shared/interface/int_map.h"
#include "shared/interface/mod_interface.h"

namespace common_impl {

namespace {

// Hints tell where each step is done; a location with one that waits for nothing else has a task.
void MapSetTask() {
  if (!IsAllowed(&CustomMode::tasks)) return;
  std::map<std::string, bool> tasks;
  for (const auto& row : game::chapter.progress_names_room) {
    if (row.location.empty() || !hint->contains(row.element)) continue;
    const bool due = !IsEventDone(row.element) && std::all_of(row.needs.begin(), row.needs.end(), IsEventDone);
    if (due) device::trace("map task = " + row.element);
    tasks[common::GetObjectName(row.location)] |= due;
  }
  for (const auto& [location, due] : tasks) int_map::ActiveTaskRoom(location, due);
}

}  // namespace

void VisitMapRoom(const std::string& place) {
  if (interface::Has("int_map")) int_map::VisitMapRoom(place);
}

void LockMapRoom(const std::string& place, bool on) {
  if (interface::Has("int_map")) int_map::LockMapRoom(place, on);
}

void ChangeMiniback(const std::string& picture, const std::string& place) {
  const std::string name = common::GetObjectName(place.empty() ? game_data.current().common.currentroom : place);
  if (ElementRecord* opened = FindRecord("opn_" + name))
    opened->miniback = picture;
  else
    device::warn("no opn_" + name + " to keep the small picture " + picture);
}

void ButtonMap_Click() {
  PlayAudio("sfx", "common/audio/aud_openmap");
  HideDeployInv();
  common::CloseSubRoomAll();
  MapSetTask();
  interface::DialogHintHide();
  interface::MapShow();
  if (!IsEventStart("see_tutorial")) return;
  TutorialShow("tutorial_page_13");      // explains what the player sees now
  TutorialSetShown("tutorial_page_12");  // explains the button
}

}  // namespace common_impl
