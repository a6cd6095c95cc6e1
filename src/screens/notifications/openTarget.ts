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

// What a notification can open, whether it was pushed or picked from the list.

const { dispatch } = store

/** Whether the screen in front is this one, and was opened with these codes. */
function isInFront(screen: keyof RootRoutes, codes: object = {}) {
  const { name, params } = navigationContainerRef.getRootState()?.routes.at(-1) ?? {}
  return (
    name === screen && Object.entries(codes).every(([key, code]) => isSameText(Object(params)[key], code))
  )
}

export function openCustomer(customerCode: string, segment = '', taxCode?: string) {
  if (isInFront('CustomerDetail', { customerCode })) return
  navigationContainerRef.navigate('CustomerDetail', { customerCode, segment, taxCode })
  dispatch(setLoadingDetail(true))
  dispatch(setCustomerCode(customerCode))
  dispatch(setKeyword(customerCode))
}

export function openLead(leadCode: string, businessRegistrationNumber = '') {
  if (isInFront('PotentialCustomerDetail', { leadCode })) return
  const lead = { action: 'VIEW', leadCode, businessRegistrationNumber }
  navigationContainerRef.navigate('PotentialCustomerDetail', lead)
  dispatch(setLoadingDetail(true))
  dispatch(setKeyword(leadCode))
}

const keyOf = ({ id, idRoot, start }: CalendarEventDetail) => `${id || `${idRoot} ${start}`}`

/** The screens find the event in the store and do not load it again. */
export function openCalendarEvent(event: CalendarEventDetail) {
  endEditing()
  const isHeld = keyOf(store.getState().createCalendarState) === keyOf(event)
  dispatch(setData({ ...event, startRaw: event.start, endRaw: event.end }))
  // Nobody is to change or delete a whole series by one of its days.
  const editor = event.idRoot ? 'PopupCalendar' : 'UpdateCalendar'
  const screen = event.status === 'WAIT' ? 'CheckJob' : editor
  const params = { notification: 'notification' }
  // A second form of the same event would undo what the first one saves.
  if (isHeld && isInFront(screen)) {
    navigationContainerRef.dispatch(CommonActions.setParams(params))
  } else {
    navigationContainerRef.navigate(screen, params)
  }
}

let closings = 0

/** Whoever closes the utility drawer no longer waits for the events that are on their way. */
export function stopAwaitingEvents() {
  closings += 1
  dispatch(setLoanding(false))
}

/** Covers the utility drawer while the event is on its way. */
export async function openCalendarEventFromDrawer(load: () => Promise<CalendarEventDetail>) {
  const closingsBefore = closings
  const isAwaited = () => closings === closingsBefore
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

/** The tabs, if the user's function menu has this one. */
function tabsWith(tab: keyof TabRoutes) {
  const shell = navigationContainerRef.getRootState()?.routes.find(({ name }) => name === 'AppTab')?.state
  return shell?.routes.some(({ name }) => name === tab) ? shell : undefined
}

function openTab(target: NonNullable<RootRoutes['AppTab']>) {
  if (target.screen && tabsWith(target.screen)) navigationContainerRef.navigate('AppTab', target)
}

/** The hub reads what its limit pane is preset for only when it is created, so the tab is created anew. */
export function openCustomerLimit(user: string, sentAt: string) {
  const shell = tabsWith('SaleManager')
  if (!shell) return
  navigationContainerRef.navigate('AppTab')
  const hub = { name: 'SaleManager', params: { user, startDate: sentAt || undefined } }
  const routes = shell.routes.map(({ key, name, params }) =>
    name === hub.name ? hub : { key, name, params },
  )
  const index = routes.indexOf(hub)
  navigationContainerRef.dispatch({ ...CommonActions.reset({ index, routes }), target: shell.key })
  dispatch(setLoadingDetail(true))
}

/** The hub's pane of onboarding-support requests, or of those that wait for an approval. */
export function openSupportRequests(pane: 'own' | 'toApprove') {
  openTab({ screen: 'SaleManager', params: { tabIndex: pane === 'own' ? 6 : 7 } })
}

/** The request's id stands at the end of the text, behind the words "yêu cầu". */
export async function openSupportRequest(text = '') {
  const id = text.match(/yêu cầu.(.+)$/s)?.[1]
  if (!id) return
  endEditing()
  // One that is open makes room for it in the store.
  const waits: Promise<void>[] = []
  publish('COVER_SUPPORT_REQUEST', waits)
  await Promise.all(waits)
  navigationContainerRef.navigate('OnboardSupportDetail', { id })
}

/** Opens the tab with the campaign's customers. If the campaign is on screen, its customers are loaded again. */
export function openCampaign(id: NotificationItem['campaignId']) {
  const params = { tab: '2', id }
  if (isInFront('CampaignDetails', { id })) {
    navigationContainerRef.dispatch(CommonActions.setParams({ ...params, visit: uuid() }))
  } else {
    navigationContainerRef.navigate('CampaignDetails', params)
  }
}

export function openWarnings() {
  openTab({ screen: 'Warning' })
}

/** The customers of a group notification, beside the notification centre. */
export function openGroupCustomers(item: Partial<NotificationItem>) {
  dispatch(setItemNotification(item))
  dispatch(setHeaderList(translate('list_of_customers')))
}
