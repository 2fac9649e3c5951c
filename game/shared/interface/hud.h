// The buttons and panels around the view step back for many reasons, and return when the last one is gone.
#pragma once

namespace hud {

// What a widget belongs to; its line in the table of widgets says.
enum Part : unsigned {
  BUTTONS = 1,  // always around the view
  PANELS = 2,   // come and go with what is done in a room
  STRIP = 4,    // of items
  CLOCKS = 8,   // count the player's time
  SKIP = 16,    // of a puzzle
};

enum Reason {
  OWN_SCREEN,      // a collection room or the credits have the view to themselves
  SCENE,           // so has a dialogue or a scene of the story
  OPENING,         // a chapter begins in the dark
  ENDING,          // and the story ends in it
  SEARCH,          // a hidden-object scene's panel stands in the strip's place
  PANEL_IN_FRONT,  // or before it
  TELLING,         // nothing is taken from the strip while the story is told
  OPTIONS,         // the game is held
  REPLAY,          // is played without items, and nothing is skipped
};

void StepBack(Reason, bool on);

// All but the interface stands still while one of them holds it.
enum Holder { OPTIONS_WINDOW, PAUSE, REVIEW };
void HoldLevel(Holder, bool on);

}  // namespace hud
