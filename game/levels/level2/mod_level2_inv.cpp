#include "content/deploy.h"
using namespace content;

constexpr Inventory LEVEL2 = {.level = "level2", .views = {}};

Module level2_inv() { return module_of(LEVEL2); }
