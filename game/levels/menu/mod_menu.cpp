/*
 * Starts the menu level and holds small helpers for its rooms. Start notes where the player comes
 * from, puts the menu's own rooms before those of SharedScreens and loads them all. BindButton
 * adds a sound to the pointer's arrival, and TellOfPicture reports how the saving of a picture
 * went.
 */
#include "levels/menu/mod_menu.h"

#include "content/story.h"
#include "levels/common/cmn.h"
#include "platform/device.h"
#include "shared/interface/mod_interface.h"

namespace menu {

std::vector<common::Screen> SharedScreens() {
  return {{"rm_credits", rm_credits},
          {"rm_collectibles2", rm_collectibles2},
          {"rm_collectibles", rm_collectibles},
          {"rm_achievements", rm_achievements}};
}

void BindButton(const std::string& button, std::function<void()> press, const std::string& focus) {
  interface::BindButton(button, std::move(press), focus);
  // This handler runs the focus animation itself, so that picture and sound come together.
  scene::set(button, {.enter = [=] {
               interface::ButtonMouseEnterAnim(button, focus);
               common_impl::PlayAudio("sfx", "aud_menter_menu");
             }});
}

void TellOfPicture(bool saved) {
  common::DialogWindowShow("common", saved ? "picturesaved" : "picturelost");
  // The folder is filled into the text for either outcome, after the window has been asked for.
  scene::set("txt_dialog_common", {.parameters = std::vector<Value>{device::documents_folder()}});
}

void Start(const std::string& parameter) {
  interface::WidgetsAdd(&interface::WidgetRow::menu);
  // Must be set before the rooms are loaded: the extras read it in pre_open and forget the last
  // replay when it is empty.
  enter_from = parameter;
  std::vector<common::Screen> screens = SharedScreens();
  screens.insert(screens.begin(), {
                                      {"rm_intro", rm_intro},
                                      {"rm_menu", rm_menu},
                                      {"rm_extra", rm_extra},
                                      {"rm_expedition", rm_expedition},
                                      {"rm_moregames", rm_moregames},
                                      {"rm_sequel", rm_sequel},
                                  });
  common::MenuLoad(parameter, screens);
  common::ProjectSet();
}

}  // namespace menu
