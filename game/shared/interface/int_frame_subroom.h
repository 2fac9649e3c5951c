#pragma once  // The frame around an open close-up, with the button that closes it.
#include <optional>
#include <string>

#include "platform/scene.h"

namespace int_frame_subroom {

void Init();
void Show(const std::string& zz, const std::string& frame);  // over_frame, under_frame or not_frame
void Construct(double width, double height, const std::optional<scene::Point>& button);
void Hide();
void ButtonCloseClick();

// ---- No chapter uses this

void BlockClose(bool);  // while it is on, the button and the field around do nothing

}  // namespace int_frame_subroom

namespace int_frame_subroom_impl {

void Init();
void Construct(const std::string& frame, double width, double height, const std::optional<scene::Point>& button);

}  // namespace int_frame_subroom_impl
