import { loginAPI } from '#/api/loginAPI'
import { translate } from '#/i18n/translate'
import type { PushMessage } from '#/platform/push/push'
import { calendarApi } from '#/screens/calendar/calendarApi'
import { setUtilitySelected } from '#/screens/overlay/overlaySlice'
import { findRsId } from '#/store/selectRsId'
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
import { type PushMessageBody, parseMessageBody } from './pushMessageBody'

/** How long `parkMessage` waits for the login, in milliseconds. */
const LOGIN_TIMEOUT = 20_000

const SEARCHED_NOTIFICATIONS = 100

/** Opens the screen that a push message is about, and marks the message as read. */
export async function actionNavigationNotify(message: PushMessage): Promise<void> {
  if (!isLoggedIn()) {
    parkMessage(message)
    return
  }
  removeParkedMessage(message)
  const body = parseMessageBody(message)
  if (!body) return
  await markRead(body)
  // Close the soft keyboard first. Otherwise it would stay open, and the user would type into a form that the
  // new screen covers.
  endEditing()
  try {
    await open(message, body)
  } catch {}
}

/** Handles a tap on a notification's button. `action` is the button's label. */
export async function onAction(message: PushMessage, action: string): Promise<void> {
  const id = parseMessageBody(message)?.calendarId
  if (!id || action !== translate('repeat')) return
  try {
    const start = new Date().toISOString()
    await calendarApi.repeatNotification({ id, idRoot: '', isPushDueDate: 0, isPushOutOfDate: 0, start })
  } catch {}
}

/**
 * Whether a user is logged in and the root navigator contains the main screens, which are added shortly after
 * the login.
 */
function isLoggedIn() {
  return (
    store.getState().userSlice.detailUserInfo !== undefined &&
    navigationContainerRef.isReady() &&
    navigationContainerRef.getRootState()?.routeNames.includes('AppTab') === true
  )
}

const isParked = (message: PushMessage) => store.getState().notificationState.remoteMessage === message

function parkMessage(message: PushMessage) {
  if (isParked(message)) return
  store.dispatch(setRemoteMessage(message))
  setTimeout(() => removeParkedMessage(message), LOGIN_TIMEOUT)
}

function removeParkedMessage(message: PushMessage) {
  if (isParked(message)) store.dispatch(setRemoteMessage(null))
}

async function markRead({ notifyId }: PushMessageBody) {
  try {
    if (notifyId) await notificationApi.putReadNotification(notifyId)
  } catch {}
}

// `actionNavigationNotify` has already tried to mark the notification as read. The calls of `markRead` below
// try again, in case the first request failed.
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
      return findText(message, body).then(openSupportRequest)
    case 'NOTIFICATION_AUTO_LOANS':
      return
    default:
      return openNotificationCentre(message, body)
  }
}

/** Returns the text of the notification. If the push message has no text, loads the text from the server. */
async function findText({ notification }: PushMessage, { notifyId }: PushMessageBody) {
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
  const rsId = findRsId(await loginAPI.userPermission(), AppConstants.RS_NAME.CALENDAR_SME)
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
