// What the window costs without a graphics card, at 1366 x 768. Wanted: no frame over 50 ms, 5 ms for a close-up at
// rest, nothing drawn while it is minimized, and under 250 MB however long one plays.
#include "host/window/window.h"

#include <SDL2/SDL.h>
#include <benchmark/benchmark.h>
#include <unistd.h>

#include <cstdlib>
#include <ctime>
#include <filesystem>
#include <fstream>

#include "host/devices.h"
#include "host/input/pointer.h"
#include "host/scene/clock.h"
#include "host/scene/course.h"
#include "host/scene/tree.h"
#include "host/session.h"
#include "platform/sound.h"
#include "shared/chapter.h"
#include "shared/mod_common.h"
#include "tests/recording.h"

namespace {

double cpu_seconds() {  // of the thread that shows the frames: unlike the clock, it doesn't count a busy machine
  timespec time{};
  clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
  return double(time.tv_sec) + double(time.tv_nsec) / 1e9;
}

// The second number in statm is the resident pages: 25,600 pages of 4,096 bytes are 100 MB.
double megabytes() {
  double all = 0, resident = 0;
  std::ifstream("/proc/self/statm") >> all >> resident;
  return resident * double(sysconf(_SC_PAGESIZE)) / (1 << 20);
}

// The game in a window that nobody sees, and the worst of its frames.
class Play {
 public:
  explicit Play(benchmark::State& s) : state(s) {
    host::open_hidden_window();
    host::devices->set_wide_screen(true);
  }
  // Runs when the benchmark function ends, so the counters cover all frames since the last
  // settle(). The session is closed before its window, and the profiles go last, when nothing uses
  // them any more.
  ~Play() {
    state.counters.insert({{"longest_ms", longest * 1000}, {"longest_cpu_ms", longest_cpu * 1000}, {"most_MB", most}});
    if (!host::closed()) host::close();
    host::close_window();
    std::filesystem::remove_all(profiles);
  }

  // Starts a new session in the same window and jumps straight to a screen, with the chapter as
  // far as the given step.
  void go_to(const std::string& screen, const std::string& level = "level1", const std::string& step = "use_hook") {
    if (!host::closed()) host::close();
    host::open({{"assets", "assets:" + profiles},
                {"profiles", profiles},
                {"wide", "yes"},
                {"developer", "yes"},
                {"level", level},
                {"parameter", "12"},
                {"jump_level", level},
                {"jump_element", step},
                {"jump_room", screen}});
  }
  // Presses the object's own origin, turned into a point of the scene, so the object must react
  // there. An unknown name marks the benchmark as failed, but doesn't end it: the caller goes on.
  void press(const std::string& name) {
    const host::Object* o = host::find(name);
    const scene::Point at = o ? host::scene_transform(*o)({0, 0}) : scene::Point{};
    if (!o) return state.SkipWithError(("there is no " + name).c_str());
    host::pointer_move(at), host::pointer_down(at), host::pointer_up(at);
  }
  // An object without a parent exists but hangs nowhere in the scene, so being visible isn't
  // enough. Its parents' visibility isn't looked at.
  void expect(const std::string& name) {
    const host::Object* o = host::find(name);
    if (!o || !o->parent || !o->visible) state.SkipWithError((name + " isn't seen").c_str());
  }
  // All playing goes through here, so that no frame escapes the maxima. It returns the seconds
  // play_frame gave, which the benchmarks of single frames report as their time.
  double frame() {
    const double begun = cpu_seconds();
    const std::optional<double> played = host::play_frame();
    if (!played) std::_Exit(EXIT_FAILURE);  // Ctrl+C closes the window, and then no time passes any more
    const double took = *played;
    longest = std::max(longest, took), longest_cpu = std::max(longest_cpu, cpu_seconds() - begun);
    most = std::max(most, megabytes());
    return took;
  }
  // Counts the game's time and not the clock's. A closed session ends it too, or it could wait for
  // a time that never comes.
  void wait(double seconds) {
    for (const double until = host::now() + seconds; host::now() < until && !host::closed();) frame();
  }
  void settle_in(const std::string& screen) {
    go_to(screen);
    settle();
  }
  // Two seconds of frames take in the start, and then the longest ones are forgotten. The most
  // memory is kept, so most_MB includes the start.
  void settle() {
    wait(2);
    longest = longest_cpu = 0;
  }
  double longest_frame() const { return longest; }
  const std::string& folder() const { return profiles; }  // its files count among the assets
  // SDL numbers its windows from 1, so this counts on the game's window being the first.
  static SDL_Window* window() { return SDL_GetWindowFromID(1); }

 private:
  benchmark::State& state;
  // With the process number in it, two runs at once don't share their profiles.
  const std::string profiles =
      std::filesystem::temp_directory_path() / ("marrowgate-window" + std::to_string(getpid()));
  double longest = 0, longest_cpu = 0, most = 0;
};

void entering(benchmark::State& state, const char* from, const char* gate, const char* to) {
  Play play(state);
  play.settle_in(from);
  // Most of this time is the wait itself, so what the way in costs is read from the counters.
  for (auto _ : state) play.press(gate), play.wait(1.5);
  play.expect(to);
}
BENCHMARK_CAPTURE(entering, a_room, "rm_lobby", "grm_lobby_hotelgrounds", "rm_hotelgrounds")
    ->Iterations(1)
    ->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(entering, a_close_up, "rm_cellar", "gzz_cellar_niche", "zz_niche")
    ->Iterations(1)
    ->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(entering, the_map, "rm_lobby", "obj_int_button_map_button", "int_map_impl")
    ->Iterations(1)
    ->Unit(benchmark::kMillisecond);

// Its label names the screen with the longest frame.
void entering_each_screen(benchmark::State& state, const char* level, const char* step, const char* from) {
  Play play(state);
  play.go_to(from, level, step);
  play.settle();
  // It walks through a copy of the names, so that nothing the game does to its chapter on the way
  // can disturb the loop.
  for (auto _ : state)
    for (const std::string& screen : std::vector(game::chapter.room_names)) {
      if (screen == "rm_demo") continue;  // it ends the chapter
      // The maximum runs on over all screens, and the label changes when a screen raises it: 20,
      // 31 and 28 ms leave the name of the second.
      const double before = play.longest_frame();
      host::call([&] { common::GotoRoom(screen); });
      play.wait(1.3);
      play.expect(screen);
      if (play.longest_frame() > before) state.SetLabel(screen);
    }
}
BENCHMARK_CAPTURE(entering_each_screen, chapter_1, "level1", "use_hook", "rm_lobby")
    ->Iterations(1)
    ->Unit(benchmark::kSecond);
BENCHMARK_CAPTURE(entering_each_screen, chapter_2, "level2", "use_bucket", "rm_lobby2")
    ->Iterations(1)
    ->Unit(benchmark::kSecond);
BENCHMARK_CAPTURE(entering_each_screen, chapter_3, "level3", "use_slingshot", "rm_lobby3")
    ->Iterations(1)
    ->Unit(benchmark::kSecond);
BENCHMARK_CAPTURE(entering_each_screen, bonus_chapter, "levelext", "win_windowext", "rm_lobbyext")
    ->Iterations(1)
    ->Unit(benchmark::kSecond);

void frame_with_a_close_up_at_rest(benchmark::State& state) {
  Play play(state);
  play.settle_in("rm_cellar");
  play.press("gzz_cellar_niche");
  // The close-up has opened by then, so the loop times it at rest. The counters include the
  // opening, as nothing is forgotten after the press.
  play.wait(1.5);
  for (auto _ : state) state.SetIterationTime(play.frame());
  play.expect("zz_niche");
}
BENCHMARK(frame_with_a_close_up_at_rest)->Iterations(120)->UseManualTime()->Unit(benchmark::kMillisecond);

void frame_while_resizing(benchmark::State& state) {
  Play play(state);
  play.settle_in("rm_lobby");
  int height = 768;
  for (auto _ : state) {
    height -= 6;
    // Keeps the proportions in whole pixels: a height of 762 gives a width of 1355. The 20 fixed
    // iterations end at 648, well before the window gets too small.
    SDL_SetWindowSize(Play::window(), height * 1366 / 768, height);
    state.SetIterationTime(play.frame());
  }
  play.wait(1);  // in which the pictures are made anew
}
BENCHMARK(frame_while_resizing)->Iterations(20)->UseManualTime()->Unit(benchmark::kMillisecond);

void second_while_minimized(benchmark::State& state) {
  Play play(state);
  play.settle_in("rm_lobby");
  SDL_HideWindow(Play::window());  // without a desktop, that is as near as it gets
  for (auto _ : state) play.wait(1);
}
// A second of waiting lasts a second whatever is drawn, so the processor time of the whole
// process, with all its threads, is what tells.
BENCHMARK(second_while_minimized)->Iterations(1)->MeasureProcessCPUTime()->Unit(benchmark::kMillisecond);

// Each round has a window of another size, so that all its pictures are new, as those of a new chapter are.
void memory_on_a_long_walk(benchmark::State& state) {
  Play play(state);
  int round = 0;
  for (auto _ : state) {
    for (const char* screen : {"rm_hotelgrounds", "rm_lobby", "rm_jamesroom", "rm_rachelsroom", "rm_cellar"}) {
      play.go_to(screen);
      // The heights go from 768 down to 729 and then begin again after 40 rounds.
      SDL_SetWindowSize(Play::window(), 1366, 768 - round % 40);
      play.wait(1.2);
    }
    ++round;
  }
}
// The iterations aren't fixed, so a longer minimum time makes a longer walk, and most_MB shows
// whether memory grows with it.
BENCHMARK(memory_on_a_long_walk)->UseRealTime()->Unit(benchmark::kSecond);

// An evening's music, four minutes a piece: each fades into the next.
void recorded_music(benchmark::State& state) {
  Play play(state);
  play.settle_in("rm_cellar");
  // Written once and copied seven times, so that there are eight files to load without making
  // eight recordings.
  write_recording(play.folder() + "/0.ogg", 240);
  for (const std::string piece : {"1", "2", "3", "4", "5", "6", "7"})
    std::filesystem::copy(play.folder() + "/0.ogg", play.folder() + "/" + piece + ".ogg");
  // Writing the files held up the game, so the frames right after it are kept out of the maxima.
  play.settle();
  for (auto _ : state)
    for (const std::string piece : {"0", "1", "2", "3", "4", "5", "6", "7"}) {
      // Piece 0 fades out from 1.0 to 1.5 seconds while piece 1, begun at 1.1, is at its full
      // volume by 1.6. Both calls hold a copy of the name, as they may run when the loop has gone
      // on.
      host::after(0.1, [=] { sound::play(sound::Channel::MUSIC, piece, {.loop = true, .fade_in = 0.5}); });
      host::after(1, [=] { sound::stop(piece, 0.5); });
      play.wait(1);
    }
}
BENCHMARK(recorded_music)->Iterations(1)->Unit(benchmark::kSecond);

enum { STILL, TURNED, MOVING };

void frame_with_300_icons(benchmark::State& state, int how) {
  constexpr const char* ICONS[] = {"🗝️", "🔔", "🎻", "🦉", "🍎", "📕", "⚓", "🧲", "👑", "🎩"};
  Play play(state);
  play.go_to("rm_lobby");
  host::add(scene::Kind::NODE, "rm_bench").look = "room:plum";
  scene::attach("rm_bench", host::FLIGHTS);
  for (int i = 0; i < 300; ++i) {
    const std::string name = "spr_bench_" + std::to_string(i);
    host::Object& o = host::add(scene::Kind::PICTURE, name);
    o.icon = ICONS[i % 10];
    o.size = {70, 70};
    // The steps of 37 and 91 scatter the icons and wrap within the screen: number 30 is at 200,
    // 190. No x passes 989 and no y passes 709.
    o.x = 40 + i * 37 % 950, o.y = 60 + i * 91 % 650;
    // A different angle for each, up to 29.9, so that hardly two icons are alike when turned.
    if (how == TURNED) o.angle = i * 0.1;
    // Sixty of the 300 move: 40 float and 20 sway, while the others rest.
    if (how == MOVING && i < 60) o.look = i % 3 ? "floats" : "sways";
    scene::attach(name, "rm_bench");
  }

  play.wait(0.7);  // the pictures are made
  for (auto _ : state) state.SetIterationTime(play.frame());
}
BENCHMARK_CAPTURE(frame_with_300_icons, still, STILL)->Iterations(30)->UseManualTime()->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(frame_with_300_icons, turned, TURNED)->Iterations(30)->UseManualTime()->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(frame_with_300_icons, moving, MOVING)->Iterations(30)->UseManualTime()->Unit(benchmark::kMillisecond);

}  // namespace
