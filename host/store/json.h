#pragma once  // How profiles and settings are written.
#include <optional>
#include <string>

#include "platform/value.h"

namespace host {

std::optional<Value> read_json(const std::string&);  // nothing when it isn't whole, or nested beyond all reason
std::string write_json(const Value&);

}  // namespace host
