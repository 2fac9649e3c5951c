#pragma once  // The game's texts in the player's language, and its guide.
#include <optional>
#include <string>

#include "platform/value.h"

namespace texts {

void load(const std::string& path);       // a later table wins
std::string text(const std::string& id);  // a missing one gives its identifier
bool has(const std::string& id);
std::optional<Value> read_guide(const std::string& path);  // {toc {header, chapters}, chapters [{header, pages [..]}]}

}  // namespace texts
