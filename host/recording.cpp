#include "host/recording.h"

#include <cstring>
#include <unordered_map>

#include "host/files.h"
#include "platform/device.h"

namespace host {

namespace {

constexpr sf_count_t AT_ONCE = 1024;
constexpr int MOST_CHANNELS = 8;  // that a loudspeaker's two can be mixed from

// The library finds an .ogg's length only right at the file's end, where a tag may lie. The last page has it, too: it
// counts the samples. SF_COUNT_MAX: that page is missing.
sf_count_t length_before_tag(const std::string& ogg) {
  constexpr size_t KIND = 5, SAMPLES = 6, PARTS = 26, HEADER = 27;
  constexpr char LAST = 4;
  for (size_t page = 0, end; ogg.compare(page, 4, "OggS") == 0 && page + HEADER <= ogg.size(); page = end) {
    const size_t parts = uint8_t(ogg[page + PARTS]);
    end = page + HEADER + parts;
    for (size_t part = 0; part < parts && end <= ogg.size(); ++part) end += uint8_t(ogg[page + HEADER + part]);
    if (end > ogg.size()) break;
    sf_count_t length = 0;
    std::memcpy(&length, &ogg[page + SAMPLES], sizeof length);
    if (ogg[page + KIND] & LAST) return length;
  }
  return SF_COUNT_MAX;
}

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
    if (opened && info.frames == SF_COUNT_MAX) info.frames = length_before_tag(read_file(file).value_or(""));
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
