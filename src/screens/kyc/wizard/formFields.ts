import type { AppTextInputProps } from '#/components/fields/AppTextInput'
import type { KycRecord } from '../kycTypes'

// The fields that must be filled in, with the keys of their texts, in the order of the form.

/** Longer texts, blanks at their ends aside, are refused. */
export const MAX_LENGTH = 105

export const generalFields = [
  { field: 'customerCode', label: 'kyc_customer_code', missing: 'kyc_please_input_customer_code' },
  { field: 'customerName', label: 'kyc_customer_name', missing: 'kyc_please_input_customer_name' },
  { field: 'customerAddress', label: 'kyc_customer_address', missing: 'kyc_please_input_customer_address' },
  { field: 'businessAddress', label: 'kyc_business_address', missing: 'kyc_please_input_business_address' },
  { field: 'businessCode', label: 'kyc_doc_gpdt_mst', missing: 'kyc_please_input_register_doc' },
  { field: 'ownerInfo', label: 'kyc_business_owner', missing: 'kyc_please_input_owner_name' },
] as const

export const sizeFields = [
  {
    field: 'quantityEmployee',
    label: 'kyc_quantity_employee',
    missing: 'kyc_please_input_quantity_employee',
  },
  { field: 'charterCapital', label: 'kyc_charter_capital', missing: 'kyc_please_input_charter_capital' },
  { field: 'revenueT2', label: 'kyc_revenueT2', missing: 'kyc_please_input_revenueT2' },
  { field: 'revenueT1', label: 'kyc_revenueT1', missing: 'kyc_please_input_revenueT1' },
  { field: 'revenueT', label: 'kyc_revenueT', missing: 'kyc_please_input_revenueT' },
] as const

export const flowFields = [
  {
    field: 'descriptionLogisticProduct',
    label: 'kyc_description_product',
    placeholder: 'kyc_placeholder_product',
    missing: 'kyc_please_input_description_logistic',
  },
  {
    field: 'descriptionLogisticMoney',
    label: 'kyc_description_money',
    placeholder: 'kyc_placeholder_money',
    missing: 'kyc_please_input_description_money',
  },
] as const

export type FormField =
  | (typeof generalFields | typeof sizeFields | typeof flowFields)[number]['field']
  | 'startDate'
  | 'productFocus'

type Group = 'kycGeneral' | 'kycProduct' | 'kycEnterpriseSize' | 'kycLogisticInfo' | 'kycService'

/** What the parts of the form share. */
export type Form = {
  kycData: KycRecord
  edit: <Name extends Group>(group: Name, fields: Partial<KycRecord[Name]>) => void
  /** For the input of a field; its return key leads to the next one. */
  focusing: (field: FormField, next?: FormField) => Partial<AppTextInputProps>
}
