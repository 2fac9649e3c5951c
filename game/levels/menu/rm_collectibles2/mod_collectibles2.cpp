// Four torn pictures, one for each chapter, in five pieces each. Whoever has put one together may take it home as a
// screensaver.
#include <algorithm>

#include "levels/common/cmn.h"
#include "levels/menu/collection_room.h"
#include "levels/menu/mod_menu.h"
#include "platform/device.h"
#include "platform/input.h"
#include "shared/analytics.h"
#include "shared/dialogs/dialogs.h"
#include "shared/interface/widget.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace {

constexpr int CHAPTERS = 4, PIECES = 5;  // pieces of each
constexpr double PIECE_TIME = 0.5;
constexpr scene::Point MIDDLE = {512, 384};

// The number asked for is kept apart from the zoom because the dialog's handlers take no argument
// and must find it here.
struct State {
  int zoomed = 0;          // the chapter whose picture is seen large; 0: none
  int current_number = 0;  // the one whose screensaver was last asked for
};
PerLevel<State> state;

std::string number(int n) { return std::to_string(n); }
std::string plate(int chapter) { return "obj_collectibles2_lvl_" + number(chapter); }
std::string picture(int chapter) { return "obj_zz_collectibles2_" + number(chapter); }
std::string shade(int chapter) { return "spr_collectibles2_" + number(chapter) + "_shade"; }  // all around it
std::string whole(int chapter) { return "anm_collectibles2_" + number(chapter) + "_all"; }
std::string button(int chapter) { return "btn_collectibles2_" + number(chapter) + "_set"; }
std::string piece(int chapter, int n) { return "spr_collectibles2_" + number(chapter) + "_puzzle_" + number(n); }
// The pieces are numbered through all chapters, from 1 to 20: chapter 3 begins at 5 * 2 + 1 = 11
// and ends at 15.
int first(int chapter) { return PIECES * (chapter - 1) + 1; }

// The caller chooses the flag, done or show, by a pointer to the member. Piece numbers start at 1
// and the list at 0, so chapter 2 covers the elements 5 to 9; the list must hold all twenty.
bool all(int chapter, bool Mark::*is) {
  const auto from = game_data.collectibles2.things.begin() + first(chapter) - 1;
  return std::all_of(from, from + PIECES, [=](const Mark& m) { return m.*is; });
}

// Only level1 to level3 are looked for; any other chapter name counts as the fourth.
int reached_chapter() {
  const std::string& chapter = game_data.current().common.chapter;
  for (const int n : {1, 2, 3})
    if (chapter == "level" + number(n)) return n;
  return CHAPTERS;
}

// Once the story or the bonus chapter has been won, every plate opens. Before that, only those up
// to the chapter reached do.
bool can_open(int chapter) {
  const auto won = [](const char* story) { return game_data.progress[story].common.gamewin; };
  return won("std") || won("ext") || chapter <= reached_chapter();
}

// ---- The pictures

// A plate is marked while new pieces wait for the player to open it.
void mark_new(int chapter) {
  const auto from = game_data.collectibles2.things.begin() + first(chapter) - 1;
  const bool waits = std::any_of(from, from + PIECES, [](const Mark& m) { return m.done && !m.show; });
  // A chapter that cannot be opened yet gets no mark, even if pieces of it have been found.
  scene::set(plate(chapter) + "_new", {.visible = waits && can_open(chapter)});
}

// The button loses its input together with its opacity, so it cannot be pressed unseen, and the
// animation plays only while it shows.
void set_complete(int chapter, bool on) {
  scene::set(whole(chapter), {.opacity = double(on), .playing = on});
  scene::set(button(chapter), {.opacity = double(on), .input = on});
  scene::set("spr_collectibles2_lvl_" + number(chapter) + "_done", {.opacity = double(on), .visible = on});
}

void appear(int chapter) {
  // The opacity stays at 0 for half a second and then rises to 1 by the end of the first second.
  // Button and picture share these keys, so the handler of one is enough to finish both through
  // set_complete.
  const std::vector<scene::Key> late = {{0, 0, 0}, {0.5, 0, 0}, {1, 0, 1}};
  common_impl::Lock(true);
  scene::animate(button(chapter), scene::Channel::OPACITY, late);
  scene::animate(whole(chapter), scene::Channel::OPACITY, late, {.end = [=] {
                   common_impl::Lock(false);
                   set_complete(chapter, true);
                 }});
}

// Each piece exists twice, in full size and as a small copy, and the two must agree.
void show_piece(int chapter, int n, double opacity) {
  scene::set(piece(chapter, n), {.opacity = opacity});
  scene::set(piece(chapter, n) + "_mini", {.opacity = opacity});
}

// Fades in all pieces found since the last look, both copies at once, and keeps the name of the
// last one to hang the lock and the follow-up on.
void reveal_pieces(int chapter) {
  std::string last;
  for (int n = first(chapter); n < first(chapter) + PIECES; ++n) {
    Mark& m = game_data.collectibles2.things[n - 1];
    // The order of the two tests matters: for a piece not yet found the exchange is never reached,
    // so show stays false. For a found one it sets show and tells whether it was set before.
    if (!m.done || std::exchange(m.show, true)) continue;
    last = piece(chapter, n);
    for (const auto& copy : {last, last + "_mini"}) motion::Fade(copy, 1, PIECE_TIME);
  }
  // With nothing new it ends here, so a picture completed earlier does not appear all over again.
  if (last.empty()) return;
  mark_new(chapter);
  // All the fades last equally long, so the end of this one is the end of them all. Since show is
  // set only on found pieces, the picture is complete when all five carry it.
  collection_room::Reveal(last, PIECE_TIME, [=] {
    if (all(chapter, &Mark::show)) appear(chapter);
  });
}

void zoom_out() {
  // The number is taken and cleared in one step, so the next press on the exit button leaves the
  // room.
  const int chapter = std::exchange(state->zoomed, 0);
  scene::set(picture(chapter), {.input = false});
  collection_room::Shrink(picture(chapter), MIDDLE, scene::position_in(plate(chapter), "rm_collectibles2"),
                          [=] { scene::set(picture(chapter), {.visible = false}); });
}

// The picture must be visible before it grows, but takes presses and reveals its new pieces only
// at full size.
void zoom_in(int chapter) {
  if (!can_open(chapter)) return;
  state->zoomed = chapter;
  scene::set(picture(chapter), {.visible = true});
  collection_room::Grow(picture(chapter), scene::position_in(plate(chapter), "rm_collectibles2"), MIDDLE, [=] {
    scene::set(picture(chapter), {.input = true});
    reveal_pieces(chapter);
  });
}

// ---- The screensavers

std::string screensaver(const std::string& file) {
  // Relies on offer_screensaver having set the number; for chapter 2 the folder is screensaver2.
  return "assets/levels/menu/rm_extra/screensaver" + number(state->current_number) + "/" + file;
}

void offer_screensaver(int chapter) {
  state->current_number = chapter;
  common_impl::PlayAudio("sfx", "aud_click_menu");
  // The box decides what happens next: on "pc" its ok button installs the screensaver, elsewhere
  // it copies the file to the documents.
  common::DialogWindowShow("common", device::platform() == "pc" ? "setscreen" : "setscreen_mac");
}

void install() {
  const std::string program = "marrowgate_lantern_oath_ce_" + number(state->current_number) + ".scr";
  menu::TellOfPicture(device::install_screensaver(screensaver(program)));
}

void copy() {
  const std::string file = number(state->current_number) + "_screensaver";
  menu::TellOfPicture(device::copy_to_documents(screensaver(file)));
}

// The names must match those passed to DialogWindowShow in offer_screensaver.
void add_boxes() {
  dialog::AddBox("setscreen", {.left = {"ok", install}, .right = {"no"}});
  dialog::AddBox("setscreen_mac", {.left = {"ok", copy}, .right = {"no"}});
}

// ---- The room

void init() {
  // This button leaves at once, even from a large picture, whereas the exit button goes through
  // exit and first makes the picture small.
  interface::BindButton("obj_collectibles2_btn_close", collection_room::Leave, "anm_collectibles2_btn_close_focus");
  for (int chapter = 1; chapter <= CHAPTERS; ++chapter) {
    scene::set(plate(chapter), {.press = [=] { zoom_in(chapter); },
                                .enter = [] { common_impl::SetCursor(CURSOR_HAND); },
                                .leave = [] { common_impl::SetCursor(CURSOR_DEFAULT); }});
    scene::set(shade(chapter), {.press = zoom_out,
                                .enter = [] { common_impl::SetCursor(CURSOR_DOWN); },
                                .leave = [] { common_impl::SetCursor(CURSOR_DEFAULT); }});
    interface::BindButton(
        button(chapter), [=] { offer_screensaver(chapter); }, "spr_collectibles2_" + number(chapter) + "_set_focus");
  }
  add_boxes();
}

void pre_open() {
  const CommonRecord& bonus = game_data.progress["ext"].common;
  // Winning the story counts as having reached at least chapter 3: with level1 as the current
  // chapter, max(3, 1) shows three plates as open. The fourth then still waits for the bonus
  // chapter to be begun or won.
  const int reached = game_data.progress["std"].common.gamewin ? std::max(3, reached_chapter()) : reached_chapter();
  state->zoomed = 0;
  for (int chapter = 1; chapter <= CHAPTERS; ++chapter) {
    const bool open = chapter <= reached || (chapter == CHAPTERS && (bonus.gamewin || bonus.gamestart));
    scene::set(plate(chapter) + "_state", {.opacity = double(open)});
    // Scale 0 is where Grow begins, so no picture is seen at full size before its first zoom.
    scene::set(picture(chapter), {.scale_x = 0, .scale_y = 0, .visible = false, .input = false});
    for (int n = first(chapter); n < first(chapter) + PIECES; ++n) {
      const Mark& m = game_data.collectibles2.things[n - 1];
      // Found pieces that have not been seen stay hidden here, so that reveal_pieces can fade them
      // in.
      show_piece(chapter, n, m.done && m.show);
    }
    set_complete(chapter, all(chapter, &Mark::done) && all(chapter, &Mark::show));
    mark_new(chapter);
  }
}

// With the pictures 1 and 3 complete the report reads "complete-1,3,"; with none it is just
// "complete-". Found pieces count here whether or not they have been looked at.
void close() {
  std::string complete = "complete-";
  for (int chapter = 1; chapter <= CHAPTERS; ++chapter)
    if (all(chapter, &Mark::done)) complete += number(chapter) + ",";
  device::analytics(analytics::PICTURES_LEFT, {complete});
}

void exit() { state->zoomed ? zoom_out() : collection_room::Leave(); }

}  // namespace

Module rm_collectibles2() { return collection_room::Make({"collectibles2", init, pre_open, close, exit}); }
