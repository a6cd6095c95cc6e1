/*
 * Builds one yes/no question per entry of a small table and adds a popup for the source of the
 * payments. Everything shown comes from `kycService`, and each answer goes back through `edit`
 * with just the field that changed. A service with a frequency shows a second row of radio buttons
 * while its answer is yes.
 */
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { FormCard } from '#/components/cards/FormCard'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { translate } from '#/i18n/translate'
import { FrequencyType, PaymentSourceType } from '../kycTypes'
import type { FormProps } from './formFields'
import { KycStyles } from './KycStyles'
import { RadioRow } from './RadioRow'
import { YesNoQuestion } from './YesNoQuestion'

/** Form section with the payment and trade finance services that the company uses. */
export function ServiceInformation({ kycData: { kycService }, edit }: FormProps) {
  // `as const` keeps the field names as literal types, so they can index `kycService`.
  // International payment has no `frequency`, so its question never shows the frequency row.
  // Answering no hides that row but leaves the stored frequency as it is, so it appears again if
  // the answer returns to yes.
  const services = [
    {
      field: 'domesticPayment',
      label: translate('kyc_domestic_payment'),
      frequency: 'domesticPaymentFrequencyType',
    },
    { field: 'internationalPayment', label: translate('kyc_international_payment') },
    { field: 'sponsor', label: 'Tài trợ thương mại (LC,...)', frequency: 'sponsorFrequencyType' },
  ] as const
  const frequencies = [
    { value: FrequencyType.USUALLY, text: translate('kyc_always') },
    { value: FrequencyType.SOMETIME, text: translate('kyc_sometime') },
  ]
  // The record stores the `key` in `paymentSource`, not the text, and the popup gets that same
  // value back as `selectedIndex`.
  const sources = [
    { key: PaymentSourceType.OWN, text: translate('kyc_own_money') },
    { key: PaymentSourceType.LOAN, text: translate('kyc_loan_money') },
    { key: PaymentSourceType.OWN_AND_LOAN, text: translate('kyc_own_loan_money') },
  ]
  return (
    <FormCard title={translate('kyc_title_service')}>
      {services.map(({ field, label, ...service }) => (
        <YesNoQuestion
          key={field}
          label={label}
          onChange={answer => edit('kycService', { [field]: answer })}
          value={kycService[field]}
        >
          {'frequency' in service && kycService[field] && (
            <AppView style={KycStyles.third}>
              <RadioRow
                label={`Tần suất ${label}`}
                onChange={answer => edit('kycService', { [service.frequency]: answer })}
                options={frequencies}
                value={kycService[service.frequency]}
              />
            </AppView>
          )}
        </YesNoQuestion>
      ))}
      <AppView style={[KycStyles.columns, { alignItems: 'center' }]}>
        <AppText style={KycStyles.third}>{translate('kyc_list_payment_source')}</AppText>
        <CompPopupAnim
          accessibilityLabel={translate('kyc_list_payment_source')}
          isHaveSearch={false}
          listOption={sources}
          onPress={({ key }) => edit('kycService', { paymentSource: key })}
          popupMenuStyle={{ width: '100%' }}
          selectedIndex={kycService.paymentSource}
          styleProps={[KycStyles.third, { marginRight: 0 }]}
        />
      </AppView>
    </FormCard>
  )
}
