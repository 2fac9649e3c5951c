/*
 * Marks what the running stage hides in the listed rooms as found, takes those objects out of the
 * scene and records the stage as done, after which either the run ends or the next stage is loaded
 * and started.
 */
#include "developer/secret_task.h"

#include "interface/int_taskpanel_secret.h"
#include "levels/common/cmn.h"
#include "levels/common/secret_hunt.h"

namespace cheater {

namespace {

void SecretDeleteMorphDone(const std::string& room, const std::string& task, int number) {
  common_impl::SetDoneSecretMorph(room, task, number);
  for (const char* twin : {"", "_morph"}) scene::remove(common_impl::SecretObject(room, task, number) + twin);
}

}  // namespace

void SecretSetCurrentTaskDone() {
  secret::Record& run = game_data.secret;
  // A copy, since curren_task is read again after the load below and may then name another stage.
  const std::string task = run.curren_task;
  if (task.empty() || cmn::is_inmenunow || cmn::IsEventDone(secret::Stage(task))) return;
  for (const std::string& room : run.all_location)
    for (int n = 1; n <= int(run.location[room][task].size()); ++n) SecretDeleteMorphDone(room, task, n);
  cmn::SetEventDone(secret::Stage(task));
  int_taskpanel_secret::UpdateProgressPanel();
  if (task == secret::LAST_TASK) return common_impl::EndSecretRun(false);
  common_impl::MorphingSecretLoad();
  if (run.curren_task == secret::LAST_TASK) common_impl::LeaveOneToFind(SecretDeleteMorphDone);
  common_impl::StartMorhpTask();
}

}  // namespace cheater
