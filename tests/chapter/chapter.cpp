// A chapter to try the game's parts on: a hall with a cupboard, and the cellar below.
#include "tests/chapter/chapter.h"

#include "shared/chapter.h"
#include "shared/cmn.h"
#include "shared/interface/widget.h"

namespace {

Module rm_hall() {
  Module m = {"rm_hall"};
  m["Init"] = [] {
    modules::Load({"zz_cupboard"});
    scene::set("spr_cupboard_key", {.press = [] {
      cmn::SetEventDone("get_key");
      cmn::CallEventHandler("get_key");
    }});
    cmn::AddSubscriber("get_key", [] {
      scene::remove("spr_cupboard_key");
      scene::set("grm_hall_cellar", {.visible = true, .active = true, .input = true});
    }, "rm_hall");
  };
  return m;
}

Module rm_cellar() {
  Module m = {"rm_cellar"};
  m["Init"] = [] {};
  m["Open"] = [] {
    cmn::SetEventDone("opn_cellar");
    cmn::CallEventHandler("opn_cellar");
  };
  return m;
}

void start(const std::string& parameter) {
  interface::WidgetsAdd(&interface::WidgetRow::story);
  game::chapter = {.room_names = {"rm_hall", "rm_cellar"}, .progress_names = {"get_key", "opn_cellar"}};
  common::InitScreens("test", {{"rm_hall", rm_hall}, {"rm_cellar", rm_cellar}});
  common::LevelLoad({"test", "std", "rm_hall", parameter});
}

}

void add_test_chapter() { common::AddChapter("test", start); }
