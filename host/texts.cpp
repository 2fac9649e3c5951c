/*
 * Keeps one table of texts by identifier and turns guides from XML into values. texts::load reads
 * a folder's files line by line into the table, adding to what it holds until host::reset_texts
 * empties it; texts::text and texts::has just look there. texts::read_guide stands apart: it
 * leaves the table alone and parses its file anew at each call.
 */
#include "platform/texts.h"

#include <pugixml.hpp>
#include <sstream>
#include <unordered_map>
#include <unordered_set>

#include "host/files.h"
#include "host/reset.h"
#include "platform/device.h"

namespace fs = std::filesystem;

namespace {

std::unordered_map<std::string, std::string> table;  // by identifier

std::string trimmed(const std::string& s) {
  const size_t first = s.find_first_not_of(" \t\r"), last = s.find_last_not_of(" \t\r");
  // A string of blanks alone has no first other character; without this check substr would throw
  // for npos.
  return first == s.npos ? "" : s.substr(first, last - first + 1);
}

std::string with_line_breaks(std::string s) {
  for (size_t at = 0; (at = s.find("\\n", at)) != s.npos; ++at) s.replace(at, 2, "\n");
  return s;
}

// However the file breaks its lines.
std::string in_one_line(const std::string& s) {
  std::istringstream words(s);
  std::string line;
  for (std::string word; words >> word;) line += (line.empty() ? "" : " ") + word;
  return line;
}

// One text a line: identifier = text.
void read_texts(const fs::path& path, std::unordered_set<std::string>& known) {
  // A file that can't be read counts as empty.
  std::istringstream file(host::read_file(path).value_or(""));
  std::string line;
  for (int number = 1; std::getline(file, line); ++number) {
    if (number == 1 && line.starts_with("\xEF\xBB\xBF")) line.erase(0, 3);  // some editors begin with this mark
    line = trimmed(line);
    if (line.empty() || line[0] == '#') continue;
    // The first equals sign divides, so "sum = 1 + 1 = 2" gives sum the text "1 + 1 = 2".
    const size_t equals = line.find('=');
    const std::string id = trimmed(line.substr(0, equals)), place = path.string() + ":" + std::to_string(number);
    if (equals == line.npos || id.empty()) {
      device::warn(place + ": not a text: " + line);
      continue;
    }
    // known holds the identifiers of this load alone. The later text wins in any case, but one
    // that replaces a text of an earlier load does so without a warning.
    if (!known.insert(id).second) device::warn(place + ": a second text for " + id);
    table[id] = with_line_breaks(trimmed(line.substr(equals + 1)));
  }
}

}  // namespace

void host::reset_texts() { table.clear(); }

void texts::load(const std::string& path) {
  const std::vector<fs::path> files = host::files_in(host::asset(path));
  if (files.empty()) device::warn("no texts in " + path);
  std::unordered_set<std::string> known;
  for (const fs::path& file : files) read_texts(file, known);
}

// A missing text gives its identifier back, with a warning; an empty identifier gives an empty
// string without one.
std::string texts::text(const std::string& id) {
  const auto entry = table.find(id);
  if (entry != table.end()) return entry->second;
  if (!id.empty()) device::warn("no text " + id);
  return id;
}

bool texts::has(const std::string& id) { return table.contains(id); }

// <guide header="Contents"> <chapter header="..."> <page images="1.png 2.png"> <item>...</item> </page> </chapter>
// </guide>
std::optional<Value> texts::read_guide(const std::string& path) {
  const std::optional<std::string> file = host::read_file(host::asset(path + ".xml"));
  // A missing guide gives nothing without a word, a broken one with a warning.
  if (!file) return {};
  pugi::xml_document document;
  if (const auto result = document.load_buffer(file->data(), file->size()); !result) {
    device::warn(path + ".xml: " + result.description());
    return {};
  }
  const pugi::xml_node root = document.document_element();
  Value guide;
  guide["toc"]["header"] = root.attribute("header").value();
  // Both lists grow together, so a chapter has the same index in each.
  Value::List &entries = guide["toc"]["chapters"].list(), &chapters = guide["chapters"].list();
  for (const pugi::xml_node chapter : root.children("chapter")) {
    Value::List pages;
    for (const pugi::xml_node page : chapter.children("page")) {
      std::string text;
      // Items "One" and "Two" give "One&nl&Two".
      for (const pugi::xml_node item : page.children("item"))
        text += (text.empty() ? "" : "&nl&") + in_one_line(item.text().get());
      Value::List images;
      std::istringstream names(page.attribute("images").value());
      for (std::string name; names >> name;) images.push_back(Value::Map{{"src", name}});
      pages.push_back(Value::Map{{"text", text}, {"images", images}});
    }
    const std::string header = chapter.attribute("header").value();
    entries.push_back(header);
    chapters.push_back(Value::Map{{"header", header}, {"pages", pages}});
  }
  return guide;
}
