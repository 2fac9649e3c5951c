#include "content/deploy.h"
using namespace content;

constexpr Inventory LEVEL3 = {.level = "level3", .views = {}};

Module level3_inv() { return module_of(LEVEL3); }
