#pragma once  // A small panel for phones and tablets, whose buttons stand in for the developers' keys.
#include "shared/modules.h"

namespace cheater_ios {

Module Init();  // builds it, collapsed; gives the operations that its scene names

}  // namespace cheater_ios
