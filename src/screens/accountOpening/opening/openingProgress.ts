import { AppConstants } from '#/utils/constants'
import type { OnboardingAccount } from '../saleFlowTypes'

const { CUSTOMER_LEVEL, STEP5 } = AppConstants

/** The code of the customer, its account, and that of its e-banking. */
const SERVICES = 3

/** How many services an opening file shows as done. */
export function servicesOf(account: OnboardingAccount) {
  const { customerCode, accountNumber, beautifulAccountNumber, step, qeltoActive } = account
  if (!customerCode) return 0
  if (!accountNumber && !(beautifulAccountNumber && Number(step) >= 7)) return 1
  return qeltoActive ? SERVICES : 2
}

/** Whether the bank's manager has the next word. */
export const isToApprove = ({ step, processDone, customerLevel }: OnboardingAccount) =>
  customerLevel === CUSTOMER_LEVEL.LEVEL_3 && (Number(step) >= 8 || !!processDone)

/** Whether a signed file still lacks some of the services. */
export const isToOpen = (account: OnboardingAccount) =>
  Number(account.step) >= STEP5 && !isToApprove(account) && servicesOf(account) < SERVICES
