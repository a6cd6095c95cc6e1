/*
 * Renders the card for the registered address: a required question with two radio buttons and,
 * below it, the address fields. It holds no state of its own. What it shows comes from `info`, and
 * each edit goes out through `onChange` as a patch, so the parent has to merge the patch and pass
 * the new `info` back.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { AppRadioButton } from '#/components/fields/AppRadioButton'
import { AppRadioButtonGroup } from '#/components/fields/AppRadioButtonGroup'
import { COLORS, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AddressFields } from './AddressFields'
import type { SectionProps } from './sectionProps'

const { BA_CAP, HAI_CAP } = AppConstants.ADDRESS_TYPE_NUM

/**
 * The enterprise's registered address. The user also chooses whether the form uses Vietnam's old or new
 * administrative areas.
 */
export function RegisterAddress({ info, onChange }: SectionProps) {
  const chooseScheme = (addressTypeNum: number) => {
    // Choosing the current scheme again must stop here, or the code below would wipe addresses
    // that still fit.
    if (addressTypeNum === info.addressTypeNum) return
    // The user switched between the old and the new administrative areas of Vietnam. The chosen addresses no
    // longer fit, so clear them.
    const noArea = { addressTypeNum, registrationAddressFull: '', registrationAddress: '' }
    const noCodes = { registrationAddProvince: '', registrationAddDistrict: '', registrationAddVillage: '' }
    // A single `addressTypeNum` covers both addresses, so the current address has to go along with
    // the registered one.
    const noCurrent = { currentAddressFull: '', currentAddress: '' }
    const noCurrentCodes = { currentAddProvince: '', currentAddDistrict: '', currentAddVillage: '' }
    // Scheme and cleared fields go out in one patch, so `info` never pairs the new scheme with
    // areas of the old one. Afterwards both addresses are empty, which `hasSameAddress` counts as
    // the same address.
    onChange({ ...noArea, ...noCodes, ...noCurrent, ...noCurrentCodes })
  }
  return (
    <CompWrapper title="Địa chỉ đăng ký kinh doanh">
      <AppView style={styles.question}>
        <AppText style={styles.text}>
          Địa chỉ trên giấy ĐKKD/ Quyết định thành lập của Doanh nghiệp đã cập nhật theo địa giới hành chính
          mới áp dụng từ 01/07/2025 chưa?
          <AppText style={styles.required}>*</AppText>
        </AppText>
        <AppRadioButtonGroup
          onValueChange={scheme => chooseScheme(Number(scheme))}
          style={styles.schemes}
          value={info.addressTypeNum}
        >
          <AppRadioButton value={HAI_CAP}>Đã cập nhật</AppRadioButton>
          <AppRadioButton value={BA_CAP}>Chưa cập nhật</AppRadioButton>
        </AppRadioButtonGroup>
      </AppView>
      <AddressFields
        addressTypeNum={info.addressTypeNum}
        area={info.registrationAddressFull}
        onChangeStreet={registrationAddress => onChange({ registrationAddress })}
        onClearStreet={() => onChange({ registrationAddress: '' })}
        street={info.registrationAddress}
        typeComp="RegisterAddress"
      />
    </CompWrapper>
  )
}

const styles = StyleSheet.create({
  question: { alignItems: 'center', flexDirection: 'row', gap: spacing.normal, marginBottom: spacing.normal },
  required: { color: COLORS.primaryRed100 },
  schemes: { flexDirection: 'row', gap: spacing.sm },
  text: { flex: 1 },
})
