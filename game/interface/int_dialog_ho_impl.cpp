// The find grows out of the middle of the view. A press anywhere takes it.
#include "interface/card.h"
#include "shared/interface/int_dialog_ho.h"
#include "shared/interface/widget.h"
#include "shared/this_game.h"

namespace int_dialog_ho_impl {

constexpr card::Card CARD = {"obj_int_dialog_ho_root", "int_dialog_ho_impl"};

void Init(std::function<void()> press) {
  interface::BindButton("obj_int_dialog_ho_button", press);
  card::BindArea("obj_int_dialog_ho_exit", press, CURSOR_DOWN);
  card::BindArea("obj_int_dialog_ho_focus", press, CURSOR_GET);
}

void ShowAnim(std::function<void()> end) {
  common_impl::PlayAudio("sfx", "aud_win_ho");
  card::Show(CARD, std::move(end));
}

void HideAnim(std::function<void()> end) { card::Hide(CARD, std::move(end)); }

}  // namespace int_dialog_ho_impl
