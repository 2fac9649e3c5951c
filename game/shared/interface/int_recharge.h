#pragma once  // The buttons that recharge after each use: hint and skip.
#include "platform/scene.h"
#include "shared/save.h"

namespace int_recharge {

struct Button {
  const char* name;     // its objects are called int_button_<name>
  const char* message;  // of its press, with whether it was ready
  const char* ready;
  const char* sound;            // once it is ready again; "": none
  int developer_key;            // makes it ready
  bool CustomMode::*help;       // what the game mode may withhold
  double CustomMode::*seconds;  // a whole recharge in custom mode
};
inline constexpr Button HINT = {"hint", "Event_ButtonHint_Click", "hint_state",           "aud_hinton_sfx",
                                'H',    &CustomMode::hint,        &CustomMode::hint_value};
inline constexpr Button SKIP = {"skip", "Event_ButtonSkip_Click", "skip_ready",           "",
                                'S',    &CustomMode::skip,        &CustomMode::skip_value};
inline constexpr char SKIP_RECHARGED[] = "Event_ButtonSkip_Recharged";  // a message for whoever listens

void Init(const Button&);
void Use(const Button&);                   // from now on it recharges
void Reload(const Button&, double share);  // 1: a whole recharge, 0: ready at once
double GetTime(const Button&);             // the share still to run
double GetTimeFull(const Button&);         // seconds
double GetTimeRemain(const Button&);

}  // namespace int_recharge

namespace int_recharge_impl {

void Init(const int_recharge::Button&, scene::Handler press);
void SetHardcore(const int_recharge::Button&, bool on);  // the game mode withholds it
void ChangeToStatic(const int_recharge::Button&);        // ready
void ChangeToReload(const int_recharge::Button&);
void StartAnimReloadBegin(const int_recharge::Button&);  // has been used, and locks itself

}  // namespace int_recharge_impl
