// All the widgets that this game has, a line each.
#include "interface/int_achievements.h"
#include "interface/int_button_mini_ho.h"
#include "interface/int_button_task.h"
#include "interface/int_buttons.h"
#include "interface/int_collectibles.h"
#include "interface/int_deploy_inv.h"
#include "interface/int_dialog_hint.h"
#include "interface/int_dialog_task.h"
#include "interface/int_lock.h"
#include "interface/int_panel_notification.h"
#include "shared/interface/int_blackbartext.h"
#include "shared/interface/int_dialog.h"
#include "shared/interface/int_dialog_character.h"
#include "shared/interface/int_dialog_ho.h"
#include "shared/interface/int_dialog_story.h"
#include "shared/interface/int_dialog_video.h"
#include "shared/interface/int_effects.h"
#include "shared/interface/int_frame_subroom.h"
#include "shared/interface/int_inventory.h"
#include "shared/interface/int_itempanel.h"
#include "shared/interface/int_map.h"
#include "shared/interface/int_pause.h"
#include "shared/interface/int_popup.h"
#include "shared/interface/int_recharge.h"
#include "shared/interface/int_strategy_guide.h"
#include "shared/interface/int_taskheader.h"
#include "shared/interface/int_taskpanel.h"
#include "shared/interface/int_tutorial.h"
#include "shared/interface/int_window.h"
#include "shared/interface/widget.h"

namespace interface {

const std::vector<Widget>& Widgets() {
  static const std::vector<Widget> widgets = {
      {"int_frame_subroom", int_frame_subroom::Init},
      {"int_taskheader", int_taskheader::Init},
      {"int_taskpanel", int_taskpanel::Init},
      {"int_itempanel", int_itempanel::Init},
      {"int_dialog_ho", int_dialog_ho::Init},
      {"int_dialog_character", int_dialog_character::Init, 0, 0, int_dialog_character_impl::WideScreenUpdate},
      {"int_dialog", int_dialog::Init},
      {"int_dialog_story", int_dialog_story::Init, 0, 0, int_dialog_story_impl::WideScreenUpdate},
      {"int_dialog_video", int_dialog_video::Init, 0, 0, int_dialog_video_impl::WideScreenUpdate},
      {"int_dialog_hint", int_dialog_hint::Init},
      {"int_popup", int_popup::Init},
      {"int_tutorial", int_tutorial::Init},
      {"int_map", int_map::Init},
      {"int_strategy_guide", int_strategy_guide::Init},
      {"int_blackbartext", int_blackbartext::Init},
      {"int_effects", int_effects::Init},
      {"int_pause", int_pause::Init},
      {"int_window", int_window::Init},
      {"int_lock", int_lock::Init},
      {.name = "int_button_menu", .Init = int_buttons::InitMenu, .x = 71, .x_wide = -14},
      {.name = "int_button_map", .Init = int_buttons::InitMap, .x = 55, .x_wide = -30},
      {.name = "int_button_guide", .Init = int_buttons::InitGuide, .x = 923, .x_wide = 1013},
      {.name = "int_button_hint", .Init = [] { int_recharge::Init(int_recharge::HINT); }, .x = 920, .x_wide = 1010},
      {.name = "int_button_skip", .Init = [] { int_recharge::Init(int_recharge::SKIP); }, .x = 920, .x_wide = 1010},
      {"int_button_info", int_buttons::InitInfo, -1, 58},
      {"int_button_reset", int_buttons::InitReset, -1, 57},
      {"int_panel_notification", int_panel_notification::Init, -1, 0},
      {"int_achievements", int_achievements::Init, -1, 0},
      {"int_button_all_collectibles", int_collectibles::Init, 1, 0},
      {"int_button_collectibles", int_collectibles::InitRare, 1, 0},
      {"int_button_collectibles2", int_collectibles::InitPieces, 1, 0},
      {"int_button_mini_ho", int_button_mini_ho::Init},
      {"int_inventory", int_inventory::Init},
      {"int_deploy_inv", int_deploy_inv::Init},
      {"int_button_lock", int_buttons::InitLock},
      {"int_button_task", int_button_task::Init},
      {"int_dialog_task", int_dialog_task::Init, 0, 0, int_dialog_task::WideScreenUpdate},
  };
  return widgets;
}

}  // namespace interface
