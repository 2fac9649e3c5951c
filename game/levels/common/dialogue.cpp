/*
 * Runs one conversation at a time, from fading in the stage to the event at its end.
 * DialogCharacterStart fills the state, and each press comes to DialogCharacterContinueClick,
 * which says the next line, brings up questions or closes. A question's answer is said without
 * moving on, so the questions return until none is left. Closing fades the stage out, and only
 * then does finish clear the state and tell the others. Timers and animations call back into the
 * same state, so its flags decide what a press may do.
 */
#include "levels/common/dialogue.h"

#include <algorithm>
#include <map>

#include "levels/common/cmn.h"
#include "platform/texts.h"
#include "shared/interface/int_blackbartext.h"
#include "shared/interface/int_dialog_character.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_room.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace common_impl {

namespace {

constexpr char VOICES[] = "aud_voices_mus_env";  // a murmur, over the sounds of the place
constexpr char QUESTIONS_TIMER[] = "tmr_int_dialog_character_choise";
constexpr double FADE = 0.3, VOICES_FADE = 2.5, SILENT_LIGHT = 0.4;

// One conversation from start to finish. A name that isn't empty keeps others from starting, even
// while this one fades out.
struct State {
  Dialogue dialogue;
  std::string name;  // lobby_jessica_1; "": nobody talks
  int line = 0;
  // COMING while the timer runs, OPEN once the choices are called up. Only NONE lets a press go on
  // to the next line.
  enum { NONE, COMING, OPEN } questions = NONE;  // on view
  // Set from close until finish, so that presses during the fade have no effect.
  bool closing = false;
  std::string lips = "";  // the video of the last line
};
PerLevel<State> state;

void offer_questions();

void tell_click() {
  // Calls a copy, since the handler may end or replace the dialogue that holds the original.
  if (const auto click = state->dialogue.on_click) click();
}

void before_going_on() {  // while there are questions a press doesn't go on; one of them does
  if (state->questions == State::NONE) tell_click();
}

std::string video(const std::string& line) {
  const std::string& own = state->dialogue.videos;
  return "vid_" + (own.empty() ? state->name : own) + "_" + line + "_voc";
}

// Each figure is seen as in its next line. Only the one who speaks moves.
void move_figures(const std::string& spoken) {
  std::map<std::string, std::string> seen;  // the video of each figure
  for (int n = state->dialogue.lines; n > 0; --n) {
    const std::string next = video(std::to_string(n));
    if (!scene::exists(next)) continue;
    if (std::string& shown = seen[scene::parent(next)]; shown.empty() || n >= state->line) shown = next;
  }
  const bool speaks = scene::exists(spoken);
  // An answer isn't a numbered line, so the loop above doesn't find its video. It takes the place
  // of the one chosen for the same figure.
  if (speaks) seen[scene::parent(spoken)] = spoken;
  for (const auto& [figure, shown] : seen) {
    for (const auto& other : scene::children(figure)) {
      if (common::GetObjectPrefix(other) != "vid") continue;
      scene::stop(other);
      scene::set(other, {.opacity = double(other == shown)});
    }
  }
  state->lips = spoken;
  if (speaks) scene::play(spoken);
}

// One who has no videos stands there as a picture that is named after him. "": he isn't seen.
std::string figure_of(const std::string& line, const std::string& speaker) {
  for (const std::string& figure : {video(line), "spr_" + state->name + "_" + speaker})
    if (scene::exists(figure)) return figure;
  return "";
}

// `line` is 3, or answer_2.
void say(const std::string& line) {
  const auto& icons = state->dialogue.icons;
  // Speakers are listed from 0 and lines from 1. An answer has no entry of its own and takes the
  // speaker of the line that led to the questions; a line beyond the list has none.
  const size_t i = size_t(state->line) - 1;
  const std::string speaker = i < icons.size() ? icons[i] : "";
  // An answer leaves state->line where it was, so this holds again after each answer as long as
  // questions are left.
  const bool asked = state->line == state->dialogue.questions_at && !state->dialogue.questions.empty();
  StopAllVoc();
  PlayAudio("voc", game_data.current().common.chapter + "/voc/aud_" + state->name + "_" + line + "_voc");
  move_figures(video(line));
  interface::DialogCharacterShow(
      state->dialogue.name,
      {"str_" + state->name + "_" + line, speaker, asked, figure_of(line, speaker), state->dialogue.portraits},
      {!state->dialogue.no_skip, before_going_on, state->dialogue.on_skip});
  state->questions = asked ? State::COMING : State::NONE;
  // The choices take CHOICES_TIME to appear, so they start that much earlier to stand there in
  // time. A questions_time shorter than that starts them without delay.
  const double wait = std::max(0.0, state->dialogue.questions_time - int_dialog_character_impl::CHOICES_TIME);
  if (asked) motion::After(QUESTIONS_TIMER, wait, offer_questions);
}

// `i` is the place among the questions still left, not the number. With 1 and 3 left, the second
// choice gives 3 and thus answer_3. The number is copied before erase takes its entry away.
void ask(size_t i) {
  auto& questions = state->dialogue.questions;
  const int number = questions[i].number;
  questions.erase(questions.begin() + long(i));
  StopAllVoc();
  PlayAudio("sfx", "aud_clk_dialog");
  Lock(true);
  int_dialog_character_impl::ChoicesHideAnim([=] {
    Lock(false);
    // before_going_on kept silent while the questions were open, so on_click is told here, before
    // the answer replaces the line.
    tell_click();
    say("answer_" + std::to_string(number));
    if (const auto tell = state->dialogue.on_question) tell(number);
  });
}

void offer_questions() {
  std::vector<int_dialog_character::Choice> choices;
  for (const auto& [number, icon] : state->dialogue.questions)
    choices.push_back({"str_" + state->name + "_question_" + std::to_string(number), icon});
  // A press can get here before the timer does. Without this stop the timer would offer the same
  // questions a second time.
  scene::set(QUESTIONS_TIMER, {.playing = false});
  state->questions = State::OPEN;
  Lock(true);
  int_dialog_character_impl::ChoicesShowAnim(choices, ask, [] { Lock(false); });
}

void fade_away(double opacity) {
  for (const auto& object : state->dialogue.away) motion::Fade(object, opacity, FADE);
}

// The end may start another dialogue.
void finish() {
  // The state is emptied before anyone is told, or DialogCharacterStart would refuse a dialogue
  // begun by a handler. What is still needed lives on in `told`. The view, the music and the lock
  // are put back first for the same reason: a new dialogue sets them its own way.
  const State told = std::exchange(*state, {});
  const std::string element = "dlg_" + told.name;
  InterfaceSetVisible(true);
  PlayMusEnv();
  StopAudio("env", VOICES, VOICES_FADE);
  scene::detach(element);
  Lock(false);
  SetEventDone(element);
  cmn::CallEventHandler(element + "_end");
  if (told.dialogue.end) told.dialogue.end();
}

bool is_talking() { return !state->name.empty() && !state->closing; }

// Ends the talk, after the last line or when skipped. The state has to outlast the fade, as finish
// takes the name and the handlers from it.
void close() {
  state->closing = true;
  int_dialog_character_impl::SpeakerHideAnim();
  StopAllVoc();
  scene::stop(state->lips);
  // Questions still on their way must not turn up over the closing stage.
  scene::set(QUESTIONS_TIMER, {.playing = false});
  if (state->questions == State::OPEN) int_dialog_character_impl::ChoicesHideAnim({});
  interface::DialogCharacterHide();
  Lock(true);
  fade_away(1);
  motion::Fade(int_dialog_character::STAGE, 0, FADE, finish);
}

}  // namespace

void DialogCharacterStart(const Dialogue& dialogue) {
  if (!state->name.empty() || !interface::Has("int_dialog_character")) return;
  state = {dialogue, common::GetObjectName(room::GetCurrent()) + "_" + dialogue.name};
  const std::string figures = "dlg_" + state->name;
  int_blackbartext::Hide();  // remark and goal would lie over what is said
  interface::DialogTaskHide();
  InterfaceSetVisible(false);
  // Presses are locked out until the stage has faded in; the end of that fade unlocks them.
  Lock(true);
  StopMusEnv();
  PlayAudio("env", VOICES, {.loop = true, .fade = VOICES_FADE});
  scene::attach(figures, int_dialog_character::STAGE);
  scene::set(figures, {.opacity = 1, .visible = true, .active = true});
  scene::set(int_dialog_character::STAGE, {.opacity = 0});
  motion::Fade(int_dialog_character::STAGE, 1, FADE, [] { Lock(false); });
  fade_away(0);
  if (!dialogue.speaker.empty()) int_dialog_character_impl::SpeakerShowAnim(dialogue.speaker);
  // Takes the line from 0 to 1 and says it. The name has to be set by now, or is_talking would
  // refuse. A dialogue with 0 lines closes here at once.
  DialogCharacterContinueClick();
}

void DialogCharacterContinueClick() {
  if (!is_talking()) return;
  // An impatient press brings the questions up now; it doesn't pass over them.
  if (state->questions == State::COMING) return offer_questions();
  if (state->questions == State::OPEN) return;  // one of them has to be asked
  if (++state->line > state->dialogue.lines) return close();
  say(std::to_string(state->line));
  // Comes after say, so the line is already on view when the handler runs. The handler is copied
  // because it may end the dialogue.
  if (const auto tell = state->dialogue.on_line) tell(state->line);
}

void DialogCharacterSkipClick() {
  if (is_talking()) close();
}

void DialogCharacterChangeCharacters(const std::string& dialogue, const std::string& current, const std::string& next) {
  const std::string figure = "obj_" + common::GetObjectName(room::GetCurrent()) + "_" + dialogue + "_";
  if (!current.empty()) {
    scene::set(figure + current, {.depth = 1});
    motion::To(figure + current, scene::Channel::SCALE, 1, FADE);
  }
  // Shades all figures under the same parent, the next one included, so its own tint has to be set
  // afterwards.
  for (const auto& other : scene::children(scene::parent(figure + next)))
    scene::set(other, {.tint = scene::Colour{SILENT_LIGHT, SILENT_LIGHT, SILENT_LIGHT}});
  scene::set(figure + next, {.depth = 10, .tint = scene::Colour{}});
  motion::To(figure + next, scene::Channel::SCALE, 1.05, FADE);
}

// Counts up to the first gap: with texts 1, 2 and 4 the result is 2.
int DialogLines(const std::string& dialogue) {
  int lines = 0;
  while (texts::has("str_" + dialogue + "_" + std::to_string(lines + 1))) ++lines;
  return lines;
}

std::string GetCurrentDialogue() { return state->name.empty() ? "" : "dlg_" + state->name; }

void StopDialogTimer(const std::string& timer) { scene::set(timer, {.active = false}); }
void PlayDialogTimer(const std::string& timer) { scene::set(timer, {.active = true}); }

}  // namespace common_impl
