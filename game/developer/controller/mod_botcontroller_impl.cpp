// What this game has that the bot's own rules don't know. Most of it is told by the kind of hint record, and needs
// no line of its own here.
#include <cmath>
#include <numbers>

#include "developer/controller/controller.h"
#include "platform/developer.h"
#include "shared/chapter.h"
#include "shared/mod_common.h"
#include "shared/motion.h"
#include "shared/overlay.h"

namespace botcontroller_impl {

using namespace botcontroller;
using common_impl::Hint;
using std::string;

namespace {

// The step before it leads into the game by itself; else its gate does.
bool enter_mini_game(const string& game) {
  if (++run->BotClickCounterAll[game] > settings->game_prg_repeats_count) return false;
  BotTryGoTo(game);
  return true;
}

// The hint may point at a light that takes no presses itself.
bool click_place(const string& place) {
  return BotTryObjClick(place) || BotTryObjClick(place.substr(0, place.rfind("_focus")));
}

// The trinket in the window is whole only where the inner and the outer ring stand like the middle one.
bool turn_rings_or_find() {
  constexpr double SHORT_OF = 0.1;  // a ring snaps upwards
  const auto angle = [](const char* ring) { return motion::Now(ring, scene::Channel::ANGLE); };
  const double wanted = angle("spr_windowext_mg3");
  for (const auto& [ring, radius] : {std::pair("spr_windowext_mg2", 40), {"spr_windowext_mg4", 220}}) {
    if (angle(ring) == wanted) continue;
    const scene::Point middle = scene::scene_position(ring);
    const double to = std::numbers::pi / 2 + wanted - SHORT_OF - angle(ring);  // it is gripped on its right
    developer::allow_game_drags(true);
    developer::pointer_down({middle.x + radius, middle.y});
    developer::pointer_up({middle.x + radius * std::sin(to), middle.y + radius * std::cos(to)});
    developer::allow_game_drags(false);
    return true;
  }
  return BotTryClickHoObj();
}

void add_handlers(const string& element) {
  const Hint* h = bot::FindHint(element);
  const string kind = common::GetObjectPrefix(element), game = "mg_" + common::GetObjectName(element);
  if (!h) {
    if (kind == "opn" && common::IsScreen(game)) AddForceHandler(element, [game] { return enter_mini_game(game); });
  } else if (h->type == Hint::CLICK && (kind == "get" || kind == "see")) {
    AddActionHandler(element, [h] { return click_place(h->use_place); });
  } else if (h->type == Hint::WIN && h->where == Hint::CLOSE_UP && h->ask_panel) {
    AddActionHandler(element, BotTryClickHoObj);  // a search in a close-up can't be skipped
  } else if (h->type == Hint::WIN && (h->where == Hint::ROOM || h->where == Hint::ITEM)) {
    AddActionHandler(element, BotTrySkipMg);  // the space key doesn't reach these
  }
}

}  // namespace

void Init() {
  AddLockHandler("", overlay::IsTelling);  // films and dialogues may follow each other for long
  for (const string& element : game::chapter.progress_names) {
    AddLockHandler(element, overlay::IsTelling);
    add_handlers(element);
  }
  AddActionHandler("win_windowext", turn_rings_or_find);
}

}  // namespace botcontroller_impl
