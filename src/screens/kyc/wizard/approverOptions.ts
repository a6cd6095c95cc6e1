import type { ApprovalLevel } from '../approvalLevels'
import type { KycApproverCandidate } from '../kycTypes'

export type ApproverOption = {
  key: number
  text: string
  userName: string
  email: string
  titleGroup: string
}

/** Everybody who can be sent a KYC to sign. */
export const approverOptions = (candidates: KycApproverCandidate[]): ApproverOption[] =>
  candidates.flatMap(({ userName, branchCode, email, crmLevel }, key) =>
    email
      ? {
          key,
          text: [userName, branchCode, email].join(' - '),
          userName: userName ?? '',
          email,
          titleGroup: crmLevel?.[0]?.titleGroupCode ?? '',
        }
      : [],
  )

/** Those who stand on a level, in the kind of business that the customer belongs to. */
export const optionsFor = (
  { titleGroups }: ApprovalLevel,
  options: ApproverOption[],
  accountType: string,
): ApproverOption[] =>
  titleGroups ? options.filter(({ titleGroup }) => titleGroups[accountType]?.includes(titleGroup)) : options
