#pragma once  // The scene: a tree of named objects that are drawn, animated and pressed.
//
// Objects are addressed by name alone. A call on an object that isn't there does nothing; a read gives nothing. Only
// who animates, plays or gives a handler to one that has never been there is warned: its end would never come.
// Positions are relative to the parent, x to the right, y down; the view is 1024 x 768 from its top left corner. Angles
// are radians and grow counter-clockwise on screen. Position, scale, angle, opacity, tint, visibility, activity and
// input act on all that hangs below an object.
#include <functional>
#include <optional>
#include <string>
#include <utility>
#include <vector>

#include "platform/value.h"

namespace scene {

struct Point {
  double x = 0, y = 0;
  bool operator==(const Point&) const = default;
};
struct Size {
  double width = 0, height = 0;
};
struct Rect {
  double x = 0, y = 0, width = 0, height = 0;  // from its top left corner; without size: none
};
struct Colour {
  double r = 1, g = 1, b = 1;
  bool operator==(const Colour&) const = default;
};
using Name = std::string;
using Handler = std::function<void()>;

enum class Kind { NODE, PICTURE, ANIMATION, VIDEO, PARTICLES, TIMER, TEXT, FIELD, GRID };

// What an object shows of itself. `get` reads it, `set` changes the fields that are given.
struct Properties {
  Kind kind = Kind::NODE;
  double x = 0, y = 0, depth = 0, angle = 0, scale_x = 1, scale_y = 1, opacity = 1;
  bool visible = true, active = true, input = true;  // an inactive object stands still and takes no input
  Colour tint = {};
  double offset_x = 0, offset_y = 0;  // of the drawing alone; turns with the angle
  bool additive = false, draggable = false;
  Rect hit_rect = {}, clip_rect = {};  // in place of the drawn bounds; cuts off all below
  std::vector<Name> part_of;           // where it is seen, the first of these that takes input takes the press
  std::string picture;                 // path without extension
  std::string clip;                    // of an animation
  bool playing = false;                // animation, video, particles, timer
  int frame = 0;                       // past the end: the last one
  double time = 0;                     // of a timer: what is left; endless: what has passed
  bool endless = false;
  std::string text;  // identifier of a text; a field's content: what is there
                     // before it takes input gives way to what is typed
};

struct Change {
  std::optional<double> x = {}, y = {}, depth = {}, angle = {}, scale_x = {}, scale_y = {}, opacity = {};
  std::optional<bool> visible = {}, active = {}, input = {};
  std::optional<Colour> tint = {};
  std::optional<double> offset_x = {}, offset_y = {};
  std::optional<bool> additive = {}, draggable = {};
  std::optional<Rect> hit_rect = {}, clip_rect = {};
  std::optional<std::string> picture = {}, clip = {};
  std::optional<bool> playing = {};
  std::optional<int> frame = {};
  std::optional<double> time = {};  // with `playing`: a running timer starts anew
  std::optional<bool> endless = {};
  std::optional<Handler> end = {};  // of a timer; {} takes it off and leaves the timer running
  std::optional<std::string> text = {};
  std::optional<std::vector<Value>> parameters = {};  // what stands for {0}, {1} ... in the text
  std::optional<std::string> raw = {};                // shown as it is, without a look-up
  std::optional<double> max_width = {};               // where a text breaks its lines
  std::optional<std::string> font = {};
  std::optional<double> font_size = {};
  std::optional<Colour> colour = {};  // of a text
  std::optional<Handler> press = {}, release = {}, enter = {}, leave = {}, drag_start = {}, drag = {}, drop = {};
  std::optional<Handler> submit = {};  // the enter key in a field
};

// ---- The tree

void create(Kind, const Name&, const Change& = {}, const Name& parent = "");  // without a parent: not on view yet
void remove(const Name&);  // with all below it; its animations and timers never end
bool exists(const Name&);
std::optional<Properties> get(const Name&);
void set(const Name&, const Change&);
void expect_all(bool);  // from now on `set` warns, too, of an object that has never been there
struct Lettering {
  std::string raw, font;
};
Lettering lettering(const Name&);                    // what a text has besides its properties
void attach(const Name& child, const Name& parent);  // as its last child; the position's numbers stay
void detach(const Name&);                            // off the tree, kept with its children
void copy_tree(const Name& source, const std::string& suffix, const Name& parent);  // each name gets the suffix
void copy_object(const Name& source, const Name& copy, const Name& parent);         // without its children
Name parent(const Name&);                                                           // "" where there is none
std::vector<Name> children(const Name&);                                            // in drawing order of equals
void load(const std::string& path);  // the objects of a scene file, fresh, in place of older ones

Point position_in(const Name&, const Name& space);  // where it stands, in another object's terms
Point scene_position(const Name&);
double scene_angle(const Name&);
double scene_scale(const Name&);  // across, through all its parents
Size drawn_size(const Name&);     // without its own scale
void set_vertices(const Name& grid, const std::vector<std::pair<int, Point>>&);
bool overlaps(const Name&, const Name&);  // whether their hit areas meet
// The same, for a live target below a screen. The pointer may also be on a part of the target.
bool dropped_on(const Name&, const Name& target, const Name& screen);
bool covers(const Name&, Point);      // whether it would take a press there if it took input
bool would_take(const Name&, Point);  // the same, for things that are dropped on it
// What shows of a place at a point of the scene, the topmost first, down to what can't be looked through. At the latest
// that is the place itself: its ground, which is all that is as wide. Light doesn't count.
std::vector<Name> seen_at(Point, const Name& place);

Handler handler(const Name&, std::optional<Handler> Change::*event);  // handler("inv_key", &scene::Change::drop)

// ---- Motion

enum class Channel { POSITION, X, Y, SCALE, SCALE_X, ANGLE, OPACITY, TINT, OFFSET_Y, DEPTH, CLIP_WIDTH };
// The curve shapes the way to the key: 0 even, 1 speeds up, 2 slows down, 3 both.
struct Key {
  double time = 0;
  int curve = 0;
  double value = 0, y = 0, z = 0;  // POSITION: value, y; TINT: all three
};
struct Motion {
  bool loop = false, relative = false;
  Handler end = {};
};

// Takes the place of the channel's running animation, whose end is then not reported. The first key holds at once.
void animate(const Name&, Channel, const std::vector<Key>&, const Motion& = {});
void stop(const Name&, Channel);
void play(const Name&, Handler end = {}, const std::string& clip = "");  // a clip or video, from its first frame
void stop(const Name&);                                                  // the clip or video
bool has_clip(const Name&, const std::string& clip);
void restart_particles(const Name&);
void confine_particles(const Name& emitter, const Name& shape);

// ---- Flights of items between places that may hang in different layers

enum class Flight { SCENE_TO_INVENTORY, INVENTORY_TO_POINTER, POINTER_TO_INVENTORY, SCENE_TO_TASK_PANEL };
struct FlightOptions {
  bool show = false;
  double end_scale = 1, faster = 0;
};
void fly(Flight, const Name&, const Name& target, const FlightOptions&, Handler end);
void stop_flight(Flight, const Name&);  // it stays where it is; no end is reported
void pause_flights(bool);

void freeze_level(bool);  // all but the interface stands still

// ---- No chapter uses this

void pause(const Name&, bool);  // the clip or video

}  // namespace scene
