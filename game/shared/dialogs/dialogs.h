#pragma once  // The dialog windows: what they share, and what one wants of another.
//
// Each is a file here, which makes its record, and a scene file in assets/levels/common/dialogs with its window
// wnd_dialog_<name>. There a button names common.DialogButtonDown as its press, with the dialog and what it stands for;
// whatever can be pressed lights up under the pointer by itself.
#include <array>
#include <functional>
#include <string>

#include "shared/mod_common.h"

namespace dialog {

void Init();  // at every start

void ButtonsSet(const std::string& dialog, std::array<bool, 3> shown);  // its left, center and right button
void Enable(const std::string& button, bool on);                        // or it is grey
void FrameSet(const std::string& dialog);                               // of those that say one thing
void HoldGame(bool);                                                    // while the player reads, no clock of his runs
void CheckLight(const std::string& check, bool on);                     // <dialog>_<name>

// ---- The message box. It says str_dialog_common_<key>; whichever button is pressed, the box goes first.

struct BoxButton {
  std::string text = "";  // str_common_<text>; "": there is none
  std::function<void()> press = {};
};
struct Box {
  BoxButton left = {}, center = {}, right = {};
};
void AddBox(const std::string& key, Box);  // to be shown by DialogWindowShow("common", key)
Box Notice(std::function<void()> ok = {});
Box Question(std::function<void()> yes);
// Waits until nothing else is on view, be it in the next level. `ForgetNews` begins a new run of the game.
void Tell(const std::string& key);
void Untell(const std::string& key);  // it is no news any more
void ForgetNews();

// ---- Sliders: a handle that is dragged along dialog_<name>_scroll, and its picture, which stays on it

struct Slider {
  std::string name;             // <dialog>_<what it sets>
  double length;                // of its way
  std::function<double()> get;  // a share, 0 to 1
  std::function<void(double)> set;
  std::function<void()> press = {}, drag = {}, drop = {};  // what is heard meanwhile
};
void SliderBind(const Slider&);  // as its dialog is made
void SliderShow(const Slider&);  // as it opens

// ---- What each dialog is

common::Dialog MessageBox();
common::Dialog Profile();
common::Dialog AddProfile();
common::Dialog PlayChoice();
common::Dialog Consent();
common::Dialog Options();
common::Dialog GameMode();  // opened with "options", or with the story that begins anew
common::Dialog CustomMode();
common::Dialog ToggleScreen();

void ProfileRefresh();                                                     // the list, after a change
void AskToRestart(const std::string& question, const std::string& story);  // a box: reset, finishstd or finishext
void OptionsRefresh();                                                     // what it tells of the game mode
void DisplayModeShow();                                                    // in the options, as it really is
bool IsChanging(const std::string& check);                                 // of the options: at this moment

}  // namespace dialog
