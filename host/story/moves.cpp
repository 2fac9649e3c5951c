/*
 * Splits the lines of a story into words and carries out those that are moves of the player. One
 * table gives each verb its word count and the function that makes the move. `wrong_with_move` has
 * to accept a line before `make_move` gets it, because the functions index their words without
 * counting them again. `make_move` then keeps aimed moves clear of the widgets' areas and hands
 * the words after the verb to the table's function.
 */
#include "host/story/moves.h"

#include <cctype>
#include <cmath>
#include <cstdlib>
#include <map>

#include "host/input/pointer.h"
#include "host/reset.h"
#include "host/story/areas.h"

namespace host {

namespace {

// NAME, X Y, or NAME X Y.
Place place_in(const Words& words) {
  if (words.size() == 1) return {words[0]};
  return {words.size() == 3 ? words[0] : "", scene::Point{number(words[words.size() - 2]), number(words.back())}};
}

void key(const Words& words, const Run&) {
  const bool alt = words.size() == 2;
  if (alt && words[0] != "alt") throw Failure("say it as: key CODE, or key alt CODE");
  key_down(int(number(words.back())), alt);
}

// Declared ahead because the table names it, and it looks moves up in the table itself.
void attempt(const Words& move, const Run&);

struct Move {
  WordCount words;
  void (*make)(const Words&, const Run&);
  bool aims = false;  // at things that have to keep clear of the widgets' areas
};
const std::map<std::string, Move> MOVES = {
    {"press", {{1, 3}, [](const Words& w, const Run& run) { press(place_in(w), run); }, true}},
    {"doubleclick", {{1, 3}, [](const Words& w, const Run& run) { double_click(place_in(w), run); }, true}},
    {"drag", {{2, 4}, [](const Words& w, const Run& run) { drag(w[0], place_in(rest(w)), run); }, true}},
    {"hover", {{1, 3}, [](const Words& w, const Run& run) { hover(place_in(w), run); }}},
    {"hold", {{1, 3}, [](const Words& w, const Run& run) { hold(place_in(w), run); }, true}},
    {"move", {{1, 3}, [](const Words& w, const Run& run) { move(place_in(w), run); }}},
    {"release", {{0, 0}, [](const Words&, const Run&) { release(); }}},
    {"drop", {{1, 3}, [](const Words& w, const Run& run) { drop(place_in(w), run); }, true}},
    {"tap", {{1, 3}, [](const Words& w, const Run& run) { tap(place_in(w), run); }}},
    {"pinch", {{2, 4}, [](const Words& w, const Run& run) { pinch(place_in(rest(w)), number(w[0]), run); }}},
    {"pan", {{2, 2}, [](const Words& w, const Run& run) { pan(*place_in(w).point, run); }}},
    {"key", {{1, 2}, key}},
    {"type", {{1, 1}, [](const Words& w, const Run&) { type_text(w[0]); }}},
    {"wait", {{1, 1}, [](const Words& w, const Run& run) { run(number(w[0])); }}},
    {"seed", {{1, 1}, [](const Words& w, const Run&) { reset_chance(std::strtoull(w[0].c_str(), nullptr, 10)); }}},
    {"try", {{1, 99}, attempt}},
};

void attempt(const Words& move, const Run& run) {
  // Only a Failure is swallowed; another exception goes on to the caller.
  try {
    MOVES.at(move[0]).make(rest(move), run);
  } catch (const Failure&) {  // something came in between
  }
}

}  // namespace

Words words_of(const std::string& line) {
  Words words;
  bool quoted = false, inside = false;
  for (const char c : line) {
    // A `#` within a word or between quotes is kept as a character.
    if (!quoted && !inside && c == '#') break;
    if (!quoted && std::isspace(static_cast<unsigned char>(c))) {
      inside = false;
      continue;
    }
    // A quote opens a word too, so `""` gives an empty one, and `a"b c"d` gives the single word
    // `ab cd`.
    if (!inside) words.emplace_back();
    inside = true;
    if (c == '"')
      quoted = !quoted;
    else
      words.back() += c;
  }
  return words;
}

// Needs at least one word, as `begin() + 1` would otherwise lie past the end.
Words rest(const Words& words) { return {words.begin() + 1, words.end()}; }

double number(const std::string& word) {
  char* end;
  const double read = std::strtod(word.c_str(), &end);
  // The whole word has to be read: `12px` fails, and so do `inf` and `1e999`. An empty word needs
  // its own test, since `*end` is zero there too.
  if (word.empty() || *end || !std::isfinite(read)) throw Failure(word + " is no number");
  return read;
}

Settings settings_in(const Words& words) {
  Settings settings;
  for (const std::string& word : words) {
    // Parted at the first `=`, so `a=b=c` sets `a` to `b=c`.
    const size_t sign = word.find('=');
    if (sign == word.npos) throw Failure("say it as: KEY=VALUE");
    settings[word.substr(0, sign)] = word.substr(sign + 1);
  }
  return settings;
}

std::string WordCount::wrong_with(const Words& words) const {
  return words.size() < least ? "it has too few words" : words.size() > most ? "it has too many words" : "";
}

std::string wrong_with_move(const Words& words) {
  const auto move = MOVES.find(words[0]);
  if (move == MOVES.end()) return "there is no step " + words[0];
  // The inner move is checked here, so a mistyped verb is found on reading, before `attempt` looks
  // it up.
  if (words[0] == "try" && words.size() > 1) return wrong_with_move(rest(words));
  return move->second.words.wrong_with(rest(words));
}

void make_move(const Words& words, const Run& run) {
  const Move& move = MOVES.at(words[0]);
  const Words names = rest(words);
  // True when coordinates are given: `press a` and `drag a b` name objects only, while `press 300
  // 200` and `drag a 300 200` hold a point.
  const bool point = names.size() > (words[0] == "drag" ? 2 : 1);  // which a story spells out is its own affair
  if (move.aims && !point)
    for (const std::string& name : names) keep_clear_of_areas(name);
  move.make(names, run);
}

}  // namespace host
