// The smoking room behind the parlour, where somebody always has something to tell.
//
// The dialogues, the film and the notes are begun by hand here: copy from tests/chapter/tavern/rm_taproom/ instead.
#include "levels/common/cmn.h"
#include "levels/common/dialogue.h"
#include "shared/interface/mod_interface.h"
#include "shared/motion.h"
#include "tests/chapter/chapter.h"

namespace test_house {

namespace {

// Both characters start this same talk, so both are listed as away during it, and the remark about
// the ring waits for its end.
void talk() {
  common_impl::DialogCharacterStart({.name = "james_1",
                                     .lines = common_impl::DialogLines("salon_james_1"),
                                     .away = {"spr_salon_james", "spr_salon_jessica"},
                                     .icons = {"james", "jassica", "james"},
                                     .end = [] { common_impl::ShowBbt("bbt_salon_ring"); }});
}

// Hepin has a line to begin with, two answers, and a line to end with.
void ask_hepin() {
  // With questions_at = 1 the two questions come between the first and the second of the two
  // lines.
  common_impl::DialogCharacterStart({.name = "hepin_1",
                                     .lines = 2,
                                     .away = {"spr_salon_hepin"},
                                     .icons = {"happin", "happin"},
                                     .questions = {{1}, {2}},
                                     .questions_at = 1,
                                     .speaker = "happin"});
}

// The story has two parts, chained by callback: the first part's callback shows the second, whose
// own callback is empty. DialogStoryHide and the 2 belong to the outer call, not to the nested
// one.
void tell_fortune() {
  interface::DialogStoryShow(
      "spr_salon_future", "str_salon_future_1",
      [] { interface::DialogStoryShow("spr_salon_future", "str_salon_future_2", {}); }, interface::DialogStoryHide, 2);
}

// Everybody smile: nothing but the room is in the picture.
void take_photograph() {
  // Hiding has to be paired with the timer below, as nothing else in this room brings the
  // interface back.
  common_impl::HideCurrentInterface();
  motion::After("tmr_salon_camera", 1.5, common_impl::ShowCurrentInterface);
}

// False tells the caller that the book wasn't put to use here, and then no event has been touched.
bool use_book() {
  if (!cmn::ApplyObj("inv_book", "obj_salon_use_book")) return false;
  // Done is set before the handlers are called, so a subscriber that asks about use_book already
  // finds it done.
  cmn::SetEventDone("use_book");
  cmn::CallEventHandler("use_book");
  return true;
}

// The small picture and its enlarged one, as spr_salon_card and spr_salon_card_big, make the same
// call with the small name, so a press on either goes to the same note.
void read(const std::string& small) {
  for (const auto& picture : {small, small + "_big"}) scene::set(picture, {.press = [=] { cmn::NoteScale(small); }});
}

}  // namespace

Module rm_salon() {
  Module m = {"rm_salon"};
  m["use_book"] = use_book;
  m["Init"] = [] {
    cmn::AddSubscriber("use_book", [] { interface::InventoryItemRemove("inv_book"); });
    // The letter read in the desk is closed along with the desk; the name must match the one given
    // to read below.
    modules::Load({"zz_desk", {{"PreClose", [] { cmn::NoteScaleClose("spr_desk_letter"); }}}});
    for (const char* who : {"spr_salon_james", "spr_salon_jessica"}) scene::set(who, {.press = talk});
    scene::set("spr_salon_projector", {.press = [] {
                 cmn::PlayDialogVideo("vid_salon_film", [](bool skipped) {
                   common_impl::ShowBbt(skipped ? "bbt_salon_film_skipped" : "bbt_salon_film");
                 });
               }});
    scene::set("spr_salon_hepin", {.press = ask_hepin});
    scene::set("spr_salon_crystal", {.press = tell_fortune});
    scene::set("spr_salon_rules", {.press = [] { interface::DialogShow("str_salon_rules"); }});
    for (const char* camera : {"spr_salon_camera", "spr_desk_camera"}) scene::set(camera, {.press = take_photograph});
    read("spr_salon_card");
    read("spr_desk_letter");
  };
  // What is started here goes on until PreClose stops it, so the two belong together.
  m["PreOpen"] = [] { common_impl::EnvPlay({"test/env/aud_salon_env", "test/env/aud_rain_env"}, 0.5); };
  m["PreClose"] = [] { common_impl::StopAllEnv(); };
  return m;
}

}  // namespace test_house
