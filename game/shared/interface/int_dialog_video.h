#pragma once  // Films of the story, which fill the view and can be skipped after a while.
#include <functional>
#include <string>

namespace int_dialog_video {

void Init();
// The film begins when it is played; `skip` is to end it, and to hide it. Without `block_input` the room takes presses.
void Show(const std::string& video, bool block_input, std::function<void()> skip, double skip_after);
void Hide();
void SkipClick();                    // does nothing while none is on view
std::string GetDialogVideoActive();  // "" when none is on view

}  // namespace int_dialog_video

namespace int_dialog_video_impl {

void WideScreenUpdate();
void SubtitleShowAnim(const std::string& text);
void SubtitleHideAnim();

}  // namespace int_dialog_video_impl
