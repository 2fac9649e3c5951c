#include "host/scene/sight.h"

#include <sstream>

namespace host {

using scene::Kind;
using scene::Point;

namespace {

constexpr double HARDLY_SEEN = 0.1, LOOKED_THROUGH = 0.7;  // opacities: of steam and mist, the latter is more

struct Sight {
  const double widest;  // as wide as its place is only the ground, or light and mist over everything
  std::vector<scene::Name> things = {};
  bool covered = false;  // by something that can't be looked through
};

// Whether it has a picture of its own that is more than light, at this moment of the clip to which it belongs.
bool shows(const Object& o, const Object* clip) {
  if (o.kind == Kind::TEXT || o.kind == Kind::FIELD || o.kind == Kind::PARTICLES || o.name.starts_with("g"))
    return false;
  if (o.icon.empty() && o.drawing.empty() && o.shows.empty() && o.look.empty() && o.picture.empty()) return false;
  std::istringstream look(o.look);
  int stages = 0;
  for (std::string word; look >> word;) {
    stages |= stage_named(word);
    if (is_light(word) || word == "touched" || word == "nothing") return false;
  }
  return !stages || !clip || stages & stage_of(*clip);
}

void look(const Object& o, Point p, double opacity, const Object* clip, Sight& sight) {
  opacity *= o.opacity;
  const Transform place = local_transform(o);
  if (!o.visible || opacity <= HARDLY_SEEN || place.a * place.d == place.b * place.c) return;
  p = place.inverse()(p);
  if (given(o.clip_rect) && !contains(o.clip_rect, p)) return;
  if (o.kind == Kind::ANIMATION || o.kind == Kind::VIDEO) clip = &o;
  const auto children = drawing_order(o);
  auto next = children.rbegin();
  for (; next != children.rend() && (*next)->depth >= 0 && !sight.covered; ++next)
    look(**next, p, opacity, clip, sight);
  if (!sight.covered && hit_area(o).width < sight.widest && hits(o, p) && shows(o, clip)) {
    sight.things.push_back(o.name);
    sight.covered = opacity > LOOKED_THROUGH;
  }
  for (; next != children.rend() && !sight.covered; ++next) look(**next, p, opacity, clip, sight);
}

}  // namespace

Stage stage_of(const Object& animation) {
  return animation.playing ? DURING : shown_for(animation) > 0 ? AFTER : BEFORE;
}

int stage_named(const std::string& word) {
  return word == "before" ? BEFORE : word == "during" ? DURING : word == "after" ? AFTER : 0;
}

bool is_light(const std::string& word) {
  const std::string kind = word.substr(0, word.find(':'));
  return kind == "glow" || kind == "halo" || kind == "star";
}

}  // namespace host

std::vector<scene::Name> scene::seen_at(Point p, const Name& place) {
  const host::Object* o = host::find(place);
  if (!o) return {};
  host::Sight sight{o->size.width > 0 ? o->size.width : 1024};
  if (o->parent) p = host::scene_transform(*o->parent).inverse()(p);
  host::look(*o, p, 1, nullptr, sight);
  if (!sight.covered) sight.things.push_back(place);
  return sight.things;
}
