import { ApprovalSteps } from './ApprovalSteps'
import { ApproveInfo } from './ApproveInfo'
import { CAStatusAction } from './CAStatusAction'
import type { CATabProps } from './onboardSupportTypes'
import { ProcessInfo } from './ProcessInfo'
import { RequestContactInfo } from './RequestContactInfo'

/**
 * Sections at the end of each registration tab: contact person, completion note, manager's decision, status
 * and buttons.
 */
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
