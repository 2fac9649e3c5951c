#include "host/recording.h"

#include <unordered_map>

#include "host/files.h"
#include "platform/device.h"

namespace host {

namespace {

constexpr sf_count_t AT_ONCE = 1024;
constexpr int MOST_CHANNELS = 8;  // that a loudspeaker's two can be mixed from

}  // namespace

std::vector<float> Recording::next(bool again) {
  std::vector<float> samples(size_t(AT_ONCE * channels));
  sf_count_t count = sf_readf_float(file.get(), samples.data(), AT_ONCE);
  if (count <= 0 && again && sf_seek(file.get(), 0, SEEK_SET) == 0)
    count = sf_readf_float(file.get(), samples.data(), AT_ONCE);
  samples.resize(size_t(std::max<sf_count_t>(0, count) * channels));
  return samples;
}

std::unique_ptr<Recording> open_recording(const std::string& path) {
  std::error_code error;
  for (const char* ending : {".ogg", ".wav"}) {
    const std::string file = asset(path + ending);
    if (!std::filesystem::exists(file, error)) continue;
    SF_INFO info{};
    std::unique_ptr<SNDFILE, int (*)(SNDFILE*)> opened(sf_open(file.c_str(), SFM_READ, &info), sf_close);
    const std::string trouble = !opened                         ? sf_strerror(nullptr)
                                : info.frames <= 0              ? "It is empty."
                                : info.frames == SF_COUNT_MAX   ? "Its end is missing."
                                : info.channels > MOST_CHANNELS ? "It has too many channels."
                                                                : "";
    if (trouble.empty())
      return std::unique_ptr<Recording>(
          new Recording{std::move(opened), info.samplerate, info.channels, double(info.frames) / info.samplerate});
    device::warn("the recording " + file + " can't be played: " + trouble);
  }
  return nullptr;
}

double recorded_seconds(const std::string& path) {
  static std::unordered_map<std::string, double> known;  // with the folders: a path may lead elsewhere in the next run
  const auto [entry, fresh] = known.try_emplace(device::setting("assets") + "|" + path);
  if (fresh)
    if (const auto recording = open_recording(path)) entry->second = recording->seconds;
  return entry->second;
}

}  // namespace host
