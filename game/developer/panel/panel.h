#pragma once  // The cheat panel, which Alt+F1 lays over the game. There are two kits of it; one is loaded at a time.
#include <map>
#include <string>
#include <vector>

#include "developer/progress.h"
#include "platform/scene.h"
#include "shared/modules.h"

namespace cheater {

struct Bar {  // of a line in a list
  double x = 0, half_width = 80, text_x = -80;
};

// All in which the two differ.
struct Kit {
  void (*HotKey)(int key);
  Marking marking;
  std::map<std::string, scene::Colour> colours;  // of the elements, by their kind; white for any other
  scene::Colour done_colour;
  std::vector<std::string> registers;  // whose sounds are listed
  Bar music_bar;
  bool shades = false;       // lie over the elements that a press would complete; else those darken
  bool one_shots = false;    // a press on a collectible completes that one alone
  bool music_stays = false;  // a press beside its list doesn't close it
};

Module InitPanel(const Kit&);  // builds it, hidden; gives the operations that both kits have
const Kit& GetKit();
void SkipVideo();

// Under the pointer it shows the hand and loses its red, of which it has so much otherwise.
void BindButton(const scene::Name&, scene::Handler press, double red = 1);
inline constexpr double BACK_RED = 0.9;  // of the buttons in the top row
void SetRed(const scene::Name&, double);
void SetLine(const scene::Name& text, const std::string& words, double width);  // squeezed if they are wider
void Show(const scene::Name&, bool);                                            // and let it take presses

}  // namespace cheater
