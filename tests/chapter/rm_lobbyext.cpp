// The lobby as it once was: things to remark on, a letter with a photograph in it, lessons, and a door that a button
// opens. Behind that door a bell sends everybody out of the lobby for good.
//
// The use of the button and the door are written by hand: copy from tests/chapter/tavern/rm_taproom/ instead.
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "levels/common/touch/port.h"
#include "levels/common/tutorial.h"
#include "shared/interface/mod_interface.h"
#include "tests/chapter/chapter.h"

namespace test_house {

namespace {

constexpr char BUTTON[] = "spr_lobbyext_button", LOCK[] = "obj_lobbyext_use_button";
constexpr char DOOR[] = "grm_lobbyext_jamesandjessicasroomext";

bool use_button() {
  if (!cmn::ApplyObj(BUTTON, LOCK)) return false;
  finish("use_button");
  return true;
}

void open_door() {
  scene::remove(BUTTON);
  scene::set(DOOR, {.input = true});
  port::GrmEventLightOn(DOOR + std::string("_focus"));
}

void open_window(const char* button, const char* dialog) {
  common::AddDialog(dialog, {});
  scene::set(button, {.press = [dialog] { common::DialogWindowShow(dialog); }});
}

}  // namespace

Module rm_lobbyext() {
  Module m = {"rm_lobbyext"};
  m["Init"] = [] {
    open_window("spr_lobbyext_letter", "letter");
    open_window("btn_letter_photo", "photo");
    auto& pages = common_impl::tutorial_pages;
    pages["tutorial_page_1"] = {.at = {512, 300}, .noskip = true, .answered = [](bool yes) {
                                  if (yes) common_impl::TutorialShow("tutorial_page_book");
                                }};
    pages["tutorial_page_book"] = {.at = {660, 240}, .arrows = {{{0, -90}, 3.14, "spr_lobbyext_letter"}}};
    scene::set("spr_lobbyext_teacher", {.press = [] { common_impl::TutorialShow("tutorial_page_1"); }});
    scene::set("spr_lobbyext_book", {.press = [] { common_impl::TutorialShow("tutorial_page_book"); }});
    common_impl::hint["use_button"] = {.use_place = LOCK, .room = "rm_lobbyext"};
    cmn::AddSubscriber("use_button", open_door, "rm_lobbyext");
  };
  m["use_button"] = use_button;
  m["Open"] = [] { finish("opn_lobbyext"); };
  return m;
}

Module rm_jamesandjessicasroomext() {
  Module m = {"rm_jamesandjessicasroomext"};
  m["Init"] = [] {
    scene::set("spr_jamesandjessicasroomext_bell", {.press = [] { finish("clk_bell"); }});
    cmn::AddSubscriber("clk_bell", [] { common_impl::LockMapRoom("lobbyext", true); });
  };
  m["Open"] = [] { finish("opn_jamesandjessicasroomext"); };
  return m;
}

}  // namespace test_house
