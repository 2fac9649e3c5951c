// Levels: loading one with what the player has done there, and switching to the next.
#include <algorithm>

#include "platform/device.h"
#include "platform/input.h"
#include "platform/messages.h"
#include "platform/session.h"
#include "platform/store.h"
#include "platform/texts.h"
#include "shared/chapter.h"
#include "shared/common_state.h"
#include "shared/dialogs/dialogs.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_room.h"
#include "shared/this_game.h"

namespace common {

namespace {

void (*load_cheater)() = nullptr;

void CheaterReset() {
  if (load_cheater && device::developer_build()) load_cheater();
}

// A developer's jump: all before the key's element is done, all from there on is not.
void jump(const CheaterKey& key) {
  auto& table = game_data.current();
  table.common.move_to(key.startroom);
  int done = !key.prg_elem.empty();
  for (const auto& element : game::chapter.progress_names) {
    if (element == key.prg_elem) done = 0;
    table.elements[element] = {.done = done, .start = done};
  }
  if (game_data.currentprogress == "secret") common_impl::ResetSecretroom();
}

// What has been done happens again, in the order of the story; each screen hears of it when it is entered.
void queue_replay() {
  auto& elements = game_data.current().elements;
  for (const auto& element : game::chapter.progress_names) {
    const ElementRecord& record = elements[element];
    if (record.done || record.start) AddSubscribersToQueue(element);
  }
  common_impl::CollectiblesLoad();
}

// Each story has its own goal, and a chapter begins without the last one's. Where a save doesn't tell it, it is the
// last that the chapter has set.
void take_up_goal() {
  if (game::chapter.level.empty()) return;  // the modes of the extras have none
  ProgressTable& story = game_data.current();
  std::string last = "none";
  for (const auto& element : game::chapter.progress_names)
    if (const auto goal = game::chapter.goals.find(element); goal != game::chapter.goals.end())
      if (story.elements[element].done) last = goal->second;
  if (last == "none" || !story.common.goal) story.common.goal = last;
  game_data.task_current = story.common.goal;
}

void load_progress(const LevelStart& level) {
  UpdateGameMode();
  UpdatePerformanceMode();
  game_data.currentprogress = level.progress_type;
  const CommonRecord& left = game_data.current().common;
  if (level.progress_type == "secret" && left.gamewin && !left.gamestart) ResetSecretroom();  // nothing is left to find
  game_data.current().common.chapter = level.level;
  interface::ButtonHintReload(game_data.current().common.hinttimer);
  interface::InventoryAutoHideLoad();
  const auto key = state->cheater_keys.find(atoi(level.parameter.c_str()));
  if (key != state->cheater_keys.end()) jump(key->second);
  take_up_goal();
  queue_replay();
}

}  // namespace

void UpdateGameMode() {
  common_impl::UpdateGameMode();
  messages::send(GAME_MODE);
}

void UpdatePerformanceMode() { common_impl::UpdatePerformanceMode(); }

void SetCheaterKeyF(int number, const CheaterKey& key) {
  if (device::developer_build()) state->cheater_keys[number] = key;  // its number as a start text wipes a chapter
}

void SetCheater(void (*load)()) { load_cheater = load; }

void InitScreens(const std::string& level, const std::vector<Screen>& screens) {
  for (const Screen& screen : screens) {
    scene::load("levels/" + level + "/" + screen.name);
    scene::attach(screen.name, "room_hub");
    game::chapter.relations[screen.name] = {};
    state->screens.insert(screen.name);
    modules::Load(screen.module());
    common_impl::BindGates(screen.name);
    modules::Call(screen.name, "Init");
  }
}

void InitInventory(const std::string& level, Module (*module)()) {
  const std::string inventory = level + "_inv";
  scene::load("levels/" + level + "/" + inventory);
  for (const char* part : {"_hub", "_deploy"}) scene::attach(inventory + part, "room_hub");
  common_impl::BindItems(inventory + "_hub");
  port::VideoResizeInRoom(inventory);
  port::FixUI();
  modules::Load(module());
  modules::Call(inventory, "Init");
}

void LevelLoad(const LevelStart& level) {
  InitScreens("menu", level.menu_screens);
  if (!LoadProfile()) {
    device::trace("FATAL ERROR!!! Save doesn't exist!");
    ProfileSet(store::current(), false);
    dialog::Tell("corrupt");
  }
  load_progress(level);
  prg::current = level.progress_type;
  for (const auto& screen : game::chapter.room_names) modules::Call(screen, "Load");
  input::set_cursor(CURSOR_DEFAULT);
  room::SetAutosave(true);
  common_impl::PlayMusEnv();  // before the first screen, which may have music of its own
  GotoStartRoom(level.start_room);
  interface::InventoryArrangeAsLeft();
  CheaterReset();
}

void SaveInterfaceTimers() {
  ElementRecord* game = common_impl::FindRecord("win_" + common_impl::GetCurrentMgName());
  if (game && !game->done) {
    game->skiptimer = interface::ButtonSkipGetTime();
    device::trace("skiptimer = " + Value(*game->skiptimer).written());
  }
  if (interface::Has("int_button_hint")) {
    game_data.current().common.hinttimer = interface::ButtonHintGetTime();
    device::trace("hinttimer = " + Value(interface::ButtonHintGetTime()).written());
  }
}

void LevelSwitch(const std::string& level, const std::string& parameter) {
  if (!IsChapter(level)) return LevelSwitch("menu", "game");  // a damaged save may name anything
  SaveInterfaceTimers();
  SaveProfiles();
  interface::Destroy();
  session::allow_loading_screen();
  session::switch_level(level, parameter);
}

void StartChapter(const std::string& progress_type) {
  const std::string chapter = SavedChapter(progress_type);
  game_data.currentprogress = progress_type;
  game_data.current().common.gamestart = true;
  LevelSwitch(chapter);
}

void MenuLoad(const std::string& parameter, const std::vector<Screen>& screens) {
  if (!LoadProfile()) {
    device::trace("the current profile is damaged, or there is none");
    ProfileInit();
  }
  state->cold_start = parameter.empty();
  cmn::is_inmenunow = true;
  state->is_enabled_show_window = false;
  InitScreens("menu", screens);
  input::set_cursor(CURSOR_DEFAULT);
  const bool other = parameter == "extra" || parameter == "expedition";
  GotoRoom(parameter.empty() ? "rm_intro" : other ? "rm_" + parameter : "rm_menu");
}

void ProjectSet() {
  CheaterReset();
  if (!state->cold_start) return;
  const std::string line(92, '*'), name = texts::text("window_title_ce"), version = device::project_version();
  device::trace(line);
  const std::string build = device::developer_build() ? "CHEATER " : "";
  device::trace("Project < " + name + " > version: " + version + " ( " + build + ").");
  device::trace(line);
}

}  // namespace common
