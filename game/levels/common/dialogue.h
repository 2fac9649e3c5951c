#pragma once  // Conversations with the characters. The player reads on with a press, or skips the rest.
//
// A dialogue jessica_1 in the lobby has its figures in dlg_lobby_jessica_1, the lines str_lobby_jessica_1_<n>, the
// voices aud_lobby_jessica_1_<n>_voc, and the video vid_lobby_jessica_1_<n>_voc of the figure that speaks line n. Its
// end is the element dlg_lobby_jessica_1 and its event ..._end. A speaker without videos is spr_lobby_jessica_1_<icon>.
#include <functional>
#include <string>
#include <vector>

#include "shared/this_game.h"

namespace common_impl {

// What the player may ask, str_lobby_jessica_1_question_<number>. The reply is the line ..._answer_<number>.
struct Question {
  int number;
  std::string icon = "";
};

struct Dialogue {
  std::string name;  // jessica_1
  int lines;
  std::vector<std::string> away = {}, icons = {};  // objects that make room for it; who speaks each line
  std::function<void(int line)> on_line = {};      // as each begins, from 1
  std::function<void()> end = {};
  std::string videos = "";  // in their names, where that isn't lobby_jessica_1
  bool portraits = true;    // beside the lines; their names stand there in any case
  bool no_skip = false;
  std::vector<Question> questions = {};  // at most 3, asked one after another until none is left
  int questions_at = 0;                  // the line on which they follow
  std::function<void(int number)> on_question = {};
  double questions_time = 1;                          // seconds from their line until they stand there
  std::function<void()> on_click = {}, on_skip = {};  // before the player goes on, and before he skips
  std::string speaker = "";                           // whose picture and name stand on a panel throughout
};
void DialogCharacterStart(const Dialogue&);    // refused while another one runs
int DialogLines(const std::string& dialogue);  // lobby_jessica_1: as many as it has texts
std::string GetCurrentDialogue();              // dlg_lobby_jessica_1; "" when nobody talks

// ---- The view without the buttons and panels around it

void InterfaceSetVisible(bool);

// ---- No chapter uses these

// In a dialogue of the room on view, obj_<room>_<dialogue>_<next> comes forward, and those beside it fall into shade.
void DialogCharacterChangeCharacters(const std::string& dialogue, const std::string& current, const std::string& next);

// A timer that leads up to something being told stands still, and goes on where it stood.
void StopDialogTimer(const std::string& timer);
void PlayDialogTimer(const std::string& timer);

void HideCurrentInterface();  // the view is without its close-up, too, and nothing takes presses
void ShowCurrentInterface();

}  // namespace common_impl
