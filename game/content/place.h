#pragma once  // What can be done in a place: a location's view, a close-up, a deploy view, a mini-game's screen.
#include "content/steps.h"
#include "levels/common/cmn.h"
#include "levels/common/dialogue.h"
#include "levels/common/tutorial.h"
#include "shared/interface/mod_interface.h"
#include "shared/motion.h"

namespace content {

template <class T>
using List = std::initializer_list<T>;
struct Puzzle;
struct Search;

struct Talk {              // how a dialogue looks; its lines are those that the texts have
  Names away = "";         // figures that make room while it runs
  Names speakers = "";     // whose name stands over each line
  bool portraits = false;  // and whose face beside it
  Steps gesture = {};      // plays with the last line
  Names videos = "";       // vid_<videos>_<line>_voc, where they aren't called as the dialogue
};

// An element is a step of the story. The start of its name says what the player does:
//   beg_   begins the chapter                before the screen is first seen
//   opn_   enters the location               `then` follows the first visit
//   get_   takes an item                     spr_<place>_<item>, its sparkle gfx_<place>_<item>
//   use_   drops an item                     obj_<place>_use_<item>; a final _2 means its second use
//   clk_   presses a spot                    obj_<place>_clk_<x>
//   see_   sees a scene, dlg_ hears a dialogue: once all that it needs is done and its place is in front,
//          or at a press on obj_<place>_clk_<x>
//   win_   wins the place's game; or hears of the win of a scene or mini-game
//   get_collect_item_, get_collect2_item_    finds a rare item, a puzzle piece
// The name also gives the element its sounds, remark, hint, sparkle, cursor, input lock and place in the save.
// The steps of use_, clk_, see_ and win_ take their time; those of the others are there at once.
//
// Several names, "use_statue use_glue", are what these elements bring together: it goes on from whichever comes last.
struct Element {
  Names name;
  Steps steps = {};  // what happens, and what stays of it
  Steps then = {};   // what follows, in play only
  Talk talk = {};
  Names sound = "";  // <level>/sfx/aud_<sound> in place of the one that the name gives; "-": none
};

struct Game {  // a puzzle or a search
  const Puzzle* puzzle = nullptr;
  const Search* search = nullptr;
  constexpr Game() = default;
  constexpr Game(const Puzzle* p) : puzzle(p) {}
  constexpr Game(const Search* s) : search(s) {}
};

struct Look {  // answers each press, and changes nothing in the story
  Names objects;
  Steps steps;
};

struct Place {
  Names name;
  List<Element> elements = {};  // once they are all done, nothing leads here any more
  Game game = {};               // can be played while its win_ element has all that it needs
  bool stays = false;           // its gate is never removed
  List<Look> looks = {};
  Steps opened = {}, closed = {};  // follow each opening and closing, in the story
};

// `module_of` makes the module of a Location, an Inventory, a HoScene or a MiniGame, which must outlive it. An element
// gives it the operations <element>, <element>_end (what stays) and <element>_then (what follows). What has no verb and
// no field replaces one of them, or comes after it; a name that the module doesn't have is a warning:
//   m["get_hook"] = take_hook;   m["use_hook_end"].then(bend_hook);   m["PreOpen"].then(start_steam);
template <class T>
Module module_of(const T&&) = delete;

// Departures that several places share.
// A note: a press on the small picture opens it. The next one puts it away, even where it would close the view below,
// and so does the moment `closing`. Then it has been read, which is the element `click`, if there is one.
void note(Module&, Names click, Names small, Names big, Names closing);
// A small picture out of which a large one grows, which can then be taken.
void enlarge(Module&, Names get, Names small, Names large, Names sound, Names remark = "");

}  // namespace content
