import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useIsOpen } from '#/utils/useIsOpen'
import { setAccount } from '../saleFlowSlice'
import type { OnboardingAccount } from '../saleFlowTypes'

const never = new Promise<never>(() => {})

/**
 * Makes calls that answer with the opening file, which takes the place of the held one unless `keeps` says no. When
 * the view has gone, neither answer nor failure reaches anybody, and no further call of a row is made.
 */
export function useFileCall() {
  const dispatch = useAppDispatch()
  const id = useAppSelector(state => state.saleFlowState.account.id)
  const isOpen = useIsOpen()

  return async (
    call: (id?: number) => Promise<OnboardingAccount>,
    keeps: (answer: OnboardingAccount) => boolean = () => true,
  ) => {
    try {
      const answer = await call(id)
      if (!isOpen()) return await never
      if (keeps(answer)) dispatch(setAccount(answer))
    } catch (error) {
      if (!isOpen()) return never
      throw error
    }
  }
}
