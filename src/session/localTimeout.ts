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
    clearInterval(this.loop)
    this.loop = setInterval(() => this.check(), 1000)
  }

  stop() {
    clearInterval(this.loop)
    // After a logout, the activity in this window no longer extends the sessions in other windows.
    if (this.onEnd) shareActivity(this.userName, 0)
    this.onEnd = undefined
  }

  touch() {
    // A tap right after the computer wakes up must not extend an expired session.
    this.check()
    if (!this.onEnd) return
    this.lastInput = Date.now()
    shareActivity(this.userName, this.lastInput)
  }

  check() {
    const now = Date.now()
    const isIdleSince = (time: number) => now - time >= sessionConfig.TIME_OUT * 1000
    // If the clock was set back, the last input would be in the future and delay the logout.
    this.lastInput = Math.min(this.lastInput, now)
    // The user may have been active in another window.
    if (!isIdleSince(this.lastInput) || !isIdleSince(getSharedActivity(this.userName))) return
    const { onEnd } = this
    this.stop()
    onEnd?.()
  }
}

export const localTimeout = new LocalTimeout()
