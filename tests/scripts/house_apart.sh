#!/usr/bin/env bash
# The player's game knows no test house, and the test house leaves the player's saves alone. So does a second game.
set -euo pipefail
game=$1 test_house=$2
home=$(mktemp -d)
trap 'kill $(jobs -p) 2>/dev/null || true; rm -rf "$home"' EXIT
export HOME=$home XDG_DATA_HOME=$home XDG_CONFIG_HOME=$home SDL_VIDEODRIVER=dummy SDL_AUDIODRIVER=dummy
fail() { echo "$1"; exit 1; }

echo "start level=test" >"$home/visit.story"
[[ $("$game" --story "$home/visit.story" 2>&1) = *"no chapter test"* ]] || fail "The player's game has the test house."

begin() {
  rm -f "$home/log"
  "$test_house" level=test &>"$home/log" &
  until grep -qs rm_hall "$home/log" || [ $SECONDS -gt 60 ]; do sleep 0.1; done
}
begin
said=$(timeout 10 "$test_house" level=test 2>&1) && fail "Two games play with the same saves."
[[ $said = *"running already"* && $said != *$'\n'* ]] || fail "Beside another game it says: $said"
kill -KILL $!
wait $! || true  # until it has let go of the saves
begin
kill -TERM $!
wait $! || fail "After one that was killed the game ends with status $?: $(cat "$home/log")"
[ -n "$(find "$home" -name 'profile-*.json')" ] || fail "The test house has kept nothing."
[ ! -e "$home/marrowgate" ] || fail "The test house has written into the player's folder."
