#pragma once  // What the characters say, line by line, beside the picture of who speaks. A press goes on.
#include <string>

#include "shared/interface/mod_interface.h"

namespace int_dialog_character {

// Where the figures stand that speak.
inline constexpr char STAGE[] = "obj_int_dialog_character_scene";

void Init();
void Show(const std::string& dialogue, const interface::CharacterLine&, bool can_skip);    // opens it, or changes its line
void Hide();
bool IsReady();                                          // the line is there, and a press goes on

}

namespace int_dialog_character_impl {

void WideScreenUpdate();
void SetLine(const interface::CharacterLine&);
void ChangeAnim(const interface::CharacterLine&, scene::Handler end);

}
