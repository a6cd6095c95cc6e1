import { expect, test } from 'vitest'
import { getSLA, isApproachedInTime } from './sla'

const assigned = '2026-03-02T09:00:40'

test.each([
  ['09:00:50', '29:09'],
  ['09:28:05', '01:54'],
  ['09:28:59', '01:00'],
  ['09:29:00', '00:00'],
  ['08:50:00', '19:59'],
])('a customer assigned at 09:00:40 shows at %s that %s is left', (time, left) => {
  expect(getSLA(assigned, new Date(`2026-03-02T${time}`))).toBe(left)
})

test.each([undefined, null, 'soon'])('%s gives no time', time => {
  expect(getSLA(time, new Date())).toBe('00:00')
  expect(isApproachedInTime(assigned, time)).toBe(false)
})

test('an approach counts up to the minute in which the time runs out', () => {
  expect(isApproachedInTime(assigned, '2026-03-02T09:28:59')).toBe(true)
  expect(isApproachedInTime(assigned, '2026-03-02T09:29:00')).toBe(false)
})
