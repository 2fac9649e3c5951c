/*
 * Shows how a run through the secret room stands by setting the opacity of sprites that are
 * already in the scene. Init ties each medal's area to its message, and the two updates read the
 * finished stages and the medal records afresh at each call. They keep no state here, so they must
 * be called again whenever those records change.
 */
#include "interface/int_taskpanel_secret.h"

#include "interface/card.h"
#include "levels/common/mod_common_impl.h"
#include "levels/common/remarks.h"

namespace int_taskpanel_secret {

using std::string;

namespace {

void light(const string& part, bool on) { scene::set("spr_int_taskpanel_secret_" + part, {.opacity = double(on)}); }
void ClkAchievButton(const string& medal) { common_impl::ShowBbt("bbt_secretroom_achiev_info_" + medal); }

}  // namespace

void Init() {
  for (const secret::Medal& medal : secret::MEDALS)
    card::BindArea(
        string("obj_int_taskpanel_secret_clk_") + medal.name, [&medal] { ClkAchievButton(medal.name); }, CURSOR_LOUPE);
}

void UpdateProgressPanel() {
  for (size_t i = 0; i < std::size(secret::TASKS); ++i)
    if (common_impl::IsEventDone(secret::Stage(secret::TASKS[i].name)))
      light("progress_bar_" + std::to_string(i + 1), true);
}

void UpdateAchievpanel() {
  for (const secret::Medal& medal : secret::MEDALS) {
    const string name = medal.name;
    // An earned medal can't be lost, whatever achiev_temp says. In reach, only the plain sprite is
    // lit; lost, only "_off"; earned, the plain one with "_done" and "_light".
    const bool earned = game_data.secret.achiev.*medal.won,
               lost = !earned && !(game_data.secret.achiev_temp.*medal.won);
    light(name, !lost);
    light(name + "_off", lost);
    for (const char* honour : {"_done", "_light"}) light(name + honour, earned);
  }
}

}  // namespace int_taskpanel_secret
