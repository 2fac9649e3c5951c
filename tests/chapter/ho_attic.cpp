// The attic above the hall: twelve things wanted in a heap, three dice among them and a ring in a parcel.
#include "shared/chapter.h"
#include "shared/cmn.h"
#include "shared/interface/mod_interface.h"
#include "tests/chapter/chapter.h"

namespace {

struct Wanted { std::string name; int count = 1; };
const std::vector<Wanted> WANTED = {{"violin"}, {"bell"}, {"compass"}, {"owl"}, {"teapot"}, {"dice", 3},
                                    {"masks"}, {"crown"}, {"hat"}, {"hourglass"}, {"key"}, {"ring"}};
constexpr char SCISSORS[] = "spr_attic_scissors", PARCEL[] = "obj_attic_use_scissors", RING[] = "spr_attic_ring";

std::vector<std::string> objects(const Wanted& task) {
  if (task.count == 1) return {"spr_attic_" + task.name};
  std::vector<std::string> all;
  for (int i = 1; i <= task.count; ++i) all.push_back("spr_attic_" + task.name + std::to_string(i));
  return all;
}

void unpack() {
  for (const char* gone : {SCISSORS, PARCEL, "spr_attic_parcel"}) scene::remove(gone);
  scene::set(RING, {.visible = true, .input = true});
}

void cut_string() {
  if (!cmn::ApplyObj(SCISSORS, PARCEL)) return;
  unpack();
  cmn::UnmarkTask("attic", "ring");
}

void show_tasks() {
  std::vector<interface::HoTask> tasks;
  for (const Wanted& wanted : WANTED) {
    interface::HoTask task = {wanted.name, wanted.count};
    for (const auto& object : objects(wanted)) task.hint.push_back({object});
    tasks.push_back(task);
  }
  tasks.back().marked = true;
  tasks.back().hint.insert(tasks.back().hint.begin(), {PARCEL, SCISSORS});
  interface::TaskPanelShow(tasks);
}

}

Module ho_attic() {
  Module m = {"ho_attic"};
  m["Init"] = [] {
    game::chapter.relations["ho_attic"].exitroom = "rm_hall";
    for (const Wanted& wanted : WANTED)
      for (const auto& object : objects(wanted))
        scene::set(object, {.press = [=] { cmn::HoTaskFind(object, wanted.name); }});
    scene::set(SCISSORS, {.draggable = true, .drop = cut_string});
    cmn::AddSubscriber("win_attic", [] {
      for (const auto& found : common_impl::FindRecord("win_attic")->found) scene::remove(found.object);
    }, "ho_attic");
    cmn::AddSubscriber("win_attic", [] {
      if (cmn::IsEventDone("win_attic")) interface::InventoryItemAdd("inv_lantern", "spr_attic_win");
    });
    cmn::AddSubscriber("win_attic", [] {
      if (cmn::IsEventDone("win_attic")) scene::remove("gho_hall_attic");
    }, "rm_hall");
  };
  m["PreOpen"] = [] {
    if (!cmn::IsEventDone("opn_attic")) {
      cmn::InitHo("attic");
      cmn::SetMarkedTask("attic", "ring");
      cmn::SetEventDone("opn_attic");
    }
    if (cmn::IsUnmarkedTask("attic", "ring")) unpack();
    show_tasks();
  };
  m["Open"] = [] { common_impl::PassingHoStart(); };
  m["PreClose"] = interface::TaskPanelHide;
  m["Close"] = [] { common_impl::PassingHoStop(); };
  m["HoComplete"] = [] { common_impl::PassingHoWin(); };
  return m;
}
