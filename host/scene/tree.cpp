// The scene tree: its objects are made, found, changed and moved here.
#include "host/scene/tree.h"

#include <algorithm>
#include <unordered_set>

#include "host/input/fingers.h"
#include "host/input/pointer.h"
#include "host/scene/course.h"
#include "platform/device.h"

namespace host {

using scene::Change;

namespace {

using Objects = std::unordered_map<std::string, std::unique_ptr<Object>>;

// Leaves the child's former parent alone: unhang it first, or two lists hold it. It goes to the
// end, so it is drawn after its siblings of equal depth.
void hang(Object& child, Object& parent) {
  child.parent = &parent;
  parent.children.push_back(&child);
}

Objects layers() {
  Objects layers;
  const auto layer = [&](const char* name, const char* parent) {
    auto& o = layers[name] = std::make_unique<Object>();
    o->name = name;
    o->file = "the platform";
    if (parent) hang(*o, *layers[parent]);
  };
  // A parent has to be made before what hangs in it, as hang() follows the pointer found under the
  // parent's name.
  layer(ROOT, nullptr);
  layer(LEVEL, ROOT);
  layer("interface", ROOT);
  layer(INTERFACE, "interface");
  layer(FLIGHTS, ROOT);
  return layers;
}

// Owns the scene's objects; parent and children are bare pointers between them, which hang, unhang
// and destroy have to keep right.
Objects& objects = *new Objects(layers());  // never destroyed: the clock may be gone by then
std::unordered_set<std::string>& removed = *new std::unordered_set<std::string>;  // names that this scene had
bool all_expected = false;

void unhang(Object& o) {
  if (o.parent) std::erase(o.parent->children, &o);
  o.parent = nullptr;
}

// The object must be unhung already. Its children are not unhung one by one, since that would
// change the list being walked.
void destroy(Object& o) {
  for (Object* child : o.children) destroy(*child);
  forget(o);
  removed.insert(o.name);
  // The name lies in the object that goes, so its entry is looked up first, and nothing may touch
  // o afterwards.
  objects.erase(objects.find(o.name));
}

Object& copy(const Object& source, const std::string& name) {
  // Taken before add(), which removes an older object of the new name with all below it, and the
  // source may be among that. Parent, children, courses and file are no Traits, so the copy starts
  // without them.
  Traits traits = source;
  static_cast<scene::Properties&>(traits) = current(source);
  Object& o = add(source.kind, name);
  static_cast<Traits&>(o) = std::move(traits);
  wake(o);
  if (o.playing) keep_playing(o);
  return o;
}

// Pairs what a change gives with where the object keeps it. binds, change and scene::handler all
// go through this table, so an event missing here is neither set nor found.
constexpr std::pair<std::optional<scene::Handler> Change::*, scene::Handler Traits::*> EVENTS[] = {
    {&Change::press, &Traits::press},           {&Change::release, &Traits::release}, {&Change::enter, &Traits::enter},
    {&Change::leave, &Traits::leave},           {&Change::drag, &Traits::drag},       {&Change::drop, &Traits::drop},
    {&Change::drag_start, &Traits::drag_start}, {&Change::submit, &Traits::submit},   {&Change::end, &Traits::end}};

// A handler given empty, to clear one, doesn't count.
bool binds(const Change& c) {
  return std::any_of(std::begin(EVENTS), std::end(EVENTS), [&](const auto& event) {
    const std::optional<scene::Handler>& given = c.*event.first;
    return given && *given;
  });
}

template <class T>
void take(T& to, const std::optional<T>& from) {
  if (from) to = *from;
}

void change(Object& o, const Change& c) {
  if (c.x || c.y) placed(o);
  take(o.x, c.x);
  take(o.y, c.y);
  take(o.depth, c.depth);
  take(o.angle, c.angle);
  take(o.scale_x, c.scale_x);
  take(o.scale_y, c.scale_y);
  take(o.opacity, c.opacity);
  take(o.visible, c.visible);
  take(o.active, c.active);
  take(o.input, c.input);
  take(o.tint, c.tint);
  take(o.offset_x, c.offset_x);
  take(o.offset_y, c.offset_y);
  take(o.additive, c.additive);
  take(o.draggable, c.draggable);
  take(o.hit_rect, c.hit_rect);
  take(o.clip_rect, c.clip_rect);
  take(o.picture, c.picture);
  if (c.text) o.text = *c.text, o.style.raw.clear();  // the later of the two is shown
  if (c.text) o.suggested = o.kind == scene::Kind::FIELD && !takes_input(o);
  // When one change gives both, raw wins, because it comes second and clears the text.
  if (c.raw) o.style.raw = *c.raw, o.text.clear();
  take(o.style.parameters, c.parameters);
  take(o.style.max_width, c.max_width);
  take(o.style.font, c.font);
  take(o.style.size, c.font_size);
  take(o.style.colour, c.colour);
  for (const auto& [given, kept] : EVENTS) take(o.*kept, c.*given);
  // After the values are taken, since wake reads o.active.
  if (c.active) wake(o);
  change_playing(o, c);
}

}  // namespace

// Defined here, where course.h is included, because the header only declares Course, and
// destroying the courses needs the whole type.
Object::Object() = default;
Object::~Object() = default;

Object* find(const std::string& name) {
  const auto o = objects.find(name);
  return o == objects.end() ? nullptr : o->second.get();
}

// Stays quiet about a name that was removed in this scene, so late calls for something already
// gone give no warning.
Object* expect(const std::string& name) {
  Object* o = find(name);
  if (!o && !removed.contains(name)) device::warn("there is no object " + name);
  return o;
}

std::unique_ptr<Object> new_object(scene::Kind kind, const std::string& name) {
  auto made = std::make_unique<Object>();
  Object& o = *made;
  o.name = name;
  o.kind = kind;
  o.playing = kind == scene::Kind::PARTICLES;
  if (kind != scene::Kind::NODE && kind != scene::Kind::TIMER && kind != scene::Kind::TEXT) resize(o, {80, 80});
  // A picture named "gfx_a" lets presses through unless it has a hit rectangle; one named "a"
  // takes them.
  o.hit = (kind == scene::Kind::PICTURE && !name.starts_with("gfx_")) || kind == scene::Kind::GRID ||
          kind == scene::Kind::FIELD;
  return made;
}

Object& add(scene::Kind kind, const std::string& name) {
  // Removed properly rather than just overwritten: otherwise the old parent would keep a pointer
  // to the freed object, and the old children one to their freed parent.
  scene::remove(name);
  return *(objects[name] = new_object(kind, name));
}

void wake(Object& o) {
  const bool awake = o.active && (!o.parent || o.parent->awake);
  // What lies below depends on this object only through awake, so when that stays the same the
  // walk can stop. An inactive child of a layer that falls asleep is asleep already, and its
  // branch is skipped.
  if (awake == o.awake) return;
  o.awake = awake;
  for (const auto& course : o.courses) course->follow_object();
  for (Object* child : o.children) wake(*child);
}

void new_scene() {
  // Comes before the objects are replaced, which destroys the old ones.
  forget_all();
  forbid_pinch();
  removed.clear();
  objects = layers();
}

}  // namespace host

namespace scene {

using host::find;
using host::Object;

void create(Kind kind, const Name& name, const Change& change, const Name& parent) {
  Object& o = host::add(kind, name);
  host::change(o, change);
  if (o.playing) host::keep_playing(o);
  // Last, so the object is hung with its values in place. If there is no such parent it still
  // exists, but out of view.
  attach(name, parent);
}

void remove(const Name& name) {
  Object* o = find(name);
  if (!o) return;
  host::unhang(*o);
  host::destroy(*o);
}

bool exists(const Name& name) { return find(name); }

void expect_all(bool on) { host::all_expected = on; }

std::optional<Properties> get(const Name& name) {
  const Object* o = find(name);
  return o ? std::optional(host::current(*o)) : std::nullopt;
}

void set(const Name& name, const Change& change) {
  // An unknown name is passed over in silence, unless all are expected or the change brings a
  // handler, which would then never be called.
  if (Object* o = host::all_expected || host::binds(change) ? host::expect(name) : find(name)) host::change(*o, change);
}

Lettering lettering(const Name& name) {
  const Object* o = find(name);
  return o ? Lettering{o->style.raw, o->style.font} : Lettering{};
}

void attach(const Name& name, const Name& new_parent) {
  Object *child = find(name), *parent = find(new_parent);
  if (!child || !parent) return;
  // Climbs from the new parent to the top. If the child were found there, hanging it would close a
  // ring, and walks such as wake's or this one might never end.
  for (const Object* o = parent; o; o = o->parent)
    if (o == child) return device::warn(name + " can't hang below itself, in " + new_parent);
  host::unhang(*child);
  host::hang(*child, *parent);
  host::wake(*child);
}

void detach(const Name& name) {
  Object* o = find(name);
  if (!o) return;
  host::unhang(*o);
  // Without a parent its own activity alone counts, so an active object taken out of a frozen
  // level wakes up.
  host::wake(*o);
  host::let_go(*o);
}

void copy_tree(const Name& source, const std::string& suffix, const Name& parent) {
  const Object* top = find(source);
  if (!top) return;
  // Pairs of a name and the parent for its copy. With "b" below "a", suffix "_2" and parent "p"
  // they are (a, p) and (b, a_2): parents come first, so a_2 exists when b_2 is attached. The loop
  // goes by index because the list grows under it.
  std::vector<std::pair<Name, Name>> tree = {{source, parent}};  // all of them first: the copy may hang below them
  for (size_t i = 0; i < tree.size(); ++i)
    for (const Object* child : find(tree[i].first)->children) tree.emplace_back(child->name, tree[i].first + suffix);
  for (const auto& [name, above] : tree) copy_object(name, name + suffix, above);
}

void copy_object(const Name& source, const Name& copy, const Name& parent) {
  const Object* o = find(source);
  // A copy onto itself is refused, as add() would first remove the object along with its children.
  if (!o || source == copy) return;
  host::copy(*o, copy);
  attach(copy, parent);
}

Name parent(const Name& name) {
  const Object* o = find(name);
  return o && o->parent ? o->parent->name : "";
}

// Names rather than pointers, so a caller may remove or move the children while going through
// them.
std::vector<Name> children(const Name& name) {
  std::vector<Name> names;
  if (const Object* o = find(name))
    for (const Object* child : o->children) names.push_back(child->name);
  return names;
}

Handler handler(const Name& name, std::optional<Handler> Change::*event) {
  if (const Object* o = find(name))
    for (const auto& [given, kept] : host::EVENTS)
      if (given == event) return o->*kept;
  return {};
}

// Goes through change() and so wake(), which puts all below the level to sleep. The interface and
// flights hang beside it and run on.
void freeze_level(bool frozen) { set(host::LEVEL, {.active = !frozen}); }

}  // namespace scene
