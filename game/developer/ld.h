#pragma once  // Small helpers for whoever writes a cheat or a bot's handler. A table is a Value's list or map.
#include <string>
#include <vector>

#include "platform/value.h"

namespace ld {

std::vector<std::string> StringDivide(const std::string&);  // at each "_"; empty pieces count

std::string TableString(const Value& table, const std::string& indent = "");  // a line for each entry

void LogTrace(const Value::List& values);  // to the debug output, whatever the log's level

// ---- No tool uses these

// Among the entries, and among theirs, but no deeper. A list's keys count from 1.
bool TableContains(const Value& table, const Value& sought);
Value TableFind(const Value& table, const Value& sought);  // the key of the last entry that is or holds it; 0: none
double TableSum(const Value& table);                       // of its numbers, and of texts that are numbers

}  // namespace ld
