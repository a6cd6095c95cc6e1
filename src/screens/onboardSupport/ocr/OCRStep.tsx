import { useState } from 'react'
import { ApproveInfo } from '../ApproveInfo'
import { CardScroll } from '../CardScroll'
import type { RequestId } from '../onboardSupportTypes'
import { RequestContactInfo } from '../RequestContactInfo'
import { OCRStatusAction } from './OCRStatusAction'
import { RegisterInfo } from './RegisterInfo'
import { useCorrections } from './useCorrections'

type Props = { id: RequestId; isApprove?: boolean }

/** The check of the registration papers: what was read from them, and what the RM makes of it. */
export function OCRStep({ id, isApprove }: Props) {
  const [editable, setEditable] = useState(false)
  const corrections = useCorrections()
  const pressEdit = () => {
    corrections.clear()
    setEditable(!editable)
  }
  return (
    <CardScroll>
      <RegisterInfo corrections={editable ? corrections : undefined} />
      <RequestContactInfo />
      <ApproveInfo />
      <OCRStatusAction
        editable={editable}
        id={id}
        isApprove={isApprove}
        onPressEdit={pressEdit}
        submit={corrections.canSubmit}
      />
    </CardScroll>
  )
}
