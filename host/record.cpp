#include "host/record.h"

#include <iostream>

#include "host/reset.h"
#include "platform/developer.h"

namespace {

host::Record seen;
host::Listener listener, capture;

}  // namespace

host::Record& host::record() { return seen; }

void host::reset_record() {
  seen = {};
  capture = {};
}

void host::listen(Listener l) { listener = std::move(l); }
void developer::capture_trace(host::Listener l) { capture = std::move(l); }

void host::write_line(const std::string& line) {
  if (capture)
    capture(line);
  else if (listener)
    listener(line);
  else
    std::clog << line << '\n';
}
