#pragma once  // Hidden-object scenes, by their bare names. What a close-up holds counts as one, too.
#include <string>
#include <vector>

#include "shared/this_game.h"

namespace common_impl {

void InitHo(const std::string& scene);                                  // at the first visit: nothing found yet
void SetMarkedTask(const std::string& scene, const std::string& task);  // its object must be uncovered first
void UnmarkTask(const std::string& scene, const std::string& task);
// `screen` is the scene, or the close-up that holds one; "": the screen on view.
void HoTaskFind(const std::string& object, const std::string& task, const std::string& screen = "",
                bool no_anim = false, bool no_sound = false);
// A save is outside input. Of the finds that it has, those that are among the hidden ones, each once.
std::vector<FoundEntry> CheckedFinds(const std::vector<FoundEntry>& saved, const std::vector<FoundEntry>& hidden);
void DialogHo_Hide(const std::string& scene);

// ---- No chapter uses this

bool HoItemFind(const std::string& item);  // a drop of itm_<scene>_<name>: is it on obj_<scene>_<name>?

}  // namespace common_impl
