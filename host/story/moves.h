#pragma once  // What a player does, in the words of a story: `press spr_key`, `drag inv_key 300 200`, `wait 2`.
#include <cstddef>
#include <string>

#include "host/session.h"
#include "host/story/condition.h"
#include "host/story/hand.h"

namespace host {

Words words_of(const std::string& line);  // spaces part them, except between quotes; # begins a comment
Words rest(const Words&);                 // without the first
double number(const std::string& word);   // throws a Failure
Settings settings_in(const Words&);       // KEY=VALUE each; throws a Failure

struct WordCount {  // after a step's verb
  size_t least, most;
  std::string wrong_with(const Words&) const;  // "": nothing
};

std::string wrong_with_move(const Words&);  // as it is written; "": nothing
void make_move(const Words&, const Run&);   // throws a Failure

}  // namespace host
