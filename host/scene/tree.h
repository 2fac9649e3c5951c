#pragma once  // The scene tree as the platform sees it: the clock moves it, the pointer searches it, a window draws it.
#include <array>
#include <memory>
#include <string>
#include <unordered_map>
#include <vector>

#include "platform/scene.h"

namespace host {

// How a text is set.
struct TextStyle {
  std::vector<Value> parameters;
  std::string raw;  // in place of a looked-up text
  std::string font;
  double size = 24, max_width = 0, line_spacing = 1;
  double outline = 0;  // a dark edge around the letters
  scene::Colour colour;
  std::string align = "center";  // left, center, right
};

struct Subtitle {  // seconds into a video, and a text's identifier
  double from = 0, to = 0;
  std::string text;
};

// What a copy of an object has too.
struct Traits : scene::Properties {
  scene::Size size;       // of the drawing, where no file says otherwise
  bool hit = false;       // takes presses within its drawn bounds, even without a hit rectangle
  bool round = false;     // only within the ellipse that fits into that area
  bool hands_on = false;  // hears of a press, which then goes on to what lies below; the pointer is never over it
  scene::Rect takes;      // where things may be dropped on it, if that is more than where it takes presses
  scene::Rect reserved;   // an area of the screen that a widget keeps for itself: docs/areas.md
  std::unordered_map<std::string, double> clips;  // seconds by name; a video's is ""
  std::vector<Subtitle> subtitles;                // of a video, one after the other
  std::string icon;                               // what a window draws while there is no picture: an emoji, or a few
  std::string drawing;                            // or a drawing: "people/jessica"
  std::string shows;                              // or a place: "rm_lobby 390 330 300"
  std::string look;                               // how it draws it: "room:plum", "panel", "heap" ...
  TextStyle style;
  std::array<scene::Point, 16> vertices = {};  // of a grid: four rows of four
  std::string shape;                           // the object in whose outline an emitter's particles stay

  scene::Handler press, release, enter, leave, drag_start, drag, drop, submit, end;
};

class Course;  // what is under way on an object; see course.h

struct Object : Traits {
  std::string name;
  Object* parent = nullptr;
  std::vector<Object*> children;  // in the order in which they were attached
  std::string file;               // the scene file that it came from
  bool awake = true;              // active all the way up
  std::vector<std::unique_ptr<Course>> courses;
  bool suggested = false;  // a field's content, which the first key replaces

  Object();
  ~Object();
};

// What stands above all that is drawn. "level" is frozen by itself; "interface" lies over it, "flights" over both. The
// widgets hang in "originhub", which fills "interface" but for what stays when they are switched off.
inline constexpr char ROOT[] = "root", LEVEL[] = "level", INTERFACE[] = "originhub", FLIGHTS[] = "flights";

void new_scene();                         // nothing but these; no end of the old scene is ever reported
Object* find(const std::string& name);    // nullptr when there is none
Object* expect(const std::string& name);  // the same; a warning when there has never been one in this scene
std::unique_ptr<Object> new_object(scene::Kind, const std::string& name);  // that is no part of the scene
Object& add(scene::Kind, const std::string& name);                         // as scene::create, in place of an older one
void wake(Object&);                 // or put to sleep, after its own activity or its parent has changed
double shown_for(const Object&);    // seconds into its clip, video or burst of particles
double clip_length(const Object&);  // of the clip or video that it shows

// How an object's points reach the scene: x' = a x + c y + e, y' = b x + d y + f.
struct Transform {
  double a = 1, b = 0, c = 0, d = 1, e = 0, f = 0;
  scene::Point operator()(scene::Point) const;
  Transform operator*(const Transform& inner) const;
  Transform inverse() const;
};
Transform moved(double x, double y);
Transform scaled(double x, double y);
Transform turned(double angle);
Transform local_transform(const Object&);
Transform scene_transform(const Object&);  // through all its parents
scene::Rect bounds(const Object&);         // what it draws, in its own terms
scene::Rect hit_area(const Object&);       // where it is touched, in its own terms
bool hits(const Object&, scene::Point);    // whether a point in its own terms touches it
bool contains(const scene::Rect&, scene::Point);
void resize(Object&, scene::Size);  // lays a grid out anew
bool given(const scene::Rect&);     // a clip rectangle may be 0 wide and yet hide all

// The children in the order in which they are drawn: by depth, then as attached. Those with a negative depth come
// before their parent's own picture.
std::vector<Object*> drawing_order(const Object&);

}  // namespace host
