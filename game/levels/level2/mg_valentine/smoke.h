#pragma once  // What is seen inside the machine's stages: where the smoke lies, and where a latch sends it.
#include "levels/level2/mg_valentine/valentine.h"

namespace valentine {

constexpr char ELEVATOR[] = "anm_valentine_elevator";
constexpr double ELEVATOR_UP = -217, ELEVATOR_MIDDLE = -51, ELEVATOR_DOWN = 108;

void draw_contents(const State&);                      // of the stage on view: smoke, figures, elevator
void show_flow(int stage, int latch, unsigned facts);  // is over within half a second

}  // namespace valentine
