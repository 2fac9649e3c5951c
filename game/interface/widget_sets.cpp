// The widgets of each kind of chapter and how high they lie; equals in the order of this table.
#include "shared/this_game.h"

namespace interface {

// Marks a kind of chapter for which the widget has no height; 0 is a real height, as
// int_button_lock has in story and replay. The values go by position, name first and then the five
// columns, so a value left out would shift the rest of its row. Where heights are equal the order
// of the rows counts: int_button_info and int_button_reset both have 9 in story, and swapping them
// would change their order. The menu has int_pause at 666, just over int_window at 664, but under
// int_blackbartext at 1500; elsewhere its 1e7 tops the column.
constexpr double NONE = WidgetRow::NONE;
// clang-format off
constexpr WidgetRow WIDGET_SETS[] = {
  //                      story  expedition  replay  secretroom  menu
  {"int_button_menu",        20,         21,     21,         21, NONE},
  {"int_button_guide",       20,       NONE,   NONE,       NONE, NONE},
  {"int_button_hint",        11,       NONE,     12,         11, NONE},
  {"int_button_skip",        12,       NONE,     12,         12, NONE},
  {"int_button_info",         9,       NONE,      9,       NONE, NONE},
  {"int_button_reset",        9,       NONE,      9,       NONE, NONE},
  {"int_button_map",         21,       NONE,   NONE,       NONE, NONE},
  {"int_deploy_inv",          9,          9,      9,       NONE, NONE},
  {"int_inventory",           9,       NONE,      9,       NONE, NONE},
  {"int_button_lock",         0,       NONE,      0,       NONE, NONE},
  {"int_button_task",         1,       NONE,   NONE,       NONE, NONE},
  {"int_dialog_hint",         0,       NONE,   NONE,          0, NONE},
  {"int_dialog_task",        20,       NONE,   NONE,       NONE, NONE},
  {"int_dialog_character",    9,          8,      8,       NONE, NONE},
  {"int_frame_subroom",       8,          8,      8,       NONE,    8},
  {"int_taskpanel",          10,         10,     10,       NONE, NONE},
  {"int_itempanel",          16,          8,     14,       NONE, NONE},
  {"int_dialog_ho",          22,       NONE,     10,       NONE, NONE},
  {"int_effects",            11,         11,     11,       NONE,    4},
  {"int_dialog_story",       21,         13,     19,       NONE, NONE},
  {"int_dialog",             26,         11,     17,         22, NONE},
  {"int_dialog_video",       26,         12,     18,       NONE,    3},
  {"int_popup",              27,          9,     15,       NONE,    6},
  {"int_strategy_guide",     28,       NONE,   NONE,       NONE,    5},
  {"int_map",                26,         26,   NONE,       NONE, NONE},
  {"int_achievements",       18,         18,     25,         18, NONE},
  {"int_button_all_collectibles", 19,    19,   NONE,       NONE, NONE},
  {"int_button_collectibles2", 18,       18,     25,       NONE, NONE},
  {"int_button_collectibles", 18,        18,     25,       NONE, NONE},
  {"int_button_mini_ho",     18,       NONE,   NONE,       NONE, NONE},
  {"int_panel_notification",  0,          0,      0,       NONE, NONE},
  {"int_taskpanel_secret", NONE,       NONE,   NONE,          5, NONE},
  {"int_morph_secret",     NONE,       NONE,   NONE,          5, NONE},
  {"int_timer_secret",     NONE,       NONE,   NONE,          5, NONE},
  {"int_dialog_secret",    NONE,       NONE,   NONE,         22, NONE},
  {"int_tutorial",           27,         15,     21,         27, NONE},
  {"int_window",            664,        664,    664,        664,  664},
  {"int_blackbartext",     1500,       1500,   1500,       1500, 1500},
  {"int_lock",             1501,       1501,   1501,       1501, 1501},
  {"int_pause",             1e7,        1e7,    1e7,        1e7,  666},
};
// clang-format on

std::span<const WidgetRow> WidgetSets() { return WIDGET_SETS; }

}  // namespace interface
