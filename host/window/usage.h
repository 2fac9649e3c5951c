#pragma once  // What --help says. ./play reads the lines from here, so that nobody waits for a build to see them.

namespace host {

inline constexpr char USAGE[] = R"(
play [KEY=VALUE ...]            the game in its window
play level=test                 a small house to try its parts in, with players of its own
play --story FILE               a story, as fast as it goes
  --watch                       in the window, at the game's own pace
  --restarts                    ends the program and starts it again after every change of room
  --log FILE                    writes down all that happens
  --pictures FOLDER             keeps a picture of the window after each step
  --saves FOLDER                leaves the players' saves there, for `start profiles=FOLDER`
)";

}  // namespace host
