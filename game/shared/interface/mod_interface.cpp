#include "shared/interface/mod_interface.h"

#include "interface/int_lock.h"
#include "shared/interface/int_frame_subroom.h"
#include "shared/interface/int_popup.h"
#include "shared/interface/int_window.h"

namespace interface {

void ConstructFrameSubroom(double width, double height, const std::optional<scene::Point>& button) {
  if (Has("int_frame_subroom")) int_frame_subroom::Construct(width, height, button);
}
void ShowFrameSubroom(const std::string& zz, const std::string& frame) {
  if (Has("int_frame_subroom")) int_frame_subroom::Show(zz, frame);
}
void HideFrameSubroom() {
  if (Has("int_frame_subroom")) int_frame_subroom::Hide();
}
void BlockSubroomClose(bool on) {
  if (Has("int_frame_subroom")) int_frame_subroom::BlockClose(on);
}

void WindowShow(const std::string& window, const WindowOptions& options) {
  if (Has("int_window")) int_window::Show(window, options);
}
void WindowHide(const std::string& window) {
  if (Has("int_window")) int_window::Hide(window);
}

void PopupShow(const std::string& text, const std::vector<Value>& parameters) {
  if (Has("int_popup")) int_popup::Show(text, parameters);
}
void PopupHide() {
  if (Has("int_popup")) int_popup::Hide();
}

void LockShow(const std::string& name) { int_lock::Show(name); }
void LockHide(const std::string& name) { int_lock::Hide(name); }

}
