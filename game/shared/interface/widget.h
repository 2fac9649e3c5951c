#pragma once  // The frame that all widgets share: HUD buttons, panels, dialogs and whatever lies over the rooms.
//
// A widget is an object int_<w> under the interface root, with its skin int_<w>_impl below it; both come from one scene
// file. Its rules stand in shared/interface/int_<w>.cpp, its look and motion in interface/int_<w>_impl.cpp, and its
// line in the table of interface/widgets.cpp.
#include <functional>
#include <string>
#include <vector>

#include "platform/messages.h"
#include "platform/scene.h"

namespace interface {

struct Widget {
  const char* name;                      // int_popup
  void (*Init)();                        // a fresh state, its presses, its messages
  double DIRECTION = 0, POSITION = 0;    // 1: keeps to the right edge, -1: to the left, from x on
  void (*WideScreenUpdate)() = nullptr;  // what else moves when the view widens
  double x = 0, x_wide = 0;              // in place of both: in the usual and in the wide view
  unsigned hud = 0;                      // the hud::Part flags of all that it belongs to
};
const std::vector<Widget>& Widgets();  // all that this game has

struct WidgetRow {                    // of the table in game/interface/widget_sets.cpp
  static constexpr double NONE = -1;  // a kind of chapter does without it
  const char* widget;
  double story, expedition, replay, secretroom, menu;  // its depth in each kind of chapter
};
void WidgetsAdd(double WidgetRow::*chapter);                  // all that this kind has
void WidgetAdd(const std::string& widget, double depth);      // one besides
bool Has(const std::string& widget);                          // the running chapter has it
void Listen(const std::string& message, messages::Receiver);  // until the level ends

void WidgetSetInput(const std::string& widget, bool);

// ---- Parts that come and go: they take input only while they stand still

struct Way {
  scene::Channel channel;
  double away, there, seconds;
  int curve_in = 3, curve_out = 3;
  double wait = 0;  // before it comes, and once it has gone
};
inline constexpr Way FADE = {scene::Channel::OPACITY, 0, 1, 0.3};
void PartShow(const std::string& part, const Way& = FADE, scene::Handler end = {});
void PartHide(const std::string& part, const Way& = FADE, scene::Handler end = {});

// ---- Frames of nine pieces: grd_<name> with the points pnt_<name>_top, _rgt_top and so on at its edges

struct Extent {
  double border = 0, fixed = 0, min = 0, max = 0;  // around the content; 0: none is set
};
struct Grid {
  double corner_w, corner_h, mid_w, mid_h;
  Extent width = {}, height = {};
};
void FrameGridSet(const std::string& name, double width, double height, const Grid&);
scene::Size GetParamsForGrid(const Grid&, scene::Size content);  // how large its frame is

// ---- Buttons

void ButtonMouseEnterAnim(const std::string& button, const std::string& focus = "");  // "": spr_<name>_focus
void ButtonMouseLeaveAnim(const std::string& button, const std::string& focus = "");
void BindButton(const std::string& button, std::function<void()> press, const std::string& focus = "");

// ---- No chapter uses these

void WidgetRemove(const std::string& widget);  // with all that it listens to
void WidgetSetVisible(const std::string& widget, bool, bool fade = false);
void InterfaceSetVisible(bool, bool fade = false);
void InterfaceSetInput(bool);
double GetGlobalVector(const std::string& from, const std::string& to);  // how far apart they are in the scene

}  // namespace interface
