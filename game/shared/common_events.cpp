// The story's events: who waits for them, and the queue of those whose screen isn't on view yet.
#include <algorithm>
#include <memory>

#include "shared/chapter.h"
#include "shared/mod_common.h"
#include "shared/mod_room.h"
#include "shared/per_level.h"

namespace common {

namespace {

struct Subscriber {
  std::string room;
  scene::Handler func;
};
struct Events {
  std::map<std::string, std::vector<std::shared_ptr<const Subscriber>>> subscribers;
  std::vector<std::string> order;  // events by their first subscriber
  std::vector<std::shared_ptr<const Subscriber>> queue;
  int taken = 0;  // entries that have left the queue
};
PerLevel<Events> events;

}  // namespace

void AddSubscriber(const std::string& event, scene::Handler handler, const std::string& room) {
  auto& entries = events->subscribers[event];
  if (entries.empty()) events->order.push_back(event);
  entries.push_back(
      std::make_shared<const Subscriber>(Subscriber{cmn::story_is_told ? INSTANT : room, std::move(handler)}));
}

const std::vector<std::string>& GetEvents() { return events->order; }

std::vector<scene::Handler> GetSubscribers(const std::string& event, const std::string& room) {
  std::vector<scene::Handler> found;
  const auto entries = events->subscribers.find(event);
  if (entries == events->subscribers.end()) return found;
  for (const auto& entry : entries->second)
    if (entry->room == room) found.push_back(entry->func);
  return found;
}

void AddSubscribersToQueue(const std::string& event) {
  const auto entries = events->subscribers.find(event);
  if (entries == events->subscribers.end()) return;
  events->queue.insert(events->queue.end(), entries->second.begin(), entries->second.end());
}

void CallRoomEventHandlers(const std::string& room) {
  for (size_t i = 0; i < events->queue.size();) {
    const auto entry = events->queue[i];
    if (entry->room != room && entry->room != INSTANT) {
      ++i;
      continue;
    }
    events->queue.erase(events->queue.begin() + long(i));
    const int taken = ++events->taken;
    if (entry->func) entry->func();
    if (events->taken != taken) i = 0;  // a handler has run the queue, too: what stood here has moved
  }
}

void CallEventHandler(const std::string& event, const std::string& room) {
  AddSubscribersToQueue(event);
  CallRoomEventHandlers(room.empty() ? room::GetCurrent() : room);
}

}  // namespace common
