#pragma once  // The list of what is to be found in a hidden-object scene.
#include <string>
#include <vector>

#include "shared/interface/mod_interface.h"

namespace int_taskpanel {

void Init();
void Show(const std::vector<interface::HoTask>&);  // named by their texts
void Hide();
void CompleteTask(const std::string& screen, const std::string& task, const std::string& object, bool no_anim,
                  bool no_sound);
int ObjectsLeft();  // to find
void SetTaskMark(const std::string& task, bool);
void ShowHoHint();  // points at something that can be found now

}  // namespace int_taskpanel

namespace int_taskpanel_impl {

void Init();
void ShowAnim();
void HideAnim();
void HideTextPanel(const std::string& scene);  // its own list, obj_<scene>_taskpanel, takes the lines' place
void ShowTextPanel(const std::string& scene);
void ClearTasks();
void SetTask(int line, const interface::HoTask&);  // lines count from 1
void CompleteTaskAnim(const std::string& object, int line, int left, bool no_sound, scene::Handler end);

}  // namespace int_taskpanel_impl
