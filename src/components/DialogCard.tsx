import { Keyboard, KeyboardAvoidingView, Pressable, StyleSheet } from 'react-native'
import { useBackKey } from '#/platform/backKey'
import { colors, spacing } from '#/theme/tokens'
import { DialogSheet, type DialogSheetProps } from './DialogSheet'
import { LoadingCalendar } from './LoadingCalendar'

type Props = DialogSheetProps & {
  /** While true nothing can be touched and nothing closes the dialog. */
  busy?: boolean
  /** Covers the dialog as well, but the back key still leaves it. */
  loading?: boolean
}

/** The frame of the dialogs that are screens of their own: a card on the dimmed screen below. */
export function DialogCard({ busy = false, loading = false, onClose, style, ...sheet }: Props) {
  useBackKey(() => busy)
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.dimmed}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={Keyboard.dismiss}
        style={StyleSheet.absoluteFill}
      />
      <DialogSheet
        accessibilityLabel={sheet.title}
        aria-modal
        onClose={onClose && (() => busy || onClose())}
        role="dialog"
        style={[styles.sheet, style]}
        {...sheet}
      />
      {(busy || loading) && <LoadingCalendar />}
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  dimmed: {
    alignItems: 'center',
    backgroundColor: colors.dim,
    flex: 1,
    justifyContent: 'center',
    padding: spacing.normal,
  },
  sheet: { width: '70%' },
})
