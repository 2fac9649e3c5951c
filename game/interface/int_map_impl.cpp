// Each place on the map has its picture, which lights up under the pointer, and a marker.
#include "levels/common/touch/port.h"
#include "shared/interface/int_map.h"
#include "shared/interface/widget.h"
#include "shared/this_game.h"

namespace int_map_impl {

namespace {

constexpr char SKIN[] = "int_map_impl", PLAYER[] = "obj_map_marker_player";
constexpr char LAYERS[] = "assets/interface/resources/map/layers/screen_";
constexpr int SCREENS = 4;

// Screen 2 and the name hall give _screen_2_hall, the common ending by which the picture, its
// layers and the marker of a place are found.
std::string suffix(const int_map::Place& place) { return "_screen_" + std::to_string(place.screen) + "_" + place.name; }
std::string picture(const int_map::Place& place) { return "spr_map" + suffix(place); }

// The place's picture once more, above it: lit up, or as the player knows it before he has been there.
void add_layer(const int_map::Place& place, const std::string& kind, double opacity) {
  const std::string layer = picture(place) + kind;
  scene::copy_object(picture(place), layer, picture(place));
  // The layer is a child of the picture, so 0, 0 puts it right over it. It takes no input, which
  // leaves the presses to the picture below.
  scene::set(layer, {.x = 0,
                     .y = 0,
                     .opacity = opacity,
                     .visible = true,
                     .active = true,
                     .input = false,
                     .picture = LAYERS + std::to_string(place.screen) + "/rm_" + place.name + kind});
}

}  // namespace

// Has to run for a place before Mark and Light, which address the layers and the marker made here.
void Add(const int_map::Place& place, scene::Handler press, scene::Handler release) {
  const std::string screen = "obj_map_screen_" + std::to_string(place.screen);
  // The marker stands where the picture does, two units further along y. If there is no picture,
  // default properties stand in.
  const auto at = scene::get(picture(place)).value_or(scene::Properties());
  add_layer(place, "_on", 0);
  add_layer(place, "_off", 1);
  scene::copy_tree("obj_map_marker", suffix(place), screen);
  scene::set("obj_map_marker" + suffix(place), {.x = at.x, .y = at.y + 2, .depth = 3, .visible = true, .input = false});
  scene::set(picture(place), {.press = std::move(press), .release = std::move(release)});
}

// Of undiscovered, blocked, task and no_task exactly one is visible. A place not yet visited is
// undiscovered even if it is locked; a visited one is blocked if locked, and otherwise
// place.active chooses between the last two.
void Mark(const int_map::Place& place) {
  const auto show = [&](const char* mark, bool on) {
    scene::set("obj_map_marker_" + (mark + suffix(place)), {.visible = on});
  };
  const bool open = place.visited && !place.locked;
  scene::set(picture(place), {.input = open});
  scene::set(picture(place) + "_off", {.visible = !place.visited});
  show("undiscovered", !place.visited);
  show("blocked", place.visited && place.locked);
  show("task", open && place.active);
  show("no_task", open && !place.active);
  show("hardcore", common_impl::IsAllowed(&CustomMode::tasks));
  scene::set("txt_map_marker_name" + suffix(place), {.text = place.visited ? "pop_" + place.name : ""});
}

// The layer is visible all the time, so only its opacity switches, between 0 and 1.
void Light(const int_map::Place& place, bool on) { scene::set(picture(place) + "_on", {.opacity = double(on)}); }

void ShowScreen(int screen) {
  // Screens count from 1, so the loop includes SCREENS itself. A number outside 1 to 4 would leave
  // no screen visible.
  for (int i = 1; i <= SCREENS; ++i) scene::set("obj_map_screen_" + std::to_string(i), {.visible = i == screen});
  const bool helped = common_impl::IsAllowed(&CustomMode::tasks);
  scene::set("spr_int_map_paper", {.visible = helped});
  scene::set("spr_int_map_paper_hardcore", {.visible = !helped});
}

// One marker serves all places: it is hung on the new one, and its position is set to 0, 0 there.
void ShowPlayer(const int_map::Place& place) {
  scene::attach(PLAYER, "obj_map_marker_player_place" + suffix(place));
  scene::set(PLAYER, {.x = 0, .y = 0, .visible = true});
}

void ShowAnim(scene::Handler end) {
  scene::attach(SKIN, "int_map");
  interface::PartShow(SKIN, interface::FADE, std::move(end));
}

void HideAnim(scene::Handler end) {
  // The skin is detached and unloaded only after the fade, or it would vanish in the middle of it.
  // The caller's end comes last and finds the map gone.
  interface::PartHide(SKIN, interface::FADE, [end = std::move(end)] {
    scene::detach(SKIN);
    port::Unload(SKIN);
    end();
  });
}

}  // namespace int_map_impl
