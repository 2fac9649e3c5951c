/*
 * Puts a level's interface together: loads each widget's objects from scene data, hangs them under
 * one root, runs the widget's own setup and places its skin for the width of the view. Init must
 * come before the first widget is added, since it builds the root and ends the subscriptions that
 * the level before has left. What a widget asks Listen for during its setup is filed under its
 * name, so that it can be ended with that widget alone. The rest serves the widgets themselves:
 * parts that come and go, frames of nine pieces, buttons with a focus picture.
 */
#include "shared/interface/widget.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <utility>

#include "platform/device.h"
#include "platform/input.h"
#include "platform/scene.h"
#include "platform/widgets.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/motion.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace interface {

namespace {

constexpr char ROOT[] = "originhub", LAYER[] = "interface", PAUSE[] = "int_pause";
constexpr double FADE_TIME = 0.6, MOUSE_OVER_ANIM_TIME = 0.3;

// Points into the table that Widgets() returns, so that vector must stay as it is while a level
// runs.
PerLevel<std::map<std::string, const Widget*>> added;
// By the widget that made them as it was added; "": all others. They outlive their level until they are ended.
std::map<std::string, std::vector<int>> subscriptions;
std::string being_added;

// Reckons from the fixed numbers of the table and not from where the skin is now, so it can run
// again at each change of layout without drifting. With DIRECTION 1, POSITION 400 and a view 1366
// wide the offset is 171 and x becomes 571; with -1 it becomes 229. An x of 0 counts as not set.
void place(const Widget& widget) {
  const std::string skin = std::string(widget.name) + "_impl";
  const double offset = (device::app_width() - 1024) / 2;
  if (widget.DIRECTION) scene::set(skin, {.x = widget.POSITION + widget.DIRECTION * offset});
  if (widget.x) scene::set(skin, {.x = device::wide_screen() ? widget.x_wide : widget.x});
  if (widget.WideScreenUpdate) widget.WideScreenUpdate();
}

void set_visible(const std::string& object, bool on, bool fade) {
  scene::stop(object, scene::Channel::OPACITY);  // a fade that runs would have the last word
  if (!fade) return scene::set(object, {.opacity = double(on), .visible = on});
  // Visible from the start in both directions, or no fade would be seen; after a fade out the end
  // handler hides it.
  scene::set(object, {.visible = true});
  motion::Fade(object, on, FADE_TIME, [=] { scene::set(object, {.visible = on}); });
}

// obj_play gives spr_play_focus: the part up to the first underscore is replaced.
std::string focus_of(const std::string& button, const std::string& focus) {
  return focus.empty() ? "spr_" + common::GetObjectName(button) + "_focus" : focus;
}

}  // namespace

void Init() {
  // Subscriptions don't end with their level by themselves; without this, receivers of the last
  // one would still be called.
  Destroy();
  scene::create(scene::Kind::NODE, widgets::TOP, {.depth = 665}, ROOT);
}

void Destroy() {
  for (const auto& [widget, its] : std::exchange(subscriptions, {}))
    for (const int s : its) messages::unsubscribe(s);
}

// Called inside a widget's Init it goes under that widget and ends with WidgetRemove; from
// elsewhere it lasts until Destroy.
void Listen(const std::string& message, messages::Receiver receiver) {
  subscriptions[being_added].push_back(messages::subscribe(message, std::move(receiver)));
}

void WidgetAdd(const std::string& name, double depth) {
  const auto widget = std::find_if(Widgets().begin(), Widgets().end(), [&](const Widget& w) { return w.name == name; });
  if (widget == Widgets().end()) return device::warn("no widget " + name);
  scene::load("interface/" + name);
  scene::attach(name, ROOT);
  scene::set(name, {.depth = depth});
  // Entered before Init runs, so that Has is already true for it there.
  added[name] = &*widget;
  being_added = name;
  widget->Init();
  port::FixWidget(name);
  place(*widget);
  // Filed under the widget as well, so being_added may be cleared only after this; otherwise a
  // removed widget would still be placed at each change of layout.
  Listen(messages::LAYOUT_CHANGED, [w = &*widget](const Value&) { place(*w); });
  being_added.clear();
}

// Widgets that hang anywhere below it, found by climbing from each one through its parents, are
// detached first; they keep their entry in `added` and their subscriptions.
void WidgetRemove(const std::string& widget) {
  if (!added->erase(widget)) return;
  // The list is emptied as it is read, or Destroy would end the same subscriptions once more.
  for (const int s : std::exchange(subscriptions[widget], {})) messages::unsubscribe(s);
  for (const auto& [other, row] : *added)  // a button that rides on it is a widget by itself
    for (std::string above = scene::parent(other); !above.empty(); above = scene::parent(above))
      if (above == widget) scene::detach(other);
  scene::remove(widget);
}

// WidgetsAdd(&WidgetRow::menu) adds the rows whose menu depth isn't NONE, each at that depth, in
// the order of the table.
void WidgetsAdd(double WidgetRow::*chapter) {
  for (const WidgetRow& row : WidgetSets())
    if (row.*chapter != WidgetRow::NONE) WidgetAdd(row.widget, row.*chapter);
}

bool Has(const std::string& widget) { return added->contains(widget); }

void WidgetSetInput(const std::string& widget, bool on) { scene::set(widget, {.input = on}); }
void WidgetSetVisible(const std::string& widget, bool on, bool fade) {
  if (Has(widget)) set_visible(widget, on, fade);
}
void InterfaceSetVisible(bool on, bool fade) { set_visible(ROOT, on, fade); }

void InterfaceSetInput(bool on) {  // the pause overlay works all the same
  scene::set(ROOT, {.input = on});
  const auto root = scene::get(ROOT);
  // When input goes off, the overlay moves out of the root and is given the root's scale, which it
  // no longer inherits. Back under the root it needs scale 1, or it would be scaled twice.
  scene::attach(PAUSE, on || !root ? ROOT : LAYER);
  scene::set(PAUSE, {.scale_x = on || !root ? 1 : root->scale_x, .scale_y = on || !root ? 1 : root->scale_y});
}

// Uses positions in the scene, so the two may have different parents; (0, 0) and (3, 4) are 5
// apart.
double GetGlobalVector(const std::string& from, const std::string& to) {
  const scene::Point a = scene::scene_position(from), b = scene::scene_position(to);
  return std::hypot(b.x - a.x, b.y - a.y);
}

// With a wait of 0.5 and 0.3 seconds of motion it starts from `away` at 0.5 and reaches `there` at
// 0.8; only then does input come on and `end` follow.
void PartShow(const std::string& part, const Way& way, scene::Handler end) {
  scene::set(part, {.visible = true, .active = true});
  const double there = way.wait + way.seconds;
  scene::animate(part, way.channel, {{way.wait, 0, way.away}, {there, way.curve_in, way.there}}, {.end = [=] {
                   scene::set(part, {.input = true});
                   if (end) end();
                 }});
}

void PartHide(const std::string& part, const Way& way, scene::Handler end) {
  scene::set(part, {.input = false});
  // Starts from the present value, so a part that is still on its way in doesn't jump.
  const double now = motion::Now(part, way.channel), gone = way.seconds + way.wait;
  // The last key only prolongs the animation: with 0.3 seconds and a wait of 0.5 the part is away
  // at 0.3, but turns inactive and calls `end` at 0.8.
  scene::animate(part, way.channel, {{0, 0, now}, {way.seconds, way.curve_out, way.away}, {gone, 0, way.away}},
                 {.end = [=] {
                   scene::set(part, {.visible = false, .active = false});
                   if (end) end();
                 }});
}

void FrameGridSet(const std::string& name, double width, double height, const Grid& grid) {
  // A frame can't be smaller than its corners and middle: corners of 50 and a middle of 20 make a
  // width of 100 into 120.
  const double w = std::max(width, 2 * grid.corner_w + grid.mid_w),
               h = std::max(height, 2 * grid.corner_h + grid.mid_h);
  const double right = std::floor(w / 2), bottom = std::floor(h / 2);
  // For that 120 the columns stand at -60, -10, 10 and 60: the corners keep their size and only
  // what lies between them stretches.
  const double xs[] = {-right, -right + grid.corner_w, right - grid.corner_w, right};
  const double ys[] = {-bottom, -bottom + grid.corner_h, bottom - grid.corner_h, bottom};
  std::vector<std::pair<int, scene::Point>> vertices;
  // Row by row from the top left: vertex 6 is column 2 of row 1, both counted from 0.
  for (int i = 0; i < 16; ++i) vertices.push_back({i, {xs[i % 4], ys[i / 4]}});
  scene::set_vertices("grd_" + name, vertices);
  scene::set("grd_" + name, {.hit_rect = scene::Rect{-w / 2, -h / 2, w, h}});
  const std::tuple<const char*, double, double> points[] = {
      {"_mid", 0, 0},       {"_top", 0, -1},     {"_bot", 0, 1},      {"_lft", -1, 0},   {"_rgt", 1, 0},
      {"_lft_top", -1, -1}, {"_rgt_top", 1, -1}, {"_lft_bot", -1, 1}, {"_rgt_bot", 1, 1}};
  for (const auto& [point, x, y] : points) scene::set("pnt_" + name + point, {.x = x * w / 2, .y = y * h / 2});
}

// A fixed size wins over all. Otherwise the border is added first, then min applies, then max:
// border 40, min 200 and max 600 turn 100 into 200 and 700 into 600.
scene::Size GetParamsForGrid(const Grid& grid, scene::Size content) {
  const auto fit = [](const Extent& e, double size) {
    if (e.fixed > 0) return e.fixed;
    size = std::max(size + e.border, e.min);
    return e.max > 0 ? std::min(size, e.max) : size;
  };
  return {fit(grid.width, content.width), fit(grid.height, content.height)};
}

void ButtonMouseEnterAnim(const std::string& button, const std::string& focus) {
  input::set_cursor(CURSOR_HAND);
  motion::FadeRest(focus_of(button, focus), 1, MOUSE_OVER_ANIM_TIME, {}, 2);
}

void ButtonMouseLeaveAnim(const std::string& button, const std::string& focus) {
  input::set_cursor(CURSOR_DEFAULT);
  motion::FadeRest(focus_of(button, focus), 0, MOUSE_OVER_ANIM_TIME, {}, 1);
}

// The handlers hold copies of both names, as they run after the arguments are gone.
void BindButton(const std::string& button, std::function<void()> press, const std::string& focus) {
  scene::set(button, {.press = std::move(press),
                      .enter = [=] { ButtonMouseEnterAnim(button, focus); },
                      .leave = [=] { ButtonMouseLeaveAnim(button, focus); }});
}

}  // namespace interface
