#pragma once  // The runtime: starts and levels, screens and close-ups, the story's events, profiles and dialog windows.
#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "platform/scene.h"
#include "shared/modules.h"
#include "shared/save.h"

namespace common {

// ---- Starts. Each one builds everything anew but the save table and the chapter that `game` holds.

void Start(const std::string& level, const std::string& parameter);
void AddChapter(const std::string& level, void (*start)(const std::string& parameter));
bool IsChapter(const std::string& level);  // that this build has

struct StartPoint {
  const char *level, *progress_type;  // the first one of a type is where it begins
  const char* end = "";               // the element of its last scene
};
inline constexpr StartPoint START_POINTS[] = {{"menu", ""},
                                              {"level1", "std", "see_outro_1"},
                                              {"level2", "std", "see_outro_2"},
                                              {"level3", "std", "see_outro_3"},
                                              {"levelext", "ext", "see_outro_4"},
                                              {"levelscr", "scr"},
                                              {"levelexp", "exp"},
                                              {"secretroom", "secret"}};
bool IsOver(const StartPoint&);
// Where a saved game goes on: the chapter that it names, or its first when that is none of its own; from one that is
// over, the next.
std::string SavedChapter(const std::string& progress_type);

// ---- Names: <kind>_<name>; "" without an underscore

std::string GetObjectPrefix(const std::string& name);
std::string GetObjectName(const std::string& name);

enum LogLevel { LOG_UNKNOWN = 1, LOG_INFO, LOG_MESSAGE, LOG_WARNING, LOG_ERROR };
void LogTrace(LogLevel, const std::string& text);  // in developer builds, inside the editor

// ---- Events. What subscribes for a screen waits in the queue until that screen is on view.

inline constexpr char INSTANT[] = "instant";
void AddSubscriber(const std::string& event, scene::Handler, const std::string& room = INSTANT);
void AddSubscribersToQueue(const std::string& event);
void CallRoomEventHandlers(const std::string& room);
void CallEventHandler(const std::string& event, const std::string& room = "");  // "": the screen on view
const std::vector<std::string>& GetEvents();  // with subscribers, in the order of their first one
std::vector<scene::Handler> GetSubscribers(const std::string& event, const std::string& room);

// ---- Screens

void GotoRoom(const std::string& room, bool record = true);  // unrecorded: the place of the story stays
std::string GetCurrentRoom();                                // as last recorded; "" in the menu
bool IsComingBack();                                         // from the credits or a collection, on the way in
void GotoStartRoom(const std::string& otherwise);            // the saved one, if the game can go on from there
bool IsStoryOver();                                          // the last scene of the one that is played has been seen
bool IsScreen(const std::string& name);                      // of the running chapter or the menu

// ---- Close-ups, one over another

struct Zoom {
  std::optional<scene::Point> from, to;  // else from the pointer, to the middle
  std::optional<scene::Point> button;    // where the close button stands
};
void GotoSubRoom(const std::string& zz, const std::string& frame = "over_frame", const Zoom& = {});
void CloseSubRoom();  // by itself
void LeaveSubRoom();  // as the player wants it
void CloseSubRoomAll();
std::string GetCurrentSubRoom();
bool IsInSubRoom();
std::vector<std::string> GetListSubRoom();  // from the bottom
bool DroppedOn(const std::string& dragged, const std::string& target);

// ---- Levels

struct Screen {
  const char* name;  // rm_lobby
  Module (*module)();
};
struct LevelStart {
  std::string level, progress_type, start_room, parameter;
  std::vector<Screen> menu_screens = {};
};
void InitScreens(const std::string& level, const std::vector<Screen>&);
void InitInventory(const std::string& level,
                   Module (*module)());  // <level>_inv: items and what can be done inside them
void LevelLoad(const LevelStart&);
void LevelSwitch(const std::string& level, const std::string& parameter = "");
void MenuLoad(const std::string& parameter, const std::vector<Screen>&);
void ProjectSet();                                    // ends its start; the first tells the log which game it is
void StartChapter(const std::string& progress_type);  // out of the menu, to where its story goes on

struct CheaterKey {
  std::string level, prg_elem = "", startroom = "";
  bool on_press = true;  // else only a start with its number as the parameter leads there
};
void SetCheaterKeyF(int number, const CheaterKey&);
// What loads the developers' panel as the module `cheater`. A developer build calls it at the end of each level's load.
void SetCheater(void (*load)());

// ---- Profiles

inline constexpr const char* PROGRESS_TYPES[] = {"std", "ext", "scr", "exp", "secret"};
bool IsProgressType(const std::string&);
CommonRecord FreshCommonRecord(const std::string& type);
void ProfileInit();
void ProfileSet(const std::string& profile, bool check = true);
bool ProfileCheck();  // false: a window asks the player to put it right
std::string ProfileNameTrim(const std::string& name);
void ProgressReset(const std::string& type, bool won = false);
void ResetSecretroom();  // from its beginning; saves
bool SaveProfiles();     // the table in memory, to the disk; the store warns when that fails
bool KeepProgress();     // the same, but not in place of a damaged one: the player hasn't been told yet
bool LoadProfile();      // the current profile's table, into memory

// ---- Modes

inline constexpr char GAME_MODE[] = "Event_GameMode";  // sent to the widgets after a change
void UpdateGameMode();
void UpdatePerformanceMode();

// ---- Dialog windows. Each is a record of operations under its name.

struct Dialog {
  std::function<void(const std::string& parameter, scene::Point start)> Open;
  std::function<void(const std::string& button, const std::string& parameter)> ButtonMouseDown;
  std::function<void()> Close = {};  // by the back key; without it the window just hides
};
void AddDialog(const std::string& name, Dialog);
const Dialog* FindDialog(const std::string& name);
void DialogWindowShow(const std::string& dialog, const std::string& parameter = "", bool from_pointer = false);
void DialogWindowHide(const std::string& dialog);
void DialogButtonDown(const std::string& dialog, const std::string& button, const std::string& parameter = "");

// The checks at the first opening of the main menu after the application's start. Each may open a window, whose closing
// goes on with the next one. `then` follows the last, or comes at once at any later opening.
void StartChecks(std::function<void()> then);
void SoundDeviceCheck();
bool IsEnabledShowWindow();  // whether a display mode that failed may open a window
void EnableShowWindow(bool);

// ---- The main menu's buttons

void MenuPlay();
void MenuOptions();
void MenuQuit();
void MenuCredits();
void MenuExtra();
void MenuProfile();
void MenuSneakPeak();

bool SubscribeEvents();  // at the first start; false at all others
void ApplicationClose();

// ---- No chapter uses these

// All that can be read of an object, ready to be set on another one. Nothing where there is none.
std::optional<scene::Change> GetObjParamsForSet(const std::string& object);

// For scene data: a long sound that goes with a video. `path` is that of its file, without the extension.
void PlaySoundTrack(const std::string& path, bool loop = false, double fade = 0);

std::string GetPrevRoom();
void MenuAchievements();

}  // namespace common
