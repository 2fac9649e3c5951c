// The strip with what the player carries. It pages, opens and closes by itself, and gives items out and back.
#pragma once
#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "shared/interface/item_row.h"

namespace int_inventory {

void Init();
void Show(bool mouse_over = false);              // an open one that closes by itself is asked to do so
void Hide(std::optional<bool> mouse_over = {});  // closes a moment later, unless something keeps it open
bool IsOpened();
void ShowForTaskHeader();  // rises with the task header, and sinks with it
void HideForTaskHeader();
void SetAutohide(bool on, bool force);  // forced off: it stands open at once
bool GetAutohide();

// An item is an object of the chapter's inventory scene; another copy joins the first one's slot. `object` turns into
// `picture`, or else into the item, and flies in. `end` follows its arrival.
void AddObject(const std::string& item, const std::string& object, const std::string& picture,
               std::function<void()> end);
void DeleteObject(const std::string& item);  // with all its copies
std::vector<std::string> GetItems();         // as they stand there
void ArrangeAsLeft();                        // after a load, which brings them in the order of the story
bool HasObject(const std::string& item);
void ShowObject(const std::string& item);  // pages to it

// ---- Its look: the usual one, or that of a chapter with the task header

inline constexpr char ROOT[] = "int_inventory_impl";

struct Arrival {
  std::string carrier, object, picture, item;  // what flies, with the object that turns into the item's picture
};
struct Skin {
  interface::RowLook row;
  double shown, hidden, seconds;  // heights, and the time from one to the other
  bool DONT_DELETE_ITEMS;         // those that leave the strip are parked; else they are gone for good
  void (*Init)();
  void (*sliding)() = [] {};  // it begins to open, or to close
  void (*taken)() = [] {};    // an item, out of its slot
  void (*ItemFlyAnim)(const Arrival&, const scene::Handler& fly) = [](const Arrival&, const scene::Handler& fly) {
    fly();
  };
};

// ---- No chapter uses this

void Switch();  // it comes before the list of tasks, where there is a header

}  // namespace int_inventory

namespace int_inventory_impl {
extern const int_inventory::Skin SKIN;
}  // namespace int_inventory_impl

namespace int_taskheader_inventory_impl {
extern const int_inventory::Skin SKIN;
void TaskHeaderShowAnim();
void TaskHeaderHideAnim();
}  // namespace int_taskheader_inventory_impl
