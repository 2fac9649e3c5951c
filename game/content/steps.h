#pragma once  // The words in which this game's content is written.
#include <functional>
#include <initializer_list>
#include <string>
#include <vector>

namespace content {

using Names = const char*;  // one name, or several parted by spaces

// clang-format off
enum Verb : unsigned char {
  // What stays.
  show, hide,                            // seen; not seen
  open, shut,                            // within the player's reach: an element, a gate, any object; out of reach
  last,                                  // seen at its last frame
  picture,                               // an object, and the picture that it gets
  gone,                                  // deleted
  fade,                                  // hidden slowly, while the next steps go on
  // What takes its time: the next step waits.
  clip,                                  // animations and videos together; the last one counts, all stop at their last frame
  movie,                                 // a video that fills the screen, then its sounds; can be skipped
  wait,
  // What passes.
  sound, remark, goal, tutorial,
  take,                                  // an element without its press, an item mostly
  go,                                    // to another screen; nothing follows
  run,                                   // a function, for all that has no verb
  // Steps within steps.
  when, unless,                          // all these elements are done; not all of them
  in,                                    // on another screen, where the player finds them later
  // What is true of the whole element, wherever it stands in its list.
  needs,                                 // elements that come first
  feedback,                              // clip of a press without the item; objects named before it make room for it.
                                         // All of them are gone once the item is used
  feedback_stays,                        // the same, but they stay
  flight,                                // picture that a taken item turns into on its way
  leave,                                 // places that the map no longer offers
};
// clang-format on

struct What {
  Names names = "";
  void (*call)() = nullptr;
  constexpr What(Names n = "") : names(n) {}
  constexpr What(void (*f)()) : call(f) {}
};

struct Step {
  Verb verb;
  What what = {};
  std::initializer_list<Step> steps = {};
  float seconds = .3f;  // of a fade or a wait
};
using Steps = std::initializer_list<Step>;

// Steps are written once and run in two ways: as they happen, and as things are afterwards. Both leave the same scene,
// so a load rebuilds what was played. They must outlive the call.
void play(const Steps&, std::function<void()> end = {});
void settle(const Steps&);
void play(Steps&&, std::function<void()> = {}) = delete;

std::vector<std::string> words(Names);
bool done(Names elements);
Names find(const Steps&, Verb);  // the names beside a verb, or ""

// The compiler can't read names. Right after a chapter's Init nothing is gone yet, so what the scene lacks is a slip.
void check(const Steps&);

}  // namespace content
