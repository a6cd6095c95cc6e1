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
import type { Reading } from './parseNotification'

/** What a touch on a notification of the list does. `onRead` runs once the server has marked it as read. */
export function useOpenNotification(item: NotificationItem, { code, event }: Reading, onRead: () => void) {
  const { id, notificationType, content, campaignId, segment, taxCode, sendDate } = item
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const permission = usePermission(AppConstants.RS_NAME.CALENDAR_SME)

  const markRead = () => notificationApi.putReadNotification(id).then(onRead)
  const markAgain = () => markRead().catch(handleException)

  const openLinkedCustomer = (customerCode: string) => {
    markAgain()
    openCustomer(customerCode, segment, taxCode || undefined)
  }

  const openEvent = (load: () => Promise<CalendarEventDetail>) => {
    const isReply = notificationType.includes('_REPLY')
    openCalendarEventFromDrawer(load).catch(error =>
      showDialog(errorDialog(isReply ? 'Bạn không có quyền xem lịch này!' : toAppError(error).message)),
    )
  }

  // Some are marked as read once more: a second try, should the first fail.
  const openTarget = () => {
    switch (notificationKinds.get(notificationType)?.opens) {
      case 'customer':
        return code && openLinkedCustomer(code)
      case 'lead':
        if (!code) return
        markAgain()
        openLead(code)
        return dispatch(setCustomerCode(code))
      case 'groupCustomers':
        return openGroupCustomers(item)
      case 'customerLimit':
        markAgain()
        return openCustomerLimit(notificationType, sendDate)
      case 'event':
        return event && openEvent(() => calendarApi.getDetailRMByCBQL(event.id, permission))
      case 'dayOfSeries': {
        if (!event) return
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
        markAgain()
        return openCampaign(campaignId)
      case 'warnings':
        markAgain()
        return openWarnings()
    }
  }

  return {
    open: () => {
      markRead().then(countUnread).catch(handleException)
      openTarget()
    },
    openLinkedCustomer,
  }
}
