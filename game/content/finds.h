#pragma once  // What has been found in a search or a hidden-object scene. Only their frames include this.
#include "content/search.h"

namespace content {

class Finds {
 public:
  enum Kept { AS_LIST, BY_TASK };  // in the record of the win: `found`, or `states` and `cur_task`
  Finds(std::string element, Kept how) : win(std::move(element)), kept(how) {}
  void expect(const std::string& task, const std::string& object) { hidden.push_back({task, "", object}); }

  const std::vector<FoundEntry>& all() const { return hidden; }
  std::vector<FoundEntry> found() const;    // a save is outside input: only what can be found, and each once
  std::vector<FoundEntry> missing() const;  // in the order of the tasks
  bool has(const std::string& object) const;
  bool has_task(const std::string& task) const;  // all of its objects

  void add(const FoundEntry&) const;
  void mend() const { keep(found()); }  // before others count them

 private:
  void keep(const std::vector<FoundEntry>&) const;

  std::string win;
  Kept kept;
  std::vector<FoundEntry> hidden;
};

std::vector<std::string> objects_of(const Task&);  // on the task panel, by their bare names

// Pictures that stand on the task panel in place of its list; `home` holds them otherwise.
void show_panel(Names pictures, const std::string& home, bool on);
void fade_icon(const std::string& icon, std::function<void()> end = {});  // of what has just been found

}  // namespace content
