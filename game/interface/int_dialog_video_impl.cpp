// The film's subtitles fade in and out.
#include "shared/interface/int_dialog_video.h"
#include "shared/interface/telling.h"
#include "shared/motion.h"

namespace int_dialog_video_impl {

namespace {
constexpr char SUBTITLE[] = "txt_int_dialog_video_subtitle";
constexpr double SUBTITLE_TIME = 0.3;
}  // namespace

void WideScreenUpdate() { telling::KeepRight("obj_int_dialog_video_skip", 465); }

// The words change at once, even if the former subtitle is still fading; only the opacity takes
// its time.
void SubtitleShowAnim(const std::string& text) {
  scene::set(SUBTITLE, {.text = text});
  motion::FadeRest(SUBTITLE, 1, SUBTITLE_TIME, {}, 3);
}

// Only the opacity goes to 0. The text stays set until the next subtitle replaces it.
void SubtitleHideAnim() { motion::FadeRest(SUBTITLE, 0, SUBTITLE_TIME, {}, 3); }

}  // namespace int_dialog_video_impl
