// A profile file with anything in it: the game goes on from it, and bears what a player then presses.
#include <unistd.h>

#include <cstdint>
#include <filesystem>
#include <fstream>

#include "game.h"
#include "host/input/pointer.h"
#include "host/record.h"
#include "host/scene/clock.h"
#include "host/scene/tree.h"
#include "host/session.h"
#include "host/story/hand.h"
#include "platform/device.h"
#include "shared/mod_common.h"

namespace {

constexpr int PRESSES = 12;

// An object that is hidden or switched off ends the search there, so its children aren't collected
// either.
void collect_buttons(const host::Object& o, std::vector<std::string>& buttons) {
  if (!o.visible || !o.active || !o.input) return;
  if (o.press) buttons.push_back(o.name);
  for (const host::Object* child : o.children) collect_buttons(*child, buttons);
}

void press_something() {
  std::vector<std::string> buttons;
  collect_buttons(*host::find(host::ROOT), buttons);
  // A random place to begin; the loop goes round from there. With 7 buttons and 0.5 it tries 3, 4,
  // 5, 6, 0, 1, 2. Without buttons it isn't entered, so nothing is divided by zero.
  const size_t first = size_t(device::random() * double(buttons.size()));
  for (size_t i = 0; i < buttons.size(); ++i)
    if (const auto at = host::reach(buttons[(first + i) % buttons.size()]).at) {
      // The first button that can be reached is pressed and ends the search; those without a
      // reachable point are passed over.
      host::pointer_move(*at);
      host::pointer_down(*at);
      return host::pointer_up(*at);
    }
}

}  // namespace

extern "C" int LLVMFuzzerTestOneInput(const std::uint8_t* bytes, size_t size) {
  namespace fs = std::filesystem;
  // Fuzzers that run side by side each get a folder of their own.
  const fs::path folder = fs::temp_directory_path() / ("fuzz-start-" + std::to_string(getpid()));
  fs::create_directories(folder);
  // The list of profiles is sound and names number 1, so that the input is read as that profile's
  // file.
  std::ofstream(folder / "profiles.json") << R"({"format": 1, "profiles": [{"number": 1, "name": "James"}]})";
  std::ofstream(folder / "profile-1.json") << std::string(bytes, bytes + size);
  host::listen([](const std::string&) {});  // a spoilt save may well ask for what isn't there
  // The seed comes from the input's size, so the same input brings the same run again.
  host::open({{"assets", "assets"},
              {"profiles", folder},
              {"seed", std::to_string(size)},
              {"level", "menu"},
              {"parameter", "game"}});
  host::pass(1);
  // The chapter to start comes from the input too.
  host::call([] { common::StartChapter(game_data.currentprogress); });
  host::pass(2);
  if (common::GetCurrentRoom().empty() && game::Screen() != "rm_menu") std::abort();  // it has got nowhere
  // A press may close the game, so that is asked before the next one.
  for (int i = 0; i < PRESSES && !host::closed(); ++i) {
    press_something();
    host::pass(1);
  }
  host::close();
  fs::remove_all(folder);
  return 0;
}
