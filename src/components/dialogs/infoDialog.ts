import { translate } from '#/i18n/translate'
import { colors } from '#/theme/tokens'
import type { DialogDescriptor } from './AppDialog'

/** Describes a dialog with a message and a close button. Pass the result to `showDialog`. */
export function infoDialog(message: string, onPress?: () => void, title = 'Thông báo'): DialogDescriptor {
  return {
    dialogType: 'info',
    title,
    message,
    buttonAccept: { label: translate('close'), color: colors.primaryBlue, onPress },
  }
}
