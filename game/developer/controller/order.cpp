/*
 * Builds a story order by walking back from each opening of a location through what it needs. The
 * rows are cut into stretches that end at such openings, and each stretch is walked depth first,
 * so needs are listed before what depends on them. All stretches add to one list, which takes no
 * element twice. Rows that no opening leads back to are left out.
 */
#include "developer/controller/order.h"

#include <algorithm>
#include <cctype>
#include <map>

namespace botcontroller {

using std::string;

namespace {

using Names = std::vector<string>;

bool opens_location(const game::ProgressRow& row) {
  return row.element.starts_with("opn_") && !row.element.starts_with("opn_mg") && !row.element.starts_with("opn_ho");
}

// Clicks come first, then uses, then what is taken.
bool comes_after(const string& a, const string& b) {
  // True if a has to stand behind b. Kinds not named here are left unordered, so this is no full
  // ordering fit for std::sort.
  const bool taken = a.starts_with("get") || a.starts_with("win_ho") || IsMiniHoWin(a);
  return (a.starts_with("use") && b.starts_with("clk")) || (taken && (b.starts_with("use") || b.starts_with("clk")));
}

// Each element is taken out of the stretch as it is met: a second walk from it would add nothing.
void walk(const string& element, std::map<string, Names>& stretch, Names& order) {
  // Taking the entry out also ends circular needs. A need from outside the stretch returns at
  // once, yet the caller still lists it.
  auto met = stretch.extract(element);
  if (!met) return;
  Names& needs = met.mapped();
  // Each pair is compared once: get, use, clk becomes use, get, clk, then clk, get, use, and at
  // last clk, use, get.
  for (size_t i = 0; i < needs.size(); ++i)
    for (size_t j = i + 1; j < needs.size(); ++j)
      if (comes_after(needs[i], needs[j])) std::swap(needs[i], needs[j]);
  for (const string& need : needs) {
    walk(need, stretch, order);
    if (!std::count(order.begin(), order.end(), need)) order.push_back(need);
  }
}

}  // namespace

bool IsMiniHoWin(const string& element) {
  if (!element.starts_with("win_") || !element.ends_with("ho")) return false;
  // win_box2ho has 10 letters, so 4 are taken from the fifth on: "box2", then "box" without its
  // digit. win_ho leaves nothing and is refused.
  string name = element.substr(4, element.size() - 6);
  if (!name.empty() && std::isdigit(static_cast<unsigned char>(name.back()))) name.pop_back();
  return !name.empty() && std::all_of(name.begin(), name.end(), [](unsigned char c) { return std::isalpha(c); });
}

Names BotGetAlternateProgressNames(const std::vector<game::ProgressRow>& rows) {
  const auto end = std::find_if(rows.begin(), rows.end(), [](const game::ProgressRow& row) {
    return row.element.find("get_collect_") != string::npos;
  });
  Names order;
  for (auto first = rows.begin(); first != end;) {  // a stretch reaches from one opening to the next
    auto last = std::find_if(first, end, opens_location);
    if (last != end) last = std::find_if(last + 1, end, opens_location);
    if (last == end) --last;
    std::map<string, Names> stretch;
    for (auto row = first; row <= last; ++row) stretch[row->element] = row->needs;
    walk(last->element, stretch, order);
    // The closing opening heads the next stretch, since walk lists only its needs and not the
    // opening itself. The search from last + 1 keeps the loop moving.
    first = last + 1 == end ? end : last;
  }
  return order;
}

}  // namespace botcontroller
