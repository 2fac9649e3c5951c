#pragma once  // Drawings: the small SVG files under assets/drawings/, named without that folder and without ".svg".
#include <filesystem>
#include <optional>
#include <string>

#include "platform/scene.h"

namespace host {

std::filesystem::path drawing_file(const std::string& name);

// The size that its file gives it. Nothing when the file is missing or is no drawing.
std::optional<scene::Size> drawing_size(const std::filesystem::path&);
// The same by name. Many objects share a drawing, so its file is read only once.
std::optional<scene::Size> size_of_drawing(const std::string& name);
// The file's text, changed so that this share of it fills just so many pixels; "" where `drawing_size` gives nothing.
std::string drawing_stretched(const std::filesystem::path&, int width, int height, scene::Rect share);

}  // namespace host
