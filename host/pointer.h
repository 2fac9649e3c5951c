#pragma once  // The one road from the player's hand to the objects, whether a mouse, a finger or a story moves it.
#include <string>

#include "host/tree.h"

namespace host {

void pointer_move(scene::Point);                         // scene coordinates, in all three
void pointer_down(scene::Point);
void pointer_up(scene::Point);
void key_down(int code);                                 // virtual-key codes: F1 is 112, Escape 27, Enter 13, Backspace 8
void type_text(const std::string& utf8);                 // into the text field on view

Object* on_top(scene::Point);                            // what a press there would reach; nullptr: nothing
bool takes_input(const Object&);                         // visible, active and with input on, all the way up
Object* dragged();                                       // what the pointer carries

}
