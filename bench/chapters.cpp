// Each real chapter against the game's bars. All times are the processor's: a busy machine hardly changes them.
#include "tests/players/chapters.h"

#include <benchmark/benchmark.h>
#include <sys/mman.h>
#include <sys/resource.h>
#include <time.h>

#include <algorithm>
#include <array>
#include <memory>

#include "host/record.h"
#include "host/scene/clock.h"
#include "host/session.h"
#include "host/story/moves.h"
#include "host/story/scratch.h"
#include "host/story/story.h"
#include "shared/chapter.h"
#include "shared/save.h"

namespace {

using players::Chapter;

// A story has processes of its own; this they share with whoever plays it.
template <class T>
auto shared() {
  // Shared anonymous pages stay the same memory after a fork, so what a story's process writes is
  // seen here. They must be mapped before the story starts.
  void* memory = mmap(nullptr, sizeof(T), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0);
  // The memory is given back without a destructor call, so T has to be a type that needs none,
  // such as a double or an array of floats.
  const auto release = [](T* it) { munmap(it, sizeof(T)); };
  return std::unique_ptr<T, decltype(release)>(new (memory) T(), release);
}

double processor_seconds() {
  timespec time;
  clock_gettime(CLOCK_PROCESS_CPUTIME_ID, &time);
  return double(time.tv_sec) + double(time.tv_nsec) / 1e9;
}

// The system adds a child's time here once it has ended and been waited for. The difference before
// and after a story is therefore what that story took, its own time and the kernel's together.
double processor_seconds_of_stories() {
  rusage used;
  getrusage(RUSAGE_CHILDREN, &used);
  return double(used.ru_utime.tv_sec + used.ru_stime.tv_sec) +
         double(used.ru_utime.tv_usec + used.ru_stime.tv_usec) / 1e6;
}

void play(benchmark::State& state, const Chapter& chapter, std::function<double(double)> pass) {
  if (host::play_story({.file = chapter.story, .settings = {{"assets", "assets"}}, .pass = std::move(pass)}) != 0)
    state.SkipWithError("its story fails");
}

void story(benchmark::State& state, const Chapter& chapter) {
  const auto played = shared<double>();
  double worked = 0;
  for (auto _ : state) {
    const double before = processor_seconds_of_stories();
    // This runs in the story's process, where adding to an ordinary local would be lost to the
    // benchmark. Hence the sum in shared memory.
    play(state, chapter, [&](double seconds) {
      const double passed = host::skip(seconds);
      *played += passed;
      return passed;
    });
    const double seconds = processor_seconds_of_stories() - before;
    state.SetIterationTime(seconds);
    worked += seconds;
  }
  rusage used;
  // Linux gives ru_maxrss in kilobytes, and for children it is the largest single process, not
  // their sum.
  getrusage(RUSAGE_CHILDREN, &used);
  // Game seconds for each processor second: 600 played in 0.5 make 1,200.
  state.counters["times_game_time"] = *played / worked;
  state.counters["megabytes"] = double(used.ru_maxrss) / 1024;
  state.SetLabel("bars: 1,000 times, 60 MB");
}

// A story makes the same calls each time, so the shortest of several runs is what a call itself costs.
void longest_call(benchmark::State& state, const Chapter& chapter) {
  constexpr int RUNS = 3;
  struct Calls {
    size_t count;
    std::array<float, 1'000'000> seconds;
  };
  const auto calls = shared<Calls>();
  double began = 0;
  // Set before the story starts, so that its process inherits it. It is told of a call's begin and
  // of its end, both in that process, so an ordinary variable can hold the begin.
  host::watch_calls = [&](bool begins) {
    if (begins) return void(began = processor_seconds());
    if (host::now() == 0 || calls->count == calls->seconds.size()) return;  // the start has a bar of its own
    const auto took = float(processor_seconds() - began);
    // The same call has the same place in every run, and 0 means not measured yet. Runs of 2.1,
    // 1.6 and 1.8 ms leave 1.6.
    float& least = calls->seconds[calls->count++];
    least = least == 0 ? took : std::min(least, took);
  };
  for (auto _ : state) {
    for (int run = 0; run < RUNS; ++run) {
      // The next run starts again at the first place, while the times found so far stay.
      calls->count = 0;
      play(state, chapter, host::skip);
    }
    // The result is one call's time, the longest of those minima, and not how long the loop took.
    // That is why main fixes the iterations at one.
    state.SetIterationTime(*std::max_element(calls->seconds.begin(), calls->seconds.end()));
  }
  // It refers to locals of this function, so it mustn't outlive them.
  host::watch_calls = {};
  state.SetLabel("bar: 2 ms");
}

// All but the last step is done.
void start_with_full_save(benchmark::State& state, const Chapter& chapter) {
  const host::Scratch profiles;
  host::Settings settings = host::settings_in(host::words_of(chapter.start));
  settings["assets"] = "assets";
  settings["profiles"] = profiles.path;
  // The first opening makes the chapter known, whose names of steps and rooms the jump needs.
  host::open(settings);
  host::Settings jump = {{"developer", "yes"},
                         {"parameter", "12"},
                         {"jump_level", settings["level"]},
                         {"jump_element", game::chapter.progress_names.back()},
                         {"jump_room", game::chapter.room_names.front()}};
  // Inserting leaves keys that are there already, so the jump's own parameter wins over one from
  // the story's start.
  jump.insert(settings.begin(), settings.end());
  host::close();
  host::open(jump);
  for (auto _ : state) {
    // Closing isn't timed. The first round closes the session that jumped, and what opens after it
    // has no jump and depends on the profile.
    state.PauseTiming();
    host::close();
    state.ResumeTiming();
    host::open(settings);
  }
  // The last name but one: the jump goes to the last step, so this is the latest that must be
  // done.
  if (!game_data.current().elements[game::chapter.progress_names.rbegin()[1]].done)
    state.SkipWithError("the save isn't full");
  host::close();
  state.SetLabel("bar: 50 ms");
}

}  // namespace

// The stories come first: their processes would inherit what a start leaves behind.
int main(int count, char** arguments) {
  host::listen([](const std::string&) {});
  const auto add = [](const char* what, auto measure, const Chapter& chapter) {
    const std::string name = std::string(chapter.name) + "/" + what;
    return benchmark::RegisterBenchmark(name.c_str(), measure, chapter)->Unit(benchmark::kMillisecond);
  };
  for (const Chapter& chapter : players::CHAPTERS) {
    if (!*chapter.story) continue;
    add("story", story, chapter)->UseManualTime();
    add("longest_call", longest_call, chapter)->UseManualTime()->Iterations(1);
  }
  // Benchmarks run in the order of their registration, so a loop of its own puts these after all
  // stories.
  for (const Chapter& chapter : players::CHAPTERS)
    if (*chapter.story) add("start_with_full_save", start_with_full_save, chapter);
  benchmark::Initialize(&count, arguments);
  benchmark::RunSpecifiedBenchmarks();
}
