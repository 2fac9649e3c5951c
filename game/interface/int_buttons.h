#pragma once  // The plain buttons around the view. Each reports its press; who acts on it stands in
              // common_messages.cpp.

namespace int_buttons {

void InitGuide();
void InitInfo();
void InitLock();  // of the inventory strip
void SetLock(bool autohide);
void InitMap();
void InitMenu();
void InitReset();

}  // namespace int_buttons
