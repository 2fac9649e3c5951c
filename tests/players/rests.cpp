/*
 * Plays a chapter's story and puts a question to the game wherever it comes to rest. The `pass`
 * hook looks for a rest before it skips the time, asks once for each new pair of place and
 * progress, and adds the answer to a scratch file. When the story has ended, that file is read
 * back and repeated lines are dropped.
 */
#include "tests/players/rests.h"

#include <fstream>
#include <set>

#include "game.h"
#include "host/input/pointer.h"
#include "host/scene/clock.h"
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

// What has been done so far, and perhaps what was found and moved in searches and puzzles.
std::string progress(bool also_moves) {
  std::string all;
  for (const auto& [name, record] : game_data.current().elements) {
    if (record.done) all += name + " ";
    if (also_moves) all += std::to_string(record.found.size()) + record.extra.written();
  }
  return all;
}

}  // namespace

bool at_rest() {
  return !cmn::is_inmenunow && game::IsFree() && overlay::IsClear() && !host::dragged() &&
         game::chapter.plays_in(game::Screen());
}

void settle(double seconds) { host::pass(seconds); }

void read_tips() {
  // The name stays the same: each round presses the same button, until it can no longer be
  // reached.
  for (const char* next = "obj_int_tutorial_buttons_left"; host::reach(next).at; settle()) host::press(next, settle);
}

std::string heading() { return "in " + game::Screen() + " before " + next_step() + "\n"; }

std::string ask_at_rests(const Chapter& chapter, const std::function<std::string()>& ask, bool everywhere) {
  const host::Scratch scratch;
  const fs::path notes = scratch.path / "notes";  // the story has processes of its own
  std::set<std::pair<std::string, std::string>> rests;
  const auto pass = [&](double seconds) {
    const bool asks = at_rest() && (everywhere || game::Screen().starts_with("rm_"));
    // `asks` comes first, so that a place met while something still goes on doesn't use up its
    // pair. A copy that crashes gives no answer, so the heading is written for it here.
    if (asks && rests.emplace(game::Screen(), progress(everywhere)).second)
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
  // Only headings set `where`, so an answer has to open with one to count as a rest.
  return where.empty() ? "its story never comes to rest" : said;
}

}  // namespace players
