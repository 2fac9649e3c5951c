#pragma once  // The pointer, its pictures, and the touch gestures.
#include "platform/scene.h"

namespace input {

// The system's own cursors, which the player may have in place of the pictures.
enum class SystemCursor { NONE, ARROW, HAND, QUESTION, FOUR_WAYS, UP };

scene::Point pointer();    // in scene coordinates
scene::Name pointed_at();  // what a press would reach now, beneath what is just let go; "": nothing
// As if the player had picked it up. In answer to a press it ends with the button, else with the next press.
void start_drag(const scene::Name&);
void empty_hand();                                              // as if the player had let go
int register_cursor(const std::string& picture, SystemCursor);  // its number, from 0 at every level start
void set_cursor(int number);

// While both are on, two fingers enlarge and move the level under the widgets. Off brings the whole view back.
void set_multitouch(bool);
void set_pinch_zoom(bool);
void reset_pinch_zoom();  // so does this, and the player may zoom again

}  // namespace input
