const IDLE_TIME_OUT = 5000

/** Ends a download that has stood still for five seconds, however long the whole may take. */
export function downloadSignal() {
  const controller = new AbortController()
  let timer: ReturnType<typeof setTimeout> | undefined
  const stop = () => clearTimeout(timer)
  const touch = () => {
    stop()
    timer = setTimeout(() => controller.abort(), IDLE_TIME_OUT)
  }
  touch()
  return { signal: controller.signal, touch, stop }
}
