import { expect, test } from 'vitest'
import { notify } from '../sandbox/notifications'
import { startTablet } from './tablet'

/** Only its text names the request, and the tray gives no text back. */
function approval() {
  const notifyType = 'NOTIFY_APPROVE_QELTO'
  const notifyId = notify('ha.nt', {
    notificationType: notifyType,
    content: 'Phạm Thị Lan đã phê duyệt yêu cầu 1005',
  })
  return { body: JSON.stringify({ notifyType, notifyId, createdBy: 'ha.nt' }) }
}

test('a message tapped in the tray opens its request', async () => {
  const tablet = await startTablet()
  await tablet.logIn()
  tablet.notifications.tapInTray(approval())
  await tablet.rest()
  expect(tablet.route()).toBe('OnboardSupportDetail')
  expect(tablet.texts().join()).toContain('0397623083')
})

test('a message that has started the application opens its request once its user logs in, and only then', async () => {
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
  // Android hands it over again when it makes the activity anew.
  tablet.notifications.tapInTray(message)
  await tablet.rest()
  expect(tablet.route()).toBe('Dashboard')
  tablet.notifications.tapInTray(approval())
  await tablet.rest()
  expect(tablet.route()).toBe('OnboardSupportDetail')
})
