// Texts that appear letter by letter.
#include "levels/common/typewriter.h"

#include <algorithm>

#include "platform/texts.h"
#include "shared/motion.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace common_impl {

namespace {

struct Typing {
  std::string text;
  std::function<void()> end;
};
struct State {
  std::map<std::string, Typing> running;  // by the object that shows the text
};
PerLevel<State> state;

std::string timer(const std::string& object) { return "tmr_" + object; }  // of the whole text
std::string next_letter(const std::string& object) { return timer(object) + "_letter"; }
bool begins_letter(char byte) { return (byte & 0xC0) != 0x80; }

// All letters that are due by now, for one alone may take less than a step of the clock.
void print(const std::string& object, const std::string& letters, double seconds, double each) {
  const double passed = seconds - scene::get(timer(object))->time;
  auto end = letters.begin();
  for (int due = 1 + int(passed / each + 1e-6); due > 0 && end != letters.end(); --due)
    end = std::find_if(end + 1, letters.end(), begins_letter);
  scene::set(object, {.raw = std::string(letters.begin(), end)});
  motion::After(next_letter(object), each, [=] { print(object, letters, seconds, each); });
}

}  // namespace

void PrintText(const std::string& object, const std::string& text, double seconds, std::function<void()> end) {
  ShowText(object);
  state->running[object] = {text, std::move(end)};
  scene::create(scene::Kind::TIMER, timer(object), {}, object);
  scene::create(scene::Kind::TIMER, next_letter(object), {}, timer(object));
  const std::string letters = texts::text(text);
  const auto count = std::count_if(letters.begin(), letters.end(), begins_letter);
  motion::After(timer(object), count ? seconds : 0, [=] { ShowText(object); });
  print(object, letters, seconds, seconds / double(count));
}

void ShowText(const std::string& object) {
  const auto typing = state->running.extract(object);
  if (!typing) return;
  scene::remove(timer(object));
  StopAudio("sfx", "common/audio/aud_global_task_print");  // whoever has it typed may let it sound
  scene::set(object, {.text = typing.mapped().text});
  if (typing.mapped().end) typing.mapped().end();
}

}  // namespace common_impl
