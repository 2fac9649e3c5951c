#include "host/store/json.h"

#include <cmath>
#include <nlohmann/json.hpp>

namespace host {

namespace {

using nlohmann::json;

constexpr int DEEPEST = 64;

Value from_json(const json& j) {
  switch (j.type()) {
    case json::value_t::boolean: return j.get<bool>();
    case json::value_t::number_integer:
    case json::value_t::number_unsigned:
    case json::value_t::number_float: return j.get<double>();
    case json::value_t::string: return j.get<std::string>();
    case json::value_t::array: {
      Value::List list;
      for (const json& entry : j) list.push_back(from_json(entry));
      return list;
    }
    case json::value_t::object: {
      Value::Map map;
      for (const auto& [key, entry] : j.items()) map.emplace(key, from_json(entry));
      return map;
    }
    default: return {};
  }
}

json to_json(const Value& value) {
  if (const bool* b = value.as<bool>()) return *b;
  if (const std::string* text = value.as<std::string>()) return *text;
  if (const double* n = value.as<double>()) {
    if (std::abs(*n) < 1e15 && *n == std::floor(*n)) return std::int64_t(*n);
    return *n;
  }
  if (const Value::List* list = value.as<Value::List>()) {
    json array = json::array();
    for (const Value& entry : *list) array.push_back(to_json(entry));
    return array;
  }
  if (const Value::Map* map = value.as<Value::Map>()) {
    json object = json::object();
    for (const auto& [key, entry] : *map) object.emplace(key, to_json(entry));
    return object;
  }
  return nullptr;
}

}  // namespace

std::optional<Value> read_json(const std::string& text) {
  bool too_deep = false;
  const auto within = [&](int depth, json::parse_event_t, json&) { return !(too_deep |= depth > DEEPEST); };
  const json j = json::parse(text, within, false);
  if (too_deep || j.is_discarded()) return {};
  return from_json(j);
}

std::string write_json(const Value& value) {
  return to_json(value).dump(1, ' ', false, json::error_handler_t::replace);
}

}  // namespace host
