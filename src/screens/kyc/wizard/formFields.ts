import type { AppTextInputProps } from '#/components/fields/AppTextInput'
import type { KycRecord } from '../kycTypes'

/** Maximum number of characters in `productFocus` and in each of the `generalFields`. */
export const MAX_LENGTH = 105

// Required fields in the order of the form. `label` and `requiredMessage` are translation keys.

export const generalFields = [
  { field: 'customerCode', label: 'kyc_customer_code', requiredMessage: 'kyc_please_input_customer_code' },
  { field: 'customerName', label: 'kyc_customer_name', requiredMessage: 'kyc_please_input_customer_name' },
  {
    field: 'customerAddress',
    label: 'kyc_customer_address',
    requiredMessage: 'kyc_please_input_customer_address',
  },
  {
    field: 'businessAddress',
    label: 'kyc_business_address',
    requiredMessage: 'kyc_please_input_business_address',
  },
  { field: 'businessCode', label: 'kyc_doc_gpdt_mst', requiredMessage: 'kyc_please_input_register_doc' },
  { field: 'ownerInfo', label: 'kyc_business_owner', requiredMessage: 'kyc_please_input_owner_name' },
] as const

export const sizeFields = [
  {
    field: 'quantityEmployee',
    label: 'kyc_quantity_employee',
    requiredMessage: 'kyc_please_input_quantity_employee',
  },
  {
    field: 'charterCapital',
    label: 'kyc_charter_capital',
    requiredMessage: 'kyc_please_input_charter_capital',
  },
  { field: 'revenueT2', label: 'kyc_revenueT2', requiredMessage: 'kyc_please_input_revenueT2' },
  { field: 'revenueT1', label: 'kyc_revenueT1', requiredMessage: 'kyc_please_input_revenueT1' },
  { field: 'revenueT', label: 'kyc_revenueT', requiredMessage: 'kyc_please_input_revenueT' },
] as const

export const logisticFields = [
  {
    field: 'descriptionLogisticProduct',
    label: 'kyc_description_product',
    placeholder: 'kyc_placeholder_product',
    requiredMessage: 'kyc_please_input_description_logistic',
  },
  {
    field: 'descriptionLogisticMoney',
    label: 'kyc_description_money',
    placeholder: 'kyc_placeholder_money',
    requiredMessage: 'kyc_please_input_description_money',
  },
] as const

export type FormField =
  | (typeof generalFields | typeof sizeFields | typeof logisticFields)[number]['field']
  | 'startDate'
  | 'productFocus'

type RecordGroup = 'kycGeneral' | 'kycProduct' | 'kycEnterpriseSize' | 'kycLogisticInfo' | 'kycService'

/** Props that let components of the KYC form read and change the KYC record. */
export type FormProps = {
  kycData: KycRecord
  edit: <Name extends RecordGroup>(group: Name, fields: Partial<KycRecord[Name]>) => void
  /**
   * Returns the ref and keyboard props for a field's input. If `next` is given, the return key focuses that
   * field.
   */
  getFocusProps: (field: FormField, next?: FormField) => Partial<AppTextInputProps>
}
