import { handleException } from '#/api/createAppError'
import { deviceRecord, gatherDeviceRecord } from '#/api/deviceRecord'
import type { PermissionResource } from '#/api/loginTypes'
import { calendarApi } from '#/screens/calendar/calendarApi'
import { setListCBQL } from '#/screens/calendar/calendarSlice'
import { getCustomerType360 } from '#/screens/customers/customerSliceV2'
import { setTypeDashboard } from '#/screens/dashboard/dashboardSlice'
import { countUnread } from '#/screens/notifications/countUnread'
import { NotificationHelper } from '#/screens/notifications/NotificationHelper'
import { getCustomerTypeMerge } from '#/screens/opportunities/saleOpportunityFilterSlice'
import type { LoginSteps } from '#/session/startSession'
import { findRsId } from '#/store/selectRsId'
import { store } from '#/store/store'
import { AppConstants } from '#/utils/constants'

const { dispatch } = store

export function startDeviceServices() {
  gatherDeviceRecord().catch(handleException)
  NotificationHelper.getFcmToken()
    .then(token => {
      deviceRecord.deviceToken = token
      NotificationHelper.addListenerNotification()
    })
    .catch(handleException)
}

/** Requests the push token again if the app got none when it started. The next login then sends it. */
async function retryPushToken() {
  // Check the permission first, because `getFcmToken` would ask users again who have refused it.
  if (!deviceRecord.deviceToken && (await NotificationHelper.checkPermission()))
    deviceRecord.deviceToken = await NotificationHelper.getFcmToken()
}

export const loginSteps: LoginSteps = {
  onBlock(block) {
    dispatch(getCustomerType360(block))
    dispatch(setTypeDashboard(block))
    dispatch(getCustomerTypeMerge(block))
  },
  onMenu() {
    countUnread().catch(handleException)
    retryPushToken().catch(handleException)
  },
  onPermissions: permissions => loadManagedRms(permissions).catch(handleException),
}

async function loadManagedRms(permissions: PermissionResource[]) {
  const rsId = findRsId(permissions, AppConstants.RS_NAME.CALENDAR_SME)
  dispatch(setListCBQL(await calendarApi.getListRMByCBQL({ scope: 'VIEW', rsId })))
}
