// What the player carries in the tavern. Nothing can be done inside these items.
#include "content/deploy.h"
using namespace content;

namespace {

constexpr Inventory ITEMS = {.level = "tavern", .views = {}};

}  // namespace

Module tavern_inv() { return module_of(ITEMS); }
