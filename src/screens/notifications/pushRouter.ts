import { loginAPI } from '#/api/loginAPI'
import { translate } from '#/i18n/translate'
import type { PushMessage } from '#/platform/push/push'
import { calendarApi } from '#/screens/calendar/calendarApi'
import { setUtilitySelected } from '#/screens/overlay/overlaySlice'
import { rsIdAmong } from '#/store/selectRsId'
import { store } from '#/store/store'
import { AppConstants } from '#/utils/constants'
import { endEditing } from '#/utils/editing'
import { navigationContainerRef } from '#/utils/navigation'
import { notificationApi } from './notificationApi'
import { setRemoteMessage } from './notificationSlice'
import {
  openCalendarEvent,
  openCalendarEventFromDrawer,
  openCampaign,
  openCustomer,
  openCustomerLimit,
  openGroupCustomers,
  openLead,
  openSupportRequest,
  openSupportRequests,
} from './openTarget'
import { type PushMessageBody, readMessageBody } from './pushMessageBody'

/** How long a tapped message waits for its user, in milliseconds. */
const WAITING_TIME = 20_000

const SEARCHED_NOTIFICATIONS = 100

/**
 * Opens what a push message is about and marks it as read. While nobody is logged in it is put aside for its
 * user; the root navigation hands it over again once that user is there. It never fails.
 */
export async function actionNavigationNotify(message: PushMessage): Promise<void> {
  if (!isLoggedIn()) {
    putAside(message)
    return
  }
  takeBack(message)
  const body = readMessageBody(message)
  if (!body) return
  await markRead(body)
  // The keyboard would stay over what opens, and write into the form beneath. What comes late ends the editing again.
  endEditing()
  try {
    await open(message, body)
  } catch {}
}

/** A button of a notification that the application had raised for a message; `action` is what it says. */
export async function onAction(message: PushMessage, action: string): Promise<void> {
  const id = readMessageBody(message)?.calendarId
  if (!id || action !== translate('repeat')) return
  try {
    const start = new Date().toISOString()
    await calendarApi.repeatNotification({ id, idRoot: '', isPushDueDate: 0, isPushOutOfDate: 0, start })
  } catch {}
}

/** The root navigator follows the store a moment later, at a login as at a session's end. */
function isLoggedIn() {
  return (
    store.getState().userSlice.detailUserInfo !== undefined &&
    navigationContainerRef.isReady() &&
    navigationContainerRef.getRootState()?.routeNames.includes('AppTab') === true
  )
}

const isAside = (message: PushMessage) => store.getState().notificationState.remoteMessage === message

function putAside(message: PushMessage) {
  if (isAside(message)) return
  store.dispatch(setRemoteMessage(message))
  setTimeout(() => takeBack(message), WAITING_TIME)
}

function takeBack(message: PushMessage) {
  if (isAside(message)) store.dispatch(setRemoteMessage(null))
}

async function markRead({ notifyId }: PushMessageBody) {
  try {
    if (notifyId) await notificationApi.putReadNotification(notifyId)
  } catch {}
}

// Some are marked as read once more: a second try, should the first have failed.
function open(message: PushMessage, body: PushMessageBody) {
  const { notifyType, campaignId } = body
  switch (notifyType) {
    case 'NOTIFICATION_ONBOARDING_QELTO':
      markRead(body)
      return openCustomer(body.costomerCode)
    case 'NOTIFICATION_ONBOARDING_QELTO_KHTN':
      markRead(body)
      return openLead(body.costomerCode)
    case 'CALENDAR_DUE_DATE_EVENT':
    case 'CALENDAR_OUT_OF_DATE_EVENT':
      return loadEvent(body).then(openCalendarEvent)
    case 'NOTIFICATION_CALENDAR_ASSIGN':
    case 'NOTIFICATION_CALENDAR_ASSIGN_REPLY':
      return openCalendarEventFromDrawer(() => loadEvent(body))
    case 'NOTIFICATION_CALENDAR_ASSIGN_LOOP':
    case 'NOTIFICATION_CALENDAR_ASSIGN_REPLY_LOOP':
      return openCalendarEventFromDrawer(() => loadEvent(body, { idRoot: body.calendarId }))
    case 'NOTI_LIMIT_RESIGN':
    case 'NOTI_NOT_ACTIVE':
    case 'NOTI_LOW_MINING':
      markRead(body)
      return openCustomerLimit(notifyType, body.createdDate)
    case 'NOTIFICATION_CAMPAIGN_APPROACH_CUSTOMER':
      markRead(body)
      return openCampaign(campaignId)
    case 'NOTIFICATION_ONBOARDING_NOTICE_QELTO':
      return openSupportRequests('own')
    case 'NOTIFICATION_ONBOARDING_NOTICE_QELTO_MANAGER':
      return openSupportRequests('toApprove')
    case 'NOTIFY_APPROVE_QELTO':
    case 'NOTIFY_REJECT_QELTO':
      return textOf(message, body).then(openSupportRequest)
    case 'NOTIFICATION_AUTO_LOANS':
      return
    default:
      return openNotificationCentre(message, body)
  }
}

/** A message that the system has shown itself comes back without its text, which the newest notifications hold. */
async function textOf({ notification }: PushMessage, { notifyId }: PushMessageBody) {
  if (notification?.body || !notifyId) return notification?.body
  for (let offset = 0; offset < SEARCHED_NOTIFICATIONS; ) {
    const { notifications } = await notificationApi.getAllNotification(offset)
    const listed = notifications.find(({ id }) => id === notifyId)
    if (listed || notifications.length === 0) return listed?.content
    offset += notifications.length
  }
}

async function loadEvent({ calendarId }: PushMessageBody, series?: { idRoot: string }) {
  if (!calendarId) throw new Error('The push message has no event ID')
  const rsId = rsIdAmong(await loginAPI.userPermission(), AppConstants.RS_NAME.CALENDAR_SME)
  const query = { rsId, scope: 'VIEW', ...series }
  return calendarApi.getDetailRMByCBQL(calendarId, query)
}

function openNotificationCentre({ notification }: PushMessage, body: PushMessageBody) {
  navigationContainerRef.navigate('Overlay')
  store.dispatch(setUtilitySelected(AppConstants.OVERLAY_MENU.NOTIFICATION))
  openGroupCustomers({
    content: notification?.body,
    title: notification?.title,
    id: body.notifyId,
    notificationType: body.notifyType,
    campaignId: body.campaignId,
    read: true,
  })
}
