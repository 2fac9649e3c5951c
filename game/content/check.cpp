// Right after a chapter's Init nothing is gone yet, so whatever content names must be there.
#include <algorithm>

#include "content/script.h"
#include "levels/common/sound_paths.h"
#include "levels/common/tutorial.h"
#include "platform/device.h"
#include "platform/scene.h"
#include "platform/texts.h"
#include "shared/mod_common.h"

namespace content {

using std::string;

namespace {

// Names are compared with their prefix, as in rm_lobby; for leave and reopen, whose names go
// without it, check_name puts it in front.
bool is_screen(const string& name) {
  if (name == "rm_credits") return true;  // every chapter has them, though they are none of its rooms
  return std::count(game::chapter.room_names.begin(), game::chapter.room_names.end(), name);
}

void check_sound(const string& screen, const string& path) {
  if (!common_impl::IsSoundPath(path)) slip(screen, "no place for the sound " + path);
}

// The verb decides what its words stand for, and first tells whether this is the first of them.
// For picture and movie the first word is an object of the scene and a later one a file: "door
// new_door" looks for the object door and then for the picture new_door. For the three remark
// verbs the first word is the text, and the others are characters, looked up as str_character_
// plus the word.
void check_name(Verb verb, const string& name, bool first, const string& screen) {
  switch (verb) {
    case sound:
    case sound_loop:
    case sound_off: return check_sound(screen, name);
    case feedback_sound: return;  // a bare name
    case flight: return check_picture(screen, name);
    case next_chapter:
      if (std::none_of(std::begin(common::START_POINTS), std::end(common::START_POINTS),
                       [&](const common::StartPoint& point) { return name == point.level; }))
        slip(screen, "no chapter " + name);
      return;
    case picture: return (first ? check_objects : check_picture)(screen, name);
    case movie: return (first ? check_objects : check_sound)(screen, name);
    case remark:
    case early:
    case feedback_remark:
      if (!first) return check_text(screen, "str_character_" + name);
      // A dash stands for no words at all, so there is nothing to look up; void() only gives both
      // branches the same type.
      return name != "-" ? check_remark(screen, name) : void();
    case goal: return check_text(screen, "str_dialog_task_" + name);
    case tutorial:
      if (!common_impl::tutorial_pages->contains(name)) slip(screen, "no tutorial page " + name);
      return;
    case take:
    case when:
    case unless:
    case needs: return check_elements(screen, name.c_str());
    case go:
    case in: return check_screen(screen, name);
    case leave:
    case reopen:
      // The name may be a room or a place with a pop_ text, and one of the two is enough.
      if (!is_screen("rm_" + name) && !texts::has("pop_" + name)) slip(screen, "no place " + name);
      return;
    case open:
    case shut: return check_objects(screen, object_of(name));
    default: return check_objects(screen, name);
  }
}

// Rests on the order of the Verb list: whatever stands at FIRST_OWN or after it belongs to an
// element's own steps. Nested steps are searched too, except below a step already refused.
void refuse_own_verbs(const Steps& steps, const string& screen) {
  for (const Step& s : steps)
    if (s.verb >= FIRST_OWN)
      slip(screen, string(s.what.names) + " has no effect outside an element's own steps");
    else
      refuse_own_verbs(s.steps, screen);
}

}  // namespace

void slip(const string& screen, const string& what) { device::warn(screen + ": " + what); }

void check_objects(const string& screen, const string& names) {
  for (const auto& word : words(names.c_str())) {
    const Clip c(word);
    if (!scene::exists(c.object))
      slip(screen, "no object " + c.object);
    else if (!c.name.empty() && !scene::has_clip(c.object, c.name))
      slip(screen, "no clip " + word);
  }
}

void check_picture(const string& screen, const string& path) {
  if (!device::has_picture(path)) slip(screen, "no picture " + path);
}

void check_screen(const string& screen, const string& other) {
  if (!is_screen(other)) slip(screen, "no screen " + other);
}

void check_level(const string& screen, const string& level) {
  if (level != game::chapter.level) slip(screen, "it is not in the level " + level);
}

void check_sounds_of(const string& screen, const string& other) {
  const auto is_it = [&](const string& name) { return name == other || common::GetObjectName(name) == other; };
  if (!other.empty() && std::ranges::none_of(game::chapter.room_names, is_it))
    slip(screen, "no screen for the sounds of " + other);
}

void check_text(const string& screen, const string& text) {
  if (!texts::has(text)) slip(screen, "no text " + text);
}

void check_remark(const string& screen, const string& text) {
  // A text with two or more variants is not looked up under its bare name.
  if (variants(text) < 2) check_text(screen, text);
}

// Each element needs a row, and with before given, that name must not stand at or above the
// element's row. The search ends just past the element's own row: with rows a, b, c, the element c
// and before a, a is found and reported, while a name that is not among the three passes.
void check_elements(const string& screen, Names elements, const string& before) {
  const auto& rows = game::chapter.progress_names;
  for (const auto& element : words(elements)) {
    const auto row = std::find(rows.begin(), rows.end(), element);
    if (row == rows.end())
      slip(screen, "no row for " + element);
    else if (!before.empty() && std::find(rows.begin(), row + 1, before) != row + 1)
      slip(screen, "the row of " + before + " stands before " + element + ", which it needs");
  }
}

void check(const Steps& steps, const string& screen) {
  for (const Step& s : steps) {
    check(s.steps, screen);
    const auto names = words(s.what.names);
    const bool nameless = s.verb == wait || s.verb == camera || s.verb == run || s.verb == keep;
    if (names.empty() && !nameless) slip(screen, "a step names nothing");
    // The address tells the first word from a later one that reads the same, which comparing the
    // texts would not.
    for (const auto& name : names) check_name(s.verb, name, &name == &names.front(), screen);
  }
}

void check_passing(const Steps& steps, const string& screen) {
  check(steps, screen);
  refuse_own_verbs(steps, screen);
}

}  // namespace content
