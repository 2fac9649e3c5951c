# What ./play and ./check share: installing what the game is built with, and building it.

GAME_PACKAGES=(g++ cmake ninja-build pkg-config libpugixml-dev nlohmann-json3-dev libsdl2-dev libsdl2-image-dev
               libsdl2-mixer-dev libsdl2-ttf-dev libsndfile1-dev fonts-dejavu-core fonts-noto-color-emoji)
JOBS=${JOBS:-$(nproc)}
export CCACHE_DEPEND=1                     # a file that isn't in the cache is read once, not twice

# Never fails: what is wanted may be there under another name, and the build will tell.
install_missing() {                        # PACKAGE...
  local missing=() root=()
  if ! command -v apt-get >/dev/null || ! command -v dpkg-query >/dev/null; then
    echo "There is no apt here. The build wants what Debian calls: $*"
    return
  fi
  for package; do
    [ "$(dpkg-query -W -f='${db:Status-Status}' "$package" 2>/dev/null)" = installed ] || missing+=("$package")
  done
  [ ${#missing[@]} -gt 0 ] || return 0
  echo "Installing ${missing[*]}"
  [ "$(id -u)" = 0 ] || root=(sudo)
  "${root[@]}" apt-get -qq update || true  # one source that is down needn't be ours
  "${root[@]}" env DEBIAN_FRONTEND=noninteractive \
    apt-get -qq install -y --no-install-recommends "${missing[@]}" >/dev/null ||
    echo "Could not install ${missing[*]}; trying the build all the same."
}

build() {                                  # PRESET [TARGET]
  local said
  said=$(cmake --preset "$1" 2>&1) || { echo "$said"; return 1; }
  cmake --build --preset "$1" ${2:+--target "$2"} --parallel "$JOBS" -- $([ -t 2 ] || echo --quiet)  # progress is for people
}
