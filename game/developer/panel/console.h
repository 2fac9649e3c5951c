#pragma once  // The panel's command line, with a keyboard for touch screens. What is entered is logged, and never run.

namespace cheater {

void InitKeyboard();

}  // namespace cheater
