/*
 * Turns one message into pointers: each entry in its hint list starts an animation with its own
 * object, position and item panel flag.
 */
#include "shared/interface/int_effects.h"

#include "shared/interface/widget.h"

namespace int_effects {

void Init() {
  interface::Listen("Command_Effect_ShowHoHint", [](const Value& parameters) {
    for (const Value& hint : parameters["hint"].list())
      int_effects_impl::HoHintShowAnim(hint["obj_name"].text(), {hint["pos_x"].number(), hint["pos_y"].number()},
                                       hint["itempanel"].truth());
  });
}

}  // namespace int_effects
