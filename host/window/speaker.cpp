#include "host/window/speaker.h"

#include <SDL2/SDL.h>

#include <filesystem>

#include "host/files.h"
#include "host/window/image.h"

namespace host {

namespace {

constexpr int RATE = 44100, SIDES = 2;

double wave(double frequency, double t) { return std::sin(2 * M_PI * frequency * t); }
double struck(double t, double seconds) { return t < 0 ? 0 : std::exp(-t / seconds) * std::min(1.0, t * 400); }
double bell_note(double frequency, double t) {
  return struck(t, 0.5) * (wave(frequency, t) + 0.4 * wave(2.76 * frequency, t) * struck(t, 0.12) +
                           0.2 * wave(5.4 * frequency, t) * struck(t, 0.05));
}
double semitones(int up) { return 440 * std::pow(2, up / 12.0); }

// A sound of a kind at a moment, -1 to 1, quietly.
using Tone = double (*)(double t);
double click(double t) { return 0.25 * struck(t, 0.012) * (wave(1900, t) + 0.6 * wave(640, t)); }
double knock(double t) {
  return 0.4 * (struck(t, 0.05) * wave(170 - 300 * t, t) + struck(t, 0.014) * wave(820, t) * 0.5);
}
double chime(double t) {
  return 0.13 * (bell_note(semitones(12), t) + bell_note(semitones(19), t - 0.07) + bell_note(semitones(24), t - 0.14));
}
double triumph(double t) {
  return 0.1 * (bell_note(semitones(3), t) + bell_note(semitones(7), t - 0.14) + bell_note(semitones(10), t - 0.28) +
                bell_note(semitones(15), t - 0.42) + bell_note(semitones(19), t - 0.42));
}
double refusal(double t) { return 0.18 * (struck(t, 0.09) * wave(196, t) + struck(t - 0.11, 0.13) * wave(147, t)); }
double rustle(double t) {
  return 0.3 * std::pow(std::sin(std::min(1.0, t * 4) * M_PI), 2.0) * (noise(t * 9000, 0.5) - 0.5);
}
double latch(double t) {
  return 0.2 * (struck(t, 0.03) * wave(2300, t) + struck(t - 0.09, 0.06) * (wave(1150, t) + wave(310, t)));
}
double magic(double t) {
  double sum = 0;
  for (int i = 0; i < 6; ++i) sum += bell_note(semitones(15 + 5 * i % 17), t - 0.06 * i);
  return 0.06 * sum;
}

Tone tone_named(const std::string& path) {
  static constexpr std::pair<const char*, Tone> KINDS[] = {
      {"wrong", refusal}, {"win", triumph},   {"achiev", triumph}, {"task", triumph}, {"hint", magic},
      {"morph", magic},   {"ghost", magic},   {"amulet", magic},   {"ho_sfx", chime}, {"get", chime},
      {"take", chime},    {"collect", chime}, {"paper", rustle},   {"page", rustle},  {"map", rustle},
      {"lock", latch},    {"key", latch},     {"coin", latch},     {"click", click},  {"clk", click},
      {"menu", click},    {"skip", rustle},   {"opn", rustle}};
  const std::string name = path.substr(path.rfind('/') + 1);
  for (const auto& [word, tone] : KINDS)
    if (name.find(word) != name.npos) return tone;
  return knock;
}

// Music: slow, soft chords, now and then a bell; each path has its own.
double music(double t, int seed) {
  constexpr int CHORDS[][3] = {{-24, -17, -9},  {-28, -21, -12}, {-31, -24, -16},
                               {-26, -19, -10}, {-29, -20, -12}, {-22, -17, -14}};
  constexpr double BAR = 6, LENGTH = 48;
  double sum = 0;
  for (int bar = int(t / BAR) - 1; bar <= int(t / BAR); ++bar) {
    const int around = (bar + int(LENGTH / BAR)) % int(LENGTH / BAR);
    const double since = t - bar * BAR, swell = smooth(0, 2.5, since) * smooth(2 * BAR, BAR, since);
    for (const int note : CHORDS[int(chance(around, 0, seed) * 6)])
      sum += swell * (wave(semitones(note), t) + 0.3 * wave(semitones(note + 12) * 1.003, t)) * 0.035;
    for (int beat = 0; beat < 4; ++beat)
      if (chance(around, beat + 1, seed) < 0.4)
        sum += 0.022 *
               bell_note(semitones(CHORDS[int(chance(around, 0, seed) * 6)][beat % 3] + 24), since - beat * BAR / 4);
  }
  return sum;
}

std::vector<Sint16> samples(double seconds, const std::function<double(double)>& tone) {
  std::vector<Sint16> out(size_t(seconds * RATE) * SIDES);
  in_parallel(64, [&](int part) {
    const size_t count = out.size() / SIDES, from = count * part / 64, to = count * (part + 1) / 64;
    for (size_t i = from; i < to; ++i)
      out[i * SIDES] = out[i * SIDES + 1] = Sint16(32000 * std::clamp(tone(double(i) / RATE), -1.0, 1.0));
  });
  return out;
}

}  // namespace

Speaker::Speaker() {
  open = SDL_InitSubSystem(SDL_INIT_AUDIO) == 0 && Mix_OpenAudio(RATE, AUDIO_S16SYS, SIDES, 1024) == 0;
  if (open) Mix_AllocateChannels(int(tracks.size()));
}

Speaker::~Speaker() {
  if (open) Mix_HaltChannel(-1);
  for (auto& [path, sound] : sounds) Mix_FreeChunk(sound.first);
  if (open) Mix_CloseAudio();
}

Mix_Chunk* Speaker::sound_at(const std::string& path, sound::Channel channel) {
  const auto [entry, fresh] = sounds.try_emplace(path);
  auto& [chunk, made] = entry->second;
  if (!fresh) return chunk;
  for (const char* ending : {".ogg", ".wav"})
    if (const auto file = asset(path + ending); !chunk && !file.empty() && std::filesystem::exists(file))
      chunk = Mix_LoadWAV(file.c_str());
  if (chunk || channel == sound::Channel::VOICE || channel == sound::Channel::AMBIENCE) return chunk;
  const int seed = int(std::hash<std::string>()(path) & 0xffff);
  if (channel == sound::Channel::MUSIC)
    made = samples(48, [&](double t) { return music(t, seed); });
  else
    made = samples(1.4, tone_named(path));
  return chunk = Mix_QuickLoad_RAW(reinterpret_cast<Uint8*>(made.data()), Uint32(made.size() * sizeof(Sint16)));
}

int Speaker::track_of(int number) const {
  for (size_t i = 0; i < tracks.size(); ++i)
    if (tracks[i].number == number) return int(i);
  return -1;
}

void Speaker::play(int number, sound::Channel channel, const std::string& path, bool loop, double fade_in) {
  Mix_Chunk* chunk = open ? sound_at(path, channel) : nullptr;
  if (!chunk) return;
  const int loops = loop ? -1 : 0, track = fade_in > 0 ? Mix_FadeInChannel(-1, chunk, loops, int(fade_in * 1000))
                                                       : Mix_PlayChannel(-1, chunk, loops);
  if (track < 0) return;  // more at once than anybody can tell apart
  tracks[track] = {number, channel};
  Mix_Volume(track, int(volumes[int(channel)] * MIX_MAX_VOLUME));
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
