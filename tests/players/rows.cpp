#include "tests/players/rows.h"

#include <algorithm>
#include <cctype>
#include <map>

#include "game.h"
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "shared/chapter.h"

namespace players {

namespace {

constexpr const char* HANDED_BACK[] = {"inv_ancientbook"};  // after their use

// Of an item that a scene or a puzzle gives, the rows only tell that it is there once its use is due.
struct Life {
  bool taken_by_hand = false, taken = false;
  bool has_use = false, still_wanted = false, needed_in_hand = false, due = false;
};

// get_symbol24 is a part of inv_symbol44.
std::string item_taken_by(std::string element) {
  const size_t last = element.find_last_of("0123456789");
  if (last != element.npos && std::isdigit(element[last - 1])) element[last - 1] = element[last];
  return "inv_" + element.substr(4);
}

std::map<std::string, Life> lives() {
  std::map<std::string, Life> items;
  for (const game::ProgressRow& row : game::chapter.progress_names_room) {
    const bool done = cmn::IsEventDone(row.element);
    if (row.element.starts_with("get_")) {
      Life& life = items[item_taken_by(row.element)];
      life.taken_by_hand = true;
      life.taken |= done;
    }
    const auto step = common_impl::hint->find(row.element);
    if (step == common_impl::hint->end()) continue;
    const auto wants = [&](const std::string& item, bool under_way) {
      Life& life = items[item];
      life.has_use = true;
      life.still_wanted |= !done;
      life.needed_in_hand |= !done && !under_way;
      life.due |= !done && !row.needs.empty() && std::all_of(row.needs.begin(), row.needs.end(), cmn::IsEventDone);
    };
    // A use that is under way has taken its item and its place.
    if (row.element.starts_with("use_")) wants(step->second.inv_obj, !scene::exists(step->second.use_place));
    if (step->second.zz_gate.starts_with("inv_")) wants(step->second.zz_gate, false);  // it is done inside that one
  }
  for (const char* item : HANDED_BACK)
    if (const auto life = items.find(item); life != items.end())
      life->second.still_wanted = life->second.needed_in_hand = true;
  return items;
}

}  // namespace

std::string next_step() {
  for (const auto& element : game::chapter.progress_names)
    if (!cmn::IsEventDone(element) && common_impl::hint->contains(element)) return element;
  return "";
}

std::vector<std::string> held_items() {
  std::vector<std::string> held;
  for (const auto& [item, life] : lives())
    if (game::HasItem(item)) held.push_back(item);
  return held;
}

std::string wrong_items() {
  std::string wrong;
  for (const auto& [item, life] : lives()) {
    const bool held = game::HasItem(item), earned = life.taken_by_hand ? life.taken : life.due;
    if (!held && earned && life.needed_in_hand) wrong += " " + item + " is lost;";
    if (held && life.has_use && !life.still_wanted) wrong += " " + item + " has been used up;";
    if (held && life.taken_by_hand && !life.taken) wrong += " " + item + " was never taken;";
  }
  return wrong;
}

}  // namespace players
