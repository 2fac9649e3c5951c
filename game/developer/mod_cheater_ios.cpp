/*
 * Runs a touch panel that lists undone progress elements and rooms, shows the trace log and the
 * frame rate, and sends developer keys. The scene calls the operations that Init registers;
 * command words go through one table to their button and function. The lists share one set of
 * rows: opening one first closes and clears the last, then adds rows, then works out the
 * scrolling, and tapping a row acts and closes the list. The state is kept per level, and the
 * filter, the scrolling and the log window all draw on it.
 */
#include "developer/mod_cheater_ios.h"

#include <algorithm>
#include <map>

#include "developer/panel/panel.h"
#include "levels/common/cmn.h"
#include "levels/common/touch/port.h"
#include "platform/developer.h"
#include "platform/device.h"
#include "platform/input.h"
#include "platform/keys.h"
#include "platform/messages.h"
#include "platform/sound.h"
#include "platform/store.h"
#include "shared/mod_room.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace cheater_ios {

using cheater::GetProgressNames, cheater::ProgressFind;
using scene::Channel, scene::Colour;
using std::string;

namespace {

constexpr char WINDOW[] = "wnd_dialog_cheater", GROUP[] = "wnd_dialog_cheater_button";
constexpr char READOUT[] = "obj_cheater_fps_object", READOUT_TIMER[] = "tmr_dialog_cheater_fps";
constexpr char LIST_PANEL[] = "obj_dialog_cheater_list_full", LIST[] = "obj_dialog_cheater_list";
constexpr char THUMB[] = "spr_dialog_cheater_scroll", KEYBOARD[] = "obj_dialog_cheater_keyboard";
constexpr char LOG_WINDOW[] = "wnd_dialog_cheater_log_win", LOG_TEXT[] = "txt_dialog_cheater_log_text";
constexpr char LOG_THUMB[] = "spr_dialog_cheater_scroll_log_drag", LOG_GRIP[] = "obj_dialog_cheater_scroll_log_drag";
// A view of 16 rows of 32 is 512 high. THUMB_WAY is how far the list's thumb can travel.
constexpr double LIST_TOP = -233, ROW_HEIGHT = 32, ROWS_ON_VIEW = 16, THUMB_WAY = 474;
constexpr double LOG_THUMB_TOP = -276, LOG_TOP = 135, LOG_BOTTOM = 716;  // the latter two on the screen
constexpr size_t LONGEST_FILTER = 15, LONGEST_LOG = 5000;
constexpr Colour RED = {1, 0.7, 0.7}, BLUE = {0.7, 0.7, 1}, GREEN = {0.7, 1, 0.7};
constexpr cheater::Marking MARKING = cheater::Marking::RECORD_ONLY;

struct Row {
  string object, text;
};
struct State {
  bool expanded = false, show_fps = false, hightlight = false;
  std::vector<Row> rows;
  double value = 0;  // how far the list moves with each pixel of its thumb
  string filter, last_key;
  string log_text;
};
PerLevel<State> state;

constexpr Colour grey(double light) { return {light, light, light}; }
bool has(const string& text, const string& part) { return text.find(part) != text.npos; }
// Sets visibility and input together, so a hidden part can't catch taps.
void show(const string& name, bool on) {
  scene::set(name, {.opacity = double(on), .visible = on, .active = on, .input = on});
}

// ---- The lists, and the filter

void show_filter() {
  // Dims the rows that don't fit, but only if some row does: with 3 of 40 fitting, 37 go down to
  // 0.3 and the label reads "Found: 3". If none fits, all stay bright and "Not Found" turns red.
  // An empty filter fits every row and shows no result.
  const string& filter = state->filter;
  const auto fits = [&](const Row& row) { return has(row.text, filter); };
  const auto found = std::count_if(state->rows.begin(), state->rows.end(), fits);
  for (const Row& row : state->rows) scene::set(row.object, {.tint = grey(!found || fits(row) ? 1 : 0.3)});
  scene::set("txt_dialog_cheater_keyboard", {.raw = filter});
  const string result = found ? "Found: " + std::to_string(found) : "Not Found";
  scene::set("txt_dialog_cheater_keyboard_info",
             {.raw = filter.empty() ? "" : result, .colour = Colour{1, found ? 1.0 : 0.0, 0}});
}

void sound_key() {
  sound::play(sound::Channel::EFFECTS, "assets/levels/common/keyboard/aud_enter_name");
  // No key has been tapped at first, so there is none to flash. The flash darkens the key and is
  // over after 0.3.
  if (!state->last_key.empty())
    scene::animate("wnd_cheater_ios_keyboard_" + state->last_key, Channel::TINT,
                   {{0, 0, 1, 1, 1}, {0.15, 0, 0.6, 0.6, 0.6}, {0.3, 0, 1, 1, 1}});
}

void CheIOS_ButtonTap(const string& character) {
  // Stored before sound_key, which flashes the key named here.
  state->last_key = character;
  sound_key();
  // A tap on a full filter still sounds and flashes, but adds nothing.
  if (state->filter.size() < LONGEST_FILTER) state->filter += character;
  show_filter();
}

void CheIOS_BackspaceTap() {
  sound_key();
  // The guard is needed: pop_back on an empty string is undefined.
  if (!state->filter.empty()) state->filter.pop_back();
  show_filter();
}

// Closes either list and puts filter, rows and thumb back to their start. The rows go before
// show_filter runs, so that it touches only the two labels of the keyboard and no row objects.
void CheIOS_clk() {
  state->filter = "";
  state->rows.clear();
  show_filter();
  show(LIST_PANEL, false);
  show(KEYBOARD, false);
  scene::set(THUMB, {.y = 0});
}

void begin_list() {
  // Resets the row count, from which add_row works out each position.
  CheIOS_clk();
  scene::create(scene::Kind::NODE, LIST, {.y = LIST_TOP}, "obj_dialog_cheater_full");
}

// The index goes into the objects' names, while the position comes from the number of rows so far.
// If elements 0, 2 and 5 are undone, their rows end in 1, 3 and 6 but stand at 0, 32 and 64,
// without gaps.
void add_row(const string& kind, size_t index, const string& text, Colour colour, scene::Handler press) {
  const string name = "_dialog_cheater_" + kind + "_" + std::to_string(index + 1);
  const size_t above = state->rows.size();
  scene::create(scene::Kind::NODE, "obj" + name, {.y = ROW_HEIGHT * double(above)}, LIST);
  scene::copy_object("spr_dialog_cheater_row", "spr" + name, "obj" + name);
  // Other rows alternate between light and dark to be told apart. The press handler is copied into
  // the lambda, as it must last as long as the row.
  scene::set("spr" + name, {.tint = has(text, "win_") ? RED : grey(above % 2 ? 0.5 : 1), .press = [press] {
                              press();
                              CheIOS_clk();
                            }});
  scene::copy_object("txt_dialog_cheater_row", "txt" + name, "obj" + name);
  scene::set("txt" + name, {.raw = text, .colour = colour});
  state->rows.push_back({"obj" + name, text});
}

void show_list() {
  // Must follow the last add_row. With 40 rows, 24 are out of view, so 768 spread over the thumb's
  // way of 474 gives about 1.62; with 16 rows or fewer it is 0 and the scroll bar is hidden.
  state->value = std::max(0.0, (double(state->rows.size()) - ROWS_ON_VIEW) * ROW_HEIGHT / THUMB_WAY);
  show("obj_dialog_cheater_scroll_full", state->value > 0);
  show(LIST_PANEL, true);
}

Colour colour_of(const string& element) {
  // The first match wins, and the part may stand anywhere in the name, not just at its start.
  if (has(element, "win_") || has(element, "opn_")) return RED;
  if (has(element, "vid_") || has(element, "clk_")) return BLUE;
  return has(element, "use_") ? GREEN : Colour{};
}

void CheIOS_progress_update() {
  begin_list();
  // Each row keeps the element's index in the full list of names, not its row number.
  // ProgressFind() is called when the row is tapped, so it gives the progress at that moment.
  for (size_t i = 0; i < GetProgressNames().size(); ++i)
    if (const string& element = GetProgressNames()[i]; cheater::IsUndone(element))
      add_row("progress", i, element, colour_of(element),
              [i] { cheater::ProgressExecute(ProgressFind(), i, MARKING); });
  show_list();
  // Only this list can be filtered; the list of rooms opens without the keyboard.
  show(KEYBOARD, true);
}

void CheIOS_room_update() {
  begin_list();
  for (const string& screen : game::chapter.room_names) {
    const Colour colour = has(screen, "mg_") ? RED : has(screen, "ho_") ? BLUE : Colour{};
    // The name is copied into the handler, which runs long after the loop.
    add_row("room", state->rows.size(), screen, colour, [screen] { cheater::Travel(screen); });
  }
  show_list();
}

void CheIOS_drag() {
  // With 40 rows and the thumb at its end, the list moves up by 474 * 1.62, about 768, which
  // brings the last 16 rows exactly into view. The clamp keeps it from going further.
  const double way = std::clamp(input::pointer().y - 20, 0.0, THUMB_WAY);
  scene::set(THUMB, {.x = 0, .y = way});
  scene::set(LIST, {.y = LIST_TOP - way * state->value});
}

// ---- The log

void add_to_log(string line) {
  // Ends because the spaces put in contain no tab.
  for (size_t tab; (tab = line.find('\t')) != line.npos;) line.replace(tab, 1, "    ");
  string& log = state->log_text;
  log += " \n" + line;
  // Drops whole lines from the front until the rest fits. The search starts at 1 to pass the mark
  // that opens the oldest line. A single line that is too long stays whole, as no second mark is
  // found.
  for (size_t second; log.size() > LONGEST_LOG && (second = log.find(" \n", 1)) != log.npos;) log.erase(0, second);
}

// Declared ahead because the two handlers install each other: each one makes the button do the
// opposite next time.
void CheIOS_LogShow();

void CheIOS_LogHide() {
  cheater::Show(LOG_WINDOW, false);
  scene::set("wnd_dialog_cheater_log", {.press = CheIOS_LogShow});
  // Thumb, grip and text go back to the top together, so the next showing starts with all three in
  // agreement.
  for (const char* thumb : {LOG_THUMB, LOG_GRIP}) scene::set(thumb, {.x = 0, .y = LOG_THUMB_TOP});
  scene::set(LOG_TEXT, {.y = 0, .raw = ""});
}

void CheIOS_LogShow() {
  developer::capture_trace(add_to_log);
  cheater::Show(LOG_WINDOW, true);
  scene::set("wnd_dialog_cheater_log", {.press = CheIOS_LogHide});
  // The text is copied at this moment; lines that arrive while the window is open join log_text
  // and show when it is opened again.
  scene::set(LOG_TEXT, {.raw = state->log_text});
  // Has to come after the text is set, since the size is measured from it.
  scene::set("obj_dialog_cheater_log_top", {.y = scene::drawn_size(LOG_TEXT).height / 2});  // it stands by its middle
}

void CheIOS_LogScrollDrag() {
  // The way runs from 0 to 581. A pointer at 425.5 gives 290.5, half of it, so the text moves up
  // by half its height.
  const double way = std::clamp(input::pointer().y, LOG_TOP, LOG_BOTTOM) - LOG_TOP;
  scene::set(LOG_THUMB, {.y = LOG_THUMB_TOP + way});
  scene::set(LOG_TEXT, {.y = -scene::drawn_size(LOG_TEXT).height * way / (LOG_BOTTOM - LOG_TOP)});
}

// Brings the grip back onto the thumb, which was held within its limits during the drag.
void CheIOS_LogScrollDragDrop() { scene::set(LOG_GRIP, {.x = 0, .y = motion::Now(LOG_THUMB, Channel::Y)}); }

// ---- The labels, and the frame rate

void CheIOS_checkFps() {
  // Two characters are enough for the label: a rate written as 59.94 shows as 59.
  scene::set("txt_dialog_cheater_fps_check", {.raw = Value(device::frame_rate()).written().substr(0, 2)});
  // Calls itself again every 0.1 under this timer's name, until place_readout stops that timer.
  motion::After(READOUT_TIMER, 0.1, CheIOS_checkFps);
  device::purge_resources();
}

// Fills the labels once and starts the loop of readings. Where no room or close-up is recorded,
// the current room and the current inventory name stand in.
void CheIOS_fps() {
  const string recorded = common::GetCurrentRoom(), close_up = common::GetCurrentSubRoom();
  scene::set("txt_dialog_cheater_room", {.raw = recorded.empty() ? room::GetCurrent() : recorded});
  scene::set("txt_dialog_cheater_sub", {.raw = close_up.empty() ? interface::GetCurrentInv() : close_up});
  // ProgressFind may lie past the last name, in which case the label is left as it was.
  if (const size_t next = ProgressFind(); next < GetProgressNames().size())
    scene::set("txt_dialog_cheater_info_prog", {.raw = GetProgressNames()[next]});
  if (!GetProgressNames().empty())
    scene::set("txt_dialog_cheater_info_level", {.raw = game_data.current().common.chapter});
  CheIOS_checkFps();
}

// It stands among the buttons, or by itself where they are away and it is to stay.
void place_readout() {
  // With show_fps set and the panel collapsed, the readout hangs on the window at 30; in the other
  // cases it goes with the buttons at 275. The timer stops only when the panel is collapsed and
  // show_fps is off.
  const bool apart = state->show_fps && !state->expanded, running = state->show_fps || state->expanded;
  scene::attach(READOUT, apart ? WINDOW : GROUP);
  for (const auto& part : scene::children(READOUT)) scene::set(part, {.y = apart ? 30 : 275});
  if (!running) scene::set(READOUT_TIMER, {.playing = false});
  scene::set("txt_dialog_cheater_fps", {.raw = running ? "Hide" : "Show"});
}

void CheIOS_fpsChange() {
  state->show_fps = !state->show_fps;
  place_readout();
}

// ---- The buttons

void send_key(int code) { messages::send(messages::DEVELOPER_KEY, Value::Map{{"key", code}}); }

void hightlightUpdateState() {
  scene::set("txt_dialog_cheater_button_highlight", {.raw = state->hightlight ? "h on" : "h off"});
}

void hightlight() {
  device::trace("сheater_ios.hightlight");
  send_key(keys::TAB);
  // The flag flips with each TAB sent from here, and the label follows it.
  state->hightlight = !state->hightlight;
  hightlightUpdateState();
}

void example_function() {
  device::trace("сheater_ios.example_function");
  common_impl::AndroidBackPressed();
}

void expand_or_collapse() {
  // Starts the readings in both directions, so it must come before place_readout, which stops them
  // again if the panel closes and they aren't to stay.
  CheIOS_fps();
  CheIOS_LogHide();
  CheIOS_clk();
  const bool on = state->expanded = !state->expanded;
  scene::set(GROUP, {.opacity = double(on), .input = on});
  place_readout();
  const string screen = room::GetCurrent();
  // On these four screens the buttons that need a chapter in play are greyed and take no input.
  const bool story = screen != "rm_menu" && screen != "rm_sequel" && screen != "rm_extra" && screen != "rm_intro";
  for (const char* button : {"_hint", "_next", "_rooms", "_progress"})
    scene::set(WINDOW + string(button), {.input = story, .tint = grey(story ? 1 : 0.5)});
}

void restart_chapter(int function_key) {
  // Creates a profile only if there is none, and selects it only if that worked. The key is sent
  // in either case.
  if (store::status() == store::Status::NO_PROFILES && store::add("Cheater")) common::ProfileSet("Cheater", false);
  send_key(keys::F(function_key));
}

void finish() {
  // Marks both the "std" and the "ext" progress as won, whichever is being played.
  for (const char* type : {"std", "ext"}) game_data.progress[type].common.gamewin = true;
}

struct Command {
  const char* button;
  // A plain function pointer, so the lambdas in the table can't capture anything.
  void (*act)();
};
// clang-format off
const std::map<string, Command> COMMANDS = {
    {"visible",  {"spr_dialog_cheater_visible",  expand_or_collapse}},
    {"hint",     {"wnd_dialog_cheater_hint",     [] { interface::ButtonHintReload(0); }}},
    {"next",     {"wnd_dialog_cheater_next",     [] { cheater::ProgressStep(MARKING); }}},
    {"rooms",    {"wnd_dialog_cheater_rooms",    [] { if (!cmn::is_inmenunow) CheIOS_room_update(); }}},
    {"progress", {"wnd_dialog_cheater_progress", [] { if (!cmn::is_inmenunow) CheIOS_progress_update(); }}},
    {"finish",   {"wnd_dialog_cheater_finish",   finish}},
    {"level1",   {"wnd_dialog_cheater_f1",       [] { restart_chapter(1); }}},
    {"level2",   {"wnd_dialog_cheater_f2",       [] { restart_chapter(2); }}},
    {"level3",   {"wnd_dialog_cheater_f3",       [] { restart_chapter(3); }}},
    {"level4",   {"wnd_dialog_cheater_f4",       [] { restart_chapter(4); }}},
    {"levelscr", {"wnd_dialog_cheater_f5",       [] { restart_chapter(5); }}},
    {"levelalt", {"wnd_dialog_cheater_f6",       [] { restart_chapter(6); }}},
    {"drag1",    {"wnd_dialog_cheater_drag1",    [] { developer::set_touch_drag(true); }}},
    {"drag0",    {"wnd_dialog_cheater_drag0",    [] { developer::set_touch_drag(false); }}}};
// clang-format on

void CheIOS_Cheater(const string& word) {
  const auto command = COMMANDS.find(word);
  // An unknown word is only warned about: no tap, no flash, no action.
  if (command == COMMANDS.end()) return device::warn("no command " + word);
  port::TapDown(0.1);
  scene::animate(command->second.button, Channel::OPACITY, {{0, 0, 1}, {0.2, 0, 0.5}, {0.4, 0, 1}});
  command->second.act();
}

}  // namespace

Module Init() {
  // The scene must be loaded before handlers can be set on its objects.
  scene::load("levels/common/cheater_ios/cheater_ios");
  scene::set("wnd_dialog_cheater_button_example", {.press = example_function});
  scene::set("wnd_dialog_cheater_button_highlight", {.press = hightlight});
  Module m = {"cheater_ios"};
  m["CheIOS_Cheater"] = [](const Arguments& a) { CheIOS_Cheater(a(0)); };
  m["CheIOS_ButtonTap"] = [](const Arguments& a) { CheIOS_ButtonTap(a(0)); };
  m["CheIOS_BackspaceTap"] = CheIOS_BackspaceTap;
  m["CheIOS_fpsChange"] = CheIOS_fpsChange;
  m["CheIOS_drag"] = CheIOS_drag;
  m["CheIOS_LogShow"] = CheIOS_LogShow;
  m["CheIOS_LogScrollDrag"] = CheIOS_LogScrollDrag;
  m["CheIOS_LogScrollDragDrop"] = CheIOS_LogScrollDragDrop;
  return m;
}

}  // namespace cheater_ios
