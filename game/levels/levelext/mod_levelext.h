/*
 * Declares the chapter's Start, which takes a string, and one function for each of its modules, so
 * that they can be put together without knowing the tables behind them.
 */
#pragma once  // The bonus chapter: the last guest goes home.
#include "shared/modules.h"

namespace levelext {
void Start(const std::string& parameter);
}

Module levelext_inv();
Module rm_betweenworldsext();
Module rm_lobbyext();
Module rm_jamesandjessicasroomext();
Module rm_behindlabyrinthext();
Module rm_ancientforestext();
Module rm_hotelvicinityext();
Module rm_jameshouseext();
Module rm_jamesatticext();
Module ho_everythingforpetext();
Module ho_storageext();
Module ho_celebrationext();
Module ho_lunchext();
Module mg_hopscotchext();
Module mg_moonlightext();
Module mg_addressext();
Module mg_homeext();
