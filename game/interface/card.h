#pragma once  // A window that grows out of the middle of the view, and that a press anywhere puts away.
#include "platform/scene.h"
#include "shared/this_game.h"

namespace card {

struct Card {
  const char *body, *holder;  // what grows, and what fades with it
};
void Show(const Card&, scene::Handler end);
void Hide(const Card&, scene::Handler end);
void BindArea(const scene::Name&, const scene::Handler& press, Cursor);

}  // namespace card
