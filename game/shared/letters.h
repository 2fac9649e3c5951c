#pragma once  // Texts that players type: letters of any script, in UTF-8.
#include <string>

namespace letters {

size_t Count(const std::string&);
void RemoveLast(std::string&);
std::string Lower(const std::string&);  // the same for names that differ in capitals alone

}  // namespace letters
