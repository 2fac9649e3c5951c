#pragma once  // Items in a row of slots. It pages when there are more than fit, and the player takes them out.
#include <set>
#include <string>
#include <vector>

#include "platform/scene.h"

namespace interface {

struct RowLook {
  double step;                   // from slot to slot
  double scale, scale_focus;     // of an item, and of the one under the pointer
  int slots = 7;                 // as many as there is room for
  bool arrows_hide = false;      // where there is nothing more; else they grey out
  bool arrows_wait = true;       // a press on them counts only once the row stands still
  bool moves_end_fades = false;  // a slot that is still coming into view, or leaving it, is there at its next move
};
struct RowEvents {                                       // what else happens then
  scene::Handler taken = {}, put_down = {}, paged = {};  // an item is put down once it is used, or back in its slot
};

class ItemRow {
 public:
  // The widget's scene has the row obj_<widget>, the pictures spr_<widget>_slot_0 and so on, and the arrows
  // obj_<widget>_btn_left and _right with their pictures for when there is nothing more, spr_..._na.
  void Init(const std::string& widget, const RowLook&, const RowEvents& = {});

  void Add(const std::string& item, bool into_view = true);  // at the right end
  void Remove(const std::string& item);                      // it is off the tree then, and has its own handlers again
  void Arrange(const std::vector<std::string>& order);       // what it doesn't name comes last
  bool Has(const std::string& item) const;
  std::vector<std::string> GetItems() const;
  void ShowItem(const std::string& item);               // pages to it
  bool IsIdle() const;                                  // no item is out of its slot
  std::string GetPlace(const std::string& item) const;  // where flights to it end

 private:
  struct Slot {
    std::string item;
    int position = 0;  // -1: left of the view; as many as are visible: right of it
    scene::Handler drag_start = {}, drop = {}, enter = {}, leave = {};  // the item's own; the row's run them
  };
  using Slots = std::vector<Slot>;

  Slots::iterator find(const std::string& item);
  std::string node(const char* part, const std::string& item) const;
  int position(int index) const;
  int left_for(int index) const;
  void take_over_handlers(Slot&);
  void build(const Slot&);
  void page_to(int first);
  void place();
  void move(const Slot&, int from);
  void scale(const std::string& item, double to);
  void start_drag(const std::string& item);
  void end_drag();
  void drop(const std::string& item);

  std::string widget;
  RowLook look = {};
  RowEvents events;
  Slots slots;
  int left = 0, visible = 0;  // the first one in view, and how many are
  bool moving = false;
  std::string dragged;
  std::set<std::string> returning;
};

}  // namespace interface
