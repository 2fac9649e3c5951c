#pragma once  // What the dialogs share that tell the story over the view: films, pictures with words, conversations.
#include <functional>
#include <string>

#include "platform/scene.h"
#include "shared/overlay.h"

// A dialog is named by its widget, int_dialog_video for instance. Its skip button is obj_<widget>_skip.
namespace telling {

inline constexpr double NO_SKIP = -1;

void Init(const std::string& dialog, std::function<void()> skip);
void NoteSkip();  // its end will be reported as skipped
// `what` is told, by the name under which it is reported. The skip button comes so many seconds after the dialog.
void Open(const std::string& dialog, const std::string& what, double skip_after, scene::Handler end = {});
void Close(const std::string& dialog, overlay::Kind, const std::string& what, scene::Handler end = {});
void BringForward(const std::string& dialog, const std::string& picture);  // into it, behind its words and buttons
void KeepRight(const std::string& button, double x);  // as far from the edge of a wide view as x is in the usual one

}  // namespace telling
