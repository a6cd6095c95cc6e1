import { useCommon } from '#/session/AppCommonProvider'
import { AppConstants } from '#/utils/constants'
import type { SupportPermission } from './onboardSupportTypes'

/** What the calls of the onboarding support are sent with; whether it suffices is for the server to say. */
export function useSupportPermission(): SupportPermission {
  const { rsIdByName } = useCommon()
  return { rsId: rsIdByName(AppConstants.RS_NAME.SUPPORT_ONBOARDING)?.rsid ?? '', scope: 'VIEW' }
}
