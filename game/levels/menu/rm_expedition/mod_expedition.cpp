// Where something is still to be found: the places of the story, four on a page. A press on one leads there.
#include <algorithm>

#include "levels/common/cmn.h"
#include "levels/levelexp/mod_levelexp.h"
#include "levels/menu/collection_room.h"
#include "levels/menu/mod_menu.h"
#include "platform/input.h"
#include "shared/dialogs/dialogs.h"
#include "shared/interface/widget.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace {

using levelexp::Place, levelexp::PLACES;

// Places a tile on the page and the icons within the tile.
struct Slot {
  scene::Point at, icons;
  double aside;  // where the first icon stands when there is a second one
};
constexpr Slot SLOTS[] = {{{250, 190}, {140, -112}, -50},
                          {{735, 190}, {-140, -112}, 50},
                          {{250, 445}, {-140, -112}, 50},
                          {{735, 445}, {-140, -112}, 50}};
// The division rounds up: nine places give (9 + 3) / 4 = 3 pages, eight give 2.
constexpr int TILES = int(std::size(SLOTS)), LAST_PAGE = (int(std::size(PLACES)) + TILES - 1) / TILES;

constexpr char PAGE[] = "obj_expedition_page";
constexpr double FADE_TIME = 0.3;
const std::string PICTURES = "assets/levels/menu/rm_expedition/layers/";

struct State {
  const char* current_room = "";  // that was pressed last
};
PerLevel<State> state;

CommonRecord& record() { return game_data.progress["exp"].common; }

// Numbers start at 1, and 0 means that the place holds nothing of this kind, so nothing can be
// missing.
bool is_missing(const Collection& all, int number) { return number > 0 && !all.things[number - 1].done; }

// Serves both a direct press and the ok button of the "emptyroom" box. The room is therefore read
// from the state, and it is set in the record before the chapter starts.
void play() {
  record().move_to(state->current_room);
  common::StartChapter("exp");
}

void press(const Place& place, bool done) {
  state->current_room = place.screen.name;
  done ? common::DialogWindowShow("common", "emptyroom") : play();
}

void add_place(const Place& place, int number) {
  const std::string suffix = "_" + std::to_string(number), tile = "obj_expedition_room" + suffix;
  const Slot& slot = SLOTS[number - 1];
  const bool rare = is_missing(game_data.collectibles.item, place.rare);
  const bool piece = is_missing(game_data.collectibles2, place.piece);
  // A place that never had anything to find counts as done as well.
  const bool done = !rare && !piece;
  // The copy must come first: the lines below address its objects by names that end in the tile's
  // number.
  scene::copy_tree("obj_expedition_room", suffix, PAGE);
  scene::set(tile, {.x = slot.at.x,
                    .y = slot.at.y,
                    .press = [=, &place] { press(place, done); },
                    .enter = [] { input::set_cursor(CURSOR_HAND); },
                    .leave = [] { input::set_cursor(CURSOR_DEFAULT); }});
  scene::set("spr_expedition_room" + suffix, {.picture = PICTURES + "rooms/" + place.screen.name});
  scene::set("spr_expedition_room_done" + suffix,
             {.visible = done, .picture = PICTURES + "rooms/" + place.screen.name + "_na"});
  scene::set("spr_expedition_room_over" + suffix, {.picture = PICTURES + "patch" + suffix});
  scene::set("spr_expedition_room_ione_done" + suffix, {.visible = done});
  // Here sizeof "rm" is 3 and cuts off "rm_", so rm_x becomes pop_x.
  scene::set("txt_expedition_room" + suffix, {.text = std::string("pop_") + (place.screen.name + sizeof "rm")});
  scene::set("obj_expedition_room_icon" + suffix, {.x = slot.icons.x, .y = slot.icons.y});
  // With both icons on view the first steps aside, by -50 in the first slot; alone it stands at 0.
  scene::set("spr_expedition_room_icon1" + suffix, {.x = piece ? slot.aside : 0, .visible = rare});
  scene::set("spr_expedition_room_icon2" + suffix, {.visible = piece});
}

void show_page() {
  const int page = record().page = std::clamp(record().page, 1, LAST_PAGE);  // the list may have grown shorter
  // The old tiles go first, since the new ones take the same names again.
  for (const auto& tile : scene::children(PAGE)) scene::remove(tile);
  scene::set("txt_expedition_count", {.raw = std::to_string(page) + "/" + std::to_string(LAST_PAGE)});
  // Page 3 begins at index 8. The second condition lets the last page hold fewer than four tiles.
  for (int tile = 1, place = TILES * (page - 1); tile <= TILES && place < int(std::size(PLACES)); ++tile, ++place)
    add_place(PLACES[place], tile);
}

// The tiles are exchanged while the page is invisible, and the lock holds until the second fade is
// over.
void turn_page(int way) {
  common_impl::Lock(true);
  motion::FadeRest(PAGE, 0, FADE_TIME, [=] {
    // Adding LAST_PAGE keeps the remainder from going negative. With three pages, one step back
    // from page 1 gives (0 - 1 + 3) % 3 + 1 = 3, and one forward from page 3 gives 1.
    record().page = (record().page - 1 + way + LAST_PAGE) % LAST_PAGE + 1;
    show_page();
    motion::FadeRest(PAGE, 1, FADE_TIME, [] { common_impl::Lock(false); });
  });
}

void init() {
  interface::BindButton("obj_expedition_list_button1", [] { turn_page(-1); });
  interface::BindButton("obj_expedition_list_button2", [] { turn_page(1); });
  dialog::AddBox("emptyroom", {.left = {"ok", play}, .right = {"no"}});
}

}  // namespace

Module rm_expedition() {
  // With show_page as pre_open the tiles are built afresh at each visit, so finds made since then
  // count. The exit keeps its default, Leave.
  return collection_room::Make({.name = "expedition", .init = init, .pre_open = show_page, .button = "close"});
}
