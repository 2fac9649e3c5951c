#pragma once  // The list of what is to be found in a hidden-object scene.
#include <string>
#include <vector>

#include "shared/interface/mod_interface.h"

namespace int_taskpanel {

void Init();
void Show(const std::vector<interface::HoTask>&, bool with_header = false);  // named by their texts
void Hide(bool with_header = false);
void CompleteTask(const std::string& screen, const std::string& task, const std::string& object, bool no_anim,
                  bool no_sound);
int ObjectsLeft();  // to find
void SetTaskMark(const std::string& task, bool);
void Switch();      // it comes before the strip, where there is a header
void ShowHoHint();  // points at something that can be found now

// ---- Its look: the usual one, or that of a chapter with the task header

inline constexpr char PANEL[] = "int_taskpanel_impl";
inline constexpr int LINES = 12;

struct Find {
  std::string object;
  int line, left;  // lines count from 1; how many of its task are still to be found
  bool no_anim, no_sound;
};
struct Skin {
  scene::Colour open, marked, completed;  // of a task's line
  void (*Init)() = [] {};
  void (*ShowAnim)(), (*HideAnim)();
  void (*CompleteTaskAnim)(const Find&, const scene::Handler& end);
};

}  // namespace int_taskpanel

namespace int_taskpanel_impl {

extern const int_taskpanel::Skin SKIN;
void ClearTasks();
void SetTask(int line, const interface::HoTask&, const int_taskpanel::Skin&);

// ---- No chapter uses these

void HideTextPanel(const std::string& scene);  // its own list, obj_<scene>_taskpanel, takes the lines' place
void ShowTextPanel(const std::string& scene);

}  // namespace int_taskpanel_impl

namespace int_taskheader_taskpanel_impl {

extern const int_taskpanel::Skin SKIN;
void TaskHeaderShowAnim();
void TaskHeaderHideAnim();

}  // namespace int_taskheader_taskpanel_impl
