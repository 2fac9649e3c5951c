#!/usr/bin/env bash
# The player's game knows no test house, and the test house leaves the player's saves alone.
set -euo pipefail
game=$1 test_house=$2
home=$(mktemp -d)
trap 'rm -rf "$home"' EXIT
export HOME=$home XDG_DATA_HOME=$home XDG_CONFIG_HOME=$home SDL_VIDEODRIVER=dummy SDL_AUDIODRIVER=dummy
fail() { echo "$1"; exit 1; }

echo "start level=test" >"$home/visit.story"
[[ $("$game" --story "$home/visit.story" 2>&1) = *"no chapter test"* ]] || fail "The player's game has the test house."

"$test_house" level=test &
until [ -n "$(find "$home" -name 'profile-*.json')" ] || [ $SECONDS -gt 60 ]; do sleep 0.1; done
kill -TERM $!
wait $!
[ -n "$(find "$home" -name 'profile-*.json')" ] || fail "The test house has kept nothing."
[ ! -e "$home/marrowgate" ] || fail "The test house has written into the player's folder."
