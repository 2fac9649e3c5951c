// The parlour beside the hall: more than the strip can show at once, a chest that wants a hammer and a bag that wants
// scissors.
//
// Taking and using are written by hand: copy from tests/chapter/tavern/rm_taproom/ instead, and from
// game/levels/level1/mod_level1_inv.cpp for what is done inside an item.
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "shared/interface/mod_interface.h"
#include "tests/chapter/chapter.h"

namespace test_house {

using common_impl::Hint, common_impl::hint;

namespace {

// A press on the picture takes it; `then` follows.
void can_take(
    const std::string& name, const std::string& picture, std::function<void()> then = [] {}) {
  scene::set(picture, {.press = [=] {
               cmn::GetItem();
               finish("get_" + name);
               then();
             }});
  cmn::AddSubscriber("get_" + name, [=] { interface::InventoryItemAdd("inv_" + name, picture); });
}

// Three of them share a slot, and a number tells how many there are.
void can_take_coin(const std::string& element, const std::string& picture) {
  scene::set(picture, {.press = [=] { finish(element); }});
  cmn::AddSubscriber(element, [=] {
    int found = 0;
    for (const char* coin : {"get_coin1", "get_coin2", "get_coin3"}) found += cmn::IsEventDone(coin);
    interface::InventoryItemAdd("inv_coin", picture, "",
                                [=] { scene::set("txt_coin_num", {.raw = std::to_string(found)}); });
  });
}

bool use_hammer() {
  if (cmn::ApplyObj("inv_hammer", "gzz_parlour_chest")) return common_impl::GotoZz("chest"), true;
  if (!cmn::ApplyObj("inv_hammer", "obj_chest_use_hammer")) return false;
  finish("use_hammer");
  return true;
}

bool use_scissors() {
  if (interface::GetCurrentInv() != "deploy_inv_bag") return false;
  if (!scene::overlaps("inv_scissors", "obj_deploy_inv_bag_use_scissors")) return false;
  finish("use_scissors");
  return true;
}

}  // namespace

Module rm_parlour() {
  Module m = {"rm_parlour"};
  m["use_hammer"] = use_hammer;
  m["Init"] = [] {
    modules::Load({"zz_chest"});
    for (const std::string name : {"candle", "scissors", "book", "torch", "magnifier", "umbrella", "hammer"})
      can_take(name, "spr_parlour_" + name);
    for (const std::string name : {"bag", "scissors", "hammer"})
      hint["get_" + name] = {.type = Hint::GET, .get_obj = "spr_parlour_" + name, .room = "rm_parlour"};
    can_take("bag", "spr_parlour_bag", [] { interface::KeyTaskAdd("test_bag"); });
    for (const std::string n : {"1", "2", "3"}) can_take_coin("get_coin" + n, "spr_parlour_coin" + n);
    can_take("bell", "spr_chest_bell");
    cmn::AddSubscriber("use_hammer", [] {
      interface::InventoryItemRemove("inv_hammer");
      for (const char* gone : {"obj_chest_use_hammer", "spr_chest_padlock"}) scene::remove(gone);
      scene::set("spr_chest_bell", {.visible = true, .input = true});
    });
  };
  return m;
}

Module test_inv() {
  Module m = {"test_inv"};
  m["use_scissors"] = use_scissors;
  m["Init"] = [] {
    const Hint inside = {.zz = "deploy_inv_bag", .zz_gate = "inv_bag", .where = Hint::ITEM};
    Hint& cut = hint["use_scissors"] = inside;
    cut.type = Hint::USE, cut.inv_obj = "inv_scissors", cut.use_place = "obj_deploy_inv_bag_use_scissors";
    Hint& take = hint["get_photo"] = inside;
    take.type = Hint::GET, take.get_obj = "spr_deploy_inv_bag_photo";
    cmn::AddSubscriber("use_scissors", [] {
      interface::InventoryItemRemove("inv_scissors");
      for (const char* gone : {"obj_deploy_inv_bag_use_scissors", "spr_deploy_inv_bag_seam"}) scene::remove(gone);
      scene::set("spr_deploy_inv_bag_photo", {.visible = true, .input = true});
    });
    can_take("photo", "spr_deploy_inv_bag_photo", [] { interface::KeyTaskDone(true); });
    cmn::AddSubscriber("get_photo", [] { interface::InventoryItemRemove("inv_bag"); });
  };
  return m;
}

}  // namespace test_house
