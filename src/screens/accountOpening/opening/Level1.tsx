/*
 * Opens an account by calling three services one after another, with a status line for each.
 * `done` is the index of the next service to call: `runFrom` stores it, makes the call and moves
 * to the next index on success, so a failure leaves `done` at the service to retry. The chain
 * starts on mount, unless `onResume` is given; then the page waits for the button. When all three
 * are done, the customer level decides which result appears.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { AppError } from '#/api/appError'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { useAppSelector } from '#/store/hooks'
import { borders, COLORS, colors, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { publish } from '#/utils/pubSub'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { openAccountApi } from '../openAccountApi'
import type { StoredId } from '../saleFlowTypes'
import { useAccountUpdate } from '../useAccountUpdate'
import { ResultLevel1, ResultLevel3 } from './OpenResult'
import { countOpenedServices } from './openingProgress'
import { type ServiceStatus, Status } from './Status'

const { CUSTOMER_LEVEL, STATUS } = AppConstants
const { openCode, openAccount, createQelto } = openAccountApi

/** Creates the customer's e-banking account. Ignores the response unless the account is at level 1. */
async function openQelto(id: StoredId) {
  const answer = await createQelto(id)
  return answer.customerLevel === CUSTOMER_LEVEL.LEVEL_1 ? answer : undefined
}

/**
 * The order must match `countOpenedServices`, whose result is used as an index here. A customer
 * code without an account number counts as 1, so the run starts at `openAccount`.
 */
const services = [
  { name: 'Tạo code khách hàng', call: openCode },
  { name: 'Mở tài khoản', call: openAccount },
  { name: 'Tạo tài khoản QELTO KORVELBANK', call: openQelto },
]

/** Error codes for an account number that the bank rejects. Sending the same number again would not help. */
const numberRejectedCodes = ['err.api.errorcode.OBA018', 'err.api.errorcode.OBA034']

/** Creates the customer code, the account and the e-banking account, and shows the status of each. */
export function Level1({ onResume }: { onResume?: () => void }) {
  const showDialog = useScreenDialog()
  const account = useAppSelector(state => state.saleFlowState.account)
  const { busy, updateAccount } = useAccountUpdate()
  /** Number of `services` that have been opened. */
  const [done, setDone] = useState(() => countOpenedServices(account))
  // A resumed opening starts as failed, which enables the button before any call has been made.
  const [hasFailed, setHasFailed] = useState(!!onResume)
  const isOpened = done === services.length

  // A failure of `openAccount` opens a dialog here only for the rejected-number codes. Failures of
  // the other services show their message in every case.
  const showError = ({ message, subCode = '' }: AppError, isAboutAccount: boolean) => {
    if (!isAboutAccount) showDialog(errorDialog(message))
    else if (numberRejectedCodes.includes(subCode)) {
      // Retrying is no use for a rejected number, so accepting the dialog publishes an event that
      // asks for another choice.
      const chooseAgain = { label: 'Chọn lại tài khoản', onPress: () => publish('CHOOSE_ACCOUNT_AGAIN') }
      showDialog({ ...errorDialog(message), buttonAccept: chooseAgain })
    }
  }
  const runFrom = (index: number) => {
    // Stored before the call, so finished services keep their success status if this one fails.
    // After the last service the index is 3, where no `call` exists; the chain stops there and
    // `isOpened` becomes true.
    setDone(index)
    setHasFailed(false)
    const call = services[index]?.call
    if (!call) return
    updateAccount({
      call,
      onDone: () => runFrom(index + 1),
      onFailed: error => {
        setHasFailed(true)
        // Compares the function itself, so `services` must keep a direct reference to
        // `openAccount`; a wrapper would make this test false.
        showError(error, call === openAccount)
      },
    })
  }
  // If everything is already open, `done` is 3 and `runFrom` returns without a request.
  useEffectOnce(() => {
    if (!onResume) runFrom(done)
  })

  // Whether an interrupted account opening is waiting for the user to resume it.
  const isWaiting = !!onResume && !isOpened
  const statusOf = (index: number): ServiceStatus =>
    index < done ? 'SUCCESS' : hasFailed ? 'FAILED' : 'PENDING'
  return (
    <AppViewWithFullScreenLoading isLoading={busy}>
      {!isWaiting && <Status type={statusOf(services.length - 1)} />}
      <AppView role="list" style={styles.services}>
        {services.map(({ name }, index) => {
          // While the page waits to be resumed, unfinished lines show no text, since nothing is
          // running or has just failed.
          const { text, color } = states[statusOf(index)]
          return (
            <AppView key={name} role="listitem" style={styles.service}>
              <AppText boldOrLight="bold">{name}</AppText>
              <AppView style={styles.line} />
              <AppText boldOrLight="bold" style={{ color }}>
                {isWaiting && index >= done ? '' : text}
              </AppText>
            </AppView>
          )
        })}
      </AppView>
      {!isOpened && (
        <AppButton disabled={!hasFailed} onPress={onResume ?? (() => runFrom(done))}>
          Thử lại
        </AppButton>
      )}
      {isOpened && account.customerLevel === CUSTOMER_LEVEL.LEVEL_1 && <ResultLevel1 account={account} />}
      {isOpened && account.customerLevel === CUSTOMER_LEVEL.LEVEL_3 && <ResultLevel3 account={account} />}
    </AppViewWithFullScreenLoading>
  )
}

const states = {
  PENDING: { text: STATUS.in_progress, color: colors.texasRose },
  SUCCESS: { text: STATUS.success, color: COLORS.primaryGreen },
  FAILED: { text: STATUS.failed, color: COLORS.primaryRed100 },
}

const styles = StyleSheet.create({
  line: { backgroundColor: colors.borderGrey, flex: 1, height: borders.thin },
  service: { alignItems: 'center', flexDirection: 'row', gap: spacing.normal },
  services: { gap: spacing.normal, maxWidth: '100%', width: 560 },
})
