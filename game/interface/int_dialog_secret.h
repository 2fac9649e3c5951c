#pragma once  // Says what the next stage of the secret room asks for. The stage begins once it is put away.
#include <string>

namespace int_dialog_secret {

void Init();
void ShowAnim(const std::string& task);

}  // namespace int_dialog_secret
