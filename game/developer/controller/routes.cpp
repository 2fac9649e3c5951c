// The way from place to place. The bot has no map: it tells from the names of the gates what leads where.
#include <algorithm>

#include "developer/controller/controller.h"
#include "platform/device.h"
#include "shared/chapter.h"
#include "shared/mod_common.h"

namespace botcontroller {

using common::GetObjectName;
using std::string;

namespace {

// From rm_hall to zz_box the gate is gzz_hall_box: the kind is that of the target.
string BotMakeGate(const string& from, const string& to) {
  return "g" + common::GetObjectPrefix(to) + "_" + GetObjectName(from) + "_" + GetObjectName(to);
}
bool leads(const string& from, const string& to) { return scene::exists(BotMakeGate(from, to)); }

// Whether the story opens the first before the second.
bool BotIsRoomChild(const string& first, const string& second) {
  // Whichever opening comes first in the bot's order decides; if neither is listed the answer is
  // false.
  for (const string& element : GetProgressNames()) {
    if (element == "opn_" + GetObjectName(first)) return true;
    if (element == "opn_" + GetObjectName(second)) return false;
  }
  return false;
}

bool BotIsParentRoom(const string& room, const string& other) { return run->BotGateConnection[room].parent == other; }

void connect(const string& parent, const string& child) {
  run->BotGateConnection[parent].childs.push_back(child);
  // A place keeps one parent, the last one connected, though it may stand among the childs of
  // several.
  run->BotGateConnection[child].parent = parent;
}

// Close-ups aren't linked at the start but when a search reaches them. The first screen with a
// gate to it becomes the parent, and a known one is left as it is.
void BotMakeZzGateConnections(const string& zz) {
  if (!zz.starts_with("zz") || run->BotGateConnection.contains(zz)) return;
  for (const string& screen : game::chapter.room_names)
    if (screen.starts_with("rm_") && leads(screen, zz)) return connect(screen, zz);
}

// Depth first from a place; gives the one from which the sought one is reached, or "".
string BotGetConnectedZRM(const string& sought, const string& place, std::set<string>& visited) {
  BotMakeZzGateConnections(place);
  const auto node = run->BotGateConnection.find(place);
  if (node == run->BotGateConnection.end()) return "";
  // A copy, because a deeper call may link a close-up to this same place and so lengthen its
  // childs during the loop.
  std::vector<string> neighbours = node->second.childs;
  neighbours.push_back(node->second.parent);
  for (const string& next : neighbours) {
    if (next.empty() || !visited.insert(next).second) continue;
    if (next == sought) return place;
    if (const string hop = BotGetConnectedZRM(sought, next, visited); !hop.empty()) return hop;
  }
  return "";
}

void give_up(const string& why) {
  device::trace("Error:: can't reach " + why + " >> " + BotGetNextProgressName());
  // Set before the stop, so that BotIsGameLocked reports a lock from here on; state isn't cleared
  // by BotStop.
  state->BotLockNow = true;
  BotStop("no way there");
}

void BotInvDeployClose() { BotTryObjClick("spr_int_deploy_inv_close"); }
void BotZzClose() { BotTryObjClick("obj_int_frame_subroom_button_" + common::GetCurrentSubRoom()); }

void open_item(const string& view) {
  const string item = GetObjectName(view);
  // If the item can't be shown yet, nothing more is done in this move. The bot gives up only when
  // it is on show and still refuses the click.
  if (bot::BotInvObjShow(item) && !BotTryObjClick(item))
    give_up("'" + view + "'. There is no '" + item + "' in inventory");
}

void walk_to(const string& place) {
  const string here = common::GetCurrentRoom();
  std::set<string> visited = {place};
  // The search runs backwards, from the goal to here, so the place it returns is the next one to
  // enter. With a, b and c in a row, standing in a and wanting c, it goes from c to b, meets a,
  // and gives b.
  const string hop = BotGetConnectedZRM(here, place, visited);
  if (hop.empty()) return give_up(place + " from " + here);
  // The way back to a parent is taken by calling the gate's handlers, the way forward with the
  // mouse.
  BotTryObjClick(BotMakeGate(here, hop), BotIsParentRoom(here, hop));
}

}  // namespace

void BotMakeGateConnections() {
  auto& graph = run->BotGateConnection;
  const auto& screens = game::chapter.room_names;
  for (const string& location : screens) {
    if (!location.starts_with("rm_")) continue;
    graph.try_emplace(location);
    for (const string& other : screens) {
      if (other == location) continue;
      if (leads(location, other) && BotIsRoomChild(location, other)) connect(location, other);
      // Only the parent is noted here; the entry in childs is made when the outer loop comes to
      // the other screen.
      if (leads(other, location) && BotIsRoomChild(other, location)) graph[location].parent = other;
    }
  }
  // The gate into a scene that is won may be gone while the bot is still in there.
  for (const string& scene : screens) {
    if (graph.contains(scene)) continue;
    // These are the screens still without a node. A gate in either direction will do, so that the
    // way out is known even when the way in has vanished.
    for (const string& other : screens)
      if (other != scene && graph.contains(other) && (leads(other, scene) || leads(scene, other)))
        connect(other, scene);
  }
}

bool BotTryGoTo(const string& place) {
  // The game's own exception comes before the bot's rules, and counts as the move if it acts.
  if (modules::Call("botcontroller_impl", "BotExceptionHandler", {"BotTryGoTo", place})) return true;
  const string here = BotGetCurrentPlace();
  if (here == place) return false;
  // The top layer is left first, one per call, and the caller has to ask again until false says
  // the bot has arrived. True doesn't promise that the click was accepted.
  if (here.starts_with("deploy_"))
    BotInvDeployClose();
  else if (common::IsInSubRoom())
    BotZzClose();
  else if (place.starts_with("deploy_"))
    open_item(place);
  else
    walk_to(place);
  return true;
}

}  // namespace botcontroller
