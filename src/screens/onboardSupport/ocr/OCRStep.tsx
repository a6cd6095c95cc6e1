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

/**
 * Shows the data that OCR read from the documents next to the data of the business register. The RM can
 * correct the OCR data.
 */
export function OCRStep({ id, isApprove, corrections }: Props) {
  const dispatch = useAppDispatch()
  const { texts, accepted, endTyping, cancelCheck } = corrections
  const status = useAppSelector(state => state.onboardSupportState.requestSupportInfo.status)
  // The RM can only correct the OCR data while the support request has one of these statuses.
  const isEditing = corrections.isEditing && (status === '01' || status === '03')
  // `accepted` contains the RM's valid corrections. Store them before the user can send them.
  useLayoutEffect(() => {
    dispatch(setUpdateRequestSupportParams(accepted))
  }, [dispatch, accepted])
  // Leaving this screen cancels the check of the registration number. Start it again when the user returns.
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
