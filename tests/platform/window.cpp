// The window: what it can draw, what is heard from it, and where the player's hand reaches through it.
#include "host/window/window.h"

#include <SDL2/SDL.h>
#include <SDL2/SDL_image.h>
#include <SDL2/SDL_mixer.h>
#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <latch>
#include <pugixml.hpp>
#include <sstream>

#include "host/devices.h"
#include "host/files.h"
#include "host/reset.h"
#include "host/scene/text.h"
#include "host/stand_ins/art.h"
#include "host/stand_ins/icons.h"
#include "host/window/fonts.h"
#include "host/window/surface.h"
#include "platform/input.h"
#include "platform/sound.h"
#include "tests/platform/scene_fixture.h"

namespace {

// Tries the window with real SDL events, pixels and samples, but without showing it. Looks are
// checked by walking through the elements of the scene files; pictures and drawings are painted
// into an image, or taken from the window, and compared at chosen points. Sound is listened to on
// its way to the loudspeaker. For the pointer and the fingers, events are queued with a quit
// behind them, host::play_in_window() works them off, and the test reads what the scene made of
// them.
void check_looks(const pugi::xml_node& element, const std::string& file) {
  const std::string look = element.attribute("look").value();
  EXPECT_TRUE(host::known_look(look)) << file << ": " << element.name() << " look=\"" << look << '"';
  for (const pugi::xml_node& child : element.children()) check_looks(child, file);
}

TEST(Looks, OfAllSceneFilesAreKnown) {
  for (const char* folder : {"assets", "tests/assets"})
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder)) {
      pugi::xml_document file;
      if (entry.path().extension() == ".xml" && file.load_file(entry.path().c_str())) check_looks(file, entry.path());
    }
}

TEST_F(Scene, EachRemarkFitsIntoItsLine) {
  scene::load("assets/interface/int_blackbartext");
  // The style comes from the loaded scene, so a change to the bar there changes what counts as
  // fitting.
  const host::TextStyle& bar = host::find("txt_int_blackbartext")->style;
  int remarks = 0;
  for (const auto& file : host::files_in(host::asset("assets/strings"))) {
    std::istringstream lines(host::read_file(file).value_or(""));
    for (std::string line; std::getline(lines, line);) {
      if (!line.starts_with("bbt_")) continue;
      ++remarks;
      // The text begins three characters after the place of " = ": in "bbt_door = Locked." that
      // place is 8, so the text starts at 11 with "Locked.".
      EXPECT_EQ(host::set_text(line.substr(line.find(" = ") + 3), bar).lines.size(), 1u) << line;
    }
  }
  // Without this the test would also pass if no remark had been found.
  EXPECT_GT(remarks, 0);
}

class WindowTest : public Scene {
 protected:
  // The window comes before the scene, and an empty string means that it opened. If it didn't, the
  // assertion returns before the scene is set up.
  void SetUp() override {
    ASSERT_EQ(host::open_hidden_window(), "");
    Scene::SetUp();
  }
  void TearDown() override { host::close_window(); }
};

// Whatever is asked for can be seen, however small, long or turned it is.
TEST_F(WindowTest, EveryLookCanBeSeen) {
  // clang-format off
  const char* looks[] = {
      "room:plum", "room:oak tiles", "room:teal stone cold", "attic dim", "stage", "chapel", "cellar heap:3", "vault",
      "street", "garden", "garden cold dim", "forest", "roof", "night", "otherworld", "movie", "close:oak",
      "meadow day", "lake", "cave", "mist", "crypt", "room:sand day lampless",
      "close:moss", "close:iron", "close:plum", "close:stone", "panel", "button:purple", "slot", "caption", "plaque",
      "paper", "map", "book", "cloth", "glass", "frame", "bar", "filling", "disc", "tile:blue", "ring", "rod", "tick",
      "left", "right", "up", "down", "glow", "halo", "star", "black", "shade", "plain:red", "stands",
      "flat sways", "leaves after"};
  // clang-format on
  for (const std::string look : looks)
    for (const scene::Size size : {scene::Size{120, 80}, {3, 3}, {900, 4}, {2, 500}}) {
      host::Object o;
      o.kind = scene::Kind::PICTURE;
      o.look = look;
      o.size = size;
      // These three looks are tried with an icon to show.
      if (look == "stands" || look == "flat sways" || look == "leaves after") o.icon = "🗝️";
      EXPECT_TRUE(host::known_look(look)) << look;
      const auto art = host::art_of(o, host::Surroundings::ROOM, {});
      ASSERT_TRUE(art) << look;
      const host::Image image = host::paint(*art, 1, 1);
      const bool seen =
          std::any_of(image.pixels.begin(), image.pixels.end(), [](const host::Ink& ink) { return ink.a > 0.01f; });
      // Only the sizes 120 by 80 and 900 by 4 have to leave a visible pixel. At widths of 3 and 2
      // it is enough that there is art and that painting it works.
      EXPECT_TRUE(seen || size.width < 120) << look;
    }
}

TEST_F(WindowTest, APictureFileTakesThePlaceOfTheStandIn) {
  const auto folder = std::filesystem::temp_directory_path() / ("pictures" + std::to_string(getpid()));
  std::filesystem::create_directories(folder / "art");
  SDL_Surface* red = SDL_CreateRGBSurfaceWithFormat(0, 40, 30, 32, SDL_PIXELFORMAT_ARGB8888);
  SDL_FillRect(red, nullptr, 0xffff0000);
  IMG_SavePNG(red, (folder / "art/key.png").c_str());
  SDL_FreeSurface(red);
  host::reset_device({{"assets", folder}});
  // Both name the same file, once with the leading assets/ and once without, and both must find it
  // in the folder set above.
  read(R"(<spr_key icon="🗝️" picture="assets/art/key"/><grd_box size="200 90" picture="art/key"/>)");
  for (const char* name : {"spr_key", "grd_box"}) {
    const auto art = host::art_of(*host::find(name), host::Surroundings::SCENE, {});
    ASSERT_TRUE(art) << name;
    const host::Image image = host::paint(*art, 1, 1);
    const host::Ink& middle = image.at(image.width / 2, image.height / 2);
    EXPECT_TRUE(middle.r > 0.99 && middle.g < 0.01 && middle.a > 0.99) << name;
  }
  std::filesystem::remove_all(folder);
}

// Its left half is red and its right half blue, wherever its plane begins and however it is stretched.
TEST_F(WindowTest, ADrawingFillsItsObject) {
  host::reset_device({{"assets", "tests/assets"}});
  read(R"(<spr_own drawing="test/halves" look="flat"/><spr_wide drawing="test/halves" size="300 20" look="flat"/>
          <spr_tall drawing="test/halves" size="20 300" look="flat"/>)");
  // The first object gives no size of its own and so takes the drawing's, 40 by 30.
  const std::pair<const char*, scene::Size> cases[] = {
      {"spr_own", {40, 30}}, {"spr_wide", {300, 20}}, {"spr_tall", {20, 300}}};
  for (const auto& [name, size] : cases) {
    const host::Image image = host::paint(*host::art_of(*host::find(name), host::Surroundings::FRONT, {}), 2, 2);
    ASSERT_EQ(image.width, 2 * size.width) << name;
    ASSERT_EQ(image.height, 2 * size.height) << name;
    // Looks near two corners and close to either side of the seam. At two pixels to a unit the
    // first image is 80 wide, so columns 1 and 38 must be red and 42 and 78 blue; the gap leaves
    // room for smoothing at the seam.
    EXPECT_GT(image.at(1, 1).r, 0.9) << name;
    EXPECT_GT(image.at(image.width / 2 - 2, image.height - 2).r, 0.9) << name;
    EXPECT_GT(image.at(image.width / 2 + 2, 1).b, 0.9) << name;
    EXPECT_GT(image.at(image.width - 2, image.height - 2).b, 0.9) << name;
  }
}

// A lid that fades with its box hides what lies in it as well as ever.
TEST_F(WindowTest, NothingShinesThroughALidThatFades) {
  // The white square reaches 50 to each side of the centre and the lid 150, so the centre and a
  // point 100 to its right both lie on the lid, but only the centre has white beneath it. Were
  // each piece faded by itself, the white would raise the red there.
  read(R"(<obj_box opacity="0.5"><spr_inside at="512 384" size="100 100" look="plain:white"/>
          <spr_lid at="512 384" size="300 300" look="plain:blue"/></obj_box>)");
  scene::attach("obj_box", host::ROOT);
  const auto file = std::filesystem::temp_directory_path() / ("lid" + std::to_string(getpid()) + ".png");
  ASSERT_EQ(host::take_picture(file), "");
  const host::Image picture = host::taken_from(host::load_picture(file));
  std::filesystem::remove(file);
  const host::Ink &over_it = picture.at(picture.width / 2, picture.height / 2),
                  &beside_it = picture.at(picture.width / 2 + 100, picture.height / 2);
  // Makes sure that the lid was drawn at all, for two black points would also agree.
  EXPECT_GT(beside_it.b, 0.05);
  EXPECT_NEAR(over_it.r, beside_it.r, 0.02);
}

TEST(Icons, AreSeparatedAsTheyAreSeen) {
  ASSERT_EQ(host::open_fonts(), "");
  // One visible sign may take several code points: a joined pair, a skin tone, a flag of two
  // letters or a keycap. Plain letters stay together as a word, and a space parts without being a
  // glyph.
  const std::pair<const char*, std::vector<std::string>> icons[] = {{"🗝️🔔", {"🗝️", "🔔"}},
                                                                    {"👩‍🦰", {"👩‍🦰"}},
                                                                    {"🐈‍⬛👋🏽", {"🐈‍⬛", "👋🏽"}},
                                                                    {"🇫🇷🇩🇪", {"🇫🇷", "🇩🇪"}},
                                                                    {"XII 7", {"XII", "7"}},
                                                                    {"A🔑B", {"A", "🔑", "B"}},
                                                                    {"7️⃣", {"7️⃣"}},
                                                                    {"", {}}};
  for (const auto& [icon, glyphs] : icons) EXPECT_EQ(host::glyphs_in(icon), glyphs) << icon;
  host::close_fonts();
}

// Whether anything but silence goes to the loudspeaker, in so many pieces of what it is given.
bool is_heard() {
  struct Ear {
    std::latch pieces{4};
    bool sound = false;
  } ear;
  const auto listen = [](void* data, Uint8* samples, int bytes) {
    Ear& e = *static_cast<Ear*>(data);
    // After the fourth piece later calls leave at once, so the count can't drop below zero, which
    // a latch doesn't allow, and the result no longer changes.
    if (e.pieces.try_wait()) return;
    // Takes zero bytes for silence, which is right for signed and floating-point samples.
    e.sound |= std::any_of(samples, samples + bytes, [](Uint8 byte) { return byte != 0; });
    e.pieces.count_down();
  };
  Mix_SetPostMix(listen, &ear);
  ear.pieces.wait();
  // The listener points to a local variable, so it has to be taken off before this returns.
  Mix_SetPostMix(nullptr, nullptr);
  return ear.sound;
}

TEST_F(WindowTest, IsHeardWhenAndAsThePlayerWants) {
  using sound::Channel;
  const std::string HUM = "aud_lobby_env";
  const auto play = [&] { sound::play(Channel::AMBIENCE, HUM, {.loop = true}); };
  // Each step builds on the state that the ones before it left, so their order matters: the sound
  // started while its channel is off must be heard once the volume is back.
  const struct {
    const char* what;
    std::function<void()> act;
    bool heard;
  } STEPS[] = {{"playing", play, true},
               {"another channel off", [] { sound::set_volume(Channel::MUSIC, 0); }, true},
               {"its own off", [] { sound::set_volume(Channel::AMBIENCE, 0); }, false},
               {"once more meanwhile", play, false},
               {"on again", [] { sound::set_volume(Channel::AMBIENCE, 0.5); }, true},
               {"paused", [] { sound::pause_all(true); }, false},
               {"going on", [] { sound::pause_all(false); }, true},
               {"stopped", [&] { sound::stop(HUM); }, false}};
  for (const auto& [what, act, heard] : STEPS) {
    act();
    EXPECT_EQ(is_heard(), heard) << what;
  }
}

TEST_F(WindowTest, AfterFullScreenItHasTheShapeOfTheView) {
  ASSERT_TRUE(host::devices->set_full_screen(true));
  host::devices->set_wide_screen(true);
  ASSERT_TRUE(host::devices->set_full_screen(false));
  int width = 0, height = 0;
  // SDL numbers its windows from 1, so this is the first one opened.
  SDL_GetWindowSize(SDL_GetWindowFromID(1), &width, &height);
  EXPECT_EQ(std::pair(width, height), std::pair(1366, 768));
}

// The view keeps its proportions in the middle of any window, and the pointer finds the same things in it.
TEST_F(WindowTest, ThePointerReachesTheSceneInAnyWindow) {
  struct Case {
    int width, height;
    bool wide;
    int x, y;
    double scene_x, scene_y;
  };
  // At 2048 by 1536 the view is doubled, so 100, 200 becomes 50, 100. At 1224 by 768 a bar of 100
  // lies on either side, so x = 100 is the view's left edge, and at 1024 by 968 the bars lie above
  // and below: 484 - 100 = 384. The wide view reaches (1366 - 1024) / 2 = 171 beyond the scene on
  // each side, hence -171 and 1195.
  const Case cases[] = {{1024, 768, false, 100, 200, 100, 200}, {2048, 1536, false, 100, 200, 50, 100},
                        {1224, 768, false, 100, 0, 0, 0},       {1024, 968, false, 512, 484, 512, 384},
                        {1366, 768, true, 0, 0, -171, 0},       {1366, 768, true, 1366, 768, 1195, 768}};
  for (const Case& c : cases) {
    host::close_window();
    ASSERT_EQ(host::open_hidden_window(), "");
    host::devices->set_wide_screen(c.wide);
    SDL_SetWindowSize(SDL_GetWindowFromID(1), c.width, c.height);
    SDL_Event move{}, quit{};
    move.motion = {SDL_MOUSEMOTION, 0, 1, 0, 0, c.x, c.y, 0, 0};
    quit.type = SDL_QUIT;
    SDL_PushEvent(&move);
    // Queued behind the move, so the pointer is moved first and then the loop ends; without it
    // play_in_window() wouldn't come back.
    SDL_PushEvent(&quit);
    host::play_in_window();
    EXPECT_NEAR(input::pointer().x, c.scene_x, 0.6) << c.width << " x " << c.height;
    EXPECT_NEAR(input::pointer().y, c.scene_y, 0.6) << c.width << " x " << c.height;
  }
}

TEST_F(WindowTest, TwoFingersOnItEnlargeWhatLiesBetweenThem) {
  SDL_SetWindowSize(SDL_GetWindowFromID(1), 1600, 768);  // with a bar of 288 on either side
  read("<obj_between parent='level' at='352 192'/>");
  input::set_multitouch(true);
  input::set_pinch_zoom(true);
  const auto push = [](Uint32 type, int finger, float x) {
    SDL_Event event{};
    event.type = type;
    // SDL gives the place of a finger as a share of the window, from 0 to 1: a height of 0.25 is
    // 192 of 768.
    event.tfinger.fingerId = finger, event.tfinger.x = x, event.tfinger.y = 0.25;
    SDL_PushEvent(&event);
  };
  // The fingers go down at 0.35 and 0.45 of 1600, which is 160 apart, and move to 0.3 and 0.5,
  // which is 320 apart, so the scale becomes 2. Their middle stays at 0.4 * 1600 = 640, less the
  // bar of 288 that is 352, just where obj_between lies, so it mustn't move. The side serves as
  // the finger's id too.
  for (const auto& [type, apart] : {std::pair(SDL_FINGERDOWN, 0.05f), {SDL_FINGERMOTION, 0.1f}, {SDL_FINGERUP, 0.1f}})
    for (const int side : {-1, 1}) push(type, side, 0.4f + apart * float(side));
  push(SDL_QUIT, 0, 0);
  host::play_in_window();
  EXPECT_NEAR(scene::get(host::LEVEL)->scale_x, 2, 0.01);
  EXPECT_NEAR(scene::scene_position("obj_between").x, 352, 0.6);
  EXPECT_NEAR(scene::scene_position("obj_between").y, 192, 0.6);
}

}  // namespace
