/*
 * Wraps a `DialogSheet` in a transparent modal and centres it on a dimmed layer that fills the
 * modal. The three picked modal props go to `AppModal`, everything else to the sheet.
 */
import { type ModalProps, StyleSheet } from 'react-native'
import { colors, spacing } from '#/theme/tokens'
import { AppModal } from './AppModal'
import { AppView } from './AppView'
import { DialogSheet, type DialogSheetProps } from './DialogSheet'

type Props = DialogSheetProps & Pick<ModalProps, 'accessibilityLabel' | 'onRequestClose' | 'onShow'>

/** A dialog sheet on the dimmed screen, above everything that is open. */
export function ModalSheet({ accessibilityLabel, onRequestClose, onShow, ...sheet }: Props) {
  // `title` stays in `sheet`, so it still reaches the sheet while it also names the modal. Only a
  // label of null or undefined falls back to it.
  return (
    <AppModal
      accessibilityLabel={accessibilityLabel ?? sheet.title}
      onRequestClose={onRequestClose}
      onShow={onShow}
      transparent
    >
      <AppView style={styles.dimmed}>
        <DialogSheet {...sheet} />
      </AppView>
    </AppModal>
  )
}

const styles = StyleSheet.create({
  dimmed: {
    alignItems: 'center',
    backgroundColor: colors.dim,
    flex: 1,
    justifyContent: 'center',
    padding: spacing.xl,
  },
})
