// Texts that appear letter by letter.
#include "levels/common/typewriter.h"

#include <algorithm>

#include "platform/device.h"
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

std::string timer(const std::string& object) { return "tmr_" + object; }
bool begins_letter(char byte) { return (byte & 0xC0) != 0x80; }

void print(const std::string& object, const std::string& letters, size_t shown, double seconds) {
  if (shown == letters.size()) return ShowText(object);
  const size_t next =
      size_t(std::find_if(letters.begin() + long(shown) + 1, letters.end(), begins_letter) - letters.begin());
  scene::set(object, {.raw = letters.substr(0, next)});
  motion::After(timer(object), seconds, [=] { print(object, letters, next, seconds); });
}

}  // namespace

void PrintText(const std::string& object, const std::string& text, double seconds, std::function<void()> end) {
  ShowText(object);
  state->running[object] = {text, std::move(end)};
  scene::create(scene::Kind::TIMER, timer(object), {}, object);
  const std::string letters = device::text(text);
  print(object, letters, 0, seconds / double(std::count_if(letters.begin(), letters.end(), begins_letter)));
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
