#pragma once  // A folder that goes with its owner. It lies in memory where it can, so that saves needn't wait for the
              // disk.
#include <filesystem>

namespace host {

struct Scratch {
  Scratch();  // throws when none can be made
  Scratch(const Scratch&) = delete;
  ~Scratch();
  std::filesystem::path path;
};

}  // namespace host
