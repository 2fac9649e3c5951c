// What the widgets and the platform report, and who acts on it.
#include "platform/device.h"
#include "platform/keys.h"
#include "platform/messages.h"
#include "platform/store.h"
#include "shared/common_state.h"
#include "shared/dialogs/dialogs.h"
#include "shared/interface/int_window.h"
#include "shared/interface/mod_interface.h"
#include "shared/this_game.h"

namespace common {

namespace {

// Holds the ids that messages::subscribe returned. SubscribeEvents takes a non-empty list to mean
// that the receivers are already in place, so it must be emptied whenever they are withdrawn.
std::vector<int> subscriptions;  // of the application, not of a level

// The fields of a record, or the entries of a list by their numbers.
std::vector<std::pair<std::string, const Value*>> fields_of(const Value& value) {
  // The pairs point into the value that was passed, so they are good only as long as it lives. A
  // plain value gives no map fields, and the recursion of TableToString ends on an empty result.
  std::vector<std::pair<std::string, const Value*>> fields;
  if (const Value::Map* map = value.as<Value::Map>())
    for (const auto& [key, field] : *map) fields.emplace_back(key, &field);
  // The number is taken before the entry goes in, so a list of three is named 1, 2, 3.
  for (const Value& entry : value.list()) fields.emplace_back(std::to_string(fields.size() + 1), &entry);
  return fields;
}

bool is_record(const Value& value) { return value.as<Value::Map>() || value.as<Value::List>(); }

// A record as text, one field a line, deeper ones numbered and indented. Errors come from outside: a limit keeps the
// report short.
std::string TableToString(const Value& value, int& records, int depth = 0) {
  std::string text = depth == 0 && is_record(value) ? "\n" : "";
  for (const auto& [key, field] : fields_of(value)) {
    text.append(size_t(depth), '\t').append(key).append(" = ");
    // The counter is shared by the whole recursion, so no number comes twice in one report. For
    // the list [[[]], []] the outer entry 1 is record 1, the entry inside it record 2, and the
    // outer entry 2 record 3. Text is quoted to set it apart from other values.
    if (is_record(*field))
      text += "record " + std::to_string(++records);
    else
      text += field->as<std::string>() ? "'" + field->text() + "'" : field->written();
    text += '\n';
    // At depth 8 a nested record still gets its line and number, but its own fields are left out.
    if (depth < 8) text += TableToString(*field, records, depth + 1);
  }
  return text;
}

void script_error(const Value& error) {
  // Raised while a report is being made. If making or tracing it causes another script error, that
  // one is dropped instead of starting a report within a report.
  static bool reporting = false;
  if (reporting) return;
  struct Guard {
    Guard() { reporting = true; }
    // Lowered by a destructor, so an exception on the way out can't leave reporting blocked for
    // good.
    ~Guard() { reporting = false; }
  } guard;
  int records = 0;
  device::trace("Handle_Script_Error sError = " + TableToString(error, records));
}

void developer_key(const Value& parameters) {
  // Counted from F(0), so the code keys::F(0) + 5 looks up entry 5. A key without an entry
  // switches no level, but CheaterKeyPress below still gets its raw code.
  const int number = parameters["key"].integer() - keys::F(0);
  const auto key = state->cheater_keys.find(number);
  if (key != state->cheater_keys.end() && key->second.on_press) LevelSwitch(key->second.level, std::to_string(number));
  common_impl::CheaterKeyPress(parameters["key"].integer());
}

// The parts that were asked for come back as false when the screen couldn't do it.
void display_mode(const Value& result) {
  // Counts as refused only when both parts read false.
  const bool refused = !result["full_screen"].truth(true) && !result["wide_screen"].truth(true);
  LogTrace(LOG_UNKNOWN, "the view is " + Value(device::app_width()).written() + " wide");
  LogTrace(LOG_UNKNOWN, refused ? "the display mode was refused" : "the display mode is set");
  // Without a refusal, or when windows are not allowed, the options are just brought in line with
  // the real mode. Otherwise a window opens for the part that was being changed, "full" unless it
  // was the wide screen.
  if (!refused || !IsEnabledShowWindow()) return dialog::DisplayModeShow();
  DialogWindowShow("togglescreen", dialog::IsChanging("widescreen") ? "wide" : "full");
}

void application_closing(const Value&) {
  ApplicationClose();
  if (int_window::IsShown("wnd_dialog_options")) store::save_settings();
  // The list is emptied before the first id is withdrawn, so SubscribeEvents could subscribe anew
  // afterwards.
  for (const int s : std::exchange(subscriptions, {})) messages::unsubscribe(s);
}

}  // namespace

// Returns true only for the call that did the subscribing; a later one, as when another level
// starts, changes nothing and returns false.
bool SubscribeEvents() {
  if (!subscriptions.empty()) return false;
  // The receivers capture nothing and reach the state through globals when they are called, which
  // lets them outlive the level in which they were subscribed.
  const std::pair<const char*, messages::Receiver> receivers[] = {
      {"Event_ButtonMenu_Click", [](const Value&) { DialogWindowShow("options", "game", true); }},
      {"Event_FrameSubroom_Click",
       [](const Value&) {
         LeaveSubRoom();
         interface::CheaterUpdateSubroom("");
       }},
      {"Event_PanelNotification_Click",
       [](const Value& notice) {
         device::trace("Notification Panel Clicked. Notification type: " + notice["notification_type"].text());
       }},
      {"Event_ButtonGuide_Click",
       [](const Value&) {
         common_impl::PlayAudio("sfx", "aud_menu_click");
         interface::StrategyGuideShow();
       }},
      {"Event_ButtonMap_Click", [](const Value&) { common_impl::ButtonMap_Click(); }},
      {"Event_ButtonHint_Click", [](const Value& v) { common_impl::ButtonHint_Click(v["hint_state"].truth()); }},
      {"Event_ButtonSkip_Click", [](const Value& v) { common_impl::ButtonSkip_Click(v["skip_ready"].truth()); }},
      {"Event_ButtonInfo_Click", [](const Value& v) { common_impl::ButtonInfo_Click(v["mg_name"].text()); }},
      {"Event_ButtonReset_Click", [](const Value&) { common_impl::ButtonReset_Click(); }},
      {"Event_Tutorial_Click", [](const Value& v) { common_impl::Tutorial_Click(v["button_id"].text()); }},
      {"Event_ButtonLock_Click", [](const Value&) { common_impl::ButtonLock_Click(); }},
      {"Event_DialogHo_Show", [](const Value& v) { common_impl::DialogHo_Show(v["ho_name"].text()); }},
      {messages::BACK_KEY, [](const Value&) { common_impl::AndroidBackPressed(); }},
      {messages::DEVELOPER_KEY, developer_key},
      {messages::DISPLAY_MODE, display_mode},
      {messages::APP_CLOSING, application_closing},
      {messages::SCRIPT_ERROR, script_error},
  };
  for (const auto& [message, receiver] : receivers) subscriptions.push_back(messages::subscribe(message, receiver));
  return true;
}

// The timers go into the table in memory first, because KeepProgress writes that table; the other
// way round the save would hold an older charge.
void ApplicationClose() {
  SaveInterfaceTimers();
  KeepProgress();
}

}  // namespace common
