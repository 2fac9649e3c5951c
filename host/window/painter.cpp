#include "host/window/painter.h"

#include <filesystem>

#include "host/scene/clock.h"
#include "host/scene/pointer.h"
#include "host/scene/text.h"
#include "host/window/icons.h"
#include "platform/device.h"
#include "platform/input.h"

namespace host {

namespace {

using scene::Kind;

Transform moved(double x, double y) { return {1, 0, 0, 1, x, y}; }
Transform scaled(double x, double y) { return {x, 0, 0, y, 0, 0}; }
Transform turned(double angle) { return {std::cos(angle), std::sin(angle), -std::sin(angle), std::cos(angle), 0, 0}; }

// assets/levels/level1/rm_lobby/miniback: a missing picture of a place shows the place itself, as far as it is there.
const Object* place_of(const std::string& picture) {
  return picture.ends_with("/miniback") ? find(std::filesystem::path(picture).parent_path().filename()) : nullptr;
}

int number_of(const Object& o) { return int(std::hash<std::string>()(o.name) & 0xffff); }  // so that not all move alike

Setting setting_below(const Object& o, Setting above) {
  for (const char* start : {"zz_", "ho_", "mg_", "deploy_"})
    if (o.name.starts_with(start)) return Setting::SCENE;
  for (const char* start : {"int_", "wnd_", "originhub", "flights"})
    if (o.name.starts_with(start)) return Setting::FRONT;
  return o.name.starts_with("rm_") ? Setting::ROOM : above;
}

// How a picture that moves by itself stands at this moment: so many seconds into its clip, or since the start.
Transform pose(const std::string& motion, double t, const Object& o, scene::Rect area) {
  const double phase = t + 0.01 * number_of(o), x = area.x + area.width / 2, foot = area.y + area.height,
               middle = area.y + area.height / 2;
  const auto around = [&](double y, const Transform& m) { return moved(x, y) * m * moved(-x, -y); };
  if (motion == "sways") return around(foot, turned(0.05 * std::sin(1.7 * phase)));
  if (motion == "floats") return moved(0, 6 * std::sin(1.4 * phase));
  if (motion == "bounces") return moved(0, -0.12 * area.height * std::abs(std::sin(4 * phase)));
  if (motion == "shakes")
    return around(middle, turned(0.035 * std::sin(38 * phase)) * moved(1.5 * std::sin(47 * phase), 0));
  if (motion == "spins") return around(middle, turned(2 * phase));
  if (motion == "pulses") return around(middle, scaled(1 + 0.05 * std::sin(4 * phase), 1 + 0.05 * std::sin(4 * phase)));
  if (motion == "talks") {
    const double word = std::max(0.0, std::sin(9 * phase)) * noise(phase * 2.2, 3);
    return around(foot, turned(0.02 * std::sin(1.9 * phase)) * scaled(1 - 0.025 * word, 1 + 0.06 * word));
  }
  return {};
}

Stage stage_of(const Object& animation) {
  return animation.playing ? DURING : shown_for(animation) > 0 ? AFTER : BEFORE;
}
}  // namespace

void Painter::draw(const Object& root, const Transform& to_window, SDL_Rect visible) {
  view = to_window;
  textures.next_frame(std::hypot(view.a, view.b));
  clip = {};
  set_clip(visible);
  draw(root, {.to_scene = {}, .opacity = 1, .tint = {}, .clip = visible, .setting = Setting::FRONT});
  SDL_RenderSetClipRect(renderer, nullptr);
}

void Painter::draw_hand(scene::Point at) {
  const Art hand{.icon = "👆", .area = {-22, 0, 44, 52}, .shadow = Shadow::THROWN};
  draw_art(nullptr, hand,
           {.to_scene = moved(at.x, at.y), .opacity = 1, .tint = {}, .clip = {}, .setting = Setting::FRONT});
}

void Painter::set_clip(const SDL_Rect& rect) {
  if (SDL_RectEquals(&rect, &clip)) return;
  clip = rect;
  SDL_RenderSetClipRect(renderer, &clip);
}

bool Painter::narrow(State& state, const scene::Rect& r) const {
  const Transform t = view * state.to_scene;
  const scene::Point a = t({r.x, r.y}), b = t({r.x + r.width, r.y + r.height});
  const int left = int(std::lround(std::min(a.x, b.x))), top = int(std::lround(std::min(a.y, b.y)));
  const SDL_Rect own{left, top, int(std::lround(std::max(a.x, b.x))) - left,
                     int(std::lround(std::max(a.y, b.y))) - top};
  return SDL_IntersectRect(&state.clip, &own, &state.clip);
}

void Painter::draw(const Object& o, State state) {
  state.opacity *= clamp01(o.opacity);
  if (!o.visible || state.opacity < 0.004) return;
  state.to_scene = state.to_scene * local_transform(o);
  state.tint = {state.tint.r * o.tint.r, state.tint.g * o.tint.g, state.tint.b * o.tint.b};
  state.setting = setting_below(o, state.setting);
  if (o.kind == Kind::ANIMATION || o.kind == Kind::VIDEO) state.animation = &o;
  if (given(o.clip_rect) && !narrow(state, o.clip_rect)) return;
  const std::vector<Object*> children = drawing_order(o);
  size_t next = 0;
  for (; next < children.size() && children[next]->depth < 0; ++next) draw(*children[next], state);
  draw_own(o, state);
  for (; next < children.size(); ++next) draw(*children[next], state);
}

void Painter::draw_own(const Object& o, const State& state) {
  set_clip(state.clip);
  if (o.kind == Kind::TEXT || o.kind == Kind::FIELD) return draw_text(o, state);
  if (o.kind == Kind::PARTICLES) return draw_sparks(o, state);
  if (o.name.starts_with("gfx_") && !o.active) return;  // its activity is its only switch
  std::optional<Art> art = art_of(o, state.setting, state.to_scene);
  if (!art || art->file.empty())
    if (const Object* screen = place_of(o.picture)) return draw_place(*screen, o, state);
  if (!art) {
    if (o.name.starts_with("gfx_")) draw_twinkle(o, state);
    return;
  }

  if (art->stages && state.animation && !(art->stages & stage_of(*state.animation))) return;

  State posed = state;
  if (o.kind == Kind::GRID) {  // its corners may have been drawn askew, a line for instance
    const scene::Point corner = o.vertices[0], right = o.vertices[3], below = o.vertices[12];
    const double width = std::hypot(right.x - corner.x, right.y - corner.y),
                 height = std::hypot(below.x - corner.x, below.y - corner.y);
    if (width < 1 || height < 1) return;
    art->area = {0, 0, width, height};
    posed.to_scene = state.to_scene * Transform{(right.x - corner.x) / width,  (right.y - corner.y) / width,
                                                (below.x - corner.x) / height, (below.y - corner.y) / height,
                                                corner.x + o.offset_x,         corner.y + o.offset_y};
  } else if (o.kind == Kind::ANIMATION || o.kind == Kind::VIDEO) {
    if (art->motion.empty()) art->motion = o.clip.starts_with("qz") ? "shakes" : "sways";
    if (o.playing) posed.to_scene = posed.to_scene * pose(art->motion, shown_for(o), o, art->area);
  } else if (!art->motion.empty() && device::performance_mode() == 0) {
    posed.to_scene = posed.to_scene * pose(art->motion, now(), o, art->area);
  }
  if (art->motion == "fills") {
    const double share = shown_for(o) / std::max(0.01, clip_length(o)), height = art->area.height * share;
    if (!narrow(posed, {art->area.x, art->area.y + art->area.height - height, art->area.width, height})) return;
    set_clip(posed.clip);
  }
  if (art->under_pointer) {
    double& warmth = warm[&o];
    const Object* top = on_top(input::pointer());
    const bool touched = top == &o || (top && top == o.parent);
    warmth = std::clamp(warmth + (touched ? 0.1 : -0.1), 0.0, 1.0);
    posed.opacity *= warmth;
    if (warmth == 0) return;
  }
  if (art->motion == "nears") {
    const double share = shown_for(o) / std::max(0.01, clip_length(o)), scale = 1 + 0.25 * share;
    posed.to_scene = state.to_scene * scaled(scale, scale);
  }
  if (art->motion == "leaves") {
    const double share = shown_for(o) / std::max(0.01, clip_length(o));
    posed.to_scene = posed.to_scene * moved(-1.5 * art->area.width * share, 0);
    posed.opacity *= 1 - share;
  }
  if (art->motion == "flickers") posed.opacity *= 0.6 + 0.4 * noise(now() * 7, number_of(o));

  if (art->look == "movie" && !art->icon.empty()) {  // the picture stands still while what it shows comes nearer
    Art screen = *art, things = *art;
    screen.icon.clear();
    things.look = "flat";
    things.shadow = Shadow::THROWN;
    const scene::Rect area = art->area;
    things.area = {area.x + area.width * 0.2, area.y + area.height * 0.2, area.width * 0.6, area.height * 0.6};
    draw_art(nullptr, screen, state);
    const double length = std::max(1.0, clip_length(o)), nearer = 0.82 + 0.2 * clamp01(shown_for(o) / length);
    const double x = area.x + area.width / 2, y = area.y + area.height / 2;
    State near = state;
    near.to_scene = state.to_scene * moved(x, y) * scaled(nearer, nearer) * moved(-x, -y);
    return draw_art(nullptr, things, near);
  }
  draw_art(&o, *art, posed);
}

void Painter::draw_place(const Object& screen, const Object& picture, const State& state) {
  const scene::Rect area = bounds(picture);
  State inside = state;
  if (in_place || !narrow(inside, area)) return;  // a place may hold a picture of itself
  in_place = true;
  const double scale = area.height / 768;
  const Transform whole = view;
  view = view * state.to_scene * moved(area.x + area.width / 2, area.y) * scaled(scale, scale) * moved(-512, 0);
  inside.to_scene = {};  // its things are lit as if they were seen in full
  draw(screen, inside);
  view = whole;
  in_place = false;
}

void Painter::draw_art(const Object* o, const Art& art, const State& state) {
  const double margin = art.margin();
  if (art.shines && device::performance_mode() == 0) {
    const scene::Rect& a = art.area;
    const double size = 2.6 * std::max(a.width, a.height),
                 flicker = 0.8 + 0.2 * noise(now() * 5, o ? number_of(*o) : 0);
    const Art halo{.look = "halo",
                   .area = {a.x + (a.width - size) / 2, a.y + a.height * 0.35 - size / 2, size, size},
                   .light = true};
    State lit = state;
    lit.opacity *= flicker;
    draw_art(nullptr, halo, lit);
  }
  const scene::Rect area{art.area.x - margin, art.area.y - margin, art.area.width + 2 * margin,
                         art.area.height + 2 * margin};
  textures.draw({o, art.key(), area, view * state.to_scene, state.tint, state.opacity, art.light || (o && o->additive)},
                [&](double across, double down) { return paint(art, across, down); });
}

void Painter::draw_text(const Object& o, const State& state) {
  const std::string text = shown_text(o);
  const Paragraph lines = set_text(text, o.style);
  const scene::Colour& c = o.style.colour;
  const double margin = std::ceil(o.style.size * 0.4);
  scene::Rect area = lines.bounds;
  area = {area.x + o.offset_x - margin, area.y + o.offset_y - margin, area.width + 2 * margin,
          area.height + 2 * margin};
  if (o.suggested) draw_art(nullptr, {.look = "filling:wine", .area = area}, state);
  if (o.kind == Kind::FIELD && takes_input(o) && std::fmod(now(), 1) < 0.55) {
    const Art caret{.look = "plain",
                    .area = {area.x + area.width - margin + 2, area.y + margin, std::max(1.5, o.style.size / 14),
                             area.height - 2 * margin}};
    draw_art(nullptr, caret, state);
  }
  if (text.empty()) return;
  char key[160];
  std::snprintf(key, sizeof key, "text|%.1f %.0f %.2f %.2f %.2f %.2f %.1f|", o.style.size, o.style.max_width,
                o.style.line_spacing, c.r, c.g, c.b, o.style.outline);
  textures.draw({&o, key + o.style.align + o.style.font + '|' + text, area, view * state.to_scene, state.tint,
                 state.opacity, o.additive},
                [&](double across, double down) { return paint_text(lines, o.style, margin, across, down); });
}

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
  constexpr double PERIOD = 1.9;
  for (int i = 0; i < 4; ++i) {
    const double t = now() / PERIOD + i / 4.0 + number_of(o) * 0.013, part = t - std::floor(t);
    const int round = int(t) * 4 + i + number_of(o);
    const scene::Point at = state.to_scene({area.x + area.width * mix(0.15, 0.85, chance(round, 1)),
                                            area.y + area.height * mix(0.15, 0.85, chance(round, 2))});
    draw_star(at, mix(18, 40, chance(round, 3)) * (0.6 + 0.4 * std::sin(part * M_PI)),
              std::pow(std::sin(part * M_PI), 2.0), state);
  }
}

void Painter::draw_sparks(const Object& o, const State& state) {
  if (!o.playing) return;
  const Object* shape = o.shape.empty() ? nullptr : find(o.shape);
  const Transform to_scene = shape ? scene_transform(*shape) : state.to_scene;
  scene::Rect area = bounds(shape ? *shape : o);
  if (area.width <= 0 || area.height <= 0) area = {-40, -40, 80, 80};
  constexpr double LIFE = 0.8;
  for (int i = 0; i < 16; ++i) {
    const double t = shown_for(o) / LIFE - i / 16.0 + 0.4;
    if (t < 0) continue;
    const double part = t - std::floor(t);
    const int round = int(t) * 16 + i + number_of(o);
    const scene::Point at = to_scene({area.x + area.width * chance(round, 1), area.y + area.height * chance(round, 2)});
    draw_star({at.x, at.y - 14 * part}, mix(12, 34, chance(round, 3)), std::sin(part * M_PI), state);
  }
}

}  // namespace host
