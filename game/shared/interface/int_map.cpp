/*
 * Holds the list of places with their flags and draws them when the map opens. Init makes the list
 * from SCREENS and gives each place two handlers: a press previews it, and a release travels
 * there. The story sets flags through VisitMapRoom, LockMapRoom and ActiveTaskRoom, which only
 * change the list; Show marks each place anew from it. Leaving by any way goes through Close,
 * which ends a running preview before the map is hidden.
 */
#include "shared/interface/int_map.h"

#include <algorithm>
#include <vector>

#include "shared/interface/widget.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/motion.h"
#include "shared/overlay.h"
#include "shared/per_level.h"
#include "shared/save.h"
#include "shared/this_game.h"

namespace int_map {

namespace {

constexpr char PREVIEW[] = "tmr_map_port_click";
constexpr double PREVIEW_TIME = 2;

struct Screen {
  const char* chapter;
  std::vector<const char*> places;
};
// The position gives the screen number, counted from 1, so level2 is screen 2 and levelext is
// screen 4.
const std::vector<Screen> SCREENS = {
    {"level1", {"hotelgrounds", "lobby", "jamesroom", "cellar", "rachelsroom", "concerthall"}},
    {"level2",
     {"chapel", "hotelneighborhood", "lobby2", "jamesroom2", "catacombs", "strangeroom", "beyondthelabyrinth"}},
    {"level3", {"strangeroom3", "basement", "concerthall3", "attic", "rachelsroom3", "hotelroof", "lobby3"}},
    {"levelext",
     {"betweenworldsext", "lobbyext", "jamesandjessicasroomext", "behindlabyrinthext", "ancientforestext",
      "hotelvicinityext", "jameshouseext", "jamesatticext"}},
};

struct State {
  std::vector<Place> places;
  std::string previewed;  // a place; "" when there is none
};
PerLevel<State> state;

// The pointer goes into the vector, so it holds only while no place is added; that happens in Init
// alone.
Place* find(const std::string& name) {
  const auto place =
      std::find_if(state->places.begin(), state->places.end(), [&](const Place& p) { return p.name == name; });
  return place == state->places.end() ? nullptr : &*place;
}

// The last place to which the story has led: he may have gone on from there into a scene or a mini-game.
const Place* place_of_player() {
  const auto& entered = game_data.current().common.entered;
  // Goes back from the newest entry. If the last three are a lobby he has visited, a scene and a
  // mini-game, the two that aren't on the map are passed over and the lobby is found.
  for (auto screen = entered.rbegin(); screen != entered.rend(); ++screen)
    if (const Place* place = find(common::GetObjectName(*screen)); place && place->visited) return place;
  return nullptr;
}

int screen_of_chapter() {
  const auto runs = [](const Screen& s) { return game_data.current().common.chapter == s.chapter; };
  const auto screen = std::find_if(SCREENS.begin(), SCREENS.end(), runs);
  // A chapter that has no entry gets screen 1.
  return screen == SCREENS.end() ? 1 : int(screen - SCREENS.begin()) + 1;
}

void end_preview() {
  scene::set(PREVIEW, {.playing = false});
  // The name is cleared as it is read, so a further call finds no place and leaves cursor and
  // popup alone. That lets the timer, a new preview and Close all call this freely.
  const Place* place = find(std::exchange(state->previewed, ""));
  if (!place) return;
  common_impl::SetCursor(CURSOR_DEFAULT);
  common_impl::PopupHide();
  int_map_impl::Light(*place, false);
}

void preview(const std::string& place) {
  // The earlier place goes dark first, so no more than one is lit.
  end_preview();
  state->previewed = place;
  common_impl::SetCursor(CURSOR_HAND);
  common_impl::PopupShow(place);
  int_map_impl::Light(*find(place), true);
  motion::After(PREVIEW, PREVIEW_TIME, end_preview);
}

void travel(const std::string& place) {
  const std::string screen = "rm_" + place;
  // A release on the place where he already is only closes the map.
  if (room::GetCurrent() != screen) common::GotoRoom(screen);
  Close();
}

// To the rooms of what the player has earned and collected; the story stays where it is.
void visit_collection(const std::string& collection) {
  Close();
  common_impl::EnterRmWithoutInterface("rm_" + collection);
}

}  // namespace

void Init() {
  for (size_t i = 0; i < SCREENS.size(); ++i)
    for (const std::string place : SCREENS[i].places) {
      state->places.push_back({place, int(i) + 1});
      // The handlers keep the name, not the entry, because a later push_back may move the entries.
      int_map_impl::Add(
          state->places.back(), [=] { preview(place); }, [=] { travel(place); });
    }
  for (const std::string collection : {"achievements", "collectibles", "collectibles2"})
    interface::BindButton(
        "obj_map_btn_bonus_" + collection, [=] { visit_collection(collection); },
        "spr_map_btn_bonus_" + collection + "_focus");
  interface::BindButton("obj_map_btn_close", Close);
  scene::detach("int_map_impl");  // it hangs there only while it is shown
}

void Show() {
  overlay::Come(overlay::MAP, {Close});
  const Place* player = place_of_player();
  // Before he has visited any place of the map, the chapter decides which screen opens, and no
  // player is drawn.
  int_map_impl::ShowScreen(player ? player->screen : screen_of_chapter());
  for (const Place& place : state->places) int_map_impl::Mark(place);
  if (player) int_map_impl::ShowPlayer(*player);
  // Input stays locked until the map has come in.
  common_impl::Lock(true);
  int_map_impl::ShowAnim([] { common_impl::Lock(false); });
}

void Close() {
  // The map counts as closed once it begins to leave, so a second call can't start the hiding
  // again.
  if (!IsOpen()) return;
  end_preview();
  int_map_impl::HideAnim(overlay::Leave(overlay::MAP));
}

bool IsOpen() { return overlay::IsOpen(overlay::MAP); }

void VisitMapRoom(const std::string& name) {
  if (Place* place = find(name)) place->visited = true;
}

void LockMapRoom(const std::string& name, bool on) {
  if (Place* place = find(name)) place->locked = on;
}

void ActiveTaskRoom(const std::string& name, bool on) {
  if (Place* place = find(name)) place->active = on;
}

}  // namespace int_map
