/*
 * Gathers plain declarations for tutorial pages, map rooms, collectibles and the effect on found
 * objects, next to the dialogue and the general rules.
 */
#pragma once
#include "levels/common/dialogue.h"
#include "levels/common/mod_common_impl.h"
namespace common_impl {
void TutorialShow(const std::string& page);
void VisitMapRoom(const std::string& place);
void LockMapRoom(const std::string& place, bool on);
void GetCollectItem(int number);
void CollectItemMorphing();
void GetCollect2Done(const std::string& event);
bool IsGetCollect2(const std::string& event);
void PlayEffectHO(const std::string& object, std::function<void()> end);
}
