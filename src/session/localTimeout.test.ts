import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { localTimeout } from './localTimeout'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  localTimeout.stop()
  vi.useRealTimers()
})

function awayFor(seconds: number) {
  const onEnd = vi.fn()
  localTimeout.start(onEnd)
  // In the background, time passes but timers don't fire.
  vi.setSystemTime(Date.now() + seconds * 1000)
  localTimeout.check()
  return onEnd
}

test('a session that expires in the background ends once, when the app returns', () => {
  const onEnd = awayFor(900)
  expect(onEnd).toHaveBeenCalledOnce()
  vi.advanceTimersByTime(5000)
  expect(onEnd).toHaveBeenCalledOnce()
})

test('a tap before the next timer tick does not extend an expired session', () => {
  const onEnd = vi.fn()
  localTimeout.start(onEnd)
  vi.setSystemTime(Date.now() + 900_000)
  localTimeout.touch()
  expect(onEnd).toHaveBeenCalledOnce()
})

test('time in the background counts towards the time-out', () => {
  const onEnd = awayFor(600)
  vi.advanceTimersByTime(299_000)
  expect(onEnd).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1000)
  expect(onEnd).toHaveBeenCalledOnce()
})

test('a session without activity ends in time, even if the clock was set back', () => {
  const onEnd = vi.fn()
  localTimeout.start(onEnd)
  vi.setSystemTime(Date.now() - 3_600_000)
  vi.advanceTimersByTime(901_000)
  expect(onEnd).toHaveBeenCalledOnce()
})
