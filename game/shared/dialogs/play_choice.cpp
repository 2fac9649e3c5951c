// The stories that can be played: on from where each was left, or again from its beginning.
#include "platform/device.h"
#include "shared/analytics.h"
#include "shared/dialogs/dialogs.h"
#include "shared/interface/widget.h"
#include "shared/this_game.h"

namespace dialog {

namespace {

const CommonRecord& record(const std::string& story) { return game_data.progress[story].common; }

// A small picture of the place where the story was left.
std::string miniback(const std::string& story) {
  const CommonRecord& saved = record(story);
  // The place is shown only if the story is under way, a room was saved, and the saved chapter is
  // still the one that SavedChapter gives. Otherwise the story's fixed picture is used.
  if (!saved.gamestart || saved.currentroom.empty() || saved.chapter != common::SavedChapter(story))
    return "assets/levels/common/playchoice/playchoice_" + story + "_miniback";
  const auto& elements = game_data.progress[story].elements;
  const auto opened = elements.find("opn_" + common::GetObjectName(saved.currentroom));
  // A room's "opn_" element may name a picture of its own; if there is no such element, or its
  // name is empty, "miniback" is used. For rm_hall without one the path ends in rm_hall/miniback.
  const std::string own = opened == elements.end() ? "" : opened->second.miniback;
  return "assets/levels/" + saved.chapter + "/" + saved.currentroom + "/" + (own.empty() ? "miniback" : own) +
         (saved.currentroom == "rm_demo" ? "_ce" : "");
}

void open() {
  // The second story is offered once the first is won. The frame then doubles from 440 to 880, and
  // the panels stand at -220 and 220, the middles of its halves; alone, the first panel stands at
  // 0.
  const bool both = record("std").gamewin;
  interface::FrameGridSet("dialog_playchoice", both ? 880 : 440, 480, {85, 85, 85, 85});
  scene::set("spr_dialog_playchoice_std", {.x = both ? -220 : 0});
  scene::set("spr_dialog_playchoice_ext", {.x = both ? 220 : 0, .visible = both, .input = both});
  for (const std::string story : {"std", "ext"}) {
    const CommonRecord& saved = record(story);
    const std::string panel = "dialog_playchoice_" + story, text = "str_dialog_playchoice_";
    // A story that is won but not begun again also says "continue"; play then asks before starting
    // it over. Reset needs a story under way.
    const bool begun = saved.gamestart || saved.gamewin;
    scene::set("txt_" + panel + "_button_play", {.text = text + (begun ? "continue" : "play")});
    Enable("spr_" + panel + "_button_reset", saved.gamestart);
    scene::set("spr_" + panel + "_miniback", {.picture = miniback(story)});
  }
}

void close() { common::DialogWindowHide("playchoice"); }

void play(const std::string& story) {
  const CommonRecord& saved = record(story);
  // The key carries the story, "finishstd" or "finishext", so each has its own question. The
  // choice window stays open beneath it until there is an answer.
  if (saved.gamewin && !saved.gamestart) return AskToRestart("finish" + story, story);
  close();
  // A won story without a new start has returned above, so this counts only a second story that
  // was neither won nor under way.
  if (story == "ext" && !saved.gamestart) device::analytics(analytics::BONUS_BEGUN);
  if (port::InDevices()) device::analytics(analytics::STORY_PLAYED);
  common::StartChapter(story);
}

void press(const std::string& button, const std::string& story) {
  if (button == "play")
    play(story);
  else if (button == "reset")
    AskToRestart("reset", story);
  else
    close();
}

}  // namespace

// What was won once stays won.
void AskToRestart(const std::string& question, const std::string& story) {
  // The box is added before it is shown, since the message box finds it by key. It is added anew
  // each time because "reset" serves both stories, and the handler has to carry the one asked
  // about now.
  AddBox(question, Question([=] {
           // The win is read when "yes" is pressed and handed to the reset, which is saved before
           // the next window opens.
           common::ProgressReset(story, record(story).gamewin);
           common::SaveProfiles();
           common::DialogWindowShow("gamemode", story);
         }));
  common::DialogWindowShow("common", question);
}

common::Dialog PlayChoice() {
  return {.Open = [](const std::string&, scene::Point) { open(); }, .ButtonMouseDown = press, .Close = close};
}

}  // namespace dialog
