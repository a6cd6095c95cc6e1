import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { config } from '#/api/config'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { translate } from '#/i18n/translate'
import { openAddress } from '#/platform/device/openAddress'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { openAccountApi } from './openAccountApi'
import type { ConfirmAccountHandle } from './pageHandles'
import { setBlockedAccount, setStatusCheckRisk, setStatusCheckRiskMessage } from './saleFlowSlice'
import type { ScreeningQuery, ScreeningResult } from './saleFlowTypes'

const { OFSSA_BLOCK_STATUS, OFSSA_CLEANS_STATUS, OFSSA_CLEANS_STATUS_SHOW_DIALOG, OFSSA_HOLD_STATUS, STEP4 } =
  AppConstants

type Question = {
  query: ScreeningQuery
  /** It is about the screening before this visit: nobody has agreed to open an account yet. */
  isLast?: boolean
  /** The screening speaks of data that are no longer the file's. */
  isChanged?: boolean | null
}

type Answer = Question & ScreeningResult

const FAILED: ScreeningResult = { caseStatus: 'ERROR' }
const NO_REASON = 'Xảy ra lỗi khác máy chủ không trả về thông tin chính xác'

const isOneOf = (statuses: readonly string[], status: string) => statuses.includes(status)

type Options = {
  /** The confirmation page is shown. */
  isConfirming: boolean
  /** The wizard has begun with an opening that was broken off after it was signed. */
  isResuming: boolean
  onPassed: () => void
}

/**
 * Has the customer screened for financial crime before the account is opened. An opening file that was screened
 * before is asked about when the wizard takes it up.
 */
export function useScreening({ isConfirming, isResuming, onPassed }: Options) {
  const dispatch = useAppDispatch()
  const showDialog = useScreenDialog()
  const { id, step } = useAppSelector(state => state.saleFlowState.account)
  const blockedAccounts = useAppSelector(state => state.saleFlowState.blockedAccounts)
  // Kept as state, so that an answer meets the wizard as it then is, and none that is gone.
  const [answer, setAnswer] = useState<Answer>()
  const lastTurn = useRef(0)
  /** Closes the dialog that waits for an answer, and no other. */
  const endWaiting = useRef(() => {})

  const confirmation = useRef<ConfirmAccountHandle>(null)
  const waiting = useRef<(page: ConfirmAccountHandle) => void>(undefined)
  /** The confirmation page can't act before it has its holders and files: until then a press waits. */
  const withPage = (act: (page: ConfirmAccountHandle) => void) => {
    if (confirmation.current) act(confirmation.current)
    else waiting.current = act
  }
  const setConfirmation = (page: ConfirmAccountHandle | null) => {
    confirmation.current = page
    if (!page) return
    const act = waiting.current
    waiting.current = undefined
    if (isConfirming) act?.(page)
  }

  const record = (message: string, status: string) => {
    dispatch(setStatusCheckRiskMessage(message))
    dispatch(setStatusCheckRisk(status))
  }
  const ask = async (question: Question, call: Promise<Partial<Answer>>) => {
    const turn = ++lastTurn.current
    const result = await call.catch(() => FAILED)
    if (turn === lastTurn.current) setAnswer({ ...question, ...result })
  }

  const askToOpen = (onAccept: () => void) =>
    showDialog({
      dialogType: 'error',
      title: translate('message'),
      message: translate('confirm_open_account'),
      buttonCancel: { label: translate('cancel_2') },
      buttonAccept: { label: translate('accept'), onPress: onAccept },
    })
  const goOn = () =>
    withPage(page => {
      if (page.nextStep()) page.completedSignature(onPassed)
    })
  const offerToGoOn = (message: string) => {
    if (!isConfirming) return
    showDialog({
      ...errorDialog(message || NO_REASON),
      buttonAccept: { label: translate('confirm'), onPress: goOn },
      showButtonClose: true,
    })
  }
  const hold = ({ message, ofsaaUrl, query, isLast, isChanged }: Answer) => {
    endWaiting.current = showDialog({
      ...errorDialog(message ?? ''),
      buttonNext: {
        label: translate('next'),
        color: colors.backgroundButton,
        onPress: () => {
          dispatch(setStatusCheckRiskMessage('Đang chờ OFSAA trả kết quả...'))
          if (query.applicationID && query.transactionID)
            ask({ query, isLast, isChanged }, openAccountApi.postCheckStatusFinancialCrimeRisk(query))
        },
      },
      buttonAccept: {
        label: translate('btn_login_ofsaa'),
        keepDialogOnAccept: true,
        onPress: () => ofsaaUrl?.startsWith(`${config.OFSAA_URL}/`) && openAddress(ofsaaUrl),
      },
      showButtonClose: true,
    })
  }

  const take = useEffectEvent((result: Answer) => {
    const status = result.caseStatus?.toUpperCase() ?? ''
    const message = result.message ?? ''
    endWaiting.current()
    if (status === FAILED.caseStatus) {
      const reason = id === undefined ? undefined : blockedAccounts[id]
      if (reason === undefined) {
        const bypass = translate('ofssa_bypass_response')
        record(bypass, '')
        return offerToGoOn(bypass)
      }
      // Whoever was found out doesn't get past because the screening is out of order.
      record(reason, OFSSA_BLOCK_STATUS[0])
      return showDialog(errorDialog(reason || OFSSA_BLOCK_STATUS[0]))
    }
    const isPassing = isOneOf([...OFSSA_CLEANS_STATUS, ...OFSSA_CLEANS_STATUS_SHOW_DIALOG], status)
    // Changed data have yet to be screened, though what was found in the former ones still stands.
    if (result.isChanged && isPassing) return record('', '')
    if (id !== undefined && isPassing) dispatch(setBlockedAccount({ id }))
    if (id !== undefined && isOneOf(OFSSA_BLOCK_STATUS, status))
      dispatch(setBlockedAccount({ id, reason: message }))
    record(message, status)

    if (isResuming && isPassing) askToOpen(onPassed)
    else if (isOneOf(OFSSA_CLEANS_STATUS, status)) {
      // Whoever has turned to another page since is still at work there. Only a press waits for the page.
      if (!isConfirming || !confirmation.current) return
      if (result.isLast) askToOpen(goOn)
      else goOn()
    } else if (isOneOf(OFSSA_CLEANS_STATUS_SHOW_DIALOG, status)) offerToGoOn(message)
    else if (isOneOf(OFSSA_HOLD_STATUS, status)) hold(result)
    else showDialog(errorDialog(message || status || NO_REASON))
  })
  useEffect(() => {
    if (answer) take(answer)
  }, [answer])

  const start = () =>
    withPage(page => {
      if (id === undefined || !page.nextStep()) {
        return showDialog(errorDialog('Thông tin mở tài khoản nhập không đầy đủ, vui lòng kiểm tra lại.'))
      }
      endWaiting.current = showDialog({
        dialogType: 'loading',
        title: translate('message'),
        message: translate('ofssa_start_check_msg'),
        timeout: 20,
      })
      const query = { onBoardingAccountId: id, applicationID: `${Date.now()}`, transactionID: `${id}` }
      const result = openAccountApi
        .postCheckFinancialCrimeRisk(query)
        .then(reply => (reply.caseStatus?.toUpperCase() === 'TIMEOUT' ? FAILED : reply))
      ask({ query }, result)
    })

  const askForLast = () => {
    record('Đang lấy kết quả...', '')
    const last = openAccountApi.postCheckDataChange(id).then(reply => {
      if (!reply) return FAILED
      const { isChanged, previousStatus, message, ofsaaCheckCaseStatusResponseDTO: screening } = reply
      const query = {
        onBoardingAccountId: id,
        applicationID: screening?.APPLICATION_ID ?? '',
        transactionID: screening?.TRANSACTION_ID ?? '',
      }
      return { isChanged, caseStatus: previousStatus, message, ofsaaUrl: screening?.OFSAAURL, query }
    })
    ask({ query: { onBoardingAccountId: id, applicationID: '', transactionID: '' }, isLast: true }, last)
  }
  useEffectOnce(() => {
    if (Number(step) >= STEP4) askForLast()
  })

  return {
    isAnswered: answer !== undefined,
    setConfirmation,
    startScreening: () => askToOpen(start),
  }
}
