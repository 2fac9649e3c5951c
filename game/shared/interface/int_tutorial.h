#pragma once  // One page of the tutorial: a bubble with up to three answers, and arrows at what it speaks of.
#include <string>
#include <vector>

#include "shared/interface/mod_interface.h"

namespace int_tutorial {

void Init();
bool IsActive();                            // from the moment it shows until it has faded out
void Show(const interface::TutorialPage&);  // after the one on view has faded out
void Hide();
void MouseDown(const std::string& answer);  // yes, no or skipall
bool GetTutorialActive();                   // it waits for an answer

bool IsOutdated(const std::vector<interface::TutorialArrow>&);  // a developer has completed what they point at

// ---- No chapter uses these

void ForceShowEnd();  // it counts as shown, though it still fades in
void ForceHideEnd();  // and as gone

}  // namespace int_tutorial

namespace int_tutorial_impl {

void Init();
void SetPage(const interface::TutorialPage&);
void ArrowShow(size_t number, const interface::TutorialArrow&);
void ArrowHide(size_t number);

}  // namespace int_tutorial_impl
