// What a frame shows: places from near by and made small, films, light, and only what has changed drawn anew.
#include "host/window/painter.h"

#include <SDL2/SDL_image.h>
#include <gtest/gtest.h>

#include <fstream>
#include <pugixml.hpp>
#include <sstream>

#include "host/files.h"
#include "host/stand_ins/stand_ins.h"
#include "host/story/scratch.h"
#include "host/window/fonts.h"
#include "tests/platform/scene_fixture.h"

namespace {

// Scene points run to 1024 by 768. The 0.5 in frame and the halving in at both rest on this size,
// so the three have to change together.
constexpr int WIDTH = 512, HEIGHT = 384;  // half the view

struct Screen {
  SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormat(0, WIDTH, HEIGHT, 32, SDL_PIXELFORMAT_RGB888);
  SDL_Renderer* renderer = SDL_CreateSoftwareRenderer(surface);
  std::optional<host::Painter> painter{renderer};
  std::optional<host::Canvas> canvas{std::in_place, renderer, [this] { return surface; }};

  // The reverse of the building order. SDL_DestroyRenderer frees the renderer's textures too, so
  // painter and canvas must let go of theirs first, and the surface it draws on goes last.
  ~Screen() {
    canvas.reset(), painter.reset();
    SDL_DestroyRenderer(renderer);
    SDL_FreeSurface(surface);
  }
  // At 0.5 the scene's middle, 512 384, lands on pixel 256 192. The tests expect finished pictures
  // from one STILL frame; with PLAY they ask again and again until a new one has come.
  std::vector<host::Stroke> frame(host::Pace pace = host::Pace::STILL, double scale = 0.5) {
    return painter->frame({scale, 0, 0, scale, 0, 0}, {0, 0, WIDTH, HEIGHT}, pace);
  }
  int draw(const std::vector<host::Stroke>& strokes) {  // so many pixels anew
    int count = 0;
    for (const SDL_Rect& part : canvas->draw(strokes, 1)) count += part.w * part.h;
    // SDL may queue its drawing. Without the flush, pixels could read the surface before the
    // strokes have reached it.
    SDL_RenderFlush(renderer);
    return count;
  }
  std::vector<Uint32> pixels() const {
    const auto* first = static_cast<const Uint32*>(surface->pixels);
    return {first, first + WIDTH * HEIGHT};
  }
  // Draws a new frame before it looks, so each call also moves painter and canvas on. For 480 384
  // it reads row 192, column 240, which is index 192 * 512 + 240 = 98,544.
  SDL_Color at(double x, double y, host::Pace pace = host::Pace::STILL) {
    draw(frame(pace));
    SDL_Color c{};
    SDL_GetRGB(pixels()[size_t(int(y / 2) * WIDTH + int(x / 2))], surface->format, &c.r, &c.g, &c.b);
    return c;
  }
  // Only strong colours count: a red of 255 at opacity 0.9 is about 230 and still "red", at 0.02
  // it is about 5 and "other".
  std::string colour_at(double x, double y, host::Pace pace = host::Pace::STILL) {
    const SDL_Color c = at(x, y, pace);
    return c.r > 130 && c.b < 30 && c.g < 30 ? "red" : c.b > 130 && c.r < 30 ? "blue" : "other";
  }
};

class Frames : public Scene {
 protected:
  void SetUp() override {
    Scene::SetUp();
    host::reset_device({{"assets", "assets:tests/assets"}});
    ASSERT_EQ(host::open_fonts(), "");
  }
  void TearDown() override { host::close_fonts(); }
  Screen screen;
};

// rm_studio has a drawing, red and blue, as scenery at y 200, at 300 as what passes, to be taken at 400 and as a
// close-up's at 600.
TEST_F(Frames, APlaceIsShownWithoutBeingLoaded) {
  struct Case {
    const char* attributes;
    double x, y;
    const char* colour;
  };
  // In shows, the first two numbers are the point that comes to the middle: with 300 at 512, the
  // seam of red and blue lies between the samples 480 and 544. The rows 400 and 600 stay out, and
  // so does the drawing when only spr_studio_back is asked for. The guide's picture covers the
  // whole place, with the seam between 280 and 320, and there both rows are seen.
  const Case cases[] = {{"shows='rm_studio 300 200 100'", 480, 384, "red"},
                        {"shows='rm_studio 300 200 100'", 544, 384, "blue"},
                        {"shows='rm_studio 400 200 100'", 512, 384, "other"},
                        {"shows='rm_studio 300 400 100'", 480, 384, "other"},
                        {"shows='rm_studio 300 600 100'", 480, 384, "other"},
                        {"shows='rm_studio/spr_studio_back 300 200 100'", 480, 384, "other"},
                        {"picture='assets/interface/resources/strategy_guide/screens/rm_studio'", 280, 400, "red"},
                        {"picture='assets/interface/resources/strategy_guide/screens/rm_studio'", 320, 600, "blue"}};
  for (const Case& c : cases) {
    read(std::string("<spr_a parent='level' at='512 384' size='1024 768' ") + c.attributes + "/>");
    EXPECT_EQ(screen.colour_at(c.x, c.y), c.colour) << c.attributes;
  }
}

// Whatever the player has done there: the same before and after. A scene to search is made of what lies in it.
TEST_F(Frames, ASmallPictureShowsThePlaceAlone) {
  scene::load("levels/test/rm_studio");
  // Hidden in the loaded place, yet the first case below still expects its red: the small picture
  // must not depend on the place's present state.
  scene::set("spr_studio_scenery", {.visible = false});
  // At x 280 the samples lie left of the seam, in the red. The place itself may show only its
  // scenery row, while ho_studio must show the things at 400.
  const struct {
    const char* place;
    double y;
    const char* colour;
  } CASES[] = {{"rm_studio", 200, "red"},
               {"rm_studio", 300, "other"},
               {"rm_studio", 400, "other"},
               {"rm_studio", 600, "other"},
               {"rm_studio/ho_studio", 400, "red"}};
  for (const auto& [place, y, colour] : CASES) {
    read("<spr_a parent='level' at='512 384' size='1024 768' picture='assets/levels/test/" + std::string(place) +
         "/miniback'/>");
    EXPECT_EQ(screen.colour_at(280, y), colour) << place << " at " << y;
  }
}

TEST_F(Frames, TheGuideShowsOnlyPlacesThatThereAre) {
  pugi::xml_document guide;
  // It has to stop here on failure: a document that hasn't loaded has no images attributes, and
  // the loop would pass without checking a thing.
  ASSERT_TRUE(guide.load_file("assets/interface/resources/strategy_guide/guide_en.xml"));
  const auto table = host::read_stand_ins();
  for (const pugi::xpath_node& images : guide.select_nodes("//@images")) {
    std::istringstream names(images.attribute().value());
    // One attribute holds several names, parted by white space. The ending is cut at the last dot;
    // without one rfind gives npos and the name stays whole.
    for (std::string name; names >> name;) {
      const auto stand_in = host::stand_in_for(
          "assets/interface/resources/strategy_guide/screens/" + name.substr(0, name.rfind('.')), table);
      EXPECT_TRUE(stand_in.shows.empty() || host::find_shown(stand_in.shows)) << name;
    }
  }
}

// It is told of once, with its file, and its stand-in is seen in its place and wherever that place is shown.
TEST_F(Frames, APictureThatCantBeReadHasAStandIn) {
  const host::Scratch assets;
  host::reset_device({{"assets", "assets:tests/assets:" + assets.path.string()}});
  std::filesystem::create_directories(assets.path / "levels/torn");
  std::ofstream(assets.path / "levels/torn/rm_torn.xml")
      << "<scene><rm_torn><spr_torn_back at='512 384' size='1366 768' drawing='test/halves' picture='torn_back' "
         "hit='none'/>"
         "</rm_torn></scene>";
  // A BMP under a name ending in png, then cut to 1000 bytes: its start is in order, but most of
  // the 196,608 pixels are gone.
  SDL_SaveBMP(screen.surface, (assets.path / "torn_back.png").c_str());
  std::filesystem::resize_file(assets.path / "torn_back.png", 1000);
  std::ofstream(assets.path / "torn.png") << "no picture";
  for (const char* attributes : {"shows='rm_torn'", "drawing='test/halves' picture='torn'"}) {
    read(std::string("<spr_a parent='level' at='512 384' size='1024 768' ") + attributes + "/>");
    for (int i = 0; i < 2; ++i) EXPECT_EQ(screen.colour_at(300, 384), "red") << attributes;
  }
  ASSERT_EQ(host::record().warnings.size(), 2u);
  for (const std::string& warning : host::record().warnings)
    EXPECT_TRUE(warning.starts_with("the picture " + assets.path.string() + "/torn")) << warning;
}

// The library would show each of these somehow, or take all memory for it.
TEST_F(Frames, APictureThatWouldLookWrongHasAStandIn) {
  using namespace std::string_literals;
  const host::Scratch assets;
  host::reset_device({{"assets", "assets:tests/assets:" + assets.path.string()}});
  IMG_SaveJPG(screen.surface, (assets.path / "whole.jpg").c_str(), 90);
  const std::string whole = *host::read_file(assets.path / "whole.jpg");
  // Bytes after the end of a JPEG do no harm: whole must be shown as it is and bring no warning.
  // So a check for the end can't look at the file's last bytes alone.
  std::ofstream(assets.path / "whole.jpg", std::ios::app) << "a tag";
  std::ofstream(assets.path / "half.jpg") << whole.substr(0, whole.size() / 2);
  // Only the signature and header of a PNG, which claim 144 million pixels in a few bytes. The s
  // at the end matters: a plain literal would be written only up to its first zero byte.
  std::ofstream(assets.path / "huge.png")
      << "\x89PNG\r\n\x1a\n\0\0\0\x0dIHDR\0\0\x3e\x80\0\0\x23\x28"s;  // 16,000 × 9,000
  for (const auto& [picture, colour] :
       {std::pair("whole", "other"), {"half", "red"}, {"for_print", "red"}, {"huge", "red"}}) {
    read("<spr_a parent='level' at='512 384' size='1024 768' drawing='test/halves' picture='"s + picture + "'/>");
    EXPECT_EQ(screen.colour_at(300, 384), colour) << picture;
  }
  std::set<std::string> causes;
  for (const std::string& warning : host::record().warnings)
    causes.insert(warning.substr(warning.find_last_of('/') + 1));
  EXPECT_EQ(causes, (std::set<std::string>{"half.jpg can't be shown: Its end is missing.",
                                           "for_print.jpg can't be shown: It is in CMYK, the colours of print.",
                                           "huge.png can't be shown: It has more than 16 million pixels."}));
}

TEST_F(Frames, AFilmHasAPictureForEachCaption) {
  read(R"(<vid_a parent="level" at="512 384" size="512 288" length="9" playing="yes" subtitles="0 2 a, 3 5 b, 6 8 c">
            <obj_1 look="shot:1"><spr_1 at="1024 384" size="2000 900" drawing="test/halves"/></obj_1>
            <obj_3 look="shot:3"><spr_3 at="0 384" size="2000 900" drawing="test/halves"/></obj_3>
          </vid_a>)");
  // Looks at 0, 3.1 and 6.2 seconds, once in each caption. The second has no shot of its own, so
  // the picture of the first stays; the third has shot 3.
  for (const char* colour : {"red", "red", "blue"}) {
    EXPECT_EQ(screen.colour_at(512, 384), colour) << host::now();
    // The film is 288 high around 384, so its top edge is at 240. The drawings are 900 high and
    // would cover 230 if they weren't cut.
    EXPECT_EQ(screen.colour_at(512, 230), "other") << "above the film";
    wait(3.1);
  }
}

TEST_F(Frames, ACloseUpIsCutAtItsFrame) {
  read(R"(<zz_a parent="level" at="512 384" size="400 300"><spr_a size="900 100" drawing="test/halves"/>
            <int_frame_subroom_zz_a depth="100"><grd_int_frame_subroom_zz_a size="480 370" look="surround"/></int_frame_subroom_zz_a>
          </zz_a>)");
  EXPECT_EQ(screen.colour_at(400, 384), "red");
  // The close-up begins at 312 and its surround at 272. The drawing, 900 wide, would reach out to
  // 62, so at 200 it must have been cut.
  EXPECT_EQ(screen.colour_at(200, 384), "other");
  // Steps of 2 are single pixels of the screen. They cross the edge at 312, where a rounding error
  // would leave a dark line.
  for (int x = 300; x < 330; x += 2) EXPECT_GT(screen.at(x, 384).r, 20) << "a gap at " << x;
}

TEST_F(Frames, WhatFadesInWaitsForAllOfItsPictures) {
  std::string things;
  for (int i = 0; i < 40; ++i)
    things += "<spr_" + std::to_string(i) + " size='" + std::to_string(300 + i) + " 300' drawing='test/halves'/>";
  read("<obj_a parent='level' opacity='0.5'>" + things + "</obj_a>");
  long shown = 0;
  // Ends at the first frame in which a stroke has a whole.number other than 0. If the drawings
  // came in one by one as they are painted, the count would then be below 40.
  for (int i = 0; i < 1000 && shown == 0; ++i)
    shown =
        std::ranges::count_if(screen.frame(host::Pace::PLAY), [](const auto& stroke) { return stroke.whole.number; });
  EXPECT_EQ(shown, 40);
}

// All of these are red on the left, and become blue there.
TEST_F(Frames, WhatChangesItsPictureKeepsTheOldOneUntilTheNewOneIsPainted) {
  struct Case {
    const char* what;
    std::function<void()> change;
    const char* never;
  };
  // In the first four cases a gap, "other", is forbidden: the old red stays until the blue is
  // ready. When another screen follows a gap is allowed, but nothing of the old screen may linger.
  const Case cases[] = {
      {"it is another itself",
       [] {
         host::find("spr_old")->size.width -= 100;
         scene::set("spr_old", {.x = -340});
       },
       "other"},
      {"another takes its place",
       [] {
         scene::remove("spr_old");
         scene::set("spr_new", {.visible = true});
       },
       "other"},
      {"it begins to fade as well",
       [] {
         host::find("spr_old")->size.width -= 100;
         scene::set("spr_old", {.x = -340});
         scene::set("rm_a", {.opacity = 0.9});
       },
       "other"},
      {"its clip is over",
       [] {
         scene::set("spr_old", {.visible = false});
         scene::set("anm_clip", {.playing = false, .frame = 500});
       },
       "other"},
      {"another screen follows",
       [this] {
         scene::remove("rm_a");
         read("<rm_b parent='level' at='512 384'><spr_b at='-340 0' size='810 640' drawing='test/halves'/></rm_b>");
       },
       "red"}};
  int width = 800;  // each time another, so that no picture is there already
  for (const auto& [what, change, never] : cases) {
    const std::string size = " size='" + std::to_string(width += 10) + " 640' drawing='test/halves' ";
    // spr_old has its middle at 512, so 300 is in its red half. The other two have theirs at 512 -
    // 340 = 172, so 300 is in their blue half.
    read("<rm_a parent='level' at='512 384'><spr_old" + size + "/><spr_new at='-340 0' off='visible'" + size +
         "/><anm_clip clips='turn 1' playing='yes'><spr_after at='-340 0' look='pulses after'" + size +
         "/></anm_clip></rm_a>");
    ASSERT_EQ(screen.colour_at(300, 384), "red") << what;
    // The red frame has to come first, as it is what may be kept. Then the finished pictures are
    // dropped, so that the change can't be met from them at once.
    screen.painter->forget_pictures();
    change();
    std::string colour;
    for (int i = 0; i < 3000 && colour != "blue"; ++i, SDL_Delay(5)) {
      colour = screen.colour_at(300, 384, host::Pace::PLAY);
      EXPECT_NE(colour, never) << what << ", frame " << i;
    }
    EXPECT_EQ(colour, "blue") << what;
  }
}

TEST_F(Frames, WhatBeginsToTurnStaysInSight) {
  std::string dials;
  for (int i = 0; i < 20; ++i)
    dials += "<spr_" + std::to_string(i) + " size='" + std::to_string(300 + i) + " 300' drawing='test/halves'/>";
  read("<obj_a parent='level' at='512 384' angle='30'>" + dials + "</obj_a>");
  // One STILL frame gives the number of strokes when everything is there. While the angle goes
  // from 0.6 to 2.5, each PLAY frame must have as many, with new pictures ready or not.
  const size_t seen = screen.frame().size();
  for (int i = 0; i < 20; ++i) {
    scene::set("obj_a", {.angle = 0.6 + 0.1 * i});
    EXPECT_EQ(screen.frame(host::Pace::PLAY).size(), seen) << "frame " << i;
  }
}

TEST_F(Frames, WhatHasFadedOutDoesntComeBackWhileItsSuccessorIsPainted) {
  const std::string size = "size='1000 640' drawing='test/halves'";
  // At 0.02 the red is about 5 of 255: still there, but not seen. Kept at full strength while
  // spr_new is painted, it would flash up.
  read("<rm_a parent='level' at='512 384'><obj_old opacity='0.02'><spr_old " + size +
       "/></obj_old><spr_new at='-340 0' off='visible' " + size + "/></rm_a>");
  ASSERT_EQ(screen.colour_at(300, 384), "other");
  screen.painter->forget_pictures();
  scene::remove("obj_old");
  scene::set("spr_new", {.visible = true});
  std::string colour;
  for (int i = 0; i < 3000 && colour != "blue"; ++i, SDL_Delay(5)) {
    colour = screen.colour_at(300, 384, host::Pace::PLAY);
    EXPECT_NE(colour, "red") << "frame " << i;
  }
  EXPECT_EQ(colour, "blue");
}

TEST_F(Frames, ThingsStandInTheLightOfTheirPlace) {
  // The red at 470, in the left half of a thing that reaches from 412 to 612, measures the light.
  // Only the bright look has an exact value; the rest are compared with a margin.
  const auto red_in = [&](const std::string& backdrop, const std::string& more = "") {
    read("<rm_a parent='level' look='" + backdrop + "'><spr_a at='512 384' size='200 100' drawing='test/halves' " +
         more + "/><gfx_a off='active'/></rm_a>");
    return int(screen.at(470, 384).r);
  };
  const int by_night = red_in("meadow cold dim");
  EXPECT_LT(by_night, red_in("meadow day") - 50);
  EXPECT_GT(red_in("meadow cold dim", "press='x.Take'"), by_night + 20);
  EXPECT_EQ(red_in("meadow cold dim", "look='bright'"), 255);
}

TEST_F(Frames, SparklesNeedNoPointerButThePictureThatTheGameModeGives) {
  const std::string sparkle = "picture='assets/levels/common/fx/ho_effect'";
  const std::pair<std::string, bool> cases[] = {{"gho_a_b " + sparkle, true}, {"gmg_a_b " + sparkle, true},
                                                {"gfx_a_b " + sparkle, true}, {"gho_a_b", false},
                                                {"gfx_a_b", false},           {"grm_a_b", false}};
  for (const auto& [gate, seen] : cases) {
    read("<" + gate + " parent='level' at='512 384' size='200 200'/>");
    wait(1);
    EXPECT_EQ(!screen.frame().empty(), seen) << gate;
    // The name is the first 7 characters, as in gho_a_b. It has to go, or its sparkles would fill
    // the next case's frame.
    scene::remove(gate.substr(0, 7));
  }
}

TEST_F(Frames, OnlyWhatChangesIsDrawnAnewAndNothingIsLeftBehind) {
  read(R"(<rm_a parent="level" look="room:wine">
            <spr_sways at="300 400" size="120 200" drawing="test/halves" look="sways"/>
            <spr_pulses at="380 300" size="90 90" icon="🕯️" look="pulses"/>
            <spr_low at="700 400" size="100 100" icon="🔔"/><spr_high at="730 420" size="100 100" icon="🍎" scale="-1 1"/>
            <gfx_a at="720 400" picture="sparkle"/><txt_a at="700 600" raw="one"/>
          </rm_a>)");
  // The first change does nothing, so only what sways and pulses moves. spr_low and spr_high
  // overlap, which makes their order matter, and a removal has to uncover what was behind.
  const std::function<void()> changes[] = {[] {},
                                           [] { scene::set("spr_low", {.depth = 1}); },
                                           [] { scene::set("spr_high", {.x = 400, .angle = 1}); },
                                           [] { scene::set("txt_a", {.raw = "another"}); },
                                           [] { scene::set("spr_low", {.opacity = 0.5}); },
                                           [] { scene::remove("spr_sways"); }};
  screen.draw(screen.frame());
  for (const auto& change : changes) {
    change();
    for (int i = 0; i < 8; ++i) {
      wait(0.05);
      const auto strokes = screen.frame(host::Pace::PLAY);
      EXPECT_LT(screen.draw(strokes), WIDTH * HEIGHT * 2 / 3);
      const auto in_parts = screen.pixels();
      // The same strokes on a spoilt canvas must give each pixel that the drawing in parts gave; a
      // part left out would show as a difference. No time may pass between the two.
      screen.canvas->spoil();
      screen.draw(strokes);
      ASSERT_TRUE(in_parts == screen.pixels()) << "change " << &change - changes << ", frame " << i;
    }
  }
}

// A ramp that rises to the right in red and downwards in blue stays that ramp, however it is stretched and cut.
TEST_F(Frames, AStretchedPictureKeepsItsShapeAndHasNoSeams) {
  host::Bitmap ramp{.width = 64, .height = 64, .pixels = {}, .solid = true};
  for (Uint32 i = 0; i < 64 * 64; ++i) ramp.pixels.push_back(0xff000000 | i % 64 * 4 << 16 | i / 64 * 4);
  const auto texture = std::make_shared<host::Texture>(screen.renderer, ramp);
  const SDL_Rect all = {0, 0, WIDTH, HEIGHT};
  for (const SDL_Rect onto : {all, {-301, -77, 1203, 911}, {40, 30, 37, 21}, {10, 10, 64, 200}})
    for (const Uint8 opacity : {255, 128}) {
      const host::Stroke picture{texture, onto, all, 0, false, {255, 255, 255, opacity}, false};
      // The green patch lies inside all four rectangles. When it is gone only its 209 pixels may
      // be drawn anew, and the ramp cut to them must join the rest without a seam.
      screen.draw({picture, {texture, {45, 33, 19, 11}, all, 0, false, {0, 255, 0, 255}, false}});
      EXPECT_EQ(screen.draw({picture}), 19 * 11);
      const auto seen = screen.pixels();
      double worst = 0;
      const auto compare = [&](Uint32 channel, int pixel, int of) {
        // Texel k has the value 4k at its middle, so the ramp is position * 256 - 2, flat for half
        // a texel at each end, hence the clamp. Unstretched, pixel 10 of 64 gives 10.5 / 64 * 256
        // - 2 = 40, which is 4 * 10.
        const double wanted = std::clamp((pixel + 0.5) / of * 256 - 2, 0.0, 252.0) * opacity / 255;
        worst = std::max(worst, std::abs((channel & 255) - wanted));
      };
      // Only pixels on the screen can be read, but the place in the ramp counts from the
      // rectangle's own edge: with -301, column 0 is its pixel 301.
      for (int y = std::max(0, onto.y); y < std::min(HEIGHT, onto.y + onto.h); ++y)
        for (int x = std::max(0, onto.x); x < std::min(WIDTH, onto.x + onto.w); ++x) {
          compare(seen[size_t(y * WIDTH + x)] >> 16, x - onto.x, onto.w);
          compare(seen[size_t(y * WIDTH + x)], y - onto.y, onto.h);
        }
      EXPECT_LT(worst, 2) << onto.w << " x " << onto.h << ", opacity " << int(opacity);
    }
}

TEST_F(Frames, PicturesAreMadeAnewOnceTheSizeHasSettled) {
  read("<rm_a parent='level' look='room:wine'/>");
  const int before = screen.frame().at(0).texture->width;
  // While resizing, the texture made for 0.5 must serve at 0.3 too; only the later PLAY frames may
  // replace it.
  for (int i = 0; i < 20; ++i) EXPECT_EQ(screen.frame(host::Pace::RESIZING, 0.3).at(0).texture->width, before);
  for (int i = 0; i < 3000 && screen.frame(host::Pace::PLAY, 0.3).at(0).texture->width == before; ++i) SDL_Delay(10);
  EXPECT_EQ(screen.frame(host::Pace::PLAY, 0.3).at(0).texture->width, 410);
}

}  // namespace
