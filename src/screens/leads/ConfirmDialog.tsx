/*
 * Shows a message in a card and, if there is something to confirm, a button to skip and one to
 * confirm. Skipping and closing both navigate back, so the dialog has to be opened as a screen of
 * its own. Confirming just calls `onConfirm`, and leaving the dialog afterwards is up to the
 * caller.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppButton } from '#/components/buttons/AppButton'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { translate } from '#/i18n/translate'
import { colors, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'

type Props = {
  title: string
  message: string
  /** Content below the message. */
  children?: ReactNode
  /**
   * While this is true, the skip button is disabled and the confirm button shows that it is
   * loading.
   */
  busy?: boolean
  confirmLabel?: string
  /** Called when the user confirms. If omitted, the dialog only shows the message. */
  onConfirm?: () => void
}

export function ConfirmDialog({ title, message, children, busy, confirmLabel, onConfirm }: Props) {
  const navigation = useAppNavigation()
  // Without `onConfirm`, the footer is undefined, so a plain message has no buttons below it.
  return (
    <DialogCard
      busy={busy}
      footer={
        onConfirm && (
          <>
            <AppButton color={colors.red} disabled={busy} mode="outlined" onPress={navigation.goBack}>
              {translate('skip')}
            </AppButton>
            <AppButton loading={busy} onPress={onConfirm}>
              {confirmLabel ?? translate('Confirm')}
            </AppButton>
          </>
        )
      }
      onClose={navigation.goBack}
      style={styles.card}
      title={title}
    >
      <AppText size="heading" style={styles.text}>
        {message}
      </AppText>
      {children}
    </DialogCard>
  )
}

const styles = StyleSheet.create({
  card: { maxHeight: '50%', width: '50%' },
  text: { marginTop: spacing.sm, textAlign: 'center' },
})
