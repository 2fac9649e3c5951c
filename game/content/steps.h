#pragma once  // The words in which this game's content is written. docs/forms.md shows them at work.
#include <functional>
#include <initializer_list>
#include <span>
#include <string>
#include <type_traits>
#include <vector>

namespace content {

using Names = const char*;  // one name, or several parted by spaces

// Wherever an animation is named, anm_arm:up means its clip "up"; without one it has the first of its scene file.
// clang-format off
enum Verb : unsigned char {
  // What stays.
  show, hide,       // seen; not seen
  appear, fade,     // the same slowly, while the next steps go on: {fade, "anm_x"} or {fade, {"anm_x", 2}}
  open, shut,       // within the player's reach: an element, a gate, any object; out of reach
  gone,             // deleted
  picture,          // an object, and the picture that it gets; without one it has none
  last,             // seen at its last frame
  meanwhile,        // played while the next steps go on; stops at its last frame
  loop,             // played for ever
  // What takes its time: the next step waits.
  clip,             // animations and videos together; the last one counts, all stop at their last frame
  movie,            // a video that fills the screen, then its sounds; can be skipped
  wait,             // {wait} or {wait, 1.5}
  // What passes.
  sound,            // paths below assets/audio/
  sound_loop, sound_off,
  remark,           // its text, then who says it, if anybody. Texts <name>_1, <name>_2 ... take turns
  goal, tutorial,
  camera,           // moves the room along its Shots, while the next steps go on
  take,             // an element without its press, unless it is done. Among another's steps it is done with that one
  go,               // to another screen; nothing follows
  next_chapter,     // black, saved, and on to this level; nothing follows
  run,              // a function, for all that has no verb
  // Steps within steps.
  when, unless,     // all these elements are done; not all of them
  in,               // on another screen, where the player finds them later.
  // What an element changes wherever the player is.
  give, lose,       // items, without a picture that flies
  leave, reopen,    // places that the map no longer offers; offers again
  // What is true of the whole element, wherever it stands among its steps.
  needs,            // elements that come first
  spot,             // what is pressed for it, in place of the object that its name gives; further ones only answer
  flight,           // picture that a taken item turns into on its way
  keep,             // the item stays the player's after its use
  refuse,           // where the item is answered with these steps, but not used
  early,            // what is said when the item is dropped on its place too soon, in place of the usual remarks
  // How a use's spot answers a press without the item. Afterwards all is as it was.
  feedback,         // clips that play together; the last one counts. They are gone once the item is used
  feedback_stays,   // the same, but they stay
  resting,          // what makes room for them meanwhile, and goes or stays with them
  feedback_sound,   // in place of qz_<element>; "-": none
  feedback_remark,  // in place of bbt_<place>_<element>; "-": none
};
// clang-format on
constexpr Verb FIRST_OWN = in;  // from it on, in the order above, they have an effect only among an element's steps

struct Shot {  // where the room stands at this time; before the first one it stands as always
  double time, scale = 1, x = 0, y = 0;
};

struct What {
  Names names = "";
  double seconds = .3;
  void (*call)() = nullptr;
  std::span<const Shot> shots = {};

  constexpr What(Names n = "", double s = .3) : names(n), seconds(s) {}
  constexpr What(double s) : seconds(s) {}
  template <class F>
  requires std::is_convertible_v<F, void (*)()>
  constexpr What(F f) : call(f) {}
  template <size_t N>
  constexpr What(const Shot (&s)[N]) : shots(s) {}
};

struct Step {
  Verb verb;
  What what = {};
  std::initializer_list<Step> steps = {};
};
using Steps = std::initializer_list<Step>;

// Steps are written once and run in two ways: as they happen, and as things are afterwards. Both leave the same scene,
// so a load rebuilds what was played. They must outlive the call.
void perform(const Steps&, std::function<void()> end = {});  // nothing can be pressed while a step takes its time
void play(const Steps&, std::function<void()> end = {});     // the player goes on meanwhile
void settle(const Steps&);
void perform(Steps&&, std::function<void()> = {}) = delete;
void play(Steps&&, std::function<void()> = {}) = delete;

// The compiler can't read names. The forms check their own as a chapter starts; steps that a file plays by hand ask for
// it: m["Check"].then([] { check(STEPS, "rm_cellar"); }).
void check(const Steps&, const std::string& screen);

void check_objects(const std::string& screen, const std::string& names);
void check_picture(const std::string& screen, const std::string& path);

std::vector<std::string> words(Names);
bool done(Names elements);  // in the replay all that came before the scene or game is

}  // namespace content
