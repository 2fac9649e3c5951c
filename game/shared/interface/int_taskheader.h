#pragma once  // Two tabs in a hidden-object scene: the player chooses whether its list or the inventory lies in front.
//
// A chapter that wants it adds it before the two panels, which then stand one behind the other. None has it yet.
#include <string>

#include "shared/interface/widget.h"

namespace int_taskheader {

void Init();
void Show();
void Hide();
void Choose(const std::string& tab);  // "inventory" or "taskpanel"
// For a panel's Init: it moves a step back at Command_<name>_DecreaseZ, and one forward at ..._IncreaseZ.
void FollowDepth(const std::string& widget, const std::string& name);

}  // namespace int_taskheader

namespace int_taskheader_impl {

// The strip first sinks out of the way. All three then rise together.
inline constexpr double WAIT = 0.6, TIME = 0.6;
inline constexpr interface::Way RISE = {scene::Channel::Y, 854, 676, TIME, 2, 1, WAIT};

}  // namespace int_taskheader_impl
