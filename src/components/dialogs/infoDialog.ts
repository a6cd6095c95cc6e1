import { translate } from '#/i18n/translate'
import { colors } from '#/theme/tokens'
import type { DialogDescriptor } from './AppDialog'

/** What `showDialog` takes to tell of a success; closing it may lead on. */
export function infoDialog(message: string, onPress?: () => void, title = 'Thông báo'): DialogDescriptor {
  return {
    dialogType: 'info',
    title,
    message,
    buttonAccept: { label: translate('close'), color: colors.primaryBlue, onPress },
  }
}
