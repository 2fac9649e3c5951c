#pragma once  // Texts that appear letter by letter. No chapter has one.
#include <functional>
#include <string>

namespace common_impl {

void PrintText(const std::string& object, const std::string& text, double seconds = 3, std::function<void()> end = {});
void ShowText(const std::string& object);  // the rest of it at once

}  // namespace common_impl
