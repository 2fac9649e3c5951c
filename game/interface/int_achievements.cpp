/*
 * Slides a plate with an achievement's icon and name in from the left edge, lets it stay, and
 * slides it out again. Show fills the plate and starts slide_in, whose end restarts the sparks and
 * begins the stay. The end of the stay calls slide_out, which stops the sparks once the plate is
 * away. A press opens the achievements room and sends the plate back early.
 */
#include "interface/int_achievements.h"

#include <algorithm>

#include "interface/plate.h"
#include "shared/achievements.h"
#include "shared/motion.h"
#include "shared/this_game.h"

namespace int_achievements {

namespace {

constexpr char PLATE[] = "int_achievements", ICONS[] = "assets/interface/resources/achievements/icon/";
constexpr char SPARKS[] = "pfx_int_achievements_anim";
constexpr double MOVE_ANIM_POS_X_BEG = -185, MOVE_ANIM_POS_X_END = 202;

void stop_sparks() { scene::set(SPARKS, {.playing = false}); }

void slide_out() { plate::Slide(PLATE, MOVE_ANIM_POS_X_BEG, 1, stop_sparks); }

void slide_in() {
  plate::Slide(PLATE, MOVE_ANIM_POS_X_END, 2, [] {
    scene::restart_particles(SPARKS);
    plate::Stay(PLATE, slide_out);
  });
}

}  // namespace

void Init() {
  stop_sparks();
  plate::Bind(PLATE, [] {
    common_impl::EnterRmWithoutInterface("rm_achievements");
    slide_out();
  });
}

void Show(const std::string& id) {
  const auto shown =
      std::find_if(std::begin(ACHIEVEMENTS), std::end(ACHIEVEMENTS), [&](const auto& a) { return id == a.id; });
  if (shown == std::end(ACHIEVEMENTS)) return;
  scene::set("spr_int_achievements_icon", {.picture = std::string(ICONS) + shown->icon});
  scene::set("txt_int_achievements_achiev_name", {.text = "str_achievements_name_" + id});
  // How far the plate stands out. If it is still out, it goes back first and then comes in anew.
  // Halfway, at x 8.5, out is 193.5 of 387, so the way back takes half of SLIDE_TIME.
  const double out = motion::Now("obj_int_achievements", scene::Channel::X) - MOVE_ANIM_POS_X_BEG;
  if (out <= 0) return slide_in();
  const double way_back = plate::SLIDE_TIME * out / (MOVE_ANIM_POS_X_END - MOVE_ANIM_POS_X_BEG);  // at the same speed
  plate::Slide(PLATE, MOVE_ANIM_POS_X_BEG, 2, slide_in, way_back);
}

}  // namespace int_achievements
