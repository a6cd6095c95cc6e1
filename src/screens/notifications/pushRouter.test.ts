/*
 * Runs `actionNavigationNotify` against the real store, with the navigation container and the HTTP
 * client replaced by mocks. A test builds a push message with `message`, passes it to the router,
 * and then checks which requests went out and which `navigate` or `dispatch` calls followed.
 * `beforeEach` restores a logged-in state and successful replies, so a test overrides just what it
 * is about. Whether the router sees a login depends on two things here: the user in the store and
 * the route names that `getRootState` returns.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { apiClient } from '#/api/apiClient'
import { setUser } from '#/session/userSlice'
import { sessionEnded } from '#/store/sessionEnded'
import { store } from '#/store/store'
import { setRemoteMessage } from './notificationSlice'
import { actionNavigationNotify } from './pushRouter'

/**
 * `vi.mock` is moved above the imports, so its factory can only use values created by
 * `vi.hoisted`. A plain constant wouldn't be initialized yet when `pushRouter` is imported.
 */
const navigation = vi.hoisted(() => ({
  isReady: () => true,
  getRootState: vi.fn(),
  navigate: vi.fn(),
  dispatch: vi.fn(),
}))
vi.mock('#/utils/navigation', () => ({ navigationContainerRef: navigation }))

/**
 * State of the nested tab navigator. Its key, 'tabs', is what the limit notification test expects
 * as the target of the dispatched action.
 */
const tabs = {
  stale: false,
  key: 'tabs',
  index: 0,
  routes: [
    { key: 'd', name: 'Dashboard' },
    { key: 's', name: 'SaleManager' },
  ],
}
const loggedIn = { routeNames: ['AppTab', 'Overlay'], routes: [{ key: 'a', name: 'AppTab', state: tabs }] }
/**
 * Lacks 'AppTab' in `routeNames`, so `isLoggedIn` returns false even though the store has a user.
 */
const loggedOut = { routeNames: ['Login'], routes: [{ key: 'l', name: 'Login' }] }

const put = vi.spyOn(apiClient, 'put')
const get = vi.spyOn(apiClient, 'get')

// Fake timers let the tests step through the 20-second login timeout without waiting.
// `clearAllMocks` drops the calls recorded by the previous test, because several assertions
// compare the complete call list.
beforeEach(() => {
  vi.clearAllMocks()
  vi.useFakeTimers()
  navigation.getRootState.mockReturnValue(loggedIn)
  put.mockResolvedValue({})
  get.mockResolvedValue({ id: 'e1', status: 'WAIT', start: '2026-12-26T08:00:00Z' })
  // `loadEvent` looks up its `rsId` in this permission list. The value 'right' turns up again in
  // the expected event queries.
  vi.spyOn(apiClient, 'post').mockResolvedValue([{ rsname: 'Quản lý KH 360', rsid: 'right' }])
  store.dispatch(setRemoteMessage(null))
  store.dispatch(sessionEnded({ isExpired: false }))
  // An empty object is enough, because `isLoggedIn` only checks that `detailUserInfo` isn't
  // undefined.
  store.dispatch(setUser({ detailUserInfo: {} }))
})

/**
 * The slash in `notifyId` is deliberate: it must reach the URL as "n%2F1". Without `text`, the
 * notification has no body, which makes `findText` search the notification list.
 */
function message(notifyType: string, text?: string) {
  const body = { notifyType, notifyId: 'n/1', calendarId: 'e1', costomerCode: '1820', campaignId: '7' }
  const data = { body: JSON.stringify({ ...body, createdDate: '2026-12-24T00:00:00Z' }) }
  return { id: 'm1', notification: { title: 'Thông báo', body: text }, data }
}

const lead = { action: 'VIEW', leadCode: '1820', businessRegistrationNumber: '' }
const event = { notification: 'notification' }
const hub = (tabIndex: number) => ({ screen: 'SaleManager', params: { tabIndex } })

// Columns: type, expected screen, its parameters, and optionally the text of the message. An
// undefined screen means that nothing may open, as for a rejection whose text has no request code.
// The event rows end at 'CheckJob' because the default reply has status 'WAIT' and no `idRoot`.
// 'constructor' is a property that every plain object inherits, so it checks that such a type is
// treated as unknown.
test.each([
  ['NOTIFICATION_ONBOARDING_QELTO', 'CustomerDetail', { customerCode: '1820', segment: '' }],
  ['NOTIFICATION_ONBOARDING_QELTO_KHTN', 'PotentialCustomerDetail', lead],
  ['CALENDAR_DUE_DATE_EVENT', 'CheckJob', event],
  ['NOTIFICATION_CALENDAR_ASSIGN', 'CheckJob', event],
  ['NOTIFICATION_CALENDAR_ASSIGN_LOOP', 'CheckJob', event],
  ['NOTIFICATION_CAMPAIGN_APPROACH_CUSTOMER', 'CampaignDetails', { tab: '2', id: '7' }],
  ['NOTIFICATION_ONBOARDING_NOTICE_QELTO', 'AppTab', hub(6)],
  ['NOTIFICATION_ONBOARDING_NOTICE_QELTO_MANAGER', 'AppTab', hub(7)],
  ['NOTIFY_APPROVE_QELTO', 'OnboardSupportDetail', { id: 'R-15' }, 'Đã duyệt yêu cầu R-15'],
  ['NOTIFY_REJECT_QELTO', undefined, undefined, 'Đã từ chối'],
  ['NOTIFICATION_AUTO_LOANS', undefined, undefined],
  ['NOTIFICATION_ASSIGN_CUSTOMER_GROUP', 'Overlay', undefined],
  ['constructor', 'Overlay', undefined],
])('%s is marked as read and opens %s', async (type, screen, params, text?: string) => {
  await actionNavigationNotify(message(type, text))
  expect(put.mock.calls[0]?.[0]).toMatch(/update-read-notification\/n%2F1$/)
  // Compares the whole call list, so an extra navigation fails too. A row without parameters
  // expects a call with the screen as its only argument.
  expect(navigation.navigate.mock.calls).toEqual(screen ? [params ? [screen, params] : [screen]] : [])
})

test('if an approval arrives without its text, the text is looked up in the notification list', async () => {
  // The first page lacks "n/1", so `findText` must go on: offset 0 returns one item, the next
  // request uses offset 1 and finds the text with "R-15".
  const pages = [
    [{ id: 'n/2', content: 'Đã duyệt yêu cầu R-16' }],
    [{ id: 'n/1', content: 'Đã duyệt yêu cầu R-15' }],
  ]
  for (const notifications of pages) get.mockResolvedValueOnce({ countUnreadNotification: 1, notifications })
  await actionNavigationNotify(message('NOTIFY_APPROVE_QELTO'))
  expect(navigation.navigate.mock.calls).toEqual([['OnboardSupportDetail', { id: 'R-15' }]])
})

test('two assigned events that load at the same time both open', async () => {
  const respond: ((event: object) => void)[] = []
  // Each request stays pending until the test calls its resolver, which gives control over the
  // order of the replies.
  get.mockImplementation(() => new Promise(resolve => respond.push(resolve)))
  const runs = [1, 2].map(() => actionNavigationNotify(message('NOTIFICATION_CALENDAR_ASSIGN')))
  // Both requests must be pending before the first is answered. Otherwise, the two runs wouldn't
  // overlap.
  await vi.waitFor(() => expect(respond).toHaveLength(2))
  respond[0]?.({ id: 'e1', status: 'WAIT' })
  await runs[0]
  respond[1]?.({ id: 'e2', status: 'NEW' })
  await runs[1]
  expect(navigation.navigate.mock.calls.map(([screen]) => screen)).toEqual(['CheckJob', 'UpdateCalendar'])
})

test('a limit notification recreates the sale management tab and keeps the other tabs', async () => {
  await actionNavigationNotify(message('NOTI_LOW_MINING'))
  expect(navigation.navigate).toHaveBeenCalledWith('AppTab')
  const params = { user: 'NOTI_LOW_MINING', startDate: '2026-12-24T00:00:00Z' }
  // 'Dashboard' must keep its key 'd', by which React Navigation recognizes an existing route.
  // Index 1 selects 'SaleManager', although index 0 was active before.
  const routes = [
    { key: 'd', name: 'Dashboard' },
    { name: 'SaleManager', params },
  ]
  expect(navigation.dispatch.mock.calls).toMatchObject([[{ target: 'tabs', payload: { index: 1, routes } }]])
})

test('an event of a series is requested with its `idRoot`, other events only by their ID', async () => {
  await actionNavigationNotify(message('NOTIFICATION_CALENDAR_ASSIGN_LOOP'))
  await actionNavigationNotify(message('NOTIFICATION_CALENDAR_ASSIGN'))
  const query = { rsId: 'right', scope: 'VIEW' }
  expect(get.mock.calls.map(([, params]) => params)).toEqual([{ ...query, idRoot: 'e1' }, query])
})

test('for one day of a series, the dialog to choose the day or the whole series opens first', async () => {
  // Here `idRoot` comes from the loaded event, not from the type of the message. Together with
  // status 'NEW', it leads to the dialog instead of 'UpdateCalendar'.
  get.mockResolvedValue({ idRoot: 'e1', status: 'NEW' })
  await actionNavigationNotify(message('CALENDAR_DUE_DATE_EVENT'))
  expect(navigation.navigate).toHaveBeenCalledWith('PopupCalendar', event)
})

test('an event loads even if marking the message as read fails. If loading fails, nothing opens', async () => {
  put.mockRejectedValue({ code: 500 })
  get.mockRejectedValue({ code: 403 })
  await actionNavigationNotify(message('NOTIFICATION_CALENDAR_ASSIGN'))
  // Shows that the flow got past the failed `put`. Without this check, the test would also pass if
  // the router had stopped there.
  expect(get).toHaveBeenCalled()
  expect(navigation.navigate).not.toHaveBeenCalled()
  // The loading state has to end after a failure as well.
  expect(store.getState().notificationState.loanding).toBe(false)
})

test('before login, a message is kept for 20 seconds and nothing is sent. After login it opens once', async () => {
  const waiting = () => store.getState().notificationState.remoteMessage
  navigation.getRootState.mockReturnValue(loggedOut)
  const [first, second] = [message('NOTIFICATION_ONBOARDING_QELTO'), message('NOTIFICATION_AUTO_LOANS')]
  await actionNavigationNotify(first)
  vi.advanceTimersByTime(15_000)
  await actionNavigationNotify(second)
  // 30 seconds have now passed. The timer of `first` fired at 20 seconds but left `second` alone,
  // because `removeParkedMessage` only clears the message it was started for. The timer of
  // `second` is due at 35 seconds.
  vi.advanceTimersByTime(15_000)
  expect(waiting()).toBe(second)
  expect(put).not.toHaveBeenCalled()

  navigation.getRootState.mockReturnValue(loggedIn)
  await actionNavigationNotify(second)
  expect(put).toHaveBeenCalledOnce()
  // After clearing, the state holds a message with an empty ID rather than null.
  expect(waiting().id).toBe('')
})
