import type { ApprovalLevel } from '../approvalLevels'
import type { KycApproverCandidate } from '../kycTypes'

type Person = Pick<KycApproverCandidate, 'userName' | 'branchCode' | 'email'>

export type ApproverOption = Person & { key: number; text: string; titleGroup: string }

export const formatApprover = ({ userName, branchCode, email }: Person) =>
  [userName, branchCode, email].join(' - ')

/** Creates the options of the approver pickers. Candidates without an e-mail address are left out. */
export const createApproverOptions = (candidates: KycApproverCandidate[]): ApproverOption[] =>
  candidates.flatMap(({ userName, branchCode, email, crmLevel }, key) => {
    const person = { userName, branchCode, email }
    return email
      ? { key, text: formatApprover(person), ...person, titleGroup: crmLevel[0]?.titleGroupCode ?? '' }
      : []
  })

/** Returns the possible approvers for an approval level. `accountType` is a division, such as "SME". */
export const filterByLevel = (
  { titleGroups }: ApprovalLevel,
  options: ApproverOption[],
  accountType: string,
): ApproverOption[] =>
  titleGroups ? options.filter(({ titleGroup }) => titleGroups[accountType]?.includes(titleGroup)) : options
