#pragma once  // Passages, by the bare name of where they lead.
#include <string>
#include <vector>

#include "shared/mod_common.h"
#include "shared/this_game.h"

namespace common_impl {

void GotoZz(const std::string& place, const std::string& frame = "over_frame", const common::Zoom& = {});
bool LeadsToGame(const std::string& gate);  // to a hidden-object scene or a mini-game
void GateMouseEnter(Cursor, const std::string& place, const std::string& gate);
void ShowWayBack(const std::string& gate, scene::Point);  // gives it the sign with the arrow, at that place of the view
void GateMouseLeave(const std::string& gate);
// Once all these elements are done, nothing leads into a location's close-up any more. Without a list it stays open.
void SetRoomEvents(const std::string& location, const std::string& zz, const std::vector<std::string>& elements);
void CheckZz(const std::string& location, const std::string& zz,
             const std::string& piece = "");  // the puzzle piece there

// ---- No chapter uses these

void GotoRm(const std::string& location);
void GotoHo(const std::string& scene);
void GotoMg(const std::string& game);

}  // namespace common_impl
