#pragma once  // A player's hand: it looks where an object can be reached, and presses, carries and points there.
#include <functional>
#include <optional>
#include <stdexcept>
#include <string>
#include <utility>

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

// Where the hand goes: a spot where an object lies on top, a point of the view, or a point so far from an object.
struct Place {
  Place(std::string object, std::optional<scene::Point> at = {}) : name(std::move(object)), point(at) {}
  Place(const char* object) : name(object) {}
  std::string name;
  std::optional<scene::Point> point;
};

// A movement takes a moment; `run` lets the game go on meanwhile. Before an item is pressed, what flies in
// has arrived, and it is paged into view. All of them throw a Failure.
using Run = std::function<void(double seconds)>;
void hover(const Place&, const Run&);
void press(const Place&, const Run&);
void double_click(const Place&, const Run&);  // the second press goes to whatever lies there by then
void hold(const Place&, const Run&);          // the button goes down, and stays so
void move(const Place&, const Run&);          // in a straight line; the place may lie under others
void release();
void drop(const Place& onto, const Run&);  // what the hand holds
void drag(const std::string& name, const Place& onto, const Run&);

// On a touch screen.
void tap(const Place&, const Run&);
void pinch(const Place& around, double times, const Run&);  // two fingers end so many times as far apart as they began
void pan(scene::Point by, const Run&);                      // two fingers move side by side

}  // namespace host
