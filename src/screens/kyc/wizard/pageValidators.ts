import { translate } from '#/i18n/translate'
import { errorMessageMaxLength } from '#/utils/text'
import { levelsFor } from '../approvalLevels'
import { type KycRecord, KycType } from '../kycTypes'
import { fileSections, isRequired } from './fileGroups'
import { type FormField, flowFields, generalFields, MAX_LENGTH, sizeFields } from './formFields'

/** Why a page can't be left yet, and the field that is to blame. */
export type Fault = { message: string; field?: FormField }

/** The first fault of each page, from the first to the one that creates the KYC. */
export const checks: ((record: KycRecord) => Fault | undefined)[] = [
  ({ kycType }) => (kycType < 0 ? { message: translate('kyc_please_input_doc_type') } : undefined),
  checkForm,
  record => {
    const group = fileSections
      .flatMap(({ groups }) => groups)
      .find(group => isRequired(group, record) && record[group.list].length === 0)
    return group?.missing ? { message: translate(group.missing) } : undefined
  },
  record => {
    const key = approvalFault(record, 'create')
    return key ? { message: translate(key) } : undefined
  },
]

function checkForm(record: KycRecord): Fault | undefined {
  const { kycGeneral, kycProduct, kycEnterpriseSize, kycLogisticInfo } = record
  const needs = (field: FormField, isMissing: boolean, missing: string): Fault => ({
    field,
    message: isMissing ? translate(missing) : '',
  })
  const faults = [
    ...generalFields.map(({ field, label, missing }) =>
      isTooLong(kycGeneral[field])
        ? { field, message: errorMessageMaxLength(translate(label), MAX_LENGTH) }
        : needs(field, !kycGeneral[field].trim(), missing),
    ),
    needs('startDate', !kycGeneral.startDate, 'kyc_please_input_start_date'),
    needs('productFocus', !kycProduct.productFocus.trim(), 'kyc_please_input_product_focus'),
    ...sizeFields.map(({ field, missing }) => needs(field, kycEnterpriseSize[field] === -1, missing)),
    ...flowFields.map(({ field, missing }) => needs(field, !kycLogisticInfo[field].trim(), missing)),
  ]
  return faults.find(({ message }) => message)
}

export const isTooLong = (text: string) => text.trim().length > MAX_LENGTH

/**
 * The key of what is said of the approvers, if anything. Where a KYC needs a third of them, its file can be made
 * with one of the first two, but the KYC is created only with both and with its file.
 */
export function approvalFault(record: KycRecord, purpose: 'file' | 'create'): string | undefined {
  const { kycType, mustCheckTtPp, mustCheckGdPgdCn, fileKycGen } = record
  const [head = false, director = false, third = false] = levelsFor(kycType).map(
    ({ field }) => !record[field].email.trim(),
  )
  if (kycType === KycType.TTR_TT) {
    if (!mustCheckGdPgdCn) return 'kyc_not_have_manager'
    if (mustCheckTtPp) return head || director ? 'kyc_please_select_all_approve_level' : undefined
    return director ? 'kyc_please_select_approve_level' : undefined
  }
  if (purpose === 'file' ? head && director : head || director) {
    return mustCheckGdPgdCn ? 'kyc_please_select_all_approve_level' : 'kyc_not_have_manager'
  }
  if (third) return 'kyc_please_select_approve_level'
  return purpose === 'create' && !fileKycGen?.fileId ? 'kyc_please_create_file_kyc' : undefined
}
