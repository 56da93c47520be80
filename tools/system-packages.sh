# For the scripts in the root: makes sure that the system has what the game's native libraries load.
# Usage: need_packages PACKAGE:FILE ..., where FILE is a library or program that the package brings.

has_file() {
    command -v "$1" >/dev/null 2>&1 || /sbin/ldconfig -p 2>/dev/null | grep -q "$1" || ls /usr/lib/*/dri/"$1" >/dev/null 2>&1
}

need_packages() {
    [ "$(uname -s)" = Linux ] || return 0
    missing=""
    for pair in "$@"; do
        has_file "${pair#*:}" || missing="$missing ${pair%%:*}"
    done
    [ -n "$missing" ] || return 0

    as_root=""
    if [ "$(id -u)" != 0 ]; then
        if command -v sudo >/dev/null 2>&1; then as_root=sudo; else as_root=none; fi
    fi
    if [ "$as_root" = none ] || ! command -v apt-get >/dev/null 2>&1; then
        echo "Please install these packages (Debian names) and try again:$missing" >&2
        return 1
    fi

    echo "Installing what the system lacks:$missing" >&2
    export DEBIAN_FRONTEND=noninteractive
    # shellcheck disable=SC2086 # the names are words
    { $as_root apt-get update -qq && $as_root apt-get install -y -qq --no-install-recommends $missing; } >&2 || {
        echo "That failed. Please install them by hand and try again:$missing" >&2
        return 1
    }
}

need_dotnet() {
    command -v dotnet >/dev/null 2>&1 && return 0
    echo "Please install the .NET 10 SDK first: https://dotnet.microsoft.com/download" >&2
    return 1
}

window_packages="libgl1:libGL.so.1 libgl1-mesa-dri:swrast_dri.so libx11-6:libX11.so.6 libxcursor1:libXcursor.so.1
    libxi6:libXi.so.6 libxinerama1:libXinerama.so.1 libxrandr2:libXrandr.so.2"
