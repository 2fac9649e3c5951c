/*
 * Reads the arguments into one Performance and then goes one of two ways. With a story file it
 * hands everything to `play_story` and returns its result; without one it opens the window,
 * completes the settings and plays there. Missing assets end both ways before a window opens. The
 * exit status is 2 for arguments it can't read and 1 for trouble at the start.
 */
#include "host/window/command_line.h"

#include <iostream>

#include "host/desktop.h"
#include "host/files.h"
#include "host/reset.h"
#include "host/scene/clock.h"
#include "host/story/story.h"
#include "host/window/usage.h"
#include "host/window/window.h"

namespace {

// "", or in a line what is missing. Without it the game would show an empty window, and warn of each object by itself.
std::string missing_assets(const host::Settings& settings) {
  host::reset_device(settings);
  // With an error code `exists` doesn't throw: a path that can't be examined counts as missing.
  std::error_code error;
  for (const std::string part : {"levels", "interface", "strings", "drawings", "pictures.xml"})
    if (!std::filesystem::exists(host::asset(part), error))
      return "The game can't find assets/" + part + ": its assets belong beside the program, or above it.";
  return "";
}

}  // namespace

int host::run(int count, char** arguments, const Settings& settings) {
  host::Performance story = {.settings = settings, .pass = host::skip};
  bool watched = false;
  for (int i = 1; i < count; ++i) {
    const std::string word = arguments[i];
    const char* next = i + 1 < count ? arguments[i + 1] : nullptr;
    std::string* value = word == "--story"      ? &story.file
                         : word == "--log"      ? &story.log
                         : word == "--pictures" ? &story.pictures
                         : word == "--saves"    ? &story.saves
                                                : nullptr;
    // An option that stands last has no value, so it falls through to the branches below: a lone
    // "--story" ends at the usage text with status 2.
    if (value && next)
      *value = next, ++i;
    else if (word == "--restarts")
      story.restarts = true;
    else if (word == "--help")
      return std::cout << USAGE, 0;
    else if (word == "--watch")
      watched = true;
    else if (const size_t at = word.find('='); at != word.npos)
      story.settings[word.substr(0, at)] = word.substr(at + 1);
    else
      return std::cerr << USAGE, 2;
  }
  if (const std::string trouble = missing_assets(story.settings); !trouble.empty())
    return std::cerr << trouble << '\n', 1;
  if (!story.file.empty()) {
    story.take_picture = host::take_picture;
    if (watched) story.begin = host::open_window, story.pass = host::watch;
    return host::play_story(story);
  }
  if (!host::keep_user_files())  // each of the two would write what it has over what the other has played
    return std::cerr << "The game is running already, with the saves in " << host::user_file("").string() << '\n', 1;
  if (const std::string trouble = host::open_window(); !trouble.empty()) return std::cerr << trouble << '\n', 1;
  story.settings.merge(host::own_machine());  // what was given goes first
  // Neither `merge` nor `try_emplace` replaces a key that is there, so a "wide_display=no" among
  // the arguments outlasts what the display says.
  story.settings.try_emplace("wide_display", host::is_display_wide() ? "yes" : "no");
  host::open(story.settings);
  host::play_in_window();
  host::close();
  return 0;
}
