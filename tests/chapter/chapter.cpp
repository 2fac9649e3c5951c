// A chapter to try the game's parts on: a hall with a cupboard, two puzzles and a bell, and the cellar below.
//
// It does by hand what the forms do, so the parts are also tried without them. Copy from tests/chapter/tavern/ instead.
#include "tests/chapter/chapter.h"

#include "content/story.h"
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "levels/common/touch/port_lists.h"
#include "levels/menu/mod_menu.h"
#include "platform/device.h"
#include "platform/texts.h"
#include "shared/chapter.h"
#include "shared/interface/mod_interface.h"
#include "tests/chapter/tavern/mod_tavern.h"

namespace test_house {

namespace {

// As if the player had just chosen it.
void choose_mode(const std::string& number) {
  // Without the setting the mode stays as loading the level has left it. Text that is no number
  // counts as 0.
  if (number.empty()) return;
  game_data.gamemode = atoi(number.c_str());
  game_data.gamemode_custom.hint_value = 20;
  common::UpdateGameMode();
}

using common_impl::Hint, common_impl::hint;

// A press on the key marks get_key and calls its handlers, one of which puts inv_key in the
// inventory. Using that on obj_hall_use_key marks use_key, whose handler takes the key away and
// opens the gate to the cellar.
Module rm_hall() {
  Module m = {"rm_hall"};
  m["Init"] = [] {
    hint["get_key"] = {.type = Hint::GET,
                       .get_obj = "spr_cupboard_key",
                       .room = "rm_hall",
                       .zz = "zz_cupboard",
                       .zz_gate = "gzz_hall_cupboard",
                       .where = Hint::CLOSE_UP};
    hint["use_key"] = {.type = Hint::USE, .inv_obj = "inv_key", .use_place = "obj_hall_use_key", .room = "rm_hall"};
    scene::set("spr_hall_bell", {.press = [] {
                 for (const char* type : {"coin", "achievement"})
                   interface::PanelNotificationShow(type, {.raw = "Found at last"});
               }});
    // The close-up is loaded before the key inside it gets its press.
    modules::Load({"zz_cupboard"});
    scene::set("spr_cupboard_key", {.press = [] {
                 cmn::SetEventDone("get_key");
                 cmn::CallEventHandler("get_key");
               }});
    cmn::AddSubscriber("get_key", [] { interface::InventoryItemAdd("inv_key", "spr_cupboard_key"); });
    cmn::AddSubscriber("use_key", [] {
      interface::InventoryItemRemove("inv_key");
      // The place goes with the key, so it can't be used there a second time.
      scene::remove("obj_hall_use_key");
      scene::set("grm_hall_cellar", {.visible = true, .active = true, .input = true});
    });
  };
  // False means that the key wasn't applied, and then nothing is marked or called.
  m["use_key"] = [] {
    if (!cmn::ApplyObj("inv_key", "obj_hall_use_key")) return false;
    cmn::SetEventDone("use_key");
    cmn::CallEventHandler("use_key");
    return true;
  };
  return m;
}

Module rm_cellar() {
  Module m = {"rm_cellar"};
  m["Init"] = [] {
    hint["opn_cellar"] = {.room = "rm_cellar"};
    init_coalbox();
  };
  // Each opening marks opn_cellar, and the handler from mark_map then enters the cellar on the
  // map.
  m["Open"] = [] { finish("opn_cellar"); };
  return m;
}

// A puzzle that is solved at a touch of its key. A touch of its face only turns that.
Module puzzle(const std::string& name) {
  // All names come from one word: "clock" gives mg_clock, spr_clock_face, spr_clock_key and
  // win_clock.
  const std::string face = "spr_" + name + "_face";
  // Shared by the key and by Skip. The win is marked before the room changes, so that PreClose
  // finds it done and doesn't report the attempt as broken off.
  const auto solve = [=] {
    cmn::MiniGameHide();
    common_impl::PassingMgWin();
    cmn::SetEventDone("win_" + name);
    cmn::GotoRoom("rm_hall");
  };
  Module m = {"mg_" + name};
  m["Init"] = [=] {
    interface::DeployPreviousLoc("mg_" + name, "rm_hall");
    scene::set("spr_" + name + "_key", {.press = solve});
    scene::set(face, {.press = [=] { scene::set(face, {.angle = 1}); }});
  };
  m["Reset"] = [=] { scene::set(face, {.angle = 0}); };
  m["Skip"] = solve;
  if (name == "piano") m.answers["GetInfo"] = [] { return "locked"; };
  // PreOpen and PreClose are a pair: what one shows and starts, the other hides and stops. Once
  // the puzzle is won both do nothing.
  m["PreOpen"] = [=] {
    if (cmn::IsEventDone("win_" + name)) return;
    cmn::MiniGameShow();
    common_impl::PassingMgStart();
  };
  m["PreClose"] = [=] {
    if (cmn::IsEventDone("win_" + name)) return;
    cmn::MiniGameHide();
    common_impl::PassingMgStop();
  };
  return m;
}

void mark_map() {
  // The handler keeps its own copy of `place`, because it runs long after this loop: opn_cellar
  // then visits "cellar".
  for (const std::string place : {"cellar", "lobbyext", "jamesandjessicasroomext"})
    cmn::AddSubscriber("opn_" + place, [=] { common_impl::VisitMapRoom(place); });
  game::chapter.progress_names_room = {{"get_key", "rm_hall"}, {"use_button", "rm_lobbyext", {"opn_lobbyext"}}};
}

// The chapter's data, the map's handlers and the inventory are set up before LevelLoad starts in
// rm_hall. The widgets come before that too, two of them only if a setting says yes.
void start(const std::string& parameter) {
  texts::load("assets/strings_test");
  if (device::setting("header") == "yes") interface::WidgetAdd("int_taskheader", 8);
  if (device::setting("morphs") == "yes") interface::WidgetAdd("int_button_morph", 18);
  interface::WidgetsAdd(&interface::WidgetRow::story);
  const std::vector<common::Screen> screens = {
      {"rm_hall", rm_hall},
      {"rm_cellar", rm_cellar},
      {"rm_parlour", rm_parlour},
      {"rm_salon", rm_salon},
      {"rm_gallery", rm_gallery},
      {"ho_attic", ho_attic},
      {"ho_pantry", ho_pantry},
      {"mg_clock", [] { return puzzle("clock"); }},
      {"mg_piano", [] { return puzzle("piano"); }},
      {"rm_lobbyext", rm_lobbyext},
      {"rm_jamesandjessicasroomext", rm_jamesandjessicasroomext},
  };
  // This assignment replaces the whole chapter record. The room names and progress_names_room must
  // therefore be filled in afterwards, or they would be lost.
  game::chapter = {.progress_names = {
                       "get_key",       "use_key",      "opn_cellar",        "win_clock",
                       "win_piano",     "get_candle",   "get_book",          "get_torch",
                       "get_magnifier", "get_umbrella", "get_coin1",         "get_coin2",
                       "get_coin3",     "get_bag",      "get_scissors",      "use_scissors",
                       "get_photo",     "get_hammer",   "use_hammer",        "get_bell",
                       "win_house",     "opn_attic",    "win_attic",         "win_pantry",
                       "win_coalbox",   "opn_lobbyext", "use_button",        "opn_jamesandjessicasroomext",
                       "clk_bell",      "use_book",     "dlg_salon_james_1", "dlg_salon_hepin_1",
                   }};
  // The names are taken from the list of screens, so a new room needs to be entered only there.
  for (const auto& screen : screens) game::chapter.room_names.push_back(screen.name);
  mark_map();
  common::InitInventory("test", test_inv);
  common::InitScreens("test", screens);
  common::LevelLoad({"test", "std", "rm_hall", parameter, menu::SharedScreens()});
  common_impl::ArrInvPlus();
  interface::KeyUpdate();
  // The mode and the width follow the loading, so they apply to a level that already stands.
  choose_mode(device::setting("mode"));
  device::set_wide_screen(device::setting("wide") == "yes");
}

}  // namespace

// The event is marked first because a handler may ask whether it is done, as those for win_pantry
// do.
void finish(const std::string& element) {
  cmn::SetEventDone(element);
  cmn::CallEventHandler(element);
}

}  // namespace test_house

// Registers the chapters only; each start function runs when its chapter is begun. The extended
// passages are given to "test" alone.
void add_test_chapter() {
  common::AddChapter("test", test_house::start);
  common::AddChapter("inn", test_house::start_inn);
  common::AddChapter("tavern", tavern::Start);
  port::passages["test"] = port::PASSAGES_EXT;
}
