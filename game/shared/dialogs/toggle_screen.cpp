// Tells that the screen couldn't be shown as it was wanted.
#include "shared/chapter.h"
#include "shared/dialogs/dialogs.h"
#include "shared/mod_common.h"

namespace dialog {

namespace {

void open(const std::string& opening) {
  const bool wide = opening == "wide";
  scene::set("txt_dialog_togglescreen", {.text = wide ? "str_dialog_widescreen" : "str_dialog_fullscreen"});
  FrameSet("togglescreen");
}

void close() {
  common::DialogWindowHide("togglescreen");
  if (cmn::is_inmenunow) common::SoundDeviceCheck();  // the next of the start checks, unless it has been made
}

}  // namespace

common::Dialog ToggleScreen() {
  return {.Open = [](const std::string& opening, scene::Point) { open(opening); },
          .ButtonMouseDown = [](const std::string&, const std::string&) { close(); },
          .Close = close};
}

}  // namespace dialog
