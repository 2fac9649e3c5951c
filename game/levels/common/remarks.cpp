// What is said when something is looked at or tried.
#include "levels/common/remarks.h"

#include "levels/common/mod_common_impl.h"
#include "shared/interface/mod_interface.h"

namespace common_impl {

void ShowBbt(const std::string& remark, int count, const std::string& icon) {
  if (!IsAllowed(&CustomMode::text)) return;
  if (count <= 1) return interface::BBTShow(remark, icon);
  int& next = game_data.bbt[remark];
  // A new remark starts from 0 and so becomes 1; a kept number beyond count starts over, too. With
  // count 3 the turns are 1, 2, 3, 1, since 3 % 3 + 1 = 1.
  if (next < 1 || next > count) next = 1;
  interface::BBTShow(remark + "_" + std::to_string(next), icon);
  next = next % count + 1;
}

void WrongApply() {
  game_data.wrongapply = Another(game_data.wrongapply, 3);
  ShowBbt("bbt_wrongapply_" + std::to_string(game_data.wrongapply));
  PlayAudio("sfx", "aud_clk_wrong");
}

}  // namespace common_impl
