/*
 * Gathers small rules that the chapters share, from the records of the story's steps to drops,
 * cursors, portraits and flickering light. Init hands the operations that scene data may name to
 * modules::Load, then registers the cursors and the developers' level keys. Questions about story
 * steps go through FindRecord, which looks in the progress named by prg::current; portraits and
 * the skull are written to game_data.current() and then announced to the interface module. Sparkle
 * and SetCursor first ask IsAllowed what the mode permits.
 */
#include "levels/common/mod_common_impl.h"

#include <algorithm>

#include "levels/common/cmn.h"
#include "levels/common/dialog_hover.h"
#include "levels/common/hint.h"
#include "levels/common/touch/port.h"
#include "levels/common/under_way.h"
#include "platform/device.h"
#include "platform/input.h"
#include "shared/analytics.h"
#include "shared/chapter.h"
#include "shared/interface/hud.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_room.h"
#include "shared/mod_subroom.h"
#include "shared/motion.h"
#include "shared/overlay.h"
#include "shared/per_level.h"

namespace common_impl {

namespace {

struct State {
  std::map<std::string, std::vector<std::string>> sparkles;
};
PerLevel<State> state;

using input::SystemCursor;

// The picture of each, and the system's own in its place.
constexpr std::pair<const char*, SystemCursor> CURSORS[] = {
    {"", SystemCursor::NONE},
    {"cursor", SystemCursor::ARROW},
    {"cursor_loupe", SystemCursor::FOUR_WAYS},
    {"cursor_get", SystemCursor::HAND},
    {"cursor_get_w", SystemCursor::HAND},
    {"cursor_hand", SystemCursor::HAND},
    {"cursor_hand_w", SystemCursor::HAND},
    {"cursor_use", SystemCursor::HAND},
    {"cursor_down", SystemCursor::UP},
    {"cursor_up", SystemCursor::UP},
    {"cursor_left", SystemCursor::UP},
    {"cursor_right", SystemCursor::UP},
    {"cursor_finger", SystemCursor::HAND},
    {"cursor_dialog", SystemCursor::QUESTION},
    {"cursor_lock", SystemCursor::ARROW},
};

void collect_sparkles(const std::string& parent, std::vector<std::string>& found) {
  for (const auto& child : scene::children(parent)) {
    if (common::GetObjectPrefix(child) == "gfx") found.push_back(child);
    collect_sparkles(child, found);
  }
}

void fire_for_all_screens(const std::string& event) {
  for (const auto& screen : game::chapter.room_names) cmn::CallEventHandler(event + common::GetObjectName(screen));
}

// What scene data may name.
Module operations() {
  Module m = {"common_impl"};
  AddDialogHover(m);
  m["WrongApply"] = WrongApply;
  m["ShowBbt"] = [](const Arguments& a) { ShowBbt(a(0), atoi(a(1, "1").c_str()), a(2)); };
  m["GotoZz"] = [](const Arguments& a) {  // wall not_frame 512 384 185 -167: where it comes to stand, and its button
    // Reads two arguments from i on, or gives nothing when the list is too short. In the example
    // above point(2) is 512, 384 and point(4) is 185, -167; with four arguments point(4) stays
    // empty.
    const auto point = [&](size_t i) -> std::optional<scene::Point> {
      if (a.size() < i + 2) return {};
      return scene::Point{atof(a(i).c_str()), atof(a(i + 1).c_str())};
    };
    GotoZz(a(0), a(1, "over_frame"), {.from = {}, .to = point(2), .button = point(4)});
  };
  m["HoItemFind"] = [](const Arguments& a) { return HoItemFind(a(0)); };
  // any_of stops at the first handler that returns true, so their order is the order of
  // precedence; an empty list counts as not taken.
  m["UseItem"] = [](const Arguments& handlers) {  // the first that takes the drop
    return std::any_of(handlers.begin(), handlers.end(), [](const auto& handler) { return modules::Call(handler); });
  };
  return m;
}

}  // namespace

void Init() {
  modules::Load(operations());
  port::Init();
  for (const auto& [picture, system_cursor] : CURSORS)
    input::register_cursor(*picture ? std::string("assets/cursors/") + picture : "", system_cursor);
  common::SetCheaterKeyF(1, {"level1"});
  common::SetCheaterKeyF(2, {"level2"});
  common::SetCheaterKeyF(3, {"level3"});
  common::SetCheaterKeyF(4, {"levelext"});
  common::SetCheaterKeyF(5, {"secretroom"});
  // And parameter=12 for whoever writes a chapter: to a place in the middle of it. F12 itself is the review.
  if (const std::string level = device::setting("jump_level"); !level.empty())
    common::SetCheaterKeyF(12, {level, device::setting("jump_element"), device::setting("jump_room"), false});
}

void GotoRoom() {
  interface::DialogHintHide();
  interface::DialogHide();
  DeleteHintFx();
}

void GotoSubRoom(const std::string&) {
  HideDeployInv();
  DeleteHintFx();
}

// U in the main menu: the story is won, and the bonus chapter not begun.
void CheaterKeyPress(int key) {
  if (key != 'U' || room::GetCurrent() != "rm_menu") return;
  CommonRecord& story = game_data.progress["std"].common;
  story.gamestart = false;
  story.gamewin = true;
  game_data.currentprogress = "ext";
  // Replaces the record and its elements as a whole, so the room and the portraits have to be
  // written after this or they would be lost.
  game_data.current() = {common::FreshCommonRecord("ext"), {}};
  game_data.current().common.currentroom = "rm_betweenworldsext";
  SetPortrait({true, true, true});
}

// ---- Steps of the story

ElementRecord* FindRecord(const std::string& element) {
  // Uses find at both levels, so that asking about an element makes no record, as Record would;
  // callers have to expect nullptr.
  const auto table = game_data.progress.find(prg::current);
  if (table == game_data.progress.end()) return nullptr;
  const auto record = table->second.elements.find(element);
  return record == table->second.elements.end() ? nullptr : &record->second;
}

ElementRecord& Record(const std::string& element) { return game_data.progress[prg::current].elements[element]; }

void SetEventDone(const std::string& element) {
  ElementRecord* record = FindRecord(element);
  if (!record) return;
  // The exchange returns the former value, so subscribers are added only when the step turns from
  // not done to done, however often this is called.
  if (!std::exchange(record->done, 1))
    for (const char* end : {"", "_end"}) cmn::AddSubscriber(element + end, CheckInvPlus);
  const std::string kind = common::GetObjectPrefix(element);
  if (port::InDevices() && (kind == "opn" || kind == "get"))
    device::analytics(kind == "opn" ? analytics::LOCATION_OPENED : analytics::ITEM_TAKEN,
                      {common::GetObjectName(element)});
}

// While story_is_told is set every step counts as done, even one without a record.
bool IsEventDone(const std::string& element) {
  const ElementRecord* record = FindRecord(element);
  return cmn::story_is_told || (record && record->done);
}

void SetEventStart(const std::string& element) {
  if (ElementRecord* record = FindRecord(element)) record->start = 1;
}

bool IsEventStart(const std::string& element) {
  const ElementRecord* record = FindRecord(element);
  return record && record->start;
}

// ---- Modes

bool IsAllowed(bool CustomMode::*help) {
  // A custom game reads the switch that the pointer to member names. Otherwise only HARDCORE
  // withholds anything, and both sparkles stay even there: &CustomMode::skip gives false,
  // &CustomMode::sparkle_ho true.
  if (game_data.gamemode == CUSTOM) return game_data.gamemode_custom.*help;
  return game_data.gamemode != HARDCORE || help == &CustomMode::sparkle_area || help == &CustomMode::sparkle_ho;
}

void UpdateGameMode() {
  fire_for_all_screens("update_game_mode_");
  cmn::CallEventHandler("update_game_mode_inv_deploy");
  ShowInvPlus();
}

std::string Sparkle(bool CustomMode::*help) {
  if (!IsAllowed(help)) return "";
  return std::string("assets/levels/common/fx/") + (help == &CustomMode::sparkle_ho ? "ho_effect" : "sparkle_effect");
}

void UpdatePerformanceMode() { fire_for_all_screens("update_performance_mode_"); }

// ---- What the player does

void Lock(bool on, const std::string& name) { (on ? interface::LockShow : interface::LockHide)(name); }

void GetItem() { PlayAudio("sfx", "aud_get_inv_sfx"); }

bool ApplyObj(const std::string& dragged, const std::string& target) {
  if (!overlay::IsClear() || IsNoteOpen()) return false;
  // A large picture may lie beside its target although the pointer is on it: its middle counts, too.
  const std::string probe = dragged + "_focus";
  scene::create(scene::Kind::NODE, probe, {.hit_rect = scene::Rect{-1, -1, 2, 2}}, dragged);
  const bool hit = common::DroppedOn(dragged, target) || common::DroppedOn(probe, target);
  // Taken away whether it hit or not, since the next drop of the same picture creates a node of
  // this name again.
  scene::remove(probe);
  return hit;
}

// Draws until the number differs from last. With count 3 a random 0.5 gives 1 + int(1.5) = 2, and
// if last is 2 it draws again. Count has to be 2 or more, since with 1 there may be no other
// number to end on.
int Another(int last, int count) {
  int next = last;
  while (next == last) next = 1 + int(device::random() * count);
  return next;
}

void ItemFly(const std::string& object, std::function<void()> end) {
  using scene::Channel;
  const auto at = scene::get(object);
  if (!at) return end ? end() : void();  // or what waits for it would wait forever
  scene::set(object, {.visible = true, .active = true});
  // Both keys hold the same point, so the object doesn't move; this track lasts the 0.3 seconds of
  // the scaling and calls end when they are over.
  scene::animate(object, Channel::POSITION, {{0, 0, at->x, at->y}, {0.3, 2, at->x, at->y}}, {.end = std::move(end)});
  scene::animate(object, Channel::OPACITY, {{0, 0, 0}, {0.09, 0, 1}, {0.3, 0, 1}});
  scene::animate(object, Channel::SCALE, {{0, 2, 1.25}, {0.3, 2, 1}});
}

void SetCursor(Cursor cursor) {
  if (!IsAllowed(&CustomMode::cursor)) return;
  const bool gloved = game_data.current().common.currentagent == 3;
  if (gloved && cursor == CURSOR_GET) cursor = CURSOR_GET_W;
  if (gloved && cursor == CURSOR_HAND) cursor = CURSOR_HAND_W;
  input::set_cursor(cursor);
}

// The flags count from 0 but currentagent from 1: available[2] belongs to number 3.
void SetPortrait(const std::array<bool, 3>& available) {
  game_data.current().common.agent = available;
  modules::Call("interface", "PortraitUpdate");
}

void SetCurrentPortrait(int number) {
  game_data.current().common.currentagent = number;
  modules::Call("interface", "PortraitUpdate");
}

void SkullShow() {
  game_data.current().common.skull = true;
  modules::Call("interface", "ButtonSkullShow");
}

void SkullHide() {
  game_data.current().common.skull = false;
  modules::Call("interface", "ButtonSkullHide");
}

// ---- Names

std::vector<std::string> Parser(const std::string& name) {
  // One empty part stands ready, so an empty name gives one empty part, and a__b gives a, an empty
  // part and b. Expose can therefore restore the name exactly.
  std::vector<std::string> parts(1);
  for (const char letter : name) {
    if (letter == '_')
      parts.emplace_back();
    else
      parts.back() += letter;
  }
  return parts;
}

std::string Expose(const std::vector<std::string>& parts) {
  std::string name;
  for (const auto& part : parts) name += (&part == &parts.front() ? "" : "_") + part;
  return name;
}

// ---- Screens

void TurnChildGfx(const std::vector<std::string>& parents, const std::string& key, const std::string& picture) {
  // Only the first call with a key searches. Parents given later are ignored, and so are objects
  // made since, so a key has to stand for the same parents throughout.
  if (!state->sparkles.contains(key))
    for (const auto& parent : parents) collect_sparkles(parent, state->sparkles[key]);
  for (const auto& sparkle : state->sparkles[key]) scene::set(sparkle, {.picture = picture});
}

void ShowHud(bool on) { hud::StepBack(hud::OWN_SCREEN, !on); }

void EnterRmWithoutInterface(const std::string& screen) {
  // During a switch the whole call is put off, with its own copy of the name, so the HUD doesn't
  // step back too early.
  if (room::IsSwitching()) return room::AfterSwitch([=] { EnterRmWithoutInterface(screen); });
  ShowHud(false);
  common::GotoRoom(screen, false);
  under_way::StandStill(true);
}

void ExitRmWithoutInterface() {
  under_way::StandStill(false);
  ShowHud(true);
}

void AnimateAmbientLight(const std::string& object) {
  // If each random number is 0.5, the light falls to 0.3 at 1.5 seconds and is back at 1 after 3.
  // A round begins and ends at full opacity, so the next, with new numbers, joins without a jump.
  const double dark = 1 + device::random(), bright = dark + 1 + device::random(), least = 0.2 + 0.2 * device::random();
  scene::animate(object, scene::Channel::OPACITY, {{0, 3, 1}, {dark, 3, least}, {bright, 3, 1}},
                 {.end = [object] { AnimateAmbientLight(object); }});
}

}  // namespace common_impl
