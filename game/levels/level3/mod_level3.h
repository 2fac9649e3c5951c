#pragma once  // Chapter 3: through the hotel's other side, up to the roof and the wedding.
#include "shared/modules.h"

namespace level3 {
void Start(const std::string& parameter);
}

Module level3_inv();
Module rm_strangeroom3();
Module rm_basement();
Module rm_concerthall3();
Module rm_attic();
Module rm_rachelsroom3();
Module rm_hotelroof();
Module rm_lobby3();
Module ho_mummy();
Module ho_forgottenstuff();
Module mg_drawing();
Module mg_mystery();
Module mg_ritual();
