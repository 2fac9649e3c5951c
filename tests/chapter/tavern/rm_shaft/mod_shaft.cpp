// The shaft below the taproom: a bell, and nobody who comes.
#include "content/location.h"
using namespace content;

constexpr Location SHAFT = {.level = "tavern", .view = {"shaft", {{"clk_bell", {}, {{remark, "bbt_shaft_bell"}}}}}};

Module rm_shaft() { return module_of(SHAFT); }
