#pragma once  // What can be done inside the items of a chapter's inventory.
#include "content/place.h"

namespace content {

struct Inventory {  // <level>_inv
  Names level;
  List<Place> views;  // deploy_inv_<item>; the item leaves once all has been taken out of it
};
Module module_of(const Inventory&);

}  // namespace content
