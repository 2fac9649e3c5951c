// beg_: what has happened before a chapter's first screen is seen.
#include "content/elements/kind.h"

namespace content {

namespace {

void add_operations(Module& m, const At& at, const Element& e) {
  m[e.name] = [at, &e] { at_once(*at, e); };
}

}  // namespace

const Kind BEGINNING = {"beg_", usual_spot, add_operations};

}  // namespace content
