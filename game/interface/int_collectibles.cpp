#include "interface/int_collectibles.h"

#include "interface/plate.h"
#include "levels/common/collectibles.h"
#include "shared/motion.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace int_collectibles {

namespace {

constexpr char TAB[] = "int_button_all_collectibles";
constexpr double CLOSED = 1015, OPEN = 664, ASIDE = 1060, ASIDE_TIME = 0.1;

constexpr char NEXT_PIECE[] = "tmr_int_button_collectibles2_give";
constexpr double NEXT_PIECE_TIME = 4.8;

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

struct State {
  bool show = true, open = false;  // of the tab. It makes room for a counter that comes out alone
  int pieces = 0;                  // found, and not shown yet
};
PerLevel<State> state;

void hide(const Counter& counter) {
  plate::Slide(counter.name, COUNTER_AWAY, 1, [] {
    if (!std::exchange(state->show, true)) plate::Slide(TAB, CLOSED, 1, {}, ASIDE_TIME);
  });
}

void show(const Counter& counter) {
  if (!state->open && std::exchange(state->show, false)) plate::Slide(TAB, ASIDE, 1, {}, ASIDE_TIME);
  const Collection& all = counter.collection();
  scene::set("txt_" + std::string(counter.name) + "_button_count",
             {.parameters = std::vector<Value>{common_impl::GetDoneItems(all), int(all.things.size())}});
  plate::Slide(counter.name, COUNTER_OUT, 2, [&] {
    if (!state->open) plate::Stay(counter.name, [&] { hide(counter); });
  });
}

void show_next_piece() {
  if (state->pieces == 0) return;
  --state->pieces;
  show(PIECES);
  motion::After(NEXT_PIECE, NEXT_PIECE_TIME, show_next_piece);
}

void Close() {
  state->open = false;
  plate::Slide(TAB, CLOSED, 1);
  for (const Counter& counter : COUNTERS) hide(counter);
}

void Open() {
  state->open = true;
  plate::Slide(TAB, OPEN, 2, [] { plate::Stay(TAB, Close); });
  for (const Counter& counter : COUNTERS) show(counter);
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

void Show(const Collection& all) {
  if (&all != &game_data.collectibles2) return show(RARE);
  ++state->pieces;  // each one comes out by itself
  if (!scene::get(NEXT_PIECE)->playing) show_next_piece();
}

}  // namespace int_collectibles
