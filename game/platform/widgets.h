#pragma once  // The widgets that the platform knows by name, to cut a picture at its frame and to play a story.

namespace widgets {

inline constexpr char TOP[] = "int_top";  // lies over every other one: flying items and the like
inline constexpr char CLOSE_UP_FRAME[] = "int_frame_subroom";
inline constexpr char ITEM_VIEW[] = "deploy_inv_", ITEM_VIEW_BACK[] = "spr_int_deploy_inv_back";

inline constexpr char STRIP[] = "obj_int_inventory";  // of items
inline constexpr char STRIP_LEFT[] = "obj_int_inventory_btn_left", STRIP_RIGHT[] = "obj_int_inventory_btn_right";
inline constexpr char FLYING_ITEM[] = "fly_int_inventory_";

}  // namespace widgets
