// What a phone changes, and what a finger needs.
#include "levels/common/touch/port.h"
#include "shared/interface/int_pause.h"
#include "shared/interface/widget.h"
#include "shared/save.h"
#include "tests/platform/scene_fixture.h"

namespace {

// The cellar is visited first and last. Its video goes from 1.333 to 2.666 and must not reach
// 5.332 on the second visit. The lamp video keeps its 0.5.
TEST_F(Scene, ListedVideosAreEnlargedOnce) {
  read(
      "<vid_cellar_angry_ghosts scale='1.333' offset='-40 0'/><vid_drawerchest_screwdriver/><vid_lamp2_bulb "
      "scale='0.5'/>");
  for (const char* place : {"rm_cellar", "rm_jamesroom", "rm_jamesroom2", "level1_inv", "rm_cellar"})
    port::VideoResizeInRoom(place);
  const auto ghosts = scene::get("vid_cellar_angry_ghosts");
  EXPECT_DOUBLE_EQ(ghosts->scale_x, 2.666);
  EXPECT_DOUBLE_EQ(ghosts->scale_y, 2.666);
  // Half of the -40 it was read with, while the scale doubles.
  EXPECT_EQ(ghosts->offset_x, -20);
  EXPECT_EQ(scene::get("vid_drawerchest_screwdriver")->scale_x, 2);
  EXPECT_EQ(scene::get("vid_lamp2_bulb")->scale_x, 0.5);
}

// The same scene is fixed for a phone with a notch and for one without, where every size must stay
// as it was read.
TEST_F(Scene, WidgetsAndPassagesKeepClearOfTheNotch) {
  for (const bool notched : {false, true}) {
    host::reset_device({{"platform", "ios"}, {"model", notched ? "iPhone X" : "iPhone 8"}});
    read(
        "<int_inventory/><int_button_hint/><int_dialog/>"
        "<rm_hall><obj_gates><grm_hall_cellar hit='-512 -142 1024 142'/><grm_hall_yard hit='-512 -160 1024 160'/>"
        "</obj_gates></rm_hall>");
    for (const char* widget : {"int_inventory", "int_button_hint", "int_dialog"}) port::FixWidget(widget);
    port::FixGrmInput("rm_hall");
    EXPECT_EQ(scene::get("int_inventory")->scale_y, notched ? 0.96 : 1);
    // Only the inventory gets a clip as well. A width of 0 stands for no clip, as with the hint
    // button below.
    EXPECT_EQ(scene::get("int_inventory")->clip_rect.width, notched ? 1024 : 0);
    EXPECT_EQ(scene::get("int_button_hint")->scale_y, notched ? 0.96 : 1);
    EXPECT_EQ(scene::get("int_button_hint")->clip_rect.width, 0);
    EXPECT_EQ(scene::get("int_dialog")->scale_y, 1);
    // The low passage grows by 20 from 142 to 162 and its top moves up by as much, so its lower
    // edge stays at 0. The other is 160 high and is left alone.
    EXPECT_EQ(scene::get("grm_hall_cellar")->hit_rect.height, notched ? 162 : 142);
    EXPECT_EQ(scene::get("grm_hall_cellar")->hit_rect.y, notched ? -162 : -142);
    EXPECT_EQ(scene::get("grm_hall_yard")->hit_rect.height, 160);
  }
}

// The story opens and closes passages, each chapter its own, also while the player is elsewhere.
TEST_F(Scene, PassagesBlinkAsLongAsTheyAreOpen) {
  constexpr char DOOR[] = "grm_hotelgrounds_lobby_focus", WAY_IN[] = "grm_lobby_hotelgrounds_focus";
  // A blinking light is dark at times, so one look proves nothing. This takes the highest opacity
  // out of 50 looks, 0.1 seconds apart, which makes five seconds.
  const auto brightest = [&](const char* focus) {
    double most = 0;
    for (int i = 0; i < 50; ++i, wait(0.1)) most = std::max(most, scene::get(focus)->opacity);
    return most;
  };
  for (const std::string chapter : {"level1", "level2", "levelexp"}) {
    // The lobby and grounds passages are to blink in level1 and levelexp, but stay dark in level2
    // even when the story opens them.
    const double lit = chapter != "level2";
    game_data = {};
    game_data.current().common.chapter = chapter;
    port::Init();
    read(
        "<rm_hotelgrounds parent='level'><grm_hotelgrounds_lobby_focus opacity='0'/></rm_hotelgrounds>"
        "<rm_lobby parent='level'><grm_lobby_hotelgrounds_focus opacity='0' off='visible'/></rm_lobby>");
    port::GrmLightOn("rm_hotelgrounds");
    port::GrmLightOn("rm_lobby");
    // This passage waits for the story, so entering the room alone does not light it. The way back
    // blinks from the start, although its room is hidden.
    EXPECT_EQ(brightest(DOOR), 0) << chapter;
    EXPECT_EQ(brightest(WAY_IN), lit) << chapter;
    port::GrmEventLightOn(DOOR);
    EXPECT_EQ(brightest(DOOR), lit) << chapter;
    port::GrmEventLightOff(DOOR);
    // Entering the room again must not light a passage that has been closed.
    port::GrmLightOn("rm_hotelgrounds");
    // The first look is taken at once, so the light needs a moment to go out before it.
    wait(0.1);
    EXPECT_EQ(brightest(DOOR), 0) << chapter;
  }
}

// On a phone everything stands still until the game is back, also the dialogs, but none that was at rest before.
TEST_F(Scene, APausedPhoneStandsStill) {
  for (const std::string platform : {"pc", "android"}) {
    const bool phone = platform == "android";
    host::reset_device({{"platform", platform}});
    // Both rounds run in one test, so scene, subscriptions and log are cleared, or the first
    // platform would be heard in the second.
    host::new_scene();
    host::reset_messages();
    log.clear();
    scene::load("interface/int_pause");
    scene::attach("int_pause", "originhub");
    read("<tmr_clock parent='level'/><int_dialog_character/><int_dialog_story off='active'/>");
    int_pause::Init();
    // The clock stands at 1 and writes to the log when it ends. On a pc that happens during the
    // two seconds of the pause, on a phone only after the return.
    scene::set("tmr_clock", {.playing = true, .time = 1, .end = note("bell")});
    messages::send(messages::APP_PAUSED);
    // A second pause finds the dialogs already stopped by the first. It must not take them for
    // dialogs at rest, or the single resume below would not wake them.
    messages::send(messages::APP_PAUSED);
    EXPECT_EQ(scene::get("obj_int_pause_pause")->visible, phone);
    EXPECT_EQ(scene::get("int_dialog_character")->active, !phone);
    wait(2);
    EXPECT_EQ(log, phone ? "" : "bell ");
    messages::send(messages::APP_RESUMED);
    EXPECT_TRUE(scene::get("int_dialog_character")->active);
    // This one was inactive before the pause, so the resume leaves it so.
    EXPECT_FALSE(scene::get("int_dialog_story")->active);
    wait(2);
    // Also checks that the pc does not ring a second time.
    EXPECT_EQ(log, "bell ");
    EXPECT_FALSE(scene::get("obj_int_pause_pause")->visible);

    // No time passes between the three messages, so the hide is still under way when the second
    // show arrives.
    messages::send(messages::PAUSE_SHOW);
    messages::send(messages::PAUSE_HIDE);
    messages::send(messages::PAUSE_SHOW);  // the last one counts
    wait(1);
    EXPECT_TRUE(scene::get("obj_int_pause_pause")->visible);
    EXPECT_EQ(scene::get("obj_int_pause_pause")->opacity, 1);
    EXPECT_EQ(scene::get("obj_int_pause_pause")->input, !phone);
    messages::send(messages::PAUSE_HIDE);
  }
}

// The parts of the game, even when one is named twice, are not enough. The medals are set one by
// one with a check before each, so a single missing medal must still hold the report back.
TEST_F(Scene, TheEndOfEverythingIsReportedOnce) {
  game_data = {};
  EXPECT_FALSE(port::IsAllProgressDone());
  for (const char* part : {"main_game", "main_game", "bonus_game", "secret_game"})
    EXPECT_FALSE(port::IsAllProgressDone(part));
  for (Medal& medal : game_data.achievements.medals) {
    EXPECT_FALSE(port::IsAllProgressDone());
    EXPECT_FALSE(host::record().sent.contains(32));
    medal.done = 1;
  }
  EXPECT_TRUE(port::IsAllProgressDone());
  EXPECT_TRUE(host::record().sent.contains(32));

  // The save is written and read again, so whatever keeps the report from being sent twice must be
  // part of it.
  game_data = *ToSaveTable(ToValue(game_data));  // after a restart
  host::reset_device({});
  EXPECT_TRUE(port::IsAllProgressDone());
  EXPECT_FALSE(host::record().sent.contains(32));
}

// The width of the tutorial is fixed at 518, even for a content of 700. Its height is the content
// plus a border of 2, at least 246: 300 gives 302, and 40 gives 42, which is raised to 246.
TEST(Grid, FitsItsContentWithinItsLimits) {
  const interface::Grid tutorial = {258, 122, 2, 2, {.fixed = 518}, {.border = 2, .min = 246}};
  // The least height is above the greatest on purpose, and the greatest wins: 10 is raised to 60,
  // then cut to 40. The width has only an upper limit, so 90 becomes 50 and 30 stays.
  const interface::Grid narrow = {1, 1, 1, 1, {.max = 50}, {.min = 60, .max = 40}};
  const struct {
    const interface::Grid& grid;
    scene::Size content;
    double width, height;
  } cases[] = {{tutorial, {300, 40}, 518, 246},
               {tutorial, {700, 300}, 518, 302},
               {narrow, {90, 10}, 50, 40},
               {narrow, {30, 10}, 30, 40}};
  for (const auto& c : cases) {
    const scene::Size size = interface::GetParamsForGrid(c.grid, c.content);
    EXPECT_EQ(size.width, c.width);
    EXPECT_EQ(size.height, c.height);
  }
}

}  // namespace
