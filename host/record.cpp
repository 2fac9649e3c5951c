/*
 * Holds one run's record and hands each line to a single taker: `captured`, else `listener`, else
 * the terminal.
 */
#include "host/record.h"

#include <iostream>

#include "host/reset.h"

namespace {

host::Record seen;
host::Listener listener, captured;

}  // namespace

host::Record& host::record() { return seen; }

// `listener` stays, so it hears the next run too.
void host::reset_record() {
  seen = {};
  captured = {};
}

void host::listen(Listener l) { listener = std::move(l); }
void host::capture(Listener l) { captured = std::move(l); }

void host::write_line(const std::string& line) {
  if (captured)
    captured(line);
  else if (listener)
    listener(line);
  else
    std::clog << line << '\n';
}
