#!/usr/bin/env bash
# The build lets an include run down or stay on its floor, and refuses all others.
set -euo pipefail
cmake=$1 status=0
folder=$(mktemp -d)
trap 'rm -rf "$folder"' EXIT

while read -r wanted file include; do
  rm -rf "$folder/game"
  for path in "$file" {platform,shared,shared/interface,interface,levels/common,content,levels/menu,developer}/a.h; do
    install -D /dev/null "$folder/game/$path"
  done
  printf '#include <map>  // one; two\n#include %s\n' "$include" >"$folder/game/$file"
  "$cmake" -DGAME="$folder/game" -P tools/floors.cmake 2>/dev/null && found=taken || found=refused
  [ $found = "$wanted" ] || { echo "$file includes $include: $found"; status=1; }
done <<'END'
taken    interface/b.cpp         "levels/common/a.h"
taken    levels/common/b.cpp     "interface/a.h"
taken    levels/level9/rm/b.cpp  "content/a.h"
taken    developer/b.cpp         "levels/menu/a.h"
taken    game.cpp                "developer/a.h"
refused  platform/b.h            "shared/a.h"
refused  shared/interface/b.cpp  "interface/a.h"
refused  shared/b.cpp            "levels/common/a.h"
refused  levels/common/b.cpp     "content/a.h"
refused  content/b.cpp           "levels/menu/a.h"
refused  levels/menu/b.cpp       "developer/a.h"
refused  shared/b.cpp            "shared/../content/a.h"
refused  shared/b.cpp            <content/a.h>
refused  game.cpp                "host/session.h"
refused  game.cpp                <unistd.h>
END
exit $status
