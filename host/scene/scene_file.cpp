/*
 * Reads scene files, XML in which an element is an object and its attributes are the object's
 * properties, and puts the objects into the running game. An attribute's name picks a function
 * from a table, which reads the text into the field. SceneFile lists the elements first, then
 * removes, makes and hangs them in separate passes, because elements may refer to others further
 * down. An attribute that can't be read is reported and the rest still counts, while a file that
 * can't be parsed changes nothing. For use outside the scene, read_apart makes objects from an
 * element in the same way.
 */
#include "host/scene/scene_file.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <map>
#include <pugixml.hpp>
#include <set>

#include "game.h"
#include "host/files.h"
#include "host/scene/course.h"
#include "host/scene/tree.h"
#include "host/stand_ins/drawings.h"
#include "host/stand_ins/stand_ins.h"
#include "platform/device.h"

namespace host {

using scene::Kind;

namespace {

constexpr int DEEPEST = 100;     // elements within elements
constexpr double LARGEST = 1e6;  // number; nothing on a screen comes near it

// Looked up by what stands before the first underscore: spr_door is a picture. A name without an
// underscore is looked up whole.
const std::map<std::string_view, Kind> PREFIXES = {
    {"spr", Kind::PICTURE},  {"gfx", Kind::PICTURE},   {"btn", Kind::PICTURE}, {"inv", Kind::PICTURE},
    {"gzz", Kind::PICTURE},  {"gho", Kind::PICTURE},   {"gmg", Kind::PICTURE}, {"grm", Kind::PICTURE},
    {"zz", Kind::PICTURE},   {"anm", Kind::ANIMATION}, {"vid", Kind::VIDEO},   {"pfx", Kind::PARTICLES},
    {"fx", Kind::PARTICLES}, {"tmr", Kind::TIMER},     {"txt", Kind::TEXT},    {"ted", Kind::FIELD},
    {"grd", Kind::GRID}};
const std::map<std::string_view, Kind> KINDS = {
    {"node", Kind::NODE},   {"picture", Kind::PICTURE}, {"animation", Kind::ANIMATION},
    {"video", Kind::VIDEO}, {"timer", Kind::TIMER},     {"particles", Kind::PARTICLES},
    {"text", Kind::TEXT},   {"field", Kind::FIELD},     {"grid", Kind::GRID}};

// ---- What an attribute says. Each gives false when it can't be read.

std::vector<std::string_view> split(std::string_view text, char at) {
  // Views into the text, valid only as long as it is. Empty parts are dropped, so blanks may be
  // doubled or follow a comma.
  std::vector<std::string_view> parts;
  while (!text.empty()) {
    const size_t end = std::min(text.find(at), text.size());
    if (end > 0) parts.push_back(text.substr(0, end));
    text.remove_prefix(std::min(end + 1, text.size()));
  }
  return parts;
}

bool read(std::string_view text, double& number) {
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  // The whole text has to be the number, so "12px" fails. The last test also turns down infinity
  // and NaN, which from_chars accepts, and keeps what becomes an int in range.
  return error == std::errc() && end == text.data() + text.size() && std::abs(number) <= LARGEST;
}

// As many numbers as there are places for them.
bool read(std::string_view text, std::initializer_list<double*> numbers) {
  const auto parts = split(text, ' ');
  // Checked first, since std::equal goes by the number of parts alone and would run past the
  // places.
  if (parts.size() != numbers.size()) return false;
  return std::equal(parts.begin(), parts.end(), numbers.begin(), [](auto part, double* to) { return read(part, *to); });
}

bool read(std::string_view text, scene::Rect& r) { return read(text, {&r.x, &r.y, &r.width, &r.height}); }

bool read(std::string_view text, bool& flag) {
  // Also set to false by a text that is refused.
  flag = text == "yes";
  return flag || text == "no";
}

bool read(std::string_view text, int& number) {
  double n = 0;
  if (!read(text, n)) return false;
  // Cuts off the fraction: 2.7 gives 2.
  number = int(n);
  return true;
}

bool read(std::string_view text, std::string& to) {
  to = text;
  return true;
}

bool read(std::string_view text, scene::Colour& colour) {
  unsigned rgb = 0;
  if (text.size() != 7 || text[0] != '#') return false;
  const auto [end, error] = std::from_chars(text.data() + 1, text.data() + 7, rgb, 16);
  if (error != std::errc() || end != text.data() + 7) return false;
  // Shares of 255: #ff8000 gives 1, about 0.502 and 0.
  colour = {(rgb >> 16) / 255.0, (rgb >> 8 & 255) / 255.0, (rgb & 255) / 255.0};
  return true;
}

bool read(std::string_view text, scene::Handler& handler) {
  if (text.empty()) return false;
  // Keeps a copy of the text, because the view leads into the document, which is gone once the
  // file has been read.
  handler = [call = std::string(text)] { game::Call(call); };
  return true;
}

bool read(std::string_view text, std::vector<std::string>& names) {
  const auto parts = split(text, ' ');
  names.assign(parts.begin(), parts.end());
  return !names.empty();
}

bool read_size(std::string_view text, Object& o) {
  scene::Size size;
  if (!read(text, {&size.width, &size.height}) || size.width < 0 || size.height < 0) return false;
  // Not set directly: a grid has to lay out its vertices anew.
  resize(o, size);
  return true;
}

bool read_off(std::string_view text, Object& o) {
  // Words before an unknown one have already taken effect when the text is refused.
  for (const std::string_view flag : split(text, ' ')) {
    if (flag == "visible")
      o.visible = false;
    else if (flag == "active")
      o.active = false;
    else if (flag == "input")
      o.input = false;
    else
      return false;
  }
  return true;
}

bool read_scale(std::string_view text, Object& o) {
  // A single number leaves the fields untouched here, as the count doesn't match; it is then read
  // below for both directions.
  if (read(text, {&o.scale_x, &o.scale_y})) return true;
  if (!read(text, o.scale_x)) return false;
  o.scale_y = o.scale_x;
  return true;
}

// "bounds", "none" or a rectangle; "round" and "round X Y WIDTH HEIGHT" leave out the corners.
bool read_hit(std::string_view text, Object& o) {
  constexpr std::string_view ROUND = "round";
  o.round = text.starts_with(ROUND);
  if (o.round) text.remove_prefix(ROUND.size());
  // With "round" alone nothing is left of the text and the bounds count. With "round 0 0 10 20"
  // hit stays false and the rectangle goes to hit_rect.
  o.hit = o.round ? text.empty() : text == "bounds";
  return o.hit || text == "none" || read(text, o.hit_rect);
}

// "qz 0.8, use 1.2": the first is the one that it shows at the start.
bool read_clips(std::string_view text, Object& o) {
  for (const std::string_view clip : split(text, ',')) {
    const auto parts = split(clip, ' ');
    double seconds = 0;
    if (parts.size() != 2 || !read(parts[1], seconds) || seconds < 0) return false;
    // A clip attribute that stands before this one keeps its choice, and one that stands after it
    // overrides the first clip.
    if (o.clips.empty() && o.clip.empty()) o.clip = parts[0];
    o.clips.emplace(parts[0], seconds);
  }
  return true;
}

// "0.5 3 sub_intro_1, 3.2 6 sub_intro_2": from, to, and the text's identifier.
bool read_subtitles(std::string_view text, Object& o) {
  // Kept as written, and run_subtitles goes through them in that order, so the file has to list
  // them by time.
  for (const std::string_view line : split(text, ',')) {
    const auto parts = split(line, ' ');
    Subtitle subtitle;
    if (parts.size() != 3 || !read(parts[0], subtitle.from) || !read(parts[1], subtitle.to)) return false;
    subtitle.text = parts[2];
    o.subtitles.push_back(subtitle);
  }
  return true;
}

bool read_length(std::string_view text, Object& o) {
  double seconds = 0;
  if (!read(text, seconds) || seconds < 0) return false;
  o.clips[""] = seconds;
  return true;
}

using Read = bool (*)(std::string_view, Object&);
// FIELD is a pointer to a member, and the member's type chooses the read when this is compiled. A
// field of a new type needs a read of its own.
template <auto FIELD>
bool read_field(std::string_view text, Object& o) {
  return read(text, o.*FIELD);
}
template <auto FIELD>
bool read_style(std::string_view text, Object& o) {
  return read(text, o.style.*FIELD);
}

// Each function gives whether it could read the text. So the one for the angle, which turns
// degrees into radians, ends in true and not in the product: an angle of 0 would otherwise count
// as unreadable.
const std::map<std::string_view, Read> ATTRIBUTES = {
    // Where and how it is drawn
    {"at",
     [](auto text, Object& o) {
       return read(text, {&o.x, &o.y});
     }},
    {"size", read_size},
    {"depth", read_field<&Object::depth>},
    {"angle", [](auto text, Object& o) { return read(text, o.angle) && (o.angle *= M_PI / 180, true); }},
    {"scale", read_scale},
    {"offset",
     [](auto text, Object& o) {
       return read(text, {&o.offset_x, &o.offset_y});
     }},
    {"opacity", read_field<&Object::opacity>},
    {"tint", read_field<&Object::tint>},
    {"additive", read_field<&Object::additive>},
    {"cut", read_field<&Object::clip_rect>},
    {"picture", read_field<&Object::picture>},
    {"icon", read_field<&Object::icon>},
    {"drawing", read_field<&Object::drawing>},
    {"shows", read_field<&Object::shows>},
    {"look", read_field<&Object::look>},
    // What it does
    {"off", read_off},
    {"clips", read_clips},
    {"length", read_length},
    {"subtitles", read_subtitles},
    {"clip", read_field<&Object::clip>},
    {"playing", read_field<&Object::playing>},
    {"frame", read_field<&Object::frame>},
    {"time", read_field<&Object::time>},
    {"endless", read_field<&Object::endless>},
    // Texts
    {"text", read_field<&Object::text>},
    {"raw", read_style<&TextStyle::raw>},
    {"font", read_style<&TextStyle::font>},
    {"font_size", read_style<&TextStyle::size>},
    {"colour", read_style<&TextStyle::colour>},
    {"width", read_style<&TextStyle::max_width>},
    {"outline", read_style<&TextStyle::outline>},
    {"align", read_style<&TextStyle::align>},
    // What it answers to
    {"hit", read_hit},
    {"takes", read_field<&Object::takes>},
    {"hands_on", read_field<&Object::hands_on>},
    {"part_of", read_field<&Object::part_of>},
    {"reserves", read_field<&Object::reserved>},
    {"draggable", read_field<&Object::draggable>},
    {"press", read_field<&Object::press>},
    {"release", read_field<&Object::release>},
    {"enter", read_field<&Object::enter>},
    {"leave", read_field<&Object::leave>},
    {"drag_start", read_field<&Object::drag_start>},
    {"drag", read_field<&Object::drag>},
    {"drop", read_field<&Object::drop>},
    {"submit", read_field<&Object::submit>},
    {"end", read_field<&Object::end>}};

// ---- The elements

class SceneFile {
 public:
  explicit SceneFile(const std::string& name) : file(name) {}

  void replace(const pugi::xml_node& scene) {
    list(scene, 0);
    for (const pugi::xml_node& element : elements) scene::remove(element.name());  // before the new ones hang
    for (const pugi::xml_node& element : elements) make(element);
    // Last, when the objects of the file exist: a parent may stand further down than what hangs in
    // it.
    for (const pugi::xml_node& element : elements) hang(element, scene);
  }

  Object& make_apart(const pugi::xml_node& element, std::vector<std::unique_ptr<Object>>& all, int depth = 0) {
    // The list owns the objects, and children only points at them. As the list holds pointers, o
    // stays valid while the calls for the children make it grow.
    Object& o = *all.emplace_back(new_object(kind(element), element.name()));
    describe(o, element);
    for (const pugi::xml_node& child : element.children())
      if (child.type() == pugi::node_element && depth < DEEPEST)
        o.children.push_back(&make_apart(child, all, depth + 1));
    return o;
  }

 private:
  void warn(const std::string& what) { device::warn(file + ": " + what); }

  // Collects parents before their children and goes into an element only once it is accepted, so
  // one that is refused takes its contents along.
  void list(const pugi::xml_node& parent, int depth) {
    for (const pugi::xml_node& element : parent.children()) {
      const Object* old = find(element.name());
      if (element.type() != pugi::node_element) {
        warn("text between the elements of " + std::string(parent.name()));
      } else if (!names.insert(element.name()).second) {
        warn("a second " + std::string(element.name()) + "; it is left out with all that it holds");
      } else if (old && !old->file.empty() && old->file != file) {
        warn(std::string(element.name()) + " belongs to " + old->file + "; it is left out with all that it holds");
      } else if (depth == DEEPEST) {
        warn(std::string(element.name()) + " stands too deep in others; it is left out");
      } else {
        elements.push_back(element);
        list(element, depth + 1);
      }
    }
  }

  // The kind attribute goes before the prefix of the name. An unknown kind is reported, and then
  // the prefix decides, as it does without the attribute.
  Kind kind(const pugi::xml_node& element) {
    const std::string_view name = element.name();
    const auto known = PREFIXES.find(name.substr(0, name.find('_')));
    const Kind usual = known == PREFIXES.end() ? Kind::NODE : known->second;
    const pugi::xml_attribute given = element.attribute("kind");
    const auto named = KINDS.find(given.value());
    if (given && named == KINDS.end()) warn(element.name() + std::string(": no kind \"") + given.value() + "\"");
    return named == KINDS.end() ? usual : named->second;
  }

  void make(const pugi::xml_node& element) {
    Object& o = add(kind(element), element.name());
    describe(o, element);
    wake(o);
    // Only now, when all attributes are in: playing may be written before the clip, frame or time
    // from which it has to start.
    if (o.playing) keep_playing(o);
  }

  void describe(Object& o, const pugi::xml_node& element) {
    const std::string name = element.name();
    o.file = file;
    for (const pugi::xml_attribute& attribute : element.attributes()) {
      const std::string_view key = attribute.name();
      if (key == "kind" || key == "parent") continue;
      const auto known = ATTRIBUTES.find(key);
      if (known == ATTRIBUTES.end())
        warn(name + " has an unknown attribute " + attribute.name());
      else if (!known->second(attribute.value(), o))
        warn(name + ": " + attribute.name() + "=\"" + attribute.value() + "\" can't be read");
    }
    // These steps follow the loop because they depend on several attributes, which may come in any
    // order.
    if (o.look == "nothing" && !element.attribute("size")) resize(o, {});  // it only holds others
    if (o.kind == Kind::NODE && !element.attribute("hit")) o.hit = o.size.width > 0;
    if (!o.drawing.empty()) {
      const std::optional<scene::Size> own = size_of_drawing(o.drawing);
      if (!own) warn(name + ": the drawing " + o.drawing + " is missing or can't be read");
      // A size in the file goes before the drawing's own.
      if (own && !element.attribute("size")) resize(o, *own);
    }
    if (!o.shows.empty() && !find_shown(o.shows)) warn(name + ": there is no " + o.shows + " to show");
  }

  void hang(const pugi::xml_node& element, const pugi::xml_node& scene) {
    const pugi::xml_attribute given = element.attribute("parent");
    // A parent attribute goes before the element in which this one is nested.
    const std::string parent = given ? given.value() : element.parent() == scene ? "" : element.parent().name();
    if (given && !find(parent)) warn(element.name() + std::string(": there is no parent ") + parent);
    scene::attach(element.name(), parent);
    for (const std::string& whole : find(element.name())->part_of)
      if (!find(whole)) warn(element.name() + std::string(" is part of ") + whole + ", which isn't there");
  }

  const std::string& file;
  std::set<std::string> names;
  std::vector<pugi::xml_node> elements;
};

}  // namespace

bool read_scene(const std::string& xml, const std::string& file) {
  pugi::xml_document document;
  const auto result = document.load_buffer(xml.data(), xml.size());
  const pugi::xml_node scene = document.child("scene");
  // Tested before anything is removed, so a file that can't be parsed leaves the objects in the
  // scene as they are.
  if (!result || !scene) {
    device::warn(file + ": " + (result ? "it has no <scene>" : result.description()) + ", near character " +
                 std::to_string(result.offset));
    return false;
  }
  // The listed nodes are handles into the document, so the work has to be done before it goes.
  SceneFile(file).replace(scene);
  return true;
}

// The first in the list is the element itself, followed by what it holds. A missing file or an
// unknown name gives an empty list.
std::vector<std::unique_ptr<Object>> read_apart(const std::string& file, const std::string& name) {
  std::vector<std::unique_ptr<Object>> all;
  pugi::xml_document document;
  document.load_file(file.c_str());
  if (const auto element = document.find_node([&](const pugi::xml_node& one) { return one.name() == name; }))
    SceneFile(file).make_apart(element, all);
  return all;
}

}  // namespace host

// The path comes without its ending. Objects keep the full file name, by which a later load of the
// same file knows that it may replace them.
void scene::load(const std::string& path) {
  const std::filesystem::path file = host::asset(path + ".xml");
  const std::optional<std::string> xml = host::read_file(file);
  if (xml)
    host::read_scene(*xml, file.string());
  else
    device::warn("there is no scene file " + file.string());
}
