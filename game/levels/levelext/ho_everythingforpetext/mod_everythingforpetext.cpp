// The salesman's stock: everything for pets.
#include "content/hidden.h"
using namespace content;

// clang-format off
constexpr HoScene PET_GOODS = {
  .level = "levelext", .location = "betweenworldsext", .name = "everythingforpetext",
  .reward = "amulethorseshoeext",
  .tasks = {
    {"feather"}, {"heart"}, {"dog"}, {"scissors"}, {"zayka"}, {"pin"},
    {"needle"}, {"sign"}, {"paw"}, {"duck"}, {"horseshoe"}, {"origami"}},
  .won = {{gone, "spr_betweenworldsext_ho_items"}}};
// clang-format on

Module ho_everythingforpetext() { return module_of(PET_GOODS); }
