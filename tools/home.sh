# To be read by other scripts: .NET keeps files in the user's home, and some users have none.
if [ -w ~ ]; then export HOME=~; else
  HOME=$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd)/artifacts/home
  mkdir -p "$HOME"
  export HOME
fi
