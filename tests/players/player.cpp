/*
 * Carries out a player's steps and writes them to a story file that can be played again. start(),
 * move() and wait() write the step down before they do it, and the press functions are built on
 * them. The constructor starts the chapter and notes its level and progress type, against which
 * in_chapter() and has_won() later compare the game's state. What goes wrong is thrown as a
 * Finding, also out of the copy in which try_out() plays.
 */
#include "tests/players/player.h"

#include <algorithm>
#include <utility>

#include "game.h"
#include "host/record.h"
#include "host/scene/clock.h"
#include "host/story/moves.h"
#include "shared/chapter.h"
#include "tests/players/apart.h"

namespace fs = std::filesystem;

namespace players {

using host::pass;

bool can_press(const std::string& name) { return host::reach(name).at.has_value(); }

Player::Player(const Visit& v, const std::string& more_settings)
    : visit(v), settings{{"assets", "assets"}, {"profiles", v.profiles}}, story(v.story) {
  host::listen([](const std::string&) {});
  start(visit.chapter.start + (" seed=" + std::to_string(visit.seed)) + " " + more_settings);
  // Set only after the first start(), which knows by the empty level that the profiles are still
  // to be copied.
  level = settings["level"];
  progress_type = game_data.currentprogress;
}

Value Player::start(const std::string& given) {
  std::string step = "start";
  // Other settings carry over from start to start, but a parameter holds for one start.
  settings.erase("parameter");
  if (std::exchange(running, true)) {
    host::close();
    check_warnings();
  }
  for (const auto& [key, value] : host::settings_in(host::words_of(given))) {
    if (key != "profiles") {
      settings[key] = value;
      step += " " + key + "=" + value;
    } else if (level.empty()) {  // only the first time: after that they are his own
      const fs::path folder = fs::absolute("tests/stories") / value;
      fs::copy(folder, visit.profiles, fs::copy_options::recursive);
      step += " profiles=" + folder.string();
    }
  }
  write(step);
  // Read between closing and opening, before the new session can change it.
  const Value left = game::Saved();
  host::open(settings);
  return left;
}

// std::endl flushes, so the last step is in the file even if the game crashes in it.
void Player::write(const std::string& step) { story << step << std::endl; }

void Player::move(const std::string& step) {
  const host::Words words = host::words_of("try " + step);
  // A move that can't be made is refused before it gets into the story.
  if (const std::string wrong = host::wrong_with_move(words); !wrong.empty()) throw Finding(step + ": " + wrong);
  write("try " + step);
  const double before = host::now();
  host::make_move(words, pass);
  played += host::now() - before;
}

void Player::wait(double seconds) {
  write("wait " + Value(seconds).written());
  pass(seconds);
  played += seconds;
}

bool Player::press(const std::string& name) {
  if (!can_press(name)) return false;
  move("press " + name);
  return true;
}

bool Player::press_any(const Names& names) {
  return std::any_of(names.begin(), names.end(), [this](const std::string& name) { return press(name); });
}

bool Player::press_soon(const std::string& name) {
  // Ten looks with 0.3 seconds between them make three seconds at most.
  for (int looks = 0; looks < 10 && !can_press(name); ++looks) wait(0.3);
  return press(name);
}

void Player::try_out(const std::function<void()>& play) {
  const auto told = story.tellp();
  const auto found = apart([&]() -> std::string {
    try {
      return play(), "";
    } catch (const Finding& finding) {
      return finding.what();
    }
  });
  // A crash gives no value, which differs from "" as well. On this way out the steps stay in the
  // story, to show how it came about.
  if (found != "") throw Finding(found.value_or("the game has crashed or hung"));
  fs::resize_file(visit.story, std::uintmax_t(told));
  // Without this the next step would be written at the old position, beyond the new end, and leave
  // a gap in the file.
  story.seekp(told);
}

bool Player::in_chapter() const { return !cmn::is_inmenunow && prg::current == progress_type; }

bool Player::has_won() const {
  const CommonRecord& common = game_data.progress[progress_type].common;
  // A win shows in the record as another chapter or as gamewin. Modes without a story are never
  // won.
  return *visit.chapter.story && (common.chapter != level || common.gamewin);
}

void Player::check_warnings() const {
  if (!host::record().warnings.empty()) throw Finding("warning: " + *host::record().warnings.begin());
}

}  // namespace players
