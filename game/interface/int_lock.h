#pragma once  // Takes all presses while something runs that the player must not disturb.
#include <string>

namespace int_lock {

void Init();
void Show(const std::string& name);  // "": one switch for all; a name: a lock of its own
void Hide(const std::string& name);
bool IsLocked();
bool IsLockedByName();

}  // namespace int_lock
