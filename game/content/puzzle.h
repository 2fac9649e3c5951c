#pragma once  // Puzzles, in a close-up or on a screen of their own: loading, saving, reset, skip and win.
//
// Besides the operations of its win_ element a module gets win_<puzzle>_beg, which brings its buttons at each showing.
#include <span>

#include "content/place.h"

namespace content {

struct Field {  // as the save has it
  const char* name;
  std::span<int> numbers;
  std::vector<int>* list = nullptr;  // one that grows in play; the others keep their length
};

// What the frame asks of a puzzle's rules. They are a struct that knows no scene, whose defaults are the start
// position; `state` is the puzzle's own. Their header also declares the Puzzle.
//   fields(f)            calls f(name, numbers) for all that is saved
//   valid(), solved()    whether a position can come from play; whether it wins
//   solve()              the position that a skip shows
//   restart()            back to the start of the present stage, where there are stages
struct Rules {
  void (*start)(), (*restart)(), (*solve)();
  bool (*valid)(), (*solved)();
  std::vector<Field> (*fields)();
};
template <auto& state>
constexpr Rules rules = {[] { state = {}; },
                         [] {
                           if constexpr (requires { state.restart(); })
                             state.restart();
                           else
                             state = {};
                         },
                         [] { state.solve(); },
                         [] { return state.valid(); },
                         [] { return state.solved(); },
                         [] {
                           std::vector<Field> all;
                           state.fields([&](const char* name, auto& numbers) {
                             if constexpr (requires { numbers.push_back(0); })
                               all.push_back({name, numbers, &numbers});
                             else if constexpr (requires { numbers.size(); })
                               all.push_back({name, numbers});
                             else
                               all.push_back({name, {&numbers, 1}});  // a number by itself
                           });
                           return all;
                         }};

struct Puzzle {
  Names name;  // win_<name>
  Rules rules;
  void (*draw)();             // shows the position, and does nothing else; all that it names must be there
  void (*bind)();             // binds the presses, once; `on_press` does
  Names group = "";           // in a location or close-up: its objects, seen once it can be played
  void (*begin)() = nullptr;  // sets it going, after each showing and each reset
  Names earned_with = "";     // the element after which the win counts for the achievements, where not at once
};
void moved(const Puzzle&);      // after each move: saves, draws, wins
void save(const Puzzle&);       // a move that counts before its show has ended
bool is_played(const Puzzle&);  // its buttons are there; handlers that are bound by hand ask this
// A move that takes time. What has changed so far is saved, and nothing can be pressed until the handler that this
// gives is called: hand it to the animation that ends last. Then `change` runs, and the puzzle has `moved`.
[[nodiscard]] scene::Handler begin_move(const Puzzle&, std::function<void()> change = {});
[[nodiscard]] scene::Handler begin_show(const Puzzle&, std::function<void()> end = {});  // the same for what is no move
void break_off_show();  // its animation has been stopped
// The pointer, and `glow` under it, show that it can be pressed. Unless the puzzle is played, nothing comes of it.
void on_press(const Puzzle&, const std::string& piece, std::function<void()>, const std::string& glow = "");
void on_press(const Puzzle&, const std::string& piece, std::function<void()>, std::function<void(bool on)> light);

struct MiniGame {  // mg_<name of its view>, entered by gmg_<location>_<name>
  Names level, location;
  Place view;
  bool no_exit = false;  // in the story it can only be won
  Names ambience = "";   // <level>/env/aud_<ambience>_env, where that isn't its own name
};
Module module_of(const MiniGame&);

}  // namespace content
