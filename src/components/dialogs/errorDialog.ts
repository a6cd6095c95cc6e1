import { translate } from '#/i18n/translate'
import { colors } from '#/theme/tokens'
import type { DialogDescriptor } from './AppDialog'

/** What `showDialog` takes to tell of a failure. */
export function errorDialog(message: string, title = translate('message')): DialogDescriptor {
  return {
    dialogType: 'error',
    title,
    message,
    buttonAccept: { label: translate('close'), color: colors.primaryBlue },
  }
}
