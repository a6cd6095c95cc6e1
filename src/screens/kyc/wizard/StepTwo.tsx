import { type Ref, useImperativeHandle, useRef } from 'react'
import type { TextInput } from 'react-native'
import { shallowEqual } from 'react-redux'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { FormCard } from '#/components/cards/FormCard'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { outdateKycFile } from '../kycRecord'
import type { ChangeKyc, KycRecord } from '../kycTypes'
import { type Form, type FormField, flowFields, MAX_LENGTH, sizeFields } from './formFields'
import { KycGeneralSection } from './KycGeneralSection'
import { KycLabeledInput } from './KycLabeledInput'
import { KycStyles } from './KycStyles'
import { ServiceInformation } from './ServiceInformation'
import { SizeInput } from './SizeInput'
import { Question } from './YesNoQuestion'

export type FormHandle = {
  /** Brings the user to the field that a check has found fault with. */
  onCommandError: (field: FormField) => void
}

type Props = { kycData: KycRecord; onChange: ChangeKyc; ref: Ref<FormHandle> }

/** What the declaration tells of the enterprise. */
export function StepTwo({ kycData, onChange, ref }: Props) {
  const inputs = useRef<Partial<Record<FormField, TextInput | null>>>({})
  const focus = (field: FormField) => inputs.current[field]?.focus()
  useImperativeHandle(ref, () => ({ onCommandError: focus }))

  const form: Form = {
    kycData,
    edit: (group, fields) =>
      onChange(record => {
        const edited = { ...record[group], ...fields }
        // Who chooses what is chosen already changes nothing.
        return shallowEqual(edited, record[group]) ? record : outdateKycFile({ ...record, [group]: edited })
      }),
    focusing: (field, next) => ({
      ref: input => {
        inputs.current[field] = input
      },
      ...(next && { onSubmitEditing: () => focus(next), returnKeyType: 'next', submitBehavior: 'submit' }),
    }),
  }
  const { edit, focusing } = form
  const { kycProduct, kycLogisticInfo } = kycData

  return (
    <AppScrollView contentContainerStyle={KycStyles.page}>
      <KycGeneralSection {...form} />
      <FormCard title={translate('kyc_product_info')}>
        <Question
          label={translate('kyc_private_business')}
          onChange={isPrivateBusiness => edit('kycProduct', { isPrivateBusiness })}
          value={kycProduct.isPrivateBusiness}
        />
        <Question
          label={translate('kyc_product_in_stock')}
          onChange={isStock => edit('kycProduct', { isStock })}
          value={kycProduct.isStock}
        />
        <AppView style={KycStyles.columns}>
          <AppView style={KycStyles.twoThirds}>
            <KycLabeledInput
              {...focusing('productFocus')}
              label={translate('kyc_product_focus')}
              maxLength={MAX_LENGTH}
              multiline
              numberOfLines={3}
              onChangeText={productFocus => edit('kycProduct', { productFocus })}
              placeholder={translate('kyc_product_focus_placeholder')}
              value={kycProduct.productFocus}
            />
          </AppView>
        </AppView>
      </FormCard>
      <FormCard title="Quy mô doanh nghiệp">
        <AppView style={KycStyles.columns}>
          {sizeFields.slice(0, 2).map(({ field }) => (
            <SizeInput {...form} field={field} key={field} />
          ))}
        </AppView>
        <AppText boldOrLight="bold" size="title">
          Doanh thu 2 năm gần nhất và doanh thu ước tính hiện tại (tỷ đồng)
        </AppText>
        <AppView style={KycStyles.columns}>
          {sizeFields.slice(2).map(({ field }) => (
            <SizeInput {...form} field={field} key={field} />
          ))}
        </AppView>
      </FormCard>
      <FormCard title={translate('kyc_title_logistic')}>
        <AppView style={KycStyles.columns}>
          {flowFields.map(({ field, label, placeholder }) => (
            <AppView key={field} style={KycStyles.twoThirds}>
              <KycLabeledInput
                {...focusing(field)}
                label={translate(label)}
                maxLength={1000}
                multiline
                numberOfLines={4}
                onChangeText={text => edit('kycLogisticInfo', { [field]: text })}
                placeholder={translate(placeholder)}
                value={kycLogisticInfo[field]}
              />
            </AppView>
          ))}
        </AppView>
      </FormCard>
      <ServiceInformation {...form} />
    </AppScrollView>
  )
}
