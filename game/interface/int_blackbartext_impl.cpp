// The black bar goes right across the view, with the speaker's picture before the words.
#include "platform/texts.h"
#include "shared/interface/int_blackbartext.h"
#include "shared/interface/widget.h"
#include "shared/motion.h"

namespace int_blackbartext_impl {

namespace {

constexpr char SKIN[] = "int_blackbartext_impl", TEXT[] = "txt_int_blackbartext";
constexpr char ICON[] = "spr_int_blackbartext_icon", AREA[] = "obj_int_blackbartext_transpanent";
constexpr double FADE_TIME = 0.5, BAR_Y = 300, LINE_HEIGHT = 27, ICON_GAP = 40;
constexpr size_t LINE_LENGTH = 100;
constexpr interface::Grid GRID = {18, 18, 4, 4, {.fixed = 1400}, {.border = 15}};  // right across the widest view

}  // namespace

void Init() { scene::set(AREA, {.press = int_blackbartext::Hide}); }

void SetCaption(const std::string& text, const std::string& icon) {
  // An estimate by length, not a measurement: a text of length 250 counts as two more lines, and
  // the bar's y becomes 300 + 2 * 27 = 354.
  const size_t more_lines = texts::text(text).size() / LINE_LENGTH;
  scene::set("anm_int_blackbartext", {.y = BAR_Y + LINE_HEIGHT * double(more_lines)});
  scene::set(TEXT, {.text = text});
  // The text has to be in place first, because the bar is sized from the drawn words.
  const scene::Size words = scene::drawn_size(TEXT), bar = interface::GetParamsForGrid(GRID, words);
  interface::FrameGridSet("int_blackbartext", bar.width, bar.height, GRID);
  // Counted from the middle of the words: half their width plus the gap, so words 600 wide put the
  // picture at x -340. Without an icon the picture is hidden, whatever its path.
  scene::set(ICON, {.x = -(words.width / 2 + ICON_GAP),
                    .visible = !icon.empty(),
                    .picture = "assets/levels/common/character_icon/" + icon});
}

void FadeAnim(double to, scene::Handler end) { motion::FadeRest(SKIN, to, FADE_TIME, std::move(end), 3); }

}  // namespace int_blackbartext_impl
