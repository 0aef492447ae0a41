#!/usr/bin/env bash
# Plays the game on a virtual display, with clicks from a list, and saves pictures of it.
#
#   tools/play.sh clicks.txt pictures/ [start options of the game]
#
# A line of the list is one of:
#   wait SECONDS      click X Y      drag X Y X Y      wheel up|down [NOTCHES]      key Escape      type TEXT
#   picture NAME      (saves pictures/NAME.png)
# Places are pixels of the window, which is 540 x 960. The player's files start afresh unless --data names a folder.
# GAME=file plays a published game in place of the one just built.
set -euo pipefail
if [ $# -lt 2 ]; then
    sed -n '2,10s/^# \{0,1\}//p' "$0"
    exit 2
fi

steps=$(realpath "$1")
mkdir -p "$2"
pictures=$(realpath "$2")
shift 2
desktop="$(dirname "$0")/../src/Desktop"
built() { find "$desktop/bin/Release" -maxdepth 2 -name Drossmere.dll -print -quit 2> /dev/null || true; }
if [ -n "${GAME:-}" ]; then
    program=("$GAME")
else
    [ -n "$(built)" ] || dotnet build -c Release -v q "$desktop"
    program=(dotnet "$(built)")
fi

if [ -z "${DROSSMERE_DISPLAY:-}" ]; then
    exec env DROSSMERE_DISPLAY=1 xvfb-run -a -s "-screen 0 540x960x24" "$0" "$steps" "$pictures" "$@"
fi

data=$(mktemp -d)
trap 'rm -rf "$data"' EXIT
"${program[@]}" --data "$data" "$@" &
game=$!
# The window has no frame here and lies in the corner, so its pixels are the display's.
until xdotool search --name '^Drossmere$' > /dev/null 2>&1; do
    kill -0 $game
    sleep 0.1
done

press() {
    xdotool mousemove "$1" "$2" mousedown 1
    sleep 0.1
}

while read -r what rest; do
    kill -0 $game 2> /dev/null || break
    # shellcheck disable=SC2086
    set -- $rest
    case $what in
        '' | '#'*) ;;
        wait) sleep "$1" ;;
        click) press "$1" "$2"; xdotool mouseup 1 ;;
        drag)
            press "$1" "$2"
            for part in 1 2 3 4 5 6 7 8 9 10; do
                xdotool mousemove $(($1 + ($3 - $1) * part / 10)) $(($2 + ($4 - $2) * part / 10))
                sleep 0.03
            done
            xdotool mouseup 1 ;;
        wheel) xdotool click --delay 60 --repeat "${2:-1}" "$([ "$1" = up ] && echo 4 || echo 5)" ;;
        key) xdotool key "$1" ;;
        type) xdotool type --delay 60 "$rest" ;;
        picture) import -window root "$pictures/$1.png" ;;
        *) echo "Unknown step: $what $rest" >&2; kill $game; exit 2 ;;
    esac
done < "$steps"

if kill -0 $game 2> /dev/null; then
    kill $game
    wait $game || true
else
    echo "The game ended by itself." >&2
    wait $game
    exit 1
fi
