import { CompWrapper } from '#/components/cards/CompWrapper'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { AddressFields } from './AddressFields'
import type { SectionProps } from './sectionProps'

/** Where the enterprise sits now: as registered, until something else is entered. */
export function CurrentAddress({ info, onChange, isOneAddress }: SectionProps & { isOneAddress: boolean }) {
  return (
    <CompWrapper
      rightHeaderComp={
        <AppCheckBox
          onPress={() => onChange({}, !isOneAddress)}
          status={isOneAddress ? 'checked' : 'unchecked'}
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
