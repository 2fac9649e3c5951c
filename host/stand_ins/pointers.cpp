#include "host/stand_ins/pointers.h"

#include <algorithm>

#include "host/stand_ins/icons.h"
#include "host/stand_ins/pieces.h"

namespace host {

namespace {

struct Pointer {
  const char *name, *icon;  // without an icon it is an arrow
  int x, y;
};
// The spots are pixels from the top left corner of the finished picture, so they must change along
// with its size or drawing: cursor_right points at 36, 18, close to the right edge, and
// cursor_left at 3, 18.
constexpr Pointer POINTERS[] = {{"assets/cursors/cursor", "", 3, 3},
                                {"assets/cursors/cursor_loupe", "🔍", 14, 14},
                                {"assets/cursors/cursor_get", "✋", 18, 4},
                                {"assets/cursors/cursor_get_w", "🤚", 18, 4},
                                {"assets/cursors/cursor_hand", "👆", 15, 3},
                                {"assets/cursors/cursor_hand_w", "👆🏻", 15, 3},
                                {"assets/cursors/cursor_use", "🤏", 8, 20},
                                {"assets/cursors/cursor_down", "👇", 18, 36},
                                {"assets/cursors/cursor_up", "👆", 15, 3},
                                {"assets/cursors/cursor_left", "👈", 3, 18},
                                {"assets/cursors/cursor_right", "👉", 36, 18},
                                {"assets/cursors/cursor_finger", "👆", 15, 3},
                                {"assets/cursors/cursor_dialog", "💬", 20, 20},
                                {"assets/cursors/cursor_lock", "🔒", 20, 20},
                                {"up", "⬆️", 20, 4},
                                {"question", "❓", 20, 20}};

}  // namespace

// The name has to match whole, without a file ending; one that isn't listed gives nothing.
std::optional<PointerArt> pointer_art(const std::string& picture) {
  const auto pointer = std::ranges::find(POINTERS, picture, &Pointer::name);
  if (pointer == std::end(POINTERS)) return {};
  PointerArt art = {Image(40, 40), pointer->x, pointer->y};
  // The icon keeps two pixels free on each side, as 2 + 36 + 2 makes 40.
  if (*pointer->icon)
    lay_icon(art.image, pointer->icon, {2, 2, 36, 36}, {1, 1, 1, 1});
  else
    paint(art.image, 1, 1, *piece({"pointer"}, {40, 40}, 1));
  return art;
}

}  // namespace host
