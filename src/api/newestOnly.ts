/**
 * Detects outdated responses. Call the returned function before each request: `const isNewest = takeTurn()`.
 * When the response arrives, `isNewest()` is false if a newer request has been sent.
 */
export function newestOnly() {
  let newest = 0
  return function takeTurn() {
    newest += 1
    const own = newest
    return () => own === newest
  }
}
