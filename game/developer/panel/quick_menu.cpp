#include "developer/panel/quick_menu.h"

#include <algorithm>
#include <cctype>
#include <map>
#include <optional>

#include "developer/panel/panel.h"
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "platform/developer.h"
#include "platform/input.h"
#include "shared/motion.h"

namespace cheater {

using std::string, std::to_string;

namespace {

constexpr char HELPER[] = "obj_cheater_soundhelper";
constexpr double ROW_HEIGHT = 26, FIRST_ROW = 34, LINE_HEIGHT = 20, LINE_WIDTH = 156;
constexpr double BETWEEN_BURSTS = 0.05;  // at each tick, the game would never catch up
constexpr int CHAPTERS = 4;

struct Said {
  string text, raw;
};
struct State {
  bool open = false, FPS_lower_on = false, burst_is_due = false;
  std::optional<std::map<string, Said>> ChangeFontForScreenObjs_changed;  // what they said before
};
PerLevel<State> state;

void log(const string& line) { common::LogTrace(common::LOG_UNKNOWN, line); }

// ---- The commands

void burst() {
  state->burst_is_due = state->FPS_lower_on;
  if (!state->FPS_lower_on) return;
  volatile double spent = 0;
  for (int pass = 1; pass < 5'000'000; ++pass) spent = spent + pass + 1 + 2;
  motion::Wait(BETWEEN_BURSTS, burst);
}

void FPS_lower() {
  state->FPS_lower_on = !state->FPS_lower_on;
  if (!state->burst_is_due) burst();
}

void switch_pace(double scale) { developer::set_time_scale(developer::time_scale() == 1 ? scale : 1); }
void TimeWarp() { switch_pace(2.5); }
void TimeSlow() { switch_pace(0.5); }

void name_fonts(const string& object, std::map<string, Said>& changed) {
  const string FOLDER = "assets/fonts";
  auto [raw, font] = scene::lettering(object);
  std::replace(font.begin(), font.end(), '\\', '/');
  if (font.starts_with(FOLDER)) {
    changed[object] = {scene::get(object)->text, raw};
    font.erase(0, FOLDER.size());
    for (char& letter : font) letter = char(std::toupper(static_cast<unsigned char>(letter)));
    scene::set(object, {.raw = "[" + font + "]"});
  }
  for (const auto& child : scene::children(object)) name_fonts(child, changed);
}

void ChangeFontForScreenObjs() {
  auto& changed = state->ChangeFontForScreenObjs_changed;
  if (changed) {
    log(">>>> ChangeFontForScreenObjs >>>> RETURN FONTS AND VALUES");
    for (const auto& [object, said] : *changed)
      scene::set(object, said.raw.empty() ? scene::Change{.text = said.text} : scene::Change{.raw = said.raw});
    return changed.reset();
  }
  log(">>>> ChangeFontForScreenObjs");
  name_fonts("level", changed.emplace());
  log("<<<< ChangeFontForScreenObjs");
}

// Those of them that are elements of the story: <stem>_<chapter>_<number>.
void grant(const string& stem, int in_each_chapter) {
  for (int chapter = 1; chapter <= CHAPTERS; ++chapter)
    for (int number = 1; number <= in_each_chapter; ++number) {
      const string element = stem + "_" + to_string(chapter) + "_" + to_string(number);
      if (!common_impl::FindRecord(element)) continue;
      cmn::SetEventDone(element);
      cmn::CallEventHandler(element);
    }
}
void Get_all_collectibles() { grant("get_collectibles", 3); }
void Get_all_screensavers() { grant("get_screensavers", 6); }

void DisableGameLock() { cmn::Lock(false); }

constexpr std::pair<void (*)(), const char*> COMMANDS[] = {
    {FPS_lower, "low frame rate on or off"},
    {TimeWarp, "speed time up"},
    {TimeSlow, "slow time down"},
    {ChangeFontForScreenObjs, "show each text's font in its place"},
    {Get_all_collectibles, "take all collectibles"},
    {Get_all_screensavers, "take all screensavers"},
    {InterfaceSetVisible, "hide the interface"},
    {DisableGameLock, "take the lock off the game"}};

// ---- The menu

string row(size_t number) { return "obj_cheater_command_" + to_string(number); }

void add_entry(size_t number, void (*command)(), const string& label) {
  const string suffix = "_" + to_string(number), text = "txt_cheater_command" + suffix;
  const auto hover = [text](bool on) {
    input::set_cursor(on ? CURSOR_HAND : CURSOR_DEFAULT);
    scene::set(text, {.colour = scene::Colour{1, on ? 0.0 : 1.0, 1}});
  };
  scene::copy_tree("obj_cheater_command", suffix, "cheater_menu");
  scene::set(text, {.raw = to_string(number) + ") " + label});
  scene::set(row(number), {.y = FIRST_ROW + ROW_HEIGHT * double(number - 1),
                           .press = command,
                           .enter = [=] { hover(true); },
                           .leave = [=] { hover(false); }});
}

void open_or_close() {
  state->open = !state->open;
  for (size_t number = 1; number <= std::size(COMMANDS); ++number) Show(row(number), state->open);
}

// ---- The sound helper: blocks of lines, the newest on top

struct Block {
  const char* name;
  int number, lines;
  string line(int i) const {
    return "txt_cheater_soundhelper_" + (name + ("_" + to_string(number))) + "_" + to_string(i);
  }
};
constexpr Block CLIPS = {"scene::play", 1, 5}, ACTIONS = {"ActionsDone", 2, 5}, USE_PLACE = {"UsePlace", 3, 1};

void SoundHelperShow(const Block& block, const string& text) {
  for (int i = block.lines; i > 1; --i) SetLine(block.line(i), scene::lettering(block.line(i - 1)).raw, LINE_WIDTH);
  SetLine(block.line(1), text, LINE_WIDTH);
}

void SoundhelperInit() {
  scene::set(HELPER, {.visible = true});
  double y = LINE_HEIGHT;
  for (const Block& block : {CLIPS, ACTIONS, USE_PLACE}) {
    for (int i = 0; i <= block.lines; ++i) {
      scene::copy_object("txt_cheater_soundhelper", block.line(i), HELPER);
      scene::set(block.line(i),
                 {.y = y + LINE_HEIGHT * i, .raw = i ? to_string(block.number) + "_" + to_string(i) : block.name});
    }
    y += LINE_HEIGHT * (block.lines + 1.5);
  }
  for (const auto& entry : *common_impl::hint)
    cmn::AddSubscriber(entry.first + "_end", [element = entry.first] { SoundHelperShow(ACTIONS, element); });
}

}  // namespace

void InitQuickMenu() {
  BindButton("spr_cheater_but", open_or_close);
  SoundhelperInit();
  size_t number = 0;
  for (const auto& [command, label] : COMMANDS) add_entry(++number, command, label);
}

void InterfaceSetVisible() { Show("interface", !scene::get("interface")->input); }

void BbtPrg(const string& text) { SoundHelperShow(USE_PLACE, text); }

}  // namespace cheater
