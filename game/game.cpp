#include "game.h"

#include "interface/int_deploy_inv.h"
#include "interface/int_lock.h"
#include "shared/interface/int_window.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/mod_subroom.h"
#include "shared/modules.h"
#include "shared/save.h"

namespace game {

void Start(const std::string& level, const std::string& parameter) { common::Start(level, parameter); }
bool Call(const std::string& handler) { return modules::Call(handler); }
std::string Screen() { return room::IsSwitching() ? "" : room::GetCurrent(); }

bool IsOpen(const std::string& name) {
  return subroom::IsOpened(name) || (int_window::IsShown(name) && scene::get(name)->input) ||
         (interface::GetCurrentInv() == name && int_deploy_inv::IsOpened());
}

bool IsFree() { return !room::IsSwitching() && !subroom_impl::IsAnim() && !int_lock::IsLocked(); }
bool HasItem(const std::string& item) { return interface::InventoryHas(item); }
Value Saved() { return ToValue(game_data); }

}
