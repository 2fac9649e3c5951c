#include "tests/players/follower.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <utility>

#include "game.h"
#include "host/files.h"
#include "host/input/pointer.h"
#include "host/scene/clock.h"
#include "host/story/moves.h"
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "platform/device.h"
#include "shared/chapter.h"
#include "shared/interface/mod_interface.h"
#include "shared/overlay.h"
#include "tests/players/apart.h"
#include "tests/players/rows.h"
#include "tests/players/sight.h"

namespace players {

namespace {

using host::Object;

constexpr double PATIENCE = 300;  // seconds without getting on
constexpr char HINT_BUTTON[] = "obj_int_button_hint_button", SKIP_BUTTON[] = "obj_int_button_skip_button";
constexpr char COUNTERS[] = "obj_int_button_all_collectibles_button";
constexpr char OFFER_CLOSE[] = "obj_int_dialog_hint_teleport_close", VIEW_CLOSE[] = "spr_int_deploy_inv_close";

// What is told, shown or asked is put away as soon as it can be.
const Names PUT_AWAY = {"obj_int_dialog_video_skip",
                        "obj_int_dialog_character_skip",
                        "obj_int_dialog_story_continue",
                        "obj_int_tutorial_buttons_left",
                        "obj_int_dialog_ho_button",
                        OFFER_CLOSE,
                        "obj_map_btn_close",
                        "btn_int_strategy_guide_button_close",
                        "obj_collectibles_btn_exit",
                        "obj_collectibles2_btn_exit",
                        "obj_achievements_btn_exit",
                        "obj_credits_btn_quit",
                        "obj_dialog_transpanent_focus",
                        "obj_dialog_transpanent",
                        "dialog_options_button_right",
                        "dialog_gamemode_button_right",
                        "dialog_common_button_center"};

size_t progress() {
  size_t count = 0;
  for (const auto& [name, record] : game_data.current().elements) {
    count += size_t(record.done) + record.found.size();
    count += size_t(record.extra["cur_task"].integer());  // of a search with a panel of its own
  }
  return count;
}

// ---- What the hint shows

// Half a thing on a ring, beside the handle by which that is turned.
bool is_half(const std::string& thing) {
  const Object* o = host::find(thing);
  if (!o || !o->parent || !o->parent->press) return false;
  const auto& beside = o->parent->children;
  return std::any_of(beside.begin(), beside.end(), [o](const Object* it) { return it != o && it->draggable; });
}

// People press and drop in the middle of what they see.
scene::Point spot(const std::string& thing) { return middle(seen(*host::find(thing))); }
std::string written(scene::Point p) {
  return std::to_string(std::lround(p.x)) + " " + std::to_string(std::lround(p.y));
}

void add_lit(const Object& o, Names& things) {
  if (!o.visible || !o.active) return;
  for (const std::string_view light : {"obj_hint_", "anm_int_effects_ho_hint_"})
    if (const std::string thing = o.name.substr(std::min(light.size(), o.name.size()));
        o.name.starts_with(light) && scene::exists(thing))
      things.push_back(thing);
  for (const Object* child : o.children) add_lit(*child, things);
}

// The things under its lights, or the place to which it offers the way.
Names shown() {
  if (overlay::IsOver(overlay::TELEPORT)) return {common_impl::hint[next_step()].room};
  Names things;
  add_lit(*host::find(host::ROOT), things);
  return things;
}

Names shown_in_casual_mode() {
  const auto said = apart([] {
    host::disk_works = [] { return false; };
    game_data.gamemode = CASUAL;
    host::call([] { common_impl::ButtonHint_Click(true); });
    host::pass(0.5);
    std::string line;
    for (const auto& name : shown()) line += name + " ";
    return line;
  });
  if (!said) throw Finding("a hint would crash the game now");
  return host::words_of(*said);
}

// ---- The ways between the locations, whether they are open or not

using Ways = std::map<std::string, std::string>;  // where each passage leads

void add_ways(const Object& o, const std::string& start, Ways& ways) {
  if (o.name.starts_with(start) && !o.name.ends_with("_focus")) ways[o.name] = "rm_" + o.name.substr(start.size());
  for (const Object* child : o.children) add_ways(*child, start, ways);
}

Ways ways_from(const std::string& screen) {
  Ways ways;
  if (const Object* o = host::find(screen)) add_ways(*o, "grm_" + screen.substr(3) + "_", ways);
  return ways;
}

// How many passages lie between each screen and a place; those from which none leads there are left out.
std::map<std::string, int> distances_to(const std::string& place) {
  std::map<std::string, Ways> ways;
  for (const auto& screen : game::chapter.room_names) ways[screen] = ways_from(screen);
  std::map<std::string, int> distances = {{place, 0}};
  for (int distance = 0; distance < int(ways.size()); ++distance)
    for (const auto& [screen, passages] : ways)
      for (const auto& [gate, to] : passages)
        if (distances.contains(to) && distances[to] == distance) distances.emplace(screen, distance + 1);
  return distances;
}

void add_map_places(const Object& o, std::map<std::string, std::string>& places) {
  if (o.name.starts_with("spr_map_screen_") && o.release && can_press(o.name))
    places["rm_" + o.name.substr(o.name.find('_', sizeof "spr_map_screen") + 1)] = o.name;
  for (const Object* child : o.children) add_map_places(*child, places);
}

}  // namespace

void Follower::step() {
  act();
  player.wait(0.3);
  player.check_warnings();
}

void Follower::act() {
  if (host::dragged()) return player.move("drop 512 10");
  if (!player.in_chapter()) return leave_menu();
  if (player.press_any(PUT_AWAY) || !game::IsFree()) return;
  if (overlay::IsOver(overlay::GUIDE)) return player.move("press 512 384");  // an enlarged picture covers its cross
  if (can_press(SKIP_BUTTON))
    return game_data.gamemode == CASUAL ? void(player.press(SKIP_BUTTON)) : choose_mode(CASUAL);
  if (game_data.gamemode != player.visit.mode && can_press(MENU_BUTTON)) return choose_mode(player.visit.mode);
  check_items();
  check_goal();
  if (!can_press(HINT_BUTTON)) return;
  if (game_data.gamemode == HARDCORE) {  // no hint closes an item's view for him
    const std::string view = interface::GetCurrentInv(), step = next_step();
    if (view.empty() || (!step.empty() && common_impl::hint[step].zz == view)) return follow(shown_in_casual_mode());
    return void(player.press(VIEW_CLOSE));
  }
  if (interface::ButtonHintGetTime() == 0) {
    player.press(HINT_BUTTON);
    player.wait(0.5);
  } else if (shown().empty()) {
    player.wait(2);
  }
  follow(shown());
}

// A story that the menu doesn't offer to him is started as at first.
void Follower::leave_menu() {
  if (player.progress_type != "std" && !game_data.progress["std"].common.gamewin)
    return void(player.start(player.visit.chapter.start));
  player.press_any({"dialog_playchoice_" + player.progress_type + "_button_play", "dialog_gamemode_button_center",
                    "dialog_common_button_center", "menu_but_play"});
}

void Follower::choose_mode(GameMode mode) {
  const Names buttons = {MENU_BUTTON, "dialog_options_button_gamemode",
                         std::string("dialog_gamemode_") + cmn::gamemode_types[mode], "dialog_gamemode_button_left",
                         "dialog_options_button_right"};
  for (const auto& button : buttons)
    if (!player.press_soon(button)) return;
}

// An item may be on its way in or out for a moment.
void Follower::check_items() {
  if (!overlay::IsClear() || !game::Screen().starts_with("rm_") || wrong_items().empty()) return;
  player.wait(2);
  if (!game::IsFree() || !overlay::IsClear() || !player.in_chapter()) return;
  if (const std::string wrong = wrong_items(); !wrong.empty()) throw Finding("the inventory is wrong:" + wrong);
}

// Each goal is told with the next press at the latest, although he never presses the cross of a note.
void Follower::check_goal() {
  if (device::developer_build()) return;  // whose tools bring goals without a press
  const auto untold = [] {
    const std::string goal = "str_dialog_task_" + game_data.task_current.value_or("none");
    const auto told = scene::get("txt_int_dialog_task_description");
    return told && !told->text.empty() && told->text != goal && goal != "str_dialog_task_none" ? goal : "";
  };
  if (untold().empty() || !player.press(HINT_BUTTON)) return;
  player.wait(1);
  if (const std::string goal = untold(); !goal.empty()) throw Finding("the goal isn't told: " + goal);
}

// An item and a place belong together.
void Follower::follow(const Names& things) {
  if (things.empty() || !game::IsFree()) return;
  if (things[0].starts_with("rm_")) return walk_to(things[0]);
  if (things.size() == 2 && is_half(things[0])) return turn(things[0], things[1]);
  const auto item = std::find_if(things.begin(), things.end(), [](const std::string& name) {
    return name.starts_with("inv_") || (scene::exists(name) && scene::get(name)->draggable);
  });
  if (item != things.end())
    return player.move(things.size() == 1 ? "press " + *item
                                          : "drag " + *item + " " + written(spot(things[item == things.begin()])));
  if (int_collectibles::IsOpen()) return void(player.press(COUNTERS));  // they would lie over what is shown
  for (const std::string& thing : things) {
    const Object* reached = host::on_top(spot(thing));
    if (reached && reached->name.starts_with("obj_int_button_all_")) return;  // the counters slide back by themselves
    if (can_press(thing) && (!reached || reached->name != thing))
      throw Finding("the hint shows " + thing + ", but there one presses " + (reached ? reached->name : "nothing"));
    if (reached && (reached->press || reached->release)) return player.move("press " + written(spot(thing)));
  }
}

// The first half lies on the rim of the inner ring. He lets go a little early, since a ring springs on.
void Follower::turn(const std::string& half, const std::string& other) {
  constexpr double INSIDE = .9, SHORT_BY = .1;
  const scene::Point middle = scene::scene_position(scene::parent(half));
  const auto spot = [middle](const std::string& name, double turned) {
    const scene::Point at = scene::scene_position(name);
    const double x = at.x - middle.x, y = at.y - middle.y;
    const double angle = std::atan2(x, y) + turned, radius = std::hypot(x, y) * INSIDE;
    return std::to_string(int(middle.x + radius * std::sin(angle))) + " " +
           std::to_string(int(middle.y + radius * std::cos(angle)));
  };
  const Names drag = {"hold " + spot(half, 0), "move " + spot(other, -SHORT_BY), "release"};
  for (const auto& step : drag) player.move(step);
}

// He takes the map only where no passage was ever meant to lead.
void Follower::walk_to(const std::string& place) {
  if (overlay::IsOver(overlay::TELEPORT) && player.press_soon(OFFER_CLOSE)) player.wait(1);
  if (common::IsInSubRoom()) return void(player.press("obj_int_frame_subroom_button_" + common::GetCurrentSubRoom()));
  const std::string screen = game::Screen();
  if (screen.empty()) return;
  auto distances = distances_to(place);
  if (distances.contains(screen)) {
    for (const auto& [gate, to] : ways_from(screen))
      if (distances.contains(to) && distances[to] < distances[screen] && player.press(gate)) return;
    return;
  }
  if (!player.press("obj_int_button_map_button")) return;
  player.wait(1.5);
  player.press("obj_int_tutorial_buttons_left");
  std::map<std::string, std::string> offered;
  add_map_places(*host::find(host::ROOT), offered);
  std::erase_if(offered, [&](const auto& entry) { return !distances.contains(entry.first); });
  const auto nearest = std::min_element(offered.begin(), offered.end(), [&](const auto& a, const auto& b) {
    return distances[a.first] < distances[b.first];
  });
  if (nearest != offered.end()) player.press(nearest->second);
}

void Follower::finish() {
  size_t reached = 0;
  for (double since = player.time_played(); !player.has_won(); step()) {
    if (const size_t now = progress(); std::exchange(reached, now) != now) since = player.time_played();
    if (player.time_played() - since > PATIENCE)
      throw Finding("no way on to " + next_step() + " from " + game::Screen() + " " + common::GetCurrentSubRoom() +
                    interface::GetCurrentInv() + (game::IsFree() ? "" : ", where he can't act"));
  }
}

}  // namespace players
