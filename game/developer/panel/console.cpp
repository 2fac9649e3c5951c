/*
 * Runs an on-screen keyboard that edits one text field, and writes the field's text to the log
 * when it is submitted. Every key goes by its row and number, both in the table of labels and in
 * the scene's names. Letter keys type whatever their label shows at that moment, so changing
 * layout or shift only means rewriting labels.
 */
#include "developer/panel/console.h"

#include <string_view>

#include "developer/panel/panel.h"
#include "shared/letters.h"
#include "shared/mod_common.h"
#include "shared/per_level.h"

namespace cheater {

namespace {

constexpr char FIELD[] = "ted_cheater_execute", KEYS[] = "cheater_console_keyboard_keys";

// The labels by layout, shift and row. A key with a space here keeps the one it has.
// clang-format off
constexpr std::string_view SYMBOLS[2][2][4] = {
    {{"qwertyuiop ", "asdfghjkl",  " zxcvbnm ", " , ."}, {"QWERTYUIOP ", "ASDFGHJKL",  " ZXCVBNM ", " , ."}},
    {{"1234567890 ", "#/{}()*:\"", " []+=-_; ", " , ."}, {"           ", " \\      '", "         ", " , ."}}};
// clang-format on

struct Keyboard {
  bool shown = false, digits = false, shift = false;
};
PerLevel<Keyboard> keyboard;

// Rows and numbers count from 1: "txt", 2, 3 gives "txt_cheater_console_keyboard_keys_2_3".
std::string key_at(const char* kind, size_t row, size_t number) {
  return kind + ("_" + std::string(KEYS)) + "_" + std::to_string(row) + "_" + std::to_string(number);
}

std::string command() { return scene::get(FIELD)->text; }

void ConsoleDown() { common::LogTrace(common::LOG_UNKNOWN, "Code executed: " + command()); }
void ConsoleClearDown() { scene::set(FIELD, {.text = ""}); }

void Update() {
  for (size_t row = 0; row < 4; ++row) {
    // The two flags serve as indices, false being 0 and true 1.
    const std::string_view labels = SYMBOLS[keyboard->digits][keyboard->shift][row];
    for (size_t i = 0; i < labels.size(); ++i)
      if (labels[i] != ' ') scene::set(key_at("txt", row + 1, i + 1), {.raw = std::string(1, labels[i])});
  }
}

void ShiftDown() {
  keyboard->shift = !keyboard->shift;
  Update();
}

void Down(const std::string& symbol) {
  scene::set(FIELD, {.text = command() + symbol});
  // Shift holds for one symbol only.
  if (keyboard->shift) ShiftDown();
}

void Switch() {
  // Must run before the flag is flipped, as it names the layout being left.
  scene::set(key_at("txt", 4, 1), {.raw = keyboard->digits ? "123" : "abc"});  // to which it leads back
  keyboard->digits = !keyboard->digits;
  keyboard->shift = false;
  Update();
}

void Backspace() {
  std::string text = command();
  letters::RemoveLast(text);
  scene::set(FIELD, {.text = text});
}

// The new value resets digits and shift too, so the keyboard opens with small letters each time.
void toggle_keyboard() {
  *keyboard = {.shown = !keyboard->shown};
  Show(KEYS, keyboard->shown);
  Update();
}

}  // namespace

void InitKeyboard() {
  scene::set(FIELD, {.submit = ConsoleDown});
  BindButton("spr_cheater_console_clear", ConsoleClearDown);
  BindButton("spr_cheater_console_keyboard", toggle_keyboard, BACK_RED);
  for (size_t row = 1; row <= 4; ++row)
    for (size_t n = 1; n <= SYMBOLS[0][0][row - 1].size(); ++n)
      BindButton(key_at("spr", row, n), [=] { Down(scene::lettering(key_at("txt", row, n)).raw); });
  // These keys were also bound in the loop above, to type their labels, so their own actions must
  // be bound after it.
  BindButton(key_at("spr", 1, 11), Backspace);
  BindButton(key_at("spr", 3, 1), ShiftDown);
  // Logs the text as submitting the field does, then closes the keyboard.
  BindButton(key_at("spr", 3, 9), [] {
    ConsoleDown();
    toggle_keyboard();
  });
  BindButton(key_at("spr", 4, 1), Switch);
  BindButton(key_at("spr", 4, 3), [] { Down(" "); });
}

}  // namespace cheater
