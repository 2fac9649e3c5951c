// The thirteen owls of Marrowgate, each on a card of its own. A press on a card brings it nearer.
#include "levels/common/cmn.h"
#include "levels/menu/collection_room.h"
#include "levels/menu/mod_menu.h"
#include "platform/input.h"
#include "shared/interface/widget.h"
#include "shared/motion.h"

namespace {

constexpr char LAYER[] = "hub_collectibles", WALL[] = "obj_collectibles_item", ENLARGED[] = "obj_collectibles_card";
constexpr double SHOW_TIME = 0.6, ZOOM_TIME = 0.3;

// This is a reference into the game data, so what pre_open writes through it is kept there.
std::vector<Mark>& things() { return game_data.collectibles.item.things; }
std::string picture(size_t number) { return "spr_collectibles_item_" + std::to_string(number); }
// Card 7 is spr_collectibles_item_7_1, its empty slot ends in _7_0, and its large copy in
// _7_1_big.
std::string card(size_t number) { return picture(number) + "_1"; }
std::string empty_slot(size_t number) { return picture(number) + "_0"; }

// All the large cards lie in one layer, so every one is cleared; enlarge then lights only its own.
void put_away() {
  scene::set(LAYER, {.visible = false, .input = false});
  for (size_t n = 1; n <= things().size(); ++n) scene::set(card(n) + "_big", {.opacity = 0});
}

// The small card fades in while the layer shrinks towards it. It takes presses again, and the
// layer is cleared, only when the movement is over.
void shrink(size_t n) {
  motion::Fade(card(n), 1, ZOOM_TIME, {}, 3);
  collection_room::Shrink(LAYER, {}, scene::position_in(card(n), WALL), [n] {
    scene::set(card(n), {.input = true});
    put_away();
  });
}

// The large card is lit and the layer shown before Grow, or there would be nothing to see growing.
// One object takes the press for all cards, so its handler is set anew each time with the number
// of the card that is open.
void enlarge(size_t n) {
  scene::set(card(n), {.input = false});
  scene::set(card(n) + "_big", {.opacity = 1});
  scene::set(LAYER, {.visible = true, .input = true});
  motion::Fade(card(n), 0, ZOOM_TIME, {}, 3);
  collection_room::Grow(LAYER, scene::position_in(card(n), WALL), {},
                        [n] { scene::set(ENLARGED, {.press = [n] { shrink(n); }}); });
}

void init() {
  // This button leaves the room just as the exit button bound by Make does.
  interface::BindButton("obj_collectibles_btn_close", collection_room::Leave, "anm_collectibles_btn_close_focus");
  scene::set(ENLARGED, {.enter = [] { common_impl::SetCursor(CURSOR_DOWN); },
                        .leave = [] { common_impl::SetCursor(CURSOR_DEFAULT); }});
  for (size_t n = 1; n <= things().size(); ++n)
    scene::set(card(n), {.press = [n] { enlarge(n); },
                         .enter = [] { input::set_cursor(CURSOR_LOUPE); },
                         .leave = [] { input::set_cursor(CURSOR_DEFAULT); }});
}

void pre_open() {
  put_away();
  for (size_t n = 1; n <= things().size(); ++n) {
    Mark& thing = things()[n - 1];
    // Both flags are worked out before the next line overwrites show. A card that is done but not
    // shown is new: it begins with its slot visible and takes no presses until it has been
    // revealed.
    const bool seen = thing.done && thing.show, is_new = thing.done && !seen;
    // From here on the card counts as seen, so the next visit shows it without the fade.
    thing.show = thing.done;
    scene::set(card(n), {.opacity = double(seen), .input = seen});
    scene::set(empty_slot(n), {.opacity = double(!seen)});
    if (!is_new) continue;
    motion::Fade(empty_slot(n), 0, SHOW_TIME);
    collection_room::Reveal(card(n), SHOW_TIME, [n] { scene::set(card(n), {.input = true}); });
  }
}

}  // namespace

Module rm_collectibles() { return collection_room::Make({"collectibles", init, pre_open}); }
