#pragma once  // The open close-ups, one over another, and their zooms.
#include <functional>
#include <string>
#include <vector>

#include "shared/mod_common.h"

namespace subroom {

void Init();
void Open(const std::string& zz, const std::string& frame, const common::Zoom&);
void Close(bool lingers);  // the field around it then takes presses a moment longer than it is seen
void CloseAll();
std::vector<std::string> GetList();    // from the bottom, without those that close
bool IsAnim();                         // something zooms
bool Lingers();                        // one has shut by itself, and the field around it still takes presses
bool IsOpen();                         // even while the last one closes
bool IsOpened(const std::string& zz);  // its zoom is over

// ---- No chapter uses this

void Define(const std::string& zz);  // an empty table of its moments: PreOpen, Open, PreClose, Close

}  // namespace subroom

namespace subroom_impl {  // how it looks

void Show(const std::string& zz, const common::Zoom&, const std::string& frame, std::function<void()> end);
void Hide(const std::string& zz, const common::Zoom&, bool others_stay, std::function<void()> end);

}  // namespace subroom_impl
