#!/bin/sh
# Cuts the app's fonts down to what a browser needs, one file for each script. To be run when a cut is added;
# needs Debian's fonttools and python3-brotli.
set -e
cd "$(dirname "$0")/.."

latin='U+0000-00FF,U+0131,U+0152-0153,U+02C6,U+02DA,U+02DC,U+2000-206F,U+20AC,U+20B9,U+2122,U+2190-2193,U+2212'
devanagari='U+0900-097F,U+1CD0-1CF9,U+200C-200D,U+20A8,U+25CC,U+A830-A839,U+A8E0-A8FF'

pack() { # family, cut, script, letters
  fonts=node_modules/@expo-google-fonts/$(echo "$1" | tr '[:upper:]' '[:lower:]')
  target=public/fonts/$1
  mkdir -p "$target"
  cp "$fonts/LICENSE_FONT" "$target/LICENSE.txt"
  pyftsubset "$fonts/$2/$1_$2.ttf" --unicodes="$4" --flavor=woff2 --output-file="$target/$2-$3.woff2"
}

for cut in 400Regular 600SemiBold 700Bold; do
  pack Poppins "$cut" latin "$latin"
  pack Poppins "$cut" devanagari "$devanagari"
done
for cut in 500Medium 700Bold; do
  pack Montserrat "$cut" latin "$latin"
done
