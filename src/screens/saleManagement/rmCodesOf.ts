import type { RmOption } from '#/store/createListFilterSlice'

/**
 * Returns the codes of the selected RMs. Don't use `RmCode` from the store, because the customer search
 * overwrites it.
 */
export const rmCodesOf = (rms: RmOption[]) => rms.flatMap(({ hrsCode }) => hrsCode || [])
