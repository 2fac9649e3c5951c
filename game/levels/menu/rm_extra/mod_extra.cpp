// The extras: pictures, music, the bonus chapter, scenes and puzzles to play again, and the ways to all that has been
// collected. One of five sections is on view.
#include <algorithm>
#include <map>

#include "levels/common/cmn.h"
#include "levels/levelscr/mod_levelscr.h"
#include "levels/menu/mod_menu.h"
#include "platform/device.h"
#include "shared/analytics.h"
#include "shared/dialogs/dialogs.h"
#include "shared/interface/widget.h"
#include "shared/motion.h"
#include "shared/per_level.h"

namespace {

constexpr double HIDE_TIME = 0.2, SHOW_TIME = 0.4;
constexpr int TRACKS = 4;
// These names are also parts of object names, text names and picture paths, and a section that
// begins with "replay" ends in the kind that Screens expects. Renaming one means renaming all of
// these.
constexpr const char* SECTIONS[] = {"wallpapers", "music", "bonus_chapter", "replayho", "replaymg"};
const std::string LAYERS = "assets/levels/menu/rm_extra/layers/";

struct State {
  std::string current_screen = SECTIONS[0];
  // Numbers start at 1. The bonus chapter has none, as there is nothing to page through.
  std::map<std::string, int> current_number = {{"wallpapers", 1}, {"music", 1}, {"replayho", 1}, {"replaymg", 1}};
  int is_playing = 0;  // the track that was chosen from the list; 0: none
};
PerLevel<State> state;

bool is_won(const char* story) { return game_data.progress[story].common.gamewin; }
// The record of the "scr" chapter keeps which replay was last on view, so that pre_open can return
// to it.
Transitions& transitions() { return game_data.progress["scr"].common.transitions; }

std::string replay_kind(const std::string& section) { return section.starts_with("replay") ? section.substr(6) : ""; }
// Meant for the two replay sections only. The number must lie between 1 and count, as the list is
// indexed without a check; turn_page and pre_open see to that.
std::string scene_of(const std::string& section) {
  return levelscr::Screens(replay_kind(section))[state->current_number[section] - 1];
}
int count(const std::string& section) {
  return section == "wallpapers" ? 5
         : section == "music"    ? TRACKS
                                 : int(levelscr::Screens(replay_kind(section)).size());
}

// ---- What a section consists of

std::string part_of(const std::string& section) {  // what fades as it comes and goes
  return section == "music"             ? "obj_extra_music_list"
         : replay_kind(section).empty() ? "spr_extra_picture"
                                        : "obj_extra_" + section + "_list";
}

void show(const std::string& object, bool on) { scene::set(object, {.visible = on, .active = on, .input = on}); }

// The bonus chapter returns early with a text in place of a number. For music only the number
// changes, since the list of tracks stays the same.
void show_item(const std::string& section) {
  if (section == "bonus_chapter") {
    scene::set("spr_extra_picture", {.picture = LAYERS + "extra_gameplay"});
    return scene::set("txt_extra_play", {.text = "str_extra_play"});
  }
  const std::string number = std::to_string(state->current_number[section]);
  scene::set("txt_extra_play", {.raw = number + "/" + std::to_string(count(section))});
  if (section == "wallpapers")
    scene::set("spr_extra_picture", {.picture = LAYERS + section + "/mini/" + number});
  else if (section != "music")
    scene::set("spr_extra_" + section + "_miniback", {.picture = LAYERS + "replay/minibacks/" + scene_of(section)});
}

// Switches everything over at once, without a fade, so pre_open can use it directly while
// show_section wraps it in fades.
void fill(const std::string& section) {
  const bool pages = section != "bonus_chapter";
  state->current_screen = section;
  transitions().current = replay_kind(section);
  scene::set("txt_extra_title", {.text = "str_extra_" + section});
  for (const char* arrow : {"btn_extra_change_lft", "btn_extra_change_rgt"}) show(arrow, pages);
  show("btn_extra_play", !pages);
  show("btn_extra_set", section == "wallpapers");
  // All parts are hidden first and the right one is shown after the loop. Wallpapers and bonus
  // chapter share one picture, so hiding the others after showing it could put it out again.
  for (const char* s : SECTIONS) {
    scene::set(part_of(s), {.opacity = 0, .visible = false, .input = false});
    if (!replay_kind(s).empty()) show(std::string("btn_extra_") + s + "_button", s == section);
  }
  scene::set(part_of(section), {.opacity = 1, .visible = true, .input = true});
  show_item(section);
}

// The old part is looked up before fill changes current_screen. The input stays locked through
// both fades.
void show_section(const std::string& section) {
  if (section == state->current_screen) return;
  common_impl::Lock(true);
  motion::Fade(part_of(state->current_screen), 0, HIDE_TIME, [=] {
    fill(section);
    // fill leaves the part fully visible, so it is set back to 0 for the fade to begin from.
    scene::set(part_of(section), {.opacity = 0});
    motion::Fade(part_of(section), 1, SHOW_TIME, [] { common_impl::Lock(false); });
  });
}

// ---- Music

std::string track(int number) { return "rm_extra_track/soundtrack_" + std::to_string(number); }

// Two pictures lie on each track's button, and exactly one of them is to be seen.
void mark_track(int number, bool on) {
  const std::string mark = "spr_extra_music_" + std::to_string(number);
  scene::set(mark, {.opacity = double(!on)});
  scene::set(mark + "_play", {.opacity = double(on)});
}

// Does nothing unless a track was chosen from the list, so it can be called freely. The number is
// cleared only after StopAudio, which still needs it to name the track.
void stop_track() {
  if (state->is_playing == 0) return;
  common_impl::StopAudio("mus", track(state->is_playing), 0.2);
  mark_track(std::exchange(state->is_playing, 0), false);
}

void press_track(int number) {  // the one that plays stops
  // Must be read before stop_track, which sets is_playing to 0.
  const bool plays = state->is_playing == number;
  stop_track();
  // The number moves to the pressed track even if that press only stops it.
  state->current_number["music"] = number;
  show_item("music");
  if (plays) return;
  common_impl::StopAllMus();  // it starts anew, also when it is the one in the background
  common_impl::PlayAudio("mus", track(number), {.loop = true});
  mark_track(state->is_playing = number, true);
}

// ---- Buttons below the picture

void turn_page(int way) {
  const std::string section = state->current_screen;
  // Wraps round at both ends: with five wallpapers, one step back from the first gives (0 - 1 + 5)
  // % 5 + 1 = 5.
  const int pages = count(section), next = (state->current_number[section] - 1 + way + pages) % pages + 1;
  common_impl::PlayAudio("sfx", "aud_menu_click");
  // For music, turning the page plays the neighbouring track. A playing track is the one whose
  // number is shown, so the next one is never the one that plays, and the arrow never just stops
  // the music.
  if (section == "music") return press_track(next);
  const std::string picture = section == "wallpapers" ? "spr_extra_picture" : "spr_extra_" + section + "_miniback";
  common_impl::Lock(true);
  // The number and picture change while nothing is visible, and the lock keeps a second press from
  // turning the page in the meantime.
  motion::Fade(picture, 0, HIDE_TIME, [=] {
    state->current_number[section] = next;
    show_item(section);
    motion::Fade(picture, 1, HIDE_TIME, [] { common_impl::Lock(false); });
  });
}

void ask_for_wallpaper() {
  common_impl::PlayAudio("sfx", "aud_click_menu");
  common::DialogWindowShow("common", "setwallpaper");
}

void copy_wallpaper() {
  // The number is read as the player agrees, and it is still that of the wallpaper on view.
  const std::string number = std::to_string(state->current_number["wallpapers"]);
  menu::TellOfPicture(device::copy_to_documents(LAYERS + "wallpapers/" + number + "_wallpapers"));
}

// ---- What can be played

void tell(const char* box) { common::DialogWindowShow("common", box); }

// There are three outcomes: a notice while the story has not been won, a question when the bonus
// chapter has been won and is not under way, and otherwise the start. An unfinished bonus chapter
// thus goes on without a question.
void play_bonus() {
  const CommonRecord& bonus = game_data.progress["ext"].common;
  common_impl::PlayAudio("sfx", "aud_click_menu");
  if (!is_won("std")) return tell("unlockextra");
  // Counts as a beginning whenever the chapter is not under way, even if the question below
  // follows.
  if (!bonus.gamestart) device::analytics(analytics::BONUS_BEGUN, {"bg", ""});
  if (bonus.gamewin && !bonus.gamestart) return dialog::AskToRestart("finishext", "ext");
  common::StartChapter("ext");
}

// The number is stored under its kind, so that pre_open finds the same scene again on the way
// back. The record is moved to the scene before the chapter "scr" starts.
void replay(const std::string& section) {
  if (!is_won("ext")) return tell("unlock_mg_and_ho");
  const std::string kind = replay_kind(section), scene = scene_of(section);
  (kind == "ho" ? transitions().ho : transitions().mg) = state->current_number[section];
  game_data.progress["scr"].common.move_to(scene);
  device::analytics(analytics::REPLAY_BEGUN, {kind, scene});
  common::StartChapter("scr");
}

// A secret room under way leads to a box in place of a start. One that has been won is reset, and
// its win taken back, before it begins anew.
void play_secret_room() {
  if (!is_won("ext")) return tell("unlocksecret");
  const CommonRecord& secret = game_data.progress["secret"].common;
  if (secret.gamestart) return tell("continuesecret");
  if (secret.gamewin) {
    common::ResetSecretroom();
    game_data.progress["secret"].common.gamewin = false;
  }
  common::StartChapter("secret");
}

void go_on_expedition() { is_won("ext") ? common::GotoRoom("rm_expedition") : tell("unlockexpedition"); }

void go_to_menu() {
  common::GotoRoom("rm_menu");
  // With this cleared, the next pre_open falls back on current_screen and leaves the section's
  // number as it is.
  transitions().current.clear();
}

// ---- The room

void bind_heard(const std::string& name, std::function<void()> press) {
  // From "music" this makes the button btn_extra_music and its focus picture
  // spr_extra_music_pointer.
  menu::BindButton("btn_extra_" + name, std::move(press), "spr_extra_" + name + "_pointer");
}
void bind_silent(const std::string& name, std::function<void()> press) {
  interface::BindButton("btn_extra_" + name, std::move(press));
}

void init() {
  // The section is a string of its own in each round, and the handler keeps a copy of it.
  for (const std::string section : SECTIONS) bind_heard(section, [=] { show_section(section); });
  bind_heard("achievements", [] { common::GotoRoom("rm_achievements"); });
  bind_heard("collectibles", [] { common::GotoRoom("rm_collectibles"); });
  bind_heard("collectibles_2", [] { common::GotoRoom("rm_collectibles2"); });
  bind_heard("secretroom", play_secret_room);
  bind_heard("expedition", go_on_expedition);
  bind_silent("mainmenu", go_to_menu);
  bind_silent("change_lft", [] { turn_page(-1); });
  bind_silent("change_rgt", [] { turn_page(1); });
  bind_silent("play", play_bonus);
  bind_silent("set", ask_for_wallpaper);
  // Either of two buttons starts the same replay: one ends in _play, the other in _button.
  for (const std::string section : {"replayho", "replaymg"}) {
    bind_silent(section + "_play", [=] { replay(section); });
    bind_silent(section + "_button", [=] { replay(section); });
  }
  for (int k = 1; k <= TRACKS; ++k) menu::BindButton("btn_extra_music_" + std::to_string(k), [=] { press_track(k); });
  dialog::AddBox("setwallpaper", {.left = {"ok", copy_wallpaper}, .right = {"no"}});
  common_impl::AnimateAmbientLight("spr_extra_light");
}

// Decides what is on view first: the replay that the player comes back from, or else the section
// in the state.
void pre_open() {
  // An empty enter_from means that the game has just started, so no replay is to be returned to.
  if (menu::enter_from.empty()) transitions() = {};
  // A kind without any scenes is dropped, for scene_of would otherwise index an empty list.
  if (levelscr::Screens(transitions().current).empty()) transitions().current.clear();
  for (const char* kind : {"ho", "mg"})
    scene::set(std::string("spr_extra_replay") + kind + "_frame_lock", {.visible = !is_won("ext")});
  // This music is not entered in is_playing. No track is marked for it, and stop_track does not
  // touch it.
  common_impl::PlayAudio("mus", track(common_impl::Another(0, TRACKS)), {.loop = true});
  for (int k = 1; k <= TRACKS; ++k) mark_track(k, false);
  const std::string kind = transitions().current;  // what was played again is on view
  // The stored number is forced into the list as it is now: 0 becomes 1, and one past the end
  // becomes the last.
  if (const std::string section = "replay" + kind; !kind.empty())
    state->current_number[section] = std::clamp(kind == "ho" ? transitions().ho : transitions().mg, 1, count(section));
  fill(kind.empty() ? state->current_screen : "replay" + kind);
}

void open() { common_impl::EnvPlay({"rm_extra_track/aud_extra_env"}, 0.5); }

}  // namespace

Module rm_extra() {
  // On closing, only a track chosen from the list is stopped, and its mark is cleared with it.
  return {"rm_extra", {{"Init", init}, {"PreOpen", pre_open}, {"Open", open}, {"Close", stop_track}}};
}
