#pragma once  // Pushing the story forward without playing it: what all panels and both bots do it with.
#include <functional>
#include <string>
#include <vector>

namespace cheater {

enum class Marking {
  AS_IN_PLAY,  // with the plus signs and the reports that follow an element
  RECORD_ONLY
};

// Elements are numbered from 0, in the order of the story. The menu has those of the last chapter.
const std::vector<std::string>& GetProgressNames();
bool IsUndone(const std::string& element);  // false also for one without a record
size_t ProgressFind();                      // the first that is undone; past the end when there is none

// Completes those from the first to the last. What stays of them is there at once, or as its screen is entered.
void ProgressExecute(size_t first, size_t last, Marking);
void ProgressStep(Marking);
bool is_progress_executing_now();
bool has_completed_any();  // since the level was loaded

void Travel(const std::string& screen);

}  // namespace cheater
