#include "host/window/studio.h"

#include <SDL2/SDL.h>
#include <sys/resource.h>
#include <unistd.h>

#ifdef __GLIBC__
#include <malloc.h>
#endif

namespace host {

namespace {
constexpr int GIVING_WAY = 10;  // how much nicer a painter is than the frame
}

Studio::Studio() {
#ifdef __GLIBC__
  // Else each thread would keep for good the memory of the largest picture that it ever painted.
  mallopt(M_MMAP_THRESHOLD, 1 << 20);
  mallopt(M_ARENA_MAX, 2);
#endif
  for (unsigned n = std::clamp(std::thread::hardware_concurrency(), 3u, 4u); n > 0; --n)
    painters.emplace_back([this] { work(); });
}

Studio::~Studio() {
  std::unique_lock lock(mutex);
  closing = true;
  lock.unlock();
  ordered.notify_all();
  for (std::thread& painter : painters) painter.join();
}

std::shared_ptr<Studio::Order> Studio::order(std::function<Image()> paint, double pixels, Haste haste) {
  const std::shared_ptr<Order> fresh(new Order{std::move(paint), pixels, haste});
  const std::lock_guard lock(mutex);
  waiting.push_back(fresh);
  ordered.notify_one();
  return fresh;
}

void Studio::hurry(Order& order, Haste haste) {
  const std::lock_guard lock(mutex);
  if (haste >= order.haste) return;
  order.haste = haste;
  ordered.notify_one();
}

void Studio::wait_for(const Order& order, Clock::time_point at_most) {
  std::unique_lock lock(mutex);
  finished.wait_until(lock, at_most, [&] { return order.done.load(); });
}

// Some painters stay free for what will be missed, and few large pictures are in memory at a time.
std::shared_ptr<Studio::Order> Studio::next() {
  std::erase_if(waiting, [](const std::weak_ptr<Order>& order) { return order.expired(); });
  const auto has_room = [&](const Order& order) {
    return order.haste == NOW || at_leisure == 0 || pixels_at_leisure + order.pixels < 600'000;
  };
  for (const Haste haste : {NOW, SOON, AHEAD}) {
    if (at_leisure >= (haste == SOON ? 2 : 1) && haste != NOW) break;
    for (auto at = waiting.begin(); at != waiting.end(); ++at)
      if (auto order = at->lock(); order && order->haste == haste && has_room(*order)) return waiting.erase(at), order;
  }
  return nullptr;
}

void Studio::work() {
  // Of this thread and those that it starts: with many pictures at once, they would take the frame's core, too.
  setpriority(PRIO_PROCESS, id_t(gettid()), getpriority(PRIO_PROCESS, 0) + GIVING_WAY);
  std::unique_lock lock(mutex);
  while (!closing) {
    const std::shared_ptr<Order> order = next();
    if (!order) {
      ordered.wait(lock);
      continue;
    }
    const bool leisure = order->haste != NOW;
    if (leisure) ++at_leisure, pixels_at_leisure += order->pixels;
    lock.unlock();
    order->picture = bitmap_of(order->paint());
    lock.lock();
    if (leisure) --at_leisure, pixels_at_leisure -= order->pixels;
    order->done = true;
    finished.notify_all();
    if (leisure) ordered.notify_all();
  }
  SDL_TLSCleanup();  // what was wrong with a picture that this thread couldn't read
}

}  // namespace host
