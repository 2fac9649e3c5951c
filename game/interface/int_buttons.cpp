/*
 * Binds buttons to messages with fixed names. The lock button also moves the inventory strip by
 * itself, and the guide button also counts its use on devices. The game that the info button
 * speaks of and the look of the lock come from outside, through SetInfo and SetLock, and can
 * change without a new binding.
 */
#include "interface/int_buttons.h"

#include "levels/common/touch/port.h"
#include "platform/device.h"
#include "shared/analytics.h"
#include "shared/interface/mod_interface.h"
#include "shared/per_level.h"

namespace int_buttons {

namespace {

PerLevel<std::string> mg_name;  // of the info button

void report(const std::string& button, const std::string& message) {
  interface::BindButton(button, [=] { messages::send(message); });
}

}  // namespace

void InitGuide() {
  interface::BindButton("obj_int_button_guide", [] {
    if (port::InDevices()) device::analytics(analytics::GUIDE_OPENED);
    messages::send("Event_ButtonGuide_Click");
  });
}

void InitMenu() { report("obj_int_button_menu", "Event_ButtonMenu_Click"); }
void InitReset() { report("obj_int_button_reset", "Event_ButtonReset_Click"); }

void InitInfo() {
  interface::BindButton("obj_int_button_info", [] {
    // The name is read at the press, not at the binding, so the message carries what SetInfo gave
    // last.
    messages::send("Event_ButtonInfo_Click", Value::Map{{"mg_name", *mg_name}});
  });
}

void SetInfo(const std::string& game) { mg_name = game; }

void InitLock() {
  scene::attach("int_button_lock", "obj_int_inventory_lock");
  interface::BindButton("obj_int_button_lock", [] {
    // After the message the strip follows the setting as it then stands: with autohide on it
    // closes, with it off it opens.
    messages::send("Event_ButtonLock_Click");
    (interface::InventoryAutoHideGet() ? interface::InventoryClose : interface::InventoryOpen)();
  });
}

void SetLock(bool autohide) {
  scene::set("spr_int_button_lock", {.visible = !autohide});
  scene::set("spr_int_button_unlock", {.visible = autohide});
}

void InitMap() {
  report("obj_int_button_map_button", "Event_ButtonMap_Click");
  // The last key returns to 0, where the first begins, so the needle does not jump when the loop
  // starts over.
  scene::animate(
      "spr_int_button_map_button_arrow", scene::Channel::ANGLE,  // a needle that never rests
      {{0, 1, 0}, {1, 3, 0.2}, {2, 3, -0.15}, {3, 3, 0.32}, {4, 3, -0.08}, {5.5, 3, 0.3}, {5.7, 3, 0.4}, {6.8, 2, 0}},
      {.loop = true});
}

}  // namespace int_buttons
