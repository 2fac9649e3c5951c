#pragma once  // The menu: the intro, the main menu, and what can be looked at without playing.
#include <string>

#include "shared/mod_common.h"

namespace menu {

void Start(const std::string& parameter);
// One that is heard as the pointer comes to it.
void BindButton(const std::string& button, std::function<void()> press, const std::string& focus = "");
void TellOfPicture(bool saved);  // that the player wanted for his own
inline std::string enter_from;   // "" as the game starts; else game, extra or expedition
inline int sneak_next_val = 0;   // 1: the sequel's button and screen offer a sneak peek in place of their question

}  // namespace menu

Module rm_intro();
Module rm_menu();
Module rm_credits();
Module rm_achievements();
Module rm_collectibles();
Module rm_collectibles2();
Module rm_extra();
Module rm_expedition();
Module rm_moregames();
Module rm_sequel();
