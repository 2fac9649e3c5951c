// The four rooms differ only in their scene files. The hunt's rules are in levels/common/secret_hunt.h.
#include "levels/secretroom/mod_secretroom.h"

#include "content/story.h"
#include "interface/int_morph_secret.h"
#include "interface/int_timer_secret.h"
#include "levels/common/cmn.h"
#include "levels/common/secret_hunt.h"
#include "levels/common/sparkles.h"
#include "levels/common/tutorial.h"
#include "platform/device.h"
#include "shared/analytics.h"
#include "shared/interface/widget.h"

namespace secretroom {

using common_impl::StartMorhpTask, secret::ROOMS, std::string;

namespace {

// The hunt starts in this room, and it is the only one whose opening begins the tutorial.
constexpr const char* LOBBY = ROOMS[0];

void sendLog() {
  // Cuts off the six letters of "object"; sizeof counts the closing zero as well, hence the - 1. A
  // task named "object2" would give "2". A name shorter than six characters makes substr throw.
  const string stage = game_data.secret.curren_task.substr(sizeof "object" - 1);
  device::analytics(analytics::SECRET_ROOM_REPORT,
                    {stage, int_morph_secret::GetCounter(), secret::Time(int_timer_secret::GetTime())});
}

// ---- The tutorial

string page(int number) { return "tutorial_page_" + std::to_string(number) + "_secret"; }

void tell_or_begin(int number) {
  // A page that isn't shown will never be answered, so the task starts right away instead.
  if (!common_impl::TutorialShow(page(number))) StartMorhpTask();
}

// Pages 1 to 4 are a chain: yes on 1 to 3 leads to the next, while no, or either answer on 4,
// starts the task. Pages 5 and 6 stand alone: 5 resumes the clock on yes and starts the task on
// no, and 6 changes the stage either way. The early returns must come first, or yes on 5 would
// start the task.
void answered(int number, bool yes) {
  if (number == 6) return common_impl::ChangeStage();
  if (number == 5 && yes) return common_impl::ResumeSecretClock();
  if (number == 1 && yes) int_morph_secret::Show();
  number < 4 && yes ? tell_or_begin(number + 1) : StartMorhpTask();
}

void TutorialSetParams() {
  // Pages 2 and 5 both point at the search panel. Their order in the array gives the numbers that
  // answered tests, so a page put in between shifts its cases.
  const interface::TutorialArrow at_panel = {{150, -30}, 0.9, "obj_int_morph_secret"};
  // clang-format off
  const common_impl::TutorialPage pages[] = {
      {{512, 200}, {}, true},                                   // the hunt
      {{650, 325}, {at_panel}},                                 // the search panel
      {{450, 450}, {{{150, 600}, 2.1}}},                        // the clock
      {{512, 384}, {{{350, 600}, 2.9}, {{650, 600}, -2.9}}},    // the medals
      {{650, 325}, {at_panel}},                                 // the grey icon
      {{512, 384}, {{{512, 600}, 3.14}}},                       // the stages
  };
  // clang-format on
  for (int number = 1; number <= int(std::size(pages)); ++number) {
    // A reference to the stored copy, so that the two handlers below are set there and not on the
    // constant array.
    common_impl::TutorialPage& one = common_impl::tutorial_pages[page(number)] = pages[number - 1];
    one.shown = int_timer_secret::PauseTimer;
    // The number is captured by value, since the loop has moved on when the player answers.
    one.answered = [number](bool yes) { answered(number, yes); };
  }
}

// ---- A room

void init(const string& room) {
  scene::set("obj_timer_start", {.press = int_timer_secret::StartTimer});
  for (const secret::Task& task : secret::TASKS) common_impl::SecretroomhAddObj(room, task.name, task.count);
  common_impl::KeepSparkles(room, &CustomMode::sparkle_ho);
}

void open(const string& room) {
  cmn::CallEventHandler(common_impl::GameModeEvent(room));
  // The other rooms go straight to the task, and so does the lobby when page 1 isn't shown.
  room == LOBBY ? tell_or_begin(1) : StartMorhpTask();
  sendLog();
}

// The room is a template argument, so the handlers need no capture to know which one they serve.
template <size_t N>
Module room_module() {
  return {ROOMS[N], {{"Init", [] { init(ROOMS[N]); }}, {"Open", [] { open(ROOMS[N]); }}}};
}

void Init() {
  // This replaces the whole chapter, so the progress names have to be added after it.
  game::chapter = {.room_names = {std::begin(ROOMS), std::end(ROOMS)}};
  std::vector<string>& elements = game::chapter.progress_names;
  for (const char* room : ROOMS) elements.push_back("opn_" + common::GetObjectName(room));
  for (const secret::Task& task : secret::TASKS) elements.push_back(secret::Stage(task.name));
  // Each element gets a list of its own with just itself in it, at the same index as in
  // progress_names.
  for (const string& element : elements) game::chapter.progress_names_room.push_back({element});
  modules::Load({"secretroom", {{"sendLog", sendLog}}});
  // The number in room_module must match that of ROOMS beside it, or a room would run with
  // another's name.
  common::InitScreens(
      "secretroom",
      {{ROOMS[0], room_module<0>}, {ROOMS[1], room_module<1>}, {ROOMS[2], room_module<2>}, {ROOMS[3], room_module<3>}});
}

}  // namespace

void Start(const string& parameter) {
  interface::WidgetsAdd(&interface::WidgetRow::secretroom);
  // Comes before LevelLoad, which names the lobby as its room: the chapter and the screens are set
  // up by then.
  Init();
  common::LevelLoad({"secretroom", "secret", LOBBY, parameter, menu::SharedScreens()});
  common_impl::DefaultMorphItemSecret();
  common_impl::MorphingSecretLoad();
  // The game may have been closed between the last two stages.
  if (game_data.secret.curren_task == secret::LAST_TASK) common_impl::StartLastStage();
  TutorialSetParams();
  int_timer_secret::SetTimer();
  game_data.secret.game = false;
}

}  // namespace secretroom
