/*
 * Runs a timed hunt for objects that keep changing between a disguise and their true picture,
 * stage by stage. StartMorhpTask sets a stage's objects changing and starts the clock; a press
 * leads through GetSecretMorph to count_find, which renews the hint, moves on to ChangeStage or
 * ends the run in WinSecretRoom. Progress, times and medals live in game_data.secret, while State
 * holds what is pending in the level. MorphingSecretLoad has to choose curren_task before the
 * stage is started, since the stage's name is derived from it.
 */
#include "levels/common/secret_hunt.h"

#include <set>

#include "interface/int_dialog_secret.h"
#include "interface/int_morph_secret.h"
#include "interface/int_taskpanel_secret.h"
#include "interface/int_timer_secret.h"
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "levels/common/touch/port.h"
#include "levels/common/tutorial.h"
#include "platform/device.h"
#include "shared/interface/int_tutorial.h"
#include "shared/mod_room.h"
#include "shared/motion.h"
#include "shared/overlay.h"
#include "shared/per_level.h"

namespace common_impl {

using scene::Channel, std::string;

namespace {

// Ends the name of the disguise that lies with each object. The two opacities add up to 1, so one
// fades in as the other fades out.
constexpr char TWIN[] = "_morph";
constexpr char RESULT[] = "result";
constexpr double MORPH_TIME = 0.5, RESULT_SEEN = 2;

struct State {
  std::set<string> picked;  // they fade out before they count as found
  scene::Handler next;      // what a stage's last find leads to
  bool watching = false;
};
PerLevel<State> state;

secret::Record& run() { return game_data.secret; }
string stage() { return secret::Stage(run().curren_task); }
int below(size_t n) { return int(device::random() * double(n)); }
int count_in(const string& room, const string& task) { return int(run().location[room][task].size()); }
// Objects are numbered from 1 but stored from 0, so n has to lie between 1 and count_in.
bool IsTaskIndexDone(const string& room, const string& task, int n) { return run().location[room][task][n - 1]; }
bool CheckSecretMorphStage(const string& task) { return run().found(task) == run().total(task); }

void go_on() {
  // The step is taken out of the state before it runs, so it runs once and may itself leave a new
  // one. While nothing may start, it stays for the next change of view.
  if (state->next && overlay::MayStart(common::GetCurrentRoom())) std::exchange(state->next, {})();
}

// While the last find fades out the player may open the options, and go on to the credits.
void once_in_room(scene::Handler next) {
  state->next = std::move(next);
  if (!std::exchange(state->watching, true)) overlay::OnView(go_on);
  go_on();
}

// ---- Morphing

void reveal(const string& object, bool on) {
  scene::set(object, {.opacity = double(on), .input = on});
  scene::set(object + TWIN, {.opacity = double(!on)});
}

// below(16) gives 0 to 15, so a picture holds for 1.5 to 3 seconds.
double hold_time() { return (15 + below(16)) / 10.0; }

// With hold 2 and from 0 the object stays unseen for 2 seconds and is full at 2.5, while its twin
// goes from 1 to 0. The end hangs on the twin's track.
void cross_fade(const string& object, double hold, double from, scene::Handler end) {
  const auto way = [hold](double was) {
    return std::vector<scene::Key>{{0, 0, was}, {hold, 0, was}, {hold + MORPH_TIME, 0, 1 - was}};
  };
  scene::animate(object, Channel::OPACITY, way(from));
  scene::animate(object + TWIN, Channel::OPACITY, way(1 - from), {.end = std::move(end)});
}

void MorphItemMorphingSecret(const string& object);

void disguise_again(const string& object) {
  scene::set(object, {.input = false});
  cross_fade(object, 0, 1, [object] { MorphItemMorphingSecret(object); });
}

void stay_revealed(const string& object) {
  reveal(object, true);
  // The twin stays at 0 throughout: this track only measures the time in which the object can be
  // pressed, and GetSecretMorph can stop it like a fade.
  scene::animate(object + TWIN, Channel::OPACITY, {{0, 0, 0}, {hold_time(), 0, 0}},
                 {.end = [object] { disguise_again(object); }});
}

void MorphItemMorphingSecret(const string& object) {
  // Ends the cycle for an object that has been removed, or picked but not yet counted.
  if (!scene::exists(object) || state->picked.contains(object)) return;
  reveal(object, false);
  cross_fade(object, hold_time(), 0, [object] { stay_revealed(object); });
}

// ---- A stage

// The first that is left in this room, or else in any.
void MakeSecretHint(const string& here, const string& task) {
  string room = here;
  // Moves to another room only while the chosen one has nothing left, so the first room with a
  // find wins. If none has any, first_left gives 0 and the hint names no object.
  for (const string& other : run().all_location)
    if (!run().first_left(room, task) && run().first_left(other, task)) room = other;
  const int number = run().first_left(room, task);
  run().curren_object = number ? SecretObject(room, task, number) : "";
  hint[secret::Stage(task)] = {.type = Hint::GET_SECRET, .get_obj = run().curren_object, .room = room};
}

void show_count(const string& task) {
  int_morph_secret::UpdateTaskIcon(task);
  int_morph_secret::SetTaskCount(task);
}

void SrartMorphItemSecret() {
  const string room = common::GetCurrentRoom(), task = run().curren_task;
  MakeSecretHint(room, task);
  show_count(task);
  for (int n = 1; n <= count_in(room, task); ++n)
    if (!IsTaskIndexDone(room, task, n)) MorphItemMorphingSecret(SecretObject(room, task, n));
}

void DeleteMorphSecretDone(const string& task) {
  for (const string& room : run().all_location)
    for (int n = 1; n <= count_in(room, task); ++n)
      if (IsTaskIndexDone(room, task, n)) SetDoneSecretMorph(room, task, n);
}

void WinSecretRoom() {
  // Medals won in earlier runs stay won; this run can only add to them.
  for (const secret::Medal& medal : secret::MEDALS) run().achiev.*medal.won |= run().achiev_temp.*medal.won;
  if (run().best_time == 0 || run().curr_time < run().best_time) run().best_time = run().curr_time;
  int_taskpanel_secret::UpdateAchievpanel();
  CheckGiveCustomAchiev("getsecretroom");
  // Comes after best_time is settled, because EndSecretRun copies both times for the result.
  EndSecretRun(true);
  port::IsAllProgressDone("secret_game");
}

void count_find(const string& room, const string& task, int number) {
  if (IsTaskIndexDone(room, task, number)) return;  // a developer has ended the stage meanwhile
  SetDoneSecretMorph(room, task, number);
  show_count(task);
  if (!CheckSecretMorphStage(task)) return MakeSecretHint(room, task);
  SetEventDone(secret::Stage(task));
  int_taskpanel_secret::UpdateProgressPanel();
  task == secret::LAST_TASK ? WinSecretRoom() : once_in_room(ChangeStage);
}

void GetSecretMorph(const string& room, const string& task, int number) {
  const string object = SecretObject(room, task, number);
  TutorialShow("tutorial_page_5_secret");
  // Marked before the fades stop, so that no new round of morphing can begin while the effect
  // plays.
  state->picked.insert(object);
  for (const string& one : {object, object + TWIN}) scene::stop(one, Channel::OPACITY);
  PlayEffectHO(object, [=] { count_find(room, task, number); });
}

}  // namespace

void ResetSecretroom() { run().restart(); }

string SecretObject(const string& room, const string& task, int number) {
  return "spr_" + common::GetObjectName(room) + "_" + task + "_" + std::to_string(number);
}

void SecretroomhAddObj(const string& room, const string& task, int count) {
  for (int n = 1; n <= count; ++n)
    scene::set(SecretObject(room, task, n), {.press = [=] { GetSecretMorph(room, task, n); },
                                             .enter = [] { SetCursor(CURSOR_GET); },
                                             .leave = [] { SetCursor(CURSOR_DEFAULT); }});
}

void DefaultMorphItemSecret() {
  for (const string& room : run().all_location)
    for (const secret::Task& task : secret::TASKS)
      for (int n = 1; n <= task.count; ++n) reveal(SecretObject(room, task.name, n), false);
  int_taskpanel_secret::UpdateAchievpanel();
}

void SetDoneSecretMorph(const string& room, const string& task, int number) {
  run().location[room][task][number - 1] = true;
  if (task == secret::LAST_TASK) return;  // those that are set aside stay, as what they seem to be
  const string object = SecretObject(room, task, number);
  for (const string& gone : {"obj_" + common::GetObjectName(object), object}) scene::remove(gone);
}

void MorphingSecretLoad() {
  // Goes through the tasks in order and stops at the first whose stage isn't done, clearing away
  // finds already made. If all are done, curren_task stays as it was.
  for (const secret::Task& task : secret::TASKS) {
    DeleteMorphSecretDone(task.name);
    if (IsEventDone(secret::Stage(task.name))) continue;
    run().curren_task = task.name;
    return;
  }
}

void LeaveOneToFind(void (*set_aside)(const string&, const string&, int)) {
  const string task = secret::LAST_TASK;
  const string home = run().all_location[below(run().all_location.size())];
  // below gives 0 to count - 1, hence the 1: of 3 objects a random 0.5 picks number 2. The room
  // needs at least one.
  const int number = 1 + below(count_in(home, task));
  run().curren_object = SecretObject(home, task, number);
  for (const string& room : run().all_location)
    for (int n = 1; n <= count_in(room, task); ++n)
      if (room != home || n != number) set_aside(room, task, n);
}

void StartLastStage() {
  if (run().found(secret::LAST_TASK) > 0) return;
  // All but one are marked as found, so a single press completes the stage: of 12 objects, 11
  // count at once. The test above keeps a resumed stage from being drawn again.
  LeaveOneToFind(SetDoneSecretMorph);
  int_morph_secret::ShowCounter(false);
}

void StartMorhpTask() {
  if (IsEventDone(stage())) return;  // the run is won, or a page holds the next stage back
  if (!IsEventStart(stage())) return int_dialog_secret::ShowAnim(run().curren_task);
  SrartMorphItemSecret();
  // The panel is shown only when the run begins; later calls just renew the morphing and the
  // clock.
  if (!std::exchange(run().game, true)) {
    int_morph_secret::Show();
    int_taskpanel_secret::UpdateProgressPanel();
  }
  ResumeSecretClock();
}

void ResumeSecretClock() {
  const bool in_room = room::GetCurrent() == common::GetCurrentRoom();
  if (in_room && IsEventStart(stage()) && !IsEventDone(stage()) && !int_tutorial::GetTutorialActive())
    int_timer_secret::StartTimer();
}

void ChangeStage() {
  if (TutorialShow("tutorial_page_6_secret")) return;  // its answer leads back here
  MorphingSecretLoad();
  run().curren_task == secret::LAST_TASK ? StartLastStage() : int_morph_secret::ShowCounter(true);
  StartMorhpTask();
}

void SecretHintUsed() {
  // Touches this run's medals only; those in achiev remain.
  run().achiev_temp.no_hint = false;
  int_taskpanel_secret::UpdateAchievpanel();
}

void EndSecretRun(bool zeros) {
  int_timer_secret::PauseTimer();
  int_morph_secret::Hide();
  CommonRecord& record = game_data.current().common;
  record.gamewin = true;
  record.gamestart = false;
  // Now, since the clock's last tick is still to come.
  const std::vector<Value> times = {secret::Time(run().curr_time, zeros), secret::Time(run().best_time, zeros)};
  once_in_room([times] {
    scene::set("txt_dialog_common", {.parameters = times});
    common::DialogWindowShow("common", "winsecrteroom");
    // It comes among quick presses, and none of those shall answer it unread.
    Lock(true, RESULT);
    // Released under the name it was taken with, since the lock is kept by name.
    motion::Wait(RESULT_SEEN, [] { Lock(false, RESULT); });
  });
}

}  // namespace common_impl
