#pragma once  // What the characters say, line by line, beside the picture of who speaks. A press goes on.
#include <string>

#include "shared/interface/mod_interface.h"

namespace int_dialog_character {

// Where the figures stand that speak.
inline constexpr char STAGE[] = "obj_int_dialog_character_scene";

struct Choice {
  std::string text, icon;  // something that the player may say
};

void Init();
void Show(const std::string& dialogue, const interface::CharacterLine&,
          const interface::CharacterOptions&);  // opens it, or changes its line
void Hide();
void ContinueClick();  // both do nothing while nobody talks
void SkipClick();
bool IsReady();  // the line is there, and a press goes on

}  // namespace int_dialog_character

namespace int_dialog_character_impl {

inline constexpr size_t MOST_CHOICES = 3;
inline constexpr double CHOICES_TIME = 0.5;  // that they take to slide in

void WideScreenUpdate();
void SpeakerShowAnim(const std::string& speaker);
void SpeakerHideAnim();
void SetLine(const interface::CharacterLine&);
void ChangeAnim(const interface::CharacterLine&, scene::Handler end);
void ChoicesShowAnim(const std::vector<int_dialog_character::Choice>&, std::function<void(size_t)> choose,
                     scene::Handler end);
void ChoicesHideAnim(scene::Handler end);

}  // namespace int_dialog_character_impl
