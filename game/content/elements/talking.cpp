// dlg_: a dialogue, which begins as a scene does.
#include "content/elements/kind.h"

namespace content {

using std::string;

namespace {

void talk(const At& at, const Element& e) {
  const int lines = common_impl::DialogLines(e.name + 4);
  const auto on_line = [&e, lines](int line) {
    if (line == lines) perform(e.talk.gesture);
  };
  // The lines don't go through act, so this does the closing itself: the event is called first,
  // then what the steps take is handed over, and only then does what follows begin.
  const auto end = [at, &e] {
    cmn::CallEventHandler(e.name);
    take_along(e);
    follow(*at, e);
  };
  common_impl::DialogCharacterStart({.name = scene_name(*at, e.name),
                                     .lines = lines,
                                     .away = words(e.talk.away),
                                     .icons = words(e.talk.speakers),
                                     .on_line = on_line,
                                     .end = end,
                                     .videos = e.talk.videos,
                                     .portraits = e.talk.portraits});
}

void add_operations(Module& m, const At& at, const Element& e) {
  m[e.name] = [at, &e] { talk(at, e); };
}

void bind_presses(const At& at, const Element& e) { bind_scene(at, e, CURSOR_DIALOG); }

void check_names(const Site& at, const Element& e) {
  const string name = e.name, screen = at.module;
  const int lines = common_impl::DialogLines(e.name + 4);
  check_objects(screen, name + " " + e.talk.away);
  check_text(screen, "str_" + name.substr(4) + "_1");
  for (const auto& speaker : words(e.talk.speakers)) check_text(screen, "str_character_" + speaker);
  // Speakers may be left out altogether; if given, three lines need exactly three words.
  if (*e.talk.speakers && std::ssize(words(e.talk.speakers)) != lines)
    slip(screen, name + " hasn't one speaker for each line");
  // One voice clip on one line is enough, and an element that names no videos passes at once. With
  // videos "ann" and two lines, vid_ann_2_voc and vid_ann_1_voc are looked for.
  bool filmed = !*e.talk.videos;
  for (int line = lines; line > 0; --line)
    filmed |= scene::exists(string("vid_") + e.talk.videos + "_" + std::to_string(line) + "_voc");
  if (!filmed) slip(screen, string("no videos ") + e.talk.videos);
  check_passing(e.talk.gesture, screen);
}

}  // namespace

const Kind TALKING = {"dlg_", scene_spot, add_operations, bind_presses, remove_spots, check_names};

}  // namespace content
