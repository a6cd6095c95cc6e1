import type { BasicUserInfo } from '#/api/loginTypes'
import type { BranchTreeNode } from '#/screens/saleManagement/customerlimitApi'
import type { Opportunity, SalesOpportunityRow } from './opportunityTypes'
import { isCanceledPreApproveOrScfPre, isZoriOrPreApproveOrScfPre } from './saleOpportunityEnums'

type User = BasicUserInfo | undefined

/** Whether two codes are the same. False if both are missing. */
const isSameCode = (code: unknown, other: unknown) => !!code && code === other

export function isCreatorOrHandler(
  { createdBy, memberCode, memberHrsCode, memberName }: Opportunity,
  user: User,
) {
  return (
    isSameCode(createdBy, user?.username) ||
    isSameCode(memberCode, user?.code) ||
    isSameCode(memberHrsCode, user?.hrsCode) ||
    isSameCode(memberName, user?.username)
  )
}

/** Whether the user is the RM who handles the opportunity. */
export const isHandler = ({ memberCode }: Opportunity, user: User) => isSameCode(memberCode, user?.code)

/**
 * Returns the actions that the user may perform on an opportunity. `branches` are the branches that the user
 * has access to.
 */
export function getOpportunityRights(
  opportunity: SalesOpportunityRow,
  user: User,
  view: string | null,
  branches: BranchTreeNode[],
) {
  const { branchCode, createdBy, memberName, source, opportunityQuestionsStatus: stage } = opportunity
  const isManager = branches.some(({ type, code }) => type !== 1 && code === branchCode)
  const isInvolved =
    isCreatorOrHandler(opportunity, user) || isSameCode(branchCode, user?.branch) || isManager
  const isForRmOnly = stage === 'UNRECEIVED' || stage === 'DRAFT'
  return {
    isManager,
    canEdit: isSameCode(createdBy, user?.username) || isSameCode(memberName, user?.username),
    canTakeOver: view === '1' && !!user?.code,
    canOpenQuestionnaire:
      isZoriOrPreApproveOrScfPre(source) && isInvolved && !!stage && !(isManager && isForRmOnly),
    isLocked: isCanceledPreApproveOrScfPre(opportunity.statusSale, source),
  }
}
