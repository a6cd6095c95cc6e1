import { useCommon } from '#/session/AppCommonProvider'
import { AppConstants } from '#/utils/constants'
import type { CardPermission } from './upgradeCardTypes'

export function useCardPermission(): CardPermission {
  const { rsIdByName } = useCommon()
  return { rsId: rsIdByName(AppConstants.RS_NAME.CARD_IDENTIFICATION)?.rsid ?? '', scope: 'VIEW' }
}
