#pragma once  // Game time. It moves in steps of a hundredth of a second, and nothing happens between two steps.
#include <functional>

namespace host {

inline constexpr double TICK = 0.01;

double now();        // seconds since the program's start
long long moment();  // the same in millionths
long long millionths(double seconds);
// Runs everything that falls due in the next step: animations, clips and timers in the order in which they are due,
// then in which they were started.
void tick();
// Without a window nothing needs to be seen on the way: skips the steps in which nothing is due, up to `seconds`, and
// runs the next one that counts. Gives the time that has passed: at least one step.
double skip(double seconds);
void pass(double seconds);  // the same, again and again until they are over
// Every call into the game goes through here. It runs a copy: a handler may delete its own object.
void call(std::function<void()> handler);
// For whoever measures them: told as each outermost call begins, and as it has ended.
extern std::function<void(bool begins)> watch_calls;
// Once the running call into the game has returned, with all that called it; without one, at the end of the next.
void when_idle(std::function<void()>);

}  // namespace host
