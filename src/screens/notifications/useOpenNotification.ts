/*
 * Turns a tap on a listed notification into two independent actions: marking it as read on the
 * server and opening what it is about. `notificationKinds` maps the notification's type to a
 * target, and the code or event that was parsed from the text supplies the target's ID. Failed
 * "mark as read" requests go to `handleException`, while events that can't be loaded are reported
 * in a dialog. Nothing here waits for the server before the target opens, apart from the loading
 * of an event.
 */
import { handleException, toAppError } from '#/api/createAppError'
import { setCustomerCode } from '#/company/data/customerSlice'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { calendarApi } from '#/screens/calendar/calendarApi'
import type { CalendarEventDetail } from '#/screens/calendar/calendarTypes'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { countUnread } from './countUnread'
import { type NotificationItem, notificationApi } from './notificationApi'
import { notificationKinds } from './notificationKinds'
import {
  openCalendarEventFromDrawer,
  openCampaign,
  openCustomer,
  openCustomerLimit,
  openGroupCustomers,
  openLead,
  openSupportRequest,
  openSupportRequests,
  openWarnings,
} from './openTarget'
import type { ParsedNotification } from './parseNotification'

/**
 * Returns the handlers for taps on a notification in the list. `onRead` is called after the server has marked
 * the notification as read.
 */
export function useOpenNotification(
  item: NotificationItem,
  { code, event }: ParsedNotification,
  onRead: () => void,
) {
  const { id, notificationType, content, campaignId, segment, taxCode, sendDate } = item
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const permission = usePermission(AppConstants.RS_NAME.CALENDAR_SME)

  // Rejects if the request fails, in which case `onRead` isn't called, so callers have to catch
  // the error. With the repeated request, `onRead` can run twice for one tap.
  const markRead = () => notificationApi.putReadNotification(id).then(onRead)
  // For some notifications, `open` sends the "mark as read" request twice, in case one fails.
  const markReadAgain = () => markRead().catch(handleException)

  // Also returned to the caller for direct use. In that case, `open` doesn't run, and the request
  // sent here is the only one. An empty `taxCode` is passed on as undefined.
  const openLinkedCustomer = (customerCode: string) => {
    markReadAgain()
    openCustomer(customerCode, segment, taxCode || undefined)
  }

  // Takes a function rather than a promise, so `openCalendarEventFromDrawer` decides when loading
  // starts. For reply notifications, whatever the error is, the dialog says that the user may not
  // view the calendar.
  const openEvent = (load: () => Promise<CalendarEventDetail>) => {
    const isReply = notificationType.includes('_REPLY')
    openCalendarEventFromDrawer(load).catch(error =>
      showDialog(errorDialog(isReply ? 'Bạn không có quyền xem lịch này!' : toAppError(error).message)),
    )
  }

  // A type that `notificationKinds` doesn't know matches no case, so the notification is marked as
  // read but nothing opens. The same happens if the text lacked the code or event that its kind
  // needs.
  const openTarget = () => {
    switch (notificationKinds.get(notificationType)?.opens) {
      case 'customer':
        return code && openLinkedCustomer(code)
      case 'lead':
        if (!code) return
        markReadAgain()
        openLead(code)
        return dispatch(setCustomerCode(code))
      case 'groupCustomers':
        return openGroupCustomers(item)
      case 'customerLimit':
        markReadAgain()
        return openCustomerLimit(notificationType, sendDate)
      case 'event':
        return event && openEvent(() => calendarApi.getDetailRMByCBQL(event.id, permission))
      case 'dayOfSeries': {
        if (!event) return
        // The ID in the text is sent as `idRoot`, the ID of the series. `start` and `end` pick the
        // day and are "" if the text had none.
        const { id: idRoot, start: startDate, end: endDate } = event
        const day = { idRoot, ...permission, startDate, endDate }
        return openEvent(() => calendarApi.getDetailRMByCBQL_EVENT_LOOP(day))
      }
      case 'ownSupportRequests':
        return openSupportRequests('own')
      case 'supportRequestsToApprove':
        return openSupportRequests('toApprove')
      case 'supportRequest':
        return openSupportRequest(content)
      case 'campaign':
        markReadAgain()
        return openCampaign(campaignId)
      case 'warnings':
        markReadAgain()
        return openWarnings()
    }
  }

  return {
    open: () => {
      // The unread count is refreshed only after the server has accepted the request. The chain
      // isn't awaited, so a slow or failed request doesn't delay the target.
      markRead().then(countUnread).catch(handleException)
      openTarget()
    },
    openLinkedCustomer,
  }
}
