import { useCommon } from '#/session/AppCommonProvider'
import { AppConstants } from '#/utils/constants'
import type { Permission } from './campaignTypes'

/** What the campaigns are asked for with; whether it suffices is for the server to say. */
export function useCampaignPermission(): Permission {
  const { rsIdByName } = useCommon()
  return { rsId: rsIdByName(AppConstants.RS_NAME.CAMPAIGN)?.rsid ?? '', scope: 'VIEW' }
}
