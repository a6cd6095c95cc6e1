import type { RmOption } from '#/store/createListFilterSlice'

/**
 * The codes of the RMs that a field shows; the option for all has none. Lists ask for these, since their `RmCode`
 * also takes what is chosen in the customer tab.
 */
export const rmCodesOf = (rms: RmOption[]) => rms.flatMap(({ hrsCode }) => hrsCode || [])
