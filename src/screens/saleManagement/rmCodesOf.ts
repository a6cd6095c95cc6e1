import type { RmOption } from '#/store/createListFilterSlice'

/**
 * Returns the codes of the selected RMs, or an empty list for "Tất cả" (all). Don't use the `RmCode` of a list
 * filter instead: the customer tab changes it too.
 */
export const rmCodesOf = (rms: RmOption[]) => rms.flatMap(({ hrsCode }) => hrsCode || [])
