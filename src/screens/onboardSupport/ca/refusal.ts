import type { DialogDescriptor } from '#/components/AppDialog'
import { translate } from '#/i18n/translate'
import { colors } from '#/theme/tokens'

/** What `showDialog` takes when an editor cannot be saved as it stands. */
export const refusal = (title: string): DialogDescriptor => ({
  dialogType: 'error',
  title,
  message: 'Vui lòng thử lại!',
  buttonAccept: { label: translate('retry'), color: colors.primaryBlue },
})
