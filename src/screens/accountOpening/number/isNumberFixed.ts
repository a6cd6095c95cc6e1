import type { OnboardingAccount } from '../saleFlowTypes'

/** Whether the account has its number for good. */
export const isNumberFixed = ({ step, processDone }: OnboardingAccount) => Number(step) >= 7 || !!processDone
