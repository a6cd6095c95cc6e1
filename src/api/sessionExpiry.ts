let handler: () => void = () => {}

/** Sets the function that ends the session when the server rejects the token. */
export function onSessionExpired(next: () => void) {
  handler = next
}

export function reportSessionExpired() {
  handler()
}

const clearFunctions: (() => void)[] = []

/**
 * Registers a function that clears a cache when the session ends. This way, `endSession` doesn't have to
 * import the code of every cache.
 */
export function onSessionEnd(clear: () => void) {
  clearFunctions.push(clear)
}

export function clearSessionCaches() {
  for (const clear of clearFunctions) clear()
}
