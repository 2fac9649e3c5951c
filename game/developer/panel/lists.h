#pragma once  // The panel's lists, of which one is open at most: screens, elements, the console, and sounds.

namespace cheater {

inline constexpr const char* LISTS[] = {"room", "progress", "execute", "music"};

void InitLists();

}  // namespace cheater
