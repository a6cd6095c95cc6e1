import { expect, test } from 'vitest'
import { startTablet, type Tablet } from './tablet'

const message = (body: object) => ({ body: JSON.stringify({ createdBy: 'ha.nt', ...body }) })

async function turn(tablet: Tablet, state: 'active' | 'background') {
  tablet.engine.emit('appStateDidChange', { app_state: state })
  await tablet.rest()
}

test('a reminder that comes in the background has its buttons, and the bell is counted anew on return', async () => {
  const tablet = await startTablet()
  await tablet.logIn()
  const bell = () => tablet.find(/^Thông báo/).props.accessibilityLabel
  const before = bell()
  await turn(tablet, 'background')
  tablet.notifications.sendInBackground(message({ notifyType: 'CALENDAR_DUE_DATE_EVENT' }))
  await tablet.rest()
  expect(tablet.notifications.raised).toMatchObject([{ categoryIdentifier: 'Không nhắc lại,Nhắc tôi sau' }])
  expect(bell()).not.toBe(before)

  // The server knows nothing of this message.
  await turn(tablet, 'active')
  expect(bell()).toBe(before)
})

test('a message tapped after the session has run out in the background opens after the login', async () => {
  const tablet = await startTablet()
  await tablet.logIn()
  await turn(tablet, 'background')
  await tablet.rest(901_000)
  // Android hands over the tap before it brings the application to the front.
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
