// A speech bubble, in which each line fades into the next. What can be answered comes in from the left edge.
#include <algorithm>

#include "platform/device.h"
#include "platform/texts.h"
#include "shared/interface/int_dialog_character.h"
#include "shared/interface/telling.h"
#include "shared/motion.h"

namespace int_dialog_character_impl {

namespace {

constexpr char BOX[] = "obj_int_dialog_character", TEXT[] = "txt_int_dialog_character";
constexpr interface::Grid GRID = {88, 88, 4, 4, {.fixed = 500}, {.fixed = 300}};
constexpr double CHANGE_TIME = 0.4;
constexpr double BESIDE_PORTRAIT = 40;  // so far the text stands off the middle
constexpr char CHOICES[] = "grd_int_dialog_character_choise";
constexpr char CHOICE_ICONS[] = "assets/interface/resources/dialog_character/icons/";
constexpr char SPEAKER[] = "spr_int_dialog_character_iconpanel", ICONS[] = "assets/levels/common/character_icon/";
constexpr double CHOICES_WIDTH = 550, CHOICES_BORDER = 150;

// They come in from the left edge, as far in a wide view as in the usual one.
double column() { return device::wide_screen() ? 0 : 171; }
interface::Way choices_way() {
  return {scene::Channel::X, -500, column(), CHOICES_TIME};
}
// It starts 400 left of the column and stops 15 right of it: from -229 to 186 in the usual view,
// from -400 to 15 in a wide one.
interface::Way speaker_way() {
  return {scene::Channel::X, column() - 400, column() + 15, 0.3, 0, 0};
}

// A name stands over the line, and the box has a tail on the figure's side, as a speech bubble has.
void name_speaker(const interface::CharacterLine& line) {
  const std::string name = "str_character_" + line.icon;
  // A speaker without a name in the texts gets an empty, hidden one, so the name of the previous
  // line does not remain.
  const bool named = texts::has(name);
  scene::set("txt_int_dialog_character_name", {.visible = named, .text = named ? name : ""});
  // The figure's place is taken relative to the box: a negative x shows the left tail, a positive
  // one the right. Without a figure it is 0 and neither shows.
  const double side = line.figure.empty() ? 0 : scene::position_in(line.figure, BOX).x;
  scene::set("spr_int_dialog_character_left", {.visible = side < 0});
  scene::set("spr_int_dialog_character_right", {.visible = side > 0});
}

}  // namespace

void WideScreenUpdate() {
  telling::KeepRight("obj_int_dialog_character_skip", 977);
  interface::FrameGridSet("int_dialog_character", GRID.width.fixed, GRID.height.fixed, GRID);
}

void SpeakerShowAnim(const std::string& speaker) {
  scene::set("txt_int_dialog_task_character_iconpanel_name", {.text = "str_character_" + speaker});
  scene::set("spr_int_dialog_character_iconpanel_icon", {.picture = ICONS + speaker});
  interface::PartShow(SPEAKER, speaker_way());
}

void SpeakerHideAnim() { interface::PartHide(SPEAKER, speaker_way()); }

void SetLine(const interface::CharacterLine& line) {
  name_speaker(line);
  const std::string icon = "spr_int_dialog_character_icon", prompt = "str_int_dialog_character_";
  // A portrait needs both the wish for it and an icon; otherwise the text goes back to the middle.
  const bool portrait = line.portrait && !line.icon.empty();
  scene::set(TEXT, {.x = portrait ? BESIDE_PORTRAIT : 0, .text = line.text});
  scene::set(icon, {.visible = portrait, .picture = ICONS + line.icon});
  // Half of both widths together lets the picture end where the words begin. Words 300 wide and a
  // picture 100 wide are 200 apart, so with the text at 40 the picture stands at -160. The text
  // and the picture are set before, as both are measured here.
  const double apart = (scene::drawn_size(TEXT).width + scene::drawn_size(icon).width) / 2;
  scene::set(icon, {.x = motion::Now(TEXT, scene::Channel::X) - apart});
  scene::set("txt_int_dialog_character_continue", {.text = prompt + (line.question ? "choise_question" : "continue")});
}

// The line is changed when the box has faded out, so the swap is not seen, and end runs when the
// box is back, after 0.8 seconds in all. The handler holds copies, since the fade goes on after
// this call has returned.
void ChangeAnim(const interface::CharacterLine& line, scene::Handler end) {
  motion::FadeRest(
      BOX, 0, CHANGE_TIME,
      [=] {
        SetLine(line);
        motion::FadeRest(BOX, 1, CHANGE_TIME, end, 2);
      },
      1);
}

void ChoicesShowAnim(const std::vector<int_dialog_character::Choice>& choices, std::function<void(size_t)> choose,
                     scene::Handler end) {
  // Choices beyond MOST_CHOICES are dropped, and rows without a choice are hidden below.
  const size_t count = std::min(choices.size(), MOST_CHOICES);
  const double apart = count == 2 ? 70 : 60;
  double height = CHOICES_BORDER;
  for (size_t i = 0; i < MOST_CHOICES; ++i) {
    const std::string name = "int_dialog_character_choise_" + std::to_string(i + 1), button = "spr_" + name;
    // The rows are spread evenly around the middle: two stand at -35 and 35, three at -60, 0 and
    // 60.
    scene::set(button, {.y = (double(i) - double(count - 1) / 2) * apart, .visible = i < count});
    if (i >= count) continue;
    const auto& [text, icon] = choices[i];
    scene::set("txt_" + name, {.text = text});
    scene::set(button + "_icon", {.visible = !icon.empty(), .picture = CHOICE_ICONS + icon});
    // choose gets an index from 0, while the names in the scene count from 1.
    interface::BindButton(button, [=] { choose(i); });
    height += scene::drawn_size("txt_" + name).height;
  }
  // The height is the border plus the drawn texts: three texts 30 high give 150 + 90 = 240. Hidden
  // rows add nothing.
  interface::FrameGridSet("int_dialog_character_choise", CHOICES_WIDTH, height, GRID);
  interface::PartShow(CHOICES, choices_way(), std::move(end));
}

void ChoicesHideAnim(scene::Handler end) { interface::PartHide(CHOICES, choices_way(), std::move(end)); }

}  // namespace int_dialog_character_impl
