// The films of the story: nothing else is heard while they play.
#include "levels/common/video.h"

#include "levels/common/audio.h"
#include "shared/interface/int_blackbartext.h"
#include "shared/interface/mod_interface.h"

namespace common_impl {

void PlayDialogVideo(const std::string& video, std::function<void(bool skipped)> end) {
  constexpr double SKIP_AFTER = 3, FADE = 2;
  int_blackbartext::Hide();
  const std::vector<std::string> ambience = GetAudio("env");
  StopMusEnv();
  StopAllEnv();
  const auto finish = [=](bool skipped) {
    EnvPlay(ambience, FADE);
    PlayMusEnv();
    interface::DialogVideoHide();
    if (end) end(skipped);
  };
  const auto skip = [=] {
    scene::stop(video);
    finish(true);
  };
  interface::DialogVideoShow(video, true, skip, SKIP_AFTER);
  scene::play(video, [=] { finish(false); });
}

}  // namespace common_impl
