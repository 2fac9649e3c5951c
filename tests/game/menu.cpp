// What the menu can say that no story brings it to.
#include "levels/menu/mod_menu.h"
#include "platform/scene.h"
#include "platform/session.h"
#include "platform/texts.h"
#include "tests/game/game_fixture.h"

namespace {

// Enters the menu level with prepared settings or progress and reads from the scene what its pages
// then show. What is to be tested is set before the switch, and two seconds pass before the texts
// are read.
TEST_F(Game, TheSequelIsOfferedInEitherWording) {
  const struct {
    int wording;
    const char *button, *text;
    double heading;
  } cases[] = {{1, "str_sequel_sneakpeak", "str_sequel_text_2", 1},
               {0, "str_btn_sneakpeak_like", "str_sequel_text_1", 0}};
  for (const auto& c : cases) {
    menu::sneak_next_val = c.wording;
    session::switch_level("menu", "game");
    pass(2);
    EXPECT_EQ(scene::get("txt_menu_but_sequel").value().text, c.button);
    EXPECT_EQ(scene::get("txt_sequel_text").value().text, c.text);
    EXPECT_EQ(scene::get("txt_sequel_sneakpeak").value().opacity, c.heading);
    // A text that comes back as its own key has no entry in the string table.
    for (const char* text : {c.button, c.text}) EXPECT_NE(texts::text(text), text) << "is in no string table";
  }
}

// The lists may have been longer when it was saved.
TEST_F(Game, ASavedPageBeyondTheEndIsTheLast) {
  // Both 99s lie far beyond the ends, which are 6 and 12 in the checks below.
  game_data.progress["exp"].common.page = 99;
  game_data.progress["scr"].common.transitions = {"ho", 99, 1};
  common::SaveProfiles();
  session::switch_level("menu", "expedition");
  pass(2);
  EXPECT_EQ(scene::lettering("txt_expedition_count").raw, "6/6");
  session::switch_level("menu", "extra");
  pass(2);
  EXPECT_EQ(scene::lettering("txt_extra_play").raw, "12/12");
}

}  // namespace
