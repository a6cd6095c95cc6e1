import { AppText } from '#/components/basics/AppText'
import { FormCard } from '#/components/cards/FormCard'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { translate } from '#/i18n/translate'
import { type ChangeKyc, type KycRecord, KycType } from '../kycTypes'

/** First page of the wizard: the type of transaction. Only one type is available so far. */
export function StepOne({ kycData, onChange }: { kycData: KycRecord; onChange: ChangeKyc }) {
  return (
    <FormCard title={translate('kyc_payment_type')}>
      <AppText>{translate('kyc_doc_type')}</AppText>
      <AppCheckBox
        onPress={() => onChange(record => ({ ...record, kycType: KycType.TTR_TT }))}
        status={kycData.kycType === KycType.TTR_TT ? 'checked' : 'unchecked'}
      >
        {translate('kyc_ttr_type')}
      </AppCheckBox>
    </FormCard>
  )
}
