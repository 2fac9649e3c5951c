#include "shared/interface/mod_interface.h"

#include "interface/int_lock.h"
#include "interface/int_panel_notification.h"
#include "shared/interface/int_frame_subroom.h"
#include "shared/interface/int_popup.h"
#include "shared/interface/int_recharge.h"
#include "shared/interface/int_window.h"

namespace interface {

namespace { constexpr Way FROM_LEFT_EDGE = {scene::Channel::X, -138, 0, 0.5, 2, 1}; }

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

void ButtonHintShow() { PartShow("obj_int_button_hint_impl"); }
void ButtonHintHide() { PartHide("obj_int_button_hint_impl"); }
void ButtonHintUse() { int_recharge::Use(int_recharge::HINT); }
void ButtonHintReload(double share) { int_recharge::Reload(int_recharge::HINT, share); }
double ButtonHintGetTime() { return int_recharge::GetTime(int_recharge::HINT); }
void ButtonSkipShow() { PartShow("obj_int_button_skip_impl"); }
void ButtonSkipHide() { PartHide("obj_int_button_skip_impl"); }
void ButtonSkipUse() { int_recharge::Use(int_recharge::SKIP); }
void ButtonSkipReload(double share) { int_recharge::Reload(int_recharge::SKIP, share); }
double ButtonSkipGetTime() { return int_recharge::GetTime(int_recharge::SKIP); }
void ButtonInfoShow() { PartShow("obj_int_button_info_impl_root", FROM_LEFT_EDGE); }
void ButtonInfoHide() { PartHide("obj_int_button_info_impl_root", FROM_LEFT_EDGE); }
void ButtonResetShow() { PartShow("obj_int_button_reset_impl_root", FROM_LEFT_EDGE); }
void ButtonResetHide() { PartHide("obj_int_button_reset_impl_root", FROM_LEFT_EDGE); }

void PanelNotificationShow(const std::string& type, const scene::Change& text) {
  if (Has("int_panel_notification")) int_panel_notification::Show(type, text);
}
void PanelNotificationHide() {
  if (Has("int_panel_notification")) int_panel_notification::Hide();
}

void LockShow(const std::string& name) { int_lock::Show(name); }
void LockHide(const std::string& name) { int_lock::Hide(name); }

}
