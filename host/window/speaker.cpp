#include "host/window/speaker.h"

#include <SDL2/SDL.h>

#include <algorithm>
#include <filesystem>
#include <span>

#include "host/files.h"
#include "host/window/tones.h"

namespace host {

namespace {

constexpr int RATE = 44100, SIDES = 2;

// A stand-in is made as it is heard, on the mixer's thread, in the place of a silence: it takes no memory, and no frame
// waits for it.
constexpr double SILENCE = 0.05;  // seconds, over and over

struct Sounding {
  Tone tone;
  long long sample = 0;
};

void sound_on(int, void* stream, int bytes, void* data) {
  Sounding& sounding = *static_cast<Sounding*>(data);
  const std::span out(static_cast<Sint16*>(stream), size_t(bytes) / sizeof(Sint16));
  for (size_t i = 0; i + SIDES <= out.size(); i += SIDES)
    out[i] = out[i + 1] = Sint16(32000 * std::clamp(sounding.tone.at(double(sounding.sample++) / RATE), -1.0, 1.0));
}

void sounded(int, void* data) { delete static_cast<Sounding*>(data); }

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
  for (const auto& [path, chunk] : recordings) Mix_FreeChunk(chunk);
  Mix_FreeChunk(silence);
  Mix_CloseAudio();
}

Mix_Chunk* Speaker::recording_at(const std::string& path) {
  const auto [entry, fresh] = recordings.try_emplace(path);
  Mix_Chunk*& chunk = entry->second;
  if (!fresh) return chunk;
  for (const char* ending : {".ogg", ".wav"})
    if (const auto file = asset(path + ending); !chunk && !file.empty() && std::filesystem::exists(file))
      chunk = Mix_LoadWAV(file.c_str());
  return chunk;
}

int Speaker::track_of(int number) const {
  for (size_t i = 0; i < tracks.size(); ++i)
    if (tracks[i].number == number) return int(i);
  return -1;
}

void Speaker::play(int number, sound::Channel channel, const std::string& path, bool loop, double fade_in) {
  if (!open) return;
  Mix_Chunk* recording = recording_at(path);
  const Tone tone = recording ? Tone() : tone_of(path, channel, loop);
  if (!recording && !tone.at) return;
  const int track = Mix_GroupAvailable(-1);
  if (track < 0) return;  // more at once than anybody can tell apart
  tracks[track] = {number, channel};
  Mix_Volume(track, int(volumes[int(channel)] * MIX_MAX_VOLUME));  // first: a fade rises to it
  Mix_Chunk* chunk = recording ? recording : silence;
  const int loops = loop ? -1 : int(tone.seconds / SILENCE);
  if (tone.at) Mix_RegisterEffect(track, sound_on, sounded, new Sounding{tone});
  if (fade_in > 0)
    Mix_FadeInChannel(track, chunk, loops, int(fade_in * 1000));
  else
    Mix_PlayChannel(track, chunk, loops);
}

void Speaker::stop(int number, double fade_out) {
  const int track = track_of(number);
  if (track < 0) return;
  if (fade_out > 0)
    Mix_FadeOutChannel(track, int(fade_out * 1000));
  else
    Mix_HaltChannel(track);
  tracks[track] = {};
}

void Speaker::pause(int number, bool on) {
  const int track = track_of(number);
  if (track >= 0) on ? Mix_Pause(track) : Mix_Resume(track);
}

void Speaker::set_volume(sound::Channel channel, double volume) {
  volumes[int(channel)] = volume;
  if (!open) return;
  for (size_t i = 0; i < tracks.size(); ++i)
    if (tracks[i].number && tracks[i].channel == channel) Mix_Volume(int(i), int(volume * MIX_MAX_VOLUME));
}

}  // namespace host
