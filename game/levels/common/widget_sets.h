#pragma once  // The widgets of each kind of chapter and how high they lie; equals in the order of this table.
#include "shared/interface/widget.h"

namespace interface {

inline constexpr double NONE = -1;
inline constexpr WidgetRow WIDGET_SETS[] = {
  //                      story  expedition  replay  secretroom  menu
  {"int_frame_subroom",       8,          8,      8,       NONE,    8},
  {"int_popup",              27,          9,     15,       NONE,    6},
  {"int_window",            664,        664,    664,        664,  664},
  {"int_lock",             1501,       1501,   1501,       1501, 1501},
};

}
