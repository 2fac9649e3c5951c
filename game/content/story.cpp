/*
 * Starts a chapter from its StoryChapter and, on a developer build, checks what its content names.
 * start fills the global game::chapter with the screens and rows, sets up inventory and screens,
 * and then loads the level. The checks stand between setup and load, because they compare the rows
 * with the names that start has just stored, with the events and with the hint records. What
 * doesn't fit is reported through slip, and the checking goes on.
 */
#include "content/story.h"

#include <algorithm>

#include "content/site.h"
#include "levels/common/cmn.h"
#include "levels/common/hint.h"
#include "levels/common/tutorial.h"
#include "platform/device.h"
#include "shared/chapter.h"
#include "shared/interface/mod_interface.h"

namespace content {

namespace {

// A row is some screen's if anybody waits for it or points to it.
void check_row(const StoryChapter& chapter, const StoryRow& row) {
  const std::string element = row.element;
  const auto& events = common::GetEvents();
  const auto& rows = game::chapter.progress_names;
  const auto has_screen = [&](const std::string& name) {
    return std::any_of(chapter.screens.begin(), chapter.screens.end(),
                       [&](const common::Screen& s) { return common::GetObjectName(s.name) == name; });
  };
  // A row such as opn_cellar needs neither an event nor a hint record: substr(4) leaves "cellar",
  // and a screen with that object name is enough.
  const bool entry = element.starts_with("opn_") && has_screen(element.substr(4));
  if (!entry && !std::count(events.begin(), events.end(), element) && !common_impl::hint->contains(element))
    slip(chapter.level, "no element for the row " + element);
  // start has already put this row itself into the list, so one occurrence is normal. A pair is
  // reported twice, once from each row.
  if (std::count(rows.begin(), rows.end(), element) > 1) slip(chapter.level, "a second row for " + element);
  if (*row.location && !has_screen(row.location)) slip(chapter.level, std::string("no location ") + row.location);
  check_elements(chapter.level, row.needs, element);
}

void check_tutorial(const std::string& level) {
  const std::string SLOT = "sub_int_inventory_";  // is made for an item as it comes
  for (const auto& [name, page] : *common_impl::tutorial_pages) {
    check_text(level, "str_" + name);
    // An arrow at sub_int_inventory_key is looked up as inv_key.
    for (const auto& arrow : page.arrows)
      check_objects(level, arrow.target.starts_with(SLOT) ? "inv_" + arrow.target.substr(SLOT.size()) : arrow.target);
  }
}

void check_chapter(const StoryChapter& chapter) {
  const std::string inventory = std::string(chapter.level) + "_inv";
  modules::Call(inventory, "Check");
  for (const common::Screen& s : chapter.screens) modules::Call(s.name, "Check");
  for (const StoryRow& row : chapter.rows) check_row(chapter, row);
  for (const auto& [element, h] : *common_impl::hint) {
    // The record's kind decides where its objects are sought. The four names are joined by spaces,
    // as check_objects takes them in one string.
    const std::string screen = h.where == h.ITEM ? inventory : h.where == h.SCREEN ? h.zz : h.room;
    check_objects(screen, h.get_obj + " " + h.inv_obj + " " + h.use_place + " " + h.zz_gate);
  }
  check_tutorial(chapter.level);
}

}  // namespace

void start(const StoryChapter& chapter, const std::string& parameter) {
  interface::WidgetsAdd(&interface::WidgetRow::story);
  // A fresh value, so that no names of an earlier chapter stay in the lists that the loops below
  // append to.
  game::chapter = {.level = chapter.level};
  for (const common::Screen& s : chapter.screens) game::chapter.room_names.push_back(s.name);
  for (const StoryRow& row : chapter.rows) {
    // "cellar" becomes "rm_cellar"; an empty location stays empty and doesn't turn into a bare
    // "rm_".
    const std::string location = *row.location ? std::string("rm_") + row.location : "";
    game::chapter.progress_names_room.push_back({row.element, location, words(row.needs)});
    game::chapter.progress_names.push_back(row.element);
  }
  common::InitInventory(chapter.level, chapter.inventory);
  common::InitScreens(chapter.level, chapter.screens);
  if (device::developer_build()) check_chapter(chapter);
  answer_in_story(std::string(chapter.level) + "_inv");
  common::LevelLoad({chapter.level, chapter.progress_type, chapter.start_room, parameter, menu::SharedScreens()});
  interface::KeyUpdate();
  common_impl::ArrInvPlus();
}

}  // namespace content
