#pragma once  // Chapter 2: from the machine under the chapel to the waterfall in the strange room.
#include "shared/modules.h"

namespace level2 {
void Start(const std::string& parameter);
}

Module level2_inv();
Module rm_chapel();
Module rm_hotelneighborhood();
Module rm_lobby2();
Module rm_jamesroom2();
Module rm_catacombs();
Module rm_strangeroom();
Module rm_beyondthelabyrinth();
Module ho_stainedglass();
Module ho_inmirror();
Module ho_beauty();
Module mg_road();
Module mg_stones();
Module mg_valentine();
