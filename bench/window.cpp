// What a frame with 300 icons costs without a graphics card: 60 a second leave 16 ms for each.
#include <SDL2/SDL.h>
#include <benchmark/benchmark.h>

#include <cmath>

#include "host/reset.h"
#include "host/scene/clock.h"
#include "host/scene/tree.h"
#include "host/window/icons.h"
#include "host/window/painter.h"

namespace {

enum { STILL, TURNED, MOVING };

void frame_with_300_icons(benchmark::State& state, int how) {
  constexpr const char* ICONS[] = {"🗝️", "🔔", "🎻", "🦉", "🍎", "📕", "⚓", "🧲", "👑", "🎩"};
  SDL_SetHint(SDL_HINT_VIDEODRIVER, "dummy");
  SDL_InitSubSystem(SDL_INIT_VIDEO);
  host::open_fonts();
  SDL_Window* window = SDL_CreateWindow("", 0, 0, 1024, 768, 0);
  SDL_Renderer* renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_SOFTWARE);

  host::reset_device({{"assets", "assets"}});
  host::new_scene();
  host::reset_clock();
  host::add(scene::Kind::NODE, "rm_bench").look = "room:plum";
  scene::attach("rm_bench", host::LEVEL);
  for (int i = 0; i < 300; ++i) {
    const std::string name = "spr_bench_" + std::to_string(i);
    host::Object& o = host::add(scene::Kind::PICTURE, name);
    o.icon = ICONS[i % 10];
    o.size = {70, 70};
    o.x = 40 + i * 37 % 950, o.y = 60 + i * 91 % 650;
    if (how == TURNED) o.angle = i * 0.1;
    if (how == MOVING && i < 60) o.look = i % 3 ? "floats" : "sways";
    scene::attach(name, "rm_bench");
  }

  {
    host::Painter painter(renderer);
    const auto draw = [&] {
      host::tick();
      painter.draw(*host::find(host::ROOT), {}, {0, 0, 1024, 768});
      SDL_RenderPresent(renderer);
    };
    for (int i = 0; i < 10; ++i) draw();  // the pictures are made
    for (auto _ : state) draw();
  }
  SDL_DestroyRenderer(renderer);
  SDL_DestroyWindow(window);
  host::close_fonts();
  SDL_Quit();
}
BENCHMARK_CAPTURE(frame_with_300_icons, still, STILL)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK_CAPTURE(frame_with_300_icons, turned, TURNED)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK_CAPTURE(frame_with_300_icons, moving, MOVING)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
