#pragma once  // What each kind of element does. All that belongs to one kind is in the file that bears its name.
#include "content/site.h"

namespace content {

// An element x gives its place's module the operations below; content can follow or replace each. In play it is then
// marked as done, which is all that a save keeps of it; x_end sets what stays, and x_then starts what follows. At a
// load the last column rebuilds what was done: x_inv at once, the rest as the player enters the screen.
//
//   kind         names         in play                                                          at a load
//   beginning    beg_          x: its steps are there at once                                   x_end
//   taking       get_          a press is x; x_inv: the item flies to the strip                 x_inv x_end
//   using        use_          a drop is x; x_inv: the item goes; x_beg: what waited for it     x_beg x_inv x_end
//                              goes; its steps play. A press without the item is feedback_x
//   pressing     clk_          a press is x; x_beg: its spot goes; its steps play               x_end
//   seeing       see_          x: its steps play                                                x_end
//   talking      dlg_          x: its lines are spoken                                          x_end
//   collecting   get_collect   a press is x: it flies to its counter                            x_end
//   none         opn_, win_    a location is entered, a game won: their frames see to it        x_end
struct Kind {
  Names start;                                                   // of its elements' names
  std::string (*spot_of)(const Site&, const std::string& name);  // what the player presses for it
  void (*add)(Module&, const At&, const Element&);               // its operations but x_end and x_then
  void (*bind)(const At&, const Element&) = nullptr;             // presses, hint and subscribers, at Init
  void (*clear)(const Site&, const Element&) = nullptr;          // what goes with it, though no step says so
  void (*check)(const Site&, const Element&) = nullptr;
};
extern const Kind BEGINNING, TAKING, USING, PRESSING, SEEING, TALKING, COLLECTING;

// ---- What they share

std::string usual_spot(const Site&, const std::string& name);
std::string scene_spot(const Site&, const std::string& name);
std::string scene_name(const Site&, const std::string& element);  // jessica_1 of dlg_lobby_jessica_1
std::string object(const Site&, const Element&);                  // the first of its spots
void play_sound(const Site&, const Element&, const std::string& usual);
void play_sound(const Site&, const std::string& name);  // "-": none

void at_once(const Site&, const Element&);                      // it happens, and takes no time
void act(const At&, const Element&, const std::string& ended);  // its steps play; then this event is called
void take_along(const Element&);                                // what its steps `take`
void settle(const Site&, const Element&);                       // all that its steps leave
void follow(const Site&, const Element&);

void bind_spots(const Site&, const Element&, const std::function<void()>& press, std::optional<Cursor>);
void bind_scene(const At&, const Element&, Cursor);
common_impl::Hint& add_hint(const Site&, const Element&, common_impl::Hint::Type);
std::function<void()> press_away(const Site&, const Element&);  // does it, and forgets the hover: its spot goes
void forget_hover();
void remove_spots(const Site&, const Element&);
void remove_sparkle(const Site&, const Element&);
void subscribe(const At&, const Element&, const char* operation, const std::string& screen);  // to the element itself
void subscribe_end(const At&, const Element&, const std::string& event);  // here, on other screens, everywhere

}  // namespace content
