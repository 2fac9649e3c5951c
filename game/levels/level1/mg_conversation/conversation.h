#pragma once  // Four questions with three answers each. Only the right one leads on.
#include <algorithm>
#include <array>

#include "content/puzzle.h"

namespace conversation {

constexpr std::array<int, 4> KEY = {1, 3, 2, 3};

struct State {
  int question = 1;                 // 5: all have been answered
  std::array<int, 4> answers = {};  // the right ones that were given

  bool right(int answer) const { return answer == KEY[size_t(question - 1)]; }
  void answer() {  // rightly
    answers[size_t(question - 1)] = KEY[size_t(question - 1)];
    ++question;
  }
  bool solved() const { return answers == KEY; }
  void solve() { question = 4, answers = KEY; }
  bool valid() const {
    const auto given = question - 1;
    return given >= 0 && given <= 4 && std::equal(KEY.begin(), KEY.begin() + given, answers.begin()) &&
           (solved() || std::all_of(answers.begin() + given, answers.end(), [](int a) { return a == 0; }));
  }
  template <class F>
  void fields(F field) {
    field("states", question);
    field("answers", answers);
  }
};

}  // namespace conversation

extern const content::Puzzle CONVERSATION;
