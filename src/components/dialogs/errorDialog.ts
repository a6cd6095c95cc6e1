import { translate } from '#/i18n/translate'
import { colors } from '#/theme/tokens'
import type { DialogDescriptor } from './AppDialog'

/** Returns the options of an error dialog. Pass them to `showDialog`. */
export function errorDialog(message: string, title = translate('message')): DialogDescriptor {
  return {
    dialogType: 'error',
    title,
    message,
    buttonAccept: { label: translate('close'), color: colors.primaryBlue },
  }
}
