/*
 * Checks how `parseNotification` splits a notification's content into display text and the codes
 * needed to open its target. The current time is passed in, so the remaining minutes don't depend
 * on the real clock.
 */
import { expect, test } from 'vitest'
import { parseNotification } from './parseNotification'

const now = new Date('2026-12-24T09:00:00Z')
const ago = (minutes: number) => new Date(now.getTime() - minutes * 60_000).toISOString()
const read = (notificationType: string, content: string, sendDate = ago(0)) =>
  parseNotification({ notificationType, content, sendDate }, now)

// The expected value is 30 minus the minutes passed minus 1, but at least 0: after 10 minutes, 30
// - 10 - 1 = 19. A send date 5 minutes ahead counts like 5 minutes passed.
test.each([
  [0, 29],
  [10, 19],
  [29, 0],
  [45, 0],
  [-5, 24],
])('a notification sent %i minutes ago shows %i minutes left', (passed, left) => {
  const content = 'Khách hàng http://1820-Sông Xanh cần hỗ trợ. Thời gian còn lại: 30 phút'
  expect(read('NOTIFICATION_ONBOARDING_QELTO', content, ago(passed))).toEqual({
    code: '1820',
    text: `Khách hàng Sông Xanh cần hỗ trợ. Thời gian còn lại: ${left} phút.`,
  })
})

/**
 * The text keeps its trailing space, because only the part from "idCalendar:" on is removed. Times
 * missing from the content become "".
 */
const event = (id: string, start = '', end = '') => ({ text: 'Gặp khách hàng. ', event: { id, start, end } })

// Content without a recognised code keeps its text and gets no `code` or `event`. "constructor"
// stands for an unknown type that plain objects inherit as a property.
test.each([
  [
    'NOTIFICATION_ONBOARDING_QELTO_KHTN',
    'Khách hàng http://61-An Phát: Bạn còn 5 phút',
    { text: 'Khách hàng An Phát: Bạn còn 5 phút', code: '61' },
  ],
  ['NOTIFICATION_ONBOARDING_QELTO', 'Lưu ý: http://61-An Phát', { text: 'Lưu ý: An Phát', code: '61' }],
  ['NOTIFICATION_ONBOARDING_QELTO', 'Lưu ý: khách hàng mới', { text: 'Lưu ý: khách hàng mới' }],
  ['NOTIFICATION_CALENDAR_ASSIGN', 'Gặp khách hàng. idCalendar:e-1', event('e-1')],
  [
    'NOTIFICATION_CALENDAR_ASSIGN_REPLY_LOOP',
    'Gặp khách hàng. idCalendar:e-1 startTime:2026-12-24T01:00:00Z endTime:2026-12-24T02:00:00Z',
    event('e-1', '2026-12-24T01:00:00Z', '2026-12-24T02:00:00Z'),
  ],
  ['NOTIFICATION_CALENDAR_ASSIGN', 'Gặp khách hàng', { text: 'Gặp khách hàng' }],
  ['NOTIFY_REJECT_QELTO', 'Đã từ chối yêu cầu R-15', { text: 'Đã từ chối yêu cầu' }],
  ['constructor', 'Bảo trì idCalendar:1', { text: 'Bảo trì idCalendar:1' }],
])('%s "%s"', (type, content, expected) => {
  expect(read(type, content)).toEqual(expected)
})
