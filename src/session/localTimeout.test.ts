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
  localTimeout.appBecomeBackground()
  // The clock goes on, but no timer fires while the application rests.
  vi.setSystemTime(Date.now() + seconds * 1000)
  localTimeout.appBecomeForeGround()
  return onEnd
}

test('a session whose time has passed in the background ends at the return, once', () => {
  const onEnd = awayFor(900)
  expect(onEnd).toHaveBeenCalledOnce()
  vi.advanceTimersByTime(5000)
  expect(onEnd).toHaveBeenCalledOnce()
})

test('a touch that comes before the next tick keeps no session that is over', () => {
  const onEnd = vi.fn()
  localTimeout.start(onEnd)
  vi.setSystemTime(Date.now() + 900_000)
  localTimeout.touch()
  expect(onEnd).toHaveBeenCalledOnce()
})

test('after a shorter rest only the remaining time is left', () => {
  const onEnd = awayFor(600)
  vi.advanceTimersByTime(299_000)
  expect(onEnd).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1000)
  expect(onEnd).toHaveBeenCalledOnce()
})
