#pragma once  // What a run has told the outside, for whoever watches it: a story, a test.
#include <functional>
#include <set>
#include <string>
#include <vector>

namespace host {

struct Record {
  std::set<std::string> warnings;   // each is written once, however often the game comes upon it
  std::multiset<int> sent;          // analytics events
  std::set<std::string> settings;   // that were asked for
  std::string page;                 // the last one that was opened
  std::vector<std::string> copied;  // files given to the player
};
Record& record();

// Each line of the debug output as it comes: what the game traces, warnings, and what the outside is asked for. Without
// a listener they go to the terminal.
using Listener = std::function<void(const std::string& line)>;
void listen(Listener);
void capture(Listener);  // goes before that one, until the next run
void write_line(const std::string&);

}  // namespace host
