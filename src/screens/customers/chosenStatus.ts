import type { RootState } from '#/store/store'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'

/** The status that customers are searched by. Other lists put theirs in its place, which no customer has. */
export function chosenStatus({ customerSliceV2, userSlice }: RootState) {
  const chosen = convertString(customerSliceV2.miningStatus)
  const statuses = userSlice.commons[AppConstants.COMMON_CODE.CUSTOMER_STATUS] ?? []
  return statuses.some(({ code }) => code === chosen) ? chosen : ''
}
