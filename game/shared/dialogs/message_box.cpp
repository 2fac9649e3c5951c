// The message box: a text, and up to three answers.
#include "platform/device.h"
#include "platform/session.h"
#include "platform/store.h"
#include "shared/chapter.h"
#include "shared/dialogs/dialogs.h"
#include "shared/mod_common.h"
#include "shared/overlay.h"
#include "shared/per_level.h"
#include "shared/this_game.h"

namespace dialog {

namespace {

constexpr char TEXT[] = "txt_dialog_common";

struct State {
  // Filled by AddBox and read by open, press and close. The map is indexed with [], so a key that
  // was never added yields an empty Box: its text is set, but no answer is shown.
  std::map<std::string, Box> buttons;  // by key
  std::string current;
  bool telling = false;  // and the game is held
};
PerLevel<State> state;
std::vector<std::string> news;  // outlasts the level

void no_audio() {
  common::EnableShowWindow(true);
  common::ProfileSet(store::current());
}

// Nobody is chosen while the list is damaged: the first one that could be saved is.
void corrupt() {
  if (!cmn::is_inmenunow) return;  // a chapter is played with a fresh table already
  const auto profiles = store::profiles();
  if (profiles.empty()) return common::DialogWindowShow("addprofile", "new");
  common::ProfileSet(store::current().empty() ? profiles.front() : store::current());
}

void quit() { device::platform() == "android" ? session::leave_application() : session::quit(); }

// Clears the room before its chapter starts. Both "winsecrteroom" and "continuesecret" use it for
// starting over.
void restart_secret_room() {
  common::ResetSecretroom();
  common::StartChapter("secret");
}

void leave_secret_room() {
  common_impl::ResetSecretroom();
  common::LevelSwitch("menu", "extra");
}

// Side and text make up the names: "left" with "yes" gives the label txt_dialog_common_button_left
// the text str_common_yes. An empty text means there is no such answer, so the button loses both
// sight and input, and its label keeps the old text unseen.
void show_button(const std::string& side, const BoxButton& button) {
  const std::string object = "dialog_common_button_" + side;
  const bool shown = !button.text.empty();
  if (shown) scene::set("txt_" + object, {.text = "str_common_" + button.text});
  scene::set(object, {.visible = shown, .input = shown});
}

void open(const std::string& key) {
  // The key is remembered here because press and close get no key of their own; they look the box
  // up again through current.
  const Box& box = state->buttons[state->current = key];
  scene::set(TEXT, {.text = "str_dialog_common_" + key});
  show_button("left", box.left);
  show_button("center", box.center);
  show_button("right", box.right);
  FrameSet("common");
}

// Tells one piece of news for each view, the oldest first; the others wait for the next call. The
// flag telling records that this box holds the game, so press lets go only of a hold that was
// taken here.
void tell_news() {
  if (news.empty()) return;
  state->telling = true;
  HoldGame(true);
  common::DialogWindowShow("common", news.front());
  news.erase(news.begin());
}

void press(const std::string& side) {
  // A copy, since the handler below may add a box under the same key or open another one while it
  // runs.
  const Box box = state->buttons[state->current];
  // Hidden before the handler runs, so that a window opened by the handler isn't closed again.
  common::DialogWindowHide("common");
  if (std::exchange(state->telling, false)) HoldGame(false);
  // Whatever is neither left nor center counts as right. An answer without a handler, such as the
  // "no" of a Question, just closes the box.
  const BoxButton& button = side == "left" ? box.left : side == "center" ? box.center : box.right;
  if (button.press) button.press();
}

// An empty left text is how a Notice is told from a Question. With two answers, neither handler
// runs.
void close() {  // by the back key; a single answer is given with it
  if (state->buttons[state->current].left.text.empty())
    press("center");
  else
    common::DialogWindowHide("common");
}

}  // namespace

// A key that is there already gets the new box in place of the old one; AskToRestart relies on
// this.
void AddBox(const std::string& key, Box box) { state->buttons[key] = std::move(box); }
Box Notice(std::function<void()> ok) { return {.center = {"ok", std::move(ok)}}; }
Box Question(std::function<void()> yes) { return {.left = {"yes", std::move(yes)}, .right = {"no"}}; }

// Taking the key out first keeps each one in the list once and moves it to the end: with {a, b}
// waiting, Tell(a) leaves {b, a}.
void Tell(const std::string& key) {
  Untell(key);
  news.push_back(key);
}
void Untell(const std::string& key) { std::erase(news, key); }
void ForgetNews() { news.clear(); }

common::Dialog MessageBox() {
  for (const char* notice :
       {"emptyfield", "existprofile", "bonusunlock", "unlockextra", "secretunlock", "unlocksecret", "unlock_mg_and_ho",
        "unlockexpedition", "loaddata", "picturesaved", "picturelost", "notsaved"})
    AddBox(notice, Notice());
  AddBox("noaudio", Notice(no_audio));
  AddBox("corrupt", Notice(corrupt));
  for (const char* question : {"quit", "quitunsaved"}) AddBox(question, Question(quit));
  AddBox("winsecrteroom", {.left = {"yes", restart_secret_room}, .right = {"no", leave_secret_room}});
  AddBox("continuesecret",
         {.left = {"continue", [] { common::StartChapter("secret"); }}, .right = {"restart", restart_secret_room}});
  overlay::OnView(tell_news);
  return {.Open = [](const std::string& key, scene::Point) { open(key); },
          .ButtonMouseDown = [](const std::string& side, const std::string&) { press(side); },
          .Close = close};
}

}  // namespace dialog
