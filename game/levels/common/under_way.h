#pragma once  // What takes its time while the player is kept out: a step of the story, a puzzle's move.
//
// The lock is one switch, and a zoom or the back key may let go of it meanwhile. It is taken again whenever a place
// comes back on view.
#include <functional>

namespace under_way {

// Locks, and gives the handler for the end, which unlocks and runs `end`. Once nobody holds that handler any more, and
// while `goes_on` says that it stands still, nothing waits for it.
[[nodiscard]] std::function<void()> Begin(std::function<void()> end, std::function<bool()> goes_on = {});
bool IsAny();
void Afterwards(std::function<void()>);  // once the last of them has ended; in place of an earlier wish

// The player looks elsewhere: what he has left stands still, unheard, and goes on when he is back.
void StandStill(bool);

}  // namespace under_way
