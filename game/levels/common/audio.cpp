// The sounds of the rules: which ones play in each register, and the background music that takes turns.
#include "levels/common/audio.h"

#include <algorithm>
#include <map>
#include <set>

#include "levels/common/mod_common_impl.h"
#include "levels/common/sound_paths.h"
#include "platform/device.h"
#include "platform/sound.h"
#include "shared/chapter.h"
#include "shared/mod_room.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace common_impl {

namespace {

constexpr double MUSIC_FADE = 2.5, FADE = 0.5;
constexpr char TURN_TIMER[] = "tmr_mus_env", HO_TIMER[] = "tmr_mus_env_ho";
// Track n has its length at index n - 1, so track 4 of the rotation takes 146 seconds. The size of
// the first table is also the number of tracks that PlayMusEnv draws from.
constexpr double TRACK_SECONDS[] = {133, 99, 100, 146, 153}, HO_TRACK_SECONDS[] = {71, 88};

struct State {
  std::map<std::string, std::vector<std::string>> playing;  // by register, in the order in which they started
  std::set<std::string> effects;                            // of the place, all that it has played so far
  std::string track;                                        // the rotation's own among the background tracks
  int last_track = 0, last_danger = 0, last_mystery = 0;    // never the same twice in a row
};
PerLevel<State> state;

const std::map<std::string, sound::Channel> REGISTERS = {
    {"sfx", sound::Channel::EFFECTS},   {"env", sound::Channel::AMBIENCE}, {"mus", sound::Channel::MUSIC},
    {"mus_env", sound::Channel::MUSIC}, {"voc", sound::Channel::VOICE},
};

std::string file(const std::string& path) { return "assets/audio/" + path; }

// GetAudio returns a copy of the list, and the loop needs one: StopAudio erases from the
// register's own list meanwhile.
void stop_all(const std::string& type, const std::string& spare, double fade) {
  for (const auto& path : GetAudio(type))
    if (path != spare) StopAudio(type, path, fade);
}

// The timer is created at its first use and taken again for each later turn.
void next_turn(const char* timer, double seconds, scene::Handler turn) {
  if (!scene::exists(timer)) scene::create(scene::Kind::TIMER, timer, {}, "cmn_timers");
  motion::After(timer, seconds, std::move(turn));
}

// `last` refers to the counter in the state, so the number drawn now is the one to avoid next
// time. A 3 plays aud_scary3_mus.
void play_stinger(const char* name, int& last) {
  last = Another(last, 4);
  PlayAudio("mus", name + std::to_string(last) + "_mus", {.fade = 2});
}

}  // namespace

// With no level loaded, or in the menu, any path will do. Otherwise it has to start with the
// level's name and one of the three folders, or with one of the common beginnings. PlayAudio only
// warns when this fails, and plays the sound all the same.
bool IsSoundPath(const std::string& path) {
  const std::string& level = game::chapter.level;
  if (level.empty() || cmn::is_inmenunow) return true;
  for (const char* kind : {"/sfx/aud_", "/env/aud_", "/voc/aud_"})
    if (path.starts_with(level + kind)) return true;
  return path.starts_with("aud_") || path.starts_with("common/audio/aud_") || path.starts_with("mus_env/aud_");
}

void PlayAudio(const std::string& type, const std::string& path, const Sound& options) {
  const auto channel = REGISTERS.find(type);
  if (channel == REGISTERS.end()) return device::warn("no sound register " + type);
  if (device::developer_build() && !IsSoundPath(path))
    device::warn(room::GetCurrent() + ": no place for the sound " + path);
  auto& playing = state->playing[type];
  const bool effect = type == "sfx";
  // A loop that is already listed goes on undisturbed. This comes before StopAllMus, or asking
  // again for the running music would stop it.
  if (!effect && options.loop && std::count(playing.begin(), playing.end(), path)) return;
  // Has to happen before the new path is listed, or the new piece would be stopped along with the
  // old ones.
  if (type == "mus") StopAllMus();
  if (effect) playing.clear();  // it only knows the last one
  // Only effects from an sfx folder belong to the place. A click such as aud_clk_dialog isn't
  // remembered here, so HoldAudio leaves it alone.
  if (effect && path.find("/sfx/") != path.npos) state->effects.insert(path);
  playing.push_back(path);
  sound::play(channel->second, file(path), {.loop = options.loop, .fade_in = options.fade, .end = options.end});
}

void StopAudio(const std::string& type, const std::string& path, double fade) {
  std::erase(state->playing[type], path);
  // Once the rotation's track is stopped, by whomever, it must not count as running, or PlayMusEnv
  // with not_replay would wait for a track that nobody hears.
  if (type == "mus_env" && path == state->track) state->track.clear();
  sound::stop(file(path), fade);
}

std::vector<std::string> GetAudio(const std::string& type) { return state->playing[type]; }

// Ambience that stays wanted is neither stopped nor started anew, since PlayAudio returns for a
// loop already listed; it also keeps the fade and `end` of its first start. What is no longer
// wanted fades out over MUSIC_FADE, whatever `fade` says.
void EnvPlay(const std::vector<std::string>& paths, double fade, const std::function<void()>& end) {
  for (const auto& path : GetAudio("env"))
    if (!std::count(paths.begin(), paths.end(), path)) StopAudio("env", path, MUSIC_FADE);
  for (const auto& path : paths) PlayAudio("env", path, {.loop = true, .end = end, .fade = fade});
}

void StopAllEnv(const std::string& spare) { stop_all("env", spare, FADE); }
void StopAllMus(const std::string& spare) { stop_all("mus", spare, MUSIC_FADE); }
void StopAllVoc(const std::string& spare) { stop_all("voc", spare, FADE); }

void HoldAudio(bool on) {
  for (const auto& path : state->effects) sound::pause(file(path), on);
  for (const auto& path : GetAudio("voc")) sound::pause(file(path), on);
}

// Starts a background track and sets the timer that calls this again when its time is over. An
// empty path draws from the rotation: number 5 becomes mus_env/aud_track5_mus_env with 153
// seconds.
void PlayMusEnv(const Track& wanted) {
  if (!sound::has_device()) return;
  std::string path = wanted.path;
  double seconds = TRACK_SECONDS[0];
  if (path.empty()) {
    state->last_track = Another(state->last_track, int(std::size(TRACK_SECONDS)));
    path = "mus_env/aud_track" + std::to_string(state->last_track) + "_mus_env";
    seconds = TRACK_SECONDS[state->last_track - 1];
  } else {
    // A named track isn't one of the numbered ones, so the next draw has none to avoid.
    state->last_track = 0;
  }
  // A time given by the caller goes before the table. A named track without one gets the first
  // entry, 133 seconds.
  if (wanted.time > 0) seconds = wanted.time;
  // Returns before anything is stopped, so the running track keeps its timer as well.
  if (wanted.not_replay && state->track == path) return;
  StopMusEnv(true);
  state->track = path;
  PlayAudio("mus_env", path, {.fade = MUSIC_FADE});
  // A looping track hands on its own path and comes again; any other hands on an empty path, which
  // sends the next turn back to the rotation.
  next_turn(TURN_TIMER, seconds, [next = Track{wanted.loop ? path : "", wanted.loop}] { PlayMusEnv(next); });
}

void PlayMusEnvHO(int track) {
  if (track == 0) track = Another(0, 2);
  // Also brings the turns round: after 2 the timer asks for 3, which becomes 1 again.
  if (track != 2) track = 1;
  PlayAudio("mus_env", "mus_env/aud_ho_" + std::to_string(track) + "_mus_env", {.fade = MUSIC_FADE});
  next_turn(HO_TIMER, HO_TRACK_SECONDS[track - 1], [=] { PlayMusEnvHO(track + 1); });
}

void StopMusEnv(bool continuation) {
  if (!continuation) scene::set(TURN_TIMER, {.playing = false});
  // The exchange hands StopAudio a string of its own. Given state->track itself, by reference,
  // StopAudio would clear the very path that it still needs for sound::stop.
  if (!state->track.empty()) StopAudio("mus_env", std::exchange(state->track, ""), MUSIC_FADE);
}

void PlayMusDanger() { play_stinger("aud_scary", state->last_danger); }
void PlayMusMystery() { play_stinger("aud_mystery", state->last_mystery); }

}  // namespace common_impl
