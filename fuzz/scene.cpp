// A scene file with anything in it: whatever it makes can be drawn, pressed, carried and played.
#include <cstdint>

#include "game.h"
#include "host/input/pointer.h"
#include "host/record.h"
#include "host/reset.h"
#include "host/scene/clock.h"
#include "host/scene/scene_file.h"
#include "host/scene/text.h"

// Whatever a scene asks of the game is answered with true, so no code of the game itself is needed
// here.
bool game::Call(const std::string&) { return true; }

namespace {

// The results don't matter, just that working them out for the whole tree ends well.
void look_at(const host::Object& object) {
  host::set_text(object);
  host::scene_transform(object);
  host::bounds(object);
  for (const host::Object* child : host::drawing_order(object)) look_at(*child);
}

}  // namespace

extern "C" int LLVMFuzzerTestOneInput(const std::uint8_t* bytes, size_t size) {
  host::listen([](const std::string&) {});
  // The fuzzer runs many inputs in one process, so nothing of the last one may remain.
  host::reset_device({});
  host::new_scene();
  host::reset_clock();
  host::read_scene(std::string(bytes, bytes + size), "scene.xml");
  scene::attach("rm_hall", host::LEVEL);
  host::pointer_down({512, 384});
  // Far enough from the press to carry something.
  host::pointer_move({300, 260});
  host::pointer_up({300, 260});
  for (int i = 0; i < 5; ++i) host::skip(1);
  look_at(*host::find(host::ROOT));
  return 0;
}
