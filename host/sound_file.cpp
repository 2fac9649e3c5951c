#include "host/sound_file.h"

#include <cstdint>
#include <unordered_map>

#include "host/files.h"

namespace host {

namespace {

double number_at(const std::string& file, size_t at, int bytes) {  // the lowest byte first
  double number = 0;
  for (int i = bytes - 1; i >= 0; --i) number = number * 256 + (at + i < file.size() ? uint8_t(file[at + i]) : 0);
  return number;
}

// The last page says how many samples there are up to its end, the first one how many make a second.
double ogg_seconds(const std::string& file) {
  const size_t head = file.find("\1vorbis"), last = file.rfind("OggS");
  const double rate = head == file.npos ? 0 : number_at(file, head + 12, 4);
  return rate > 0 ? number_at(file, last + 6, 8) / rate : 0;
}

double wav_seconds(const std::string& file) {
  const size_t format = file.find("fmt "), data = file.find("data", format);
  const double rate = data == file.npos ? 0 : number_at(file, format + 16, 4);  // bytes a second
  return rate > 0 ? number_at(file, data + 4, 4) / rate : 0;
}

}  // namespace

double recorded_seconds(const std::string& path) {
  static std::unordered_map<std::string, double> known;  // by file: a path may lead elsewhere in the next run
  for (const auto& [ending, measure] : {std::pair(".ogg", &ogg_seconds), {".wav", &wav_seconds}}) {
    const std::string file = asset(path + ending);
    if (const auto entry = known.find(file); entry != known.end()) return entry->second;
    if (const auto content = read_file(file)) return known[file] = measure(*content);
  }
  return 0;
}

}  // namespace host
