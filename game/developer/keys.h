#pragma once  // The codes of the keys that are no capital letter or digit.

namespace keys {

enum : int {
  TAB = 9,
  PAUSE = 19,
  SPACE = 32,
  KEYPAD_PLUS = 107,
  KEYPAD_MINUS = 109,
  EQUALS = 187,
  MINUS = 189,
  BACKQUOTE = 192
};
constexpr int F(int number) { return 111 + number; }

}  // namespace keys
