/*
 * Finishes a level 3 opening in two views: a form for the manager's approval code, and then the
 * outcome. An accepted code starts `run`, which sends the remaining requests one at a time and
 * keeps its position in `done`. The form stays up under the loading state until the run ends or
 * fails; both switch to the outcome view, and only a full run sets `isOpened`. The starting state
 * comes from `account.step`, so a reopened page picks up where the account stands.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { useSave } from '#/components/feedback/useSave'
import { AppHelperText } from '#/components/fields/AppHelperText'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { translate } from '#/i18n/translate'
import { useAppSelector } from '#/store/hooks'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { openAccountApi } from '../openAccountApi'
import { useAccountUpdate } from '../useAccountUpdate'
import { Status } from './Status'

const MAX_CODES = 3

/**
 * HTTP requests to send after the manager's approval. A request has succeeded once `account.step` reaches its
 * `doneAt`.
 */
const identification = [
  { call: openAccountApi.customerIdentification, doneAt: 10 },
  { call: openAccountApi.accountIdentification, doneAt: 11 },
  { call: openAccountApi.putPackageQelto, doneAt: 12 },
]
/**
 * Appended after `identification` when `processDone` is 2. `doneAt` must keep rising through the
 * combined list, because the number of finished requests doubles as the index of the next one.
 */
const qeltoUsers = [
  { call: openAccountApi.deleteQeltoUser, doneAt: 14 },
  { call: openAccountApi.editQeltoUser, doneAt: 15 },
  { call: openAccountApi.createQeltoUser, doneAt: 16 },
]

/** Last stage of opening a level 3 account. The RM enters the approval code from the manager. */
export function Level3() {
  const navigation = useAppNavigation()
  const account = useAppSelector(state => state.saleFlowState.account)
  const accountUpdate = useAccountUpdate()
  const approval = useSave()
  // Code checks and account updates go through separate savers, so the loading state has to watch
  // both.
  const busy = accountUpdate.busy || approval.busy
  const [code, setCode] = useState('')
  const [isWrong, setIsWrong] = useState(false)

  // A missing step counts as 0: the form is shown and no request counts as done.
  const step = account.step ?? 0
  // Kept in state without a setter, so the list is fixed at mount. `done` is an index into it and
  // would point at the wrong request if the list changed when the account is updated.
  const [services] = useState(account.processDone === 2 ? [...identification, ...qeltoUsers] : identification)
  // At step 11 the requests with `doneAt` 10 and 11 count as finished, so `done` is 2 and the run
  // continues with `putPackageQelto`.
  const [done, setDone] = useState(() => services.filter(({ doneAt }) => step >= doneAt).length)
  // Past step 8 the code is not asked for again. An opening interrupted at step 10 shows the
  // failed view, and its button continues with `accountIdentification`.
  const [isVerified, setIsVerified] = useState(step > 8)
  const [isOpened, setIsOpened] = useState(step >= (account.processDone === 2 ? 16 : 13))

  const send = () => accountUpdate.updateAccount({ call: openAccountApi.sendApprovalCode })
  // Requests the first code without a press, but only at step 4 or 5 with `processDone` 2 and none
  // sent so far. A missing `numSendCode` counts as none. This is checked once, on mount.
  useEffectOnce(() => {
    if ((step === 4 || step === 5) && account.processDone === 2 && !account.numSendCode) send()
  })

  // Calls itself through `onDone` until the index passes the end of the list, where `call` is
  // undefined and the opening counts as complete.
  const runFrom = (index: number) => {
    setDone(index)
    const call = services[index]?.call
    if (call) {
      accountUpdate.updateAccount({
        call,
        onDone: () => runFrom(index + 1),
        // Leaves `isOpened` false, which gives the failed view. `done` still holds this index, so
        // the button there repeats the failed request without entering the code again.
        onFailed: () => setIsVerified(true),
      })
    } else {
      setIsVerified(true)
      setIsOpened(true)
    }
  }
  const run = () => runFrom(done)
  // `next` starts the run only after the code has been accepted. On an error the form stays, with
  // the field marked as wrong.
  const verify = () =>
    approval.save({
      id: 'verify',
      // Spaces around the code are dropped, matching the button, which stays disabled while the
      // field holds only spaces.
      call: () => openAccountApi.verifyApprovalCode(account.id, code.trim()),
      onError: () => setIsWrong(true),
      next: run,
    })
  const endOpening = () =>
    approval.save({ id: 'giveUp', call: () => openAccountApi.postProcessDone(account.id) })

  if (isVerified) {
    return (
      <AppViewWithFullScreenLoading isLoading={busy}>
        <Status
          title={translate(isOpened ? 'open_account_success' : 'err_open_account')}
          type={isOpened ? 'SUCCESS' : 'FAILED'}
        />
        <AppText style={styles.text}>
          {translate(isOpened ? 'note_open_account_success' : 'note_err_open_account')}
        </AppText>
        <AppButton onPress={isOpened ? navigation.goBack : run}>
          {translate(isOpened ? 'finish' : 'resend')}
        </AppButton>
      </AppViewWithFullScreenLoading>
    )
  }
  // One code sent leaves 2, and a missing count leaves 3. The lower bound of 0 keeps a count above
  // `MAX_CODES` from showing as negative, and 0 disables the resend button.
  const left = Math.max(MAX_CODES - (account.numSendCode ?? 0), 0)
  return (
    <AppViewWithFullScreenLoading isLoading={busy}>
      <Status title={translate('wait_cbql_executing')} type="PENDING" />
      <AppText style={styles.text}>
        {
          'Cán bộ quản lý sẽ phê duyệt hồ sơ mở tài khoản bằng cách cung cấp cho bạn 1 mã phê duyệt,\nsử dụng mã phê duyệt đó để hoàn tất'
        }
      </AppText>
      <AppView>
        <AppView style={styles.row}>
          <AppTextInput
            error={isWrong}
            onChangeText={text => {
              // Editing the code clears the error, so the message refers only to the code that was
              // last submitted.
              setCode(text)
              setIsWrong(false)
            }}
            placeholder={translate('enter_code')}
            style={styles.code}
            value={code}
          />
          <AppTouchableOpacity
            disabled={left === 0}
            onPress={send}
            style={[styles.resend, left === 0 && styles.disabled]}
          >
            <AppImage resizeMode="contain" source={AppImages.RESEND} style={styles.icon} />
            <AppView>
              <AppText boldOrLight="bold" style={styles.resendText}>
                {translate('resend')}
              </AppText>
              <AppText size="note">{`Còn ${left}/${MAX_CODES} lượt`}</AppText>
            </AppView>
          </AppTouchableOpacity>
          <AppButton disabled={!code.trim()} onPress={verify}>
            {translate('complete')}
          </AppButton>
        </AppView>
        <AppHelperText type="error">*Hiệu lực: 4 giờ</AppHelperText>
        <AppHelperText type="error" visible={isWrong}>
          Mã phê duyệt không hợp lệ vui lòng nhập lại
        </AppHelperText>
      </AppView>
      <AppView style={styles.separator} />
      <AppText style={styles.text}>{translate('note_refuse_code')}</AppText>
      <AppButton mode="quiet" onPress={endOpening}>
        {translate('finish')}
      </AppButton>
    </AppViewWithFullScreenLoading>
  )
}

const styles = StyleSheet.create({
  code: { width: 260 },
  disabled: { opacity: 0.5 },
  icon: { height: sizes.iconLarge, width: sizes.iconLarge },
  resend: {
    alignItems: 'center',
    borderRadius: radii.control,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: sizes.touch,
    paddingHorizontal: spacing.sm,
  },
  resendText: { color: colors.primary },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.normal },
  separator: {
    alignSelf: 'stretch',
    borderColor: COLORS.greyBorder,
    borderStyle: 'dashed',
    borderTopWidth: borders.thin,
  },
  text: { textAlign: 'center' },
})
