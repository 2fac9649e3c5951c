// The strip with what the player carries. It pages, opens and closes by itself, and gives items out and back.
#pragma once
#include <functional>
#include <optional>
#include <string>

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
bool HasObject(const std::string& item);
void ShowObject(const std::string& item);  // pages to it

}  // namespace int_inventory

namespace int_inventory_impl {

interface::RowLook Row();
bool KeepsItems();  // those that leave the strip are parked; else they are gone for good
void Init();
void ItemTaken();
void ForceShow();
void ShowAnim(scene::Handler end = {});
void HideAnim(scene::Handler end);
void TaskHeaderShowAnim();
void TaskHeaderHideAnim();

struct Arrival {
  std::string carrier, object, picture;  // what flies, with the object that turns into the picture
  std::string item, place;
  bool first = false;  // the place is empty until then
};
void ItemFlyAnim(const Arrival&, scene::Handler end);

}  // namespace int_inventory_impl
