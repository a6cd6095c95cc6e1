import { sessionConfig } from '#/api/config'
import { getSharedActivity, shareActivity } from '#/platform/input/sharedActivity'

/** Ends the session after a period without user activity. Time in the background counts as inactivity. */
class LocalTimeout {
  private lastInput = 0
  private loop: ReturnType<typeof setInterval> | undefined
  private onEnd: (() => void) | undefined
  private userName = ''

  start(onEnd: () => void, userName = '') {
    this.onEnd = onEnd
    this.userName = userName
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
    if (!this.onEnd) return
    this.lastInput = Date.now()
    shareActivity(this.userName, this.lastInput)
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
    const isIdle = () => now - this.lastInput >= sessionConfig.TIME_OUT * 1000
    // If the clock was set back, the last input would be in the future.
    this.lastInput = Math.min(this.lastInput, now)
    // The user may have been active in another window.
    if (isIdle()) this.lastInput = getSharedActivity(this.userName)
    if (!isIdle()) return
    const { onEnd } = this
    this.stop()
    onEnd?.()
  }
}

export const localTimeout = new LocalTimeout()
