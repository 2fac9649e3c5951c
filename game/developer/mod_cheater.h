#pragma once  // The developers' tools: docs/developer.md.
#include "shared/modules.h"

namespace cheater {

void Load();  // the panels that the settings ask for

// Each builds itself anew, and gives its operations.
Module usual_kit();
Module alternative_kit();

}  // namespace cheater
