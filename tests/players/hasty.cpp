#include "tests/players/hasty.h"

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
    if (!game::IsOpen(way.zz)) return false;
  }
  read_tips();
  return game::IsFree();
}

std::string drop_early(const std::string& element) {
  host::disk_works = [] { return false; };
  const Hint& way = common_impl::hint[element];
  if (!go_to(way) || !scene::exists(way.use_place)) return "";
  host::drag(way.inv_obj, {"", scene::scene_position(way.use_place)}, settle);
  const bool used = !game::IsFree() || !game::HasItem(way.inv_obj);
  settle(1);
  return used || can_press("obj_int_blackbartext_transpanent") ? "" : element + " is met with silence\n";
}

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
      if ((way.room.empty() || way.room == game::Screen()) && game::HasItem(way.inv_obj) &&
          scene::get(way.inv_obj)->draggable)
        said += apart([&] { return drop_early(element); }).value_or(element + " crashes the game\n");
    }
    return said;
  });
}

}  // namespace players
