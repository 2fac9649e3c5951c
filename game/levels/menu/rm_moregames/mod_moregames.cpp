// Other games by the same makers. Each button leads to a game's page.
#include "levels/common/cmn.h"
#include "levels/menu/mod_menu.h"
#include "platform/device.h"
#include "shared/interface/widget.h"

namespace {

struct Link {
  const char *mac, *other;
};
// Place in the list decides the button: the first entry belongs to game1, the sixth to game6. A
// new entry needs a button with the next number in the scene.
constexpr Link LINKS[] = {
    {"https://marrowgate.example/games/orchard/mac", "https://marrowgate.example/games/orchard"},
    {"https://marrowgate.example/games/lighthouse/mac", "https://marrowgate.example/games/lighthouse"},
    {"https://marrowgate.example/games/last-train/mac", "https://marrowgate.example/games/last-train"},
    {"https://marrowgate.example/games/observatory/mac", "https://marrowgate.example/games/observatory"},
    {"https://marrowgate.example/games/circus/mac", "https://marrowgate.example/games/circus"},
    {"https://marrowgate.example/games/winter-garden/mac", "https://marrowgate.example/games/winter-garden"}};

void init() {
  for (size_t i = 0; i < std::size(LINKS); ++i)
    interface::BindButton("btn_moregames_button_game" + std::to_string(i + 1), [link = LINKS[i]] {
      // The platform is asked at the press. Everything but mac, phones included, takes the other
      // address.
      device::open_page(device::platform() == "mac" ? link.mac : link.other);
    });
  interface::BindButton("spr_moregames_button_main_menu", [] { common::GotoRoom("rm_menu"); });
}

// The main menu starts this sound in its own pre_open, so it comes back on return. The menu's
// music isn't touched here.
void pre_open() { common_impl::StopAudio("env", "aud_mainmenu_env", 0.2); }

}  // namespace

Module rm_moregames() { return {"rm_moregames", {{"Init", init}, {"PreOpen", pre_open}}}; }
