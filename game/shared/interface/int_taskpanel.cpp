/*
 * Holds the tasks of a hidden-object scene and counts down what is still to be found. CompleteTask
 * lowers the count at once and then plays the effect of the find; when that ends, object_gone
 * removes the object and redraws the line. The scene is reported as finished once nothing is left
 * to find and the found objects have gone. Colours and effects come from a skin, picked by whether
 * the task header is there.
 */
#include "shared/interface/int_taskpanel.h"

#include <algorithm>

#include "platform/device.h"
#include "platform/keys.h"
#include "platform/messages.h"
#include "platform/session.h"
#include "shared/interface/int_taskheader.h"
#include "shared/mod_common.h"
#include "shared/per_level.h"

namespace int_taskpanel {

namespace {

struct State {
  std::vector<interface::HoTask> tasks;  // a line each; `count` is what is still to be found
  std::vector<std::string> leaving;      // found objects, while their effects run
  bool shown = false;
};
PerLevel<State> state;

const Skin& skin() {
  return interface::Has("int_taskheader") ? int_taskheader_taskpanel_impl::SKIN : int_taskpanel_impl::SKIN;
}

int line_of(const std::string& task) {  // 0: none
  for (size_t i = 0; i < state->tasks.size(); ++i)
    if (state->tasks[i].name == task) return int(i) + 1;
  return 0;
}

void draw(int line) {
  if (line) int_taskpanel_impl::SetTask(line, state->tasks[size_t(line) - 1], skin());
}

void object_gone(const std::string& screen, const std::string& task, const std::string& object) {
  scene::remove(object);
  draw(line_of(task));
  // An effect may end after Hide, and must then report nothing.
  if (!state->shown || ObjectsLeft() > 0) return;
  // Names stay in `leaving` after their objects have been removed, so existence is what counts:
  // when the last two finds overlap, the first to end sends nothing and the second sends the
  // message.
  if (std::none_of(state->leaving.begin(), state->leaving.end(), scene::exists))
    messages::send("Event_DialogHo_Show", Value::Map{{"ho_name", screen}});
}

// The objects of a group that can be pressed now.
std::vector<std::string> in_reach(const std::vector<std::string>& group) {
  std::vector<std::string> objects;
  for (const auto& name : group)
    if (const auto object = scene::get(name); object && object->input) objects.push_back(name);
  return objects;
}

// A developer's key wins the scene at once.
void developer_key(const Value& parameters) {
  if (parameters["key"].integer() == keys::SPACE && common::GetObjectPrefix(common::GetCurrentRoom()) == "ho")
    messages::send("Event_DialogHo_Show");
}

}  // namespace

void Init() {
  skin().Init();
  int_taskheader::FollowDepth("int_taskpanel", "TaskPanel");
  interface::Listen(messages::DEVELOPER_KEY, developer_key);
}

void Show(const std::vector<interface::HoTask>& tasks, bool with_header) {
  // Replaces the whole state, so finds from an earlier list no longer hold up the end of this one.
  state = {.tasks = tasks, .leaving = {}, .shown = true};
  int_taskpanel_impl::ClearTasks();
  for (size_t i = 1; i <= tasks.size(); ++i) draw(int(i));
  (with_header ? int_taskheader_taskpanel_impl::TaskHeaderShowAnim : skin().ShowAnim)();
}

void Hide(bool with_header) {
  if (std::exchange(state->shown, false))
    (with_header ? int_taskheader_taskpanel_impl::TaskHeaderHideAnim : skin().HideAnim)();
}

void CompleteTask(const std::string& screen, const std::string& task, const std::string& object, bool no_anim,
                  bool no_sound) {
  // Input goes off first, so that the object can't be pressed again while its effect runs.
  scene::set(object, {.input = false});
  const int line = line_of(task);
  // The count stops at 0, so a find too many can't make ObjectsLeft smaller than what the other
  // tasks still need.
  if (line && state->tasks[size_t(line) - 1].count > 0) --state->tasks[size_t(line) - 1].count;
  state->leaving.push_back(object);
  Switch();
  const auto end = [=] { object_gone(screen, task, object); };
  // There is nothing to animate while a level loads or when the object is missing, so the find is
  // finished at once.
  if (session::level_loading() || !scene::exists(object)) return end();
  skin().CompleteTaskAnim({object, line, line ? state->tasks[size_t(line) - 1].count : 0, no_anim, no_sound}, end);
}

int ObjectsLeft() {
  int left = 0;
  for (const auto& task : state->tasks) left += task.count;
  return left;
}

void SetTaskMark(const std::string& task, bool marked) {
  if (const int line = line_of(task)) {
    state->tasks[size_t(line) - 1].marked = marked;
    draw(line);
  }
}

void Switch() {
  if (interface::Has("int_taskheader")) int_taskheader::Choose("taskpanel");
}

void ShowHoHint() {
  if (!state->shown) return;
  std::vector<std::vector<std::string>> candidates;  // one of each task
  bool out_of_reach = false;
  for (const auto& task : state->tasks) {
    if (task.count == 0) continue;
    // The groups are tried in order, and the first with an object in reach stands for the task.
    // Later groups are not looked at.
    for (const auto& group : task.hint) {
      const auto objects = in_reach(group);
      if (!objects.empty()) {
        candidates.push_back(objects);
        break;
      }
      out_of_reach = true;
    }
  }
  // Each task has one entry at most, however many objects it has, so tasks are picked evenly. With
  // 3 candidates a random 0.5 gives 1.5, cut to index 1. The note about reach matters only when no
  // task has a candidate.
  if (!candidates.empty())
    interface::HoHintShow(candidates[size_t(device::random() * double(candidates.size()))]);
  else if (out_of_reach)
    messages::send("Event_HoHint_NoObjects");
  else
    common::LogTrace(common::LOG_WARNING, "Warning! No available tasks for hinterface.");
}

}  // namespace int_taskpanel
