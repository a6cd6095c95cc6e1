export const IDLE_TIME_OUT = 5000

/**
 * Returns a signal that aborts a download if no data arrives for five seconds. Call `restart` whenever data
 * arrives, and `stop` when the download ends.
 */
export function downloadSignal() {
  const controller = new AbortController()
  let timer: ReturnType<typeof setTimeout> | undefined
  const stop = () => clearTimeout(timer)
  const restart = () => {
    stop()
    timer = setTimeout(() => controller.abort(), IDLE_TIME_OUT)
  }
  restart()
  return { signal: controller.signal, restart, stop }
}
