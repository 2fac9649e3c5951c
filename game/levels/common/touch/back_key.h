#pragma once  // The back key of a phone.

#include "shared/this_game.h"

namespace common_impl {

// ---- No chapter uses this

void EnableAndroidBackButton(bool);  // until the next start

}  // namespace common_impl
