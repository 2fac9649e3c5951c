#pragma once  // Trying something out in a copy of the running game, which the game itself never hears of.
#include <functional>
#include <optional>
#include <string>

namespace players {

// What the function says in a process of its own; nothing when it has crashed or hung.
std::optional<std::string> apart(const std::function<std::string()>&);

}  // namespace players
