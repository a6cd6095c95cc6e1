let handler: () => void = () => {}

/** Who ends the session when the server no longer knows its token. */
export function onSessionExpired(next: () => void) {
  handler = next
}

export function raiseSessionExpired() {
  handler()
}

const keepers: (() => void)[] = []

/** For what keeps answers, and whose code the login page does without. */
export function onSessionEnd(forget: () => void) {
  keepers.push(forget)
}

export function forgetAnswers() {
  for (const forget of keepers) forget()
}
