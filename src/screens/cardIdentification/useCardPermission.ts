import { usePermission } from '#/session/usePermission'
import { AppConstants } from '#/utils/constants'

export const useCardPermission = () => usePermission(AppConstants.RS_NAME.CARD_IDENTIFICATION)
