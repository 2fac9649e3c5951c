/*
 * Walks the scene tree once a frame and turns it into a list of sights, which the textures make
 * into strokes for the window. Each object is drawn with a State copied from the one above it, so
 * what it changes there reaches its children but not its neighbours. A family puts its hindmost
 * children first, then the object's own picture or text, then the rest. The view, the zoom and the
 * light are shared by the whole walk: whoever swaps the view or zoom for a part of the tree must
 * put it back afterwards.
 */
#include "host/window/painter.h"

#include <utility>

#include "host/input/pointer.h"
#include "host/scene/clock.h"
#include "host/window/lettering.h"
#include "platform/device.h"
#include "platform/input.h"
#include "platform/widgets.h"

namespace host {

namespace {

using scene::Kind;

int number_of(const Object& o) { return int(std::hash<std::string>()(o.name) & 0xffff); }  // so that not all move alike

// What sleeps, as a room does under its close-up, stands still.
double time_of(const Object& o) { return o.awake ? now() : 0; }
// 0 to 1. It changes in steps, so that not every frame has to draw all that a large light falls on.
double flicker(const Object& o, double speed) { return noise(std::floor(time_of(o) * 12) / 12 * speed, number_of(o)); }

// Of a film's picture for one caption, how much is seen: it fades in over the one before, shortly before its words.
double shot_seen(int shot, const Object& film) {
  // With words that begin at 10 seconds, the picture is unseen until 9.5, half seen at 9.75 and
  // whole from 10 on.
  constexpr double FADE = 0.5;
  // Numbers count from 1, and 0 would reach before the first subtitle; `follows` therefore
  // compares with `shot` before it asks.
  const auto begun = [&](int number) {
    if (number > int(film.subtitles.size())) return 0.0;
    return number == 1 ? 1 : clamp01((shown_for(film) - film.subtitles[number - 1].from) / FADE + 1);
  };
  const auto follows = [&](const Object* other) {
    const int number = read_look(other->look).shot;
    return number > shot && begun(number) == 1;
  };
  // Once a later picture is wholly there, the earlier ones behind it needn't be drawn.
  return std::any_of(film.children.begin(), film.children.end(), follows) ? 0 : shot == 1 ? 1 : begun(shot);
}

// Up to which of its children a close-up is cut at its edge: those that lie under its frame.
size_t under_frame(const Object& o, const std::vector<Object*>& children) {
  if (!o.name.starts_with("zz_")) return 0;
  const Object* frame = find(std::string("grd_") + widgets::CLOSE_UP_FRAME + "_" + o.name);
  if (!frame || !frame->visible) return 0;
  const auto is_frame = [](const Object* child) { return child->name.starts_with(widgets::CLOSE_UP_FRAME); };
  // The place of the first piece of the frame is also the number of children before it. Without
  // such a piece it is all of them, while 0 above means that nothing is cut.
  return std::find_if(children.begin(), children.end(), is_frame) - children.begin();
}

}  // namespace

std::vector<Stroke> Painter::frame(const Transform& to_window, SDL_Rect visible, Pace pace, bool hand) {
  view = to_window, black = false;
  sights.clear();
  close_ups.clear();
  State state{.to_scene = {}, .opacity = 1, .tint = {}, .clip = visible, .around = Surroundings::FRONT};
  draw(*find(ROOT), state);
  state.to_scene = moved(input::pointer().x, input::pointer().y);
  if (hand) show(0, {.icon = "👆", .area = {-22, 0, 44, 52}, .shadow = Shadow::THROWN}, state);
  // The length of the view's first column is how many window pixels one scene unit takes up.
  std::vector<Stroke> strokes = textures.strokes(sights, std::hypot(view.a, view.b), pace);
  // After such a picture is given up, the whole frame is made anew, since the sights were gathered
  // while it still counted.
  if (give_up_unreadable_pictures()) return frame(to_window, visible, pace, hand);
  // This must come after the strokes are made, as look_ahead() clears the sights. `frames` counts
  // only those at play with every texture complete, so unfinished ones don't bring the next turn
  // nearer.
  if (pace == Pace::PLAY && textures.complete() && ++frames % 8 == 0) look_ahead(state);
  return strokes;
}

// A close-up opens without a black before it, so the room's are painted while the player looks around, one at a time.
void Painter::look_ahead(const State& front) {
  // With three close-ups in view, the counts 8, 16, 24 and 32 choose numbers 1, 2, 0 and 1.
  const Object* close_up = close_ups.empty() ? nullptr : find(close_ups[size_t(frames / 8) % close_ups.size()]);
  if (!close_up || close_up->parent) return;
  State state = front;
  state.to_scene = moved(512, 384), state.around = Surroundings::SCENE;
  sights.clear();
  // Unlike draw(), draw_family() doesn't ask whether the close-up itself is visible.
  draw_family(*close_up, state);
  textures.prepare(sights);
}

// The clip is kept in window pixels, so it stays right when the view is swapped further down. It
// can only shrink, and is overwritten even when the answer is false. Edges are rounded, not
// widths: from 10.4 to 20.6 becomes 10 to 21, so neighbours that share an edge leave no gap.
bool Painter::narrow(State& state, const scene::Rect& r) const {
  const Transform t = view * state.to_scene;
  const scene::Point a = t({r.x, r.y}), b = t({r.x + r.width, r.y + r.height});
  const int left = int(std::lround(std::min(a.x, b.x))), top = int(std::lround(std::min(a.y, b.y)));
  const SDL_Rect own{left, top, int(std::lround(std::max(a.x, b.x))) - left,
                     int(std::lround(std::max(a.y, b.y))) - top};
  return SDL_IntersectRect(&state.clip, &own, &state.clip);
}

// What lies in a thing that fades isn't seen through what covers it.
void Painter::fade_as_one(const Object& o, State& state) {
  // The opacity moves into the whole and starts again at 1 for what lies inside: 0.5 becomes 128
  // of 255, applied to all of it together. Only the outermost fading thing becomes a whole; those
  // within it keep multiplying their own opacity.
  if (state.whole.number || state.opacity > 0.996 || o.children.empty()) return;
  state.whole = {std::hash<std::string>()(o.name), Uint8(std::lround(state.opacity * 255))};
  state.opacity = 1;
}

void Painter::draw(const Object& o, State state) {
  // This comes before the opacity is tested, so a gate that is itself too faint to be drawn still
  // has its close-up painted ahead. A name without a second underscore gives just "zz".
  if (o.visible && o.input && o.name.starts_with("gzz_"))  // gzz_lobby_wall leads to zz_wall
    close_ups.push_back("zz" + o.name.substr(std::min(o.name.size(), o.name.find('_', 4))));
  state.opacity *= clamp01(o.opacity);
  if (!o.visible || state.opacity < 0.004) return;
  fade_as_one(o, state);
  if (o.name == LEVEL) return draw_level(o, state);
  state.to_scene = state.to_scene * local_transform(o);
  state.tint = tinted(state.tint, o.tint);
  const Surroundings above = std::exchange(state.around, surroundings_below(o, state.around));
  // If the answer is the same whatever lies above, it comes from the object itself, and a new
  // screen begins here.
  if (surroundings_below(o, Surroundings::FRONT) == surroundings_below(o, Surroundings::SCENE))  // it has its own
    state.screen = std::hash<std::string>()(o.name);
  if (const int shot = o.look.empty() || !state.animation ? 0 : read_look(o.look).shot) {
    const scene::Rect film = bounds(*state.animation);
    state.opacity *= shot_seen(shot, *state.animation);
    if (state.opacity < 0.004 || !narrow(state, film)) return;
    fade_as_one(o, state);
    const double scale = film.height / 768;  // in it, all stands as on a screen of its own
    // A film 400 wide and 384 high gives a scale of 0.5, and the point 512, 0 of the inner screen
    // lands at the middle of the film's upper edge. That screen is then 512 wide, and the clip
    // made above cuts off what stands out at the sides.
    const Transform whole = std::exchange(
        view, view * state.to_scene * moved(film.x + film.width / 2, film.y) * scaled(scale, scale) * moved(-512, 0));
    state.to_scene = {}, state.around = Surroundings::ROOM;
    draw_family(o, state);
    view = whole;
    return;
  }
  // New surroundings begin in daylight and give the former light back at the end. Otherwise a
  // backdrop's light stays on for whatever is drawn after it.
  const Ink outer = state.around != above ? std::exchange(light, DAYLIGHT) : light;
  if (o.kind == Kind::ANIMATION || o.kind == Kind::VIDEO) state.animation = &o;
  if (!given(o.clip_rect) || narrow(state, o.clip_rect)) draw_family(o, state);
  if (state.around != above) light = outer;
}

// A thing's light and shadow go by its place in the room, which a zoom doesn't change.
void Painter::draw_level(const Object& level, const State& state) {
  // The level's transform goes into the view and not into `to_scene`. What works out a place from
  // the whole tree, as draw_sparks() does, has to take the zoom out again.
  zoom = local_transform(level);
  const Transform whole = std::exchange(view, view * zoom);
  draw_family(level, state);
  view = whole, zoom = {};
}

void Painter::draw_family(const Object& o, const State& state) {
  const std::vector<Object*> children = drawing_order(o);
  // The first `framed` children are cut at the object's bounds; an item view with a width cuts all
  // of them.
  const size_t framed =
      o.name.starts_with(widgets::ITEM_VIEW) && o.size.width > 0 ? children.size() : under_frame(o, children);
  State cut = state;
  if (framed > 0 && !narrow(cut, bounds(o))) return;
  size_t next = 0;
  // This relies on the children coming in order of depth. With depths -2, -1, 0 and 3, two are
  // drawn before the object and two after it.
  for (; next < children.size() && children[next]->depth < 0; ++next)
    draw(*children[next], next < framed ? cut : state);
  draw_own(o, state);
  for (; next < children.size(); ++next) draw(*children[next], next < framed ? cut : state);
}

// False: nothing of it is seen at this moment.
bool Painter::move_by_itself(const Object& o, const Art& art, State& state) const {
  // Changes the State it is given, so the caller passes a copy. The place is applied before `seen`
  // is cut out, which is therefore measured in the moved thing's own terms.
  const bool plays = o.kind == Kind::ANIMATION || o.kind == Kind::VIDEO;
  const Motion motion = art.motion || !plays ? art.motion : motion_named(o.clip.starts_with("qz") ? "shakes" : "sways");
  if (!motion) return true;
  const Object& played = state.animation ? *state.animation : o;
  Moment moment = {.time = {},
                   .flicker = flicker(o, 7),
                   .share = clamp01(shown_for(played) / std::max(0.01, clip_length(played))),
                   .area = art.area};
  // Otherwise the time stays 0 and the thing holds its first pose, as a halted clip does, or other
  // things outside performance mode 0. The number from the name shifts the time by up to 655
  // seconds.
  if (plays ? o.playing : device::performance_mode() == 0)
    moment.time = (plays ? shown_for(o) : time_of(o)) + 0.01 * number_of(o);
  const Pose pose = motion(moment);
  state.to_scene = state.to_scene * pose.place;
  state.opacity *= pose.opacity;
  return !pose.seen || narrow(state, *pose.seen);
}

void Painter::draw_own(const Object& o, const State& state) {
  if (o.kind == Kind::TEXT || o.kind == Kind::FIELD) return draw_text(o, state);
  if (o.kind == Kind::PARTICLES) return draw_sparks(o, state);
  const bool sparkle = o.name.starts_with("gfx_");
  if (sparkle && (!o.active || o.picture.empty())) return;  // the game mode gives it a picture, or none
  std::optional<Art> art = art_of(o, state.around, state.to_scene);
  if (!art) {
    if (sparkle) draw_twinkle(o, state);
    return;
  }

  // The stars come before the picture, and also at a stage in which the picture itself is left
  // out.
  if (art->sparkles) draw_twinkle(o, state);
  if (art->stages && state.animation && !(art->stages & stage_of(*state.animation))) return;

  // Set before the tint is worked out, so a backdrop with a light of its own is already seen in
  // it. Art without one leaves the light as it was.
  light = light_of(*art).value_or(light);
  State posed = state;
  posed.tint = tinted(state.tint, light_on(*art, light, state.around, state.to_scene));
  // Three corners of a grid with four points to a row: upper left, upper right, lower left.
  // Divided by the lengths, the edges become axes: from 0, 0 to 30, 40 the width is 50 and the
  // axis 0.6, 0.8, so 50, 0 lands on 30, 40. Edges shorter than 1 are left out before anything is
  // divided by them.
  if (o.kind == Kind::GRID) {  // its corners may have been drawn askew, a line for instance
    const scene::Point corner = o.vertices[0], right = o.vertices[3], below = o.vertices[12];
    const double width = std::hypot(right.x - corner.x, right.y - corner.y),
                 height = std::hypot(below.x - corner.x, below.y - corner.y);
    if (width < 1 || height < 1) return;
    art->area = {0, 0, width, height};
    posed.to_scene = state.to_scene * Transform{(right.x - corner.x) / width,  (right.y - corner.y) / width,
                                                (below.x - corner.x) / height, (below.y - corner.y) / height,
                                                corner.x + o.offset_x,         corner.y + o.offset_y};
  }
  if (!move_by_itself(o, *art, posed)) return;
  if (art->under_pointer) {
    const double before = warm[o.name];
    const Object* top = on_top(input::pointer());
    const bool touched = top == &o || (top && top == o.parent);
    // Grows or fades by a tenth with each frame drawn, not with time. It is stored before the
    // return below, so that a cold gate can warm up again.
    const double warmth = warm[o.name] = std::clamp(before + (touched ? 0.1 : -0.1), 0.0, 1.0);
    posed.opacity *= warmth;
    if (warmth == 0) return;
  }

  if (art->look == "movie" && !art->icon.empty()) {  // the picture stands still while what it shows comes nearer
    Art screen = *art, things = *art;
    screen.icon.clear();
    things.look = "flat";
    things.shadow = Shadow::THROWN;
    const scene::Rect area = art->area;
    things.area = {area.x + area.width * 0.2, area.y + area.height * 0.2, area.width * 0.6, area.height * 0.6};
    draw_art(nullptr, screen, state);
    // Grows from 0.82 to 1.02 of its size about the middle: 5 seconds into a clip of 10 it is
    // 0.92. The least length of 1 keeps the division sound.
    const double length = std::max(1.0, clip_length(o)), nearer = 0.82 + 0.2 * clamp01(shown_for(o) / length);
    const double x = area.x + area.width / 2, y = area.y + area.height / 2;
    State near = state;
    near.to_scene = state.to_scene * moved(x, y) * scaled(nearer, nearer) * moved(-x, -y);
    return draw_art(nullptr, things, near);
  }
  draw_art(&o, *art, posed);
}

void Painter::draw_art(const Object* o, const Art& art, const State& state) {
  // Parts without an object of their own go by 0. The halo takes the next number, to be told from
  // its picture, and is shown first, so that it lies beneath.
  const size_t whose = o ? std::hash<std::string>()(o->name) : 0;
  if (o && art.shines && device::performance_mode() == 0) {
    State lit = state;
    lit.opacity *= 0.8 + 0.2 * flicker(*o, 5);
    show(whose + 1, halo_of(art), lit);
  }
  // Both factors count, because a thing that fades as a whole carries its opacity in `seen`: at
  // 0.9 that is 230 with an opacity of 1, which is more than 204.
  black |= art.look == "black" && art.area.width >= 1024 && state.opacity * state.whole.seen > 0.8 * 255;
  show(whose, art, state, o && o->additive);
}

void Painter::show(size_t whose, const Art& art, const State& state, bool additive) {
  // The view is multiplied in now, as it may be swapped before the strokes are made. The art is
  // copied into the function, which can outlive this call.
  sights.push_back({whose, state.screen, art.key(), art.with_margin(), view * state.to_scene, state.clip, state.tint,
                    state.opacity, art.light || additive,
                    [art](double across, double down) { return paint(art, across, down); }, state.whole});
}

void Painter::draw_text(const Object& o, const State& state) {
  const Lettering letters = lettering_of(o);
  const scene::Rect& area = letters.area;
  const double margin = letters.margin;
  // The filling and the caret come before the test for letters, so an empty field shows them too.
  if (o.suggested) draw_art(nullptr, {.look = "filling:wine", .area = area}, state);
  if (o.kind == Kind::FIELD && takes_input(o) && std::fmod(now(), 1) < 0.55) {
    const Art caret{.look = "plain",
                    .area = {area.x + area.width - margin + 2, area.y + margin, std::max(1.5, o.style.size / 14),
                             area.height - 2 * margin}};
    draw_art(nullptr, caret, state);
  }
  if (!letters.paint) return;
  sights.push_back({std::hash<std::string>()(o.name), state.screen, letters.key, area, view * state.to_scene,
                    state.clip, state.tint, state.opacity, o.additive, letters.paint, state.whole});
}

// `at` is in scene coordinates already, so the star replaces the object's transform and neither
// turns nor grows with it. The art is the same for every size, which only the transform changes.
void Painter::draw_star(scene::Point at, double size, double brightness, const State& state) {
  if (brightness < 0.02) return;
  const Art star{.look = "star", .area = {-16, -16, 32, 32}, .light = true};
  State lit = state;
  lit.to_scene = moved(at.x, at.y) * scaled(size / 32, size / 32);
  lit.opacity *= brightness;
  draw_art(nullptr, star, lit);
}

void Painter::draw_twinkle(const Object& o, const State& state) {
  scene::Rect area = bounds(o);
  if (area.width <= 0 || area.height <= 0) area = {-30, -30, 60, 60};
  constexpr double PERIOD = 1.9, AREA_OF_STAR = 3000;
  // An area of 300 by 100 gets 10 stars.
  const int stars = std::clamp(int(area.width * area.height / AREA_OF_STAR), 4, 14);
  for (int i = 0; i < stars; ++i) {
    const double t = time_of(o) / PERIOD + i / double(stars) + number_of(o) * 0.013, part = t - std::floor(t);
    // A new round gives the star another place and size. It begins when `part` falls back to 0,
    // where the brightness is 0 too, so the leap isn't seen.
    const int round = int(t) * stars + i + number_of(o);
    const scene::Point at = state.to_scene({area.x + area.width * mix(0.15, 0.85, chance(round, 1)),
                                            area.y + area.height * mix(0.15, 0.85, chance(round, 2))});
    draw_star(at, mix(18, 40, chance(round, 3)) * (0.6 + 0.4 * std::sin(part * M_PI)),
              std::pow(std::sin(part * M_PI), 2.0), state);
  }
}

void Painter::draw_sparks(const Object& o, const State& state) {
  if (!o.playing) return;
  const Object* shape = o.shape.empty() ? nullptr : find(o.shape);
  // The shape's transform includes the level's zoom, which the view has already.
  const Transform to_scene = shape ? zoom.inverse() * scene_transform(*shape) : state.to_scene;
  scene::Rect area = bounds(shape ? *shape : o);
  if (area.width <= 0 || area.height <= 0) area = {-40, -40, 80, 80};
  constexpr double LIFE = 0.8;
  for (int i = 0; i < 16; ++i) {
    // At the start the first seven sparks are under way, and the others join them one every 0.05
    // seconds. Those with a negative time haven't begun.
    const double t = shown_for(o) / LIFE - i / 16.0 + 0.4;
    if (t < 0) continue;
    const double part = t - std::floor(t);
    const int round = int(t) * 16 + i + number_of(o);
    const scene::Point at = to_scene({area.x + area.width * chance(round, 1), area.y + area.height * chance(round, 2)});
    draw_star({at.x, at.y - 14 * part}, mix(12, 34, chance(round, 3)), std::sin(part * M_PI), state);
  }
}

}  // namespace host
