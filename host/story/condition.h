#pragma once  // What a story can ask of the game: `screen rm_lobby`, `not can press gzz_lobby_wall`, `spr_key.x > 300`.
#include <string>
#include <vector>

namespace host {

using Words = std::vector<std::string>;

struct Verdict {
  bool holds = false;
  std::string instead;  // what is there, where that helps
};
Verdict check(const Words& condition);  // throws a Failure when there is no such condition

}  // namespace host
