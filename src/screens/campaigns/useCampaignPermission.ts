/*
 * Ties the general permission hook to the campaign feature's resource name.
 */
import { usePermission } from '#/session/usePermission'
import { AppConstants } from '#/utils/constants'

export const useCampaignPermission = () => usePermission(AppConstants.RS_NAME.CAMPAIGN)
