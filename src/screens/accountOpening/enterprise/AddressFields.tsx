/*
 * Pairs a picker for the area with a text field for the street. The street reports changes through
 * callbacks, but the picked area comes back through the route parameters.
 */
import { CompAddressAnim } from '#/components/fields/CompAddressAnim'
import { FieldRow } from '#/components/fields/FieldRow'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { TextField } from './TextField'

const { HAI_CAP, HAI_CAP_LABEL, BA_CAP_LABEL } = AppConstants.ADDRESS_TYPE_NUM

type Props = {
  /**
   * Tells the address dialog which address is being picked. `EnterpriseInfoStep` reads the result
   * from route parameters with these same two names.
   */
  typeComp: 'RegisterAddress' | 'CurrentAddress'
  addressTypeNum: number
  area: string
  street: string
  onChangeStreet: (street: string) => void
  /**
   * Separate from `onChangeStreet`, so that a caller can treat clearing differently from typing.
   */
  onClearStreet: () => void
}

/** Fields for an address: a picker for the area and a text field for the street. */
export function AddressFields(props: Props) {
  const { typeComp, addressTypeNum, area, street, onChangeStreet, onClearStreet } = props
  const navigation = useAppNavigation()
  return (
    <FieldRow>
      <CompAddressAnim
        label={addressTypeNum === HAI_CAP ? HAI_CAP_LABEL : BA_CAP_LABEL}
        onPress={() => navigation.navigate('ModalPickAddress', { typeComp, addressTypeNum })}
        value={area}
      />
      <TextField
        label="Số nhà, tên đường (tối đa 65 ký tự)"
        maxLength={65}
        onChangeText={onChangeStreet}
        onClear={onClearStreet}
        value={street}
      />
    </FieldRow>
  )
}
