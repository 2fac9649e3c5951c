#pragma once  // How elements work. Only the frames around places include this.
#include <memory>

#include "content/place.h"
#include "content/script.h"
#include "levels/common/hint.h"

namespace content {

// A place, where it stands, and what differs there.
struct Site {
  const Place& place;
  std::string module;  // has the operations: use_hook, use_hook_end and so on
  std::string screen;  // whose entry rebuilds the place; "instant": the load
  std::string prefix;  // of its moments in the module: bench_ of bench_Open
  std::string name;    // in the names of its objects
  std::string sounds;  // "<level>/sfx/aud_use_<item>_" goes before it
  std::string level;
  common_impl::Hint way;                    // how a hint leads here
  std::function<void()> changed = [] {};    // after all that stays
  std::vector<const Element*> joints = {};  // what elements of its screen bring together
};
using At = std::shared_ptr<const Site>;

inline bool is(const std::string& element, const char* kind) { return element.starts_with(kind); }
inline bool is_joint(const Element& e) { return std::string_view(e.name).find(' ') != std::string_view::npos; }
inline bool is_scene(const std::string& element) { return is(element, "see_") || is(element, "dlg_"); }
inline bool due(const Element& e) { return !cmn::IsEventDone(e.name) && done(find(e.steps, needs)); }

// ---- Places

// Gives the module all that can be done in the places of one screen or view, from their Init to their Check.
void furnish(Module&, std::vector<Site>);
void add_moments(Module&, const std::string& prefix);  // PreOpen, Open and so on, for content to follow
void before(Operation&, std::function<void()>);
void play_ambience(const std::string& level, const std::string& place);
void begin_chapter(const std::string& module, const Place&);             // its beg_ elements
void next_scene();                                                       // starts the first that may
void bind_exit(const std::string& screen, const std::string& location);  // of a scene or mini-game
void shut_exit(const std::string& screen);                               // but not in the replay
void refresh_sparkles(const std::vector<std::string>& parents, const std::string& key);

// ---- Elements. elements/kind.h tells what each kind does

void add(Module&, const At&, const Element&);  // its operations
void bind(const At&, const Element&);          // its presses, hints and subscribers, at Init
void check(const Site&, const Element&);
bool scene_is_playing();
// Plays its steps and those of what it completes; then it is done, with all that they have taken.
void accomplish(const At&, const Element&, std::function<void()> end);
std::string prize(const Site&);  // the picture of what a search brings
void add_item(const std::string& item, const std::string& picture, const std::string& turns_into = "");
std::function<void()> by_name(const std::string& module, const std::string& operation);
void on_hover(const std::string& object, Cursor);  // as the game mode allows

std::vector<std::string> spots(const Site&, const Element&);     // what the player presses for it
std::string inventory_item(const std::string& element);          // that it brings or uses
std::vector<std::string> lack(const Site&, const Element& use);  // what a press says while the item is missing

// ---- Answers

bool lies_on(const Site&, const std::string& item, const std::string& target);  // it was dropped there
std::string way_in(const std::string& gate);  // of two ways that an item touches, the one under the pointer
bool lies_on_container(const Site&, const std::string& item);  // on the item in the strip that has its place inside
bool answered(const Site&, const Element& use);                // its item was refused, or is too early
bool take_drop(bool taken);                                    // what each use says of the item that it was offered
void answer_in(const At&);                                     // a place of the chapter
void answer_in_story(const std::string& inventory);            // once all of them are known

// ---- Games

const Element* win_of(const Place&);  // of its game
void add_puzzle(Module&, const At&, const Puzzle&, const Element& won);
void add_search(Module&, const At&, const Search&, const Element& won);
void once_due(Module&, const Element& won, std::function<void()> bring);  // after the last that it needs

}  // namespace content
