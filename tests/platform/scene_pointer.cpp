// The pointer's road to the objects: who takes a press, what is carried, and how items fly.
#include "host/input/fingers.h"
#include "host/input/pointer.h"
#include "platform/device.h"
#include "platform/input.h"
#include "tests/platform/scene_fixture.h"

using scene::Change;
using scene::Flight;
using scene::Point;

namespace {

// An empty string stands for nobody there, so a test can compare a place without objects in the
// same way as a name.
std::string top(Point p) {
  const host::Object* o = host::on_top(p);
  return o ? o->name : "";
}

// Press and release come at one point with no move between them. That makes it a click and not a
// drag, and the tests on loose and turned objects rest on this difference.
void click(Point p) {
  host::pointer_down(p);
  host::pointer_up(p);
}

// Being live and being on top are asked separately. An object may take input and still lose this
// press, because something lies before it or because its hit area or clip misses the point.
TEST_F(Scene, TheTopmostTakesThePressAlone) {
  struct Case {
    const char* what;
    Change upper, parent;
    bool live, on_top;
  };
  // Rectangles are x, y, width and height around the object's own origin. The press lands on the
  // origin of spr_upper, so a hit rectangle from 10 to 15 misses it, and so does a clip from -50
  // to -10. Opacity 0 changes nothing: what can't be seen still takes a press.
  for (const Case& c : {Case{"both there", {}, {}, true, true},
                        {"invisible", {.visible = false}, {}, false, false},
                        {"parent invisible", {}, {.visible = false}, false, false},
                        {"inactive", {.active = false}, {}, false, false},
                        {"parent inactive", {}, {.active = false}, false, false},
                        {"no input", {.input = false}, {}, false, false},
                        {"parent without input", {}, {.input = false}, false, false},
                        {"transparent", {.opacity = 0}, {}, true, true},
                        {"behind its parent's picture", {.depth = -1}, {}, true, true},
                        {"parent behind", {}, {.depth = -1}, true, false},
                        {"smaller hit rectangle", {.hit_rect = {{10, 10, 5, 5}}}, {}, true, false},
                        {"cut off", {}, {.clip_rect = {{-50, -50, 40, 100}}}, true, false},
                        {"cut to nothing", {.clip_rect = {{-50, -50, 0, 100}}}, {}, true, false}}) {
    // Every case needs a fresh scene, or the changes of the case before would still hold.
    SetUp();
    read(
        "<spr_lower parent='level' at='100 100' size='100 100' press='a.B'/>"
        "<obj_above parent='level' at='100 100'><spr_upper size='50 50'/></obj_above>");
    scene::set("spr_upper", c.upper);
    scene::set("obj_above", c.parent);
    EXPECT_EQ(top({100, 100}), c.on_top ? "spr_upper" : "spr_lower") << c.what;
    EXPECT_EQ(host::takes_input(*host::find("spr_upper")), c.live) << c.what;
  }
  // The parent covers -10 to 10 and the child -30 to 30. At 0 0 both are hit and the negative
  // depth puts the child second; at 20 20 the child alone is left, although its parent isn't hit
  // there.
  read("<obj_under parent='level'><spr_own size='20 20'><spr_behind depth='-5' size='60 60'/></spr_own></obj_under>");
  EXPECT_EQ(top({0, 0}), "spr_own");  // before what lies behind it
  EXPECT_EQ(top({20, 20}), "spr_behind");
  scene::detach("obj_under");
  EXPECT_EQ(top({0, 0}), "");
}

TEST_F(Scene, APartTakesThePressForItsWholeWhereItIsSeen) {
  // The frame has no hit area of its own, but its picture spans 200 to 400 across and 100 to 500
  // down. A press on it goes to whichever of its two wholes takes input, here grm_open, even at
  // 230 120, outside that object's own 250 to 350.
  read(
      "<rm_hall parent='level' hit='0 0 1024 768'><spr_frame at='300 300' size='200 400' icon='f' hit='none'"
      " part_of='grm_shut grm_open'><spr_knob at='0 50' size='20 20' icon='k' hit='none'/></spr_frame>"
      "<spr_fern at='380 450' size='100 100' icon='p' hit='none'/><spr_bell at='220 300' size='20 20' icon='b'/>"
      "<grm_shut at='300 300' size='100 300' off='input'/><grm_open at='300 300' size='100 300'/></rm_hall>");
  for (const auto& [p, name] : {std::pair<Point, const char*>{{300, 300}, "grm_open"},
                                {{230, 120}, "grm_open"},  // on the frame
                                {{300, 350}, "grm_open"},  // on what hangs there
                                {{220, 300}, "spr_bell"},  // which takes its own
                                {{360, 450}, "rm_hall"},   // on the fern that stands before it
                                {{600, 300}, "rm_hall"}})
    EXPECT_EQ(top(p), name) << p.x << " " << p.y;
  // With both wholes off, a press on the frame falls through to the room instead of stopping
  // there.
  scene::set("grm_open", {.input = false});
  EXPECT_EQ(top({230, 120}), "rm_hall");
}

TEST_F(Scene, ARoundHitAreaLeavesItsCornersToWhatLiesBelow) {
  // The outer circle has radius 100. The inner oval, after its quarter turn, reaches 25 sideways
  // and 50 up and down. So 300 348 is inside it, while 322 345 lies in a corner of its rectangle:
  // 22/25 squared plus 45/50 squared is about 1.58, more than 1. The last point is 113 from the
  // centre and misses both.
  read(
      "<obj_outer parent='level' at='300 300' size='200 200' hit='round'/>"
      "<obj_inner parent='level' at='300 300' hit='round -50 -25 100 50' angle='90'/>");
  const std::pair<Point, const char*> cases[] = {{{300, 300}, "obj_inner"}, {{300, 348}, "obj_inner"},
                                                 {{322, 345}, "obj_outer"}, {{330, 300}, "obj_outer"},
                                                 {{398, 300}, "obj_outer"}, {{380, 380}, ""}};
  for (const auto& [p, name] : cases) EXPECT_EQ(top(p), name) << p.x << " " << p.y;
}

TEST_F(Scene, LeaveComesBeforeEnterAndReleaseToThePressed) {
  read("<spr_a parent='level' at='50 50' size='100 100'/><spr_b parent='level' at='150 50' size='100 100'/>");
  for (const std::string name : {"spr_a", "spr_b"})
    scene::set(name, {.press = note("press " + name),
                      .release = note("release " + name),
                      .enter = note("enter " + name),
                      .leave = note("leave " + name)});
  host::pointer_move({50, 50});
  host::pointer_move({60, 50});
  host::pointer_move({150, 50});
  host::pointer_down({150, 50});
  host::pointer_up({50, 50});
  // The second move stays on spr_a and tells nothing. No release is heard from either sprite,
  // because the press began on spr_b and the pointer came up over spr_a.
  EXPECT_EQ(log, "enter spr_a leave spr_a enter spr_b press spr_b leave spr_b enter spr_a ");
  log.clear();
  // A change replaces just the handlers that it names, so the leave handler set above is still
  // there. The pointer already rests on spr_a, which is why no enter comes first.
  scene::set("spr_a", {.press = [&] { scene::set("spr_a", {.visible = false}), note("hide")(); }});
  click({50, 50});
  EXPECT_EQ(log, "hide leave spr_a ");  // though it takes no input any more
  log.clear();
  // The running handler belongs to the very object that it removes. After that neither a release
  // nor a leave may be told, since there is nobody left to hear it.
  scene::set("spr_b", {.press = [] { scene::remove("spr_b"); }});
  click({150, 50});
  EXPECT_EQ(log, "enter spr_b ");
}

TEST_F(Scene, ADragEndsOnceAndSendsTheObjectHome) {
  // The handler runs long after this call has returned, so it holds copies of the text and of the
  // further step. The note comes first, and is in the log even if the step removes the object.
  const auto and_then = [&](const char* what, std::function<void()> more) {
    return [=, this] { note(what)(), more(); };
  };
  const std::string whole = "start drag drop ";
  struct Case {
    const char* what;
    Change change;
    std::string log;
    Point end;
  };
  // Pressed 10 to the right of its centre, the sprite keeps that distance: a pointer at 310 puts
  // it at 300. It goes home after a plain drop, but stays where it is once the game has set its
  // place during the drag or the drop. Leaving the tree ends the drag without a drop, while losing
  // input doesn't end it.
  for (const Case& c :
       {Case{"dropped", {}, whole, {100, 100}},
        {"put elsewhere", {.drop = and_then("drop", [] { scene::set("spr_a", {.x = 7}); })}, whole, {7, 150}},
        {"on a rail", {.drag = and_then("drag", [] { scene::set("spr_a", {.y = 100}); })}, whole, {300, 100}},
        {"without input from its start",
         {.drag_start = and_then("start", [] { scene::set("spr_a", {.input = false}); })},
         whole,
         {100, 100}},
        {"off the tree", {.drag = and_then("drag", [] { scene::detach("rm_a"); })}, "start drag ", {300, 150}},
        {"removed", {.drag = and_then("drag", [] { scene::remove("spr_a"); })}, "start drag ", {}},
        {"removed by its drop", {.drop = and_then("drop", [] { scene::remove("rm_a"); })}, whole, {}},
        {"fixed by its press", {.press = [] { scene::set("spr_a", {.draggable = false}); }}, "", {100, 100}}}) {
    SetUp();
    read("<rm_a parent='level'><spr_a at='100 100' size='60 60' draggable='yes'/></rm_a>");
    // These handlers are set before the case's own change, so that the change can replace any of
    // them. The start must be told while the sprite is still at its old place, at x 100.
    scene::set("spr_a", {.drag_start = and_then("start", [] { EXPECT_EQ(scene::get("spr_a")->x, 100) << "too early"; }),
                         .drag = note("drag"),
                         .drop = note("drop")});
    scene::set("spr_a", c.change);
    host::pointer_down({110, 100});
    host::pointer_move({310, 150});
    host::pointer_up({310, 150});
    // One more move after the release would add a drag to the log, or shift the sprite, if the
    // drag were still going on.
    host::pointer_move({0, 0});
    EXPECT_EQ(log, c.log) << c.what;
    const auto a = scene::get("spr_a");
    // The outer parentheses keep the comma inside the braces from splitting the macro's arguments.
    // A sprite that has been removed counts as the default point.
    EXPECT_EQ((a ? Point{a->x, a->y} : Point()), c.end) << c.what;
    EXPECT_EQ(host::dragged(), nullptr) << c.what;
  }
}

// What has slid out of the narrow view lies beside it, where a wide window is black.
TEST_F(Scene, NothingIsReachedBesideTheView) {
  for (const bool wide : {false, true}) {
    host::new_scene();
    device::set_wide_screen(wide);
    read(
        "<spr_out parent='level' at='-50 100' size='60 60'/>"
        "<spr_piece parent='level' at='100 100' size='60 60' draggable='yes'/>");
    scene::set("spr_out", {.press = note("press"), .enter = note("over"), .leave = note("off")});
    scene::set("spr_piece", {.drag = [] {}, .drop = note("drop")});
    log.clear();
    click({-50, 100});
    host::finger_down(1, {-50, 100});
    host::finger_up(1, {-50, 100});
    // In the wide window the mouse click gives the enter and the first press, and the finger gives
    // the second press. In the narrow one the same point is beside the view and nobody hears
    // anything.
    EXPECT_EQ(log, wide ? "over press press " : "") << wide;
    log.clear();
    host::pointer_down({100, 100});
    host::pointer_move({-50, 100});
    host::pointer_up({-50, 100});
    // Just the end of the log is compared, because in the wide window spr_out may also hear that
    // the pointer has left it. The drop and the way home are the same for both widths.
    EXPECT_EQ(log.substr(log.size() - 5), "drop ") << wide;
    EXPECT_EQ(scene::get("spr_piece")->x, 100) << wide;
    EXPECT_EQ(host::dragged(), nullptr) << wide;
  }
  // The width belongs to the device and not to the scene, so it is put back for the tests that
  // follow.
  device::set_wide_screen(false);
}

// A click on one dot after another draws the line on: the game starts each stretch itself.
TEST_F(Scene, WhatTheGamePutsIntoTheHandIsCarriedToTheNextPress) {
  read(
      "<spr_dot parent='level' at='50 50' size='20 20'/><spr_other parent='level' at='200 50' size='20 20'/>"
      "<obj_line parent='level'/><tmr_next parent='level'/>");
  // The drag starts from the end of a short timer and so outside any press handler. The release of
  // the press that set the timer going then doesn't end it, and the line is carried until the next
  // press.
  const auto go_on = [] {
    scene::set("tmr_next", {.playing = true, .time = 0.01, .end = [] { input::start_drag("obj_line"); }});
  };
  scene::set("spr_other", {.press = note("press")});
  scene::set("obj_line", {.drag = [] {},
                          .drop =
                              [&] {
                                note("drop")();
                                // By the time the drop is told, the line has already reached the
                                // pointer, with no distance kept as there would be for an object
                                // grabbed off its centre. The game can take the end of the stretch
                                // from it.
                                EXPECT_EQ(scene::scene_position("obj_line"), input::pointer());
                                go_on();
                              }});
  scene::set("spr_dot", {.press = go_on});
  host::pointer_down({50, 50});
  wait(0.05);
  host::pointer_up({50, 50});
  host::pointer_move({190, 50});
  EXPECT_EQ(scene::get("obj_line")->x, 190);
  click({200, 50});
  EXPECT_EQ(log, "drop ");  // that press was the drop's
  wait(0.05);
  // The drop before has set the timer going again, so the line is in the hand once more without a
  // press on anything.
  ASSERT_EQ(host::dragged(), host::find("obj_line"));
  click({200, 50});
  EXPECT_EQ(log, "drop drop ");
  input::start_drag("obj_line");
  // Letting go of the line removes the very object that is about to be picked up. The second start
  // then has to find nobody and leave the hand empty.
  scene::set("obj_line", {.drop = [] { scene::remove("spr_other"); }});
  input::start_drag("spr_other");  // the hand is full: it lets go of the line first
  EXPECT_EQ(host::dragged(), nullptr);
}

TEST_F(Scene, AClickPicksUpWhatIsLooseAndLetsGoOfWhatIsTurned) {
  read(
      "<spr_piece parent='level' at='50 50' size='60 60' draggable='yes'/>"
      "<spr_slider parent='level' at='150 50' size='60 60' draggable='yes'/>"
      "<spr_ring parent='level' at='250 50' size='60 60'/><obj_handle parent='level'/>");
  scene::set("spr_piece", {.drop = note("piece")});
  scene::set("spr_slider", {.drag = [] {}, .drop = note("slider")});
  scene::set("spr_ring", {.press = [] { input::start_drag("obj_handle"); }});
  scene::set("obj_handle", {.drag = [] {}, .drop = note("ring")});
  // The order matters, as one scene runs through all four clicks. The first picks up the piece and
  // tells nothing; the second, over the slider, is used up by dropping it; the third reaches the
  // slider. What has a drag handler is let go by the release of the same click, and so is the
  // handle whose drag began inside the press.
  const std::pair<Point, const char*> cases[] = {
      {{50, 50}, ""}, {{150, 50}, "piece "}, {{150, 50}, "slider "}, {{250, 50}, "ring "}};
  for (const auto& [p, heard] : cases) {
    log.clear();
    click(p);
    EXPECT_EQ(log, heard) << p.x;
  }
}

TEST_F(Scene, PlacesTakeDropsOnlyWhileTheyAreLive) {
  struct Case {
    const char *object, *screen;
    Change change;
    bool taken;
  };
  // The place spans 75 to 125 both ways, so a key at 120 120 is on it and one at x 400 is not. The
  // place must take input, also through its parents, and belong to the screen asked for; whether
  // the key takes input makes no difference.
  for (const Case& c : {Case{"obj_place", "rm_a", {}, true},
                        {"obj_place", "zz_b", {}, false},
                        {"obj_place", "rm_a", {.input = false}, false},
                        {"rm_a", "rm_a", {.active = false}, false},
                        {"inv_key", "rm_a", {.input = false}, true},
                        {"inv_key", "rm_a", {.x = 400}, false}}) {
    SetUp();
    read(
        "<rm_a parent='level'><obj_place at='100 100' size='50 50'/></rm_a>"
        "<inv_key parent='originhub' at='120 120'/>");
    scene::set(c.object, c.change);
    EXPECT_EQ(scene::dropped_on("inv_key", "obj_place", c.screen), c.taken) << c.object;
  }
}

// An item as the inventory holds it: its holder flies, and the item with it.
class Items : public Scene {
 protected:
  void SetUp() override {
    Scene::SetUp();
    read(
        "<obj_slot parent='originhub' at='500 700'><sub_key><itm_key scale='0.8'>"
        "<inv_key size='50 50' draggable='yes'/></itm_key></sub_key></obj_slot>");
    // No drag handler is set, which makes the key loose: a click takes it and leaves it in the
    // hand. The drag carries inv_key, while the flight moves its holder itm_key.
    scene::set(
        "inv_key",
        {.drag_start = [this] { scene::fly(Flight::INVENTORY_TO_POINTER, "itm_key", "sub_key", {}, note("picked")); },
         .drop =
             [this] {
               // The flight to the pointer may still be under way at the drop. It is stopped
               // first, so that it can't go on beside the flight back; its end handler then isn't
               // called.
               scene::stop_flight(Flight::INVENTORY_TO_POINTER, "itm_key");
               note("drop")();
               if (used)
                 scene::detach("inv_key"), scene::remove("itm_key");
               else
                 scene::fly(Flight::POINTER_TO_INVENTORY, "itm_key", "sub_key", {.end_scale = 0.8}, note("back"));
             }});
  }
  bool used = false;
};

TEST_F(Items, FollowThePointerAndFlyBack) {
  click({500, 700});  // picked up by a click
  EXPECT_EQ(scene::parent("itm_key"), "flights");
  wait(0.2);
  host::pointer_move({300, 200});
  EXPECT_EQ(scene::scene_position("inv_key"), (Point{300, 200}));
  EXPECT_NEAR(scene::get("itm_key")->scale_x, 0.8, 1e-9);
  host::pointer_move({310, 200});
  EXPECT_EQ(scene::scene_position("inv_key"), (Point{310, 200}));
  EXPECT_EQ(log, "picked ");
  click({310, 200});
  wait(0.1);
  // Paused flights stand still however long the game waits. The 0.1 seconds before and the 0.2
  // after the pause together are enough for the way back.
  scene::pause_flights(true);
  wait(5);
  EXPECT_EQ(log, "picked drop ");
  scene::pause_flights(false);
  wait(0.2);
  EXPECT_EQ(log, "picked drop back ");
  EXPECT_EQ(scene::parent("itm_key"), "sub_key");
  EXPECT_EQ(scene::scene_position("inv_key"), (Point{500, 700}));
}

TEST_F(Items, StayAwayOnceTheyAreUsed) {
  used = true;
  host::pointer_down({500, 700});
  host::pointer_move({300, 200});
  host::pointer_up({300, 200});  // before it has reached the pointer
  wait(5);
  // No "picked" appears even after five seconds: the drop came during the flight and stopped it.
  EXPECT_EQ(log, "drop ");
  EXPECT_TRUE(scene::exists("inv_key"));
  EXPECT_TRUE(scene::children("flights").empty());
}

TEST_F(Items, ArriveWhereTheirSlotHasMovedTo) {
  read("<spr_key parent='level' at='100 100'/>");
  // The target starts shrunk to nothing and is shown at the moment of arrival: still 0 after 0.49
  // seconds, 1 after 0.5.
  scene::set("sub_key", {.scale_x = 0, .scale_y = 0});
  scene::fly(Flight::SCENE_TO_INVENTORY, "spr_key", "sub_key", {.show = true}, note("in"));
  // The slot reaches 650 at 0.4 seconds, while the flight is in the air. The arrival at 500 650
  // shows that the target is followed, and not the place it had at the start.
  scene::animate("obj_slot", scene::Channel::Y, {{0, 0, 800}, {0.4, 0, 650}});
  wait(0.49);
  EXPECT_EQ(scene::get("sub_key")->scale_x, 0);
  wait(0.01);
  EXPECT_EQ(log, "in ");
  EXPECT_EQ(scene::get("sub_key")->scale_x, 1);
  EXPECT_EQ(scene::scene_position("spr_key"), (Point{500, 650}));
}

}  // namespace
