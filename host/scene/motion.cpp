// Keyframe animations of an object's properties, its clips and videos, its timer.
#include <algorithm>
#include <array>
#include <cmath>

#include "host/input/pointer.h"
#include "host/scene/clock.h"
#include "host/scene/course.h"
#include "platform/device.h"
#include "platform/messages.h"

namespace host {

using scene::Channel;

namespace {

constexpr double FRAMES = 25;                        // of a clip or video, a second
constexpr double CLIP_LENGTH = 1, VIDEO_LENGTH = 3;  // where a scene file doesn't say

using Values = std::array<double, 3>;

// Places that a channel doesn't use stay null, and whoever goes through the three has to check for
// it.
std::array<double*, 3> fields(Object& o, Channel channel) {
  switch (channel) {
    case Channel::POSITION: return {&o.x, &o.y};
    case Channel::X: return {&o.x};
    case Channel::Y: return {&o.y};
    case Channel::SCALE: return {&o.scale_x, &o.scale_y};
    case Channel::SCALE_X: return {&o.scale_x};
    case Channel::ANGLE: return {&o.angle};
    case Channel::OPACITY: return {&o.opacity};
    case Channel::TINT: return {&o.tint.r, &o.tint.g, &o.tint.b};
    case Channel::OFFSET_Y: return {&o.offset_y};
    case Channel::DEPTH: return {&o.depth};
    case Channel::CLIP_WIDTH: return {&o.clip_rect.width};
  }
  return {};
}

// Animations that move the same: of the position and of x, for instance.
void halt_all(Object& o, Channel channel) {
  for (double* field : fields(o, channel))
    for (int other = 0; field && other <= int(Channel::CLIP_WIDTH); ++other) {
      const auto theirs = fields(o, Channel(other));
      if (std::find(theirs.begin(), theirs.end(), field) != theirs.end()) halt(o, other);
    }
}

Values values(const scene::Key& key, Channel channel) {
  return {key.value, channel == Channel::SCALE ? key.value : key.y, key.z};
}

// Takes a part from 0 to 1. Halfway, curve 1 gives 0.25, a slow start, curve 2 gives 0.75, a slow
// end, and curve 3 gives 0.5, slow at both; other numbers go evenly.
double eased(double part, int curve) {
  switch (curve) {
    case 1: return part * part;
    case 2: return part * (2 - part);
    case 3: return part * part * (3 - 2 * part);
  }
  return part;
}

// The keys must be in order of time, and there must be at least one. Before the first and after
// the last, their own values hold. Of several keys at one moment the last counts, which makes a
// jump.
Values values_at(double time, const std::vector<scene::Key>& keys, Channel channel) {
  constexpr double ROUNDING = 1e-7;  // a key's time may be a sum that came out a little high
  size_t next = 0;
  while (next < keys.size() && keys[next].time <= time + ROUNDING) ++next;
  if (next == 0) return values(keys.front(), channel);
  if (next == keys.size()) return values(keys.back(), channel);
  const scene::Key &from = keys[next - 1], &to = keys[next];
  // Never divides by 0: the later key lies beyond the rounded time and the earlier one doesn't.
  // The rounding may let the earlier one lie slightly ahead, hence the max. The curve is that of
  // the key it goes towards.
  const double part = eased(std::max(0.0, time - from.time) / (to.time - from.time), to.curve);
  Values now = values(from, channel);
  const Values then = values(to, channel);
  for (size_t i = 0; i < now.size(); ++i) now[i] += (then[i] - now[i]) * part;
  return now;
}

double known_length(const Object& o, bool complain) {
  for (const std::string& clip : {o.clip, std::string()})
    if (const auto length = o.clips.find(clip); length != o.clips.end()) return length->second;
  // The usual lengths hold only when no length at all is given; with others listed but none that
  // fits, the length is 0.
  if (o.clips.empty()) {
    if (o.kind == scene::Kind::ANIMATION) return CLIP_LENGTH;
    if (o.kind == scene::Kind::VIDEO) return VIDEO_LENGTH;
  }
  if (complain) device::warn(o.name + " has no clip \"" + o.clip + "\"");
  return 0;
}

void tell_subtitle(bool show, const std::string& text) {
  call([&] { messages::send(messages::SUBTITLE, Value::Map{{"show", show ? 1 : 0}, {"text_id", text}}); });
}

// Each line comes and goes at its time. The next step is begun first: whoever hears of it may remove the video.
void run_subtitles(Object& o, size_t line, double now) {
  if (line == o.subtitles.size()) return;
  const Subtitle next = o.subtitles[line];
  // Times count from the start of the video, so each wait is a difference: lines of 0.5 to 3 and
  // 3.2 to 6 wait 0.5, 2.5, 0.2 and 2.8 seconds. A line that should have begun already waits 0.
  start(o, Course::SUBTITLES, {std::max(0.0, next.from - now), [=, &o] {
                                 start(o, Course::SUBTITLES, {std::max(0.0, next.to - next.from), [=, &o] {
                                                                run_subtitles(o, line + 1, next.to);
                                                                tell_subtitle(false, next.text);
                                                              }});
                                 tell_subtitle(true, next.text);
                               }});
}

void end_subtitles(Object& o) {
  // A course also runs while the next line is awaited, so the message may go out when no subtitle
  // is shown. Without a course nothing is told.
  if (!running(o, Course::SUBTITLES)) return;
  halt(o, Course::SUBTITLES);
  tell_subtitle(false, "");
}

// The cap keeps the product within an int. The small addition saves a frame whose time came out a
// hair short: 6.9999999 becomes 7, not 6.
int frame_at(double seconds) { return int(std::min(seconds, 1e6) * FRAMES + 1e-6); }

// The stored time is that at the start of the course: with 10 stored and 4 seconds passed it gives
// 14 when endless, else 6.
double timer_at(const Object& o) {
  const Course* course = running(o, Course::TIMER);
  if (!course) return o.time;
  return o.endless ? o.time + course->passed() : std::max(0.0, o.time - course->passed());
}

void change_timer(Object& o, const scene::Change& c) {
  if (!c.time && !c.endless && c.playing.value_or(o.playing) == o.playing) return;
  // Has to come before the rest: timer_at needs the old value of endless and the course that still
  // runs.
  o.time = c.time.value_or(timer_at(o));
  o.endless = c.endless.value_or(o.endless);
  o.playing = c.playing.value_or(o.playing);
  halt(o, Course::TIMER);
  if (o.playing) keep_playing(o);
}

void change_clip(Object& o, const scene::Change& c) {
  if (c.clip) {
    halt(o, Course::CLIP);
    o.clip = *c.clip;
    o.frame = 0;
  }
  if (c.playing == false) scene::stop(o.name);  // first, or a loop would wrap the frame that is set
  if (c.frame) {
    o.frame = *c.frame;
    if (Course* course = running(o, Course::CLIP)) course->wind(o.frame / FRAMES);
  }
  o.playing = c.playing.value_or(o.playing);
  if (o.playing)
    keep_playing(o);
  else
    scene::stop(o.name);
}

}  // namespace

void keep_playing(Object& o) {
  if (o.kind != scene::Kind::TIMER) {
    // Without a plan the course is endless, which makes shown_for go round. Wound to the stored
    // frame, it goes on from there: frame 50 is at 2 seconds.
    if (!running(o, Course::CLIP)) start(o, Course::CLIP).wind(o.frame / FRAMES);
  } else if (o.endless) {
    start(o, Course::TIMER);
  } else {
    // The fields are set before the call, since its handler may start the timer again or delete
    // it.
    start(o, Course::TIMER, {std::max(0.0, o.time), [&o] {
                               o.playing = false;
                               o.time = 0;
                               call(o.end);
                             }});
  }
}

void change_playing(Object& o, const scene::Change& c) {
  if (o.kind == scene::Kind::TIMER)
    change_timer(o, c);
  else if (c.clip || c.frame || c.playing)
    change_clip(o, c);
}

scene::Properties current(const Object& o) {
  scene::Properties now = o;
  now.time = timer_at(o);
  if (running(o, Course::CLIP)) now.frame = frame_at(shown_for(o));
  return now;
}

double clip_length(const Object& o) { return known_length(o, false); }

double shown_for(const Object& o) {
  const double length = clip_length(o);
  const Course* course = running(o, Course::CLIP);
  if (!course) return std::min(o.frame / FRAMES, length);
  if (o.kind == scene::Kind::PARTICLES) return course->passed();
  // An endless course goes round, so after 3 seconds a clip of 1.2 is at 0.6; one that ends stays
  // at its last moment.
  return course->endless() && length > 0 ? std::fmod(course->passed(), length) : std::min(course->passed(), length);
}

}  // namespace host

namespace scene {

using host::Course;
using host::find;
using host::Object;

void animate(const Name& name, Channel channel, const std::vector<Key>& keys, const Motion& motion) {
  Object* o = host::expect(name);
  if (!o) return;
  host::halt_all(*o, channel);
  if (channel == Channel::POSITION || channel == Channel::X || channel == Channel::Y) host::placed(*o);
  const double length = keys.empty() ? 0 : keys.back().time;
  // Relative keys are added to what the object has now, after halt_all has stopped whatever moved
  // it.
  host::Values base = {};
  const auto fields = host::fields(*o, channel);
  for (size_t i = 0; i < fields.size(); ++i)
    if (motion.relative && fields[i]) base[i] = *fields[i];
  const auto show = [=, loop = motion.loop](double passed) {
    if (keys.empty()) return;
    if (loop && length > 0) passed = std::fmod(passed, length);
    const host::Values now = host::values_at(passed, keys, channel);
    for (size_t i = 0; i < fields.size(); ++i)
      if (fields[i]) *fields[i] = base[i] + now[i];
  };
  // Starting shows the state at 0 at once. A course that ends is refreshed before its end is run,
  // so the last key's values are in place by then.
  if (motion.loop)
    host::start(*o, int(channel), {Course::FOREVER, {}, show});
  else
    host::start(*o, int(channel), {std::max(0.0, length), [end = motion.end] { host::call(end); }, show});
}

void stop(const Name& name, Channel channel) {
  if (Object* o = find(name)) host::halt_all(*o, channel);
}

bool has_clip(const Name& name, const std::string& clip) {
  const Object* o = host::find(name);
  return o && o->clips.contains(clip);
}

void play(const Name& name, Handler end, const std::string& clip) {
  Object* o = host::expect(name);
  if (!o) return;
  if (!clip.empty()) o->clip = clip;
  o->frame = 0;
  o->playing = true;
  const double length = host::known_length(*o, true);
  host::start(*o, Course::CLIP, {length, [o, end] {
                                   o->playing = false;
                                   // The course is off the object by now, so the last frame has to
                                   // be stored: 1.2 seconds leave frame 30.
                                   o->frame = host::frame_at(host::clip_length(*o));
                                   host::end_subtitles(*o);
                                   host::call(end);
                                 }});
  host::run_subtitles(*o, 0, 0);
}

void stop(const Name& name) {
  Object* o = find(name);
  if (!o) return;
  // Read while the course still runs; after the halt only the stored frame would be left. The
  // handler given to play isn't called.
  o->frame = host::current(*o).frame;
  o->playing = false;
  host::halt(*o, Course::CLIP);
  host::end_subtitles(*o);
}

// The subtitles stand still along with the clip, so that they still fit it when both go on.
void pause(const Name& name, bool paused) {
  const Object* o = find(name);
  for (const int what : {Course::CLIP, Course::SUBTITLES})
    if (Course* course = o ? host::running(*o, what) : nullptr) course->pause(paused);
}

void restart_particles(const Name& name) {
  Object* o = find(name);
  if (!o) return;
  o->playing = true;
  // Takes the place of a running course, so the time that shown_for gives begins at 0 again.
  host::start(*o, Course::CLIP);
}

void confine_particles(const Name& emitter, const Name& shape) {
  if (Object* o = find(emitter)) o->shape = shape;
}

}  // namespace scene
