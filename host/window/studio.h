#pragma once  // Paints pictures on other cores, so that no frame has to wait for one.
#include <atomic>
#include <chrono>
#include <condition_variable>
#include <deque>
#include <memory>
#include <mutex>
#include <thread>

#include "host/window/surface.h"

namespace host {

class Studio {
 public:
  enum Haste { NOW, SOON, AHEAD };  // it is missed; a worse one is shown meanwhile; it may be needed later
  using Clock = std::chrono::steady_clock;
  struct Order {
    std::function<Image()> paint;
    double pixels;
    Haste haste;
    std::atomic<bool> done = false;
    Bitmap picture = {};  // once it is done
  };

  Studio();
  ~Studio();
  // An order that nobody holds any more is not begun.
  std::shared_ptr<Order> order(std::function<Image()> paint, double pixels, Haste);
  void hurry(Order&, Haste);
  void wait_for(const Order&, Clock::time_point at_most);

 private:
  void work();
  std::shared_ptr<Order> next();

  std::mutex mutex;
  std::condition_variable ordered, finished;
  std::deque<std::weak_ptr<Order>> waiting;
  int at_leisure = 0;  // painters at something that isn't missed
  double pixels_at_leisure = 0;
  bool closing = false;
  std::vector<std::thread> painters;
};

}  // namespace host
