#include "levels/menu/mod_menu.h"

#include "shared/interface/mod_interface.h"
#include "shared/mod_common.h"

namespace menu {

void Start(const std::string& parameter) {
  interface::WidgetsAdd(&interface::WidgetRow::menu);
  enter_from = parameter;
  common::MenuLoad(parameter, {
    {"rm_intro", rm_intro},
    {"rm_menu", rm_menu},
  });
  common::ProjectSet();
}

}
