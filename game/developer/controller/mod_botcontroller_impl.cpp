// What this game has that the bot's own rules don't know. Each kind is told by its hint record, so a chapter needs no
// line here.
#include "developer/controller/controller.h"
#include "platform/messages.h"
#include "shared/chapter.h"
#include "shared/mod_common.h"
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

// A search in a close-up can't be skipped. Its task list tells what is still to be found.
bool click_next_find() {
  string object;
  const int listener = messages::subscribe("Command_Effect_ShowHoHint", [&object](const Value& shown) {
    for (const Value& entry : shown["hint"].list()) object = entry["obj_name"].text();
  });
  interface::TaskPanelHoHintShow();
  messages::unsubscribe(listener);
  return BotTryObjClick(object);
}

void add_handlers(const string& element) {
  const Hint* h = bot::FindHint(element);
  const string kind = common::GetObjectPrefix(element), game = "mg_" + common::GetObjectName(element);
  if (!h) {
    if (kind == "opn" && common::IsScreen(game)) AddForceHandler(element, [game] { return enter_mini_game(game); });
  } else if (h->type == Hint::CLICK && (kind == "get" || kind == "see")) {
    AddActionHandler(element, [h] { return BotTryObjClick(h->use_place); });
  } else if (h->type == Hint::WIN && h->where == Hint::CLOSE_UP && h->ask_panel) {
    AddActionHandler(element, click_next_find);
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
}

}  // namespace botcontroller_impl
