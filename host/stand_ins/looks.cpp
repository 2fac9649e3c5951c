/*
 * Sorts the words of a look into a kind, flags, stages and a motion, and keeps the result for
 * later callers. The first word, up to its colon, decides the kind; then each word, the first
 * included, runs through one chain of tests. A word that no test takes clears `known`, unless it
 * is a first word that named the kind or is "nothing".
 */
#include "host/stand_ins/looks.h"

#include <iterator>
#include <mutex>
#include <sstream>
#include <unordered_map>

#include "host/stand_ins/pieces.h"

namespace host {

const Look& read_look(const std::string& text) {
  static std::unordered_map<std::string, Look> known;
  static std::mutex one_at_a_time;
  // Held for the whole parse, so no thread meets a half-filled entry. References into an
  // unordered_map survive its growth, and nothing is erased.
  const std::lock_guard lock(one_at_a_time);
  const auto [entry, fresh] = known.try_emplace(text);
  Look& look = entry->second;
  if (!fresh) return look;
  std::istringstream in(text);
  look.words.assign(std::istream_iterator<std::string>(in), {});
  if (look.words.empty()) return look;
  const std::string& first = look.words[0];
  // "cloth:wine" gives "cloth" and "wine"; without a colon, `min` keeps the start in range and the
  // colour is empty.
  const std::string kind = first.substr(0, first.find(':')),
                    colour = first.substr(std::min(first.size(), kind.size() + 1));
  if (is_light(first))
    look.kind = Look::LIGHT;
  else if (kind == "close")
    look.kind = Look::WALL;
  else if (kind == "movie" || backdrop(look.words))
    look.kind = Look::BACKDROP;
  else if (has({"black", "shade", "plain", "glass", "rod", "filling", "tick"}, kind))
    look.kind = Look::FLAT_PIECE;
  else if (piece(look.words, {1, 1}, 1))
    look.kind = Look::PIECE;
  look.known = colour.empty() || kind == "shot" || colour_named(colour);
  for (const std::string& word : look.words) {
    if (word == "flat")
      look.shadow = Shadow::NONE;
    else if (word == "hangs")
      look.shadow = Shadow::THROWN;
    else if (word == "stands")
      look.shadow = Shadow::STANDING;
    else if (word == "touched")
      look.touched = true;
    else if (word == "bright")
      look.bright = true;
    else if (word == "passing")
      look.passing = true;
    else if (word.starts_with("shot:"))
      look.shot = std::atoi(word.c_str() + 5), look.known &= look.shot > 0;
    else if (const int stage = stage_named(word))
      look.stages |= stage;
    else if (const Motion motion = motion_named(word))
      look.motion = motion;
    else if ((look.kind == Look::BACKDROP || look.kind == Look::WALL) &&
             (has({"tiles", "stone", "cold", "dim", "dark", "day", "lampless"}, word) || word.starts_with("heap:")))
      continue;
    else if (&word != &first || (look.kind == Look::ICON && word != "nothing"))
      look.known = false;
  }
  return look;
}

}  // namespace host
