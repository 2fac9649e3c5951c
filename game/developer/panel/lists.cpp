// A list stands in columns, of which a few are on view. Its lines are numbered from 1 through all of them.
#include "developer/panel/lists.h"

#include <algorithm>

#include "developer/panel/panel.h"
#include "platform/input.h"
#include "shared/chapter.h"
#include "shared/mod_common.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace cheater {

using scene::Colour;
using std::string;

namespace {

constexpr int LINE_MAX_COUNT = 35, COLUMN_MAX_COUNT = 5;
constexpr double RECORD_WIDTH = 160, LINE_HEIGHT = 20, TEXT_MARGIN = 3, DARKER = 0.75;

struct Record {
  string text;
  Colour colour = {};
  scene::Handler press = {};
  bool one_shot = false;  // an element that is completed without those before it
};

struct State {
  string open;    // "": none
  int shift = 0;  // columns to the left of the view
  std::vector<Record> records;
  bool is_show_done = false;
};
PerLevel<State> state;

void ButtonDown(const string& list);
void Close() { ButtonDown(state->open); }

string part(const char* kind, int number) { return kind + ("_cheater_" + state->open) + "_" + std::to_string(number); }
int first_on_view() { return state->shift * LINE_MAX_COUNT + 1; }

// ---- What they hold

std::vector<Record> progress_records() {
  const Kit& kit = GetKit();
  std::vector<Record> records;
  for (size_t i = 0; i < GetProgressNames().size(); ++i) {
    const string& element = GetProgressNames()[i];
    const bool done = !IsUndone(element), one_shot = kit.one_shots && element.find("get_collect_") != element.npos;
    if (done && !state->is_show_done) continue;
    const auto own = kit.colours.find(common::GetObjectPrefix(element));
    const Colour colour = done ? kit.done_colour : own == kit.colours.end() ? Colour{} : own->second;
    records.push_back(
        {element, colour, [=] { ProgressExecute(one_shot ? i : ProgressFind(), i, GetKit().marking); }, one_shot});
  }
  return records;
}

std::vector<Record> room_records() {
  std::vector<Record> records;
  for (const string& screen : game::chapter.room_names) {
    const Colour colour = {1, screen.starts_with("ho_") ? 1 : 0.95, screen.starts_with("mg_") ? 1 : 0.95};
    records.push_back({screen, colour, [=] { Travel(screen); }});
  }
  return records;
}

std::vector<Record> music_records() {
  std::vector<Record> records;
  for (const string& type : GetKit().registers)
    for (const string& path : common_impl::GetAudio(type)) records.push_back({path});
  return records;
}

// ---- How they are shown

// Marks the stretch that a press would complete.
void ProgressMouseOver(int number, bool on) {
  const bool shades = GetKit().shades;
  const double light = on && !shades ? DARKER : 1;
  input::set_cursor(on ? CURSOR_HAND : CURSOR_DEFAULT);
  for (int n = state->records[size_t(number) - 1].one_shot ? number : first_on_view(); n <= number; ++n) {
    const Colour& own = state->records[size_t(n) - 1].colour;
    scene::set(part("spr", n), {.tint = Colour{own.r * light, own.g * light, own.b * light}});
    scene::set(part("spr", n) + "_over", {.visible = on});
  }
  SetRed("spr_cheater_progress_arrow_left", on == shades);
}

void CreateRecord(int number, const string& column) {
  const Record& record = state->records[size_t(number) - 1];
  const Bar shape = state->open == "music" ? GetKit().music_bar : Bar{};
  const string bar = part("spr", number), text = part("txt", number);
  const double y = (number - 1) % LINE_MAX_COUNT * LINE_HEIGHT;
  scene::copy_object("spr_cheater_record", bar, column);
  scene::set(bar, {.x = shape.x, .y = y, .scale_x = shape.half_width, .tint = record.colour});
  scene::copy_object("txt_cheater_record", text, column);
  scene::set(text, {.x = shape.text_x + TEXT_MARGIN, .y = y});
  SetLine(text, record.text, shape.x + shape.half_width - shape.text_x - 2 * TEXT_MARGIN);
  if (GetKit().shades) {
    scene::copy_object(bar, bar + "_over", column);
    scene::set(bar + "_over", {.opacity = 0.4, .visible = false, .input = false, .tint = Colour{0, 0, 0}});
  }
  if (!record.press) return;
  BindButton(bar, [press = record.press] {
    press();
    Close();
  });
  if (state->open == "progress")
    scene::set(bar,
               {.enter = [=] { ProgressMouseOver(number, true); }, .leave = [=] { ProgressMouseOver(number, false); }});
}

string CreateColumn(int number) {
  const string column = "cheater_" + state->open + "_column_" + std::to_string(number);
  if (!scene::exists(column))
    scene::create(scene::Kind::NODE, column, {.x = RECORD_WIDTH * (number - 1)}, "cheater_" + state->open + "_names");
  return column;
}

void clear_columns() {
  for (const auto& column : scene::children("cheater_" + state->open + "_names")) scene::remove(column);
  input::set_cursor(CURSOR_DEFAULT);  // a line that is gone doesn't hear the pointer leave
}

void SetArrow(const string& side, bool on) { Show("obj_cheater_" + state->open + "_arrow_" + side, on); }

void show_page(int shift) {
  const string& list = state->open;
  clear_columns();
  state->shift = shift;
  state->records = list == "progress" ? progress_records() : list == "room" ? room_records() : music_records();
  const int count = int(state->records.size()), full = (shift + COLUMN_MAX_COUNT) * LINE_MAX_COUNT;
  const int last = list != "progress" && count == full + 1 ? count : full;  // a single line is not worth an arrow
  for (int n = first_on_view(); n <= std::min(count, last); ++n)
    CreateRecord(n, CreateColumn((n - 1) / LINE_MAX_COUNT + 1));
  scene::set("cheater_" + list + "_names", {.x = -RECORD_WIDTH * shift});
  SetArrow("left", shift > 0);
  SetArrow("right", count > last);
}

void MoveList(int columns) { show_page(state->shift + columns); }

// ---- The buttons

void ButtonDown(const string& list) {
  clear_columns();
  state->open = list == state->open ? "" : list;
  for (const string one : LISTS) {
    const string back = "spr_cheater_" + one + "_back";
    const bool on = one == state->open;
    Show("cheater_" + one + "_list", on);
    scene::set(back, {.tint = Colour{scene::get(back)->tint.r, 1, on ? 0.0 : 1.0}});
  }
  scene::set("cheater_close", {.input = !state->open.empty() && !(state->open == "music" && GetKit().music_stays)});
  if (!state->open.empty() && state->open != "execute") show_page(0);
}

void ProgressCheckDown() {
  state->is_show_done = !state->is_show_done;
  scene::set("txt_cheater_progress_check", {.raw = state->is_show_done ? "hide done" : "show done"});
  show_page(0);
}

void bind_arrow(const string& arrow, int columns) {
  scene::set(arrow, {.press = [=] { MoveList(columns); },
                     .enter = [=] { input::set_cursor(columns < 0 ? CURSOR_LEFT : CURSOR_RIGHT); },
                     .leave = [] { input::set_cursor(CURSOR_DEFAULT); }});
}

}  // namespace

void InitLists() {
  scene::set("cheater_close", {.press = Close});
  BindButton("spr_cheater_progress_check_back", ProgressCheckDown, BACK_RED);
  for (const string list : LISTS) {
    BindButton(
        "spr_cheater_" + list + "_back", [list] { ButtonDown(list); }, BACK_RED);
    if (list == "execute") continue;
    bind_arrow("obj_cheater_" + list + "_arrow_left", -1);
    bind_arrow("obj_cheater_" + list + "_arrow_right", 1);
  }
}

}  // namespace cheater
