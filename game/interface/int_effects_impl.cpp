// The pointer plays for three seconds, and then it is gone.
#include "shared/interface/int_effects.h"
#include "shared/interface/mod_interface.h"
#include "shared/motion.h"

namespace int_effects_impl {

namespace {

constexpr char POINTER[] = "anm_int_effects_ho_hint", CLIP[] = "DoAnim";
constexpr double LIFE = 3;

}  // namespace

void Init() {}

// A second hint at the same object starts its time anew.
void HoHintShowAnim(const std::string& object, scene::Point at, bool in_item_panel) {
  const std::string pointer = POINTER + ("_" + object), timer = "tmr_int_effects_ho_hint_" + object;
  if (!scene::exists(pointer)) {
    scene::copy_object(POINTER, pointer, "int_effects_impl");
    scene::set(pointer, {.x = at.x, .y = at.y});
    scene::create(scene::Kind::TIMER, timer, {}, pointer);
  }
  if (in_item_panel) {  // it goes along when the panel is moved on
    interface::ItemShowObject(object);
    scene::set(pointer, {.x = 0, .y = 0});
    scene::attach(pointer, object);
  }
  scene::play(pointer, {}, CLIP);
  motion::After(timer, LIFE, [pointer] { scene::remove(pointer); });
}

}  // namespace int_effects_impl
