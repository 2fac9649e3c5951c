// On a phone, before anything else: may the game handle the player's data?
#include <algorithm>

#include "platform/device.h"
#include "shared/dialogs/dialogs.h"
#include "shared/interface/mod_interface.h"

namespace dialog {

namespace {

void open() {
  const double height = std::clamp(scene::drawn_size("txt_dialog_gdpr").height + 150, 540.0, 768.0);
  interface::FrameGridSet("dialog_gdpr", 890, height, {85, 85, 85, 85});
  scene::set("pnt_dialog_gdpr_bot", {.y = height / 2 + 20});
}

void press(const std::string& button) {
  if (button == "privacypolicy") device::open_privacy_page();
  if (button == "termsofuse") device::open_terms_page();
  if (button != "accept") return;
  device::set_consent(1);
  modules::Call("rm_intro", "gdprAcceptNextStep");
  scene::set("spr_dialog_gdpr_back", {.opacity = 0});
  common::DialogWindowHide("gdpr");
}

}  // namespace

common::Dialog Consent() {
  return {.Open = [](const std::string&, scene::Point) { open(); },
          .ButtonMouseDown = [](const std::string& button, const std::string&) { press(button); },
          .Close = [] {}};  // the intro waits for an answer
}

}  // namespace dialog
