#pragma once  // Makes recordings where a test or a measurement wants real ones.
#include <sndfile.h>

#include <cmath>
#include <string>
#include <vector>

constexpr double HUM = 440, HUM_LOUDNESS = 0.2;

// That hum under some noise, as Ogg Vorbis or, by the file's ending, as WAV.
inline void write_recording(const std::string& file, double seconds, int rate = 44100, int channels = 2) {
  SF_INFO info{};
  info.samplerate = rate;
  info.channels = channels;
  info.format = file.ends_with(".wav") ? SF_FORMAT_WAV | SF_FORMAT_PCM_16 : SF_FORMAT_OGG | SF_FORMAT_VORBIS;
  SNDFILE* out = sf_open(file.c_str(), SFM_WRITE, &info);
  std::vector<float> some(size_t(rate) * size_t(channels));
  unsigned chance = 1;
  for (sf_count_t left = std::lround(seconds * rate), at = 0; left > 0; left -= rate) {
    for (float& sample : some) {
      chance = chance * 1664525 + 1013904223;
      sample = float(HUM_LOUDNESS * std::sin(HUM * 2 * M_PI * double(at++ / channels) / rate) +
                     0.05 * (chance / 4294967296.0 - 0.5));
    }
    sf_writef_float(out, some.data(), std::min<sf_count_t>(left, rate));
  }
  sf_close(out);
}
