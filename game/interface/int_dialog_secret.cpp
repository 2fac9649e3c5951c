/*
 * Announces a stage of the secret hunt and starts it when the card is put away. ShowAnim fills the
 * card, pauses the timer and holds a lock until the card is up. A press then runs HideAnim, which
 * locks again and begins the stage only after the card has gone. The task kept in the level's
 * state links the two.
 */
#include "interface/int_dialog_secret.h"

#include "interface/card.h"
#include "interface/int_morph_secret.h"
#include "interface/int_timer_secret.h"
#include "levels/common/mod_common_impl.h"
#include "levels/common/secret_hunt.h"
#include "platform/texts.h"
#include "shared/interface/widget.h"
#include "shared/per_level.h"

namespace int_dialog_secret {

namespace {

constexpr card::Card CARD = {"obj_int_dialog_secret_root", "obj_int_dialog_secret_fade"};
constexpr char BACK[] = "obj_int_dialog_secret_impl_root";

struct State {
  std::string task;  // until it has gone
};
PerLevel<State> state;

void HideAnim() {
  scene::set(BACK, {.input = false});
  common_impl::Lock(true);
  card::Hide(CARD, [] {
    common_impl::Lock(false);
    // The exchange empties the task as it hands it over, so that the same task can be announced
    // again later.
    common_impl::SetEventStart(secret::Stage(std::exchange(state->task, "")));
    game_data.secret.game = false;
    common_impl::StartMorhpTask();
  });
}

}  // namespace

void Init() {
  card::BindArea(BACK, HideAnim, CURSOR_DOWN);
  card::BindArea("obj_int_dialog_secret_focus", HideAnim, CURSOR_LOUPE);
  interface::BindButton("obj_int_dialog_secret_button", HideAnim);
}

void ShowAnim(const std::string& task) {
  // The exchange stores the new task and returns the old one, so a repeated call for the task on
  // show ends here.
  if (std::exchange(state->task, task) == task) return;  // a room has opened behind it
  scene::set("txt_int_dialog_secret_1", {.parameters = std::vector<Value>{texts::text("str_task_secret_" + task)}});
  scene::set("spr_int_dialog_secret_dialog", {.picture = "assets/interface/resources/dialog_secret/" + task});
  scene::set(BACK, {.input = true});
  scene::set(CARD.body, {.input = false});
  int_timer_secret::PauseTimer();
  common_impl::PlayAudio("sfx", "aud_new_task");
  common_impl::Lock(true);
  int_morph_secret::Hide();
  card::Show(CARD, [] { common_impl::Lock(false); });
}

}  // namespace int_dialog_secret
