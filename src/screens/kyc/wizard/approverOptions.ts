import type { ApprovalLevel } from '../approvalLevels'
import type { KycApproverCandidate } from '../kycTypes'

type Person = Pick<KycApproverCandidate, 'userName' | 'branchCode' | 'email'>

export type ApproverOption = Person & { key: number; text: string; titleGroup: string }

export const displayValueOf = ({ userName, branchCode, email }: Person) =>
  [userName, branchCode, email].join(' - ')

/** Everybody who can be sent a KYC to sign. */
export const approverOptions = (candidates: KycApproverCandidate[]): ApproverOption[] =>
  candidates.flatMap(({ userName, branchCode, email, crmLevel }, key) => {
    const person = { userName, branchCode, email }
    return email
      ? { key, text: displayValueOf(person), ...person, titleGroup: crmLevel[0]?.titleGroupCode ?? '' }
      : []
  })

/** Those who stand on a level, in the kind of business that the customer belongs to. */
export const optionsFor = (
  { titleGroups }: ApprovalLevel,
  options: ApproverOption[],
  accountType: string,
): ApproverOption[] =>
  titleGroups ? options.filter(({ titleGroup }) => titleGroups[accountType]?.includes(titleGroup)) : options
