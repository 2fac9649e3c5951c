#!/usr/bin/env bash
# Holds the game against an earlier version of it, as ./check --help tells: against.sh VERSION [STORY...]
set -euo pipefail
cd "$(dirname "$(readlink -f "$0")")/.."
source tools/build.sh

# The chapters' stories, and the level that each of them plays.
declare -A LEVELS=([chapter1]=level1 [chapter2]=level2 [chapter3]=level3 [bonus_chapter]=levelext)

version=$(git rev-parse --verify --quiet "$1^{commit}") || { echo "There is no version $1." >&2; exit 2; }
old=$PWD/build/against/old new=$PWD
plays=$PWD/build/against/plays

build_both() {                             # VERSION
  [ -d "$old" ] || git clone --quiet --shared . "$old"
  [ "$(git -C "$old" rev-parse HEAD)" = "$version" ] || git -C "$old" checkout --quiet --force "$version"
  # Where stories can't leave their saves yet, the commit that taught them to is taken over.
  grep -q -- --saves "$old/host/window/usage.h" ||
    git log --reverse --format= --patch --pickaxe-all -S'--saves FOLDER' -- host | git -C "$old" apply -C1 ||
    { echo "$1 is too old: its stories can't leave their saves." >&2; exit 2; }
  for tree in "$old" "$new"; do (cd "$tree" && build play test_house); done
}

play() {                                   # old|new STORY [OPTION...]
  (cd "${!1}" && build/play/test_house --story "${@:2}" 2>&1)
}

differs() {                                # WHERE HOW
  printf '%s\n' "$@" | tee -a "$plays/differences"
}

# ---- The stories of the old version, played in both

# What a player notices of a log, without the times. Which music comes is drawn by lot.
noticed() {                                # LOG
  sed -nE '/mus_env/d; s/^[0-9.]+ (screen|sound|sent|warning)/\1/p' "$1"
}

compare() {                                # STORY
  local story=$old/tests/stories/$1.story log=$plays/$1 said
  play old "$story" --log "$log.old" >/dev/null || { echo "$1 is left out: it fails in the old version itself."; return; }
  echo "$1" >>"$plays/stories"
  if said=$(play new "$story" --log "$log.new"); then
    said=$(diff --old-line-format='  then: %L' --new-line-format='  now:  %L' --unchanged-line-format= \
      <(noticed "$log.old") <(noticed "$log.new") | sed '13{s/.*/  .../;q}') || true
  fi
  [ -z "$said" ] || differs "$1 differs:" "$said"
}

# ---- Saves of both versions, played on in the new one

# A story's steps with all that it includes, one a line.
steps() {                                  # STORY
  local verb words folder
  folder=$(dirname "$1")
  while read -r verb words; do
    if [ "$verb" = include ]; then steps "$folder/$words"; else echo "$verb ${words/profiles=/profiles=$folder/}"; fi
  done <"$1"
}

# Just before and after each change of screen and each win: its name, and how many steps have been played by then.
moments() {                                # STEPS
  awk -v OFS='\t' '/^until (screen (rm|mg|ho)_|done win_)/ && !/rm_(menu|intro|credits)/ {
    name = "\"" $0 "\" (" ++seen[$0] ")"
    print "before " name, NR - 1
    print "after " name, NR
  }' "$1" | sort
}

# Closes the game after so many steps in one version, and goes on from the save to the story's end in another.
go_on() {                                  # CHAPTER old|new STEPS old|new STEPS
  local folder
  folder=$(mktemp -d -p "$plays")
  { head -n "$3" "$plays/$1.steps.$2"; echo "wait 0.5"; } >"$folder/begins.story"
  { echo "start level=${LEVELS[$1]} profiles=saves"
    echo "wait 3"
    tail -n "+$(($5 + 1))" "$plays/$1.steps.$4" | sed 's/^start *$/start level=/'  # from the menu, as it is there
  } >"$folder/goes_on.story"
  if play "$2" "$folder/begins.story" --saves "$folder/saves" >/dev/null; then
    play "$4" "$folder/goes_on.story" || return
  fi
  rm -r "$folder"
}

try_saves() {                              # CHAPTER MOMENT STEPS-IN-OLD STEPS-IN-NEW
  local -A played=([old]=$3 [new]=$4)
  local whose said
  for whose in old new; do
    if ! said=$(go_on "$1" $whose "${played[$whose]}" new "$4"); then
      go_on "$1" old "$3" old "$3" >/dev/null || return 0  # it never did: the story can't be cut there
      differs "$1 doesn't go on from a save of the $whose version, closed $2:" "$said"
    fi
    echo "$1 $2" >>"$plays/saves"
  done
}

# ---- All of it, on as many cores as there are

beside_the_others() {                      # COMMAND...
  while [ "$(jobs -rp | wc -l)" -ge "$JOBS" ]; do wait -n || true; done
  "$@" &
}

try_all_saves() {                          # CHAPTER
  local moment in_old in_new
  steps "$old/tests/stories/$1.story" >"$plays/$1.steps.old"
  steps "$new/tests/stories/$1.story" >"$plays/$1.steps.new"
  while IFS=$'\t' read -r moment in_old in_new; do
    beside_the_others try_saves "$1" "$moment" "$in_old" "$in_new"
  done < <(join -t $'\t' <(moments "$plays/$1.steps.old") <(moments "$plays/$1.steps.new"))
}

install_missing "${GAME_PACKAGES[@]}"
build_both "$1"
rm -rf "$plays"
mkdir "$plays"
touch "$plays"/{differences,stories,saves}

stories=("${@:2}")
[ $# -gt 1 ] || stories=("$old"/tests/stories/*.story)
for story in "${stories[@]}"; do
  story=$(basename "$story" .story)
  beside_the_others compare "$story"
  [ ! -v "LEVELS[$story]" ] || try_all_saves "$story"
done
wait

echo "$(wc -l <"$plays/stories") stories played in both versions, $(wc -l <"$plays/saves") saves played on"
if [ -s "$plays/differences" ]; then
  echo "What differs lies in $plays until the next time."
  exit 1
fi
rm -r "$plays"
