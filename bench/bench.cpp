// What the game's most frequent and its heaviest work cost: a release build, without a window.
#include <benchmark/benchmark.h>

#include <filesystem>

#include "host/input/pointer.h"
#include "host/record.h"
#include "host/scene/clock.h"
#include "host/scene/scene_file.h"
#include "host/session.h"
#include "levels/common/cmn.h"
#include "shared/save.h"
#include "tests/chapter/chapter.h"

namespace {

// SETTINGS below is built from this path, which works because the constants of one file are
// initialised in the order they stand in.
const std::string FOLDER = std::filesystem::temp_directory_path() / "marrowgate-bench";
const host::Settings SETTINGS = {{"assets", "assets:tests/assets"}, {"profiles", FOLDER}, {"level", "test"}};

// So many pictures, each hundred of them in a group.
std::string scene_of(int count) {
  std::string xml = "<scene><rm_bench parent=\"level\">";
  for (int i = 0; i < count; ++i) {
    const std::string number = std::to_string(i);
    // Fifty to a row, 20 apart, with 7 between rows: number 1234 is in column 34 of row 24, so at
    // 690 178.
    const std::string x = std::to_string(i % 50 * 20 + 10), y = std::to_string(i / 50 * 7 + 10);
    if (i % 100 == 0) xml += "<obj_bench_" + number + ">";
    xml += "<spr_bench_" + number + " at=\"" + x + " " + y + "\" size=\"18 18\" icon=\"🗝️\"/>";
    // The closing tag repeats the number that opened the group: picture 1299 closes
    // obj_bench_1200. So count must be a multiple of 100, or the last group stays open.
    if (i % 100 == 99) xml += "</obj_bench_" + std::to_string(i - 99) + ">";
  }
  return xml + "</rm_bench></scene>";
}

// The library may call a benchmark several times to find its number of iterations, so a session
// can still be open here.
void start_game() {
  if (!host::closed()) host::close();
  host::open(SETTINGS);
  host::pass(2);
}

void event_past_1000_waiting(benchmark::State& state) {
  start_game();
  int heard = 0;
  for (int i = 0; i < 1000; ++i)
    cmn::AddSubscriber(
        "far", [] {}, "rm_far");
  cmn::AddSubscriber("near", [&] { ++heard; });
  cmn::CallEventHandler("far");
  for (auto _ : state) cmn::CallEventHandler("near");
  // A handler that was never called would look very fast, so the count has to keep up with the
  // iterations.
  if (heard < state.iterations()) state.SkipWithError("nobody heard of it");
}
BENCHMARK(event_past_1000_waiting);

void set_properties(benchmark::State& state) {
  start_game();
  host::read_scene(scene_of(2000), "bench");
  // It grows with each call, so that a new position is set each time.
  double x = 0;
  for (auto _ : state) scene::set("spr_bench_1234", {.x = ++x, .opacity = 0.5, .visible = true, .input = false});
}
BENCHMARK(set_properties);

void press_among_2000(benchmark::State& state) {
  start_game();
  host::read_scene(scene_of(2000), "bench");
  int pressed = 0;
  scene::set("spr_bench_0", {.press = [&] { ++pressed; }});  // the last one that is looked at
  for (auto _ : state) {
    // Row 0 is at height 10 and row 1 at 17, both 18 high: height 4 is within 9 of the first
    // alone.
    host::pointer_down({10, 4});
    host::pointer_up({10, 4});
  }
  if (pressed < state.iterations()) state.SkipWithError("the press went elsewhere");
}
BENCHMARK(press_among_2000);

void read_scene_of_5000(benchmark::State& state) {
  start_game();
  // Built before the loop, so that reading alone is timed.
  const std::string xml = scene_of(5000);
  for (auto _ : state) host::read_scene(xml, "bench");
}
BENCHMARK(read_scene_of_5000)->Unit(benchmark::kMillisecond);

// To the disk, which decides most of it.
void full_save(benchmark::State& state) {
  start_game();
  for (auto& [type, progress] : game_data.progress)
    for (int i = 0; i < 400; ++i) progress.elements["get_something_" + std::to_string(i)] = {.done = 1, .start = 1};
  for (auto _ : state)
    if (!common::SaveProfiles()) state.SkipWithError("it didn't reach the disk");
}
// Waiting for the disk takes no processor time, so the clock decides how many iterations are run.
BENCHMARK(full_save)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace

int main(int count, char** arguments) {
  // The benchmarks open the level "test", so its chapter has to be there before they run.
  add_test_chapter();
  host::listen([](const std::string&) {});
  benchmark::Initialize(&count, arguments);
  benchmark::RunSpecifiedBenchmarks();
  std::filesystem::remove_all(FOLDER);
}
