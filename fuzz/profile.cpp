// A profile file with anything in it: the game gets a sound save table or none, and writes what it has read.
#include <cstdint>
#include <cstdlib>

#include "host/store/json.h"
#include "shared/save.h"

extern "C" int LLVMFuzzerTestOneInput(const std::uint8_t* bytes, size_t size) {
  const std::optional<Value> file = host::read_json(std::string(bytes, bytes + size));
  if (!file) return 0;
  if (host::read_json(host::write_json(*file)) != file) std::abort();
  const std::optional<SaveTable> table = ToSaveTable((*file)["table"]);
  if (!table) return 0;
  const Value written = ToValue(*table);
  const std::optional<SaveTable> again = ToSaveTable(written);
  if (!again || ToValue(*again) != written) std::abort();
  return 0;
}
