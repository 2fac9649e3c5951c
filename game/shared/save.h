#pragma once  // The save table of a profile. Each record lists its fields once, for reading, writing and defaults.
#include <array>
#include <map>
#include <optional>
#include <string>
#include <vector>

#include "platform/value.h"
#include "shared/achievements.h"
#include "shared/secret_record.h"

struct Medal {
  int done = 0, show = 0;  // 0 or 1: earned; already seen in its room
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("done", r.done, 0, 1), f("show", r.show, 0, 1);
  }
};

struct SkipCounts {  // how often the player didn't want to see it all
  int no_skip_vid = 0, no_skip_dialog = 0, no_skip_superpuzzle = 0;
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("no_skip_vid", r.no_skip_vid), f("no_skip_dialog", r.no_skip_dialog),
        f("no_skip_superpuzzle", r.no_skip_superpuzzle);
  }
};

struct Achievements {
  AchievementCounts count;
  SkipCounts custom;
  int hint_counter = 0;  // hints that the player has used
  Value::List found;
  std::array<Medal, std::size(ACHIEVEMENTS)> medals;
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("count", r.count), f("custom", r.custom), f("hint_counter", r.hint_counter), f("found", r.found);
    for (size_t i = 0; i < r.medals.size(); ++i) f(ACHIEVEMENTS[i].id, r.medals[i]);
  }
};

struct Mark {
  bool done = false, show = false;  // found; already seen in its room
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("done", r.done), f("show", r.show);
  }
};

struct Collection {  // what can be found once, as <name>1, <name>2 and so on
  std::string name;
  std::vector<Mark> things;
  template <class R, class F>
  static void Fields(R& r, F f) {
    for (size_t i = 0; i < r.things.size(); ++i) f((r.name + std::to_string(i + 1)).c_str(), r.things[i]);
  }
};

struct Collectibles {  // rare things that look like something else most of the time
  Collection item = {"get_collect_item_", std::vector<Mark>(13)};
  bool show_back = false;
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("item", r.item), f("show_back", r.show_back);
  }
};

struct Morph {  // more of that kind
  static constexpr int COUNT = 30;
  int all_morph = COUNT;
  Collection event = {"get_collect_morph_item_", std::vector<Mark>(COUNT)};
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("all_morph", r.all_morph, COUNT, COUNT), f("event", r.event);
  }
};

struct FoundEntry {                // an object found in a hidden-object scene
  std::string task, item, object;  // of the task list, or of the item panel
  bool operator==(const FoundEntry&) const = default;
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("task", r.task), f("item", r.item), f("object", r.object);
  }
};

struct ElementRecord {                      // one step of the story
  int done = 0, start = 0;                  // 0 or 1
  std::optional<double> skiptimer = {};     // of a mini-game: what is left of the skip's recharge, 0 to 1
  std::optional<double> time_passing = {};  // seconds spent there
  bool skip_clk = false, hint_clk = false;  // a skip, a hint was used
  std::string miniback = "";                // small picture of the place
  std::vector<FoundEntry> found = {};
  std::map<std::string, int> unmark = {};  // marked tasks: 1 once what hid the object is out of the way
  Value extra = {};                        // what only its puzzle knows
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("done", r.done, 0, 1), f("start", r.start, 0, 1), f("skiptimer", r.skiptimer), f("time_passing", r.time_passing);
    f("skip_clk", r.skip_clk), f("hint_clk", r.hint_clk), f("miniback", r.miniback);
    f("found", r.found), f("unmark", r.unmark), f("extra", r.extra);
  }
};

struct Transitions {    // scenes and puzzles that are played again, from two lists
  std::string current;  // ho or mg: the list that is on view; "": neither
  int ho = 1, mg = 1;   // which one was played last
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("current", r.current), f("ho", r.ho), f("mg", r.mg);
  }
};

struct CommonRecord {  // at the head of each progress table
  bool gamestart = false, gamewin = false;
  std::string chapter, currentroom;                  // "": the chapter's first room
  std::vector<std::string> entered = {};             // where the story has led, the latest last; older saves list none
  std::vector<std::string> items = {};               // in the strip, as they stand there
  std::optional<std::string> goal = {};              // of this story; "none": there is none now
  double hinttimer = 0;                              // what is left of the hint's recharge, 0 to 1
  std::array<bool, 3> agent = {true, false, false};  // portraits that can be chosen
  int currentagent = 1;
  bool skull = false;
  int page = 1;  // of the expedition's list
  Transitions transitions;
  int tutorial_no = 0;                             // 1: the player wants no tutorial, -1: only some of its pages
  std::map<std::string, int> tutorial_shown = {};  // pages that have been answered, or aren't needed any more
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("gamestart", r.gamestart), f("gamewin", r.gamewin), f("chapter", r.chapter), f("currentroom", r.currentroom);
    f("entered", r.entered), f("items", r.items), f("goal", r.goal), f("hinttimer", r.hinttimer, 0, 1),
        f("agent", r.agent), f("currentagent", r.currentagent, 1, 3);
    f("skull", r.skull), f("page", r.page), f("transitions", r.transitions);
    f("tutorial_no", r.tutorial_no, -1, 1), f("tutorial_shown", r.tutorial_shown);
  }

  void move_to(const std::string& screen);  // the game will go on there
};

struct ProgressTable {
  CommonRecord common;
  std::map<std::string, ElementRecord> elements;  // a record stays where it is until a load or reset replaces it
};

struct CustomMode {  // the helps of game mode 3
  bool skip = true, hint = true, cursor = true, plus_inv = true, sparkle_area = true, tutorial = true, tasks = true,
       text = true, sparkle_ho = true;
  double hint_value = 60, skip_value = 60;  // seconds of a recharge
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("skip", r.skip), f("hint", r.hint), f("cursor", r.cursor), f("plus_inv", r.plus_inv);
    f("sparkle_area", r.sparkle_area), f("tutorial", r.tutorial), f("tasks", r.tasks), f("text", r.text);
    f("sparkle_ho", r.sparkle_ho), f("hint_value", r.hint_value, 15, 90), f("skip_value", r.skip_value, 15, 90);
  }
};

struct ForcedQuit {  // of the developers' bot, which finds its way back by it
  std::string prg;   // the element
  int count = 0;
  std::string level;
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("prg", r.prg), f("count", r.count, 0, 1'000'000), f("level", r.level);
  }
};

struct BotRecord {
  std::optional<ForcedQuit> force_quit;
  template <class R, class F>
  static void Fields(R& r, F f) {
    f("force_quit", r.force_quit);
  }
};

enum GameMode { CASUAL, ADVANCED, HARDCORE, CUSTOM };

struct SaveTable {
  std::string project_name, project_version;
  int gamemode = CASUAL;
  CustomMode gamemode_custom;
  bool inventory_autohide = false;
  std::string currentprogress = "std";            // the story that was begun last; what plays now is prg::current
  std::map<std::string, ProgressTable> progress;  // by progress type: std, ext, scr, exp, secret
  int investigation = 1;
  Achievements achievements;
  Collectibles collectibles;
  Collection collectibles2 = {"get_collect2_item_", std::vector<Mark>(20)};  // pieces of a picture for each chapter
  Morph morph;
  ::secret::Record secret;
  std::optional<std::string> task_current;  // the goal of the story that was played last
  std::optional<int> strategy_guide_page;
  bool bonusunlock = false, secretunlock = false;  // the player has been told
  std::map<std::string, int> bbt;                  // which variant of a remark comes next
  int wrongapply = 0;                              // the variant shown last
  std::map<std::string, bool> complete_all_progress;
  bool complete_all_progress_send_event = false;
  BotRecord bot;

  template <class R, class F>
  static void Fields(R& r, F f) {
    f("project_name", r.project_name), f("project_version", r.project_version), f("gamemode", r.gamemode, 0, 3);
    f("gamemode_custom", r.gamemode_custom), f("inventory_autohide", r.inventory_autohide);
    f("currentprogress", r.currentprogress), f("progress", r.progress), f("investigation", r.investigation);
    f("achievements", r.achievements), f("collectibles", r.collectibles), f("collectibles2", r.collectibles2);
    f("morph", r.morph), f("secret", r.secret);
    f("task_current", r.task_current), f("strategy_guide_page", r.strategy_guide_page);
    f("bonusunlock", r.bonusunlock), f("secretunlock", r.secretunlock), f("bbt", r.bbt);
    f("wrongapply", r.wrongapply, 0, 3), f("complete_all_progress", r.complete_all_progress);
    f("complete_all_progress_send_event", r.complete_all_progress_send_event), f("bot", r.bot);
  }

  // What the running chapter reads and writes most.
  ProgressTable& current() { return progress[currentprogress]; }
};

// The table of the player who plays now. It outlives the levels; a load replaces it whole.
inline SaveTable game_data;

Value ToValue(const SaveTable&);
// What has the wrong type, length or range is left at its default. Nothing when it is no table at all.
std::optional<SaveTable> ToSaveTable(const Value&);
