import { AppCheckBox } from '#/components/AppCheckBox'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { store } from '#/store/store'
import { getListLeadCode } from './potentialCustomerSlice'

/** Ticks a lead that the user wants on his own list. */
export function LeadCheckBox({ leadCode }: { leadCode: string }) {
  const dispatch = useAppDispatch()
  const isTicked = useAppSelector(state => state.potentialCustomerState.listLeadCode.includes(leadCode))
  const toggle = () => {
    const others = store.getState().potentialCustomerState.listLeadCode.filter(code => code !== leadCode)
    dispatch(getListLeadCode(isTicked ? others : [...others, leadCode]))
  }
  return (
    <AppCheckBox
      accessibilityLabel={`Chọn ${leadCode}`}
      onPress={toggle}
      status={isTicked ? 'checked' : 'unchecked'}
    />
  )
}
