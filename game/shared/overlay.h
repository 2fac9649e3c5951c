#pragma once  // What lies over the room. This alone knows: it keeps the presses off, and says when a scene may start.
#include <functional>
#include <string>

namespace overlay {

// In the order in which the back key closes them.
enum Kind { WINDOW, DEPLOY_VIEW, GUIDE, MAP, TELEPORT, PRIZE, DIALOGUE, FILM, STORY_PICTURE };

// ---- What a widget reports. From `Come` until it has gone, its shield <widget>_input takes every press beneath it.

struct Manner {
  std::function<void()> close = {};  // what the back key does to it; without one the key goes past it
  std::string place = "";            // a view of its own in which the player acts: deploy_inv_bag
  bool shield = true;
};
void Come(Kind, const Manner& = {});
// It begins to go. Gives the handler for the end of its way out, which runs `gone` before anything else may start.
[[nodiscard]] std::function<void()> Leave(Kind, std::function<void()> gone = {});
std::string Shield(const std::string& widget);  // a widget that is put out of sight takes it along

// ---- What others ask

bool IsOver(Kind);  // coming, staying or going
bool IsOpen(Kind);  // until it begins to go
bool IsTelling();   // a dialogue, a film or a picture of the story
bool IsChanging();  // the screen switches, or a close-up zooms
bool IsSettled();   // neither, and nothing is on its way out: what the player sees is there to be used
bool IsClear();     // nothing changes, and nothing lies over the screen and its close-ups
bool CloseTop();    // for the back key; false when nothing answers to it

// ---- Scenes that start by themselves

// Whether a screen, a close-up or a deploy view stands still in front of the player, with nothing over it:
// rm_lobby, mg_conversation, zz_wall, deploy_inv_bag. A collection room is a screen of its own, so no location does.
bool MayStart(const std::string& place);
// `ask` is called whenever a place has come to the front, anew or again, until the level ends; in the order of these
// calls.
void OnView(std::function<void()> ask);
void ViewChanged();  // a switch or a zoom has ended

}  // namespace overlay
