import { sessionConfig } from '#/api/config'

/** Ends a session that nobody has touched for a while. It compares clocks, so time spent away counts too. */
class LocalTimeout {
  private lastTouch = 0
  private loop: ReturnType<typeof setInterval> | undefined
  private onEnd: (() => void) | undefined

  start(onEnd: () => void) {
    this.onEnd = onEnd
    this.lastTouch = Date.now()
    this.appBecomeForeGround()
  }

  stop() {
    clearInterval(this.loop)
    this.onEnd = undefined
  }

  touch() {
    // After the computer has slept, a press can come before the next tick.
    this.check()
    this.lastTouch = Date.now()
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
    if (Date.now() - this.lastTouch < sessionConfig.TIME_OUT * 1000) return
    const { onEnd } = this
    this.stop()
    onEnd?.()
  }
}

export const localTimeout = new LocalTimeout()
