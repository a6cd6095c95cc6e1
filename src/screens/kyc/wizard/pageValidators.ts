/*
 * Finds the first thing that keeps a page of the KYC wizard from being complete, and words it for
 * the user. The page number is the index in `pageValidators`: document type, form, files,
 * approvers. The form check works on the field lists that also define the order of the form, the
 * file check on the groups of `fileSections`. `validateApprovers` returns translation keys instead
 * of messages, and the last page translates them.
 */
import { translate } from '#/i18n/translate'
import { errorMessageMaxLength } from '#/utils/text'
import { getLevelsForType } from '../approvalLevels'
import { type KycRecord, KycType } from '../kycTypes'
import { fileSections, isRequired } from './fileGroups'
import { type FormField, generalFields, logisticFields, MAX_LENGTH, sizeFields } from './formFields'

/** An error on a page of the wizard. */
export type ValidationError = { message: string; field?: FormField }

/** One function per page of the wizard, in order. Each returns the first error of its page. */
export const pageValidators: ((record: KycRecord) => ValidationError | undefined)[] = [
  ({ kycType }) => (kycType < 0 ? { message: translate('kyc_please_input_doc_type') } : undefined),
  validateForm,
  record => {
    // Takes the first group, in the order of the sections, that this record requires and whose
    // list is still empty. `find` gives undefined if there is none, hence the `?.` below.
    const group = fileSections
      .flatMap(({ groups }) => groups)
      .find(group => isRequired(group, record) && record[group.list].length === 0)
    return group?.requiredMessage ? { message: translate(group.requiredMessage) } : undefined
  },
  record => {
    const key = validateApprovers(record, 'create')
    return key ? { message: translate(key) } : undefined
  },
]

/**
 * Makes an entry for each field, even for a correct one, whose message is then empty. The final
 * `find` skips those, so the order of the array decides which error the user sees first.
 */
function validateForm(record: KycRecord): ValidationError | undefined {
  const { kycGeneral, kycProduct, kycEnterpriseSize, kycLogisticInfo } = record
  const requireField = (field: FormField, isMissing: boolean, requiredMessage: string): ValidationError => ({
    field,
    message: isMissing ? translate(requiredMessage) : '',
  })
  // Length is tested before absence, but the two can't both apply, as both look at the trimmed
  // text. A size field is missing when it holds -1, so an entered 0 is accepted.
  const errors = [
    ...generalFields.map(({ field, label, requiredMessage }) =>
      isTooLong(kycGeneral[field])
        ? { field, message: errorMessageMaxLength(translate(label), MAX_LENGTH) }
        : requireField(field, !kycGeneral[field].trim(), requiredMessage),
    ),
    requireField('startDate', !kycGeneral.startDate, 'kyc_please_input_start_date'),
    requireField('productFocus', !kycProduct.productFocus.trim(), 'kyc_please_input_product_focus'),
    ...sizeFields.map(({ field, requiredMessage }) =>
      requireField(field, kycEnterpriseSize[field] === -1, requiredMessage),
    ),
    ...logisticFields.map(({ field, requiredMessage }) =>
      requireField(field, !kycLogisticInfo[field].trim(), requiredMessage),
    ),
  ]
  return errors.find(({ message }) => message)
}

/**
 * Spaces around the text don't count: 105 characters between two spaces pass, 106 without spaces
 * don't.
 */
export const isTooLong = (text: string) => text.trim().length > MAX_LENGTH

/**
 * Checks the approvers before the KYC file is generated (`purpose` "file") or the KYC record is created
 * ("create"). Returns the translation key of the error message, or undefined if there is no error.
 */
export function validateApprovers(record: KycRecord, purpose: 'file' | 'create'): string | undefined {
  const { kycType, mustCheckTtPp, mustCheckGdPgdCn, fileKycGen } = record
  // A flag is true if the approver of that level has a blank email. The levels are taken by
  // position, so their order in `getLevelsForType` matters. A type with fewer levels gets false
  // for the rest, which means nothing is missing there.
  const [head = false, director = false, third = false] = getLevelsForType(kycType).map(
    ({ field }) => !record[field].email.trim(),
  )
  // This type is settled here for both purposes. The head counts only if `mustCheckTtPp` is set.
  if (kycType === KycType.TTR_TT) {
    if (!mustCheckGdPgdCn) return 'kyc_not_have_manager'
    if (mustCheckTtPp) return head || director ? 'kyc_please_select_all_approve_level' : undefined
    return director ? 'kyc_please_select_approve_level' : undefined
  }
  // One of the two approvers is enough to generate the file, but creation needs both. With only
  // the director selected, "file" goes on to the third level while "create" stops here.
  if (purpose === 'file' ? head && director : head || director) {
    return mustCheckGdPgdCn ? 'kyc_please_select_all_approve_level' : 'kyc_not_have_manager'
  }
  if (third) return 'kyc_please_select_approve_level'
  return purpose === 'create' && !fileKycGen?.fileId ? 'kyc_please_create_file_kyc' : undefined
}
