#pragma once  // The saves as they lie on the disk.
#include "platform/value.h"

namespace host {

Value stored();  // the current profile's save table as its file has it; absent where there is none

}  // namespace host
