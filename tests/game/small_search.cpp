// The panel for a small search in a close-up: who hears of its win, and in what order.
#include "host/sound.h"
#include "host/story/hand.h"
#include "levels/common/cmn.h"
#include "shared/interface/mod_interface.h"
#include "tests/game/game_fixture.h"

namespace {

using SmallSearch = Game;

// Without a dialog the screen hears of the win before the subscriber. With one, the subscriber
// comes first and the screen follows.
TEST_F(SmallSearch, TellsTheScreenFirstUnlessThereIsAPrize) {
  for (const auto& [no_dialog, order] : {std::pair(true, "screen subscriber "), {false, "subscriber screen "}}) {
    // The framework sets the game up once for the whole test. A new one for each round keeps the
    // subscriber and the module of the first round from writing into the second.
    TearDown();
    SetUp();
    const auto press = [this](const std::string& name) { host::press(name, [this](double s) { pass(s); }); };
    std::string heard;
    common::GotoRoom("rm_gallery");
    pass(2);
    common::GotoSubRoom("zz_house");
    pass(2);
    Module screen = {"rm_gallery"};
    screen["win_house"] = [&] { heard += "screen "; };
    modules::Load(screen);
    cmn::AddSubscriber("win_house", [&] { heard += "subscriber "; });
    interface::MiniHoShow({.task = "win_house",
                           .place = "house",
                           .objects = {"spr_house_mouse_1"},
                           .picture = "",
                           .no_dialog = no_dialog});
    press("spr_house_mouse_1");
    EXPECT_TRUE(host::playing("assets/audio/aud_clk_ho_sfx1"));
    pass(3);
    if (!no_dialog) press("obj_int_dialog_ho_button");
    pass(2);
    EXPECT_EQ(heard, order);
  }
}

// The first record is empty and must be passed over. The second names only an object, whose
// closing number 2 is enough to take the mouse with the same number out of the gallery, while
// mouse 1 stays.
TEST_F(SmallSearch, PassesOverASavedFindWithoutAName) {
  common_impl::Record("win_house").found = {{}, {.task = "", .item = "", .object = "spr_house_mouse_2"}};
  interface::MiniHoUpdateLocation("win_house", "spr_gallery_mouse");
  EXPECT_TRUE(scene::exists("spr_gallery_mouse_1"));
  EXPECT_FALSE(scene::exists("spr_gallery_mouse_2"));
}

}  // namespace
