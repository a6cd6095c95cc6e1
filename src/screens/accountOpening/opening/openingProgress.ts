import { AppConstants } from '#/utils/constants'
import type { OnboardingAccount } from '../saleFlowTypes'

const { CUSTOMER_LEVEL, STEP5 } = AppConstants

/** An account opening creates three things: the customer code, the account and the e-banking account. */
const SERVICE_COUNT = 3

export function countOpenedServices(account: OnboardingAccount) {
  const { customerCode, accountNumber, beautifulAccountNumber, step, qeltoActive } = account
  if (!customerCode) return 0
  if (!accountNumber && !(beautifulAccountNumber && Number(step) >= 7)) return 1
  return qeltoActive ? SERVICE_COUNT : 2
}

/** Whether a level 3 account is waiting for the manager's approval, or is past that stage. */
export const hasReachedApproval = ({ step, processDone, customerLevel }: OnboardingAccount) =>
  customerLevel === CUSTOMER_LEVEL.LEVEL_3 && (Number(step) >= 8 || !!processDone)

/**
 * Whether the signatures are submitted, but the customer code, the account or the e-banking account is still
 * missing.
 */
export const isOpeningIncomplete = (account: OnboardingAccount) =>
  Number(account.step) >= STEP5 &&
  !hasReachedApproval(account) &&
  countOpenedServices(account) < SERVICE_COUNT
