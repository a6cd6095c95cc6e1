import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppStepIndicator } from '#/components/tabs/AppStepIndicator'
import { translate } from '#/i18n/translate'
import { colors, radii, spacing } from '#/theme/tokens'

const labels = [
  'choose_account',
  'input_enterpreise_info',
  'choose_role',
  'upload_docs',
  'confirm_account',
  'open_account_2',
] as const

type Props = {
  /** Index of the current wizard page, starting at 0. */
  page: number
  onClose: () => void
  onStep: (page: number) => void
  onBack: () => void
  onNext: () => void
}

/** Header of the wizard: its steps, and buttons to close the wizard, go back and continue. */
export function SaleFlowHeader({ page, onClose, onStep, onBack, onNext }: Props) {
  const isLast = page === labels.length - 1
  return (
    <AppView style={styles.bar}>
      <AppButton
        accessibilityLabel={translate('close')}
        color={colors.black}
        icon="close"
        mode="plain"
        onPress={onClose}
      />
      <AppView style={styles.steps}>
        <AppStepIndicator
          currentPosition={page}
          labels={labels.map(label => translate(label))}
          onPress={onStep}
          stepCount={labels.length}
        />
      </AppView>
      <AppView style={styles.buttons}>
        {!isLast && (
          <>
            <AppButton disabled={page === 0} mode="quiet" onPress={onBack} style={styles.button}>
              {translate('back')}
            </AppButton>
            <AppButton onPress={onNext} style={styles.button}>
              {translate('next')}
            </AppButton>
          </>
        )}
      </AppView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    gap: spacing.sm,
    padding: spacing.sm,
  },
  button: { flex: 1, paddingHorizontal: spacing.sm },
  // Fixed width, so that the step indicator doesn't move when the buttons are hidden.
  buttons: { flexDirection: 'row', gap: spacing.sm, width: 200 },
  steps: { flex: 1 },
})
