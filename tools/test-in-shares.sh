#!/bin/sh
# Runs all tests in several processes side by side, each with a share of them, and prints their results one after another.
# The tests must be built. Which tests belong to a share is decided in tests/house/TestShare.cs.
tests=$(dirname "$0")/../tests
shares=$(nproc)
logs=$(mktemp -d)
trap 'rm -rf "$logs"' EXIT

processes=""
for share in $(seq "$shares"); do
    QUORVANE_TEST_SHARE=$share/$shares dotnet test "$tests" --no-build >"$logs/$share" 2>&1 &
    processes="$processes $!"
done

code=0
share=0
for process in $processes; do
    share=$((share + 1))
    wait "$process" || code=1
    cat "$logs/$share"
done
exit $code
