#include "tests/players/rests.h"

#include <algorithm>
#include <fstream>
#include <set>

#include "game.h"
#include "host/scene/clock.h"
#include "host/scene/pointer.h"
#include "host/story/hand.h"
#include "host/story/scratch.h"
#include "host/story/story.h"
#include "levels/common/cmn.h"
#include "shared/overlay.h"
#include "tests/players/apart.h"
#include "tests/players/rows.h"

namespace fs = std::filesystem;

namespace players {

namespace {

size_t steps_done() {
  const auto& elements = game_data.current().elements;
  return size_t(std::count_if(elements.begin(), elements.end(), [](const auto& entry) { return entry.second.done; }));
}

}  // namespace

bool at_rest() {
  const auto& screens = game::chapter.room_names;
  const std::string screen = game::Screen();
  return !cmn::is_inmenunow && screen.starts_with("rm_") && game::IsFree() && overlay::IsClear() && !host::dragged() &&
         std::find(screens.begin(), screens.end(), screen) != screens.end();
}

void settle(double seconds) {
  while (seconds > 0) seconds -= host::skip(seconds);
}

void read_tips() {
  for (const char* next = "obj_int_tutorial_buttons_left"; host::reach(next).at; settle()) host::press(next, settle);
}

std::string heading() { return "in " + game::Screen() + " before " + next_step() + "\n"; }

std::string ask_at_rests(const Chapter& chapter, const std::function<std::string()>& ask) {
  const host::Scratch scratch;
  const fs::path notes = scratch.path / "notes";  // the story has processes of its own
  std::set<std::pair<std::string, size_t>> rests;
  const auto pass = [&](double seconds) {
    if (at_rest() && rests.emplace(game::Screen(), steps_done()).second)
      std::ofstream(notes, std::ios::app) << apart(ask).value_or(heading() + "the game crashes\n");
    return host::skip(seconds);
  };
  if (host::play_story({.file = chapter.story, .settings = {{"assets", "assets"}}, .pass = pass}) != 0)
    return "its story fails";

  std::ifstream in(notes);
  std::set<std::string> seen;
  std::string where, said;
  for (std::string line; std::getline(in, line);)
    if (line.starts_with("in "))
      where = line;
    else if (seen.insert(line).second)
      said += where + ", " + line + "\n";
  return where.empty() ? "its story never comes to rest" : said;
}

}  // namespace players
