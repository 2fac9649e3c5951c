// The gallery beside the hall: things to collect, two of which aren't what they seem, and a doll's house full of mice.
//
// This is written by hand: copy from the nest in inn.cpp instead.
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "shared/interface/mod_interface.h"
#include "tests/chapter/chapter.h"

namespace test_house {

namespace {

// The picture's name is made from the event's: for 1, get_collect2_item_1 loses its first four
// characters and gives spr_gallery_collect2_item_1, so the scene's names have to keep to that
// pattern. The event stands first in the declaration because the picture is built from it.
void hide_piece(int number) {
  const std::string event = "get_collect2_item_" + std::to_string(number), picture = "spr_gallery_" + event.substr(4);
  // The event's handlers are called from the callback given to the effect; GetCollect2Done stands
  // outside that callback.
  scene::set(picture, {.press = [=] {
               common_impl::PlayEffectHO(picture, [=] { cmn::CallEventHandler(event); });
               common_impl::GetCollect2Done(event);
             }});
  // The names are captured by copy, since this lambda outlives the call that made them.
  cmn::AddSubscriber(
      event, [=] { scene::remove(picture); }, "rm_gallery");
}

// The close-up, the hint, the subscribers and the room's PreOpen all take the task's name from
// here, so it changes in one place.
const interface::MiniHo MICE = {.task = "win_house",
                                .place = "house",
                                .objects = {"spr_house_mouse_1", "spr_house_mouse_2", "spr_house_mouse_3"},
                                .picture = "spr_house_mouse_1",
                                .copies = "spr_gallery_mouse"};

Module zz_house() {
  Module m = {"zz_house"};
  m["Open"] = [] {
    // Once win_house is done the search isn't shown again, while PreClose calls the hiding either
    // way.
    if (!cmn::IsEventDone(MICE.task)) interface::MiniHoShow(MICE);
  };
  m["PreClose"] = interface::MiniHoHide;
  return m;
}

}  // namespace

Module rm_gallery() {
  Module m = {"rm_gallery"};
  m["Init"] = [] {
    scene::set("spr_gallery_collect_item", {.press = [] { common_impl::GetCollectItem(1); }});
    cmn::AddSubscriber(
        "get_collect_item_1", [] { scene::remove("obj_gallery_collect"); }, "rm_gallery");
    scene::set("spr_gallery_collect_morph_item",
               {.press = [] { common_impl::GetMorphItem("get_collect_morph_item_1"); }});
    cmn::AddSubscriber(
        "get_collect_morph_item_1", [] { scene::remove("obj_gallery_collect_morph_item"); }, "rm_gallery");
    for (const int piece : {1, 2}) hide_piece(piece);
    modules::Load(zz_house());
    common_impl::hint[MICE.task] = {.type = common_impl::Hint::CLICK,
                                    .room = "rm_gallery",
                                    .zz = "zz_house",
                                    .zz_gate = "gzz_gallery_house",
                                    .where = common_impl::Hint::CLOSE_UP};
    // Winning has two subscribers: this one gives the cheese, the next removes the gate that the
    // hint above also names.
    cmn::AddSubscriber(MICE.task, [] { interface::InventoryItemAdd("inv_cheese", "spr_house_win"); });
    cmn::AddSubscriber(
        MICE.task, [] { scene::remove("gzz_gallery_house"); }, "rm_gallery");
  };
  m["PreOpen"] = [] {
    common_impl::CollectItemMorphing();
    common_impl::MorphItemMorphing();
    interface::MiniHoUpdateLocation(MICE.task, MICE.copies);
  };
  return m;
}

}  // namespace test_house
