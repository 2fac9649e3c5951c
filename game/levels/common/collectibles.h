#pragma once  // What is found besides the story. Its events are called as its save fields: get_collect2_item_7.
#include <string>

#include "shared/this_game.h"

namespace common_impl {

void CollectItemMorphing();                      // the location's rare thing changes its shape as long as it is there
void GetCollectItem(int number);                 // and is taken
void GetCollect2Done(const std::string& event);  // a piece has been taken
bool IsGetCollect2(const std::string& event);    // "": nothing that would be missed
int GetDoneItems(const Collection&);
int MorphGetDoneItems();  // also for the debug output

// ---- No chapter uses these

void MorphItemMorphing();  // as CollectItemMorphing, for those of the third collection
void GetMorphItem(const std::string& event);
bool IsGetMorph(const std::string& event);
bool IsGetCollectibles(const std::string& event);

}  // namespace common_impl
