// Passages: grm_<from>_<to> to a location, gho_ to a hidden-object scene, gmg_ to a mini-game, gzz_ into a close-up.
#include "levels/common/gates.h"

#include <map>

#include "levels/common/cmn.h"
#include "levels/common/touch/port.h"
#include "platform/input.h"
#include "shared/interface/mod_interface.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace common_impl {

namespace {

constexpr double HOVER_TIME = 0.3;
constexpr char SIGN[] = "spr_way_back";
constexpr scene::Point SIGN_PLACE = {512, 635};

struct State {
  std::map<std::string, std::vector<std::string>> events;  // by <location> <close-up>
};
PerLevel<State> state;

// A close-up's gate shows its sparkle under the pointer, a mere area its <gate>_focus. Where a scene or a game waits
// the sparkle is always seen.
std::string hover_art(const std::string& gate) {
  const auto object = scene::get(gate);
  return object && (object->picture.empty() || LeadsToGame(gate)) ? gate + "_focus" : gate;
}

// Where the way leads on screen: down and out at the bottom, to a side at the edges, else ahead.
Cursor direction(const std::string& gate) {
  const scene::Point at = scene::scene_position(gate);
  if (at.y > 600) return CURSOR_DOWN;
  return at.x < 200 ? CURSOR_LEFT : at.x > 824 ? CURSOR_RIGHT : CURSOR_UP;
}

// A passage that its scene file gives no place becomes the sign at the bottom of the view.
void make_way_back(const std::string& gate) {
  if (const auto o = scene::get(gate); o->x != 0 || o->y != 0 || o->hit_rect.width > 0) return;
  const auto [width, height] = scene::drawn_size(SIGN);
  scene::set(gate,
             {.x = SIGN_PLACE.x, .y = SIGN_PLACE.y, .hit_rect = scene::Rect{-width / 2, -height / 2, width, height}});
  ShowWayBack(gate, SIGN_PLACE);
  scene::copy_object(std::string(SIGN) + "_focus", gate + "_focus", gate);
}

}  // namespace

bool LeadsToGame(const std::string& gate) { return gate.starts_with("gho_") || gate.starts_with("gmg_"); }

void ShowWayBack(const std::string& gate, scene::Point place) {
  const scene::Point at = scene::scene_position(gate);
  scene::copy_tree(SIGN, "_" + gate, gate);
  scene::set(SIGN + ("_" + gate), {.x = place.x - at.x, .y = place.y - at.y});
}

void GotoRm(const std::string& location) { cmn::GotoRoom("rm_" + location); }
void GotoHo(const std::string& scene) { cmn::GotoRoom("ho_" + scene); }
void GotoMg(const std::string& game) { cmn::GotoRoom("mg_" + game); }
void GotoZz(const std::string& place, const std::string& frame, const common::Zoom& zoom) {
  cmn::GotoSubRoom("zz_" + place, frame, zoom);
}

void GateMouseEnter(Cursor cursor, const std::string& place, const std::string& gate) {
  input::set_cursor(cursor);
  motion::FadeRest(hover_art(gate), 1, HOVER_TIME);
  if (!place.empty()) PopupShow(place);
}

void GateMouseLeave(const std::string& gate) {
  input::set_cursor(CURSOR_DEFAULT);
  motion::FadeRest(hover_art(gate), 0, HOVER_TIME);
  PopupHide();
}

void PopupShow(const std::string& place) { interface::PopupShow("pop_" + place); }
void PopupHide() { interface::PopupHide(); }

void BindGates(const std::string& screen) {
  port::FixGrmInput(screen);
  const std::string from = common::GetObjectName(screen);
  for (const auto& gate : scene::children("obj_" + from + "_gates")) {
    const std::string kind = common::GetObjectPrefix(gate), start = kind + "_" + from + "_";
    if (!gate.starts_with(start) || gate.ends_with("_focus")) continue;
    const std::string to = gate.substr(start.size());
    if (kind == "grm") make_way_back(gate);
    const Cursor cursor = kind == "grm" ? direction(gate) : kind == "gmg" ? CURSOR_HAND : CURSOR_LOUPE;
    if (!scene::handler(gate, &scene::Change::press))
      scene::set(gate, {.press = [=] {
                   if (kind == "gzz")
                     GotoZz(to);
                   else
                     cmn::GotoRoom(kind.substr(1) + "_" + to);
                 }});
    scene::set(gate, {.enter = [=] { GateMouseEnter(cursor, to, gate); }, .leave = [=] { GateMouseLeave(gate); }});
  }
}

void SetRoomEvents(const std::string& location, const std::string& zz, const std::vector<std::string>& elements) {
  state->events[location + " " + zz] = elements;
}

void CheckZz(const std::string& location, const std::string& zz, const std::string& piece) {
  const auto events = state->events.find(location + " " + zz);
  if (events == state->events.end() || (!piece.empty() && !IsGetCollect2(piece))) return;
  for (const auto& element : events->second)
    if (!IsEventDone(element)) return;
  scene::remove("gzz_" + common::GetObjectName(location) + "_" + common::GetObjectName(zz));
  if (common::IsInSubRoom()) common::CloseSubRoom();
}

}  // namespace common_impl
