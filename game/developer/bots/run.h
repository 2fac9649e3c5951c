#pragma once  // A bot's run: one chain of steps at a quicker pace, from its start until it stops or the level ends.
#include <set>
#include <string>
#include <vector>

#include "levels/common/hint.h"
#include "platform/scene.h"

namespace bot {

// The setting bot.<key>. A number that can't be read is as none; a flag is "true", or else it is off.
double BotGetConfigParam(const std::string& key, double otherwise);
bool BotGetConfigParam(const std::string& key, bool otherwise);

// A moment after the level's load, with bot.start: in the menu presses that chapter's key, in a chapter starts the bot.
// `resume` is asked first, and says whether it has done something else.
void BotForceStart(scene::Handler start, std::function<bool()> resume = {});

void BeginRun(double speed);
bool IsRunning();
void EndRun();
void GiveUp();                               // the usual pace again; with bot.start the program ends
scene::Handler InRun(scene::Handler);        // does nothing once this run is over, even if another has begun
void Later(double seconds, scene::Handler);  // in this run

void BotLog(const std::string& text);
void Force(const std::string& element);  // completes what the bot couldn't, and says so

// The first that is undone and not passed over; "": none.
std::string NextElement(const std::vector<std::string>& order, const std::set<std::string>& passed_over = {});
const common_impl::Hint* FindHint(const std::string& element);
bool IsGameOver();

}  // namespace bot
