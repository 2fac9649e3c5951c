#pragma once  // The alternative kit's Q in the secret room.

namespace cheater {

void SecretSetCurrentTaskDone();  // ends the hunt's stage at once; the last one wins, but earns nothing

}  // namespace cheater
