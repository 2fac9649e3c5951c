// What the player carries, and what is inside it: the moments that a story can't hit.
#include "host/story/hand.h"
#include "interface/int_deploy_inv.h"
#include "interface/int_dialog_task.h"
#include "shared/interface/int_inventory.h"
#include "shared/interface/mod_interface.h"
#include "shared/modules.h"
#include "tests/platform/scene_fixture.h"

namespace {

// Puts a strip of three slots, four items and a deploy view into a small scene, then works them
// through the interface calls and a simulated hand. Checks read the scene, ask what the hand can
// reach, or compare the log to which the note handlers add their names in the order they are
// called. Time stands still unless a test lets it pass, so the waits decide which moment of a
// movement is hit. The device setting comes before the interface starts, and some tests repeat the
// whole setup for each case.
struct Inventory : Scene {
  const host::Run run = [this](double seconds) { wait(seconds); };

  void SetUp() override {
    Scene::SetUp();
    host::reset_device({{"inventory_slots", "3"}});
    interface::Init();
    interface::WidgetsAdd(&interface::WidgetRow::story);
    read(
        "<spr_floor parent='level' at='500 300' size='100 100'/><inv_a size='80 80'/><inv_b size='80 80'/>"
        "<inv_c size='80 80'/><inv_d size='80 80'/><deploy_inv_bag off='active input'/><inv_bag/>");
  }
  void TearDown() override { interface::Destroy(); }

  // Asks for the items in the fixed order a to d, so the result tells which are within reach but
  // not how they lie on the strip.
  std::string in_view() {
    std::string seen;
    for (const char* item : {"a", "b", "c", "d"})
      if (host::reach(std::string("inv_") + item).at) seen += item;
    return seen;
  }
};

TEST_F(Inventory, PagesAsLittleAsItMust) {
  struct Case {
    const char *done, *why, *seen;
  };  // +a adds, -a removes, < and > are the arrows
  // With three slots, "+a+b+c+d" pushes a out and leaves b, c and d. Taking c away then leaves a,
  // b and d, which fit again. After "<" the view is a, b and c, so d is removed out of sight and
  // nothing moves.
  for (const Case& c : {Case{"+a+b+c", "they all fit", "abc"}, Case{"+a+b+c+d", "a new one comes into view", "bcd"},
                        Case{"+a+b+c+d+a", "so does another copy of an old one", "abc"},
                        Case{"+a+b+c+d+c", "a copy of what is in view changes nothing", "bcd"},
                        Case{"+a+b+c+d-c", "the gap is filled from the left", "abd"},
                        Case{"+a+b+c+d<-d", "what leaves on the right isn't missed", "abc"},
                        Case{"+a+b+c+d>", "there is nothing more", "bcd"}, Case{"+a+b-b-a", "all gone", ""}}) {
    SetUp();
    interface::InventoryAutoHideSet(false, true);
    for (const char* step = c.done; *step; ++step) {
      // An add or a removal is two characters long and its branch steps over the letter. For an
      // arrow this name is built from whatever comes next and isn't used. An arrow out of reach
      // isn't pressed.
      const std::string item = std::string("inv_") + step[1];
      if (*step == '+')
        interface::InventoryItemAdd(item), ++step;
      else if (*step == '-')
        interface::InventoryItemRemove(item), ++step;
      else if (const auto arrow = *step == '<' ? "obj_int_inventory_btn_left" : "obj_int_inventory_btn_right";
               host::reach(arrow).at)
        host::press(arrow, run);
      wait(0.5);
    }
    EXPECT_EQ(in_view(), c.seen) << c.why;
  }
}

// An open strip that closes by itself must do so again, whatever has become of the item in the player's hand.
TEST_F(Inventory, ClosesAfterAnItemHasGone) {
  const auto remove = [] { interface::InventoryItemRemove("inv_a"); };
  struct Case {
    const char* when;
    scene::Handler drop, then;
  };
  // In the first case the drop itself removes the item. In the second there is no handler, and in
  // the third the removal comes after the drag.
  for (const Case& c : {Case{"it is used", remove, {}}, Case{"it flies back", {}, {}},
                        Case{"it is removed on its way back", {}, remove}}) {
    SetUp();
    scene::set("inv_a", {.drop = c.drop});
    interface::InventoryItemAdd("inv_a");
    interface::InventoryOpen();
    wait(1);
    host::drag("inv_a", "spr_floor", run);
    // No time passes between the end of the drag and this call, so the item is still on its way
    // back.
    if (c.then) c.then();
    wait(1);
    EXPECT_FALSE(int_inventory::IsOpened()) << c.when;

    // From here a drop leaves a mark in the log instead of removing the item.
    scene::set("inv_a", {.drop = note("drop")});  // once more
    // The item that flew back is still owned and needs no second round. The other two cases add it
    // anew and check that the hand can take it again.
    if (interface::InventoryHas("inv_a")) continue;
    interface::InventoryItemAdd("inv_a");
    interface::InventoryOpen();
    wait(1);
    log.clear();
    host::drag("inv_a", "spr_floor", run);
    EXPECT_EQ(log, "drop ") << c.when;
  }
}

TEST_F(Inventory, ForgetsWhatIsRemovedBeforeItArrives) {
  interface::InventoryItemAdd("inv_a", "spr_floor", "", note("arrived"));
  wait(0.1);
  // A tenth of a second after the add the item is still in flight. Its arrival handler must then
  // stay silent, even though the two seconds below would have been enough to arrive.
  interface::InventoryItemRemove("inv_a");
  wait(2);
  EXPECT_EQ(log, "");
  EXPECT_FALSE(scene::exists("spr_floor"));
  EXPECT_FALSE(int_inventory::IsOpened());
}

TEST_F(Inventory, WhatWasHalfHiddenFliesInWhole) {
  read("<spr_stuck parent='level' at='200 300' size='100 100' cut='-50 -50 100 60'/>");
  // Without a cut to begin with, the last check would prove nothing.
  ASSERT_GT(scene::get("spr_stuck")->clip_rect.height, 0);
  interface::InventoryItemAdd("inv_a", "spr_stuck");
  // No time has passed since the add, so the cut must go at the very start of the flight.
  EXPECT_EQ(scene::get("spr_stuck")->clip_rect.height, 0);
}

TEST_F(Inventory, TheHandWaitsForWhatIsStillFlyingIn) {
  scene::set("inv_a", {.drop = note("drop")});
  interface::InventoryAutoHideSet(false, true);
  interface::InventoryItemAdd("inv_a", "spr_floor", "", note("arrived"));
  // The drag begins while the item is in flight and lets time pass through run. The order in the
  // log shows that the hand took it only after its arrival.
  host::drag("inv_a", {"", scene::Point{500, 300}}, run);
  EXPECT_EQ(log, "arrived drop ");
}

TEST_F(Inventory, UnderTheHeaderAMoveLeavesNoSlotHalfSeen) {
  interface::WidgetAdd("int_taskheader", 8);
  // The strip is set up again now that the header is there.
  int_inventory::Init();
  for (const char* item : {"inv_a", "inv_b", "inv_c", "inv_d"}) interface::InventoryItemAdd(item);
  wait(1);
  // With four items and three slots a is out of view at first, so showing it sets the strip
  // moving.
  interface::InventoryShowObject("inv_a");
  wait(0.1);
  EXPECT_LT(scene::get("hub_int_inventory_a")->opacity, 1);
  // Three items are left and fit. The removal comes in the middle of the move, and slot a must be
  // whole at once instead of staying half faded.
  interface::InventoryItemRemove("inv_d");
  wait(0.05);
  EXPECT_EQ(scene::get("hub_int_inventory_a")->opacity, 1);
  EXPECT_EQ(scene::get("hub_int_inventory_a")->scale_x, 1);
}

TEST_F(Inventory, AViewClosesOnce) {
  modules::Load({"bag",
                 {{"PreOpen", note("PreOpen")},
                  {"Open", note("Open")},
                  {"PreClose",
                   [this] {
                     log += "PreClose ";
                     interface::KeyTaskAdd("goal");  // its note closes the view, too
                   }},
                  {"Close", note("Close")}}});
  interface::DeployInvShow("inv_bag");
  wait(1);
  interface::DeployInvHide();
  wait(0.2);
  // The view is already closing, so this second call must not set off PreClose or Close again.
  interface::DeployInvHide();
  // Until its way out is over the view still counts as the current one.
  EXPECT_EQ(interface::GetCurrentInv(), "deploy_inv_bag");
  wait(1);
  EXPECT_EQ(log, "PreOpen Open PreClose Close ");
  EXPECT_EQ(interface::GetCurrentInv(), "");
}

TEST_F(Inventory, ANewGoalClosesTheNoteOfTheOldOne) {
  const auto shown = [] { return scene::get("obj_int_dialog_task")->input; };
  interface::KeyTaskAdd("first", note("first"));
  wait(1);
  EXPECT_TRUE(shown());
  // The note of the first goal is still open. The second goal closes it without opening its own,
  // so its handler isn't called until the button is pressed.
  interface::KeyTaskAdd("second", note("second"));
  wait(1);
  EXPECT_FALSE(shown());
  EXPECT_EQ(log, "first ");
  host::press("obj_int_button_task", run);
  wait(1);
  EXPECT_EQ(scene::get("txt_int_dialog_task_description")->text, "str_dialog_task_second");
}

TEST_F(Inventory, AGoalThatComesWithTheNextPressOrBeforeItIsTold) {
  interface::KeyTaskAdd("first", note("first"));
  wait(1);
  // The hit area reaches 20 units to each side of its centre, from 492 to 532 across and from 364
  // to 404 down.
  scene::create(scene::Kind::NODE, "knife", {.x = 512, .y = 384, .hit_rect = scene::Rect{-20, -20, 40, 40}}, "level");
  scene::set("knife", {.press = [] { interface::KeyTaskAdd("second"); }});
  // The press lands while the first note is open, and the goal it brings is told at once.
  host::press("knife", run);
  wait(1);
  EXPECT_TRUE(int_dialog_task::IsShown());
  EXPECT_EQ(scene::get("txt_int_dialog_task_description")->text, "str_dialog_task_second");

  // Now a goal comes without a press. It closes the open note and waits, and the next press on
  // anything, here the knife, brings its note.
  interface::KeyTaskAdd("third");
  wait(1);
  EXPECT_FALSE(int_dialog_task::IsShown());
  scene::set("knife", {.press = note("cut")});
  host::press("knife", run);
  wait(1);
  EXPECT_TRUE(int_dialog_task::IsShown());
  EXPECT_EQ(scene::get("txt_int_dialog_task_description")->text, "str_dialog_task_third");
}

TEST_F(Inventory, APressFinishesAGoalThatIsBeingTypedAndOnlyTheNextClosesIt) {
  // While the text is being typed the letters so far stand here. It is empty again once the whole
  // text is shown.
  const auto letters = [] { return scene::lettering("txt_int_dialog_task_description").raw; };
  const auto press = [&] {
    host::press("obj_int_dialog_task", run);
    wait(0.7);
  };
  for (const bool patient : {false, true}) {
    SCOPED_TRACE(patient ? "typed to its end" : "cut short");
    interface::KeyTaskAdd("first");
    wait(1);
    int_dialog_task::TypeAnim();
    wait(0.5);
    EXPECT_NE(letters(), "");
    // Either way the typing ends with the note still open: after four seconds by itself, or at
    // once by a press that must not close it.
    patient ? wait(4) : press();
    EXPECT_EQ(letters(), "");
    EXPECT_EQ(scene::get("txt_int_dialog_task_description")->text, "str_dialog_task_first");
    ASSERT_TRUE(int_dialog_task::IsShown());
    press();
    EXPECT_FALSE(int_dialog_task::IsShown());
  }
}

}  // namespace
