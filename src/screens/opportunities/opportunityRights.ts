import type { BasicUserInfo } from '#/api/loginTypes'
import type { BranchTreeNode } from '#/screens/saleManagement/customerlimitApi'
import type { Opportunity, SalesOpportunityRow } from './opportunityTypes'
import { isCanceledPreApproveOrScfPre, isZoriOrPreApproveOrScfPre } from './saleOpportunityEnums'

type User = BasicUserInfo | undefined

/** Two codes that are both unknown name nobody. */
const isSame = (code: unknown, other: unknown) => !!code && code === other

/** Whether the user has created the opportunity or handles it. */
export function isOwn({ createdBy, memberCode, memberHrsCode, memberName }: Opportunity, user: User) {
  return (
    isSame(createdBy, user?.username) ||
    isSame(memberCode, user?.code) ||
    isSame(memberHrsCode, user?.hrsCode) ||
    isSame(memberName, user?.username)
  )
}

/** Whether the customer of an opportunity is one whom the user looks after. */
export const isHandler = ({ memberCode }: Opportunity, user: User) => isSame(memberCode, user?.code)

/** What the user may do with an opportunity of the list; `branches` are the units that the user sees. */
export function rightsOf(
  opportunity: SalesOpportunityRow,
  user: User,
  view: string | null,
  branches: BranchTreeNode[],
) {
  const { branchCode, createdBy, memberName, source, opportunityQuestionsStatus: stage } = opportunity
  const isManager = branches.some(({ type, code }) => type !== 1 && code === branchCode)
  const mayOpen = isOwn(opportunity, user) || isSame(branchCode, user?.branch) || isManager
  const isForRmOnly = stage === 'UNRECEIVED' || stage === 'DRAFT'
  return {
    isManager,
    canEdit: isSame(createdBy, user?.username) || isSame(memberName, user?.username),
    canTake: view === '1' && !!user?.code,
    canAsk: isZoriOrPreApproveOrScfPre(source) && mayOpen && !!stage && !(isManager && isForRmOnly),
    isLocked: isCanceledPreApproveOrScfPre(opportunity.statusSale, source),
  }
}
