#pragma once  // What is reached by name alone: a screen's moments, the handlers that scene data and saves speak of.
#include <functional>
#include <map>
#include <string>
#include <type_traits>
#include <vector>

class Arguments : public std::vector<std::string> {
 public:
  using std::vector<std::string>::vector;
  std::string operator()(size_t i, const std::string& otherwise = "") const { return i < size() ? at(i) : otherwise; }
};

// An operation of a module. It may take arguments, and says whether it acted; one that says nothing always did.
class Operation {
 public:
  Operation() = default;
  template <class F>
  requires(!std::is_same_v<std::remove_cvref_t<F>, Operation>) Operation(F f) {
    call = [f = std::move(f)](const Arguments& arguments) mutable -> bool {
      const auto run = [&]() -> decltype(auto) {
        if constexpr (std::is_invocable_v<F&, const Arguments&>)
          return f(arguments);
        else
          return f();
      };
      if constexpr (std::is_void_v<decltype(run())>)
        return run(), true;
      else
        return bool(run());
    };
  }
  bool operator()(const Arguments& arguments = {}) const { return call && call(arguments); }
  void then(std::function<void()> more) {  // what follows it from now on
    call = [first = *this, more = std::move(more)](const Arguments& arguments) {
      const bool acted = first(arguments);
      more();
      return acted;
    };
  }
  explicit operator bool() const { return bool(call); }

 private:
  std::function<bool(const Arguments&)> call;
};

struct Module {
  std::string name;
  std::map<std::string, Operation> operations = {};
  std::map<std::string, std::function<std::string()>> answers = {};  // operations that give a text
  bool sealed = false;  // it has all its operations but those that `add` gives it: any other name is a slip

  Operation& operator[](const std::string& operation);
  void add(const std::string& operation, Operation what) { operations[operation] = std::move(what); }
};

namespace modules {

void Load(Module);                                                   // in place of an earlier one of its name
void Drop(const std::string& module, const std::string& operation);  // until it is loaded anew
bool IsLoaded(const std::string& module);
bool Has(const std::string& module, const std::string& operation);
// Does nothing and says false when there is no such operation. Runs a copy: the call may load the module anew.
bool Call(const std::string& module, const std::string& operation, const Arguments& = {});
bool Call(const std::string& handler);                                    // "module.Operation argument ..."
std::string Ask(const std::string& module, const std::string& question);  // "" when it has no answer
bool CallAnywhere(const std::string& operation);                          // an element's, whichever module has it

}  // namespace modules
