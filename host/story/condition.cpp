/*
 * Answers conditions given as words with a Verdict: whether it holds and, for some, what is the
 * case instead. check() sends a saved path or an object's property through compare() and looks
 * other first words up in a table of questions. What is badly put throws a Failure instead of
 * counting as false, so that `not` can't turn a slip into a success.
 */
#include "host/story/condition.h"

#include <cmath>
#include <cstdlib>
#include <functional>
#include <map>

#include "game.h"
#include "host/input/fingers.h"
#include "host/input/pointer.h"
#include "host/record.h"
#include "host/scene/tree.h"
#include "host/sound.h"
#include "host/store/store.h"
#include "host/story/hand.h"

namespace host {

namespace {

// An object's properties, by their names in scene.h.
const std::map<std::string, Value (*)(const Object&)> PROPERTIES = {
    {"exists", [](const Object&) -> Value { return true; }},
    {"x", [](const Object& o) -> Value { return o.x; }},
    {"y", [](const Object& o) -> Value { return o.y; }},
    {"depth", [](const Object& o) -> Value { return o.depth; }},
    {"angle", [](const Object& o) -> Value { return o.angle; }},
    {"scale_x", [](const Object& o) -> Value { return o.scale_x; }},
    {"scale_y", [](const Object& o) -> Value { return o.scale_y; }},
    {"opacity", [](const Object& o) -> Value { return o.opacity; }},
    {"visible", [](const Object& o) -> Value { return o.visible; }},
    {"active", [](const Object& o) -> Value { return o.active; }},
    {"input", [](const Object& o) -> Value { return o.input; }},
    {"draggable", [](const Object& o) -> Value { return o.draggable; }},
    {"parent", [](const Object& o) -> Value { return o.parent ? o.parent->name : ""; }},
    {"picture", [](const Object& o) -> Value { return o.picture; }},
    {"clip", [](const Object& o) -> Value { return o.clip; }},
    {"playing", [](const Object& o) -> Value { return o.playing; }},
    {"frame", [](const Object& o) -> Value { return scene::get(o.name)->frame; }},
    {"time", [](const Object& o) -> Value { return scene::get(o.name)->time; }},
    {"text", [](const Object& o) -> Value { return o.text; }},
    {"raw", [](const Object& o) -> Value { return o.style.raw; }},
};

// The property is looked up before the object, so a misspelt one throws even while the object is
// missing. A missing object gives an absent Value, which makes `door.exists` fail without an
// error.
Value property(const std::string& what) {
  const size_t dot = what.find('.');
  const auto known = PROPERTIES.find(what.substr(dot + 1));
  if (known == PROPERTIES.end()) throw Failure("an object has no property " + what.substr(dot + 1));
  const Object* o = find(what.substr(0, dot));
  return o ? known->second(*o) : Value();
}

// "progress.std.common.chapter": down through maps, and lists by number from 0 on.
Value entry(const Value& table, const std::string& path) {
  const Value* at = &table;
  // For "slots.2" the first key starts at 0 and the second at 6; after that `from` is 8, past the
  // length of 7, and the loop ends. A key is tried as an index first and looked up by name when
  // the list is too short for it.
  for (size_t from = 0; from <= path.size();) {
    const std::string key = path.substr(from, path.find('.', from) - from);
    const Value::List& list = at->list();
    const size_t number = std::strtoul(key.c_str(), nullptr, 10);
    at = number < list.size() ? &list[number] : &(*at)[key];
    from += key.size() + 1;
  }
  return *at;
}

// Absent values equal nothing, so `!=` holds for them. A number needs the whole word to be a
// number and may differ by less than 0.001: 0.2999 equals "0.3", but 5 doesn't equal "5x".
bool equal(const Value& value, const std::string& wanted) {
  if (value.as<bool>() && (wanted == "yes" || wanted == "no")) return value.truth() == (wanted == "yes");
  if (!value.as<double>()) return !value.absent() && value.written() == wanted;
  char* end;
  const double number = std::strtod(wanted.c_str(), &end);
  return !*end && std::abs(value.number() - number) < 0.001;
}

// `rest` is an operator and a value, or nothing: then it has to be more than no, 0 or empty.
Verdict compare(const Value& value, const Words& rest) {
  // Worked out before the comparison, for a condition that fails has to tell what it found.
  const std::string instead = value.absent() ? "it isn't there" : "it is " + value.written();
  const bool something = value.truth() || !value.text().empty() || value.as<Value::Map>() || value.as<Value::List>();
  if (rest.empty()) return {something, instead};
  if (rest.size() != 2) throw Failure("say it as: NAME.PROPERTY = VALUE");
  // Comes after the bare form has returned: a map or a list can be asked for, but not compared.
  if (value.as<Value::Map>() || value.as<Value::List>()) throw Failure("it holds several values: name one of them");
  const std::string& sign = rest[0];
  if (sign == "=") return {equal(value, rest[1]), instead};
  if (sign == "!=") return {!equal(value, rest[1]), instead};
  // Only numbers can be less or greater. For text or an absent value both signs give no, and so
  // `not` before either holds.
  if (sign == "<") return {value.as<double>() && value.number() < std::strtod(rest[1].c_str(), nullptr), instead};
  if (sign == ">") return {value.as<double>() && value.number() > std::strtod(rest[1].c_str(), nullptr), instead};
  throw Failure("there is no comparison " + sign);
}

// An unknown element throws, for otherwise a misspelt one would pass as not done yet.
bool is_done(const std::string& element) {
  const std::optional<bool> done = game::IsDone(element);
  if (!done) throw Failure("there is no element " + element);
  return *done;
}

// Checked here because a name without the prefix would otherwise just be an item that the player
// doesn't have.
bool has(const std::string& item) {
  if (!item.starts_with("inv_")) throw Failure("the name of an item begins with inv_");
  return game::HasItem(item);
}

// Searches the object and everything below it, and stops at the first video that is running with
// exactly this path.
bool video_playing(const Object& o, const std::string& path) {
  if (o.kind == scene::Kind::VIDEO && o.playing && o.picture == path) return true;
  for (const Object* child : o.children)
    if (video_playing(*child, path)) return true;
  return false;
}

// Of what is no whole path `not playing` would always hold.
bool is_playing(const std::string& path) {
  // Any dot in the path is refused, not only one before an ending: "assets/music/hall" will do,
  // "assets/music/hall.ogg" won't.
  if (!path.starts_with("assets/") || path.find('.') != path.npos)
    throw Failure("the path of what plays begins with assets/ and has no ending, as --log writes it: not " + path);
  // Sounds are asked for first; the walk through the whole tree for a video follows only when none
  // matches.
  return playing(path) || video_playing(*find(ROOT), path);
}

// check() compares `words` with what was given before it calls `ask`, so the functions below can
// use w[0] and w[1] without looking. A new question has to state its count correctly.
struct Question {
  size_t words;  // that follow
  Verdict (*ask)(const Words&);
};
const std::map<std::string, Question> QUESTIONS = {
    {"screen",
     {1,
      [](const Words& w) -> Verdict {
        // The screen has no name during a transition, so the condition fails then, whichever
        // screen is asked for.
        const std::string screen = game::Screen();
        return {screen == w[0], screen.empty() ? "a transition is under way" : "it is " + screen};
      }}},
    {"open",
     {1,
      [](const Words& w) -> Verdict {
        return {game::IsOpen(w[0]), ""};
      }}},
    {"zoomable",
     {0,
      [](const Words&) -> Verdict {
        return {zoomable(), ""};
      }}},
    {"free",
     {0,
      [](const Words&) -> Verdict {
        return {game::IsFree(), ""};
      }}},
    {"done",
     {1,
      [](const Words& w) -> Verdict {
        return {is_done(w[0]), ""};
      }}},
    {"has",
     {1,
      [](const Words& w) -> Verdict {
        return {has(w[0]), ""};
      }}},
    {"playing",
     {1,
      [](const Words& w) -> Verdict {
        return {is_playing(w[0]), ""};
      }}},
    {"sent",
     {1,
      [](const Words& w) -> Verdict {
        return {record().sent.contains(std::atoi(w[0].c_str())), ""};
      }}},
    {"can",
     {2,
      [](const Words& w) -> Verdict {
        if (w[0] != "press") throw Failure("say it as: can press NAME");
        // The press is not carried out: reach() tells where the thing could be touched, or why it
        // can't be.
        const Reach reached = reach(w[1]);
        return {reached.at.has_value(), reached.why};
      }}},
};

}  // namespace

Verdict check(const Words& condition) {
  if (condition.empty()) throw Failure("a condition is missing");
  const std::string& first = condition[0];
  const Words rest(condition.begin() + 1, condition.end());
  // Only the answer is turned round; the reason is dropped, since it would explain the opposite. A
  // lone `not` ends in the Failure for a missing condition.
  if (first == "not") return {!check(rest).holds, ""};
  if (first == "saved" || first == "stored") {
    if (rest.empty()) throw Failure("say it as: " + first + " PATH = VALUE");
    // `saved` takes the table from the game as it runs, `stored` reads the current profile's file,
    // so the two can differ until a save has reached the disk.
    const Value table = first == "saved" ? game::Saved() : stored();
    return compare(entry(table, rest[0]), {rest.begin() + 1, rest.end()});
  }
  // A dot marks an object's property. This comes before the table, so the name of a question can't
  // contain one.
  if (first.find('.') != first.npos) return compare(property(first), rest);
  const auto known = QUESTIONS.find(first);
  if (known == QUESTIONS.end()) throw Failure("there is no condition " + first);
  if (rest.size() != known->second.words)
    throw Failure("a condition " + first + " takes " + std::to_string(known->second.words) + " words more");
  return known->second.ask(rest);
}

}  // namespace host
