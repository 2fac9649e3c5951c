// The guide's pages fade into one another. A press enlarges their pictures.
#include "levels/common/touch/port.h"
#include "platform/device.h"
#include "platform/input.h"
#include "shared/interface/int_strategy_guide.h"
#include "shared/interface/mod_interface.h"
#include "shared/motion.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace int_strategy_guide_impl {

using int_strategy_guide::Entry, int_strategy_guide::Page;

namespace {

// WIDGET names the whole guide and is switched and unloaded as one, while SKIN names the part that
// OPENING fades. KINDS is a prefix: with "toc" it gives "obj_int_strategy_guide_toc".
constexpr char WIDGET[] = "int_strategy_guide", SKIN[] = "int_strategy_guide_impl";
constexpr char KINDS[] = "obj_int_strategy_guide_", WINDOW[] = "wnd_int_strategy_guide_image";
constexpr char TEXT[] = "txt_int_strategy_guide_page";
// Shown and hidden by the same way: opacity 0 when away, 1 when there, 0.6 seconds between them.
constexpr interface::Way OPENING = {scene::Channel::OPACITY, 0, 1, 0.6, 0, 0};
constexpr double PAGE_TIME = 0.2, TEXT_WIDTH = 500;
// Tied to place_of, whose three rows of two hold no seventh picture, and to the numbered picture
// slots of the scene, which count from 1.
constexpr int PICTURES = 6;  // for which there is room

// Init has to set this before an entry of the contents can be pressed, since the press calls the
// pointer directly.
struct State {
  void (*turn)(int page) = nullptr;
};
PerLevel<State> state;

std::string entry_slot(int i) { return "int_strategy_guide_toc_chapter_" + std::to_string(i); }
std::string picture_slot(int i) { return "int_strategy_guide_page_image_" + std::to_string(i); }

// Up to three stand below one another; more take two columns, in which an odd last one keeps to the right.
scene::Point place_of(int i, int count) {
  // i counts from 1 and count may be 6 at most. With 5 pictures, number 3 gets row (3 - 1) / 2 = 1
  // on the left, so (-29, -40), and number 5, odd but last, gets (172, 94). With 3 pictures,
  // number 3 gets row 2 in the right column.
  constexpr double ROWS[] = {-172, -40, 94};
  const bool left = count > 3 && i % 2 == 1 && i != count;
  return {left ? -29.0 : 172.0, ROWS[count > 3 ? (i - 1) / 2 : i - 1]};
}

void enlarge(int i) {
  const auto picture = scene::get("spr_" + picture_slot(i));
  // The picture is looked up at the press and set when the window calls back, so the window shows
  // what the slot held. The slot's position goes along as the place to come from.
  interface::WindowShow(WINDOW,
                        {.shown = [=] { scene::set("spr_int_strategy_guide_image", {.picture = picture->picture}); },
                         .from = scene::scene_position("obj_" + picture_slot(i))});
}

std::string as_list(std::string items) {
  constexpr std::string_view BREAK = "&nl&", BULLET = "\n- ";
  // Going on behind the inserted bullet keeps the search out of text already replaced. "a&nl&b"
  // becomes "- a\n- b"; an empty text still gets its first "- ".
  for (size_t at = 0; (at = items.find(BREAK, at)) != items.npos; at += BULLET.size())
    items.replace(at, BREAK.size(), BULLET);
  return "- " + items;
}

}  // namespace

void Init(void (*turn)(int page)) {
  state = {turn};
  // All the slots are bound once, filled or not; FillPage later decides which of them take input.
  // Each handler needs its own copy of i, as the loop's variable is gone by the time of a press.
  for (int i = 1; i <= PICTURES; ++i)
    interface::BindButton(
        "obj_" + picture_slot(i), [i] { enlarge(i); }, "grd_" + picture_slot(i) + "_focus");
  scene::set(WINDOW, {.press = [] { interface::WindowHide(WINDOW); },
                      .enter = [] { input::set_cursor(CURSOR_DOWN); },
                      .leave = [] { input::set_cursor(CURSOR_DEFAULT); }});
}

void ShowAnim() {
  scene::set(WIDGET, {.visible = true, .active = true, .input = true});
  for (const char* kind : {"toc", "page", "empty"})  // the one that was on view last would still take presses
    scene::set(KINDS + std::string(kind), {.opacity = 0, .visible = false, .active = false, .input = false});
  // Fades the frame in with no page in it; a page appears only through PageShowAnim, which starts
  // from the opacity of 0 set above.
  interface::PartShow(SKIN, OPENING);
}

// The widget stays switched on until the fade is over, is then unloaded, and end comes last. It is
// called without a test, so callers must pass one.
void HideAnim(scene::Handler end) {
  interface::PartHide(SKIN, OPENING, [end = std::move(end)] {
    scene::set(WIDGET, {.visible = false, .active = false, .input = false});
    port::Unload(WIDGET);
    end();
  });
}

void SetTitle(const std::string& title, const std::string& count) {
  scene::set("txt_int_strategy_guide_title", {.raw = title});
  scene::set("txt_int_strategy_guide_count", {.raw = count});
}

void FillContents(const std::vector<Entry>& entries) {
  // Slots count from 1, entries from 0. Slots beyond the last entry are not touched, and an entry
  // without a visible slot is reported and left out while the rest go on.
  for (int i = 1; i <= int(entries.size()); ++i) {
    const std::string slot = "obj_" + entry_slot(i), text = "txt_" + entry_slot(i);
    const Entry& entry = entries[i - 1];
    if (const auto there = scene::get(slot); !there || !there->visible) {
      device::trace("[ interface.ERROR ][ int_strategy_guide ] Object < " + slot + " > missing!");
      continue;
    }
    scene::set(text, {.raw = entry.text});
    // The page number is copied into the handler, because entry refers to the caller's vector.
    interface::BindButton(slot, [page = entry.page] { state->turn(page); });
    const auto [w, h] = scene::drawn_size(text);
    // The area that takes presses follows the drawn text, so the text must be set before it is
    // measured. A text of 300 by 40 gives a rectangle from (-150, -20), centred on the slot.
    scene::set(slot, {.hit_rect = scene::Rect{-w / 2, -h / 2, w, h}});
  }
}

void FillPage(const Page& page) {
  scene::set(TEXT, {.raw = as_list(page.text), .max_width = TEXT_WIDTH});
  // The height is known only once the text has been wrapped at TEXT_WIDTH, hence a second call. A
  // text 240 high is moved by 120.
  scene::set(TEXT, {.offset_y = scene::drawn_size(TEXT).height / 2});
  // Pictures past the sixth are dropped here, which also keeps place_of within its rows.
  const int count = std::min(int(page.pictures.size()), PICTURES);
  for (int i = 1; i <= PICTURES; ++i) {
    const std::string slot = "obj_" + picture_slot(i);
    const bool filled = i <= count;
    // Slots without a picture are switched off, or those of a fuller page shown before would
    // remain.
    scene::set(slot, {.visible = filled, .active = filled, .input = filled});
    if (!filled) continue;
    const scene::Point at = place_of(i, count);
    scene::set(slot, {.x = at.x, .y = at.y});
    scene::set("spr_" + picture_slot(i), {.picture = page.pictures[i - 1]});
  }
}

void PageShowAnim(const std::string& kind) {
  const std::string page = KINDS + kind;
  scene::set(page, {.visible = true, .active = true});
  // Input comes on only when the fade is done, so a page that is half there takes no presses.
  motion::Fade(
      page, 1, PAGE_TIME, [=] { scene::set(page, {.input = true}); }, 2);
}

void PageHideAnim(const std::string& kind, scene::Handler end) {
  const std::string page = KINDS + kind;
  // Input goes first, so that a second press can't turn the page again during the fade. The page
  // is out of view before end runs, and end may therefore show the next one.
  scene::set(page, {.input = false});
  motion::Fade(
      page, 0, PAGE_TIME,
      [=] {
        scene::set(page, {.visible = false, .active = false});
        end();
      },
      1);
}

}  // namespace int_strategy_guide_impl
