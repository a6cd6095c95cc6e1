/*
 * Lays out the general fields of a lead, for both creating and editing. Fields read their value
 * from `potentialGeneralInfo` and write changes back with `updateLeadInForm`, so the form keeps no
 * copy and has no submit step; the screen around it saves from the store. The area address is the
 * exception: it is picked on another screen and only displayed here. The two pickers get their
 * options from different places, one from the common lists and one from a load.
 */
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { FormCard } from '#/components/cards/FormCard'
import { DatePickerAnimation } from '#/components/dates/DatePickerAnimation'
import { CompAddressAnim } from '#/components/fields/CompAddressAnim'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { useToday } from '#/utils/useToday'
import { formGrid } from './formGrid'
import { InputField } from './InputField'
import { MAX_EMAIL_LENGTH } from './leadForm'
import { checkEmpty, updateLeadInForm } from './leadFormActions'
import { potentialCustomerApi } from './potentialCustomerApi'

/** Main part of the lead form. Every change is written to the store immediately. */
export function LeadGeneralInfoForm() {
  const navigation = useAppNavigation()
  // Selects the whole record, so this component renders again after a change to any field of the
  // lead, not just these two.
  const { dateOfBirth, areaAddress } = useAppSelector(
    state => state.potentialCustomerState.potentialGeneralInfo,
  )
  // Runs the check once when the form opens. `InputField` repeats it on focus and blur, and
  // creating a lead uses its result to decide whether to continue.
  useEffectOnce(() => {
    checkEmpty()
  })
  // The last row has three amounts, and its empty `AppView` takes up the fourth place so that they
  // don't stretch. `useToday` is a hook inside the markup, so the date picker must not become
  // conditional. The date is stored as UTC text: local midnight on 5 May at UTC+7 becomes 4 May,
  // 17:00. Read it back as a moment in time rather than cutting off the first ten characters.
  return (
    <FormCard title="Thông tin chung">
      <AppView style={styles.row}>
        <InputField isWide inputKey="fullName" label={translate('customer_fullname')} maxLength={200} />
        <InputField inputKey="taxCode" label={translate('tax_code')} maxLength={50} />
        <InputField
          inputKey="businessRegistrationNumber"
          label={translate('business_number')}
          maxLength={50}
        />
      </AppView>
      <AppView style={styles.row}>
        <CorpBusinessPicker />
        <CorpTypePicker />
        <DatePickerAnimation
          datePicked={dateOfBirth}
          handleDatePicked={date => updateLeadInForm({ dateOfBirth: date.toISOString() })}
          maxDate={useToday()}
          style={formGrid.cell}
          textTitle={translate('business_number_date')}
        />
        <InputField inputKey="phone" kind="phone" label={translate('phone_number')} maxLength={50} />
      </AppView>
      <AppView style={styles.row}>
        <InputField
          inputKey="numberOfEmployees"
          kind="count"
          label={translate('worker_number')}
          maxLength={10}
        />
        <InputField inputKey="website" label={translate('corp_website')} maxLength={250} />
        <InputField isWide inputKey="address" label={translate('address_detail')} />
      </AppView>
      <AppView style={styles.row}>
        <CompAddressAnim
          icon={<AppMaterialIcon name="map-marker-outline" />}
          label={translate('address_area')}
          onPress={() => navigation.navigate('ModalPickAddress', { typeComp: 'areaAddress' })}
          style={formGrid.wide}
          value={areaAddress}
        />
        <InputField isWide inputKey="email" kind="email" label="Email" maxLength={MAX_EMAIL_LENGTH} />
      </AppView>
      <AppView style={styles.row}>
        <InputField inputKey="vnCapAmtV2" kind="amount" label="Vốn điều lệ Việt Nam (VND)" maxLength={30} />
        <InputField
          inputKey="frgCapAmtV2"
          kind="amount"
          label="Vốn điều lệ nước ngoài (VND)"
          maxLength={30}
        />
        <InputField
          inputKey="totalInvestCapAmtV2"
          kind="amount"
          label="Tổng vốn đầu tư (VND)"
          maxLength={30}
        />
        <AppView style={formGrid.cell} />
      </AppView>
    </FormCard>
  )
}

/**
 * Sets `typeOfBusiness`. The store gets the option's code, and the name is only for display. If
 * the common list isn't available, the menu has no options.
 */
function CorpBusinessPicker() {
  const types = useCommon().listCommonByCode(AppConstants.COMMON_CODE.LEAD_ORG_TYPE) ?? []
  const chosen = useAppSelector(state => state.potentialCustomerState.potentialGeneralInfo.typeOfBusiness)
  return (
    <CompPopupAnim
      listOption={types.map(({ code, name }) => ({ key: code, text: name }))}
      onPress={({ key }) => updateLeadInForm({ typeOfBusiness: key })}
      selectedIndex={chosen ?? ''}
      styleProps={styles.picker}
      title={translate('corp_type')}
    />
  )
}

/**
 * Sets the industry. Its id and name are written in one update so that they stay in step.
 */
function CorpTypePicker() {
  const { industryCode = '', industry } = useAppSelector(
    state => state.potentialCustomerState.potentialGeneralInfo,
  )
  // Industries already in the store are offered to `useLoad` as cached data. An empty list is
  // passed as undefined, so that it counts as not loaded yet rather than as a result without
  // industries.
  const known = useAppSelector(state => state.potentialCustomerState.industries.data)
  const { data: industries = [] } = useLoad({
    key: ['leadIndustries'],
    load: potentialCustomerApi.fetchIndustry,
    cached: known.length > 0 ? known : undefined,
  })
  return (
    <CompPopupAnim
      listOption={industries.map(({ id, loanPurpose }) => ({ key: id, text: loanPurpose }))}
      onPress={({ key, text }) => updateLeadInForm({ industryCode: key, industry: text })}
      selectedIndex={industryCode}
      styleProps={styles.picker}
      title={translate('corp_business')}
      // Pass the industry's name, because an existing lead has no `industryCode`.
      value={industry}
    />
  )
}

const styles = StyleSheet.create({
  picker: { flex: 1, marginRight: 0 },
  row: { flexDirection: 'row', gap: spacing.normal },
})
