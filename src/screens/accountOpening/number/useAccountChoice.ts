import { type RefObject, useState } from 'react'
import { toAppError } from '#/api/createAppError'
import { useDialog } from '#/components/AppDialogProvider'
import { errorDialog } from '#/components/errorDialog'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { aesHelper } from '#/utils/aesHelper'
import { saleFlowApi } from '../saleFlowApi'
import { setAccount } from '../saleFlowSlice'
import type { PriceHandle } from '../wizardPages'
import { isNumberFixed } from './isNumberFixed'

/** Sends the chosen number; `onChosen` follows when the opening file has it. */
export function useAccountChoice(price: RefObject<PriceHandle | null>, onChosen: () => void) {
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const userName = useAppUser().getBasiclUserLoginInfo()?.username ?? ''
  const flow = useAppSelector(state => state.saleFlowState)
  const [isSending, setIsSending] = useState(false)
  const { account, isBeatifulAccount, beautifulAccount, accountPrice, accountPriceInput, taxCode } = flow

  const send = async (encryptData: string) => {
    setIsSending(true)
    try {
      const answer = await saleFlowApi.chooseAccount({
        onBoardingAccountId: account.id,
        encryptData,
        taxCode,
        resetToNormalAccount: !isBeatifulAccount,
      })
      dispatch(setAccount(isBeatifulAccount ? { ...account, ...answer } : answer))
      onChosen()
    } catch (error) {
      showDialog(errorDialog(toAppError(error).message))
    }
    setIsSending(false)
  }

  const submit = () => {
    if (isNumberFixed(account)) return onChosen()
    if (!isBeatifulAccount) return account.id === undefined ? onChosen() : send('')
    if (price.current?.checkError() || !beautifulAccount || !accountPrice) return
    send(
      aesHelper.encryptForUser(userName, {
        beautifulAccountNumber: beautifulAccount,
        accountPrice,
        accountPriceInput: accountPriceInput.replaceAll(',', ''),
      }),
    )
  }
  return { isSending, submit }
}
