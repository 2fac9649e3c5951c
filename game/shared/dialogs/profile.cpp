// The players: whose turn it is, a new one, or one less.
#include "platform/store.h"
#include "shared/dialogs/dialogs.h"
#include "shared/per_level.h"

namespace dialog {

namespace {

constexpr int PROFILES_COUNT = 8;

struct State {
  int current = 1;  // the row that is chosen, from 1 on
};
PerLevel<State> state;

std::string row_text(int row) { return "txt_dialog_profile_names_" + std::to_string(row); }

std::string name_in(int row) {
  const auto names = store::profiles();
  return row <= int(names.size()) ? names[row - 1] : "";
}

void choose(int row) {
  state->current = row;
  const auto text = scene::get(row_text(row));
  scene::set("spr_dialog_profile_names_focus", {.x = text->x, .y = text->y - 13});
}

// The store chooses another one when it was his turn.
void delete_profile() {
  store::remove(name_in(state->current));
  if (store::profiles().empty())
    common::DialogWindowShow("addprofile", "new");
  else
    common::ProfileSet(store::current());
  ProfileRefresh();
}

void press(const std::string& button, const std::string& parameter) {
  if (button == "name") {
    choose(atoi(parameter.c_str()));
  } else if (button == "left") {
    common::DialogWindowHide("profile");
    common::ProfileSet(name_in(state->current));
  } else if (button == "center") {
    common::DialogWindowShow("addprofile", "add");
  } else {
    common::DialogWindowShow("common", "delprofile");
  }
}

}  // namespace

void ProfileRefresh() {
  for (int row = 1; row <= PROFILES_COUNT; ++row) {
    const std::string name = name_in(row);
    scene::set(row_text(row), {.input = !name.empty(), .raw = name});
    if (!name.empty() && name == store::current()) state->current = row;
  }
  choose(state->current);
  Enable("dialog_profile_button_center", store::profiles().size() < PROFILES_COUNT);
}

common::Dialog Profile() {
  AddBox("delprofile", Question(delete_profile));
  return {.Open =
              [](const std::string&, scene::Point) {
                common::KeepProgress();  // whoever is chosen here is read anew
                ProfileRefresh();
              },
          .ButtonMouseDown = press};
}

}  // namespace dialog
