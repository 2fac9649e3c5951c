#pragma once  // What both bots press and drag with. They take the player's road, so nothing is reached that he can't.
#include <string>

#include "platform/scene.h"

namespace bot {

inline constexpr scene::Point MIDDLE = {512, 384};

void ResetHands();  // they forget what they have tried

void BotMouseClick(scene::Point);
void ClickOn(const scene::Name&);        // at its position; not at all when it isn't there
int BotClickLogger(const scene::Name&);  // notes a try on it, and says how many came right before
bool TakesInput(const scene::Name&);     // by its own flag
bool IsBelow(const scene::Name&, const scene::Name& top);

bool BotInvObjShow(const std::string& item);  // true: it is in view, or not in the strip; false: it is on its way

// False without the item or the place, or after `limit` tries in a row. Else `then` follows: after the drop, or at once
// while the item can't be taken yet.
bool BotTryObjUse(const std::string& item, const scene::Name& place, double limit, scene::Handler then = {});
void TryObjDragDrop(const std::string& item, const scene::Name& place, scene::Handler then = {});

// ---- No tool uses this

void BotMouseDragDrop(scene::Point take, scene::Point to);  // whatever flies to the pointer after a press there

}  // namespace bot
