/*
 * Runs a film from Show to Hide, with one film at a time, and keeps the device awake meanwhile.
 * The film's name in the state marks it as on view. Subtitles come separately, by message, and
 * don't touch that state.
 */
#include "shared/interface/int_dialog_video.h"

#include "platform/device.h"
#include "shared/interface/telling.h"
#include "shared/interface/widget.h"
#include "shared/overlay.h"
#include "shared/per_level.h"
#include "shared/save.h"
#include "shared/this_game.h"

namespace int_dialog_video {

namespace {

constexpr char WIDGET[] = "int_dialog_video", BLOCKER[] = "obj_int_dialog_video_input";

struct State {
  std::string video;
  std::function<void()> skip;
};
PerLevel<State> state;

void press_skip() {
  // Counted here, not in SkipClick, so only a press on the skip control counts.
  ++game_data.achievements.custom.no_skip_vid;
  SkipClick();
}

void keep_awake(bool on) {
  if (port::InDevices()) device::keep_awake(on);
}

void subtitle(const Value& line) {
  if (line["show"].truth())
    int_dialog_video_impl::SubtitleShowAnim(line["text_id"].text());
  else
    int_dialog_video_impl::SubtitleHideAnim();
}

}  // namespace

void Init() {
  telling::Init(WIDGET, press_skip);
  scene::set(BLOCKER, {.input = false});
  interface::Listen(messages::SUBTITLE, subtitle);
}

void Show(const std::string& video, bool block_input, std::function<void()> skip, double skip_after) {
  if (!state->video.empty()) return;
  overlay::Come(overlay::FILM, {.shield = block_input});
  telling::Open(WIDGET, video, skip_after);
  keep_awake(true);
  state = {video, std::move(skip)};
  telling::BringForward(WIDGET, video);
  scene::set(BLOCKER, {.input = block_input});
}

void Hide() {
  const std::string video = std::exchange(*state, {}).video;
  if (video.empty()) return;
  // The blocker and the wakefulness last until the closing has ended, though the state is already
  // empty by then.
  telling::Close(WIDGET, overlay::FILM, video, [=] {
    scene::detach(video);
    scene::set(BLOCKER, {.input = false});
    keep_awake(false);
  });
}

void SkipClick() {
  if (state->video.empty()) return;
  telling::NoteSkip();
  // Taken out before the call, so one film is skipped once, even if the handler calls Hide.
  if (const auto skip = std::exchange(state->skip, {})) skip();
}

std::string GetDialogVideoActive() { return state->video; }

}  // namespace int_dialog_video
