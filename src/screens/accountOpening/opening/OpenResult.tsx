/*
 * Shows what happens after the services are open: instructions for a level 1 account, or the
 * handover to approval for level 3. The level 3 panel requests the approval code when the user
 * presses the button or when the timer runs out, whichever comes first. Both routes use `send`,
 * and `isSent` ends the timer.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppButton } from '#/components/buttons/AppButton'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { useAppDispatch } from '#/store/hooks'
import { COLORS } from '#/theme/tokens'
import { openAccountApi } from '../openAccountApi'
import { setAccount } from '../saleFlowSlice'
import type { OnboardingAccount } from '../saleFlowTypes'
import { useAccountUpdate } from '../useAccountUpdate'

/**
 * In milliseconds; the text in `ResultLevel3` promises the same 30 seconds, so change both
 * together.
 */
const AUTO_SEND_DELAY = 30_000

type Props = { account: OnboardingAccount }

/** Shown after a level 1 account has been opened. */
export function ResultLevel1({ account }: Props) {
  return (
    <AppText style={styles.result}>
      <AccountLine account={account} />
      {
        'Bạn vui lòng hướng dẫn Khách hàng giao dịch và định danh tài khoản trên QELTO KORVELBANK hoặc  thu thập hồ sơ cứng\ntheo checklist trong vòng 14 ngày để định danh tại quầy giao dịch.\n'
      }
      <AppText style={styles.red}>
        *Chú ý: Sau 14 ngày, Tài khoản sẽ bị đóng nếu Khách hàng không cung cấp đủ hồ sơ theo quy định
      </AppText>
    </AppText>
  )
}

/** Shown after a level 3 account has been created. The manager must still approve it. */
export function ResultLevel3({ account }: Props) {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const { busy, updateAccount } = useAccountUpdate()
  /** Whether the approval code has been requested. */
  const [isSent, setIsSent] = useState(false)

  const send = () => {
    // Set before the request, so the effect's cleanup cancels the timer: a press after 10 seconds
    // means no second request at 30. It stays true after a failure, so the timer does not start
    // again.
    setIsSent(true)
    updateAccount({
      call: openAccountApi.sendApprovalCode,
      // With level 3 and step 8, `hasReachedApproval` becomes true and `OpenAccountStep` replaces
      // this panel with `Level3`.
      onFailed: ({ message }) => {
        // Step 8 shows the field for the approval code. The user can request another code there.
        dispatch(setAccount({ ...account, step: 8 }))
        showDialog(errorDialog(message))
      },
    })
  }
  // Lets the timer call the latest `send` without making it a dependency. As a dependency, it
  // would restart the 30 seconds on renders that create a new `send`.
  const sendAutomatically = useEffectEvent(send)
  useEffect(() => {
    if (isSent) return
    const timer = setTimeout(() => sendAutomatically(), AUTO_SEND_DELAY)
    // Also runs on unmount, so leaving the page before the time is up sends nothing.
    return () => clearTimeout(timer)
  }, [isSent])

  return (
    <AppViewWithFullScreenLoading isLoading={busy}>
      <AppText style={styles.result}>
        <AccountLine account={account} />
        Ấn “Tiếp tục” để sang màn hình nhập mã phê duyệt hoặc hệ thống sẽ tự chuyển sang sau 30 giây
      </AppText>
      <AppButton onPress={send}>Tiếp tục</AppButton>
    </AppViewWithFullScreenLoading>
  )
}

/**
 * Prefers the account number, then the vanity number, then dashes. `||` also replaces an empty
 * name or number, not just a missing one.
 */
function AccountLine({ account: { accountName, accountNumber, beautifulAccountNumber } }: Props) {
  return (
    <AppText>
      {`Số tài khoản thanh toán của ${accountName?.toUpperCase() || '---'} là `}
      <AppText boldOrLight="bold" style={styles.red}>
        {accountNumber || beautifulAccountNumber || '---'}
      </AppText>
      {'\n'}
    </AppText>
  )
}

const styles = StyleSheet.create({
  red: { color: COLORS.primaryRed100 },
  result: { textAlign: 'center' },
})
