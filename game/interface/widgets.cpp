// All the widgets that this game has, a line each.
#include "interface/int_lock.h"
#include "shared/interface/int_frame_subroom.h"
#include "shared/interface/int_popup.h"
#include "shared/interface/int_window.h"
#include "shared/interface/widget.h"

namespace interface {

const std::vector<Widget>& Widgets() {
  static const std::vector<Widget> widgets = {
    {"int_frame_subroom", int_frame_subroom::Init},
    {"int_popup", int_popup::Init},
    {"int_window", int_window::Init},
    {"int_lock", int_lock::Init},
  };
  return widgets;
}

}
