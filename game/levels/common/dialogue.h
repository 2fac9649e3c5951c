#pragma once  // Conversations with the characters. The player reads on with a press, or skips the rest.
//
// A dialogue jessica_1 in the lobby has its figures in dlg_lobby_jessica_1, the lines str_lobby_jessica_1_<n>, the voices
// aud_lobby_jessica_1_<n>_voc, and the video vid_lobby_jessica_1_<n>_voc of the figure that speaks line n. Its end is the
// element dlg_lobby_jessica_1 and its event ..._end.
#include <functional>
#include <string>
#include <vector>

namespace common_impl {

struct Dialogue {
  std::string name;                                      // jessica_1
  int lines;
  std::vector<std::string> away = {}, icons = {};        // objects that make room for it; who speaks each line
  std::function<void(int line)> on_line = {};            // as each begins, from 1
  std::function<void()> end = {};
  bool no_skip = false;
};
void DialogCharacterStart(const Dialogue&);              // refused while another one runs
void DialogCharacterContinueClick();                     // the next line, or the end
void DialogCharacterSkipClick();
int DialogLines(const std::string& dialogue);            // lobby_jessica_1: as many as it has texts
std::string GetCurrentDialogue();                        // dlg_lobby_jessica_1; "" when nobody talks

void InterfaceSetVisible(bool);                          // the buttons and panels around the view

}
