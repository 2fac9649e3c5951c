#pragma once  // One run of the program, from its start to its closing.
#include <map>
#include <string>

namespace host {

// platform=pc, developer=no, editor=no, audio=yes, seed=1, profiles=FOLDER, assets=FOLDER:FOLDER (the first that has a
// file counts), documents=FOLDER (files that the player is given are only noted without it), language=en, model=,
// tablet=no, expansion=, start_allowed=yes, consent=0, full_screen_forced=no, wide= (yes or no, whatever the options
// say), wide_display=no (yes: the view is wide until the player has chosen), level= and parameter= (where the game
// starts, in place of the menu), hint_time_casual=, hint_time_adv=, skip_time_casual= and skip_time_adv= (seconds of
// recharge), and any value that the game asks for through device::setting.
using Settings = std::map<std::string, std::string>;
bool is_platform_setting(const std::string& key);

void open(const Settings&);  // a new program: empty scene, clock at 0, first start of the game
void close();                // as if the player closed the window
bool closed();               // the game has asked to quit

}  // namespace host
