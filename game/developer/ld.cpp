/*
 * Searches, sums and prints tables, which may be lists or maps. The functions that walk a table go
 * through entries(), which turns both kinds into one sequence of key and value, so none of them
 * needs to tell the two apart. Printing calls itself for nested tables, while searching looks just
 * one level down.
 */
#include "developer/ld.h"

#include <algorithm>
#include <cstdlib>

#include "levels/common/mod_common_impl.h"
#include "platform/device.h"

namespace ld {

namespace {

// Holds only a reference to the value, so the table must outlive its entries.
struct Entry {
  Value key;
  const Value& value;
};

bool is_table(const Value& value) { return value.as<Value::List>() || value.as<Value::Map>(); }

std::vector<Entry> entries(const Value& table) {
  std::vector<Entry> all;
  // The key is taken before the entry is added, so the first one gets 1.
  for (const Value& value : table.list()) all.push_back({int(all.size()) + 1, value});
  if (const auto* map = table.as<Value::Map>())
    for (const auto& [key, value] : *map) all.push_back({key, value});
  return all;
}

}  // namespace

std::vector<std::string> StringDivide(const std::string& text) {
  return text.empty() ? std::vector<std::string>() : common_impl::Parser(text);
}

Value TableFind(const Value& table, const Value& sought) {
  const auto matches = [&](const Entry& entry) { return entry.value == sought; };
  Value key = 0;
  // The loop doesn't stop at a match, so a later one wins: seeking 5 in the list {5, {7, 5}} gives
  // 2.
  for (const Entry& entry : entries(table))
    if (is_table(entry.value) ? std::ranges::any_of(entries(entry.value), matches) : matches(entry)) key = entry.key;
  return key;
}

bool TableContains(const Value& table, const Value& sought) { return TableFind(table, sought) != Value(0); }

double TableSum(const Value& table) {
  double sum = 0;
  for (const Entry& entry : entries(table)) sum += entry.value.number(std::atof(entry.value.text().c_str()));
  return sum;
}

std::string TableString(const Value& table, const std::string& indent) {
  std::string text = indent;
  for (const auto& [key, value] : entries(table)) {
    text += "\n\t" + indent + key.written();
    text += is_table(value) ? " :: table" + TableString(value, indent + "\t") : " => " + value.written();
  }
  return text;
}

void LogTrace(const Value::List& values) {
  const bool alone = values.size() == 1;
  std::string text;
  for (const Value& value : values) {
    // A single value is printed bare; several are set apart by "; " or line breaks, yet go out as
    // one trace.
    if (is_table(value))
      text += alone ? TableString(value, "\t") : "\ntable" + TableString(value, "\t") + "\n";
    else
      text += value.written() + (alone ? "" : "; ");
  }
  device::trace(text);
}

}  // namespace ld
