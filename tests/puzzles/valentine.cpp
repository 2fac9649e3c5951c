// The machine under the chapel: which orders solve a stage, which lose it, and what a save may hold.
#include "levels/level2/mg_valentine/valentine.h"

#include <gtest/gtest.h>

#include <string>

namespace {

using valentine::State;

State after(int stage, const std::string& latches) {
  State state = {.stages = stage};
  for (const char latch : latches) state.press(latch - '0');
  return state;
}

// All orders that solve the stage without coming to a position twice.
void solve(std::vector<State> way, const std::string& order, std::string& found) {
  const State now = way.back();
  if (now.stage_complited) found += order + " ";
  for (int latch = 1; latch <= now.latches(); ++latch) {
    State next = now;
    if (!next.can_press(latch)) continue;
    next.press(latch);
    if (std::count(way.begin(), way.end(), next)) continue;
    way.push_back(next);
    solve(way, order + std::to_string(latch), found);
    way.pop_back();
  }
}

}  // namespace

TEST(Valentine, FewOrdersSolveAStage) {
  const std::pair<int, const char*> cases[] = {{1, "123 1243 "}, {2, "121 "}, {3, "12 "}};
  for (const auto& [stage, orders] : cases) {
    std::string found;
    solve({{.stages = stage}}, "", found);
    EXPECT_EQ(found, orders) << stage;
  }
}

// Of all positions that a stage comes to, each by the first order that leads there, those that can still be solved.
TEST(Valentine, AnywhereElseOneIsStuck) {
  const std::pair<int, const char*> cases[] = {{1, " 1 12 123 124 1243 "}, {2, " 1 12 121 "}, {3, " 1 12 "}};
  for (const auto& [stage, open] : cases) {
    std::vector<std::pair<State, std::string>> reached = {{{.stages = stage}, ""}};
    std::string found;
    for (size_t i = 0; i < reached.size(); ++i) {
      const auto [now, order] = reached[i];
      if (!now.stuck()) found += order + " ";
      for (int latch = 1; latch <= now.latches(); ++latch) {
        State next = now;
        if (!next.can_press(latch)) continue;
        next.press(latch);
        if (!std::ranges::count(reached, next, &std::pair<State, std::string>::first))
          reached.push_back({next, order + std::to_string(latch)});
      }
    }
    EXPECT_EQ(found, open) << stage;
  }
}

TEST(Valentine, ALostStageBeginsAnew) {
  struct Case {
    int stage;
    const char* latches;
    bool lost;
  };
  const Case cases[] = {
      {1, "321", false}, {1, "3214", true},  // only once no latch is left
      {2, "2", false},   {2, "21", true},    // the smoke is spent
      {3, "3", true},                        // James falls
      {3, "41", true},   {3, "241", false},  // Jessica is hit, unless the green smoke has been cleared
  };
  for (const Case& c : cases)
    EXPECT_EQ(after(c.stage, c.latches) == State{.stages = c.stage}, c.lost) << c.stage << ": " << c.latches;
}

TEST(Valentine, TakesOnlyPositionsThatComeFromPlay) {
  State next = after(1, "123");
  EXPECT_TRUE(next.valid());
  next.pull_lever();
  EXPECT_TRUE(next.valid());
  const State wrong[] = {{.stages = 0},
                         {.stages = 5},
                         {.stage_complited = 1},
                         {.ghost_states = {0, 1, 1}},
                         {.stages = 3, .james = 0},
                         {.stages = 2, .button_states = {1, 1, 1, 1, 0, 1, 1, 1, 1, 1, 1}}};
  for (const State& state : wrong) EXPECT_FALSE(state.valid()) << &state - wrong;
}
