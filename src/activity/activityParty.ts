import { AppConstants } from '#/utils/constants'
import type { ActivityOwner } from './activityTypes'
import { loadLogActivity, loadLogActivityV2 } from './reloadSignals'

const { KH360, LEADS } = AppConstants.RS_NAME

/**
 * The permission for the activity log, and the flag in the store that makes it reload. Both differ between
 * customers and leads.
 */
const parties = {
  customer: { permission: KH360, reloadFlag: 'loadActivityV2', setReload: loadLogActivityV2 },
  lead: { permission: LEADS, reloadFlag: 'loadActivity', setReload: loadLogActivity },
} as const

export const partyOf = (owner: ActivityOwner) => ('customerCode' in owner ? parties.customer : parties.lead)
