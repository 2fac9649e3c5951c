#pragma once  // The curious one. At each rest of a chapter's story he presses what looks alive, shut or there to be
              // taken.
#include <string>

#include "tests/players/chapters.h"

namespace players {

std::string ask_about_all(const Chapter&);  // "", or each thing that is met with silence, and where

}  // namespace players
