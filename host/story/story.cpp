// Reads stories and plays them. Each start of the game within a story is a process of its own, so that nothing but the
// files in its profile folder can get from one to the next.
#include "host/story/story.h"

#include <stdlib.h>
#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <cstring>
#include <filesystem>
#include <fstream>
#include <iomanip>
#include <iostream>
#include <map>
#include <set>
#include <sstream>
#include <utility>

#include "game.h"
#include "host/devices.h"
#include "host/record.h"
#include "host/scene/clock.h"
#include "host/sound.h"
#include "host/story/condition.h"
#include "host/story/moves.h"
#include "host/story/scratch.h"

namespace fs = std::filesystem;

namespace host {

namespace {

constexpr double PATIENCE = 120;     // seconds of game time that `until` waits
constexpr double LOOK_AGAIN = 0.25;  // and how often it looks at least, while something moves
constexpr int START_AGAIN = 75;      // exit status: the story goes on in a new program

struct Step {
  fs::path file;
  int line;
  std::string text, verb;
  Words words;  // after the verb
};

class Program;
// A step that needs the Program itself; what only moves the hand is in the table of moves.
struct Verb {
  WordCount words;
  void (*act)(Program&, const Words&);
};
// Declared ahead because `read` looks verbs up, while the table's functions need the whole of
// Program.
extern const std::map<std::string, Verb> VERBS;

// ---- Reading

std::string place(const Step& step) { return step.file.string() + ":" + std::to_string(step.line) + ": " + step.text; }

// Flattens a story and its includes into one list. Each line is checked as it is read, so a
// mistyped verb or a wrong number of words stops the story before the game starts.
void read(const fs::path& file, std::vector<Step>& steps, int depth = 0) {
  std::ifstream in(file);
  // A directory is asked about separately, since opening one as a stream can succeed.
  if (!in || fs::is_directory(file)) throw Failure(file.string() + ": there is no such story");
  if (depth > 20) throw Failure(file.string() + ": it includes itself");
  std::string line;
  for (int number = 1; std::getline(in, line); ++number) {
    Words words = words_of(line);
    if (words.empty()) continue;
    Step step = {file, number, line.substr(line.find_first_not_of(" \t")), words[0], rest(words)};
    const auto verb = VERBS.find(step.verb);
    // A move is checked with its verb, a verb of this file's table by the words after it.
    const std::string wrong = verb == VERBS.end() ? wrong_with_move(words) : verb->second.words.wrong_with(step.words);
    if (!wrong.empty()) throw Failure(place(step) + "\n  " + wrong);
    // The path is relative to the including file. The included steps take the place of this one,
    // so no `include` gets into the list.
    if (step.verb == "include")
      read(file.parent_path() / step.words[0], steps, depth + 1);
    else
      steps.push_back(std::move(step));
  }
}

// ---- Playing

// What one program leaves to the next.
struct Handover {
  // Plain values and fixed arrays, because this lies in memory shared between processes: the
  // buffer of a std::string would belong to the process that allocated it.
  size_t next = 0;                           // step
  char screen[100] = "", chapter[100] = "";  // where the player is; "" where no save brings him back
  bool over = false;                         // the program has come to its own end
};

// One process's part of a story. It keeps references only, so what it is given has to outlive it;
// what must outlast the process goes into the handover or the folder.
class Program {
 public:
  Program(const Performance& p, const std::vector<Step>& s, const fs::path& f, Handover& h)
      : performance(p), steps(s), folder(f), handover(h) {}

  int play();
  // A remainder of half a tick or less is dropped, so rounding can't add another tick. `pass`
  // returns the time that really went by.
  void run(double seconds) {
    while (seconds > TICK / 2 && !closed()) seconds -= pass(seconds);
  }
  void until(const Words& condition, double patience = PATIENCE);
  void expect(const Words& condition);
  void catch_it(const std::string& name);
  void tally(int code, int times);
  void picture(const fs::path& file);

 private:
  void start();
  void come_back();
  bool has_moved();
  double pass(double seconds);
  void write(const std::string& line) {
    if (log.is_open()) log << std::fixed << std::setprecision(2) << now() << ' ' << line << '\n';
  }
  void take_picture(const Step&);
  void close_game();
  int end(int status);

  const Performance& performance;
  const std::vector<Step>& steps;
  const fs::path& folder;  // for the profiles, and for what the programs tell
  Handover& handover;
  std::ofstream log;
  std::string screen;     // last seen
  bool game_over = true;  // or not begun
};

const std::map<std::string, Verb> VERBS = {
    {"start", {{0, 99}, [](Program&, const Words&) {}}},   // see Program::play
    {"include", {{1, 1}, [](Program&, const Words&) {}}},  // see read
    {"picture", {{1, 1}, [](Program& p, const Words& w) { p.picture(w[0]); }}},
    {"until", {{1, 99}, [](Program& p, const Words& w) { p.until(w); }}},
    {"within", {{2, 99}, [](Program& p, const Words& w) { p.until(rest(w), number(w[0])); }}},
    {"expect", {{1, 99}, [](Program& p, const Words& w) { p.expect(w); }}},
    {"catch", {{1, 1}, [](Program& p, const Words& w) { p.catch_it(w[0]); }}},
    {"tally", {{2, 2}, [](Program& p, const Words& w) { p.tally(int(number(w[0])), int(number(w[1]))); }}},
};

double Program::pass(double seconds) {
  const double passed = performance.pass(seconds);
  // The new name is stored within the condition, even an empty one, but only a name is logged.
  // Going from a room to no screen and back to the same room thus logs it twice.
  if (const std::string now = game::Screen(); now != screen && !(screen = now).empty()) write("screen " + now);
  return passed;
}

void Program::until(const Words& condition, double patience) {
  double left = patience;
  // The condition is checked before any time passes, so one that holds already costs nothing, and
  // once more when the patience has just run out.
  for (Verdict verdict; !(verdict = check(condition)).holds; left -= pass(LOOK_AGAIN)) {
    if (left <= 0) throw Failure("it doesn't come to that" + (verdict.instead.empty() ? "" : ": " + verdict.instead));
    if (closed()) throw Failure("the game has ended");
  }
}

void Program::expect(const Words& condition) {
  const Verdict verdict = check(condition);
  if (!verdict.holds) throw Failure(verdict.instead.empty() ? "it isn't so" : verdict.instead);
}

// What has been there for a while may go just as the pointer comes. Its next coming is seen from the beginning.
void Program::catch_it(const std::string& name) {
  // Waiting ends when a press is possible, but `press` hovers first, and in that time the object
  // may go.
  const auto try_once = [&] {
    until({"can", "press", name});
    make_move({"press", name}, [this](double seconds) { run(seconds); });
  };
  try {
    try_once();
  } catch (const Failure&) {
    // This second Failure isn't caught and ends the story.
    try_once();
  }
}

void Program::tally(int code, int times) {
  // The record covers this process only. What earlier programs sent stands in the file that `end`
  // appends to, so the sum is that of the whole story.
  int count = int(record().sent.count(code));
  std::ifstream earlier(folder / "sent");
  for (int sent; earlier >> sent;) count += sent == code;
  if (count != times) throw Failure("it has been sent " + std::to_string(count) + " times");
}

// With the settings of all `start` steps so far; a folder with profiles is copied, so that no story changes it.
void Program::start() {
  // Settings are built up anew in each process by going through the `start` steps up to `next`; a
  // later one overrides an earlier one.
  Settings settings = performance.settings;
  for (size_t i = 0; i <= handover.next; ++i) {
    if (steps[i].verb != "start") continue;
    for (const auto& [key, value] : settings_in(steps[i].words)) {
      if (key == "parameter" && i < handover.next) continue;  // it is for one start, the rest for all that follow
      if (key != "profiles")
        settings[key] = value;
      else if (i == handover.next) {
        // Done only when `next` is this very `start`. After a restart in mid-story `next` is a
        // later step, so the folder stays and the saves in it can bring the player back.
        fs::remove_all(folder / "profiles");
        fs::copy(steps[i].file.parent_path() / value, folder / "profiles", fs::copy_options::recursive);
      }
    }
  }
  // Set last, so that the game works in the scratch folder whatever the settings said.
  settings["profiles"] = folder / "profiles";
  if (*handover.chapter) settings["level"] = handover.chapter;
  write("---- the game starts");
  game_over = false;
  open(settings);
}

// The save has to bring the player back to where he was.
void Program::come_back() {
  try {
    // Waits first for the room and then until the player is free there, so the next step finds the
    // game as the last program left it.
    until({"screen", handover.screen});
    until({"free"});
  } catch (const Failure& f) {
    throw Failure(std::string("after a restart in ") + handover.screen + ": " + f.what());
  }
}

// Whether the player has come to another room, and a save would bring him back there.
bool Program::has_moved() {
  const std::string now = game::Screen();
  // An empty name means a transition. A room that equals the handover's is the one this program
  // came back to, or the last one handed over, and needs no restart.
  if (now.empty() || now == handover.screen || !game::IsFree() || closed()) return false;
  const Value table = game::Saved();
  const Value& common = table["progress"][table["currentprogress"].text()]["common"];
  // The save may still name another room; a restart now would lead there, so the story goes on in
  // this process.
  if (common["currentroom"].text() != now) return false;
  // The last byte is left alone and has been zero since the handover was made, so the text stays
  // terminated; a name is cut at 99 characters.
  std::strncpy(handover.screen, now.c_str(), sizeof handover.screen - 1);
  std::strncpy(handover.chapter, common["chapter"].text().c_str(), sizeof handover.chapter - 1);
  return true;
}

void Program::picture(const fs::path& file) {
  if (!performance.take_picture) throw Failure("there is nothing to take pictures with");
  // A bare file name has no parent, and there is no folder to make.
  if (file.has_parent_path()) fs::create_directories(file.parent_path());
  if (const std::string trouble = performance.take_picture(file); !trouble.empty()) throw Failure(trouble);
}

void Program::take_picture(const Step& step) {
  // An `expect` lets no time pass, so its picture would show nothing new.
  if (performance.pictures.empty() || step.verb == "expect") return;
  std::ostringstream name;
  // Step 7, `press spr_key`, becomes `007-press-spr_key.png`; steps count from 0 across all
  // includes. A slash in a word would name a folder, hence the underscore.
  name << std::setw(3) << std::setfill('0') << handover.next << '-' << step.verb;
  for (std::string word : step.words) {
    std::replace(word.begin(), word.end(), '/', '_');
    name << '-' << word;
  }
  picture(fs::path(performance.pictures) / (name.str() + ".png"));
}

void Program::close_game() {
  // The flag is set as it is read, so `close` is called once for each start, whether `play` or
  // `end` gets here first.
  if (!std::exchange(game_over, true)) close();
}

// Each way out of `play` that returns a status comes through here. The game is closed first, so
// anything recorded in closing is still written. The files are appended to, as each program adds
// its share.
int Program::end(int status) {
  close_game();
  // Tells `play_all` that the process got this far by itself; without it the end counts as a
  // crash.
  handover.over = true;
  std::ofstream warnings(folder / "warnings", std::ios::app);
  for (const std::string& warning : record().warnings) warnings << warning << '\n';
  std::ofstream asked(folder / "settings", std::ios::app);
  for (const std::string& key : record().settings) asked << key << '\n';
  std::ofstream sent(folder / "sent", std::ios::app);
  for (const int code : record().sent) sent << code << '\n';
  return status;
}

// From step `next` on, up to where a new program has to go on.
int Program::play() {
  // Lets the game save pictures of its own through the same function that takes the story's.
  struct Camera : Devices {
    const Performance& performance;
    explicit Camera(const Performance& p) : performance(p) {}
    bool save_picture(const std::string& file) override {
      return performance.take_picture && performance.take_picture(file).empty();
    }
  } camera(performance);
  // Appended to, because each program of the story writes to the same log; `begin_log` has emptied
  // it once.
  if (!performance.log.empty()) log.open(performance.log, std::ios::app);
  listen([this](const std::string& line) { write(line); });
  hear = [this](const std::string& path) { write("sound " + path); };

  const size_t first = handover.next;
  try {
    const std::string trouble = performance.begin ? performance.begin() : "";
    if (!trouble.empty()) throw Failure(trouble);
    // Devices that somebody has already put in place are kept.
    if (devices == &NO_DEVICES) devices = &camera;
    // A `start` in the story begins afresh, so the room and chapter of the previous game are
    // forgotten before `start` and `come_back` read them.
    if (steps[first].verb == "start") *handover.screen = *handover.chapter = 0;
    start();
    if (*handover.screen) come_back();
    for (; handover.next < steps.size(); ++handover.next) {
      const Step& step = steps[handover.next];
      // `next` isn't advanced, so the new program begins with this very step. Its own first step
      // passes, or it would restart forever.
      if (step.verb == "start" && handover.next != first) return end(START_AGAIN);
      // Once the game has ended, only an `expect` or another `start` can follow.
      if (game_over && step.verb != "expect") throw Failure("the game has ended");
      write("> " + step.text);
      // The table here goes first, as in `read`. A move is split again from its text because
      // `make_move` wants the verb as well.
      if (const auto verb = VERBS.find(step.verb); verb != VERBS.end())
        verb->second.act(*this, step.words);
      else
        make_move(words_of(step.text), [this](double seconds) { run(seconds); });
      // The game may have ended itself during the step.
      if (closed()) close_game();
      take_picture(step);
      if (performance.restarts && handover.next + 1 < steps.size() && has_moved()) {
        // This step is done, so the next program has to begin with the one after it.
        ++handover.next;
        return end(START_AGAIN);
      }
    }
    return end(0);
  } catch (const std::exception& e) {
    // `next` still points at the step that failed. The message is printed in this process; the
    // parent gets only the status.
    std::cerr << place(steps[handover.next]) << "\n  " << e.what() << "\n  (in "
              << (game::Screen().empty() ? "a transition" : game::Screen()) << ", after " << now() << " s)\n";
    return end(1);
  }
}

int play_all(const Performance& performance, const std::vector<Step>& steps, const fs::path& folder) {
  // Shared and anonymous, so that what a child writes is seen by the parent and by the children
  // forked later.
  void* shared = mmap(nullptr, sizeof(Handover), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0);
  Handover& handover = *new (shared) Handover;
  int status = START_AGAIN;
  while (status == START_AGAIN) {
    const pid_t process = fork();
    if (process == 0) {
      status = Program(performance, steps, folder, handover).play();
      // `exit` doesn't run the destructors of locals, so the child leaves the Scratch folder of
      // `play_story` to the parent.
      exit(status);
    }
    int ended = 0;
    if (process < 0 || waitpid(process, &ended, 0) < 0) throw Failure("no new process can be started");
    // A process ended by a signal has no exit status and counts as 1.
    status = WIFEXITED(ended) ? WEXITSTATUS(ended) : 1;
    // Reset for the next program as it is read. After a crash the shared `next` still tells which
    // step was being played.
    if (!std::exchange(handover.over, false)) throw Failure(place(steps[handover.next]) + "\n  the game crashed");
  }
  return status;
}

void begin_log(const fs::path& file) {
  std::error_code error;
  // The error is ignored because the opening below fails if the folder is missing.
  fs::create_directories(file.parent_path(), error);
  if (!std::ofstream(file, std::ios::trunc)) throw Failure("no log can be written to " + file.string());
}

void keep_saves(const fs::path& saves, const fs::path& folder) {
  fs::create_directories(folder);
  // Files of the same name are replaced; others already in the folder stay.
  if (fs::exists(saves)) fs::copy(saves, folder, fs::copy_options::recursive | fs::copy_options::overwrite_existing);
}

// A set, so a warning that several programs gave is told once. A missing file gives an empty set.
std::set<std::string> lines_of(const fs::path& file) {
  std::ifstream in(file);
  std::set<std::string> lines;
  for (std::string line; std::getline(in, line);) lines.insert(line);
  return lines;
}

// The game's own settings are known by its asking for them.
bool settings_are_known(const std::vector<Step>& steps, const std::set<std::string>& asked) {
  // Goes through all `start` steps before answering, so each unknown key is reported and not just
  // the first.
  bool known = true;
  for (const Step& step : steps)
    for (const std::string& word : step.verb == "start" ? step.words : Words()) {
      const std::string key = word.substr(0, word.find('='));
      if (is_platform_setting(key) || asked.contains(key)) continue;
      std::cerr << place(step) << "\n  nobody has asked for a setting " << key << '\n';
      known = false;
    }
  return known;
}

}  // namespace

int play_story(const Performance& performance) {
  // Stays 1 if anything throws. It ends as 0 only when the steps succeed, each setting is known
  // and there are no warnings.
  int status = 1;
  try {
    std::vector<Step> steps;
    read(performance.file, steps);
    if (steps.empty()) throw Failure(performance.file + ": nothing happens in it");
    // Has to live until the files in it have been read below.
    const Scratch folder;
    if (!performance.log.empty()) begin_log(performance.log);
    status = play_all(performance, steps, folder.path);
    if (!performance.saves.empty()) keep_saves(folder.path / "profiles", performance.saves);

    // Possible only after playing, since the keys are gathered from what the game asked for in all
    // its programs.
    if (!settings_are_known(steps, lines_of(folder.path / "settings"))) status = 1;
    const std::set<std::string> warnings = lines_of(folder.path / "warnings");
    for (const std::string& warning : warnings) std::cerr << performance.file << ": warning: " << warning << '\n';
    if (!warnings.empty()) status = 1;
  } catch (const std::exception& e) {
    std::cerr << e.what() << '\n';
  }
  return status;
}

}  // namespace host
