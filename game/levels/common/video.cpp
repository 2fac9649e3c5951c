// The films of the story: nothing else is heard while they play.
#include "levels/common/video.h"

#include "levels/common/audio.h"
#include "shared/interface/int_blackbartext.h"
#include "shared/interface/mod_interface.h"

namespace common_impl {

void PlayDialogVideo(const std::string& video, std::function<void(bool skipped)> end, const Film& film) {
  constexpr double FADE = 2;
  int_blackbartext::Hide();
  const std::vector<std::string> ambience = GetAudio("env");
  StopMusEnv();
  StopAllEnv();
  const auto finish = [=](bool skipped) {
    EnvPlay(ambience, FADE);
    PlayMusEnv();
    interface::DialogVideoHide();
    if (const auto& next = skipped && film.skip_func ? film.skip_func : end) next(skipped);
  };
  const auto skip = [=] {
    scene::stop(video);
    finish(true);
  };
  interface::DialogVideoShow(video, film.block_input, skip, film.skip_time);
  scene::play(video, [=] { finish(false); });
}

}  // namespace common_impl
