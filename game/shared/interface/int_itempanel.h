#pragma once  // Loose things of a hidden-object scene, to be dragged to their places in it. No chapter has any.
#include <string>
#include <vector>

#include "shared/interface/item_row.h"
#include "shared/interface/widget.h"

namespace int_itempanel {

void Init();
void Show(const std::vector<std::string>& items);  // itm_<scene>_<name>, whose place is obj_<scene>_<name>
void Hide();                                       // what is left goes back to where it came from
bool HasObject(const std::string& item);
void DeleteObject(const std::string& item);
bool IsEmpty();
void ShowObject(const std::string& item);  // pages to it
void ShowHoHint();                         // points at one of them and at its place

}  // namespace int_itempanel

namespace int_itempanel_impl {

inline constexpr interface::RowLook ROW = {.step = 76, .scale = 0.68, .scale_focus = 0.75, .arrows_wait = false};
inline constexpr interface::Way FROM_BELOW = {scene::Channel::Y, 811, 710, 0.4, 3, 3};

}  // namespace int_itempanel_impl
