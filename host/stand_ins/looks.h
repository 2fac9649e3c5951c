#pragma once  // The words of an object's `look`. docs/scenes.md says what each of them shows.
#include <optional>
#include <string>

#include "host/scene/sight.h"
#include "host/stand_ins/backdrops.h"
#include "host/stand_ins/motions.h"

namespace host {

enum class Shadow { NONE, THROWN, STANDING };

struct Look {
  Terms words;
  enum { ICON, PIECE, FLAT_PIECE, LIGHT, WALL, BACKDROP } kind = ICON;
  std::optional<Shadow> shadow;
  Motion motion = nullptr;
  int stages = 0;
  int shot = 0;  // the caption of a film that it is the picture of
  bool touched = false, bright = false, passing = false;
  bool known = true;  // each of its words
};

const Look& read_look(const std::string&);  // once for each text; any thread may ask
inline bool known_look(const std::string& look) { return read_look(look).known; }
inline bool is_backdrop(const std::string& look) { return read_look(look).kind == Look::BACKDROP; }

}  // namespace host
