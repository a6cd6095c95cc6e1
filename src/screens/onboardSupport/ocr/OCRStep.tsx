import { useLayoutEffect } from 'react'
import { useAppDispatch } from '#/store/hooks'
import { ApproveInfo } from '../ApproveInfo'
import { CardScroll } from '../CardScroll'
import { setUpdateRequestSupportParams } from '../onboardSupportSlice'
import type { RequestId } from '../onboardSupportTypes'
import { RequestContactInfo } from '../RequestContactInfo'
import { OCRStatusAction } from './OCRStatusAction'
import { RegisterInfo } from './RegisterInfo'
import type { useCorrections } from './useCorrections'

type Props = { id: RequestId; isApprove?: boolean; corrections: ReturnType<typeof useCorrections> }

/** The check of the registration papers: what was read from them, and what the RM makes of it. */
export function OCRStep({ id, isApprove, corrections }: Props) {
  const dispatch = useAppDispatch()
  const { isEditing, accepted } = corrections
  // Before a press sends them. Another request, which was open above this one, may have left its own there.
  useLayoutEffect(() => {
    dispatch(setUpdateRequestSupportParams(accepted))
  }, [dispatch, accepted])
  return (
    <CardScroll>
      <RegisterInfo corrections={isEditing ? corrections : undefined} />
      <RequestContactInfo />
      <ApproveInfo />
      <OCRStatusAction
        editable={isEditing}
        id={id}
        isApprove={isApprove}
        onPressEdit={corrections.toggle}
        submit={corrections.canSubmit}
      />
    </CardScroll>
  )
}
