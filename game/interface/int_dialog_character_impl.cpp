#include "shared/interface/int_dialog_character.h"

#include "shared/interface/telling.h"
#include "shared/motion.h"

namespace int_dialog_character_impl {

namespace {

constexpr char BOX[] = "obj_int_dialog_character", TEXT[] = "txt_int_dialog_character";
constexpr interface::Grid GRID = {88, 88, 4, 4, {.fixed = 500}, {.fixed = 300}};
constexpr double CHANGE_TIME = 0.4;

}

void WideScreenUpdate() {
  telling::KeepRight("obj_int_dialog_character_skip", 977);
  interface::FrameGridSet("int_dialog_character", GRID.width.fixed, GRID.height.fixed, GRID);
}

void SetLine(const interface::CharacterLine& line) {
  const std::string icon = "spr_int_dialog_character_icon", prompt = "str_int_dialog_character_";
  scene::set(TEXT, {.text = line.text});
  for (const auto& speaker : scene::children(icon)) scene::set(speaker, {.visible = speaker == icon + "_" + line.icon});
  scene::set(icon, {.x = scene::get(TEXT)->x - (scene::drawn_size(TEXT).width + scene::drawn_size(icon).width) / 2});
  scene::set("txt_int_dialog_character_continue", {.text = prompt + (line.question ? "choise_question" : "continue")});
}

void ChangeAnim(const interface::CharacterLine& line, scene::Handler end) {
  motion::FadeRest(BOX, 0, CHANGE_TIME, [=] {
    SetLine(line);
    motion::FadeRest(BOX, 1, CHANGE_TIME, end, 2);
  }, 1);
}

}
