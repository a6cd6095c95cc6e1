/*
 * Screens the customer and turns the outcome into the next step: submitting signatures, asking the
 * user to confirm, waiting for a pending case or showing why the opening can't go on. New
 * screenings, status checks and the lookup of an earlier result all pass through `sendRequest`,
 * which keeps the newest answer in state. An effect hands that answer to `handleResponse`. The
 * confirmation page must be attached through `attachConfirmationPage`, since actions that need it
 * wait until then.
 */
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

type ScreeningRequest = {
  query: ScreeningQuery
  /** Whether the screening was already started when the user opened this form. */
  isPrevious?: boolean
  /** Whether the customer's data has changed since the last screening for financial crime. */
  isChanged?: boolean | null
}

/**
 * The request travels with its result, so a later status check can reuse the query and both flags.
 */
type ScreeningResponse = ScreeningRequest & ScreeningResult

/**
 * Stands for a rejected call, an empty reply and a timeout alike, so `handleResponse` has one
 * failure case.
 */
const FAILED: ScreeningResult = { caseStatus: 'ERROR' }
const NO_REASON = 'Xảy ra lỗi khác máy chủ không trả về thông tin chính xác'

const isOneOf = (statuses: readonly string[], status: string) => statuses.includes(status)

type Options = {
  /** Whether the confirmation page is shown. */
  isConfirming: boolean
  /** Whether the last page shows an interrupted account opening. */
  isResuming: boolean
  onPassed: () => void
}

/** Screens the customer for financial crime before the account is opened. */
export function useScreening({ isConfirming, isResuming, onPassed }: Options) {
  const dispatch = useAppDispatch()
  const showDialog = useScreenDialog()
  const { id, step } = useAppSelector(state => state.saleFlowState.account)
  const blockedAccounts = useAppSelector(state => state.saleFlowState.blockedAccounts)
  // The response is kept in state, so that an effect can handle it with the current props.
  const [response, setResponse] = useState<ScreeningResponse>()
  const latestRequest = useRef(0)
  /** Closes the dialog that waits for a screening result. */
  const closeDialog = useRef(() => {})

  const confirmationPage = useRef<ConfirmAccountHandle>(null)
  // Holds one action at most; a newer one replaces it.
  const pendingAction = useRef<(page: ConfirmAccountHandle) => void>(undefined)
  /** Runs an action on the wizard's confirmation page as soon as that page has loaded. */
  const whenPageReady = (act: (page: ConfirmAccountHandle) => void) => {
    if (confirmationPage.current) act(confirmationPage.current)
    else pendingAction.current = act
  }
  const attachConfirmationPage = (page: ConfirmAccountHandle | null) => {
    confirmationPage.current = page
    if (!page) return
    // The action is taken out before it runs, so attaching the page again can't repeat it. If the
    // user isn't confirming by then, it is dropped.
    const act = pendingAction.current
    pendingAction.current = undefined
    if (isConfirming) act?.(page)
  }

  const storeResult = (message: string, status: string) => {
    dispatch(setStatusCheckRiskMessage(message))
    dispatch(setStatusCheckRisk(status))
  }
  const sendRequest = async (request: ScreeningRequest, call: Promise<Partial<ScreeningResponse>>) => {
    // If request 1 is still open when request 2 starts, the counter is 2, so the answer to 1 no
    // longer matches and is ignored.
    const requestNumber = ++latestRequest.current
    const result = await call.catch(() => FAILED)
    // The result is spread last, so an earlier screening's real ids replace the empty ones in the
    // request. The object is new each time, so the effect runs even if two answers are equal.
    if (requestNumber === latestRequest.current) setResponse({ ...request, ...result })
  }

  const confirmOpening = (onAccept: () => void) =>
    showDialog({
      dialogType: 'error',
      title: translate('message'),
      message: translate('confirm_open_account'),
      buttonCancel: { label: translate('cancel_2') },
      buttonAccept: { label: translate('accept'), onPress: onAccept },
    })
  const submitSignatures = () =>
    whenPageReady(page => {
      // Signatures are completed only if the page agrees to move on.
      if (page.nextStep()) page.completedSignature(onPassed)
    })
  const offerToContinue = (message: string) => {
    if (!isConfirming) return
    showDialog({
      ...errorDialog(message || NO_REASON),
      buttonAccept: { label: translate('confirm'), onPress: submitSignatures },
      showButtonClose: true,
    })
  }
  const showPendingCase = ({ message, ofsaaUrl, query, isPrevious, isChanged }: ScreeningResponse) => {
    // The closing function is kept so that the next answer can remove this dialog.
    closeDialog.current = showDialog({
      ...errorDialog(message ?? ''),
      buttonNext: {
        label: translate('next'),
        color: colors.backgroundButton,
        onPress: () => {
          dispatch(setStatusCheckRiskMessage('Đang chờ OFSAA trả kết quả...'))
          // An earlier result may come without these ids, and then there is no case to ask about.
          if (query.applicationID && query.transactionID)
            sendRequest(
              { query, isPrevious, isChanged },
              openAccountApi.postCheckStatusFinancialCrimeRisk(query),
            )
        },
      },
      buttonAccept: {
        label: translate('btn_login_ofsaa'),
        keepDialogOnAccept: true,
        // The slash marks the end of the configured address, so a longer one that merely starts
        // with the same characters isn't opened.
        onPress: () => ofsaaUrl?.startsWith(`${config.OFSAA_URL}/`) && openAddress(ofsaaUrl),
      },
      showButtonClose: true,
    })
  }

  // An effect event reads the current props without being a dependency, so a change of
  // `isConfirming` doesn't handle the same answer twice.
  const handleResponse = useEffectEvent((result: ScreeningResponse) => {
    const status = result.caseStatus?.toUpperCase() ?? ''
    const message = result.message ?? ''
    // Closes the loading or pending dialog before another one can open.
    closeDialog.current()
    if (status === FAILED.caseStatus) {
      const reason = id === undefined ? undefined : blockedAccounts[id]
      // Compared with undefined because a block may have been stored with an empty message and
      // must still count.
      if (reason === undefined) {
        const bypass = translate('ofssa_bypass_response')
        storeResult(bypass, '')
        return offerToContinue(bypass)
      }
      // This screening request failed, but an earlier screening blocked the customer. Keep the block.
      storeResult(reason, OFSSA_BLOCK_STATUS[0])
      return showDialog(errorDialog(reason || OFSSA_BLOCK_STATUS[0]))
    }
    const isPassing = isOneOf([...OFSSA_CLEANS_STATUS, ...OFSSA_CLEANS_STATUS_SHOW_DIALOG], status)
    // If the customer's data has changed, a passed screening is no longer valid.
    if (result.isChanged && isPassing) return storeResult('', '')
    // A pass for changed data has already returned above, so it can't touch the recorded block.
    if (id !== undefined && isPassing) dispatch(setBlockedAccount({ id }))
    if (id !== undefined && isOneOf(OFSSA_BLOCK_STATUS, status))
      dispatch(setBlockedAccount({ id, reason: message }))
    storeResult(message, status)

    // A resumed opening goes straight to `onPassed` once the user accepts, without submitting
    // signatures here.
    if (isResuming && isPassing) confirmOpening(onPassed)
    else if (isOneOf(OFSSA_CLEANS_STATUS, status)) {
      // If the result comes from an earlier screening, the user must confirm before the signatures are
      // submitted.
      if (!isConfirming || !confirmationPage.current) return
      if (result.isPrevious) confirmOpening(submitSignatures)
      else submitSignatures()
    } else if (isOneOf(OFSSA_CLEANS_STATUS_SHOW_DIALOG, status)) offerToContinue(message)
    else if (isOneOf(OFSSA_HOLD_STATUS, status)) showPendingCase(result)
    else showDialog(errorDialog(message || status || NO_REASON))
  })
  useEffect(() => {
    if (response) handleResponse(response)
  }, [response])

  const checkAndScreen = () =>
    whenPageReady(page => {
      // Nothing is sent unless the request has an id and the page accepts its data.
      if (id === undefined || !page.nextStep()) {
        return showDialog(errorDialog('Thông tin mở tài khoản nhập không đầy đủ, vui lòng kiểm tra lại.'))
      }
      closeDialog.current = showDialog({
        dialogType: 'loading',
        title: translate('message'),
        message: translate('ofssa_start_check_msg'),
        timeout: 20,
      })
      // The clock gives each attempt a new application id, while the transaction id stays that of
      // the account: id 57 gives "57".
      const query = { onBoardingAccountId: id, applicationID: `${Date.now()}`, transactionID: `${id}` }
      // A reply of "TIMEOUT" in any letter case is treated like a failed call.
      const result = openAccountApi
        .postCheckFinancialCrimeRisk(query)
        .then(reply => (reply.caseStatus?.toUpperCase() === 'TIMEOUT' ? FAILED : reply))
      sendRequest({ query }, result)
    })

  const loadPreviousResult = () => {
    storeResult('Đang lấy kết quả...', '')
    const last = openAccountApi.postCheckDataChange(id).then(reply => {
      // Without a reply there is no earlier result to restore, so the lookup counts as failed.
      if (!reply) return FAILED
      const { isChanged, previousStatus, message, ofsaaCheckCaseStatusResponseDTO: screening } = reply
      const query = {
        onBoardingAccountId: id,
        applicationID: screening?.APPLICATION_ID ?? '',
        transactionID: screening?.TRANSACTION_ID ?? '',
      }
      return { isChanged, caseStatus: previousStatus, message, ofsaaUrl: screening?.OFSAAURL, query }
    })
    // The empty ids are placeholders that stay in place if the lookup fails.
    sendRequest(
      { query: { onBoardingAccountId: id, applicationID: '', transactionID: '' }, isPrevious: true },
      last,
    )
  }
  useEffectOnce(() => {
    // A missing step becomes NaN, which fails the comparison, so nothing is looked up.
    if (Number(step) >= STEP4) loadPreviousResult()
  })

  return {
    hasResponse: response !== undefined,
    attachConfirmationPage,
    // The user has to accept first; the page check and the screening follow.
    startScreening: () => confirmOpening(checkAndScreen),
  }
}
