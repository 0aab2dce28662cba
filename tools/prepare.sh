#!/usr/bin/env bash
# Installs what the game needs beside the .NET SDK, and the packages given as arguments; or names them.
set -u
packages="libgl1 libgl1-mesa-dri libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6 xvfb xauth
  fontconfig fonts-cherrybomb fonts-dosis fonts-quicksand fonts-noto-cjk $*"
[ "$(uname -s)" = Linux ] || exit 0
if ! command -v dpkg-query >/dev/null; then
  command -v Xvfb >/dev/null || echo "Needed beside the .NET SDK: OpenGL and X11 libraries, fonts, Xvfb (only without a display) $*" >&2
  exit 0
fi
missing=()
for p in $packages; do
  dpkg-query -W -f '${Status}\n' "$p" 2>/dev/null | grep -q 'ok installed' || missing+=("$p")
done
[ ${#missing[@]} -eq 0 ] && exit 0
if [ "$(id -u)" = 0 ]; then run=; elif command -v sudo >/dev/null && sudo -n true 2>/dev/null; then run=sudo; else
  echo "Please install: sudo apt-get install ${missing[*]}" >&2
  exit 0
fi
echo "Installing ${missing[*]}" >&2
log=$(mktemp)
for try in 1 2 3; do
  $run apt-get update -qq >"$log" 2>&1
  DEBIAN_FRONTEND=noninteractive $run apt-get install -y -qq --no-install-recommends "${missing[@]}" >>"$log" 2>&1 && { rm -f "$log"; exit 0; }
  sleep 2
done
cat "$log" >&2
echo "Could not install: ${missing[*]}" >&2
