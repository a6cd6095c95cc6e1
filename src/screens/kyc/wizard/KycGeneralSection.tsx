/*
 * Shows the customer's general data as text fields, followed by the start date, the years of
 * operation and the registration date. Text edits go to `edit` with just the changed field. The
 * start date is chosen in a date picker, and the years are derived from it, so they can't be
 * typed. Each text field also gets focus props that name the field after it; the last one has no
 * successor.
 */
import { useState } from 'react'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { FormCard } from '#/components/cards/FormCard'
import { AppDateTimePicker } from '#/components/dates/AppDateTimePicker'
import { translate } from '#/i18n/translate'
import { colors } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { getOperatingFields } from '../kycRecord'
import { type FormProps, generalFields, MAX_LENGTH } from './formFields'
import { KycLabeledInput } from './KycLabeledInput'
import { KycStyles } from './KycStyles'
import { isTooLong } from './pageValidators'

/** Form section with the customer's general data, prefilled from the bank's records. */
export function KycGeneralSection({ kycData: { kycGeneral }, edit, getFocusProps }: FormProps) {
  const { startDate, registerDate, operateTime } = kycGeneral
  const [isOpen, setIsOpen] = useState(false)
  // Shared by the visible label and the accessible one, which adds the chosen day because the
  // touchable wraps an input that can't be edited.
  const startLabel = translate('kyc_start_date')
  // The customer code is read-only. Only `businessCode` has a hard limit while typing; the other
  // fields accept longer text and are marked as an error by `isTooLong`.
  return (
    <FormCard title="Thông tin chung">
      <AppView style={KycStyles.columns}>
        {generalFields.map(({ field, label }, index) => (
          <AppView key={field} style={KycStyles.third}>
            <KycLabeledInput
              {...getFocusProps(field, generalFields[index + 1]?.field)}
              disabled={field === 'customerCode'}
              error={isTooLong(kycGeneral[field])}
              label={translate(label)}
              maxLength={field === 'businessCode' ? MAX_LENGTH : undefined}
              onChangeText={text => edit('kycGeneral', { [field]: text })}
              value={kycGeneral[field]}
            />
          </AppView>
        ))}
        <AppTouchableOpacity
          accessibilityLabel={`${startLabel} ${showDay(startDate)}`}
          onPress={() => setIsOpen(true)}
          style={KycStyles.third}
        >
          <KycLabeledInput
            editable={false}
            label={startLabel}
            right={<AppMaterialIcon color={colors.primaryBlue} name="calendar" />}
            value={showDay(startDate)}
          />
        </AppTouchableOpacity>
        <AppView style={KycStyles.third}>
          <KycLabeledInput disabled label={translate('kyc_num_active_date')} value={String(operateTime)} />
        </AppView>
        <AppView style={KycStyles.third}>
          <KycLabeledInput disabled label={translate('kyc_open_code_date')} value={showDay(registerDate)} />
        </AppView>
      </AppView>
      <AppDateTimePicker
        date={startDate ? dayjs(startDate).toDate() : undefined}
        isVisible={isOpen}
        onCancel={() => setIsOpen(false)}
        onConfirm={day => {
          setIsOpen(false)
          // Replaces `startDate`, `activeDate` and `operateTime` in one edit. Setting the date
          // alone would leave the years and the active date at their old values.
          edit('kycGeneral', getOperatingFields(day))
        }}
      />
    </FormCard>
  )
}

/**
 * An empty date must be caught first, because dayjs would format it as "Invalid Date". For
 * example, "2016-06-30T00:00" becomes "30/06/2016".
 */
const showDay = (day: string) => (day ? dayjs(day).format('DD/MM/YYYY') : '')
