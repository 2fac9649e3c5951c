#pragma once  // How everybody else drives the widgets. An operation whose widget the chapter doesn't have does nothing.
#include <functional>
#include <optional>
#include <string>

#include "platform/scene.h"
#include "shared/interface/widget.h"

namespace interface {

inline constexpr char TOP[] = "int_top";                 // lies over every widget: flying items and the like

void Init();                                             // at every start
void Destroy();                                          // as the level ends

// ---- Close-ups and windows
void ConstructFrameSubroom(double width, double height, const std::optional<scene::Point>& button);
void ShowFrameSubroom(const std::string& zz, const std::string& frame);
void HideFrameSubroom();
void BlockSubroomClose(bool);

struct WindowOptions {
  std::function<void()> shown = {};                      // fills in the texts and buttons
  scene::Point from = {512, 384}, to = {512, 384};
};
void WindowShow(const std::string& window, const WindowOptions& = {});
void WindowHide(const std::string& window);

// ---- The label of what lies under the pointer, or has been pressed
void PopupShow(const std::string& text, const std::vector<Value>& parameters = {});
void PopupHide();

// ---- The input lock
void LockShow(const std::string& name = "");
void LockHide(const std::string& name = "");

}
