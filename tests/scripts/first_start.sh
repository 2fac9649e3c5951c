#!/usr/bin/env bash
# The game as a player gets it, in a window of a display of its own: it shows a picture, lets mouse and keyboard
# through the intro to a new player's name, keeps that name, and ends in good order.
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

env -u WAYLAND_DISPLAY HOME="$home" XDG_DATA_HOME="$home" XDG_CONFIG_HOME="$home" SDL_VIDEODRIVER=x11 \
  SDL_AUDIODRIVER=dummy "$program" &
game=$!
trap 'kill -KILL $game 2>/dev/null || true' EXIT

# The dialog may open between any two keys, so the name is one letter, as often as it comes through.
until grep -qs Z "$home/marrowgate/profiles.json"; do
  kill -0 $game 2>/dev/null || fail "The game has ended by itself."
  [ $SECONDS -lt 90 ] || fail "No player has been added: $(cat "$home/marrowgate/profiles.json")"
  xdotool mousemove 512 120 click 1 sleep 0.3 key --delay 0 Z Return sleep 0.3
done

# A display that is black, or of one colour, packs into next to nothing.
[ "$(gzip -c "$home/Xvfb_screen0" | wc -c)" -gt 50000 ] || fail "The window shows nothing."
kill -TERM $game  # as its close button does
wait $game || fail "The game has ended with status $?."
