#pragma once  // How elements work. Only the frames around places include this.
#include <memory>

#include "content/place.h"
#include "levels/common/hint.h"

namespace content {

// Where a place stands, and what differs there.
struct Site {
  std::string module;  // has the operations: use_hook, use_hook_end and so on
  std::string screen;  // whose entry rebuilds the place; "instant": the load
  std::string place;   // in the names of its objects
  std::string sounds;  // "<level>/sfx/aud_use_<item>_" goes before it
  std::string level;
  common_impl::Hint way;  // how a hint leads here
  std::string gate;       // a drop on it opens the place
  std::function<bool(const std::string& item, const std::string& spot)> dropped;
  std::function<void()> changed;  // after all that stays
  std::function<void()> next;     // after all that passes
};
using At = std::shared_ptr<const Site>;

inline bool replay() { return prg::current == "scr"; }  // a single scene or game, from the extras room

void add(Module&, const At&, const Element&);  // its operations
void bind(const Site&, const Element&);        // its presses, hints and subscribers, at Init
void add_item(const std::string& item, const std::string& picture, const std::string& turns_into = "");
std::function<void()> by_name(const std::string& module, const std::string& operation);

// Gives a place's module what its puzzle or search does. `prefix` stands before its PreOpen, Open and so on.
void add_game(Module&, const At&, const Place&, const std::string& prefix);
void add_search(Module&, const At&, const Search&, const Element& won, const std::string& prefix);

void bind_exit(const std::string& screen, const std::string& location);  // of a scene or mini-game

}  // namespace content
