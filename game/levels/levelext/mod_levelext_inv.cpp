// The seven things of the bonus chapter that open.
#include "content/deploy.h"
using namespace content;

namespace {

constexpr Inventory LEVELEXT = {.level = "levelext", .views = {}};

}  // namespace

Module levelext_inv() { return module_of(LEVELEXT); }
