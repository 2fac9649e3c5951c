// The way out of chapter 1: black, with the main theme, and chapter 2 begins.
#include "content/steps.h"
#include "levels/common/cmn.h"
#include "levels/common/hint.h"

constexpr content::Steps GO_ON = {{content::next_chapter, "level2"}};

Module rm_demo() {
  Module m = {"rm_demo"};
  m["Init"] = [] { common_impl::hint["opn_demo"].room = "rm_demo"; };
  m["PreOpen"] = [] {
    common_impl::ShowHud(false);
    scene::set("rm_demo", {.tint = scene::Colour{0, 0, 0}});
    common_impl::StopMusEnv();
    common_impl::StopAllMus();
    common_impl::StopAllEnv();
    common_impl::PlayAudio("mus", "aud_main_theme_mus", {.loop = true});
  };
  m["Open"] = [] { content::play(GO_ON); };
  m["Close"] = [] { common_impl::ShowHud(true); };
  return m;
}
