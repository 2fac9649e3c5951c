// Which panels are loaded, and the usual kit.
#include "developer/mod_cheater.h"

#include "developer/bots/embedded.h"
#include "developer/bots/run.h"
#include "developer/ld.h"
#include "developer/mod_cheater_ios.h"
#include "developer/panel/panel.h"
#include "developer/panel/review.h"
#include "platform/device.h"
#include "platform/keys.h"

namespace cheater {

namespace {

using common_impl::Hint;

// Scales 0 to 255 down to 0 to 1, so 51 becomes 0.2.
constexpr scene::Colour rgb(int r, int g, int b) { return {r / 255.0, g / 255.0, b / 255.0}; }

Value table_of(const Hint& h) {
  // Indexed by the record's type, so the order must follow the values of Hint's enum; a type added
  // there needs its word here.
  constexpr const char* TYPES[] = {"", "get", "use", "click", "win", "get_secret"};
  const std::pair<std::string, std::string> fields[] = {{"type", TYPES[h.type]}, {"get_obj", h.get_obj},
                                                        {"inv_obj", h.inv_obj},  {"use_place", h.use_place},
                                                        {"room", h.room},        {"zz", h.zz},
                                                        {"zz_gate", h.zz_gate},  {"use_place2", h.use_place2},
                                                        {"subzz", h.subzz},      {"subzz_gate", h.subzz_gate}};
  Value table;
  // Fields without a text are left out, so the trace lists only what the record really names.
  for (const auto& [name, value] : fields)
    if (!value.empty()) table[name] = value;
  return table;
}

void HotKey(int key) {
  // Comes first for every key, so the IsReviewing() tests below see the state that this call
  // leaves behind.
  ReviewKey(key);
  const std::string next = bot::NextElement(GetProgressNames());
  // May be null, when no record is found for the next element; '1' then traces an empty Value in
  // its place, and '3' does nothing.
  const Hint* h = bot::FindHint(next);
  if (key == 'Q' && !IsReviewing()) ProgressStep(Marking::AS_IN_PLAY);
  if (key == 'S' && !IsReviewing()) SkipVideo();
  if (key == keys::BACKQUOTE) embedded_bot::BotStartStop();
  if (key == '1' && !GetProgressNames().empty()) {
    ld::LogTrace({next});
    ld::LogTrace({h ? table_of(*h) : Value()});
  }
  if (key == '3' && h) {
    ld::LogTrace({h->inv_obj});
    ld::LogTrace({h->use_place});
  }
}

// InitPanel takes the look and behaviour of the panel from here. The colours go by the prefix of
// an element's name.
const Kit USUAL = {.HotKey = HotKey,
                   .marking = Marking::AS_IN_PLAY,
                   .colours = {{"get", rgb(200, 255, 230)},
                               {"use", rgb(200, 230, 255)},
                               {"clk", rgb(250, 230, 230)},
                               {"win", rgb(255, 190, 190)},
                               {"dlg", rgb(255, 230, 180)},
                               {"see", rgb(255, 180, 150)}},
                   .done_colour = rgb(255, 255, 204),
                   .registers = {"sfx", "env", "mus_env", "voc"},
                   .music_bar = {.half_width = 180, .text_x = -180}};

}  // namespace

Module usual_kit() {
  Module m = InitPanel(USUAL);
  // Only the word "on" shows the picture; any other argument hides it.
  m["UpdateLock"] = [](const Arguments& a) { scene::set("spr_cheater_current_lock", {.visible = a(0) == "on"}); };
  m["SetHintTarget"] = [](const Arguments& a) { embedded_bot::SetHintTarget(a(0)); };
  embedded_bot::BotInit();
  return m;
}

void Load() {
  // Just the value "alt" chooses the alternative kit; every other one, or none, gives the usual
  // kit. The panel for phones is decided by a setting of its own, so it can stand beside either.
  modules::Load(device::setting("cheater") == "alt" ? alternative_kit() : usual_kit());
  if (device::setting("cheater_ios") == "yes") modules::Load(cheater_ios::Init());
}

}  // namespace cheater
