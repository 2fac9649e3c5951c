#pragma once  // Chapter 1: from the hotel grounds at dusk to the way out of the concert hall.
#include "shared/modules.h"

namespace level1 {
void Start(const std::string& parameter);
}

Module level1_inv();
Module rm_hotelgrounds();
Module rm_lobby();
Module rm_jamesroom();
Module rm_rachelsroom();
Module rm_cellar();
Module rm_concerthall();
Module rm_demo();
Module ho_prediction();
Module ho_rachelssecret();
Module ho_truth();
Module mg_conversation();
Module mg_avoidtrap();
