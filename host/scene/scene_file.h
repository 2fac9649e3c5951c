#pragma once  // Scene files: which objects a screen or a widget has, where they stand and what they answer to.
//
//   <scene>
//     <rm_lobby look="room:plum">
//       <obj_lobby_gates>
//         <gzz_lobby_wall at="300 260" size="150 120" press="common_impl.GotoZz wall" icon="🖼️"/>
//       </obj_lobby_gates>
//     </rm_lobby>
//     <zz_wall size="700 500" off="input"/>
//   </scene>
//
// An element's name is its object's, and what it stands in is its parent. The outermost ones are not on view until the
// game attaches them, unless they name a `parent`. The start of the name tells the kind, or `kind` does. Attributes
// give what differs from the usual; scene_file.cpp lists them. All is in the terms of scene.h, but angles in degrees.
#include <memory>
#include <string>
#include <vector>

#include "host/scene/tree.h"

namespace host {

// Makes a file's objects, in place of those that it made before. What is wrong with it is a warning with its name.
// False when it is no scene file at all: then the scene is as it was.
bool read_scene(const std::string& xml, const std::string& file);
// One object of a file, followed by all that it holds, outside the scene: to be looked at only.
std::vector<std::unique_ptr<Object>> read_apart(const std::string& file, const std::string& name);

}  // namespace host
