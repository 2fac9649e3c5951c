/*
 * Describes a chapter as one constant table and starts it. The table binds the room names to the
 * functions that build their modules, adds the inventory, and lists the events with what has to
 * come before each. Start loads the texts first and only then hands the table and the caller's
 * parameter to content::start.
 */
#include "tests/chapter/tavern/mod_tavern.h"

#include "content/story.h"
#include "platform/texts.h"

namespace tavern {

namespace {

// A row holds an event, its room and the events it follows, parted by spaces. The dial leads to
// the strongbox, which gives both cog and weight; each of these also needs the case key used, and
// the ghost waits for both. The names must match those in the rooms' own tables.
const content::StoryChapter TAVERN = {.level = "tavern",
                                      .progress_type = "std",
                                      .start_room = "rm_taproom",
                                      .screens =
                                          {
                                              {"rm_taproom", rm_taproom},
                                              {"rm_shaft", rm_shaft},
                                          },
                                      .inventory = tavern_inv,
                                      .rows = {
                                          {"opn_taproom"},
                                          {"get_casekey", "taproom", "opn_taproom"},
                                          {"get_dial", "taproom", "opn_taproom"},
                                          {"use_casekey", "taproom", "get_casekey"},
                                          {"use_dial", "taproom", "get_dial"},
                                          {"win_strongbox", "taproom", "use_dial"},
                                          {"get_cog", "taproom", "win_strongbox"},
                                          {"get_weight", "taproom", "win_strongbox"},
                                          {"use_cog", "taproom", "get_cog use_casekey"},
                                          {"use_weight", "taproom", "get_weight use_casekey"},
                                          {"see_taproom_ghost", "taproom", "use_cog use_weight"},
                                          {"dlg_taproom_ghost", "taproom", "see_taproom_ghost"},
                                          {"opn_shaft"},
                                          {"clk_bell", "shaft"},
                                      }};

}  // namespace

void Start(const std::string& parameter) {
  texts::load("assets/strings_test");  // a chapter of the game finds its texts loaded
  content::start(TAVERN, parameter);
}

}  // namespace tavern
