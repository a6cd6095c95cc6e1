import { ApprovalSteps } from './ApprovalSteps'
import { ApproveInfo } from './ApproveInfo'
import { CAStatusAction } from './CAStatusAction'
import type { CATabProps } from './onboardSupportTypes'
import { ProcessInfo } from './ProcessInfo'
import { RequestContactInfo } from './RequestContactInfo'

/** What every tab of the CA registration ends with: the contact, what has been done and decided, and what to do. */
export function CATabFooter(props: CATabProps) {
  return (
    <>
      <RequestContactInfo />
      <ProcessInfo />
      <ApproveInfo action={<ApprovalSteps isApprove={props.isApprove} />} />
      <CAStatusAction {...props} />
    </>
  )
}
