#pragma once  // Sounds, ambience and music.
#include <string>

#include "shared/this_game.h"

namespace common_impl {

void EnvPlay(const std::vector<std::string>& paths, double fade = 0,
             const std::function<void()>& end = {});  // these and no others
void StopAllEnv(const std::string& spare = "");
void StopAllMus(const std::string& spare = "");
void StopAllVoc(const std::string& spare = "");
void HoldAudio(bool);  // voices, and the effects of the place; what begins meanwhile is heard
void StopMusEnv(bool continuation = false);

// ---- No chapter uses these

void PlayMusEnvHO(int track = 0);  // two tracks for a search take turns, from 1, 2 or either on
void PlayMusDanger();
void PlayMusMystery();

}  // namespace common_impl
