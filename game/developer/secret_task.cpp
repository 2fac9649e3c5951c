// The hunt and its widgets are reached by name, and its record is read as a save has it.
#include "developer/secret_task.h"

#include "levels/common/cmn.h"

namespace cheater {

using std::string, std::to_string;

namespace {

constexpr char LAST_TASK[] = "object6";

Value record() { return ToValue(game_data)["secret"]; }

void SecretDeleteMorphDone(const string& room, const string& task, size_t number) {
  modules::Call("common_impl.SetDoneSecretMorph " + room + " " + task + " " + to_string(number));
  const string object = "spr_" + common::GetObjectName(room) + "_" + task + "_" + to_string(number);
  for (const char* twin : {"", "_morph"}) scene::remove(object + twin);
}

string clock_time(const Value& seconds) {
  const int whole = int(seconds.number());
  return to_string(whole / 3600) + ":" + to_string(whole / 60 % 60) + ":" + to_string(whole % 60);
}

void win(const Value& secret) {
  scene::set("txt_dialog_common",
             {.parameters = std::vector<Value>{clock_time(secret["curr_time"]), clock_time(secret["best_time"])}});
  modules::Call("int_timer_secret.PauseTimer");
  modules::Call("int_morph_secret.Hide");
  CommonRecord& common = game_data.current().common;
  common.gamewin = true;
  common.gamestart = false;
  common::DialogWindowShow("common", "winsecrteroom");
}

}  // namespace

void SecretSetCurrentTaskDone() {
  const Value secret = record();
  const string task = secret["curren_task"].text(), element = "get_" + task + "_secret";
  if (task.empty() || cmn::is_inmenunow || cmn::IsEventDone(element)) return;
  for (const Value& room : secret["all_location"].list())
    for (size_t n = 1; n <= secret["location"][room.text()][task].list().size(); ++n)
      SecretDeleteMorphDone(room.text(), task, n);
  cmn::SetEventDone(element);
  modules::Call("int_taskpanel_secret.UpdateProgressPanel");
  if (task == LAST_TASK) return win(secret);
  modules::Call("common_impl.MorphingSecretLoad");
  if (record()["curren_task"].text() == LAST_TASK) modules::Call("common_impl.StartLastStage");
  modules::Call("common_impl.StartMorhpTask");
}

}  // namespace cheater
