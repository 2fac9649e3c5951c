#include "host/window/speaker.h"

#include <SDL2/SDL.h>

#include <algorithm>
#include <functional>
#include <memory>
#include <span>

#include "host/recording.h"
#include "host/stand_ins/tones.h"

namespace host {

namespace {

constexpr int RATE = 44100, SIDES = 2;

// What plays is made as it is heard, on the mixer's thread, in the place of a silence: it takes hardly any memory, and
// no frame waits for it.
constexpr double SILENCE = 0.05;  // seconds, over and over

using Samples = std::span<Sint16>;  // left and right by turns
using Source = std::function<void(Samples)>;

void sound_on(int, void* stream, int bytes, void* source) {
  (*static_cast<Source*>(source))({static_cast<Sint16*>(stream), size_t(bytes) / sizeof(Sint16)});
}

void sounded(int, void* source) { delete static_cast<Source*>(source); }

Source source_of(const Tone& tone) {
  return [tone, sample = 0LL](Samples out) mutable {
    for (size_t i = 0; i + SIDES <= out.size(); i += SIDES)
      out[i] = out[i + 1] = Sint16(32000 * std::clamp(tone.at(double(sample++) / RATE), -1.0, 1.0));
  };
}

Source source_of(std::shared_ptr<Recording> recording, bool loop) {
  const std::shared_ptr<SDL_AudioStream> converter(
      SDL_NewAudioStream(AUDIO_F32SYS, Uint8(recording->channels), recording->rate, AUDIO_S16SYS, SIDES, RATE),
      SDL_FreeAudioStream);
  return [=](Samples out) {
    const int wanted = int(out.size_bytes());
    while (SDL_AudioStreamAvailable(converter.get()) < wanted) {
      const std::vector<float> some = recording->next(loop);
      if (some.empty()) SDL_AudioStreamFlush(converter.get());
      if (some.empty() || SDL_AudioStreamPut(converter.get(), some.data(), int(some.size() * sizeof(float))) != 0)
        break;
    }
    const int got = std::max(0, SDL_AudioStreamGet(converter.get(), out.data(), wanted));
    std::fill(out.begin() + got / int(sizeof(Sint16)), out.end(), Sint16(0));
  };
}

}  // namespace

Speaker::Speaker() : zeros(size_t(SILENCE * RATE) * SIDES) {
  // No changes allowed: the stand-ins are made in this very format.
  open =
      SDL_InitSubSystem(SDL_INIT_AUDIO) == 0 && Mix_OpenAudioDevice(RATE, AUDIO_S16SYS, SIDES, 1024, nullptr, 0) == 0;
  if (!open) return;
  Mix_AllocateChannels(int(tracks.size()));
  silence = Mix_QuickLoad_RAW(reinterpret_cast<Uint8*>(zeros.data()), Uint32(zeros.size() * sizeof(Sint16)));
}

Speaker::~Speaker() {
  if (!open) return;
  Mix_HaltChannel(-1);
  Mix_FreeChunk(silence);
  Mix_CloseAudio();
}

int Speaker::track_of(int number) const {
  for (size_t i = 0; i < tracks.size(); ++i)
    if (tracks[i].number == number) return int(i);
  return -1;
}

void Speaker::play(int number, sound::Channel channel, const std::string& path, bool loop, double fade_in) {
  const int track = open ? Mix_GroupAvailable(-1) : -1;
  if (track < 0) return;  // more at once than anybody can tell apart
  double seconds = 0;
  Source source;
  if (std::shared_ptr<Recording> recording = open_recording(path)) {
    seconds = recording->seconds, source = source_of(std::move(recording), loop);
  } else if (const Tone tone = tone_of(path, channel, loop); tone.at) {
    seconds = tone.seconds, source = source_of(tone);
  } else {
    return;
  }
  tracks[track] = {number};
  // The player's volume is no business of the mixer, whose fades would bring back the one with which they began.
  Mix_Volume(track, MIX_MAX_VOLUME);
  const auto as_loud_as_wanted = [source = std::move(source), &volume = volumes[int(channel)]](Samples out) {
    source(out);
    const double share = volume;
    for (Sint16& sample : out) sample = Sint16(sample * share);
  };
  Mix_RegisterEffect(track, sound_on, sounded, new Source(as_loud_as_wanted));
  const int loops = loop ? -1 : int(seconds / SILENCE);
  if (fade_in > 0)
    Mix_FadeInChannel(track, silence, loops, int(fade_in * 1000));
  else
    Mix_PlayChannel(track, silence, loops);
}

void Speaker::stop(int number, double fade_out) {
  const int track = track_of(number);
  if (track < 0) return;
  if (fade_out > 0 && !Mix_Paused(track))  // what is paused doesn't fade either, and would stay for good
    Mix_FadeOutChannel(track, int(fade_out * 1000));
  else
    Mix_HaltChannel(track);
  tracks[track] = {};
}

void Speaker::pause(int number, bool on) {
  const int track = track_of(number);
  if (track < 0) return;
  tracks[track].paused = on;
  on ? Mix_Pause(track) : Mix_Resume(track);
}

void Speaker::hold(bool on) {
  if (!open) return;
  for (size_t i = 0; i < tracks.size(); ++i)
    if (!tracks[i].paused) on ? Mix_Pause(int(i)) : Mix_Resume(int(i));
}

void Speaker::set_volume(sound::Channel channel, double volume) { volumes[int(channel)] = volume; }

}  // namespace host
