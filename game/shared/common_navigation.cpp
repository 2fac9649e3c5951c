// Moving between screens, and in and out of close-ups.
#include <algorithm>

#include "platform/device.h"
#include "platform/input.h"
#include "shared/analytics.h"
#include "shared/chapter.h"
#include "shared/common_state.h"
#include "shared/interface/mod_interface.h"
#include "shared/mod_room.h"
#include "shared/mod_subroom.h"
#include "shared/this_game.h"

namespace common {

namespace {

// The first element of the chapter that isn't done.
std::string story_step() {
  const auto& elements = game_data.current().elements;
  for (const auto& name : game::chapter.progress_names)
    if (const auto record = elements.find(name); record != elements.end() && !record->second.done) return name;
  return "in_menu";
}

bool is_done(const std::string& element) {
  const ElementRecord* record = common_impl::FindRecord(element);
  return record && record->done;
}

// A scene leads back with its win, a puzzle with the last of its elements. After that there is no way out.
bool is_over(const std::string& screen) {
  const std::string kind = GetObjectPrefix(screen), win = "win_" + GetObjectName(screen);
  if (kind != "mg") return kind == "ho" && is_done(win);
  const auto& rows = game::chapter.progress_names;
  const auto is_left = [&](const std::string& element) { return modules::Has(screen, element) && !is_done(element); };
  return modules::Has(screen, win) && is_done(win) &&
         std::none_of(std::find(rows.begin(), rows.end(), win), rows.end(), is_left);
}

// A save may name anything. The rooms that the menu lends are no part of the story.
bool can_start_in(const std::string& screen) {
  if (screen == "rm_credits") return IsStoryOver();
  return game::chapter.plays_in(screen) && !is_over(screen);
}

// A chapter that opens with a puzzle goes on in its first location once that is won.
std::string first_place(const std::string& opening) {
  if (can_start_in(opening)) return opening;
  for (const auto& element : game::chapter.progress_names)
    if (const std::string room = "rm_" + GetObjectName(element); element.starts_with("opn_") && can_start_in(room))
      return room;
  return opening;
}

}  // namespace

void GotoRoom(const std::string& room, bool record) {
  if (!IsScreen(room)) return device::warn("no screen " + room);
  if (room::IsSwitching()) return room::AfterSwitch([=] { GotoRoom(room, record); });
  CloseSubRoomAll();
  const std::string from = room::GetCurrent();
  state->is_coming_back = record && !from.empty() && !game::chapter.plays_in(from);
  if (!cmn::is_inmenunow && record) {
    state->previous_room = from;
    state->current_room = room;
    game_data.current().common.move_to(room);
    CallRoomEventHandlers(room);
  }
  interface::CheaterUpdateRoom(room);
  port::RoomChanges(room);
  common_impl::GotoRoom();
  room::Switch(room);
  device::analytics(analytics::SCREEN_CHANGED, {from, room, "location:" + from + " step:" + story_step()});
}

std::string GetCurrentRoom() { return state->current_room; }
bool IsComingBack() { return room::IsSwitching() && state->is_coming_back; }
std::string GetPrevRoom() { return state->previous_room; }
bool IsScreen(const std::string& name) { return state->screens.contains(name); }

bool IsStoryOver() {
  const StartPoint* last = nullptr;
  for (const StartPoint& point : START_POINTS)
    if (game_data.currentprogress == point.progress_type) last = &point;
  return last && IsOver(*last);
}

void GotoStartRoom(const std::string& otherwise) {
  const CommonRecord& saved = game_data.current().common;
  std::string room = saved.currentroom;
  // Meanwhile another chapter has been played: this one goes on where it was left.
  if (!room.empty() && !game::chapter.plays_in(room) && !can_start_in(room))
    for (const std::string& place : saved.entered)
      if (can_start_in(place)) room = place;
  // From a place that the story hasn't led to yet there may be no way back to it.
  const bool reached = saved.entered.empty() || std::count(saved.entered.begin(), saved.entered.end(), room);
  GotoRoom(reached && can_start_in(room) ? room : first_place(otherwise));
}

void GotoSubRoom(const std::string& zz, const std::string& frame, const Zoom& zoom) {
  const std::vector<std::string> open = GetListSubRoom();
  if (std::count(open.begin(), open.end(), zz)) return;
  Zoom whole = zoom;
  if (!whole.from) whole.from = input::pointer();
  if (!whole.to) whole.to = scene::Point{512, 360};
  interface::CheaterUpdateSubroom(zz);
  port::SubRoomOpens();
  CallRoomEventHandlers(zz);
  common_impl::GotoSubRoom(zz);
  subroom::Open(zz, frame, whole);
}

void CloseSubRoom() {
  port::SubRoomCloses();
  subroom::Close(true);
}

void LeaveSubRoom() {
  if (subroom::IsAnim() || subroom::Lingers()) return;  // the press was meant for the one that is closing
  if (common_impl::PutAwayNote()) return;
  port::SubRoomCloses();
  subroom::Close(false);
}

void CloseSubRoomAll() { subroom::CloseAll(); }

std::string GetCurrentSubRoom() { return IsInSubRoom() ? GetListSubRoom().back() : ""; }
bool IsInSubRoom() { return !GetListSubRoom().empty(); }
std::vector<std::string> GetListSubRoom() { return subroom::GetList(); }

bool DroppedOn(const std::string& dragged, const std::string& target) {
  return scene::dropped_on(dragged, target, IsInSubRoom() ? GetCurrentSubRoom() : room::GetCurrent());
}

}  // namespace common
