/*
 * Shows the current address and reports each edit together with whether it should still equal the
 * registered one. The copying itself happens in the `change` function of `EnterpriseInfoStep`.
 */
import { CompWrapper } from '#/components/cards/CompWrapper'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { AddressFields } from './AddressFields'
import type { SectionProps } from './sectionProps'

/** The enterprise's current address, with a checkbox that copies the registered address. */
export function CurrentAddress({ info, onChange, isSameAddress }: SectionProps & { isSameAddress: boolean }) {
  // The checkbox sends an empty patch, since only the flag changes. Typing a street passes false,
  // which unticks the box; clearing passes no flag, so the box keeps its state.
  return (
    <CompWrapper
      rightHeaderComp={
        <AppCheckBox
          onPress={() => onChange({}, !isSameAddress)}
          status={isSameAddress ? 'checked' : 'unchecked'}
        >
          Trùng với địa chỉ ĐKKD
        </AppCheckBox>
      }
      title="Địa chỉ hiện tại"
    >
      <AddressFields
        addressTypeNum={info.addressTypeNum}
        area={info.currentAddressFull}
        onChangeStreet={currentAddress => onChange({ currentAddress }, false)}
        onClearStreet={() => onChange({ currentAddress: '' })}
        street={info.currentAddress}
        typeComp="CurrentAddress"
      />
    </CompWrapper>
  )
}
