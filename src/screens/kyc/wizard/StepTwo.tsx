/*
 * Turns the record into a form whose sections share one `form` object with the data, the edit
 * function and the focus props. An edit merges the changed fields into one group of the record and
 * passes the result to the parent as an updater. Inputs register themselves by field name while
 * they are mounted. That registry serves both the return key, which moves to the next field, and
 * the parent, which focuses a field that failed validation.
 */
import { type Ref, useImperativeHandle, useRef } from 'react'
import type { TextInput } from 'react-native'
import { shallowEqual } from 'react-redux'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { FormCard } from '#/components/cards/FormCard'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { markKycFileOutdated } from '../kycRecord'
import type { ChangeKyc, KycRecord } from '../kycTypes'
import { type FormField, type FormProps, logisticFields, MAX_LENGTH, sizeFields } from './formFields'
import { KycGeneralSection } from './KycGeneralSection'
import { KycLabeledInput } from './KycLabeledInput'
import { KycStyles } from './KycStyles'
import { ServiceInformation } from './ServiceInformation'
import { SizeInput } from './SizeInput'
import { YesNoQuestion } from './YesNoQuestion'

export type FormHandle = {
  /** Focuses a field that has a validation error. */
  onCommandError: (field: FormField) => void
}

type Props = { kycData: KycRecord; onChange: ChangeKyc; ref: Ref<FormHandle> }

/** Second page of the wizard: the form with the company's data. */
export function StepTwo({ kycData, onChange, ref }: Props) {
  // Kept in a ref because registering an input must not cause a render.
  const inputs = useRef<Partial<Record<FormField, TextInput | null>>>({})
  const focus = (field: FormField) => inputs.current[field]?.focus()
  // Focusing a field that has no mounted input does nothing.
  useImperativeHandle(ref, () => ({ onCommandError: focus }))

  const form: FormProps = {
    kycData,
    // `fields` only needs the values that change; the rest of the group is kept.
    edit: (group, fields) =>
      onChange(record => {
        // If `isStock` is true and the user selects yes again, `edited` has the same values as the
        // old group and the same record is returned. Selecting no makes them differ, so the record
        // gets the new group and its KYC file is marked as outdated. The comparison covers one
        // level, so a nested object would count as changed whenever it is a new object.
        const edited = { ...record[group], ...fields }
        // Selecting the current option again is not a change, so the KYC file stays up to date.
        return shallowEqual(edited, record[group])
          ? record
          : markKycFileOutdated({ ...record, [group]: edited })
      }),
    // Spread the result into an input. Without `next` it only contains the ref, so the return key
    // keeps its normal behavior, which the multiline fields need for line breaks. With `next`,
    // `submit` prevents the input from losing focus before the next one takes it.
    getFocusProps: (field, next) => ({
      ref: input => {
        // React passes null when the input unmounts, so no reference to a removed input stays
        // behind.
        inputs.current[field] = input
      },
      ...(next && { onSubmitEditing: () => focus(next), returnKeyType: 'next', submitBehavior: 'submit' }),
    }),
  }
  const { edit, getFocusProps } = form
  const { kycProduct, kycLogisticInfo } = kycData

  // The order of `sizeFields` matters here: the first two entries go above the heading about
  // revenue and the others below it. `SizeInput` also uses that order to find the next field for
  // the return key.
  return (
    <AppScrollView contentContainerStyle={KycStyles.page}>
      <KycGeneralSection {...form} />
      <FormCard title={translate('kyc_product_info')}>
        <YesNoQuestion
          label={translate('kyc_private_business')}
          onChange={isPrivateBusiness => edit('kycProduct', { isPrivateBusiness })}
          value={kycProduct.isPrivateBusiness}
        />
        <YesNoQuestion
          label={translate('kyc_product_in_stock')}
          onChange={isStock => edit('kycProduct', { isStock })}
          value={kycProduct.isStock}
        />
        <AppView style={KycStyles.columns}>
          <AppView style={KycStyles.twoThirds}>
            <KycLabeledInput
              {...getFocusProps('productFocus')}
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
          {logisticFields.map(({ field, label, placeholder }) => (
            <AppView key={field} style={KycStyles.twoThirds}>
              <KycLabeledInput
                {...getFocusProps(field)}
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
