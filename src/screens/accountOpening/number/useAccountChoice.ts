/*
 * Saves the choice held in the store: a vanity number travels encrypted together with its fee,
 * while an ordinary one sends the flag that resets the account to a normal number. `submit` first
 * decides whether there is anything to save, and then hands the matching call and `onChosen` to
 * `updateAccount`.
 */
import type { RefObject } from 'react'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppSelector } from '#/store/hooks'
import { aesHelper } from '#/utils/aesHelper'
import type { PriceHandle } from '../pageHandles'
import { saleFlowApi } from '../saleFlowApi'
import { useAccountUpdate } from '../useAccountUpdate'
import { isNumberFixed } from './isNumberFixed'

/** Returns a `submit` function that saves the chosen account number. */
export function useAccountChoice(price: RefObject<PriceHandle | null>, onChosen: () => void) {
  const { busy, updateAccount } = useAccountUpdate()
  const userName = useAppUser().getBasiclUserLoginInfo()?.username ?? ''
  const flow = useAppSelector(state => state.saleFlowState)
  const { account, isBeatifulAccount, beautifulAccount, accountPrice, accountPriceInput, taxCode } = flow

  const send = (encryptData: string) =>
    saleFlowApi.chooseAccount({
      onBoardingAccountId: account.id,
      encryptData,
      taxCode,
      resetToNormalAccount: !isBeatifulAccount,
    })
  const sendBeautiful = async () => {
    // Grouping commas are removed from the typed fee, so '1,500,000' is encrypted as '1500000'.
    const encryptData = await aesHelper.encryptForUser(userName, {
      beautifulAccountNumber: beautifulAccount,
      accountPrice,
      accountPriceInput: accountPriceInput.replaceAll(',', ''),
    })
    // Fields in the reply win, and those it lacks keep their current value.
    return { ...account, ...(await send(encryptData)) }
  }

  const submit = () => {
    // Moves on without a request if the number is fixed, or if an ordinary number is wanted and no
    // account id exists yet.
    if (isNumberFixed(account) || (!isBeatifulAccount && account.id === undefined)) return onChosen()
    // `checkError` runs first, so the fee field shows its error even when the number is missing
    // too.
    if (isBeatifulAccount && (price.current?.checkError() || !beautifulAccount || !accountPrice)) return
    updateAccount({ call: isBeatifulAccount ? sendBeautiful : () => send(''), onDone: onChosen })
  }
  return { busy, submit }
}
