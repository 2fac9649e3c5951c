// The smoking room behind the parlour, where somebody always has something to tell.
#include "levels/common/dialogue.h"
#include "shared/cmn.h"
#include "shared/interface/mod_interface.h"
#include "tests/chapter/chapter.h"

namespace {

void talk() {
  common_impl::DialogCharacterStart({
    .name = "james_1", .lines = common_impl::DialogLines("salon_james_1"),
    .away = {"spr_salon_james", "spr_salon_jessica"}, .icons = {"james", "jassica", "james"},
    .end = [] { common_impl::ShowBbt("bbt_salon_ring"); }});
}

void read(const std::string& small) {
  for (const auto& picture : {small, small + "_big"}) scene::set(picture, {.press = [=] { cmn::NoteScale(small); }});
}

}

Module rm_salon() {
  Module m = {"rm_salon"};
  m["Init"] = [] {
    modules::Load({"zz_desk", {{"PreClose", [] { cmn::NoteScaleClose("spr_desk_letter"); }}}});
    for (const char* who : {"spr_salon_james", "spr_salon_jessica"}) scene::set(who, {.press = talk});
    scene::set("spr_salon_projector", {.press = [] {
      cmn::PlayDialogVideo("vid_salon_film", [](bool skipped) {
        common_impl::ShowBbt(skipped ? "bbt_salon_film_skipped" : "bbt_salon_film");
      });
    }});
    read("spr_salon_card");
    read("spr_desk_letter");
  };
  m["PreOpen"] = [] { common_impl::EnvPlay({"test/env/aud_salon_env", "test/env/aud_rain_env"}, 0.5); };
  m["PreClose"] = [] { common_impl::StopAllEnv(); };
  return m;
}
