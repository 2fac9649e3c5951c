// The game may be closed before the win has been shown.
#include <gtest/gtest.h>

#include "levels/level1/mg_avoidtrap/avoidtrap.h"
#include "levels/level1/mg_conversation/conversation.h"
#include "levels/level1/rm_cellar/workbench.h"
#include "levels/level1/rm_hotelgrounds/figures.h"
#include "levels/level1/rm_jamesroom/labyrinth.h"
#include "levels/level2/mg_road/road.h"
#include "levels/level2/mg_stones/stones.h"
#include "levels/level2/mg_valentine/valentine.h"
#include "levels/level2/rm_catacombs/nameplate.h"
#include "levels/level3/mg_drawing/drawing.h"
#include "levels/level3/mg_mystery/mystery.h"
#include "levels/level3/mg_ritual/ritual.h"
#include "levels/level3/rm_concerthall3/grandpiano.h"
#include "levels/level3/rm_lobby3/tree.h"
#include "levels/levelext/mg_addressext/address.h"
#include "levels/levelext/mg_homeext/home.h"
#include "levels/levelext/mg_hopscotchext/hopscotch.h"
#include "levels/levelext/mg_moonlightext/moonlight.h"
#include "levels/levelext/rm_jamesandjessicasroomext/tiles.h"
#include "levels/levelext/rm_jamesatticext/cubes.h"

// Each puzzle is started, solved through its rules and asked whether the resulting position is
// valid. The rules take no state as an argument, so the position lives with the puzzle and the
// order of the calls matters. A refusal would mean that a game closed at that moment could not be
// loaded again.
TEST(Skips, LeaveAPositionThatCanBeLoaded) {
  // The list is kept by hand: a puzzle that is not named here is not checked.
  for (const content::Puzzle* p : {&AVOIDTRAP, &CONVERSATION, &WORKBENCH, &FIGURES,   &LABYRINTH, &ROAD,       &STONES,
                                   &VALENTINE, &NAMEPLATE,    &DRAWING,   &MYSTERY,   &RITUAL,    &GRANDPIANO, &TREE,
                                   &ADDRESS,   &HOME,         &HOPSCOTCH, &MOONLIGHT, &TABLE,     &TYPEWRITER}) {
    // Starting first keeps whatever an earlier test left behind from deciding the result.
    p->rules.start();
    p->rules.solve();
    EXPECT_TRUE(p->rules.valid()) << p->name;
    // The solved position would otherwise stay in place for later tests in the same program.
    p->rules.start();
  }
}
