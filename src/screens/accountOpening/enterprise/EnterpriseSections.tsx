/*
 * Contains the sections of the enterprise form other than the addresses. They are controlled
 * components: values come from `info`, and each edit goes out as a patch through `onChange`.
 * Fields that depend on each other, such as the revenue band and the customer segment, are sent in
 * one patch so that they can't drift apart. Option lists come from constants or from
 * `saleFlowState`.
 */
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { DatePickerAnimation } from '#/components/dates/DatePickerAnimation'
import { CompAddressAnim } from '#/components/fields/CompAddressAnim'
import { FieldRow } from '#/components/fields/FieldRow'
import { TextInputAnimation } from '#/components/fields/TextInputAnimation'
import { translate } from '#/i18n/translate'
import { useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import {
  reduceStrings,
  removeAccent,
  removeExceptDashForwardslashNumbers,
  removeExceptTextNumStrikeForwardslash,
  removeSpace,
} from '#/utils/text'
import { useToday } from '#/utils/useToday'
import { withCode } from '#/utils/withCode'
import { MAX_EMAIL_LENGTH } from './enterpriseInfo'
import { Picker } from './Picker'
import type { SectionProps } from './sectionProps'
import { TextField } from './TextField'

/**
 * The picker options and segment values are constants, unlike the managers, countries and
 * packages, which are read from the store.
 */
const { INCOME_SEGMENTATION, LICENSE, MEDIUM, MICRO, SMALL, commonSegment } = AppConstants

/**
 * Two labels in `BasicEnterpriseInfo` spell out this number, so change them along with it.
 */
const SHORT_LENGTH = 35

const rows = { gap: spacing.normal }

/**
 * Typing the full name refills the short name and the account name, replacing whatever they held.
 * Edits to those two fields don't flow back, so they last until the full name changes again.
 */
export function BasicEnterpriseInfo({ info, onChange }: SectionProps) {
  return (
    <CompWrapper title={translate('basic_info')}>
      <FieldRow>
        <TextField
          isHaveClear={false}
          label={translate('tran_name')}
          maxLength={250}
          onChangeText={fullName => {
            // Uses the same limit as the two fields below, so that the derived names fit into
            // them.
            const start = reduceStrings(fullName, SHORT_LENGTH)
            onChange({ fullName, shortName: start, accountName: start })
          }}
          value={info.fullName}
        />
        <TextField
          label="Tên viết tắt (tối đa 35 ký tự)"
          maxLength={SHORT_LENGTH}
          onChangeText={shortName => onChange({ shortName })}
          value={info.shortName}
        />
        <TextField
          label="Tên tài khoản (tối đa 35 ký tự)"
          maxLength={SHORT_LENGTH}
          onChangeText={accountName => onChange({ accountName })}
          value={info.accountName}
        />
      </FieldRow>
    </CompWrapper>
  )
}

/**
 * Tax code, licence type and licence number are locked unless `processDone` is 0, while the place
 * and dates of issue stay editable. Dates are stored as ISO strings in UTC, so convert them to
 * local time before reading the day: midnight on 5 March at UTC+7 is stored as 17:00 on 4 March.
 */
export function EnterpriseRegistration({ info, onChange }: SectionProps) {
  // Upper limit for both date pickers, so that a date of issue can't lie in the future.
  const today = useToday()
  // If true, the fields that identify the enterprise are read-only.
  const hasAccount = info.processDone !== 0
  // For the licence number, accents are removed before the character filter runs. An accented
  // letter thus reaches the filter as its plain letter instead of being judged in its accented
  // form.
  return (
    <CompWrapper title="Giấy phép doanh nghiệp">
      <AppView style={rows}>
        <FieldRow>
          <TextField
            editable={!hasAccount}
            filter={removeExceptDashForwardslashNumbers}
            label="Mã số thuế"
            maxLength={SHORT_LENGTH}
            onChangeText={taxCode => onChange({ taxCode })}
            value={info.taxCode}
          />
          <Picker
            selected={info.licenseType}
            disabled={hasAccount}
            onPress={licenseType => onChange({ licenseType })}
            options={LICENSE}
            title="Loại giấy phép"
          />
          <TextField
            editable={!hasAccount}
            filter={text => removeExceptTextNumStrikeForwardslash(removeAccent(text))}
            keyboardType="visible-password"
            label="Số giấy phép"
            maxLength={SHORT_LENGTH}
            onChangeText={registrationNumber => onChange({ registrationNumber })}
            value={info.registrationNumber}
          />
          <TextField
            label="Nơi cấp"
            maxLength={SHORT_LENGTH}
            onChangeText={registrationIssuedAddress => onChange({ registrationIssuedAddress })}
            value={info.registrationIssuedAddress}
          />
        </FieldRow>
        <FieldRow columns={4}>
          <DatePickerAnimation
            datePicked={info.registrationIssuedDate}
            handleDatePicked={date => onChange({ registrationIssuedDate: date.toISOString() })}
            maxDate={today}
            textTitle="Ngày cấp"
          />
          <DatePickerAnimation
            datePicked={info.registrationIssuedFirstDate}
            handleDatePicked={date => onChange({ registrationIssuedFirstDate: date.toISOString() })}
            maxDate={today}
            textTitle="Ngày cấp ĐKKD lần đầu"
          />
        </FieldRow>
      </AppView>
    </CompWrapper>
  )
}

/**
 * Choosing a revenue band sets the customer segment in the same patch, and the read-only segment
 * field then looks up its name. Band `3`, for example, stores `SMALL`, and the field shows the
 * name of the entry in `commonSegment` with that key, or stays empty if there is none. `manager`
 * arrives as finished text and is only displayed.
 */
export function ManagementInfo({ info, onChange, manager }: SectionProps & { manager: string }) {
  // The industry dialog gets no callback. Its pick returns through the route parameters and is
  // applied by `EnterpriseInfoStep`.
  const navigation = useAppNavigation()
  // Not all of these become options: returning an empty array from `flatMap` drops managers who
  // are inactive or have no code. The code is what gets stored, so an entry without one couldn't
  // be selected.
  const rms = useAppSelector(state => state.saleFlowState.rmByBranch)
  // The country's `key` is stored, and its `value` is only the text in the list.
  const countries = useAppSelector(state => state.saleFlowState.countries)
  // The industry field uses the parent industry as its label once one is picked, and a generic
  // label until then. Spaces are filtered out of the email while typing, so they don't use up its
  // maximum length. `segmentByRevenueBand` is declared further down, which works because it is
  // read only when a band is pressed, after the module has loaded.
  return (
    <CompWrapper title={translate('management_info')}>
      <AppView style={rows}>
        <FieldRow columns={4} widensFirst>
          <CompAddressAnim
            icon={<AppMaterialIcon name="magnify" />}
            label={info.parentBusinessName || 'Ngành nghề'}
            onPress={() => navigation.navigate('ModalPickIndustry')}
            value={info.businessName}
          />
          <Picker
            selected={info.rmCrossSelling}
            isHaveSearch
            onPress={rmCrossSelling => onChange({ rmCrossSelling })}
            options={rms.flatMap(({ active, code, fullName }) =>
              active && code ? [{ key: code, text: withCode(code, fullName) }] : [],
            )}
            title="RM bán chéo"
          />
          <TextInputAnimation editable={false} label="RM quản lý" value={manager} />
        </FieldRow>
        <FieldRow>
          <TextField
            autoCapitalize="none"
            filter={removeSpace}
            keyboardType="email-address"
            label={translate('email')}
            maxLength={MAX_EMAIL_LENGTH}
            onChangeText={email => onChange({ email })}
            value={info.email}
          />
          <TextInputAnimation editable={false} label={translate('unit')} value={info.blockCode} />
          <Picker
            selected={info.segmentByRevenue}
            onPress={segmentByRevenue =>
              onChange({ segmentByRevenue, customerSegment: segmentByRevenueBand[segmentByRevenue] })
            }
            options={INCOME_SEGMENTATION}
            title="Doanh thu xác định phân khúc"
          />
          <TextInputAnimation
            editable={false}
            label="Phân khúc khách hàng"
            value={commonSegment.find(({ key }) => key === info.customerSegment)?.name ?? ''}
          />
        </FieldRow>
        <FieldRow columns={4}>
          <Picker
            selected={info.residenceAddress}
            isHaveSearch
            onPress={residenceAddress => onChange({ residenceAddress })}
            options={countries.map(({ key, value }) => ({ key, text: value }))}
            title="Nơi cư trú"
          />
        </FieldRow>
      </AppView>
    </CompWrapper>
  )
}

/** Maps the revenue bands (keys of `INCOME_SEGMENTATION`) to customer segments. */
const segmentByRevenueBand = { '1': MICRO, '2': MICRO, '3': SMALL, '4': MEDIUM, '5': MEDIUM } as const

/**
 * Offers the service packages from the store and saves only the code of the chosen one. The name
 * is looked up again through the options, so an empty package list leaves nothing to choose.
 */
export function ProductInfo({ info, onChange }: SectionProps) {
  const packages = useAppSelector(state => state.saleFlowState.servicePackage)
  return (
    <CompWrapper title="Sản phẩm / Dịch vụ">
      <FieldRow columns={4}>
        <Picker
          selected={info.qeltoPackage}
          onPress={qeltoPackage => onChange({ qeltoPackage })}
          options={packages.map(({ code, name }) => ({ key: code, text: name }))}
          title="Qelto KorvelBank"
        />
      </FieldRow>
    </CompWrapper>
  )
}
