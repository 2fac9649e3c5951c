#pragma once  // State that lasts as long as the level does.
#include <utility>

inline unsigned levels_started = 0;

// `PerLevel<State> state;` is fresh at its first use in each level, so there is no reset that could be forgotten.
template <class T>
class PerLevel {
 public:
  T& operator*() {
    if (std::exchange(level, levels_started) != levels_started) value = T();
    return value;
  }
  operator T&() { return **this; }
  bool operator==(const T& other) { return **this == other; }
  T* operator->() { return &**this; }
  auto& operator[](const auto& key) { return (**this)[key]; }
  void operator=(T other) { **this = std::move(other); }

 private:
  T value = T();
  unsigned level = 0;
};
