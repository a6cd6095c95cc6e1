import { CompWrapper } from '#/components/cards/CompWrapper'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { AddressFields } from './AddressFields'
import type { SectionProps } from './sectionProps'

/** Current address of the enterprise. Follows the registered address while the checkbox is ticked. */
export function CurrentAddress({ info, onChange, isSameAddress }: SectionProps & { isSameAddress: boolean }) {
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
