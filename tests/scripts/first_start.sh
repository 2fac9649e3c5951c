#!/usr/bin/env bash
# The game as a player gets it, in a window of a display of its own: it shows a picture, lets mouse and keyboard
# through the intro to a new player's name, keeps that name, and ends in good order. Started again, it goes to the wide
# view, for which the display is too narrow, and gives the window its size back afterwards.
set -euo pipefail
program=$1
if [ $# = 1 ]; then
  home=$(mktemp -d)
  trap 'rm -rf "$home"' EXIT
  xvfb-run --auto-servernum --server-args="-screen 0 1024x768x24 -fbdir $home" "$0" "$program" "$home"
  exit
fi
home=$2
fail() { echo "$1"; exit 1; }

start() {
  env -u WAYLAND_DISPLAY HOME="$home" XDG_DATA_HOME="$home" XDG_CONFIG_HOME="$home" SDL_VIDEODRIVER=x11 \
    SDL_AUDIODRIVER=dummy "$program" "$@" &
  game=$!
}
end() {
  kill -TERM $game  # as its close button does
  wait $game || fail "The game has ended with status $?."
}
trap 'kill -KILL $game 2>/dev/null || true' EXIT

start
# The dialog may open between any two keys, so the name is one letter, as often as it comes through.
until grep -qs Z "$home/marrowgate/profiles.json"; do
  kill -0 $game 2>/dev/null || fail "The game has ended by itself."
  [ $SECONDS -lt 90 ] || fail "No player has been added: $(cat "$home/marrowgate/profiles.json")"
  xdotool mousemove 512 120 click 1 sleep 0.3 key --delay 0 Z Return sleep 0.3
done

# A display that is black, or of one colour, packs into next to nothing.
[ "$(gzip -c "$home/Xvfb_screen0" | wc -c)" -gt 50000 ] || fail "The window shows nothing."
end

size() { xdotool search --name Marrowgate getwindowgeometry 2>/dev/null | sed -n 's/ *Geometry: //p'; }
# Presses a place of the display, and another, until the window has another size than before.
resize() {
  local before=$1
  until [ "$(size)" != "$before" ]; do
    [ $SECONDS -lt 150 ] || fail "The window keeps its size of $before."
    xdotool mousemove "$2" "$3" click 1 sleep 1 mousemove "$4" "$5" click 1 sleep 2
  done
}
start level=menu parameter=game
until [ -n "$(size)" ]; do sleep 0.2; done
narrow=$(size)
resize "$narrow" 214 534 646 274  # the options, and their wide view
resize "$(size)" 512 200 638 280
[ "$(size)" = "$narrow" ] || fail "The window was $narrow, and is $(size) after the wide view."
end
