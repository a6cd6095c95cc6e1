import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { toggleLeadCode } from './potentialCustomerSlice'

/** Ticks a lead that the user wants on his own list. */
export function LeadCheckBox({ leadCode }: { leadCode: string }) {
  const dispatch = useAppDispatch()
  const isTicked = useAppSelector(state => state.potentialCustomerState.listLeadCode.includes(leadCode))
  return (
    <AppCheckBox
      accessibilityLabel={`Chọn ${leadCode}`}
      onPress={() => dispatch(toggleLeadCode(leadCode))}
      status={isTicked ? 'checked' : 'unchecked'}
    />
  )
}
