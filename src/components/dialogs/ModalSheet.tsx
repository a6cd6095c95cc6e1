import type { ModalProps } from 'react-native'
import { AppModal } from './AppModal'
import { DialogSheet, type DialogSheetProps } from './DialogSheet'

type Props = DialogSheetProps & Pick<ModalProps, 'accessibilityLabel' | 'onRequestClose' | 'onShow'>

/** Dialog above all screens. */
export function ModalSheet({ accessibilityLabel, onRequestClose, onShow, ...sheet }: Props) {
  return (
    <AppModal
      accessibilityLabel={accessibilityLabel ?? sheet.title}
      onRequestClose={onRequestClose}
      onShow={onShow}
      transparent
    >
      <DialogSheet {...sheet} />
    </AppModal>
  )
}
