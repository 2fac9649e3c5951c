// The pages for newcomers quote the test house, which is built and played. So their examples can't go stale.
#include <gtest/gtest.h>

#include <regex>

#include "host/files.h"

namespace {

std::string read(const std::string& path) {  // however far its lines are indented
  return std::regex_replace("\n" + host::read_file(path).value_or(""), std::regex("\n[ \t]+"), "\n");
}

// Above each example stands the name of its file. A line "..." is for what is left out.
void compare(const std::string& page) {
  const std::regex FILE("`(tests/[^`]*)`");
  const std::string text = read(page), FENCE = "\n```";
  int examples = 0;
  for (size_t end = 0, begin; (begin = text.find(FENCE, end)) != text.npos; ++examples) {
    std::string file;
    const std::string above = text.substr(end, begin - end);
    for (std::sregex_iterator name(above.begin(), above.end(), FILE), last; name != last; ++name) file = (*name)[1];
    const std::string source = read(file);
    begin = text.find('\n', begin + 1);
    end = text.find(FENCE, begin);
    ASSERT_NE(end, text.npos) << page << " has an example without an end";
    std::string rest = text.substr(begin, end - begin);
    for (size_t from = 0; !rest.empty();) {
      const size_t left_out = rest.find("\n...\n");
      const std::string quote = rest.substr(0, left_out);
      from = source.find(quote, from);
      EXPECT_NE(from, source.npos) << page << " has what isn't in \"" << file << "\":" << quote;
      rest = left_out == rest.npos ? "" : rest.substr(left_out + 4);
    }
    end += FENCE.size();
  }
  EXPECT_GT(examples, 0) << "in " << page;
}

}  // namespace

TEST(Pages, QuoteTheTestHouse) {
  for (const char* page : {"docs/new_room.md", "docs/forms.md"}) compare(page);
}
