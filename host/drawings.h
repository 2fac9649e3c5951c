#pragma once  // Drawings: the small SVG files under assets/drawings/, named without that folder and without ".svg".
#include <optional>
#include <string>

#include "platform/scene.h"

namespace host {

// The size that its file gives it. Nothing when the file is missing or is no drawing.
std::optional<scene::Size> drawing_size(const std::string& name);
// The file's text, changed so that it fills just so many pixels; "" where `drawing_size` gives nothing.
std::string drawing_stretched(const std::string& name, int width, int height);

}  // namespace host
