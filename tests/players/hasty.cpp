/*
 * Tries held items on the places of steps that are still to be done, and reports a try that is met
 * with silence or with a misplaced word. haste() takes the undone USE hints that belong to the
 * present room and hands one or two held items to drop(), each in a copy of the game, so that one
 * try can't change the next. drop() gets to the view through go_to(), drags the item there and
 * judges it by what heard() gives. It returns "" both when the answer is fine and when the place
 * can't be got to.
 */
#include "tests/players/hasty.h"

#include <algorithm>

#include "game.h"
#include "host/files.h"
#include "host/scene/clock.h"
#include "host/story/moves.h"
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "shared/chapter.h"
#include "shared/mod_common.h"
#include "tests/players/apart.h"
#include "tests/players/player.h"
#include "tests/players/rests.h"
#include "tests/players/rows.h"

namespace players {

namespace {

using common_impl::Hint;

// False where the way there isn't open yet.
bool go_to(const Hint& way) {
  host::call([] { common::CloseSubRoomAll(); });
  settle();
  if (way.where != Hint::ROOM) {
    if (!can_press(way.zz_gate)) return false;
    host::press(way.zz_gate, settle);
    settle();
    // That the gate took a press doesn't prove that its close-up came, so the game is asked.
    if (!game::IsOpen(way.zz)) return false;
  }
  read_tips();
  return game::IsFree();
}

// Now or later, in the same view.
bool goes_there(const std::string& item, const Hint& way) {
  // The whole hint table is searched, done steps included.
  return std::ranges::any_of(*common_impl::hint, [&](const auto& step) {
    return step.second.inv_obj == item && step.second.room == way.room && step.second.zz == way.zz;
  });
}

std::string heard() {
  // The text counts only while its panel can be pressed. Otherwise words left over from earlier
  // could pass for an answer.
  settle(1);
  return can_press("obj_int_blackbartext_transpanent") ? scene::get("txt_int_blackbartext")->text : "";
}

std::string drop(const std::string& item, const std::string& element) {
  host::disk_works = [] { return false; };
  const Hint& way = common_impl::hint[element];
  const bool right = item == way.inv_obj;  // it may be early, a wrong one is tried where another is awaited
  if (!go_to(way) || !(right ? scene::exists(way.use_place) : can_press(way.use_place))) return "";
  // A bare point without a name: the press and the drag then meet at the same spot, whatever lies
  // there by then.
  const host::Place there = {"", scene::scene_position(way.use_place)};
  const auto press = [&] {
    host::press(there, settle);
    return heard();
  };
  // The press is made in a further copy, so that it leaves no trace where the item is dropped
  // afterwards. If that copy fails, the press counts as silent.
  const std::string said_at_press = right ? "" : apart(press).value_or("");
  host::drag(item, there, settle);
  // A game that is no longer free has begun to react, even if the item is still held.
  const bool used = !game::IsFree() || !game::HasItem(item);
  const std::string said = heard();
  if (used) return "";
  if (said.empty()) return item + " is met with silence by " + element + "\n";
  // For the right item any word will do. A wrong one must get the same word as a bare press, or
  // one of the bbt_wrongapply texts.
  return right || said == said_at_press || said.starts_with("bbt_wrongapply")
             ? ""
             : item + " brings " + said + " where a press brings " + said_at_press + "\n";
}

bool is_in_hand(const std::string& item) { return game::HasItem(item) && scene::get(item)->draggable; }

}  // namespace

std::string haste(const Chapter& chapter) {
  return ask_at_rests(chapter, [] {
    settle();
    if (!at_rest()) return std::string();
    std::string said = heading();
    for (const auto& element : game::chapter.progress_names) {
      const auto step = common_impl::hint->find(element);
      if (step == common_impl::hint->end() || step->second.type != Hint::USE || cmn::IsEventDone(element)) continue;
      const Hint& way = step->second;
      // A hint without a room is tried wherever he is.
      if (!way.room.empty() && way.room != game::Screen()) continue;
      const auto items = held_items();
      const auto other = std::ranges::find_if(items, [&](const std::string& item) {
        return item != way.zz_gate && is_in_hand(item) && !goes_there(item, way);
      });
      // "" stands for no other item and is skipped below.
      for (const std::string& item : {way.inv_obj, other == items.end() ? "" : *other})
        if (!item.empty() && is_in_hand(item))
          said += apart([&] { return drop(item, element); }).value_or(element + " crashes the game\n");
    }
    return said;
  });
}

}  // namespace players
