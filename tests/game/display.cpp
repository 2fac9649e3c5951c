// A display mode that the machine refuses is told of, and the check box shows how it really is.
#include "host/devices.h"
#include "shared/interface/int_window.h"
#include "tests/game/game_fixture.h"

namespace {

struct OldScreen : host::Devices {
  bool set_full_screen(bool) override { return false; }
  bool set_wide_screen(bool) override { return false; }
};

TEST_F(Game, SaysWhichDisplayModeTheMachineRefuses) {
  OldScreen screen;
  host::devices = &screen;
  common::DialogWindowShow("options", "menu");
  for (const std::string mode : {"fullscreen", "widescreen"}) {
    common::DialogButtonDown("options", "check", mode);
    EXPECT_EQ(int_window::GetTop(), "wnd_dialog_togglescreen");
    EXPECT_EQ(scene::get("txt_dialog_togglescreen")->text, "str_dialog_" + mode);
    EXPECT_FALSE(scene::get("spr_dialog_options_" + mode + "_check_light")->visible);
    common::DialogButtonDown("togglescreen", "center");
    pass(1);
  }
  host::devices = &host::NO_DEVICES;
}

}  // namespace
