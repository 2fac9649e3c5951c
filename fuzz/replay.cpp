// Runs a fuzz target on the files of a folder, where no fuzzer is at hand.
#include <cstdint>
#include <filesystem>
#include <iostream>

#include "host/files.h"

extern "C" int LLVMFuzzerTestOneInput(const std::uint8_t* bytes, size_t size);

int main(int, char** arguments) {
  int files = 0;
  for (const auto& entry : std::filesystem::directory_iterator(arguments[1])) {
    std::cout << entry.path().filename() << std::endl;  // the last one is at fault when it breaks off here
    const std::string content = host::read_file(entry.path()).value();
    LLVMFuzzerTestOneInput(reinterpret_cast<const std::uint8_t*>(content.data()), content.size());
    ++files;
  }
  return files ? 0 : 1;
}
