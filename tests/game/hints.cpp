// What the hint button does, wherever the player and the next step are.
#include <set>

#include "host/record.h"
#include "host/scene/tree.h"
#include "interface/int_dialog_hint.h"
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "shared/chapter.h"
#include "shared/interface/mod_interface.h"
#include "tests/game/game_fixture.h"

namespace {

using common_impl::Hint;

// Checks what a press on the hint button lights up, offers, counts and records, for many places of
// the player and of the next step. Small functions build the steps: in_hall makes a plain one, and
// the others each take a step, add one property and return it, so they can be nested. The Hints
// fixture sets such a step as the story's next, moves the player directly to a place, and sums up
// what is visible as one string to compare.
Hint in_hall(Hint::Type type, const std::string& zz = "", const std::string& zz_gate = "") {
  // The kind of place follows from the name: an empty one is the room itself, "zz_cupboard" a
  // close-up, and others such as "mg_clock" or "ho_attic" screens of their own. An item cannot be
  // told this way, so SEAM is written out in full.
  const auto where = zz.empty() ? Hint::ROOM : zz.starts_with("zz_") ? Hint::CLOSE_UP : Hint::SCREEN;
  return {.type = type, .room = "rm_hall", .zz = zz, .zz_gate = zz_gate, .where = where};
}
Hint search(Hint step) { return step.ask_panel = true, step; }
Hint get(const std::string& object, Hint step) { return step.get_obj = object, step; }
Hint use(const std::string& item, const std::string& place, Hint step) {
  return step.inv_obj = item, step.use_place = place, step;
}
Hint also(const std::string& place, Hint step) { return step.use_place2 = place, step; }
// Adds a second close-up inside the first. Its gate lies in the outer one, so it can be shown only
// after that is open.
Hint inside(const std::string& zz, const std::string& gate, Hint step) {
  return step.subzz = zz, step.subzz_gate = gate, step;
}

const Hint BELL = get("spr_hall_bell", in_hall(Hint::GET));
const Hint KEY = get("spr_cupboard_key", in_hall(Hint::GET, "zz_cupboard", "gzz_hall_cupboard"));
const Hint DOOR = use("inv_key", "obj_hall_use_key", in_hall(Hint::USE));
const Hint CLOCK = use("", "gmg_hall_clock", in_hall(Hint::WIN, "mg_clock", "gmg_hall_clock"));
const Hint CLOCK_KEY = use("", "spr_clock_key", in_hall(Hint::CLICK, "mg_clock", "gmg_hall_clock"));
const Hint BELL_AND_DOOR = also("obj_hall_use_key", use("", "spr_hall_bell", in_hall(Hint::CLICK)));
// Built from KEY, which therefore has to be defined above it: globals of one source file are
// initialised from top to bottom.
const Hint DEEP_KEY = inside("zz_chest", "spr_cupboard_vase", KEY);
const Hint DEEP_IN_CLOCK = inside("zz_chest", "spr_clock_key", CLOCK);
const Hint VASES = search(in_hall(Hint::WIN, "zz_cupboard", "gzz_hall_cupboard"));
const Hint ATTIC = search(in_hall(Hint::WIN, "ho_attic", "gho_hall_attic"));
const Hint SEAM = {.type = Hint::USE,
                   .inv_obj = "inv_scissors",
                   .use_place = "obj_deploy_inv_bag_use_scissors",
                   .zz = "deploy_inv_bag",
                   .zz_gate = "inv_bag",
                   .where = Hint::ITEM};
// Has a room and nothing to press, so being there is all that a hint can ask for.
const Hint CELLAR = {.room = "rm_cellar"};

struct Hints : Game {
  // Makes the given step the only one in the story, under one event name whatever the step is.
  // That name is not done in a new game, so the hint button has to choose it.
  void next_step_is(const Hint& step) {
    game::chapter.progress_names = {"get_key"};
    common_impl::hint = {{"get_key", step}};
  }
  // Goes by the prefix and calls the functions directly, so a place is reached without its gates.
  // The pause lets the move end before a hint is asked for.
  void go(const std::string& place) {
    if (place.starts_with("zz_"))
      cmn::GotoSubRoom(place);
    else if (place.starts_with("inv_"))
      common_impl::ShowDeployInv(place);
    else
      cmn::GotoRoom(place);
    pass(2);
  }

  // All that is pointed at, "recharges" when the button does, and "way" when one is offered.
  std::string seen() {
    // A set, so the names come out once each and in alphabetical order. Expected texts have to
    // follow that order, as in "obj_hall_use_key spr_hall_bell recharges".
    std::set<std::string> things;
    // Takes itself as its first argument, because a lambda has no name by which to call itself.
    const auto collect = [&](const auto& all, const host::Object& o) -> void {
      for (const std::string light : {"obj_hint_", "anm_int_effects_ho_hint_"})
        if (o.name.starts_with(light)) things.insert(o.name.substr(light.size()));
      for (const host::Object* child : o.children) all(all, *child);
    };
    collect(collect, *host::find(host::ROOT));
    std::string text;
    for (const auto& thing : things) text += thing + " ";
    // A recharging button is reported before an offered way, so the two words never stand
    // together. A text that ends in a space means that neither was seen.
    return text + (interface::ButtonHintGetTime() > 0 ? "recharges" : int_dialog_hint::IsShown() ? "way" : "");
  }
};

TEST_F(Hints, LeadToTheNextStep) {
  // The button recharges only when the goal itself is shown. While a hint merely leads on, to a
  // gate, a closing button or an item to open, it stays ready, so the player can ask again at once
  // from the next place.
  const struct {
    const char* why;
    std::vector<std::string> player_at;
    Hint step;
    std::string seen;
  } cases[] = {
      {"it is in view", {}, BELL, "spr_hall_bell recharges"},
      {"a close-up hides it", {"zz_cupboard"}, BELL, "obj_int_frame_subroom_button_zz_cupboard "},
      {"it is in a close-up", {}, KEY, "gzz_hall_cupboard "},
      {"that is open", {"zz_cupboard"}, KEY, "spr_cupboard_key recharges"},
      {"another one is open", {"zz_chest"}, KEY, "obj_int_frame_subroom_button_zz_chest "},
      {"another one lies over it", {"zz_cupboard", "zz_chest"}, KEY, "obj_int_frame_subroom_button_zz_chest "},
      {"it is two close-ups deep", {}, DEEP_KEY, "gzz_hall_cupboard "},
      {"the first is open", {"zz_cupboard"}, DEEP_KEY, "spr_cupboard_vase "},
      {"both are open", {"zz_cupboard", "zz_chest"}, DEEP_KEY, "spr_cupboard_key recharges"},
      {"it is in a close-up of a game", {"mg_clock"}, DEEP_IN_CLOCK, "spr_clock_key "},
      {"two places are pressed", {}, BELL_AND_DOOR, "obj_hall_use_key spr_hall_bell recharges"},
      {"an item is used", {}, DOOR, "inv_key obj_hall_use_key recharges"},
      {"an open item lies over it", {"inv_bag"}, DOOR, "inv_key obj_hall_use_key recharges"},
      {"it is a game", {}, CLOCK, "gmg_hall_clock "},
      {"it lies in a game", {"mg_clock"}, CLOCK_KEY, "spr_clock_key recharges"},
      {"it is a scene", {}, ATTIC, "gho_hall_attic "},
      {"a close-up is searched", {"zz_cupboard"}, VASES, "spr_cupboard_vase recharges"},
      {"it is in an item", {}, SEAM, "inv_bag "},
      {"that is open", {"inv_bag"}, SEAM, "inv_scissors obj_deploy_inv_bag_use_scissors recharges"},
      {"it is elsewhere", {}, CELLAR, "way"},
      {"the same from a close-up", {"zz_cupboard"}, CELLAR, "way"},
      {"being there is all", {"rm_cellar"}, CELLAR, "recharges"},
  };
  for (const auto& c : cases) {
    SetUp();
    next_step_is(c.step);
    for (const auto& place : c.player_at) go(place);
    // The search VASES takes its object from this list. The other steps tried from the cupboard do
    // not ask for the panel, so the list must make no difference to them.
    if (c.player_at == std::vector<std::string>{"zz_cupboard"})
      interface::TaskPanelShow({{.name = "vase", .hint = {{"spr_cupboard_vase"}}}}, "zz_cupboard");
    common_impl::ButtonHint_Click(true);
    EXPECT_EQ(seen(), c.seen) << c.why;
    EXPECT_TRUE(host::record().sent.contains(19)) << c.why;
    pass(3);
    // An open item closes after the hint, as it lies over the room where DOOR has to be done. It
    // stays open only when the step is inside that item, as with SEAM.
    const bool stays_open = c.player_at == std::vector<std::string>{"inv_bag"} && c.step.zz == "deploy_inv_bag";
    EXPECT_EQ(interface::GetCurrentInv(), stays_open ? "deploy_inv_bag" : "") << c.why;
  }
}

TEST_F(Hints, GoByTheOrderOfTheStory) {
  game::chapter.progress_names = {"get_key", "use_key", "opn_cellar", "win_clock"};
  common_impl::hint = {{"use_key", KEY}, {"opn_cellar", BELL}};  // nothing asks whether there is a key yet
  // get_key is not done but has no hint, so it is passed over and use_key leads to the cupboard.
  // Once that is done the bell is shown, and then nothing, since win_clock has no hint either.
  for (const char* next : {"gzz_hall_cupboard ", "spr_hall_bell recharges", ""}) {
    common_impl::ButtonHint_Click(true);
    EXPECT_EQ(seen(), next);
    // Puts out the lights and ends the recharging, or the next round would still see what this one
    // left.
    common_impl::DeleteHintFx();
    interface::ButtonHintReload(0);
    cmn::SetEventDone(cmn::IsEventDone("use_key") ? "opn_cellar" : "use_key");
  }
}

TEST_F(Hints, AreCountedWhereTheyAreGiven) {
  // A press before the button is ready is noted in the record but not counted as a hint. Where
  // hints are not allowed it is neither. The wanted switch matters in CUSTOM alone: HARDCORE
  // refuses even with it on.
  const struct {
    int mode;
    bool wanted, ready;
    int counted;
    bool noted;
    const char* says;
  } cases[] = {
      {CASUAL, true, true, 1, true, ""},
      {ADVANCED, true, false, 0, true, "hnt_not_ready"},
      {HARDCORE, true, true, 0, false, "hnt_hardcore"},
      {CUSTOM, false, true, 0, false, "hnt_hardcore"},
      {CUSTOM, true, true, 1, true, ""},
  };
  for (const auto& c : cases) {
    SetUp();
    // The note is kept in the record of the scene where the player is, so the attic has to be
    // entered first.
    go("ho_attic");
    game_data.gamemode = c.mode;
    game_data.gamemode_custom.hint = c.wanted;
    common_impl::ButtonHint_Click(c.ready);
    EXPECT_EQ(game_data.achievements.hint_counter, c.counted) << c.mode;
    EXPECT_EQ(common_impl::FindRecord("win_attic")->hint_clk, c.noted) << c.mode;
    EXPECT_EQ(interface::DialogGetText(), c.says) << c.mode;
    EXPECT_EQ(interface::ButtonHintGetTime() > 0, c.counted == 1) << c.mode;
  }
}

TEST_F(Hints, GoOutByThemselvesOrWithTheirPlace) {
  common_impl::HintShowAnim("spr_hall_bell");
  pass(0.5);
  // The second request comes at 0.5 seconds and must not prolong the light: it is still there at
  // 2.8 and gone at 3.0, counted from the first.
  common_impl::HintShowAnim("spr_hall_bell");  // it isn't lit twice
  pass(2.3);
  EXPECT_EQ(seen(), "spr_hall_bell ");
  pass(0.2);
  EXPECT_EQ(seen(), "");
  common_impl::HintShowAnim("inv_key", true);
  common_impl::HintShowAnim("spr_hall_bell");
  // No time passes before the next check, so both lights, the one on the item and the one in the
  // room, must go with the room at once.
  cmn::GotoRoom("rm_parlour");
  EXPECT_EQ(seen(), "");
}

// An open strip that closes by itself would take another request to open as a wish to close.
TEST_F(Hints, LeaveTheStripOpen) {
  interface::InventoryAutoHideSet(true);
  interface::InventoryItemAdd("inv_key");
  // The second round is the one that matters: the strip is open by then, and must be at 708 again
  // and not slide away.
  for (int i = 0; i < 2; ++i) {
    common_impl::HintShowAnim("inv_key");
    pass(1);
    EXPECT_EQ(scene::get("int_inventory_impl")->y, 708);
    // Without this the second request would find the item still lit and do nothing.
    common_impl::DeleteHintFx();
  }
}

TEST_F(Hints, OfferTheWayWithThePlacesNewPicture) {
  const auto offered = [] {
    interface::DialogHintShow("rm_cellar");
    return scene::get("spr_int_dialog_hint")->picture;
  };
  common_impl::ChangeMiniback("flooded", "rm_cellar");
  EXPECT_TRUE(offered().ends_with("/rm_cellar/flooded"));
  go("rm_cellar");
  // Given no room, the change applies to the one the player is in, hence the move to the cellar
  // first. The call before it names the cellar from elsewhere.
  common_impl::ChangeMiniback("drained");
  EXPECT_TRUE(offered().ends_with("/rm_cellar/drained"));
}

}  // namespace
