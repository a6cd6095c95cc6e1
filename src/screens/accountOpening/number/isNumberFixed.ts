import type { OnboardingAccount } from '../saleFlowTypes'

/** Whether the account number can no longer be changed. */
export const isNumberFixed = ({ step, processDone }: OnboardingAccount) => Number(step) >= 7 || !!processDone
