#pragma once  // The codes of the keys that are no capital letter or digit.

namespace keys {

enum : int {
  BACKSPACE = 8,
  TAB = 9,
  ENTER = 13,
  PAUSE = 19,
  ESCAPE = 27,
  SPACE = 32,
  LEFT = 37,
  UP = 38,
  RIGHT = 39,
  DOWN = 40,
  DELETE = 46,
  KEYPAD_PLUS = 107,
  KEYPAD_MINUS = 109,
  EQUALS = 187,
  MINUS = 189,
  BACKQUOTE = 192
};
constexpr int F(int number) { return 111 + number; }

}  // namespace keys
