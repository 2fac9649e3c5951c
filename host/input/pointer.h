#pragma once  // The one road from the player's hand to the objects, whether a mouse, a finger or a story moves it.
#include <string>
#include <vector>

#include "host/scene/tree.h"

namespace host {

void pointer_move(scene::Point);  // scene coordinates, in all three
void pointer_down(scene::Point);
void pointer_up(scene::Point);
void key_down(int code, bool alt = false);  // platform/keys.h
void type_text(const std::string& utf8);    // into the text field on view

bool on_view(scene::Point);                        // and not beside the picture, where nothing is reached
Object* on_top(scene::Point);                      // what a press there would reach; nullptr: nothing
std::vector<std::string> passed_by(scene::Point);  // those above it that would hear of the press and hand it on
bool takes_input(const Object&);                   // visible, active and with input on, all the way up
bool button_held();
Object* dragged();  // what the pointer carries

// ---- For the developers' hand
void reach_out_of_view(bool);  // where nothing is reached otherwise
void leave_view(scene::Point);
bool drag_is_held();          // it ends with the button
void allow_game_drags(bool);  // input::start_drag; a new scene allows them again

// What the tree tells the pointer.
void placed(Object&);        // the game has put it somewhere: a drag won't send it home
void let_go(const Object&);  // it is off the tree, with all below it
void forget(const Object&);  // it is being removed
void show_cursor();          // the game's, or the system's in its place
void forget_all();           // a new scene; the cursors are gone too

}  // namespace host
