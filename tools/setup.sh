# Shared by ./play, ./test and ./dev: brings system packages, the build and the content up to date.

root=$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd)
game="$root/artifacts/bin/Torvane0.Desktop/release/Torvane0.Desktop.dll"
playtest="$root/artifacts/bin/Torvane0.Playtest/release/Torvane0.Playtest.dll"
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1

play_packages=(fonts-noto-cjk libfontconfig1 libgl1 libgl1-mesa-dri libx11-6 libxcursor1 libxi6 libxinerama1 libxrandr2 ffmpeg)
test_packages=(xvfb xauth xdotool)

fail() {
    echo "$*" >&2
    exit 1
}

# Missing packages are not fatal: the game has a fallback or a clear message for each.
need_packages() {
    if ! command -v dpkg-query >/dev/null; then
        [ -d "$root/artifacts" ] || echo "Torvane needs your system's equivalents of: $*" >&2
        return 0
    fi
    local installed missing=() package as_root=()
    installed=$(dpkg-query -W -f '${db:Status-Status} ${Package}\n' "$@" 2>/dev/null || true)
    for package in "$@"; do
        grep -qx "installed $package" <<<"$installed" || missing+=("$package")
    done
    [ ${#missing[@]} -gt 0 ] || return 0

    echo "Installing ${missing[*]} ..." >&2
    [ "$(id -u)" = 0 ] || as_root=(sudo)
    "${as_root[@]}" apt-get update -qq || true
    "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null ||
        echo "Could not install them; please do so yourself." >&2
}

# Asking MSBuild whether anything changed takes seconds; comparing with a stamp takes none.
build() {
    local stamp="$root/artifacts/built" output
    command -v dotnet >/dev/null || fail "Torvane needs the .NET 10 SDK."
    if [ -f "$stamp" ] && [ -f "$playtest" ] && [ -z "$(find "$root"/{src,tools} "$root"/*.props -newer "$stamp" -print -quit)" ]; then
        return 0
    fi
    echo "Building ..." >&2
    mkdir -p "$root/artifacts" && touch "$stamp.$$"
    output=$(dotnet build "$root/tools/Torvane0.Playtest" -v quiet 2>&1) || fail "$(grep -E 'error' <<<"$output" | sort -u || echo "$output")"
    mv "$stamp.$$" "$stamp"
}

# Where this cannot be done the game runs all the same, and only opens each screen more slowly the first time.
precompile() {
    local done="$root/artifacts/precompiled" library folder
    if [ ! "$done/tried" -nt "$root/artifacts/built" ]; then
        dotnet msbuild "$root/tools/Precompile.proj" -restore -t:Precompile -v:q >/dev/null 2>&1 || rm -rf "$done"
        mkdir -p "$done" && touch "$done/tried"
    fi
    for library in "$done"/*.dll; do
        for folder in "$(dirname "$game")" "$(dirname "$playtest")"; do
            # A game that is running keeps the file that it has open.
            [ ! -f "$library" ] || cmp -s "$library" "$folder/${library##*/}" || { rm -f "$folder/${library##*/}" && cp "$library" "$folder"; }
        done
    done
}

# Runs a command that draws, on a virtual screen where there is no real one.
with_display() {
    if [ "$(uname)" = Linux ] && [ -z "${DISPLAY:-}" ]; then
        need_packages "${test_packages[@]}"
        exec xvfb-run -a -s "-screen 0 1280x1280x24" "$@"
    fi
    exec "$@"
}

# The calendar changes what a match draws and what the home offers, so journeys play one fixed day unless another is asked for.
on_journey_day() {
    export TORVANE_TODAY=${TORVANE_TODAY:-2026-12-26}
}
