// All the widgets that this game has, a line each.
#include "interface/int_achievements.h"
#include "interface/int_button_mini_ho.h"
#include "interface/int_button_task.h"
#include "interface/int_buttons.h"
#include "interface/int_collectibles.h"
#include "interface/int_deploy_inv.h"
#include "interface/int_dialog_hint.h"
#include "interface/int_dialog_secret.h"
#include "interface/int_dialog_task.h"
#include "interface/int_lock.h"
#include "interface/int_morph_secret.h"
#include "interface/int_panel_notification.h"
#include "interface/int_taskpanel_secret.h"
#include "interface/int_timer_secret.h"
#include "shared/interface/hud.h"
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

// Joins each widget's name to the functions and settings it is run with. A new widget needs a line
// here, and one in WIDGET_SETS if it is to have a height by kind of chapter; the name has to be
// spelt alike in both. Init is a plain function where one fits. The hint and skip buttons share
// int_recharge::Init, which wants to know which of them it serves, so each wraps it in a lambda.
// int_button_morph has nothing to set up here and gets an empty lambda, so that its Init can still
// be called.
const std::vector<Widget>& Widgets() {
  // Lines with field names must keep the order in which Widget declares them, and fields left out
  // take their defaults. In the short lines the values go by position, so the two zeros before a
  // WideScreenUpdate only fill the places ahead of it. x and x_wide are the places in the normal
  // and the wide view: int_button_menu goes from 71 to -14, 85 further left, and int_button_guide
  // from 923 to 1013, 90 further right. A widget that places itself brings a WideScreenUpdate
  // instead, as int_timer_secret does. The hud values are joined with |, so one widget can belong
  // to several groups, as int_button_skip does to three.
  static const std::vector<Widget> widgets = {
      {"int_frame_subroom", int_frame_subroom::Init},
      {"int_taskheader", int_taskheader::Init},
      {.name = "int_taskpanel", .Init = int_taskpanel::Init, .hud = hud::PANELS},
      {.name = "int_itempanel", .Init = int_itempanel::Init, .hud = hud::PANELS},
      {.name = "int_dialog_ho", .Init = int_dialog_ho::Init, .hud = hud::PANELS},
      {"int_dialog_character", int_dialog_character::Init, 0, 0, int_dialog_character_impl::WideScreenUpdate},
      {"int_dialog", int_dialog::Init},
      {"int_dialog_story", int_dialog_story::Init, 0, 0, int_dialog_story_impl::WideScreenUpdate},
      {"int_dialog_video", int_dialog_video::Init, 0, 0, int_dialog_video_impl::WideScreenUpdate},
      {.name = "int_dialog_hint", .Init = int_dialog_hint::Init, .hud = hud::PANELS},
      {.name = "int_popup", .Init = int_popup::Init, .hud = hud::PANELS},
      {.name = "int_tutorial", .Init = int_tutorial::Init, .hud = hud::PANELS},
      {.name = "int_map", .Init = int_map::Init, .hud = hud::PANELS},
      {"int_strategy_guide", int_strategy_guide::Init},
      {"int_blackbartext", int_blackbartext::Init},
      {"int_effects", int_effects::Init},
      {"int_pause", int_pause::Init},
      {"int_window", int_window::Init},
      {"int_lock", int_lock::Init},
      {.name = "int_button_menu", .Init = int_buttons::InitMenu, .x = 71, .x_wide = -14, .hud = hud::BUTTONS},
      {.name = "int_button_map", .Init = int_buttons::InitMap, .x = 55, .x_wide = -30, .hud = hud::BUTTONS},
      {.name = "int_button_guide", .Init = int_buttons::InitGuide, .x = 923, .x_wide = 1013, .hud = hud::BUTTONS},
      {.name = "int_button_hint",
       .Init = [] { int_recharge::Init(int_recharge::HINT); },
       .x = 920,
       .x_wide = 1010,
       .hud = hud::BUTTONS | hud::CLOCKS},
      {.name = "int_button_skip",
       .Init = [] { int_recharge::Init(int_recharge::SKIP); },
       .x = 920,
       .x_wide = 1010,
       .hud = hud::PANELS | hud::CLOCKS | hud::SKIP},
      {.name = "int_button_info", .Init = int_buttons::InitInfo, .DIRECTION = -1, .POSITION = 58, .hud = hud::PANELS},
      {.name = "int_button_reset", .Init = int_buttons::InitReset, .DIRECTION = -1, .POSITION = 57, .hud = hud::PANELS},
      {"int_panel_notification", int_panel_notification::Init, -1, 0},
      {.name = "int_achievements", .Init = int_achievements::Init, .DIRECTION = -1, .hud = hud::BUTTONS | hud::CLOCKS},
      {.name = "int_button_all_collectibles", .Init = int_collectibles::Init, .DIRECTION = 1, .hud = hud::BUTTONS},
      {.name = "int_button_collectibles", .Init = int_collectibles::InitRare, .DIRECTION = 1, .hud = hud::BUTTONS},
      {.name = "int_button_collectibles2", .Init = int_collectibles::InitPieces, .DIRECTION = 1, .hud = hud::BUTTONS},
      {.name = "int_button_morph", .Init = [] {}, .DIRECTION = 1, .hud = hud::BUTTONS},
      {"int_button_mini_ho", int_button_mini_ho::Init},
      {.name = "int_inventory", .Init = int_inventory::Init, .hud = hud::BUTTONS | hud::STRIP},
      {.name = "int_deploy_inv", .Init = int_deploy_inv::Init, .hud = hud::PANELS},
      {"int_button_lock", int_buttons::InitLock},
      {"int_button_task", int_button_task::Init},
      {.name = "int_dialog_task",
       .Init = int_dialog_task::Init,
       .WideScreenUpdate = int_dialog_task::WideScreenUpdate,
       .hud = hud::PANELS},
      {.name = "int_dialog_secret", .Init = int_dialog_secret::Init, .hud = hud::PANELS},
      {.name = "int_taskpanel_secret", .Init = int_taskpanel_secret::Init, .hud = hud::PANELS},
      {.name = "int_morph_secret",
       .Init = int_morph_secret::Init,
       .WideScreenUpdate = int_morph_secret::WideScreenUpdate,
       .hud = hud::PANELS},
      {.name = "int_timer_secret",
       .Init = int_timer_secret::Init,
       .WideScreenUpdate = int_timer_secret::WideScreenUpdate,
       .hud = hud::PANELS | hud::CLOCKS},
  };
  // The list is built at the first call and lives until the program ends, so callers may hold on
  // to the reference. It is const and the same for every call; what changes during play must be
  // kept elsewhere.
  return widgets;
}

}  // namespace interface
