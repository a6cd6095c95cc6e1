import { expect, test } from 'vitest'
import { notify } from '../sandbox/notifications'
import { startTablet } from './tablet'

/** Creates a notification about support request 1005, and returns its push message. */
function approval() {
  const notifyType = 'NOTIFY_APPROVE_QELTO'
  const notifyId = notify('ha.nt', {
    notificationType: notifyType,
    content: 'Phạm Thị Lan đã phê duyệt yêu cầu 1005',
  })
  return { body: JSON.stringify({ notifyType, notifyId, createdBy: 'ha.nt' }) }
}

test('tapping a notification opens its request', async () => {
  const tablet = await startTablet()
  await tablet.logIn()
  tablet.notifications.tapInTray(approval())
  await tablet.rest()
  expect(tablet.route()).toBe('OnboardSupportDetail')
  expect(tablet.texts().join()).toContain('0397623083')
})

test('a notification that starts the app opens its request once, after its user has logged in', async () => {
  const message = approval()
  const tablet = await startTablet({ startedBy: message })
  await tablet.logIn('lan.pt')
  await tablet.rest()
  await tablet.tap('Cá nhân')
  await tablet.tap('Đăng xuất')
  await tablet.logIn()
  await tablet.rest()
  expect(tablet.route()).toBe('OnboardSupportDetail')

  await tablet.back()
  // If a tap on a notification starts the app, Android may report the tap twice. The app must ignore the
  // second report.
  tablet.notifications.tapInTray(message)
  await tablet.rest()
  expect(tablet.route()).toBe('Dashboard')
  tablet.notifications.tapInTray(approval())
  await tablet.rest()
  expect(tablet.route()).toBe('OnboardSupportDetail')
})
