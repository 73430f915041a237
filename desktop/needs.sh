# Sourced by ./play, ./test and ./bench from the top folder: install_needs gets what the game needs of the system, and the
# further programs that are named to it, each from the Debian package of the same name.

# What the window, the sound and the gamepads need on Linux: a library, then the Debian package that holds it.
libraries=(
    libGL.so.1:libgl1
    libX11.so.6:libx11-6
    libXrandr.so.2:libxrandr2
    libXinerama.so.1:libxinerama1
    libXcursor.so.1:libxcursor1
    libXi.so.6:libxi6
    libasound.so.2:libasound2
)

has_library() {
    compgen -G "/lib/*/$1" >/dev/null || compgen -G "/usr/lib*/$1" >/dev/null || compgen -G "/lib64/$1" >/dev/null ||
        ldconfig -p 2>/dev/null | grep -q "$1"
}

install_needs() {
    if ! command -v dotnet >/dev/null; then
        echo "Please install the .NET 10 SDK: https://dotnet.microsoft.com/download" >&2
        exit 1
    fi
    [[ $OSTYPE == linux* ]] || return 0

    local missing=() entry
    for entry in "${libraries[@]}"; do
        has_library "${entry%%:*}" || missing+=("${entry##*:}")
    done
    # Its package carries a version in its name; the development one brings the right one along.
    has_library 'libicuuc.so.*' || missing+=(libicu-dev)
    if [[ -z ${DISPLAY:-} ]] && ! command -v xvfb-run >/dev/null; then
        missing+=(xvfb xauth libgl1-mesa-dri)
    fi
    for entry in "$@"; do
        command -v "$entry" >/dev/null || missing+=("$entry")
    done
    ((${#missing[@]})) || return 0

    local as_root=()
    [[ $EUID -eq 0 ]] || as_root=(sudo)
    if command -v apt-get >/dev/null && { [[ $EUID -eq 0 ]] || command -v sudo >/dev/null; }; then
        echo "Installing: ${missing[*]}"
        # It also fails when a single source is gone, though the others may hold all that is needed.
        "${as_root[@]}" apt-get update -qq || true
        # Newer releases have the sound library under another name.
        apt-cache show libasound2t64 >/dev/null 2>&1 && missing=("${missing[@]/%libasound2/libasound2t64}")
        "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null
    else
        echo "Please install what these Debian packages hold: ${missing[*]}" >&2
        exit 1
    fi
}
