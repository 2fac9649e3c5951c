#!/usr/bin/env bash
# The game finds its assets from any working folder, and says in one line when it has been taken away from them.
set -euo pipefail
game=$1
folder=$(mktemp -d)
trap 'rm -rf "$folder"' EXIT
cd "$folder"
fail() { echo "$1"; exit 1; }

printf '%s\n' "start level=menu parameter=game" "until screen rm_menu" "picture menu.png" >visit.story
"$game" --story visit.story || fail "The game doesn't run in another folder."
[ -s menu.png ] || fail "The picture isn't where it was asked for."

cp "$game" alone
said=$(./alone --story visit.story 2>&1) && fail "Without its assets the game says that all is well."
[[ $said = *assets* && $said != *$'\n'* ]] || fail "Without its assets the game says: $said"
