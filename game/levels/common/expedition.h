#pragma once  // The expedition shows one location as the story has left it, with what the player has missed there.

namespace common_impl {

void ExpeditionLoadRoom();  // from its PreOpen

}  // namespace common_impl
