// The scene tree: its changes, its geometry, and the files that it is read from.
#include <cmath>
#include <fstream>

#include "host/input/pointer.h"
#include "host/stand_ins/stand_ins.h"
#include "host/story/scratch.h"
#include "tests/platform/scene_fixture.h"

using scene::Kind;
using scene::Point;
using Names = std::vector<std::string>;

namespace {

TEST_F(Scene, ChildrenStayInTheOrderOfTheirAttachment) {
  read("<obj_a parent='level'><obj_b/><obj_c/><obj_d/></obj_a>");
  // Attaching to the same parent again moves the child to the end of the row, from before obj_c to
  // behind obj_d.
  scene::attach("obj_b", "obj_a");
  EXPECT_EQ(scene::children("obj_a"), (Names{"obj_c", "obj_d", "obj_b"}));
  // The request would close a ring in the tree, so it is refused and the old parent stays.
  scene::attach("obj_a", "obj_c");  // below itself
  EXPECT_EQ(scene::parent("obj_a"), "level");
  // Detaching keeps the whole branch alive outside the tree, whereas removing ends it with all
  // that hangs below.
  scene::detach("obj_a");
  EXPECT_EQ(scene::parent("obj_a"), "");
  EXPECT_TRUE(scene::exists("obj_d"));
  scene::remove("obj_a");
  EXPECT_FALSE(scene::exists("obj_d"));
  // A change to a missing name must not bring the object into being.
  scene::set("obj_d", {.x = 1});  // nobody there
  EXPECT_FALSE(scene::get("obj_d"));
}

TEST_F(Scene, WhoWaitsForWhatHasNeverBeenThereIsWarned) {
  read("<tmr_a/>");
  scene::remove("tmr_a");
  // A removed name has once been there and is passed over in silence. Of a name never seen, just
  // the request with an end handler is told, as an end that can never come would leave the game
  // waiting. Visibility or an empty press handler costs nobody anything.
  for (const char* name : {"tmr_a", "tmr_b"}) {
    scene::set(name, {.visible = true, .press = scene::Handler()});
    EXPECT_TRUE(host::record().warnings.empty()) << name;
    scene::set(name, {.playing = true, .time = 1, .end = note("end")});
  }
  EXPECT_EQ(host::record().warnings, std::set<std::string>{"there is no object tmr_b"});
}

TEST_F(Scene, CopiesHaveAllButThePlace) {
  int presses = 0;
  read("<zz_a parent='level' at='10 20' size='300 200'><obj_b opacity='0.5'/><tmr_c time='2'/></zz_a>");
  scene::set("obj_b", {.press = [&] { ++presses; }});
  // The children are taken as they were before the copy is hung in, or the copying would never
  // finish. The next copy does include this one, which gets both endings and becomes zz_a_1_2.
  scene::copy_tree("zz_a", "_1", "zz_a");  // below itself: the copy doesn't hold a copy
  scene::copy_tree("zz_a", "_2", "level");
  EXPECT_EQ(scene::children("zz_a"), (Names{"obj_b", "tmr_c", "zz_a_1"}));
  EXPECT_EQ(scene::children("zz_a_1"), (Names{"obj_b_1", "tmr_c_1"}));
  EXPECT_EQ(scene::children("zz_a_2"), (Names{"obj_b_2", "tmr_c_2", "zz_a_1_2"}));
  EXPECT_EQ(scene::get("obj_b_1")->opacity, 0.5);
  EXPECT_EQ(scene::drawn_size("zz_a_1").width, 300);
  // The copy has the same handler, so calling it raises the one counter that was caught by
  // reference.
  scene::handler("obj_b_1", &scene::Change::press)();
  EXPECT_EQ(presses, 1);
  // This one takes the object without what hangs below it.
  scene::copy_object("zz_a", "zz_alone", "level");
  EXPECT_TRUE(scene::children("zz_alone").empty());
}

TEST_F(Scene, PlacesGoThroughAllParents) {
  read(
      "<obj_a parent='level' at='100 50' angle='90' scale='2'>"
      "<obj_b at='10 0'><obj_c at='0 5' angle='-30'/></obj_b></obj_a><obj_flat parent='level' scale='0'/>");
  // The parent doubles and turns: 10 to the right becomes 20 upwards, from 50 to 30. The child's 5
  // downwards becomes 10 to the right, so x is 110. The angles add up to 90 - 30 = 60 degrees, a
  // third of pi.
  const Point b = scene::scene_position("obj_b"), c = scene::scene_position("obj_c");
  EXPECT_NEAR(b.x, 100, 1e-9);
  EXPECT_NEAR(b.y, 30, 1e-9);  // a quarter turn to the left shows up
  EXPECT_NEAR(c.x, 110, 1e-9);
  EXPECT_NEAR(scene::scene_angle("obj_c"), M_PI / 3, 1e-9);
  // The first name is what is sought, the second is in whose measure. The level's origin lies 30
  // above obj_b, which is along its turned x axis, and the scale of 2 halves that to 15.
  EXPECT_NEAR(scene::position_in("level", "obj_b").x, 15, 1e-9);
  // A scale of 0 can't be undone, so the way back into obj_flat must avoid a division by it and
  // still give a number.
  EXPECT_TRUE(std::isfinite(scene::position_in("obj_c", "obj_flat").x));
}

TEST_F(Scene, HitAreasMeet) {
  struct Case {
    const char *objects, *why;
    bool meet;
  };
  // Sprite spr_a reaches from -50 to 50. Turned by 45 degrees, the other one reaches 70.7 along
  // the axes: from 105 down to 34.3, inside. At 95 95 its upright frame would overlap, but the
  // corner 50 50 is 45 + 45 = 90 away along both axes, more than 70.7. The area for drops spans 30
  // to 100, which is what meets the sprite there.
  for (const Case& c :
       {Case{"<spr_a size='100 100'/><spr_b at='90 0' size='100 100'/>", "they share a strip", true},
        Case{"<spr_a size='100 100'/><spr_b at='100 0' size='100 100'/>", "edge to edge", false},
        Case{"<spr_a size='100 100'/><spr_b at='105 0' size='100 100' angle='45'/>", "a corner reaches in", true},
        Case{"<spr_a size='100 100'/><spr_b at='95 95' size='100 100' angle='45'/>", "a corner turned away", false},
        Case{"<spr_a size='100 100' hit='0 0 5 5'/><spr_b at='-40 0' size='60 60'/>", "its hit rectangle", false},
        Case{"<spr_a size='100 100'><obj_p/></spr_a><spr_b at='40 0' size='60 60'/>", "both pictures", true},
        Case{"<spr_a size='100 100'/><obj_b at='10 10'/>", "a node without size", false},
        Case{"<spr_a size='100 100'/><obj_b at='90 0' size='10 10' takes='-60 0 70 10'/>", "a drop is taken", true},
        Case{"<spr_a size='100 100'/><spr_b size='10 10' scale='0'/>", "shrunk to nothing", false}}) {
    SetUp();
    read(c.objects);
    const std::string b = scene::exists("spr_b") ? "spr_b" : "obj_b";
    // Both orders are asked, as meeting must not depend on who is named first.
    EXPECT_EQ(scene::overlaps("spr_a", b), c.meet) << c.why;
    EXPECT_EQ(scene::overlaps(b, "spr_a"), c.meet) << c.why;
  }
}

TEST_F(Scene, GridsAreAsLargeAsTheirVertices) {
  read("<grd_a size='100 60'/>");
  EXPECT_EQ(scene::drawn_size("grd_a").height, 60);
  // Once vertices are set they replace the size from the file: -40 to 40 makes 80, no longer 60.
  scene::set_vertices("grd_a", {{0, {-50, -40}}, {12, {-50, 40}}});
  EXPECT_EQ(scene::drawn_size("grd_a").height, 80);
  scene::set_vertices("grd_a", {{0, {0, 0}}, {2, {0, 10}}, {1, {30, 0}}, {3, {30, 10}}});  // a plain band's corners
  EXPECT_EQ(scene::drawn_size("grd_a").width, 30);
  // Corner 3 of the band is found again at index 15, so four corners are spread over the finer
  // grid and not left in its first four places.
  EXPECT_EQ(host::find("grd_a")->vertices[15], (Point{30, 10}));
}

TEST_F(Scene, FilesGiveWhatDiffersFromTheUsual) {
  // The flags named in off are turned off and the others keep their usual value. The first clip is
  // the current one, with its own length of 0.8. In the tint, 80 is hexadecimal for 128, hence
  // 128/255.
  read(
      "<rm_a parent='level' look='room:plum'><gzz_b at='300 260' off='visible input' tint='#ff0080' scale='2 3'"
      " press='common_impl.GotoZz b'/><anm_c clips='qz 0.8, use 1.2' playing='yes'/><gfx_d/><txt_e text='hello'/>"
      "<obj_f/><obj_g size='10 20'/><obj_h hit='1 2 3 4'/><anm_i kind='picture' hit='none'/></rm_a>");
  const host::Object& b = *host::find("gzz_b");
  EXPECT_EQ(scene::parent("gzz_b"), "rm_a");
  EXPECT_EQ(b.kind, Kind::PICTURE);
  EXPECT_FALSE(b.visible || b.input);
  EXPECT_TRUE(b.active && b.press);
  EXPECT_EQ(b.tint, (scene::Colour{1, 0, 128 / 255.0}));
  EXPECT_EQ(b.scale_y, 3);
  EXPECT_EQ(scene::get("anm_c")->clip, "qz");
  EXPECT_EQ(host::clip_length(*host::find("anm_c")), 0.8);
  // A picture has a hit area without asking, a plain node needs a size or a rectangle, and clips,
  // effects and texts have none. With hit='none' even a picture goes without.
  std::string hit;
  for (const char* name : {"gzz_b", "anm_c", "gfx_d", "txt_e", "obj_f", "obj_g", "obj_h", "anm_i"})
    if (const host::Object* o = host::find(name); o->hit || host::given(o->hit_rect)) hit += name + std::string(" ");
  EXPECT_EQ(hit, "gzz_b obj_g obj_h ");
  EXPECT_TRUE(host::record().warnings.empty());
}

TEST_F(Scene, FilesBindEventsToTheGamesOperations) {
  read("<gzz_a parent='level' press='nobody.Listens wall'/>");
  host::pointer_down({0, 0});
  // The warning gives the operation without its argument, and a press that leads nowhere is told
  // without stopping the game.
  EXPECT_EQ(host::record().warnings, std::set<std::string>{"no operation nobody.Listens"});
}

TEST_F(Scene, BrokenFilesAreTold) {
  struct Case {
    const char *xml, *warning;
  };
  // The parser's own words aren't fixed here, so for the first two cases the beginning with the
  // file's name is enough. The others show that an object belongs to the file that made it, and
  // that neither the platform's level nor another file's object can be taken over.
  for (const Case& c :
       {Case{"<scene><obj_a>", "test: "},
        {"", "test: "},
        {"<objects/>", "test: it has no <scene>"},
        {"<scene><obj_a colr='1'/></scene>", "test: obj_a has an unknown attribute colr"},
        {"<scene><obj_a at='1 2 3'/></scene>", "test: obj_a: at=\"1 2 3\" can't be read"},
        {"<scene><obj_a depth='nan'/></scene>", "test: obj_a: depth=\"nan\" can't be read"},
        {"<scene><obj_a><obj_a/></obj_a></scene>", "test: a second obj_a"},
        {"<scene><spr_a drawing='lost'/></scene>", "test: spr_a: the drawing lost is missing"},
        {"<scene><spr_a shows='rm_lobby/zz_lost'/></scene>", "test: spr_a: there is no rm_lobby/zz_lost"},
        {"<scene><spr_a shows='rm_lobby 1 2'/></scene>", "test: spr_a: there is no rm_lobby 1 2"},
        {"<scene><level/></scene>", "test: level belongs to the platform"},
        {"<scene><obj_kept/></scene>", "test: obj_kept belongs to other"},
        {"<scene><obj_a parent='obj_b'/></scene>", "test: obj_a: there is no parent obj_b"}}) {
    SetUp();
    ASSERT_TRUE(host::read_scene("<scene><obj_kept parent='level'/></scene>", "other"));
    host::read_scene(c.xml, "test");
    // Exactly one warning is required before the next line reads it, because an empty set has no
    // first element.
    ASSERT_EQ(host::record().warnings.size(), 1u) << c.xml;
    EXPECT_TRUE(host::record().warnings.begin()->starts_with(c.warning)) << *host::record().warnings.begin();
    EXPECT_EQ(scene::parent("obj_kept"), "level");
  }
}

TEST_F(Scene, AFileReadAgainBeginsAfresh) {
  const std::string file = "<rm_a><spr_b/></rm_a><zz_c/>";
  read(file);
  scene::attach("spr_b", "level");
  scene::set("spr_b", {.opacity = 0});
  scene::remove("zz_c");
  // The same file may make its objects again, without the warning about a second one. What was
  // moved, changed or removed in between returns to what the file says, and nothing stays behind
  // under the level.
  read(file);
  EXPECT_EQ(scene::parent("spr_b"), "rm_a");
  EXPECT_EQ(scene::get("spr_b")->opacity, 1);
  EXPECT_TRUE(scene::exists("zz_c"));
  EXPECT_TRUE(scene::children("level").empty());
  EXPECT_TRUE(host::record().warnings.empty());
}

// The slips of a list of pictures are told with their lines, and cost no other picture.
TEST_F(Scene, ASlipInTheListOfPicturesStaysInItsLine) {
  struct Case {
    const char *first, *told;
  };
  const Case cases[] = {{"<picture path='a' icon='1'/>", ""},
                        {"<!-- <picture path='a' icon='1/> -->", ""},
                        {"<picture path='a' icon='1/>", ":2: Error parsing element attribute"},
                        {"<picture path='a' icon=1'/>", ":2: Error parsing element attribute"},
                        {"<picture path='a' icon='1'>", ":2: Start-end tags mismatch"},
                        {"<picture path='a' icno='1'/>", ":2: a picture has no icno"},
                        {"picture path='a' icon='1'/>", ":2: this is no <picture .../>"},
                        {"</pictures>", ":4: Start-end tags mismatch"}};
  const host::Scratch assets;
  const std::string file = assets.path / "pictures.xml";
  for (const auto& [first, told] : cases) {
    // The stream is a temporary, closed at the end of the statement, so the whole text is on the
    // disk before it is read.
    std::ofstream(file) << "<pictures>\n" << first << "\n<picture path='b' icon='2'/>\n</pictures>\n";
    host::reset_device({{"assets", assets.path}});
    EXPECT_EQ(host::stand_in_for("b", host::read_stand_ins()).icon, "2") << first;
    EXPECT_EQ(host::record().warnings, *told ? std::set{file + told} : std::set<std::string>()) << first;
  }
  // The device gives up the folder before the scratch object that owns it goes out of scope.
  host::reset_device({});
}

}  // namespace
