# What ./play and ./check share: installing what the game is built with, and building it.

PACKAGES=(g++ cmake ninja-build ccache pkg-config libpugixml-dev nlohmann-json3-dev libgtest-dev libbenchmark-dev
          libsdl2-dev libsdl2-image-dev libsdl2-mixer-dev libsdl2-ttf-dev fonts-dejavu-core fonts-noto-color-emoji)

install_missing() {                        # PACKAGE...
  local missing=() root=()
  for package; do
    [ "$(dpkg-query -W -f='${db:Status-Status}' "$package" 2>/dev/null)" = installed ] || missing+=("$package")
  done
  [ ${#missing[@]} -gt 0 ] || return 0
  echo "Installing ${missing[*]}"
  [ "$(id -u)" = 0 ] || root=(sudo)
  "${root[@]}" apt-get -qq update
  "${root[@]}" env DEBIAN_FRONTEND=noninteractive \
    apt-get -qq install -y --no-install-recommends "${missing[@]}" >/dev/null
}

build() {                                  # PRESET
  local log
  log=$(mktemp)
  cmake --preset "$1" >"$log" 2>&1 || { cat "$log"; rm "$log"; return 1; }
  rm "$log"
  cmake --build --preset "$1" -- $([ -t 2 ] || echo --quiet)          # its progress is for people
}
