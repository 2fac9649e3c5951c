#pragma once  // What the players play and the benchmarks measure: one line for each chapter, and for each mode.
#include <ostream>

namespace players {

struct Chapter {
  const char* name;        // in the names of its tests
  const char* start;       // as a story would say it; `profiles=` is a folder below tests/stories/
  const char* story = "";  // that plays it to its end. A mode has no end: only the random player goes there
};

inline constexpr Chapter CHAPTERS[] = {
    {"Chapter1", "level=level1", "tests/stories/chapter1.story"},
    {"Chapter2", "level=level2", "tests/stories/chapter2.story"},
    {"Chapter3", "level=level3", "tests/stories/chapter3.story"},
    {"BonusChapter", "level=levelext", "tests/stories/bonus_chapter.story"},
    {"SecretRoom", "level=secretroom profiles=parts/winner"},
    {"Expedition", "level=levelexp profiles=parts/winner"},
    {"Replay", "level=levelscr profiles=parts/winner"},
};

inline std::ostream& operator<<(std::ostream& out, const Chapter& chapter) { return out << chapter.name; }

}  // namespace players
