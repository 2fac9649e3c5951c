#pragma once  // Each service of the platform as a new run of the program finds it.
#include <cstdint>

#include "host/session.h"

namespace host {

void reset_device(const Settings&);  // first, with the record: the others read the settings
void reset_record();
void reset_chance(std::uint64_t seed);
void reset_clock();    // at 0, with nothing to come; after new_scene
void reset_options();  // as their file has them
void reset_store();    // no save table in memory, the profiles as their files have them
void reset_texts();
void reset_sounds();
void reset_messages();
void reset_developer();

}  // namespace host
