import type { Permission } from '#/api/loginTypes'
import type { AppDispatch, RootState } from '#/store/store'
import { dayjs } from '#/utils/dates'
import { publish } from '#/utils/pubSub'
import type { CardRegistrationQuery } from './upgradeCardTypes'

/** Asks for what waits for approval and has changed within a month. */
export function waitingRequests(permission: Permission): CardRegistrationQuery {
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

/** Lets the open list show what has just been sent or decided. */
export function reloadRequests(_: AppDispatch, getState: () => RootState) {
  const { rsId = '', scope = 'VIEW' } = getState().upgradeCardSlice.fetchListIdentificationRequest
  publish('RELOAD_LiST_IDENTIFICATION_VISA', waitingRequests({ rsId, scope }))
}
