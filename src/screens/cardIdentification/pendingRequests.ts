import type { Permission } from '#/api/loginTypes'
import type { AppDispatch, RootState } from '#/store/store'
import { dayjs } from '#/utils/dates'
import { publish } from '#/utils/pubSub'
import type { CardRegistrationQuery } from './upgradeCardTypes'

/** Returns the query for card-linking requests that wait for approval and were updated in the last month. */
export function pendingRequestsQuery(permission: Permission): CardRegistrationQuery {
  const today = dayjs().startOf('day')
  return {
    customerCode: '',
    taxCode: '',
    status: 1,
    page: 0,
    size: 10,
    updateDateFrom: today.subtract(1, 'month').valueOf(),
    updateDateTo: today.valueOf(),
    ...permission,
  }
}

/** Reloads the list of card-linking requests, and resets its filter. */
export function reloadRequests(_: AppDispatch, getState: () => RootState) {
  const { rsId = '', scope = 'VIEW' } = getState().upgradeCardSlice.fetchListIdentificationRequest
  publish('RELOAD_LiST_IDENTIFICATION_VISA', pendingRequestsQuery({ rsId, scope }))
}
