// Whatever comes over a room, at whatever moment it is sent away again: the room is out of reach, and the game goes on.
#include "game.h"
#include "host/input/pointer.h"
#include "host/scene/tree.h"
#include "host/story/hand.h"
#include "levels/common/cmn.h"
#include "levels/common/dialogue.h"
#include "levels/common/touch/back_key.h"
#include "shared/interface/hud.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_subroom.h"
#include "shared/overlay.h"
#include "tests/game/game_fixture.h"

namespace {

// Opens each kind of overlay over one room, sends it away at chosen moments, and checks that the
// room can't be pressed meanwhile and is as before afterwards. A make-believe scene waits for its
// turn all the while and is counted when the overlay service lets it start. The fixture registers
// that question as the view handler, and the helpers also ask it directly between small steps of
// time. The table of overlays feeds the two broad tests, and the rest take single moments of
// views, notes and close-ups.
constexpr char ROOM[] = "rm_salon";

// One thing that can cover the room, with the calls that bring it and send it away. Plain function
// pointers are enough, as the lambdas in the table capture nothing.
struct Overlay {
  const char* name;
  void (*come)(), (*go)();
  double going;  // seconds of its way out
};

void back_key() { common_impl::AndroidBackPressed(); }
void open_options() { common::DialogWindowShow("options", "game"); }

const Overlay OVERLAYS[] = {
    {"dialogue", [] { common_impl::DialogCharacterStart({.name = "james_1", .lines = 3}); },
     common_impl::DialogCharacterSkipClick, 0.6},
    {"film", [] { interface::DialogVideoShow("vid_salon_film", true); }, interface::DialogVideoHide, 0.6},
    {"story picture", [] { interface::DialogStoryShow("spr_salon_future", "str_salon_future_1", {}); },
     interface::DialogStoryHide, 0.6},
    {"teleport offer", [] { interface::DialogHintShow("rm_hall"); }, back_key, 0.3},
    {"map", common_impl::ButtonMap_Click, back_key, 0.3},
    {"guide", [] { interface::StrategyGuideShow(); }, back_key, 0.3},
    {"window", open_options, back_key, 0.3},
    {"deploy view", [] { common_impl::ShowDeployInv("inv_bag"); }, back_key, 0.5},
    {"collection room", [] { common_impl::EnterRmWithoutInterface("rm_collectibles"); },
     [] { modules::Call("rm_collectibles", "Hide"); }, 1},
};

// Tries a grid of points 30 units apart and climbs from the topmost object at each to its parents.
// Gives the name of the first one that belongs to the room, or nothing when the room is out of
// reach.
std::string pressable_in_room() {
  for (double x = -160; x < 1190; x += 30)
    for (double y = 10; y < 768; y += 30)
      for (const host::Object *top = host::on_top({x, y}), *o = top; o; o = o->parent)
        if (o->name == ROOM) return top->name;
  return "";
}

// What is seen of the buttons around the view, and which of them can be pressed.
std::string hud_now() {
  std::string all;
  for (const interface::Widget& widget : interface::Widgets())
    if (const auto o = scene::get(widget.name); o && widget.hud)
      all += widget.name + (" " + std::to_string(o->opacity)) + (o->visible ? " seen" : "") +
             (o->active ? " active" : "") + (o->input ? " input\n" : "\n");
  return all;
}

// Plays the part of a scene that wants to start: due says that one is waiting, scenes counts those
// that have started.
struct Overlays : Game {
  bool due = false;  // a scene waits for its turn
  int scenes = 0;

  void SetUp() override {
    Game::SetUp();
    common::GotoRoom(ROOM);
    pass(2);
    // The same object is set up again between cases, so both are put back by hand.
    due = false;
    scenes = 0;
    overlay::OnView([this] { ask(); });
  }
  void ask() {
    // Clearing due makes each waiting scene count once, however often the question is asked.
    if (due && overlay::MayStart(ROOM)) due = false, ++scenes;
  }
  void expect_covered_for(double seconds) {
    // Steps of 0.095 s are counted as 0.1, so the checks stay a little inside the given time: for
    // 0.6 there are six, and 0.57 s pass. The 0.01 keeps a rounding error from adding a seventh.
    for (double t = 0; t < seconds - 0.01; t += 0.1, pass(0.095)) {
      ask();
      ASSERT_EQ(scenes, 0) << "after " << t << " s";
      ASSERT_EQ(pressable_in_room(), "") << "after " << t << " s";
    }
  }
  void expect_no_scene_for(double seconds) {
    for (double t = 0; t < seconds - 0.01; t += 0.1, pass(0.095)) ask();
    EXPECT_EQ(scenes, 0);
  }
  void expect_going_on(const std::string& hud_before) {
    // Nothing here asks on behalf of the waiting scene. It starts only if the view handler is
    // called once the room is free.
    pass(3);
    EXPECT_EQ(scenes, 1);
    EXPECT_EQ(hud_now(), hud_before);
    EXPECT_TRUE(game::IsFree());
    EXPECT_TRUE(host::reach("spr_salon_james").at) << host::reach("spr_salon_james").why;
  }
  void begin_again() {
    TearDown();
    SetUp();
  }
};

TEST_F(Overlays, KeepTheRoomOutOfReachAndLeaveAllAsItWas) {
  for (const Overlay& o : OVERLAYS)
    for (const double stay : {0.1, 0.4, 1.5}) {
      SCOPED_TRACE(o.name + (" for " + std::to_string(stay)));
      const std::string hud_before = hud_now();
      // If nothing in the room could be pressed now, finding nothing under the overlay would mean
      // nothing.
      ASSERT_NE(pressable_in_room(), "");
      o.come();
      // Set after the overlay has begun to come, as a scene due before that could have started in
      // the free room.
      due = true;
      expect_covered_for(stay);
      o.go();
      // The room must stay covered on the way out as well, for as long as the table says.
      expect_covered_for(o.going);
      expect_going_on(hud_before);
      begin_again();
    }
}

TEST_F(Overlays, BearTheOptionsAtAnyMoment) {
  for (const Overlay& o : OVERLAYS)
    for (const bool going : {false, true}) {
      SCOPED_TRACE(o.name + std::string(going ? " as it goes" : " as it comes"));
      const std::string hud_before = hud_now();
      o.come();
      due = true;
      // On the way out the overlay first gets time to arrive. On the way in the options follow a
      // tenth of a second after it.
      if (going) pass(1.5), o.go();
      pass(0.1);
      open_options();
      expect_covered_for(1.5);
      EXPECT_TRUE(host::reach("dialog_options_button_right").at) << host::reach("dialog_options_button_right").why;
      back_key();
      // An overlay that was coming is still there beneath the options and has to be sent away
      // itself. Where the options are the overlay, the back key has already closed them.
      if (!going && o.come != open_options) expect_covered_for(1.5), o.go();
      expect_going_on(hud_before);
      begin_again();
    }
}

TEST_F(Overlays, ASceneWaitsUntilANoteIsPutBack) {
  common_impl::NoteScale("spr_salon_card");
  due = true;
  expect_no_scene_for(1.5);
  // The same call that took the note up puts it back. The scene must wait for that movement too,
  // hence the check over the next 0.2 s.
  common_impl::NoteScale("spr_salon_card");
  expect_no_scene_for(0.2);
  pass(1);
  EXPECT_EQ(scenes, 1);
}

TEST_F(Overlays, TheHudReturnsWithTheLastReasonGone) {
  const std::string before = hud_now();
  hud::StepBack(hud::SCENE, true);
  hud::StepBack(hud::OWN_SCREEN, true);
  // One of two reasons is gone, and the menu button must stay out of reach because of the other.
  hud::StepBack(hud::SCENE, false);
  pass(1);
  EXPECT_FALSE(host::reach("obj_int_button_menu").at);
  hud::StepBack(hud::OWN_SCREEN, false);
  pass(1);
  EXPECT_EQ(hud_now(), before);
}

TEST_F(Overlays, AViewWaitsOutOfSightWhileACollectionRoomIsVisited) {
  common_impl::ShowDeployInv("inv_bag");
  pass(1);
  EXPECT_TRUE(overlay::MayStart("deploy_inv_bag"));
  common_impl::EnterRmWithoutInterface("rm_collectibles");
  pass(2);
  // The view isn't closed, but nothing may start in it while the collection room lies over it.
  EXPECT_FALSE(overlay::MayStart("deploy_inv_bag"));
  EXPECT_TRUE(host::reach("obj_collectibles_btn_exit").at);
  back_key();
  pass(2);
  EXPECT_TRUE(overlay::MayStart("deploy_inv_bag"));
  EXPECT_EQ(pressable_in_room(), "");
}

TEST_F(Overlays, ACloseUpOpensAgainWhileItStillZoomsOut) {
  common::GotoSubRoom("zz_desk");
  EXPECT_FALSE(overlay::MayStart("zz_desk"));
  pass(1);
  common::CloseSubRoom();
  pass(0.2);
  // The close-up is 0.2 s into its way out. The end of that must not take away the one opened now.
  common::GotoSubRoom("zz_desk");
  pass(1);
  EXPECT_TRUE(overlay::MayStart("zz_desk"));
  EXPECT_TRUE(host::reach("spr_desk_letter").at);
  EXPECT_TRUE(host::reach("obj_int_frame_subroom_button_zz_desk").at);
}

TEST_F(Overlays, APressOnAFrameDoesNothingAndOneBesideItClosesUnlessThatIsBlocked) {
  common::GotoSubRoom("zz_desk");
  pass(1);
  // The left edge of the close-up, from its centre and half its width.
  const double edge = scene::scene_position("zz_desk").x - scene::drawn_size("zz_desk").width / 2;
  const struct {
    double x;
    bool blocked, open;
  } CASES[] = {{edge - 20, false, true}, {edge - 60, true, true}, {edge - 60, false, false}};
  // One close-up serves all three cases, as only the last of them closes it: 20 units out is still
  // the frame, 60 is beside it.
  for (const auto& [x, blocked, open] : CASES) {
    interface::BlockSubroomClose(blocked);
    host::pointer_down({x, 360});
    host::pointer_up({x, 360});
    pass(1);
    EXPECT_EQ(subroom::IsOpened("zz_desk"), open) << x;
  }
}

TEST_F(Overlays, TheBackKeyIsSwitchedOffUntilTheNextStart) {
  for (const bool works : {false, true}) {
    common::GotoSubRoom("zz_desk");
    pass(1);
    if (!works) common_impl::EnableAndroidBackButton(false);
    back_key();
    pass(1);
    EXPECT_EQ(subroom::IsOpened("zz_desk"), !works);
    // The first round switches the key off, and the second finds it working after a new start.
    begin_again();
  }
}

TEST_F(Overlays, NeitherCloseUpNorOfferFollowsThePlayer) {
  common::GotoSubRoom("zz_desk");
  interface::DialogHintShow("rm_hall");
  pass(1);
  // Both are still open when the player goes. Neither may block the new room or be left lying over
  // it.
  common::GotoRoom("rm_parlour");
  pass(2);
  EXPECT_TRUE(overlay::MayStart("rm_parlour"));
  EXPECT_TRUE(host::reach("spr_parlour_bag").at);
}

}  // namespace
