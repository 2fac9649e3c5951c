/*
 * Reads and writes a Value without failing on its type. The readers try the types they can convert
 * and otherwise fall back on the caller's default or a shared empty value; the writing overloads
 * first turn the value into a map or list.
 */
#include "platform/value.h"

#include <cstdio>

namespace {
// The const readers return references, so a miss needs an object that outlives the call;
// value["a"]["b"] walks on through this one when "a" is absent.
const Value NOTHING;
const Value::List EMPTY;
}  // namespace

double Value::number(double otherwise) const {
  if (const double* n = as<double>()) return *n;
  if (const bool* b = as<bool>()) return *b;
  return otherwise;
}

int Value::integer(int otherwise) const {
  const double n = number(otherwise);
  // A double outside int's range can't be converted, so 3e9 gives `otherwise`, as does NaN, which
  // fails both comparisons. Fractions are cut towards zero: 2.9 gives 2.
  return n > -2e9 && n < 2e9 ? int(n) : otherwise;
}

bool Value::truth(bool otherwise) const {
  if (const bool* b = as<bool>()) return *b;
  if (const double* n = as<double>()) return *n != 0;
  return otherwise;
}

std::string Value::text(const std::string& otherwise) const {
  const std::string* t = as<std::string>();
  return t ? *t : otherwise;
}

std::string Value::written() const {
  if (const bool* b = as<bool>()) return *b ? "true" : "false";
  const double* n = as<double>();
  if (!n) return text();
  char digits[32];
  // Ten significant digits hide rounding noise: 3.0 reads "3", 0.1 + 0.2 reads "0.3".
  std::snprintf(digits, sizeof digits, "%.10g", *n);
  return digits;
}

const Value& Value::operator[](std::string_view key) const {
  const Map* map = as<Map>();
  if (!map) return NOTHING;
  const auto entry = map->find(key);
  return entry == map->end() ? NOTHING : entry->second;
}

Value& Value::operator[](std::string_view key) {
  if (!as<Map>()) data = Map{};
  Map& map = *as<Map>();
  const auto entry = map.find(key);
  return entry == map.end() ? map.emplace(key, Value()).first->second : entry->second;
}

const Value::List& Value::list() const {
  const List* l = as<List>();
  return l ? *l : EMPTY;
}

Value::List& Value::list() {
  // A number or text held until now is dropped here.
  if (!as<List>()) data = List{};
  return *as<List>();
}
