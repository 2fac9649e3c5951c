#include "platform/messages.h"

#include <map>

#include "host/reset.h"

namespace messages {

namespace {
std::map<int, std::pair<std::string, Receiver>> subscriptions;  // in the order in which they came
int last = 0;
}  // namespace

int subscribe(const std::string& message, Receiver receiver) {
  subscriptions.emplace(++last, std::pair(message, std::move(receiver)));
  return last;
}

void unsubscribe(int subscription) { subscriptions.erase(subscription); }

void send(const std::string& message, const Value& parameters) {
  const int newest = last;  // who subscribes meanwhile hears the next one
  for (auto s = subscriptions.begin(); s != subscriptions.end() && s->first <= newest;) {
    const int id = s->first;
    if (s->second.first == message) {
      const Receiver receiver = s->second.second;  // it may unsubscribe itself
      receiver(parameters);
    }
    s = subscriptions.upper_bound(id);
  }
}

}  // namespace messages

void host::reset_messages() { messages::subscriptions.clear(); }
