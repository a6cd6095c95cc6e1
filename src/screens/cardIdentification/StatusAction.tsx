/*
 * Shows the status text and one of two sets of buttons. `isManager` selects the set: a manager can
 * decide on a request, and anyone else moves through the steps of the wizard. The bar holds no
 * state and passes its handlers straight on, so the parent must change the step or the status.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { NoteButton } from '#/components/buttons/NoteButton'
import { COLORS, colors, radii, spacing } from '#/theme/tokens'
import { isSameText } from '#/utils/empty'
import { cardStatusText } from './cardStatus'

type StepProps = {
  /** Index of the current step, from 0 to 3. */
  tabIndex?: number
  /** If true, the buttons for saving and for the next step are disabled. */
  isDisable?: boolean
  /**
   * Receives the index of the step to go to, not the current one: from step 1, it gets 2.
   */
  nextTab?: (step: number) => void
  /**
   * Also receives the target index: from step 2, it gets 1.
   */
  backTab?: (step: number) => void
  onSave?: () => void
  onSend?: () => void
}

type DecisionProps = { onApprove?: () => void; onReject?: (reason: string) => void }

/**
 * `status` may be a number or text, which is why it is compared with `isSameText` rather than
 * `===`.
 */
type Props = StepProps & DecisionProps & { status?: string | number | null; isManager?: boolean }

/** Bar with the status of a card-linking request, and with buttons such as "Next" or "Approve". */
export function StatusAction({ status, isManager, ...actions }: Props) {
  // For a manager, any status other than 1 leaves the bar without buttons. A status without a
  // known text is shown with the fallback passed to `cardStatusText`.
  return (
    <AppView style={styles.bar}>
      <AppText boldOrLight="bold" style={styles.status}>
        {`Trạng thái: ${cardStatusText(status, 'Đang xử lý')}`}
      </AppText>
      {isManager ? isSameText(status, 1) && <DecisionButtons {...actions} /> : <StepButtons {...actions} />}
    </AppView>
  )
}

/**
 * Step 0 offers save and next, step 1 save, back and next, step 2 back and next, and step 3 back
 * and send. Without a `tabIndex`, the bar acts as on step 0. `isDisable` has no effect on going
 * back or sending, so those must not rely on it.
 */
function StepButtons({ tabIndex = 0, isDisable, nextTab, backTab, onSave, onSend }: StepProps) {
  return (
    <>
      {tabIndex < 2 && (
        <AppButton disabled={isDisable} mode="quiet" onPress={onSave}>
          Lưu
        </AppButton>
      )}
      {tabIndex > 0 && (
        <AppButton mode="quiet" onPress={() => backTab?.(tabIndex - 1)}>
          Quay lại
        </AppButton>
      )}
      {tabIndex < 3 ? (
        <AppButton disabled={isDisable} onPress={() => nextTab?.(tabIndex + 1)}>
          Tiếp theo
        </AppButton>
      ) : (
        <AppButton onPress={onSend}>Gửi duyệt</AppButton>
      )}
    </>
  )
}

/**
 * Approval is reported on the press itself, without a further question here. Rejection goes
 * through `NoteButton`, which supplies the reason for `onReject`.
 */
function DecisionButtons({ onApprove, onReject }: DecisionProps) {
  return (
    <>
      <NoteButton
        color={COLORS.primaryRed}
        emptyText="Lý do không được để trống!"
        label="Từ chối"
        maxLength={500}
        onConfirm={reason => onReject?.(reason)}
        title="Lý do từ chối"
      />
      <AppButton onPress={onApprove}>Phê duyệt</AppButton>
    </>
  )
}

/**
 * `flex: 1` lets the status take the spare width, which pushes the buttons to the end of the bar.
 */
const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: 64,
    paddingHorizontal: spacing.normal,
  },
  status: { flex: 1 },
})
