/*
 * Shows one caption at a time and lets a new one wait until the old one has faded out. The flag up
 * tells whether Show may begin at once; otherwise the caption is kept in next, and the end of the
 * fade brings it up.
 */
#include "shared/interface/int_blackbartext.h"

#include <optional>

#include "platform/scene.h"
#include "shared/per_level.h"

namespace int_blackbartext {

namespace {

constexpr char ROOT[] = "int_blackbartext";

struct Caption {
  std::string text, icon;
};
struct State {
  bool up = false;  // a caption is on view and will stay, or the next one comes
  std::optional<Caption> next;
};
PerLevel<State> state;

void show(const Caption& caption) {
  state->up = true;
  int_blackbartext_impl::SetCaption(caption.text, caption.icon);
  int_blackbartext_impl::FadeAnim(1, [] { scene::set(ROOT, {.input = true}); });
}

void hide() {
  scene::set(ROOT, {.input = false});
  int_blackbartext_impl::FadeAnim(0, [] {
    if (const auto next = std::exchange(state->next, {})) show(*next);
  });
}

}  // namespace

void Init() { int_blackbartext_impl::Init(); }

void Show(const std::string& text, const std::string& icon) {
  if (!state->up) return show({text, icon});
  // Only one caption waits: a newer one takes its place.
  state->next = {text, icon};
  hide();
}

void Hide() {
  if (!std::exchange(state->up, false)) return;
  // Otherwise the fade's end would bring up the waiting caption.
  state->next = {};
  hide();
}

}  // namespace int_blackbartext
