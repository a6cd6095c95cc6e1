import { sessionConfig } from '#/api/config'

/** Ends the session after a period without user activity. Time in the background counts as inactivity. */
class LocalTimeout {
  private lastInput = 0
  private loop: ReturnType<typeof setInterval> | undefined
  private onEnd: (() => void) | undefined

  start(onEnd: () => void) {
    this.onEnd = onEnd
    this.lastInput = Date.now()
    this.appBecomeForeGround()
  }

  stop() {
    clearInterval(this.loop)
    this.onEnd = undefined
  }

  touch() {
    // A tap right after the computer wakes up must not extend an expired session.
    this.check()
    this.lastInput = Date.now()
  }

  appBecomeBackground() {
    clearInterval(this.loop)
  }

  appBecomeForeGround() {
    clearInterval(this.loop)
    if (!this.onEnd) return
    this.loop = setInterval(() => this.check(), 1000)
    this.check()
  }

  private check() {
    const now = Date.now()
    // If the clock was set back, the last input would be in the future.
    this.lastInput = Math.min(this.lastInput, now)
    if (now - this.lastInput < sessionConfig.TIME_OUT * 1000) return
    const { onEnd } = this
    this.stop()
    onEnd?.()
  }
}

export const localTimeout = new LocalTimeout()
