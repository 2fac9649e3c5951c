// The receptionist's questions: which saved answers can come from play.
#include "levels/level1/mg_conversation/conversation.h"

#include <gtest/gtest.h>

TEST(Conversation, TakesOnlyAnswersFromPlay) {
  struct Case {
    conversation::State state;
    bool valid;
  };
  // Answers fill up from the front: question 3 comes with two of them, and question 2 is refused
  // with the same two. All four are taken with question 4 as well as with 5.
  const Case cases[] = {{{1, {0, 0, 0, 0}}, true},  {{3, {1, 3, 0, 0}}, true},  {{5, {1, 3, 2, 3}}, true},
                        {{4, {1, 3, 2, 3}}, true},  {{0, {0, 0, 0, 0}}, false}, {{6, {1, 3, 2, 3}}, false},
                        {{3, {1, 2, 0, 0}}, false}, {{2, {1, 3, 0, 0}}, false}};
  for (const auto& [state, valid] : cases) EXPECT_EQ(state.valid(), valid) << state.question;
}
