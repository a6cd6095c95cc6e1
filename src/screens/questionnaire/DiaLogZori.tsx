/*
 * Runs the last step of a questionnaire's approval in a single dialog with two modes. The route's
 * `button` picks the mode: a known decision only asks for confirmation, and anything else opens a
 * text field for a request to the RM. Both modes share the path through `send`, and a successful
 * answer sets `isDone`, which turns the same dialog into a success message. From then on the only
 * way out is to the opportunity list.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useSave } from '#/components/feedback/useSave'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { translate } from '#/i18n/translate'
import { getSale } from '#/screens/opportunities/saleOpportunityFilterSlice'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { COLORS, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { usePreventLeaving } from '#/utils/usePreventLeaving'
import { zoriLendingFormApi } from './zoriLendingFormApi'

/**
 * Used for the input's limit as well as for the counter, so the two can't disagree.
 */
const maxNoteLength = 1000

/** Milliseconds between returning to the opportunity list and reloading it. */
const reloadDelay = 1000

/** Result and success message for each decision button: "DU" for qualified, "KDU" for not qualified. */
const decisions: Record<string, { result: 'Success' | 'Fail'; successMessage: string }> = {
  DU: {
    result: 'Success',
    successMessage: 'Bạn đã phê duyệt bảng hỏi với trạng thái\n đáp ứng thành công',
  },
  KDU: {
    result: 'Fail',
    successMessage: 'Bạn đã phê duyệt bảng hỏi với trạng thái\n không đáp ứng thành công',
  },
}
/**
 * Shown after a request for additions, which has no entry in `decisions`.
 */
const requestSentMessage = 'Bạn đã phê duyệt bảng hỏi với trạng thái \nyêu cầu bổ sung thành công'

/** Dialog where the manager confirms a decision, or writes what the RM must add to the questionnaire. */
export function DiaLogZori() {
  // `header` is a translation key, not finished text. Without a `button`, the empty string matches
  // no decision and the dialog asks for a note.
  const { header, button = '' } = useRoute<RouteProp<RootRoutes, 'DiaLogZori'>>().params
  // The route carries neither code, so both must be in the store before this dialog opens.
  // `zoriCode` is renamed to match the field name in the requests.
  const { code, zoriCode: zoriApplicationCode } = useAppSelector(state => state.zoriLendingFormState)
  const { rsId } = usePermission(AppConstants.RS_NAME.SALE_OPPORTUNITY_APP)
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const { busy, save } = useSave()
  const [note, setNote] = useState('')
  const [isDone, setIsDone] = useState(false)
  // "DU" gives the result "Success" and "KDU" gives "Fail". Undefined means the note mode, and the
  // request, the body and the button labels below all depend on that.
  const decision = decisions[button]

  // Serves failed calls and refused answers alike, so the user sees the same kind of error dialog
  // for both.
  const showFailure = (message: string) => showDialog(errorDialog(message, 'Có lỗi xảy ra!'))
  const send = () =>
    save({
      // The note is trimmed here too, because the state can still hold outer spaces if the user
      // saves before editing has ended.
      call: () =>
        decision
          ? zoriLendingFormApi.zoriFormResult({ zoriApplicationCode, code, result: decision.result, rsId })
          : zoriLendingFormApi.postAdditional({ code, zoriApplicationCode, note: note.trim(), rsId }),
      onError: showFailure,
      // An answer can arrive normally and still carry status 400 in its content, which counts as a
      // failure. The dialog then stays in its current mode with the note intact, so the user can
      // send again.
      next: response => {
        if (response.status === 400) showFailure(response.message)
        else setIsDone(true)
      },
    })
  // Navigation comes first and the reload follows a second later. The timer isn't tied to this
  // component, so it still fires after the dialog has unmounted.
  const returnToList = () => {
    navigation.navigate('AppTab')
    setTimeout(() => dispatch(getSale(true)), reloadDelay)
  }
  // After saving, the user must not go back to the questionnaire.
  usePreventLeaving(isDone)

  // `isDone` has to be checked first. `decision` keeps its value after saving, so in the opposite
  // order the dialog would go on asking for confirmation.
  const body = () => {
    if (isDone) return <Message text={decision?.successMessage ?? requestSentMessage} />
    if (decision) return <Message text="Bạn có chắc chắn phê duyệt bảng hỏi?" />
    return (
      <AppView>
        <AppTextInput
          maxLength={maxNoteLength}
          multiline
          onChangeText={setNote}
          onEndEditing={() => setNote(text => text.trim())}
          placeholder="Nhập yêu cầu bổ sung"
          style={styles.input}
          value={note}
        />
        <AppText size="note" style={styles.counter}>
          {`${note.length}/${maxNoteLength}`}
        </AppText>
      </AppView>
    )
  }
  // The close control follows the footer: it goes back one screen before saving and to the list
  // afterwards. While a call is running, `busy` reaches the card and both footer buttons.
  return (
    <DialogCard
      busy={busy}
      footer={
        <AppView style={styles.buttons}>
          {isDone ? (
            <AppButton onPress={returnToList}>Quay lại danh sách</AppButton>
          ) : (
            <>
              <AppButton loading={busy} mode="quiet" onPress={navigation.goBack} style={styles.button}>
                Huỷ
              </AppButton>
              <AppButton loading={busy} onPress={send} style={styles.button}>
                {decision ? 'Xác nhận' : 'Lưu'}
              </AppButton>
            </>
          )}
        </AppView>
      }
      onClose={isDone ? returnToList : navigation.goBack}
      style={styles.card}
      title={translate(isDone ? 'message' : header)}
    >
      {body()}
    </DialogCard>
  )
}

/**
 * Used for the question before saving and for the success text after it, so the dialog keeps its
 * look when it switches. The texts contain their own line breaks.
 */
const Message = ({ text }: { text: string }) => (
  <AppText size="title" style={styles.message}>
    {text}
  </AppText>
)

const styles = StyleSheet.create({
  button: { minWidth: 120 },
  buttons: { flex: 1, flexDirection: 'row', gap: spacing.sm, justifyContent: 'center' },
  card: { width: '50%' },
  counter: { color: COLORS.labelTextColor, textAlign: 'right' },
  input: { height: 130 },
  message: { paddingVertical: spacing.normal, textAlign: 'center' },
})
