#!/usr/bin/env bash
# The game as a player gets it, in a window of a display of its own, with mouse and keyboard. On a small one without a
# window manager: from the intro to a new player's name, and to the wide view and back. On a wide one with a window
# manager: where clicks land in full screen, and as the window grows under them.
set -euo pipefail
program=$1
if [ $# = 1 ]; then
  home=$(mktemp -d)
  trap 'rm -rf "$home"' EXIT
  for screen in 1024x768 1920x1080; do
    mkdir "$home/$screen"
    # Otherwise the display resets itself as its last program leaves, and may turn away the window manager.
    xvfb-run --auto-servernum --server-args="-noreset -screen 0 ${screen}x24 -fbdir $home/$screen" \
      "$0" "$program" "$home/$screen" $screen
  done
  exit
fi
home=$2 screen=$3
fail() { echo "$1"; exit 1; }

start() {
  env -u WAYLAND_DISPLAY HOME="$home" XDG_DATA_HOME="$home" XDG_CONFIG_HOME="$home" SDL_VIDEODRIVER=x11 \
    SDL_AUDIODRIVER=dummy "$program" "$@" 2>"$home/log" &
  game=$!
}
end() {
  kill -TERM $game  # as its close button does
  wait $game || fail "The game has ended with status $?: $(cat "$home/log")"
}
trap 'kill -KILL $game 2>/dev/null || true' EXIT

size() { xdotool search --name Marrowgate getwindowgeometry 2>/dev/null | sed -n 's/ *Geometry: //p'; }
# Does something again and again until a condition holds.
try_until() {                              # CONDITION WHAT-IS-WRONG-ELSE COMMAND...
  until eval "$1"; do
    kill -0 $game 2>/dev/null || fail "The game has ended by itself: $(cat "$home/log")"
    [ $SECONDS -lt 150 ] || fail "$2"
    "${@:3}"
  done
}

small_display() {
  start
  # The dialog may open between any two keys, so the name is one letter, as often as it comes through.
  try_until 'grep -qs Z "$home/marrowgate/profiles.json"' "No player has been added." \
    xdotool mousemove 512 120 click 1 sleep 0.3 key --delay 0 Z Return sleep 0.3
  # A display that is black, or of one colour, packs into next to nothing.
  [ "$(gzip -c "$home/Xvfb_screen0" | wc -c)" -gt 50000 ] || fail "The window shows nothing."
  end

  start level=menu parameter=game
  try_until '[ -n "$(size)" ]' "There is no window." sleep 0.2
  local narrow wide
  narrow=$(size)
  try_until '[ "$(size)" != $narrow ]' "The options don't lead to the wide view." \
    xdotool mousemove 214 534 click 1 sleep 1 mousemove 646 274 click 1 sleep 2
  wide=$(size)
  try_until '[ "$(size)" != $wide ]' "The wide view can't be left." \
    xdotool mousemove 512 200 click 1 sleep 1 mousemove 638 280 click 1 sleep 2
  [ "$(size)" = "$narrow" ] || fail "The window was $narrow, and is $(size) after the wide view."
  end
}

# Presses a place of the scene, as often as is said.
press() {                                  # X Y [TIMES]
  local width height
  IFS=x read -r width height < <(size)
  xdotool mousemove --window "$(xdotool search --name Marrowgate)" \
    $((width / 2 + ($1 - 512) * height / 768)) $(($2 * height / 768)) sleep 0.3 click --repeat "${3:-1}" --delay 150 1
  sleep 1
}

ordinary_desk() {
  openbox 2>/dev/null &
  until xdotool get_num_desktops &>/dev/null || [ $SECONDS -gt 20 ]; do sleep 0.1; done
  local settings=$home/marrowgate/settings.json
  start level=menu parameter=game
  try_until '[ "$(size)" = 1537x864 ]' "The first start leaves a wide display half empty." sleep 0.2
  open_narrow_view() { press 140 571; press 680 246; }
  try_until '[ "$(size)" = 1152x864 ]' "The options don't lead to the narrow view." open_narrow_view
  try_until '[ "$(size)" = 1537x864 ]' "The options don't lead back to the wide view." press 680 246 2
  try_until '[ "$(size)" = 1920x1080 ]' "The options don't lead to the full screen." press 680 188 2
  try_until '[ -e "$settings" ]' "The options don't close." press 512 600
  for kept in '"wide_screen": true' '"ambience": 1,'; do
    grep -q "$kept" "$settings" || fail "The second click of two has met something else: $(cat "$settings")"
  done
  end

  echo '{"full_screen": true, "wide_screen": false}' >"$settings"
  start level=level1 parameter=12 developer=yes jump_level=level1 jump_element=use_hook jump_room=rm_cellar
  try_until 'grep -q rm_cellar "$home/log"' "The cellar doesn't open." sleep 0.2
  # An achievement has slid out to the left. The ladder leads upstairs once the room is there to be used.
  leave_by_ladder() { press -120 77; press 880 330; }
  try_until 'grep -qE "rm_(jamesroom|achievements)" "$home/log"' "No click reaches the cellar." leave_by_ladder
  grep -q rm_achievements "$home/log" && fail "In the black beside the picture something can be pressed."
  end
}

if [ "$screen" = 1024x768 ]; then small_display; else ordinary_desk; fi
