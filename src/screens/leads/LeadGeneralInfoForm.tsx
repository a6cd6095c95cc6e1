import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppMaterialIcon } from '#/components/AppMaterialIcon'
import { AppView } from '#/components/AppView'
import { CompAddressAnim } from '#/components/CompAddressAnim'
import { CompPopupAnim } from '#/components/CompPopupAnim'
import { CompWrapper } from '#/components/CompWrapper'
import { DatePickerAnimation } from '#/components/DatePickerAnimation'
import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { InputField } from './InputField'
import { changeLead, checkEmpty } from './leadFormActions'
import { potentialCustomerApi } from './potentialCustomerApi'

/** What is to be known of a lead. Everything that is entered goes into the store at once. */
export function LeadGeneralInfoForm() {
  const navigation = useAppNavigation()
  const { dateOfBirth, areaAddress } = useAppSelector(
    state => state.potentialCustomerState.potentialGeneralInfo,
  )
  useEffectOnce(() => {
    checkEmpty()
  })
  return (
    <CompWrapper style={styles.card} stylesHeader={styles.header} title="Thông tin chung">
      <AppView style={styles.row}>
        <AppView style={styles.wide}>
          <InputField inputKey="fullName" label={translate('customer_fullname')} maxLength={200} />
        </AppView>
        <AppView style={styles.cell}>
          <InputField inputKey="taxCode" label={translate('tax_code')} maxLength={50} />
        </AppView>
        <AppView style={styles.cell}>
          <InputField
            inputKey="businessRegistrationNumber"
            label={translate('business_number')}
            maxLength={50}
          />
        </AppView>
      </AppView>
      <AppView style={styles.row}>
        <CorpBusinessPicker />
        <CorpTypePicker />
        <DatePickerAnimation
          datePicked={dateOfBirth}
          handleDatePicked={date => changeLead({ dateOfBirth: date.toISOString() })}
          maxDate={new Date()}
          style={styles.cell}
          textTitle={translate('business_number_date')}
        />
        <AppView style={styles.cell}>
          <InputField
            inputKey="phone"
            keyboardType="number-pad"
            label={translate('phone_number')}
            maxLength={50}
          />
        </AppView>
      </AppView>
      <AppView style={styles.row}>
        <AppView style={styles.cell}>
          <InputField
            inputKey="numberOfEmployees"
            keyboardType="number-pad"
            label={translate('worker_number')}
            maxLength={10}
          />
        </AppView>
        <AppView style={styles.cell}>
          <InputField inputKey="website" label={translate('corp_website')} maxLength={250} />
        </AppView>
        <AppView style={styles.cell}>
          <InputField inputKey="address" label={translate('address_detail')} />
        </AppView>
        <CompAddressAnim
          icon={<AppMaterialIcon name="map-marker-outline" />}
          label={translate('address_area')}
          onPress={() => navigation.navigate('ModalPickAddress', { typeComp: 'areaAddress' })}
          style={styles.cell}
          value={areaAddress}
        />
      </AppView>
      <AppView style={styles.row}>
        <AppView style={styles.cell}>
          <InputField
            inputKey="email"
            keyboardType="email-address"
            kind="email"
            label="Email"
            maxLength={50}
          />
        </AppView>
        {amounts.map(({ key, label }) => (
          <AppView key={key} style={styles.cell}>
            <InputField inputKey={key} keyboardType="number-pad" kind="amount" label={label} maxLength={30} />
          </AppView>
        ))}
      </AppView>
    </CompWrapper>
  )
}

const amounts = [
  { key: 'vnCapAmtV2', label: 'Vốn điều lệ Việt Nam (VND)' },
  { key: 'frgCapAmtV2', label: 'Vốn điều lệ nước ngoài (VND)' },
  { key: 'totalInvestCapAmtV2', label: 'Tổng vốn đầu tư (VND)' },
] as const

function CorpBusinessPicker() {
  const types = useCommon().listCommonByCode(AppConstants.COMMON_CODE.LEAD_ORG_TYPE) ?? []
  const chosen = useAppSelector(state => state.potentialCustomerState.potentialGeneralInfo.typeOfBusiness)
  return (
    <CompPopupAnim
      listOption={types.map(({ code, name }) => ({ key: code, text: name }))}
      onPress={({ key }) => changeLead({ typeOfBusiness: key })}
      selectedIndex={chosen ?? ''}
      styleProps={styles.picker}
      title={translate('corp_type')}
    />
  )
}

function CorpTypePicker() {
  const { industryCode = '', industry } = useAppSelector(
    state => state.potentialCustomerState.potentialGeneralInfo,
  )
  const known = useAppSelector(state => state.potentialCustomerState.industries.data)
  const { data: industries = [] } = useLoad({
    key: ['industries'],
    load: potentialCustomerApi.fetchIndustry,
    cached: known.length > 0 ? known : undefined,
  })
  return (
    <CompPopupAnim
      listOption={industries.map(({ id, loanPurpose }) => ({ key: String(id), text: loanPurpose }))}
      onPress={({ key, text }) => changeLead({ industryCode: key, industry: text })}
      selectedIndex={industryCode}
      styleProps={styles.picker}
      title={translate('corp_business')}
      // Of a stored lead only the name is known.
      value={industry}
    />
  )
}

const styles = StyleSheet.create({
  card: { gap: spacing.normal },
  cell: { flex: 1 },
  header: { marginBottom: 0 },
  picker: { flex: 1, marginRight: 0 },
  row: { flexDirection: 'row', gap: spacing.normal },
  // As wide as two cells and the gap between them.
  wide: { flexBasis: spacing.normal, flexGrow: 2, flexShrink: 1 },
})
