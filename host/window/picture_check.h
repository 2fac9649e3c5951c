#pragma once  // What is wrong with a picture's file, where the library shows it all the same, or takes all memory for
              // it.
#include <string>
#include <string_view>

namespace host {

std::string trouble_with_picture(std::string_view file);  // its content; "": none that is known here

}  // namespace host
