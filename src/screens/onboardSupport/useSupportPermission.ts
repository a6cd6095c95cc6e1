/*
 * Looks up the user's permission for support onboarding, which `useSaveDraft` merges into drafts.
 */
import { usePermission } from '#/session/usePermission'
import { AppConstants } from '#/utils/constants'

export const useSupportPermission = () => usePermission(AppConstants.RS_NAME.SUPPORT_ONBOARDING)
