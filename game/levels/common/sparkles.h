#pragma once  // Sparkles on a screen that is neither a location nor an opened item: they show as the game mode allows.
#include <string>

#include "levels/common/cmn.h"

namespace common_impl {

inline std::string GameModeEvent(const std::string& screen) {
  return "update_game_mode_" + common::GetObjectName(screen);
}

inline void KeepSparkles(const std::string& screen, bool CustomMode::*help) {
  cmn::AddSubscriber(
      GameModeEvent(screen), [=] { TurnChildGfx({screen}, screen, Sparkle(help)); }, screen);
}

}  // namespace common_impl
