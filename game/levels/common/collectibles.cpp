// What can be found besides the story: rare things that look like something else most of the time, and pieces of
// pictures. Once found they stay found, whatever game is played under the name.
#include "levels/common/collectibles.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

#include "levels/common/achievements.h"
#include "levels/common/effects.h"
#include "levels/common/mod_common_impl.h"
#include "levels/common/tutorial.h"
#include "platform/device.h"
#include "platform/scene.h"
#include "shared/analytics.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"

namespace common_impl {

using scene::Channel;

namespace {

constexpr double COLLECT_ANIM_TIME = 0.8, COLLECT_VISIBLE_TIME = 8;
constexpr char RARE[] = "item", MORPH[] = "morph_item";  // how the objects of the location's rare thing are called

// The two scene objects between which a thing changes, and the picture on it. In a room named
// lobby the rare thing is obj_lobby_collect_item, its disguise obj_lobby_replace_item and the
// picture spr_lobby_collect_item.
struct Shapes {
  std::string own, other, picture;  // `picture` is pressed, and part of `own`
};
Shapes shapes(const std::string& thing) {
  const std::string room = common::GetObjectName(common::GetCurrentRoom());
  return {"obj_" + room + "_collect_" + thing, "obj_" + room + "_replace_" + thing,
          "spr_" + room + "_collect_" + thing};
}

// Runs one round of the change and starts the next from its end. The names are made again from the
// current room at that point, so the chain breaks off once the player is elsewhere. Each round
// draws its first delay anew, which keeps the changes from being regular.
void change_shape(const std::string& thing) {
  const Shapes s = shapes(thing);
  if (!scene::exists(s.own)) return;
  if (thing == MORPH) scene::set(s.own, {.input = true});
  // The times add up. If the random number is 0.5, the disguise is complete at 1.8 seconds and
  // stays until 9.8, the own shape is back at 10.6, and the round ends at 18.6.
  const double gone = std::floor(device::random() * 3) + COLLECT_ANIM_TIME, returns = gone + COLLECT_VISIBLE_TIME,
               back = returns + COLLECT_ANIM_TIME, again = back + COLLECT_VISIBLE_TIME;
  scene::animate(s.other, Channel::OPACITY, {{0, 0, 0}, {gone, 0, 1}, {returns, 0, 1}, {back, 3, 0}, {again, 0, 0}});
  scene::animate(s.own, Channel::OPACITY, {{0, 0, 1}, {gone, 0, 0}, {returns, 0, 0}, {back, 3, 1}, {again, 0, 1}},
                 {.end = [=] {
                   if (shapes(thing).own == s.own) change_shape(thing);  // until the player leaves
                 }});
}

// Both animations are stopped first, or they would go on changing the opacity that is set here.
// Input is switched off so that the thing can't be pressed again while it leaves. The event is
// called when PlayEffectHO is through, which is at once if there is no such picture.
void take_in_own_shape(const std::string& thing, const std::string& event) {
  const Shapes s = shapes(thing);
  for (const auto& shape : {s.own, s.other}) scene::stop(shape, Channel::OPACITY);
  scene::set(s.own, {.opacity = 1, .input = false});
  scene::set(s.other, {.opacity = 0});
  PlayEffectHO(s.picture, [=] { common::CallEventHandler(event); });
}

// Events count from 1 and things from 0: with the name get_collect2_item_, the event
// get_collect2_item_7 is things[6]. Another name, a missing number, 0 or one beyond the list gives
// nullptr.
Mark* find(Collection& all, const std::string& event) {
  const size_t number = event.starts_with(all.name) ? std::strtoul(event.c_str() + all.name.size(), nullptr, 10) : 0;
  return number >= 1 && number <= all.things.size() ? &all.things[number - 1] : nullptr;
}

bool is_found(Collection& all, const std::string& event) {
  const Mark* thing = find(all, event);
  return thing && thing->done;
}

// The tutorial explains the first find, and needn't ask the player to look for one any more.
void keep(Collection& all, const std::string& event, int AchievementCounts::*counter, int page) {
  // `page` explains the find and the page before it asks for one. For the rare things, 20 is shown
  // and 19 is marked as seen.
  if (IsEventStart("see_tutorial")) {
    TutorialShow("tutorial_page_" + std::to_string(page));
    TutorialSetShown("tutorial_page_" + std::to_string(page - 1));
  }
  PlayAudio("sfx", "aud_clk_morphing");
  // Marks are kept across games, so the same thing can be taken again in another one. The exchange
  // lets it count towards an achievement only the first time.
  if (Mark* thing = find(all, event); thing && !std::exchange(thing->done, true)) CountAchiev(counter);
}

void report(analytics::Event event, const Collection& all) {
  device::analytics(event, {room::GetCurrent(), GetDoneItems(all), int(all.things.size())});
}

}  // namespace

void CollectItemMorphing() { change_shape(RARE); }
void MorphItemMorphing() { change_shape(MORPH); }

// The thing is marked before the report and the display, so both already include it. The scene
// comes last, and with it the event, after the effect.
void GetCollectItem(int number) {
  Collection& all = game_data.collectibles.item;
  const std::string event = all.name + std::to_string(number);
  keep(all, event, &AchievementCounts::get_collect, 20);
  report(analytics::RARE_ITEM_FOUND, all);
  interface::ShowCollectibles(all);
  take_in_own_shape(RARE, event);
}

// Only keeps and shows the find. The scene object is not touched here, unlike with the two other
// collections.
void GetCollect2Done(const std::string& event) {
  keep(game_data.collectibles2, event, &AchievementCounts::get_collect2, 23);
  report(analytics::PIECE_FOUND, game_data.collectibles2);
  interface::ShowCollectibles(game_data.collectibles2);
}

// The event is set done at once, while its handlers are called only after the effect.
void GetMorphItem(const std::string& event) {
  SetEventDone(event);
  keep(game_data.morph.event, event, &AchievementCounts::get_morph, 26);
  interface::ShowCollectibles(game_data.morph.event);
  take_in_own_shape(MORPH, event);
}

bool IsGetCollectibles(const std::string& event) { return is_found(game_data.collectibles.item, event); }
bool IsGetCollect2(const std::string& event) { return event.empty() || is_found(game_data.collectibles2, event); }
bool IsGetMorph(const std::string& event) { return is_found(game_data.morph.event, event); }

int GetDoneItems(const Collection& all) {
  return int(std::count_if(all.things.begin(), all.things.end(), [](const Mark& thing) { return thing.done; }));
}

int MorphGetDoneItems() {
  const int found = GetDoneItems(game_data.morph.event);
  device::trace("morph items found: " + std::to_string(found));
  return found;
}

// Queues the events of all that was found before, so that their subscribers hear of it again. The
// index goes up by one because events count from 1.
void CollectiblesLoad() {
  for (const Collection* all : {&game_data.collectibles.item, &game_data.collectibles2, &game_data.morph.event})
    for (size_t i = 0; i < all->things.size(); ++i)
      if (all->things[i].done) common::AddSubscribersToQueue(all->name + std::to_string(i + 1));
}

}  // namespace common_impl
