// What the game writes to the debug output when the platform reports an error.
#include "host/record.h"
#include "platform/messages.h"
#include "tests/game/game_fixture.h"

namespace {

using Reports = Game;

// Sends error messages of several shapes and compares the debug lines with the expected text.
// Nested records are numbered as they are met and indented by one tab more.
TEST_F(Reports, OfAnErrorHoldAllOfIt) {
  const std::pair<Value, std::string> CASES[] = {
      {"no record", ""},
      {Value::Map{{"at", 1.5}, {"fatal", true}, {"why", "late"}}, "\nat = 1.5\nfatal = true\nwhy = 'late'\n"},
      {Value::Map{{"calls", Value::List{"a", Value::Map{{"line", 7}}}}},
       "\ncalls = record 1\n\t1 = 'a'\n\t2 = record 2\n\t\tline = 7\n"}};
  for (const auto& [error, written] : CASES) {
    std::string heard;
    host::listen([&](const std::string& line) { heard += line; });
    messages::send(messages::SCRIPT_ERROR, error);
    // The listener refers to a string of this round, so it is taken off before that goes.
    host::listen({});
    EXPECT_EQ(heard, "Handle_Script_Error sError = " + written);
  }
}

}  // namespace
