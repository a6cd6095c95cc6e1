/**
 * Of the loads of one thing only the newest counts. Each takes its turn as it begins, and asks at its end whether it
 * is still the newest.
 */
export function newestOnly() {
  let newest = 0
  return function takeTurn() {
    newest += 1
    const own = newest
    return () => own === newest
  }
}
