/*
 * Turns JSON text into Values and back. Reading lets the library build its tree first, refuses
 * text that is broken or too deeply nested, and only then copies the tree; writing goes straight
 * from the Value to the text, one space of indentation for each level.
 */
#include "host/store/json.h"

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <nlohmann/json.hpp>

namespace host {

namespace {

using nlohmann::json;

constexpr int DEEPEST = 64;

// Calls itself for each level, which is bounded because read_json() has already refused deep
// trees. Every number becomes a double, and null becomes an absent Value.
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

// A save is written in the middle of play, so no second tree is built for it; the library spells what isn't plain.
void append(std::string& out, const std::string& text) {
  // Bytes beyond ASCII fail this test whether char is signed or not, and go to the library, which
  // replaces broken UTF-8 instead of throwing.
  const auto plain = [](char c) { return c >= ' ' && c <= '~' && c != '"' && c != '\\'; };
  if (std::all_of(text.begin(), text.end(), plain))
    out.append(1, '"').append(text).append(1, '"');
  else
    out += json(text).dump(-1, ' ', false, json::error_handler_t::replace);
}

void append(std::string& out, const Value& value, size_t depth) {
  const auto append_all = [&](char open, const auto& entries, char close, const auto& append_entry) {
    out += open;
    for (const auto& entry : entries) {
      // An entry never ends in an opening bracket, so finding one at the end means that this is
      // the first and needs no comma.
      out.append(out.back() == open ? "\n" : ",\n").append(depth + 1, ' ');
      append_entry(entry);
    }
    if (!entries.empty()) out.append(1, '\n').append(depth, ' ');
    out += close;
  };
  // Whole numbers below 1e15 fit the integer exactly and are written without a fraction, 3.0 as 3.
  // NaN and infinity fail that test, and the library writes them as null.
  if (const bool* b = value.as<bool>())
    out += *b ? "true" : "false";
  else if (const std::string* text = value.as<std::string>())
    append(out, *text);
  else if (const double* n = value.as<double>())
    out += std::abs(*n) < 1e15 && *n == std::floor(*n) ? std::to_string(std::int64_t(*n)) : json(*n).dump();
  else if (const Value::List* list = value.as<Value::List>())
    append_all('[', *list, ']', [&](const Value& entry) { append(out, entry, depth + 1); });
  else if (const Value::Map* map = value.as<Value::Map>())
    append_all('{', *map, '}', [&](const auto& entry) {
      append(out, entry.first);
      append(out += ": ", entry.second, depth + 1);
    });
  else
    out += "null";
}

}  // namespace

std::optional<Value> read_json(const std::string& text) {
  bool too_deep = false;
  // Refusing an entry only drops it and parsing goes on, so the flag has to remember that
  // something is lacking.
  const auto within = [&](int depth, json::parse_event_t, json&) { return !(too_deep |= depth > DEEPEST); };
  const json j = json::parse(text, within, false);
  if (too_deep || j.is_discarded()) return {};
  return from_json(j);
}

std::string write_json(const Value& value) {
  std::string text;
  append(text, value, 0);
  return text;
}

}  // namespace host
