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

/** Shows the data that OCR read from the registration documents. The RM can correct it. */
export function OCRStep({ id, isApprove, corrections }: Props) {
  const dispatch = useAppDispatch()
  const { texts, accepted, endTyping, cancelCheck } = corrections
  const status = useAppSelector(state => state.onboardSupportState.requestSupportInfo.status)
  // The RM can only correct the OCR data while the support request has one of these statuses.
  const isEditing = corrections.isEditing && (status === '01' || status === '03')
  // Store the RM's valid corrections before a button can send them. `useEffect` would run too late.
  useLayoutEffect(() => {
    dispatch(setUpdateRequestSupportParams(accepted))
  }, [dispatch, accepted])
  // Restart the check of the registration number (`mst`) if it was cancelled because the user opened another
  // support request.
  useEffectOnce(() => {
    if (isEditing && texts.mst !== accepted.mst) endTyping('mst')
    return cancelCheck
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
        onPressEdit={corrections.toggleEditing}
        submit={corrections.canSubmit}
      />
    </CardScroll>
  )
}
