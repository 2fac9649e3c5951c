// The game with the test house in it. The house writes into the main story's progress, so it has players of its own.
#include "host/desktop.h"
#include "host/window/command_line.h"
#include "tests/chapter/chapter.h"

int main(int count, char** arguments) {
  add_test_chapter();
  const std::string profiles = host::user_folder("XDG_DATA_HOME", ".local/share") + "/marrowgate-test-house";
  return host::run(count, arguments, {{"assets", "assets:tests/assets"}, {"profiles", profiles}});
}
