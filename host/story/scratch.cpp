/*
 * Makes a folder with a unique name, in `/dev/shm` if that can be written to, and removes it with
 * its contents at the end.
 */
#include "host/story/scratch.h"

#include <stdlib.h>
#include <unistd.h>

#include <stdexcept>
#include <string>

namespace fs = std::filesystem;

namespace host {

Scratch::Scratch() {
  std::string name = (access("/dev/shm", W_OK) == 0 ? "/dev/shm" : fs::temp_directory_path()) / "marrowgate-XXXXXX";
  if (!mkdtemp(name.data())) throw std::runtime_error("no temporary folder can be made: " + name);
  path = name;
}

Scratch::~Scratch() {
  // Taking the error here keeps a failed removal from throwing out of the destructor.
  std::error_code error;
  fs::remove_all(path, error);
}

}  // namespace host
