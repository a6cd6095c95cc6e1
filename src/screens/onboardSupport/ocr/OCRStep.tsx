import { useLayoutEffect } from 'react'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useEffectOnce } from '#/utils/useEffectOnce'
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
  const { texts, accepted, endTyping, forgetCheck } = corrections
  const status = useAppSelector(state => state.onboardSupportState.requestSupportInfo.status)
  // Meanwhile it may have been sent, or approved.
  const isEditing = corrections.isEditing && (status === '01' || status === '03')
  // Before a press sends them. Another request, which was open above this one, may have left its own there.
  useLayoutEffect(() => {
    dispatch(setUpdateRequestSupportParams(accepted))
  }, [dispatch, accepted])
  // An answer about a number would show over that other request. So it is dropped, and asked for again here.
  useEffectOnce(() => {
    if (isEditing && texts.mst !== accepted.mst) endTyping('mst')
    return forgetCheck
  })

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
