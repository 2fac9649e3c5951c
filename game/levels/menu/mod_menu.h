#pragma once  // The menu: the intro, the main menu, and what can be looked at without playing.
#include <string>

#include "shared/modules.h"

namespace menu {

void Start(const std::string& parameter);
inline std::string enter_from;                           // "" as the game starts; game, extra or expedition out of a chapter

}

Module rm_intro();
Module rm_menu();
