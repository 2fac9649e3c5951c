#pragma once  // A picture that tells something of the story, with its words below. A press goes on. No chapter has one.
#include <functional>
#include <string>

#include "platform/scene.h"

namespace int_dialog_story {

void Init();
// Opens it, or only changes the text while the same picture shows. What a press and a skip bring is up to the two
// handlers.
void Show(const std::string& picture, const std::string& text, scene::Handler go_on, scene::Handler skip,
          double skip_after);
void Hide();
void ContinueClick();  // both do nothing while it is closed
void SkipClick();
std::string GetPicture();  // "" when it is closed

}  // namespace int_dialog_story

namespace int_dialog_story_impl {

void WideScreenUpdate();
void ChangeAnim(const std::string& text);

}  // namespace int_dialog_story_impl
