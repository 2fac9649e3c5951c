/*
 * Connects the platform to the modules of the game. Start names the chapters and their start
 * functions before it hands over to common::Start, which gets the level as a mere name. The
 * questions are passed on to the modules that hold the state, and nothing is kept here, so an
 * answer holds for the moment of the call.
 */
#include "game.h"

#include "developer/mod_cheater.h"
#include "interface/int_deploy_inv.h"
#include "interface/int_lock.h"
#include "levels/common/cmn.h"
#include "levels/common/dialogue.h"
#include "levels/level1/mod_level1.h"
#include "levels/level2/mod_level2.h"
#include "levels/level3/mod_level3.h"
#include "levels/levelexp/mod_levelexp.h"
#include "levels/levelext/mod_levelext.h"
#include "levels/levelscr/mod_levelscr.h"
#include "levels/menu/mod_menu.h"
#include "levels/secretroom/mod_secretroom.h"
#include "shared/interface/int_dialog_character.h"
#include "shared/interface/int_dialog_story.h"
#include "shared/interface/int_dialog_video.h"
#include "shared/interface/int_window.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/mod_subroom.h"
#include "shared/modules.h"
#include "shared/overlay.h"
#include "shared/save.h"

namespace game {

void Start(const std::string& level, const std::string& parameter) {
  common::AddChapter("menu", menu::Start);
  common::AddChapter("level1", level1::Start);
  common::AddChapter("level2", level2::Start);
  common::AddChapter("level3", level3::Start);
  common::AddChapter("levelext", levelext::Start);
  common::AddChapter("levelexp", levelexp::Start);
  common::AddChapter("levelscr", levelscr::Start);
  common::AddChapter("secretroom", secretroom::Start);
  common::SetCheater(cheater::Load);
  common::Start(level, parameter);
}

bool Call(const std::string& handler) { return modules::Call(handler); }
std::string Screen() { return room::IsSwitching() ? "" : room::GetCurrent(); }

// Asks the owners in turn, as the name may belong to a close-up, a window, a deploy view, a note,
// a video, a story picture or a dialogue. Being shown is not enough for a window: its object must
// also take input, and it is looked up after IsShown has said yes.
bool IsOpen(const std::string& name) {
  return subroom::IsOpened(name) || (int_window::IsShown(name) && scene::get(name)->input) ||
         (interface::GetCurrentInv() == name && int_deploy_inv::IsOpened()) || common_impl::GetOpenNote() == name ||
         int_dialog_video::GetDialogVideoActive() == name || int_dialog_story::GetPicture() == name ||
         (common_impl::GetCurrentDialogue() == name && int_dialog_character::IsReady());
}

bool IsFree() { return overlay::IsSettled() && !subroom::Lingers() && !int_lock::IsLocked(); }
bool HasItem(const std::string& item) { return interface::InventoryHas(item); }

// Nothing and false differ: nothing means that no record was found for the element, false that
// there is one and it is not done.
std::optional<bool> IsDone(const std::string& element) {
  const ElementRecord* record = common_impl::FindRecord(element);
  return record ? std::optional<bool>(record->done) : std::nullopt;
}

Value Saved() { return ToValue(game_data); }

}  // namespace game
