/*
 * Pins down how the time left to approach a customer is rounded and when it runs out.
 */
import { expect, test } from 'vitest'
import { getSLA, isApproachedInTime } from './sla'

const assigned = '2026-03-02T09:00:40'

// Both times are cut to the minute, so the 40 seconds don't count. At 09:28:05, 28 minutes have
// passed: 29 - 28 = 1 and 59 - 5 = 54, hence "01:54". At 08:50 the distance of 10 minutes counts
// without its sign, leaving 19.
test.each([
  ['09:00:50', '29:09'],
  ['09:28:05', '01:54'],
  ['09:28:59', '01:00'],
  ['09:29:00', '00:00'],
  ['08:50:00', '19:59'],
])('at %s, the time left is %s for a customer assigned at 09:00:40', (time, left) => {
  expect(getSLA(assigned, new Date(`2026-03-02T${time}`))).toBe(left)
})

// Such times give NaN minutes, and any comparison with NaN is false.
test.each([undefined, null, 'soon'])('a time of %s leaves no time to approach the customer', time => {
  expect(getSLA(time, new Date())).toBe('00:00')
  expect(isApproachedInTime(assigned, time)).toBe(false)
})

test('an approach is late from the 29th minute after the assignment', () => {
  expect(isApproachedInTime(assigned, '2026-03-02T09:28:59')).toBe(true)
  expect(isApproachedInTime(assigned, '2026-03-02T09:29:00')).toBe(false)
})
