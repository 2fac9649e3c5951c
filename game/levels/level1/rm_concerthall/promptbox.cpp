#include "levels/level1/rm_concerthall/promptbox.h"

#include "content/site.h"
#include "platform/input.h"

namespace promptbox {

namespace {

constexpr char ZZ[] = "zz_promptbox", WIN[] = "win_promptbox", LENS[] = "obj_promptbox_magnifier";
constexpr int THINGS = 8;

std::string task(int k) { return "ho_promptbox" + std::to_string(k) + "_1"; }
std::string thing(int k) { return "spr_promptbox_" + task(k); }
std::string enlarged(const std::string& thing) { return thing + "_0"; }

bool running() { return cmn::IsEventDone("use_magnifier") && !cmn::IsEventDone(WIN); }

// Under the lens lies the same picture as under the pointer, only larger.
void move_lens() {
  if (cmn::IsEventDone(WIN)) return motion::Fade(LENS, 0, .3);
  const scene::Point pointer = input::pointer(), middle = scene::scene_position(ZZ);
  const double x = pointer.x - middle.x, y = pointer.y - middle.y;
  const scene::Size seen = scene::drawn_size(ZZ), large = scene::drawn_size("spr_promptbox_bigback");
  if (std::abs(x) <= seen.width / 2 && std::abs(y) <= seen.height / 2) {
    scene::set(LENS, {.x = x, .y = y});
    scene::set("obj_promptbox_magnifier_offset",
               {.x = -x * large.width / seen.width, .y = -y * large.height / seen.height});
  }
  motion::After("tmr_promptbox_magnifier", .03, move_lens);
}

void show_tasks() {
  std::vector<interface::HoTask> tasks;
  for (int k = 1; k <= THINGS; ++k) tasks.push_back({.name = task(k), .hint = {{thing(k)}, {enlarged(thing(k))}}});
  common_impl::PassingHoStart(ZZ);
  interface::TaskPanelShow(tasks, ZZ);
}

void hide_tasks() {
  common_impl::PassingHoStop(ZZ);
  interface::TaskPanelHide();
}

void find(int k) {
  cmn::HoTaskFind(thing(k), task(k), ZZ);
  scene::remove(enlarged(thing(k)));
  cmn::Lock(true);
  motion::Fade("obj_promptbox_ho", 1, .4, [] { cmn::Lock(false); });
}

void init() {
  common_impl::hint[WIN] = {
      .type = common_impl::Hint::WIN, .room = "rm_concerthall", .zz = ZZ, .zz_gate = "gzz_concerthall_promptbox"};
  for (int k = 1; k <= THINGS; ++k) scene::set(thing(k), {.press = [k] { find(k); }});
  cmn::AddSubscriber(WIN, [] {
    if (cmn::IsEventDone(WIN)) content::add_item("inv_blade", "spr_promptbox_win");
  });
  cmn::AddSubscriber(WIN, content::by_name("rm_concerthall", "win_promptbox_end"), "promptbox");
}

void before_opening() {
  if (!running()) return;
  for (const auto& found : common_impl::Record(WIN).found)
    for (const auto& object : {found.object, enlarged(found.object)}) scene::remove(object);
  move_lens();
}

}  // namespace

void start() {
  cmn::InitHo("promptbox");
  show_tasks();
  move_lens();
}

void add(Module& m) {
  m["Init"].then(init);
  m["promptbox_PreOpen"].then(before_opening);
  m["promptbox_Open"].then([] {
    if (running()) show_tasks();
  });
  m["promptbox_Close"].then([] {
    if (running()) hide_tasks();
  });
  m["promptbox_HoComplete"] = [] { common_impl::PassingHoWin(ZZ); };
}

}  // namespace promptbox
