import { CommonActions } from '@react-navigation/native'
import { setCustomerCode, setKeyword, setLoadingDetail } from '#/company/data/customerSlice'
import { translate } from '#/i18n/translate'
import { uuid } from '#/platform/runtime/random'
import type { CalendarEventDetail } from '#/screens/calendar/calendarTypes'
import { setData } from '#/screens/calendar/createCalendarSlice'
import { store } from '#/store/store'
import { endEditing } from '#/utils/editing'
import { isSameText } from '#/utils/empty'
import { navigationContainerRef, type RootRoutes, type TabRoutes } from '#/utils/navigation'
import { publish } from '#/utils/pubSub'
import type { NotificationItem } from './notificationApi'
import { setHeaderList, setItemNotification, setLoanding } from './notificationSlice'

// When the user taps a notification, the functions in this file open the matching screen, such as the
// customer or the event.

const { dispatch } = store

/** Whether `screen` is the top screen and its parameters include `codes`. */
function isTopScreen(screen: keyof RootRoutes, codes: object = {}) {
  const { name, params } = navigationContainerRef.getRootState()?.routes.at(-1) ?? {}
  return (
    name === screen && Object.entries(codes).every(([key, code]) => isSameText(Object(params)[key], code))
  )
}

export function openCustomer(customerCode: string, segment = '', taxCode?: string) {
  if (isTopScreen('CustomerDetail', { customerCode })) return
  navigationContainerRef.navigate('CustomerDetail', { customerCode, segment, taxCode })
  dispatch(setLoadingDetail(true))
  dispatch(setCustomerCode(customerCode))
  dispatch(setKeyword(customerCode))
}

export function openLead(leadCode: string, businessRegistrationNumber = '') {
  if (isTopScreen('PotentialCustomerDetail', { leadCode })) return
  const lead = { action: 'VIEW', leadCode, businessRegistrationNumber }
  navigationContainerRef.navigate('PotentialCustomerDetail', lead)
  dispatch(setLoadingDetail(true))
  dispatch(setKeyword(leadCode))
}

const keyOf = ({ id, idRoot, start }: CalendarEventDetail) => `${id || `${idRoot} ${start}`}`

/**
 * Opens a calendar event that has just been loaded. The opened screen reads it from the store, without a
 * request.
 */
export function openCalendarEvent(event: CalendarEventDetail) {
  endEditing()
  const isInStore = keyOf(store.getState().createCalendarState) === keyOf(event)
  dispatch(setData({ ...event, startRaw: event.start, endRaw: event.end }))
  // `PopupCalendar` asks whether to open one day of a repeating event or the whole series.
  const editor = event.idRoot ? 'PopupCalendar' : 'UpdateCalendar'
  const screen = event.status === 'WAIT' ? 'CheckJob' : editor
  const params = { notification: 'notification' }
  // If the screen of this calendar event is already open, use it. A second screen would leave the first one
  // open with old data.
  if (isInStore && isTopScreen(screen)) {
    navigationContainerRef.dispatch(CommonActions.setParams(params))
  } else {
    navigationContainerRef.navigate(screen, params)
  }
}

let drawerClosings = 0

/**
 * Stops `openCalendarEventFromDrawer` from opening a calendar event that is still loading. Called when the
 * utility drawer closes.
 */
export function cancelPendingEvents() {
  drawerClosings += 1
  dispatch(setLoanding(false))
}

/** Loads a calendar event, then opens it unless the utility drawer was closed in the meantime. */
export async function openCalendarEventFromDrawer(load: () => Promise<CalendarEventDetail>) {
  const closingsBefore = drawerClosings
  const isAwaited = () => drawerClosings === closingsBefore
  dispatch(setLoanding(true))
  try {
    const event = await load()
    if (isAwaited()) openCalendarEvent(event)
  } catch (error) {
    if (isAwaited()) throw error
  } finally {
    dispatch(setLoanding(false))
  }
}

/** Returns the state of the tab navigator, or undefined if it doesn't contain `tab`. */
function tabStateWith(tab: keyof TabRoutes) {
  const tabNavigator = navigationContainerRef
    .getRootState()
    ?.routes.find(({ name }) => name === 'AppTab')?.state
  return tabNavigator?.routes.some(({ name }) => name === tab) ? tabNavigator : undefined
}

function openTab(target: NonNullable<RootRoutes['AppTab']>) {
  if (target.screen && tabStateWith(target.screen)) navigationContainerRef.navigate('AppTab', target)
}

/**
 * Opens the list of credit limits, showing only those that the notification is about. Recreates the list's
 * tab, because an open list would ignore the new filter.
 */
export function openCustomerLimit(user: string, sentAt: string) {
  const tabNavigator = tabStateWith('SaleManager')
  if (!tabNavigator) return
  navigationContainerRef.navigate('AppTab')
  const saleManager = { name: 'SaleManager', params: { user, startDate: sentAt || undefined } }
  const routes = tabNavigator.routes.map(({ key, name, params }) =>
    name === saleManager.name ? saleManager : { key, name, params },
  )
  const index = routes.indexOf(saleManager)
  navigationContainerRef.dispatch({ ...CommonActions.reset({ index, routes }), target: tabNavigator.key })
  dispatch(setLoadingDetail(true))
}

/** Opens the list of the user's own onboarding support requests, or the list of requests to approve. */
export function openSupportRequests(pane: 'own' | 'toApprove') {
  openTab({ screen: 'SaleManager', params: { tabIndex: pane === 'own' ? 6 : 7 } })
}

/** Opens the onboarding support request whose ID is at the end of `text`, after "yêu cầu". */
export async function openSupportRequest(text = '') {
  const id = text.match(/yêu cầu.(.+)$/s)?.[1]
  if (!id) return
  endEditing()
  // Wait until the previous support request is saved, because opening another one discards unsaved changes.
  // The previous request's screen adds a promise to `waits` that resolves after saving.
  const waits: Promise<void>[] = []
  publish('COVER_SUPPORT_REQUEST', waits)
  await Promise.all(waits)
  navigationContainerRef.navigate('OnboardSupportDetail', { id })
}

/** Opens the tab with the campaign's customers. If the campaign is already on screen, reloads its customers. */
export function openCampaign(id: NotificationItem['campaignId']) {
  const params = { tab: '2', id }
  if (isTopScreen('CampaignDetails', { id })) {
    navigationContainerRef.dispatch(CommonActions.setParams({ ...params, visit: uuid() }))
  } else {
    navigationContainerRef.navigate('CampaignDetails', params)
  }
}

export function openWarnings() {
  openTab({ screen: 'Warning' })
}

/** Opens a panel with the customers that the notification `item` is about. */
export function openGroupCustomers(item: Partial<NotificationItem>) {
  dispatch(setItemNotification(item))
  dispatch(setHeaderList(translate('list_of_customers')))
}
