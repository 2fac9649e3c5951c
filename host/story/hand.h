#pragma once  // A player's hand: it looks where an object can be reached, and presses, carries and points there.
#include <functional>
#include <optional>
#include <stdexcept>
#include <string>

#include "platform/scene.h"

namespace host {

// What the hand couldn't do, and why.
struct Failure : std::runtime_error {
  using std::runtime_error::runtime_error;
};

struct Reach {
  std::optional<scene::Point> at;  // a spot where the object lies on top
  std::string why;                 // there is none
};
Reach reach(const std::string& name);

// A movement takes a moment; `run` lets the game go on meanwhile. All three throw a Failure.
using Run = std::function<void(double seconds)>;
void hover(const std::string& name, const Run&);
void press(const std::string& name, const Run&);
void drag(const std::string& name, const std::string& onto, const Run&);  // an item is paged into view first

}  // namespace host
