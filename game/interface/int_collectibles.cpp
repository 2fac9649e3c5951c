/*
 * Shows how much of the collections has been found, by sliding a tab and counters in and out. Open
 * brings out the tab and both counters of the table, and they stay until Close. A find comes
 * through Show, which brings out one counter alone; a closed tab goes aside for it and returns
 * when the counter has slid back. state->open tells the two ways apart, so a counter that has
 * arrived looks at it before it starts a stay of its own.
 */
#include "interface/int_collectibles.h"

#include "interface/plate.h"
#include "levels/common/collectibles.h"
#include "shared/interface/widget.h"
#include "shared/motion.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace int_collectibles {

namespace {

constexpr char TAB[] = "int_button_all_collectibles";
constexpr double CLOSED = 1015, OPEN = 664, ASIDE = 1060, ASIDE_TIME = 0.1;

constexpr char NEXT_PIECE[] = "tmr_int_button_collectibles2_give";
constexpr double NEXT_PIECE_TIME = 4.8;

// The collection is reached through a function, so the table can be constexpr while game_data is
// read at the call.
struct Counter {
  const char *name, *room;  // where the collection is shown
  const Collection& (*collection)();
};
constexpr Counter COUNTERS[] = {
    {"int_button_collectibles", "rm_collectibles", []() -> const Collection& { return game_data.collectibles.item; }},
    {"int_button_collectibles2", "rm_collectibles2", []() -> const Collection& { return game_data.collectibles2; }},
};
constexpr const Counter &RARE = COUNTERS[0], &PIECES = COUNTERS[1];
constexpr double COUNTER_AWAY = 1210, COUNTER_OUT = 859;

// The third collection has no room, so its counter takes no presses. Only a find brings it out.
constexpr char MORPH[] = "int_button_morph";
// The tab and the counters travel equally far: 1015 - 664, 1210 - 859 and 994 - 643 are each 351.
constexpr double MORPH_AWAY = 994, MORPH_OUT = 643;

struct State {
  bool show = true, open = false;  // of the tab. It makes room for a counter that comes out alone
  bool morph_out = false;
  int pieces = 0;  // found, and not shown yet
};
PerLevel<State> state;

void send_tab_aside() {
  if (!state->open && std::exchange(state->show, false)) plate::Slide(TAB, ASIDE, 1, {}, ASIDE_TIME);
}

void bring_tab_back() {
  // When several counters slide back, the first to arrive returns the tab, and the others find
  // show already true.
  if (!std::exchange(state->show, true)) plate::Slide(TAB, CLOSED, 1, {}, ASIDE_TIME);
}

void write_count(const std::string& text, int found, const Collection& all) {
  scene::set(text, {.parameters = std::vector<Value>{found, int(all.things.size())}});
}

void hide(const Counter& counter) { plate::Slide(counter.name, COUNTER_AWAY, 1, bring_tab_back); }

void show(const Counter& counter) {
  send_tab_aside();
  const Collection& all = counter.collection();
  write_count("txt_" + std::string(counter.name) + "_button_count", common_impl::GetDoneItems(all), all);
  plate::Slide(counter.name, COUNTER_OUT, 2, [&] {
    if (!state->open) plate::Stay(counter.name, [&] { hide(counter); });
  });
}

void hide_morph() {
  // Close calls this too, so it does nothing, and plays no sound, when the counter is not out.
  if (!std::exchange(state->morph_out, false)) return;
  common_impl::PlayAudio("sfx", "aud_clk_morphing2");
  plate::Slide(MORPH, MORPH_AWAY, 1, bring_tab_back);
}

void show_morph() {
  if (!interface::Has(MORPH)) return;
  state->morph_out = true;
  send_tab_aside();
  write_count("txt_int_button_morph_count", common_impl::MorphGetDoneItems(), game_data.morph.event);
  common_impl::PlayAudio("sfx", "aud_clk_morphing2");
  plate::Slide(MORPH, MORPH_OUT, 2, [] {
    if (!state->open) plate::Stay(MORPH, hide_morph);
  });
}

void show_next_piece() {
  // Three pieces found together come out at 0, 4.8 and 9.6 seconds. One more call finds none left
  // and sets no timer, which lets the next find come out at once.
  if (state->pieces == 0) return;
  --state->pieces;
  show(PIECES);
  motion::After(NEXT_PIECE, NEXT_PIECE_TIME, show_next_piece);
}

void init(const Counter& counter) {
  plate::Bind(counter.name,
              [&] {
                common_impl::EnterRmWithoutInterface(counter.room);
                state->open ? Close() : hide(counter);
              },
              {TAB});
}

}  // namespace

void Init() {
  plate::Bind(TAB, [] { state->open ? Close() : Open(); });
}
void InitRare() { init(RARE); }
void InitPieces() { init(PIECES); }

void Close() {
  state->open = false;
  plate::Slide(TAB, CLOSED, 1);
  for (const Counter& counter : COUNTERS) hide(counter);
  hide_morph();
}

void Open() {
  state->open = true;
  plate::Slide(TAB, OPEN, 2, [] { plate::Stay(TAB, Close); });
  for (const Counter& counter : COUNTERS) show(counter);
}

bool IsShown() { return state->show; }
bool IsOpen() { return state->open; }

// Told apart by address, so the collection has to be the one inside game_data; a copy would be
// taken for the rare one.
void Show(const Collection& all) {
  if (&all == &game_data.morph.event) return show_morph();
  if (&all != &game_data.collectibles2) return show(RARE);
  ++state->pieces;  // each one comes out by itself
  if (!scene::get(NEXT_PIECE)->playing) show_next_piece();
}

}  // namespace int_collectibles
