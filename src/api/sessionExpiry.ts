let handler: () => void = () => {}

/** Who ends the session when the server no longer knows its token. */
export function onSessionExpired(next: () => void) {
  handler = next
}

export function raiseSessionExpired() {
  handler()
}
