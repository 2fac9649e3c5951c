#pragma once  // What the platform does for the developers' panels and bots alone.
#include <functional>
#include <string>

#include "platform/scene.h"

namespace developer {

// ---- A hand that isn't the player's, in view or out of it. What it does has reached the game before the call returns.
void pointer_move(scene::Point);
void pointer_down(scene::Point);
void pointer_up(scene::Point);
void key(int code);                   // a panel key and a developer key, even while a text is typed
scene::Name object_at(scene::Point);  // what a press there would reach; "": nothing
bool drag_is_held();                  // the pointer carries something until its button comes up
void allow_game_drags(bool);          // input::start_drag; the next level allows them again
void set_touch_drag(bool);

// ---- How fast the game's time runs in a window; 1 as usual. It outlasts the level.
double time_scale();
void set_time_scale(double);

// A picture of all that is on view, for the documents. messages::SCREENSHOT_SAVED follows, even if there can be none.
void request_screenshot();
// From now on the debug output goes here instead.
void capture_trace(std::function<void(const std::string& line)>);

// ---- No tool uses this

void pointer_leave(scene::Point);  // out of the window, at that point: it is over nothing until it moves again

}  // namespace developer
