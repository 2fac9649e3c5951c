/*
 * Turns a location into a place to look around in: its gates go, except those into close-ups, and
 * one broad gate at the bottom leads back to the menu's expedition. Then the story's events are
 * replayed on it. ExpeditionLoadRoom runs these steps in order on the current room, whose gates
 * must hang under obj_<name>_gates.
 */
#include "levels/common/expedition.h"

#include "levels/common/cmn.h"
#include "shared/mod_room.h"

namespace common_impl {

namespace {

constexpr scene::Rect BAND = {0, -160, 1024, 160};  // from the lower edge
constexpr scene::Point SIGN_PLACE = {512, 726};     // there is no strip of items here

void ExpeditionGateDelete(const std::string& gates) {
  for (const auto& gate : scene::children(gates))
    if (gate.find("gzz") == gate.npos) scene::remove(gate);
}

// With the gate at y 768 in its parent, BAND takes presses from 608 down to 768. ShowWayBack
// subtracts the gate's own place, so the sign still lands on SIGN_PLACE.
void ExpeditionGateCreate(const std::string& gate, const std::string& gates) {
  const std::string light = gate + "_focus";
  scene::create(scene::Kind::NODE, gate,
                {.y = 768,
                 .depth = -1,  // what lies in it can still be pressed
                 .hit_rect = BAND,
                 .press = [] { common::LevelSwitch("menu", "expedition"); },
                 .enter = [light] { GateMouseEnter(CURSOR_DOWN, "expedition", light); },
                 .leave = [light] { GateMouseLeave(light); }},
                gates);
  scene::copy_object("spr_expedition_exit_light", light, gate);
  ShowWayBack(gate, SIGN_PLACE);
}

// All happens that the location or everybody waits for, but nothing is collected.
void ExpeditionExecuteEvents(const std::string& location) {
  std::vector<std::string> events;
  for (const auto& event : common::GetEvents()) {
    if (event.find("collect") != event.npos) continue;
    if (common::GetSubscribers(event, location).empty() && common::GetSubscribers(event, common::INSTANT).empty())
      continue;
    // Marked done in this first pass, before a handler runs, so that one which asks about another
    // event of the list finds it done.
    Record(event) = {.done = 1, .start = 1};
    events.push_back(event);
  }
  cmn::story_is_told = true;
  for (const auto& event : events) common::CallEventHandler(event);
  cmn::story_is_told = false;
}

}  // namespace

void ExpeditionLoadRoom() {
  const std::string location = room::GetCurrent(), name = common::GetObjectName(location);
  const std::string gates = "obj_" + name + "_gates";
  ExpeditionGateDelete(gates);
  ExpeditionGateCreate("grm_" + name + "_expedition", gates);
  ExpeditionExecuteEvents(location);
}

}  // namespace common_impl
