// The gallery beside the hall: things to collect, one of which looks like a blossom most of the time.
#include "shared/cmn.h"
#include "tests/chapter/chapter.h"

namespace {

void hide_piece(int number) {
  const std::string event = "get_collect2_item_" + std::to_string(number), picture = "spr_gallery_" + event.substr(4);
  scene::set(picture, {.press = [=] {
    common_impl::PlayEffectHO(picture, [=] { cmn::CallEventHandler(event); });
    common_impl::GetCollect2Done(event);
  }});
  cmn::AddSubscriber(event, [=] { scene::remove(picture); }, "rm_gallery");
}

}

Module rm_gallery() {
  Module m = {"rm_gallery"};
  m["Init"] = [] {
    scene::set("spr_gallery_collect_item", {.press = [] { common_impl::GetCollectItem(1); }});
    cmn::AddSubscriber("get_collect_item_1", [] { scene::remove("obj_gallery_collect"); }, "rm_gallery");
    for (const int piece : {1, 2}) hide_piece(piece);
  };
  m["PreOpen"] = common_impl::CollectItemMorphing;
  return m;
}

// Where all that has been collected or earned is shown. From there the player returns to where he was.
Module showcase(const std::string& name) {
  Module m = {"rm_" + name};
  m["Init"] = [=] {
    scene::set("btn_" + name + "_exit", {.press = [] {
      common_impl::ExitRmWithoutInterface();
      cmn::GotoRoom(common::GetCurrentRoom());
    }});
  };
  return m;
}
