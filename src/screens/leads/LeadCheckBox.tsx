import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { toggleLeadCode } from './potentialCustomerSlice'

/** Checkbox that selects a lead to be added to the user's own list of leads. */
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
