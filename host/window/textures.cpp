#include "host/window/textures.h"

namespace host {

namespace {

using namespace std::chrono_literals;

constexpr auto PATIENCE = 12ms;          // of a frame, with pictures that it has no version of
constexpr double KEPT = 9e6;             // pixels, at one to a unit, before what was longest unseen is dropped
constexpr double MOST = 1.5e6;           // and of one picture
constexpr double SKETCHED = 160'000;     // pixels from which a picture gets a sketch first ...
constexpr double SKETCH = 16'000;        // ... of so many
constexpr int LARGEST = 4096;            // pixels either way
constexpr long SETTLED = 5, STALE = 90;  // frames until a thing rests, and until an order is no longer wanted

Image turned(const Sight& sight, int width, int height, double angle, bool mirrored) {
  const double fine = angle == 0 || std::abs(std::sin(angle)) < 1e-6 ? 1 : 1.5;  // turning softens it
  const Image upright = sight.paint(fine * width / sight.area.width, fine * height / sight.area.height);
  const double c = std::cos(angle), s = std::sin(angle);
  Image image(int(std::lround(std::abs(width * c) + std::abs(height * s))) + 2,
              int(std::lround(std::abs(width * s) + std::abs(height * c))) + 2);
  lay(image, upright,
      Transform{c, s, -s, c, image.width / 2.0, image.height / 2.0} *
          Transform{1 / fine, 0, 0, (mirrored ? -1 : 1) / fine, 0, 0} *
          Transform{1, 0, 0, 1, -upright.width / 2.0, -upright.height / 2.0});
  return image;
}

}  // namespace

// A place turns, mirrors and stretches; what else a transform can do is left out.
Textures::Form Textures::form_of(const Sight& sight) {
  const Transform& t = sight.place;
  const double across = std::hypot(t.a, t.b), area = t.a * t.d - t.b * t.c,
               down = across > 0 ? std::abs(area) / across : 0, angle = std::atan2(t.b, t.a);
  const auto pixels = [](double size) { return size < 4 * LARGEST ? int(std::lround(size)) : 0; };
  return {pixels(sight.area.width * across), pixels(sight.area.height * down), std::abs(angle) < 0.002 ? 0 : angle,
          area < 0};
}

// Of the upright ones that are painted: the smallest that is nearly large enough, or else the largest.
Textures::Version* Textures::nearest(Versions& versions, const Form& form) {
  const auto worth = [&](const Version& one) {
    const double share = std::min(double(one.form.width) / form.width, double(one.form.height) / form.height);
    return one.form.width == form.width && one.form.height == form.height ? 3 : share >= 0.7 ? 1 + 1 / share : share;
  };
  Version* best = nullptr;
  for (Version& one : versions)
    if (one.texture && one.form.upright() && (!best || worth(one) > worth(*best))) best = &one;
  return best;
}

bool Textures::rests(const Sight& sight, const Form& form) {
  if (!sight.whose) return false;
  Rest& rest = resting[sight.whose];
  // What appears turned most likely stays so, and turning it in each frame is slow.
  if (rest.seen < frame - 1) rest = {form, form.upright() ? frame : frame - SETTLED, frame};
  if (rest.form != form) rest.form = form, rest.since = frame;
  rest.seen = frame;
  return frame - rest.since >= SETTLED;
}

Textures::Version& Textures::version(const Sight& sight, const Form& form, Studio::Haste haste) {
  Versions& versions = pictures[sight.key];
  auto one = std::find_if(versions.begin(), versions.end(), [&](const Version& v) { return v.form == form; });
  if (one == versions.end()) {
    const auto paint = [sight, form] {
      return form.upright() ? sight.paint(form.width / sight.area.width, form.height / sight.area.height)
                            : turned(sight, form.width, form.height, form.angle, form.mirrored);
    };
    one = versions.insert(one, {.form = form, .order = studio.order(paint, double(form.width) * form.height, haste)});
  } else if (one->order) {
    studio.hurry(*one->order, haste);
  }
  one->used = frame;
  return *one;
}

Textures::Need Textures::need(const Sight& sight, const Form& form, Pace pace) {
  const double on_screen = double(form.width) * form.height;
  const bool exact = (rests(sight, form) || pace == Pace::STILL) && std::max(form.width, form.height) <= LARGEST &&
                     on_screen <= MOST * std::max(1.0, natural * natural);
  Versions& versions = pictures[sight.key];
  for (Version& one : versions)
    if (fetch(one) && one.form == form) return {&sight, form, &one, nullptr};

  // What moves is stretched from a picture of at least its natural size; what is large, from no more than that.
  const auto side = [&](int now, double units) {
    return std::clamp(std::max(on_screen < SKETCHED ? now : 0, int(std::lround(units * natural))), 1, LARGEST);
  };
  Form wanted = exact ? form : Form{side(form.width, sight.area.width), side(form.height, sight.area.height)};
  const auto will_do = [&](const Version& one) {
    return !exact && !one.sketch && one.form.upright() && one.form.width >= 0.7 * std::min(form.width, wanted.width) &&
           one.form.height >= 0.7 * std::min(form.height, wanted.height);
  };
  Version* there = nearest(versions, form);
  if (there && (pace == Pace::RESIZING || will_do(*there))) return {&sight, form, there, nullptr};
  if (const auto begun = std::find_if(versions.begin(), versions.end(), will_do); begun != versions.end())
    wanted = begun->form;

  const double pixels = double(wanted.width) * wanted.height, share = std::sqrt(SKETCH / pixels);
  if (there || pixels < SKETCHED || pace == Pace::STILL)
    return {&sight, form, &version(sight, wanted, there || pixels >= SKETCHED ? Studio::SOON : Studio::NOW), nullptr};
  Version& sketch = version(sight, {int(wanted.width * share) + 1, int(wanted.height * share) + 1}, Studio::NOW);
  sketch.sketch = true;
  return {&sight, form, &version(sight, wanted, Studio::SOON), &sketch};
}

// Whether it is painted; then it is brought to the renderer.
bool Textures::fetch(Version& one) {
  if (one.order && one.order->done)
    one.texture = std::make_shared<Texture>(renderer, one.order->picture), one.order = {};
  return one.texture != nullptr;
}

const Textures::Version* Textures::best_for(const Need& need) {
  if (need.sketch) fetch(*need.sketch);
  Version* best = fetch(*need.wanted) ? need.wanted : nearest(pictures[need.sight->key], need.form);
  lacking += !best || best->sketch;
  if (best) best->used = frame;
  return best;
}

// What the last frame showed of a thing.
const Textures::Shown* Textures::before(size_t whose) const {
  const auto one = std::ranges::find(shown, whose, &Shown::whose);
  return whose && one != shown.end() ? &*one : nullptr;
}

// What has changed its picture, or comes in another thing's place, is seen once that is painted. Until then stays what
// the last frame showed there, and whatever else comes to the same screen waits too.
std::vector<Textures::Shown> Textures::with_what_they_replace(const std::vector<Shown>& wanted) const {
  std::unordered_set<size_t> there = {0}, changing;  // the latter are screens
  for (const Shown& one : wanted) there.insert(one.whose);
  const auto fades = [](const Shown& one) {  // that leaves no gap
    return one.stroke.colour.a * one.stroke.whole.seen < 128 * 255;
  };
  const auto comes = [&](const Shown& one) { return one.whose && !fades(one) && !before(one.whose); };
  const auto goes = [&](const Shown& old) { return !fades(old) && !there.contains(old.whose); };
  for (const Shown& one : wanted)
    if (!one.painted && comes(one) && std::ranges::any_of(shown, [&](const Shown& old) {
          return old.screen == one.screen && goes(old) && SDL_HasIntersection(&old.stroke.onto, &one.stroke.onto);
        }))
      changing.insert(one.screen);

  std::vector<Shown> all;
  for (const Shown& one : wanted) {
    if (changing.contains(one.screen) && comes(one)) {
      for (const Shown& old : shown)
        if (old.screen == one.screen && goes(old)) {
          there.insert(old.whose);
          all.push_back(old);
          all.back().stroke.whole = one.stroke.whole;
        }
    } else if (const Shown* old = one.painted ? nullptr : before(one.whose);
               old && (old->look != one.look || !one.stroke.texture)) {
      all.push_back(*old);
      all.back().stroke.colour = one.stroke.colour, all.back().stroke.whole = one.stroke.whole;
    } else if (one.stroke.texture) {
      all.push_back(one);
    }
  }
  return all;
}

std::vector<Stroke> Textures::strokes(const std::vector<Sight>& sights, double pixels_a_unit, Pace pace) {
  natural = pixels_a_unit, lacking = 0;
  ++frame;
  const auto at_most = Studio::Clock::now() + (pace == Pace::STILL ? 1h : PATIENCE);
  std::vector<Need> needs;
  for (const Sight& sight : sights)
    if (const Form form = form_of(sight); form.width > 0 && form.height > 0) needs.push_back(need(sight, form, pace));
  for (const Need& one : needs)
    if (const auto& order = (one.sketch ? one.sketch : one.wanted)->order)
      if (pace == Pace::STILL || order->haste == Studio::NOW) studio.wait_for(*order, at_most);

  // What fades in as one waits for all its pictures: what lies behind a lid would else be seen before the lid.
  std::vector<const Version*> found;
  std::unordered_set<size_t> unpainted;
  for (const Need& one : needs)
    if (!found.emplace_back(best_for(one))) unpainted.insert(one.sight->whole.number);
  for (const Need& one : needs)
    if (const size_t whole = one.sight->whole.number; unpainted.contains(whole) && before(one.sight->whose))
      unpainted.erase(whole);
  unpainted.erase(0);

  std::vector<Shown> wanted;
  for (size_t i = 0; i < needs.size(); ++i) {
    const Need& one = needs[i];
    const Version* best = found[i];
    const Sight& sight = *one.sight;
    if (unpainted.contains(sight.whole.number)) continue;
    const bool exact = best && best->form == one.form;
    const int width = exact ? best->texture->width : one.form.width,
              height = exact ? best->texture->height : one.form.height;
    const scene::Point middle =
        sight.place({sight.area.x + sight.area.width / 2, sight.area.y + sight.area.height / 2});
    const auto byte = [](double v) { return Uint8(std::lround(clamp01(v) * 255)); };
    wanted.push_back(
        {sight.whose,
         sight.screen,
         std::hash<std::string>()(sight.key),
         best && !best->sketch,
         {best ? best->texture : nullptr,
          {int(std::lround(middle.x - width / 2.0)), int(std::lround(middle.y - height / 2.0)), width, height},
          sight.clip,
          exact ? 0 : one.form.angle,
          !exact && one.form.mirrored,
          {byte(sight.tint.r), byte(sight.tint.g), byte(sight.tint.b), byte(sight.opacity)},
          sight.light,
          sight.whole}});
  }
  shown = with_what_they_replace(wanted);
  std::vector<Stroke> all;
  for (const Shown& one : shown) all.push_back(one.stroke);
  if (frame % 10 == 0 || pace == Pace::STILL) make_room();
  return all;
}

void Textures::prepare(const std::vector<Sight>& sights) {
  for (const Sight& sight : sights) {
    const Form upright{int(std::lround(sight.area.width * natural)), int(std::lround(sight.area.height * natural))};
    if (std::min(upright.width, upright.height) > 0 && std::max(upright.width, upright.height) <= LARGEST)
      fetch(version(sight, upright, Studio::AHEAD));
  }
}

void Textures::make_room() {
  std::vector<std::pair<long, double>> sizes;  // by the frame in which they were last used
  for (auto& [key, versions] : pictures)
    for (const Version& one : versions)
      if (one.texture) sizes.emplace_back(one.used, double(one.texture->width) * one.texture->height);
  std::sort(sizes.rbegin(), sizes.rend());
  long oldest = 0;  // that stays
  double room = KEPT * std::max(1.0, natural * natural * 0.75);
  for (const auto& [used, pixels] : sizes)
    if ((room -= pixels + 1000) < 0 && oldest == 0) oldest = std::min(frame, used + 1);
  for (auto& [key, versions] : pictures)
    versions.remove_if([&](const Version& one) { return one.used < (one.texture ? oldest : frame - STALE); });
  std::erase_if(pictures, [](const auto& entry) { return entry.second.empty(); });
  std::erase_if(resting, [&](const auto& entry) { return entry.second.seen < frame; });
}

void Textures::clear_unused() {
  for (auto& [key, versions] : pictures) versions.remove_if([&](const Version& one) { return one.used < frame; });
  std::erase_if(pictures, [](const auto& entry) { return entry.second.empty(); });
}

void Textures::clear() {
  pictures.clear();
  resting.clear();
}

}  // namespace host
