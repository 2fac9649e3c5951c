#include "interface/int_achievements.h"

#include <algorithm>

#include "interface/plate.h"
#include "shared/achievements.h"
#include "shared/motion.h"
#include "shared/this_game.h"

namespace int_achievements {

namespace {

constexpr char PLATE[] = "int_achievements", ICONS[] = "assets/interface/resources/achievements/icon/";
constexpr double MOVE_ANIM_POS_X_BEG = -185, MOVE_ANIM_POS_X_END = 202;

void slide_out(scene::Handler end = {}) { plate::Slide(PLATE, MOVE_ANIM_POS_X_BEG, 1, std::move(end)); }

void slide_in() {
  plate::Slide(PLATE, MOVE_ANIM_POS_X_END, 2, [] { plate::Stay(PLATE, [] { slide_out(); }); });
}

}  // namespace

void Init() {
  plate::Bind(PLATE, [] {
    common_impl::EnterRmWithoutInterface("rm_achievements");
    slide_out();
  });
}

void Show(const std::string& id) {
  const auto shown =
      std::find_if(std::begin(ACHIEVEMENTS), std::end(ACHIEVEMENTS), [&](const auto& a) { return id == a.id; });
  scene::set("spr_int_achievements_icon", {.picture = std::string(ICONS) + shown->icon});
  scene::set("txt_int_achievements_achiev_name", {.text = "str_achievements_name_" + id});
  if (motion::Now("obj_int_achievements", scene::Channel::X) > MOVE_ANIM_POS_X_BEG)
    slide_out(slide_in);
  else
    slide_in();
}

}  // namespace int_achievements
