/*
 * Keeps press blockers under int_lock: a standing one for the empty name and a copy of it for each
 * other name, so that different holders do not release each other. Locks of one name are not
 * counted: a single Hide ends them.
 */
#include "interface/int_lock.h"

#include "platform/scene.h"

namespace int_lock {

namespace {
constexpr char BLOCKER[] = "obj_int_lock";
}

void Init() {}

void Show(const std::string& name) {
  const std::string lock = name.empty() ? BLOCKER : BLOCKER + ("_" + name);
  if (!name.empty() && !scene::exists(lock)) scene::copy_object(BLOCKER, lock, "int_lock");
  scene::set(lock, {.input = true});
}

void Hide(const std::string& name) {
  if (name.empty())
    scene::set(BLOCKER, {.input = false});
  else
    scene::remove(BLOCKER + ("_" + name));
}

// The standing blocker is always one child, so a second means a named lock.
bool IsLockedByName() { return scene::children("int_lock").size() > 1; }

bool IsLocked() {
  for (const auto& lock : scene::children("int_lock"))
    if (scene::get(lock)->input) return true;
  return false;
}

}  // namespace int_lock
