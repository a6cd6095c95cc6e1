/*
 * Sends messages through `displayLocalNotification` and reads the result from `pageNotifications`,
 * as rows of title, text and action labels. Each expected list holds at most one row, so the
 * checks also fail if an earlier notification stays beside a newer one.
 */
import { expect, test, vi } from 'vitest'
import { pageNotifications } from '#/platform/push/pageNotifications'
import { NotificationHelper } from './NotificationHelper'

const shown = () => pageNotifications.current().map(({ title, text, actions }) => [title, text, ...actions])

function show(text?: string, notifyType = 'NOTIFICATION_AUTO_LOANS') {
  // Without a text, the message has no `notification` at all, so the defaults "Title" and
  // "Message" appear.
  const notification = text === undefined ? undefined : { title: 'Thông báo', body: text }
  NotificationHelper.displayLocalNotification({
    id: '1',
    notification,
    data: { body: JSON.stringify({ notifyType }) },
  })
}

test.each([
  ['a'.repeat(59), 'a'.repeat(59)],
  ['a'.repeat(60), `${'a'.repeat(60)}...`],
  ['a'.repeat(99), `${'a'.repeat(60)}...`],
])('%s is shown as %s', (text, expected) => {
  show(text)
  expect(shown()).toEqual([['Thông báo', expected]])
})

test('a notification is replaced by the next one or removed after 3 seconds, a reminder after 5', () => {
  vi.useFakeTimers()
  show('một')
  vi.advanceTimersByTime(2000)
  show()
  // Now at 4000 ms: the first timer ran out at 3000, but must not remove the replacement, which
  // was shown at 2000.
  vi.advanceTimersByTime(2000)
  expect(shown()).toEqual([['Title', 'Message']])

  show('Gặp khách hàng', 'CALENDAR_DUE_DATE_EVENT')
  const reminder = [['Thông báo', 'Gặp khách hàng', 'Không nhắc lại', 'Nhắc tôi sau']]
  expect(shown()).toEqual(reminder)
  vi.advanceTimersByTime(4000)
  expect(shown()).toEqual(reminder)
  vi.advanceTimersByTime(1000)
  expect(shown()).toEqual([])
})
