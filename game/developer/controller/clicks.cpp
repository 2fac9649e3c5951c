// Clicking an object by its name, and touching all that has no part in the story.
#include <algorithm>
#include <cmath>
#include <cstdio>
#include <optional>

#include "developer/controller/controller.h"
#include "platform/developer.h"
#include "shared/mod_common.h"

namespace botcontroller {

using namespace bot;
using scene::Change, scene::Name, scene::Point;

namespace {

bool is_on_view(const Name& object) { return IsBelow(object, "root") && !IsBelow(object, "room_hub"); }

// A point in an object's own terms, on the screen.
Point on_screen(const Name& object, Point offset) {
  const Name PROBE = "bot_cache_obj";
  // A temporary child at the offset lets the scene itself work out the object's position, scale
  // and angle. It takes no input, so it can't be hit, and it must be removed before the next call
  // uses the same name.
  scene::create(scene::Kind::NODE, PROBE, {.x = offset.x, .y = offset.y, .input = false}, object);
  const Point at = scene::scene_position(PROBE);
  scene::remove(PROBE);
  return at;
}

Point click_point(const Name& object) {
  const scene::Rect hit = scene::get(object)->hit_rect;
  const Point middle = {hit.x + hit.width / 2, hit.y + hit.height / 2};
  // The object's own origin is preferred if it lies inside the hit area. With x -50 and width 80
  // the middle is -10, less than 40 away, so the origin will do; with x 10 the middle is 50 and is
  // used instead. A turned object gets the middle too.
  const bool within = std::abs(middle.x) < hit.width / 2 && std::abs(middle.y) < hit.height / 2;
  return on_screen(object, within && scene::scene_angle(object) == 0 ? Point{} : middle);
}

// A cross over its position, then a grid over all of it.
std::vector<Point> probes(scene::Size size) {
  // Both sizes must be above zero, or the steps are zero and the loops don't end; the caller sees
  // to that. For 200 by 200 the step is 20, hx is 10 and across is 10, so the grid's columns run
  // from -100 to 100, 10 apart.
  const double sx = std::ceil(size.width / 10), sy = std::ceil(size.height / 10);
  const double hx = std::ceil(sx / 2), hy = std::ceil(sy / 2), across = size.width / sx, down = size.height / sy;
  std::vector<Point> all;
  for (double v = -down; v <= down; v += sy) all.push_back({0, v});
  for (double u = -across; u <= across; u += sx) all.push_back({u, 0});
  for (int j = 1; j <= down; ++j)
    for (int i = 1; i <= across; ++i)
      for (double a = -hx; a <= hx; a += sx)
        for (double b = -hy; b <= hy; b += sy) all.push_back({i * a, j * b});
  return all;
}

void BotTryObjClick_FindClickablePoint(const Name& object) {
  const scene::Rect hit = scene::get(object)->hit_rect;
  // An object without a hit area of its own is probed over its drawn size.
  const scene::Size size = hit.width > 0 ? scene::Size{hit.width, hit.height} : scene::drawn_size(object);
  if (size.width <= 0 || size.height <= 0) return;
  const std::vector<Point> offsets = probes(size);
  std::vector<Point> found;
  // A point counts only if the platform names this very object there, so points covered by
  // something else drop out. The first one found is clicked.
  for (const Point offset : offsets)
    if (const Point at = on_screen(object, offset); developer::object_at(at) == object) found.push_back(at);
  if (found.empty()) return;
  char report[400];
  std::snprintf(report, sizeof report,
                "BOT WARNING: Clickable point finded >> \nПроверено точек >> %zu из %g\n"
                "Всего найдено кликабельных точек объекта >> %zu ( %g percents )",
                offsets.size(), size.width * size.height, found.size(),
                100.0 * double(found.size()) / double(offsets.size()));
  common::LogTrace(common::LOG_UNKNOWN, report);
  Later(0, [at = found.front()] { BotMouseClick(at); });
}

void call_handlers(const Name& object) {
  // All four are fetched before the first is called, so that what one handler does to the object
  // doesn't decide which others run. The order is that of a real mouse visit.
  const scene::Handler handlers[] = {scene::handler(object, &Change::enter), scene::handler(object, &Change::press),
                                     scene::handler(object, &Change::release), scene::handler(object, &Change::leave)};
  for (const auto& handler : handlers)
    if (handler) handler();
}

// Objects with a part in a hint record are left to the story's own steps, so that touching doesn't
// set them off early.
bool BotIsObjInPrg(const Name& object) {
  return std::any_of(common_impl::hint->begin(), common_impl::hint->end(), [&](const auto& entry) {
    return entry.second.get_obj == object || entry.second.use_place == object;
  });
}

void BotToucherGetObjs(const Name& parent, std::vector<Name>& objects) {
  for (const Name& child : scene::children(parent)) {
    const std::string kind = common::GetObjectPrefix(child);
    const bool gate = kind == "gzz" || kind == "grm" || kind == "gho" || kind == "gmg";
    // Skipping here leaves out everything below the child as well: gates would lead the bot away,
    // and the subroom button would close the close-up.
    if (gate || !TakesInput(child) || child.starts_with("obj_int_frame_subroom_button")) continue;
    if (scene::handler(child, &Change::press) && !BotIsObjInPrg(child)) objects.push_back(child);
    // An object of the story isn't listed itself, but its children are still looked through.
    BotToucherGetObjs(child, objects);
  }
}

}  // namespace

bool BotTryObjClick(const Name& object, bool fake) {
  if (!TakesInput(object) || !is_on_view(object)) return false;
  // With the defaults 4 and 6, a count of 3 aims at the sparkle if there is one, 4 also probes for
  // a clickable point, 5 calls the handlers without the mouse, and 6 is refused, so that the
  // caller can try something else.
  const int tries = BotClickLogger(object);
  if (tries >= settings->clicks_before_stop) return false;
  const Name sparkle = "gfx_" + common::GetObjectName(object);
  const Name target = tries == settings->clicks_before_fake - 1 && scene::exists(sparkle) ? sparkle : object;
  if (tries == settings->clicks_before_fake) BotTryObjClick_FindClickablePoint(object);
  if (fake || tries > settings->clicks_before_fake)
    call_handlers(target);
  else
    BotMouseClick(click_point(target));
  return true;
}

// A refusal sets the count back to 0. With the default of one click, a call that clicks is
// followed by one that refuses, which leaves the bot a turn for other means.
bool BotTryUsePlaceClick(const Name& place) {
  int& clicks = run->BotTryUsePlaceClickNow;
  const bool clicked = clicks < settings->use_place_clicks && BotTryObjClick(place);
  clicks = clicked ? clicks + 1 : 0;
  return clicked;
}

bool BotTryTouch() {
  if (settings->all_objs_touch <= 0) return false;
  std::vector<Name> objects;
  // The list is complete before any click, since a click may change the scene that is being
  // walked.
  BotToucherGetObjs(BotGetCurrentPlace(), objects);
  for (const Name& object : objects)
    if (int& touched = run->BotTryTouch_touched[object]; touched < settings->all_objs_touch && BotTryObjClick(object))
      return ++touched, true;
  return false;
}

int BotClickCounter(const Name& object, std::optional<bool> reset) {
  int& count = run->BotClickCounterAll[object];
  // Without an argument it counts up and gives the new value; true sets it to 0, false reads it
  // unchanged.
  if (!reset) return ++count;
  return *reset ? count = 0 : count;
}

}  // namespace botcontroller
