#pragma once  // How the forms read and run lists of steps. Content doesn't include this.
#include "content/steps.h"
#include "shared/chapter.h"

namespace content {

inline bool replay() { return prg::current == "scr"; }      // a single scene or game, from the extras room
inline bool expedition() { return prg::current == "exp"; }  // a single location, as the story has left it

// ---- Reading

using Visit = std::function<void(const Step&)>;
void each(const Steps&, Verb, const Visit&);   // as things stand: under `when` and `unless` only where they hold
void every(const Steps&, Verb, const Visit&);  // under all of them
Names find(const Steps&, Verb, Names otherwise = "");  // the names beside the first of `each`
bool has(const Steps&, Verb);

struct Clip {  // anm_arm:up
  std::string object, name;
  explicit Clip(const std::string& word);
};
std::string object_of(const std::string& name);  // an element stands for what the player presses for it
bool will_end(const std::string& clip);          // it plays, in a place that is active
int variants(const std::string& remark);         // how many texts it has

// ---- Running

// One list after another. `taken` hears of each `take` in place of its element.
void perform(std::vector<const Steps*>, std::function<void()> end, std::function<void(const std::string&)> taken = {});
void settle_in(const Steps&, const std::string& screen);  // what they have `in` it
void settle_everywhere(const Steps&);                     // inventory and map
void say(const std::vector<std::string>& remark);         // its text, then who says it, if anybody

// ---- Checking. A slip is a warning with its screen and its name.

void slip(const std::string& screen, const std::string& what);
void check_screen(const std::string& screen, const std::string& other);
void check_level(const std::string& screen, const std::string& level);
void check_sounds_of(const std::string& screen,
                     const std::string& other);  // it borrows those of a screen of the chapter
void check_text(const std::string& screen, const std::string& text);
void check_remark(const std::string& screen, const std::string& remark);
void check_elements(const std::string& screen, Names, const std::string& before = "");  // have rows, before this one's
void check_passing(const Steps&, const std::string& screen);  // steps that belong to no element, or only follow one

}  // namespace content
