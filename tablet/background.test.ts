import { expect, test } from 'vitest'
import { startTablet, type Tablet } from './tablet'

const message = (body: object) => ({ body: JSON.stringify({ createdBy: 'ha.nt', ...body }) })

async function turn(tablet: Tablet, state: 'active' | 'background') {
  tablet.engine.emit('appStateDidChange', { app_state: state })
  await tablet.rest()
}

test('a reminder received in the background has buttons, and the unread count reloads on return', async () => {
  const tablet = await startTablet()
  await tablet.logIn()
  const bell = () => tablet.find(/^Thông báo/).props.accessibilityLabel
  const before = bell()
  await turn(tablet, 'background')
  tablet.notifications.sendInBackground(message({ notifyType: 'CALENDAR_DUE_DATE_EVENT' }))
  await tablet.rest()
  expect(tablet.notifications.created).toMatchObject([{ categoryIdentifier: 'Không nhắc lại,Nhắc tôi sau' }])
  expect(bell()).not.toBe(before)

  // On return to the foreground, the app reloads the unread count from the server, where it hasn't changed.
  await turn(tablet, 'active')
  expect(bell()).toBe(before)
})

test('a push message tapped after the session has expired in the background opens after the next login', async () => {
  const tablet = await startTablet()
  await tablet.logIn()
  await turn(tablet, 'background')
  // Unlike `rest`, this runs no timers: Android stops them in the background.
  tablet.engine.clock.now += 901_000
  // When the user taps a notification, Android reports the tap before the app is in the foreground.
  tablet.notifications.tapInTray(
    message({ notifyType: 'NOTIFICATION_ONBOARDING_QELTO', notifyId: 1, costomerCode: '18203457' }),
  )
  await turn(tablet, 'active')
  await tablet.tap('Đồng ý')
  await tablet.logIn()
  await tablet.rest()
  expect(tablet.texts().join()).toContain('Công ty Cổ phần Thực phẩm Sông Xanh')
  expect(tablet.texts()).not.toContain('Dashboard KPI')
})
