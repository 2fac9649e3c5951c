/*
 * Keeps the modules of the running level by name and runs their operations and answers for callers
 * that hold only strings. A handler text is split into module, operation and arguments, and each
 * run of an operation goes through `find`, which treats a missing module, a missing operation and
 * an empty one alike. The table is per level, so modules have to be loaded again after a new level
 * starts.
 */
#include "shared/modules.h"

#include <sstream>

#include "platform/device.h"
#include "shared/per_level.h"

Operation& Module::operator[](const std::string& operation) {
  // The lookup below inserts an empty operation, so the warning comes once per name, and `find`
  // still counts that entry as missing.
  if (sealed && !operations.contains(operation)) device::warn(name + ": no operation " + operation);
  return operations[operation];
}

namespace modules {

namespace {
PerLevel<std::map<std::string, Module>> loaded;

const Operation* find(const std::string& module, const std::string& operation) {
  const auto m = loaded->find(module);
  if (m == loaded->end()) return nullptr;
  const auto o = m->second.operations.find(operation);
  return o == m->second.operations.end() || !o->second ? nullptr : &o->second;
}
}  // namespace

void Load(Module module) {
  const std::string name = module.name;
  loaded[name] = std::move(module);
}

void Drop(const std::string& module, const std::string& operation) {
  // Without this check `operator[]` would create an empty module, and `IsLoaded` would then say
  // true.
  if (IsLoaded(module)) loaded[module].operations.erase(operation);
}

bool IsLoaded(const std::string& module) { return loaded->contains(module); }

bool Has(const std::string& module, const std::string& operation) { return find(module, operation); }

bool Call(const std::string& module, const std::string& operation, const Arguments& arguments) {
  const Operation* found = find(module, operation);
  if (!found) return false;
  const Operation running = *found;
  return running(arguments);
}

std::string Ask(const std::string& module, const std::string& question) {
  const auto m = loaded->find(module);
  return m != loaded->end() && m->second.answers.contains(question) ? m->second.answers.at(question)() : "";
}

bool CallAnywhere(const std::string& operation) {
  // The first module in order of name wins, and its answer is final even when it is false.
  for (const auto& [name, module] : *loaded)
    if (Has(name, operation)) return Call(name, operation);
  device::warn("no module has " + operation);
  return false;
}

bool Call(const std::string& handler) {
  std::istringstream words(handler);
  std::string target;
  words >> target;
  Arguments arguments;
  for (std::string word; words >> word;) arguments.push_back(word);
  // "a.B x y" gives module a, operation B and the arguments x and y. Only the first dot splits;
  // without one the operation is "", and the whole word is the module.
  const size_t dot = target.find('.');
  const std::string module = target.substr(0, dot), operation = dot == target.npos ? "" : target.substr(dot + 1);
  if (!Has(module, operation)) device::warn("no operation " + target);
  return Call(module, operation, arguments);
}

}  // namespace modules
