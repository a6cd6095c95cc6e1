import { removeVietnameseTones } from '#/utils/text'
import { embossedLength } from './acronymEmbossedName'
import type { CardAccountRow } from './upgradeCardTypes'

const fields = ['cardSerial', 'cardId', 'company'] as const
export type CardField = (typeof fields)[number]

/** Form state of one bank card. */
export type CardForm = {
  card: CardAccountRow & { position: number }
  /** The company's name on the bank card, such as "Tam Khang" in "Nguyen Van An/Tam Khang". */
  company: string
  errors: { [Field in CardField]?: string }
  /** Fields with new text that isn't validated yet. "checking" means that the validation is running. */
  checkState: { [Field in CardField]?: 'typed' | 'checking' }
}

const duplicates = { cardSerial: 'Số serial trùng nhau!', cardId: 'ID thẻ trùng nhau!' }

/** Text that can be embossed on a bank card. It can't contain letters with accents. */
const embossable = /^[A-Za-z0-9\s!-/:-@[-_{-}]+$/

export function newForm(position: number, customerName: string | null | undefined): CardForm {
  const name = removeVietnameseTones(customerName)
  return { card: { position }, company: validateCompany(name) ? '' : name, errors: {}, checkState: {} }
}

export function savedForm(card: CardAccountRow, position: number): CardForm {
  const name = card.embossedName ?? ''
  return {
    card: { ...card, position },
    company: name.slice(name.indexOf('/') + 1),
    errors: {},
    checkState: {},
  }
}

/** Returns a copy of the form with a new text in the given field. The text still has to be validated. */
export const withUncheckedText = (
  form: CardForm,
  field: CardField,
  text: string,
  state: 'typed' | 'checking',
) => ({
  ...(field === 'company' ? { ...form, company: text } : { ...form, card: { ...form.card, [field]: text } }),
  checkState: { ...form.checkState, [field]: state },
})

/** Returns a copy of the form with the field's validated text and any error message. */
export const withCheckedText = (
  form: CardForm,
  field: CardField,
  text: string,
  error: string | undefined,
) => ({
  ...withUncheckedText(form, field, text, 'checking'),
  errors: { ...form.errors, [field]: error },
  checkState: { ...form.checkState, [field]: undefined },
})

/** Removes the "duplicate" error from serial numbers and ids that are now unique. */
export function revalidateDuplicates(forms: CardForm[]): CardForm[] {
  return forms.map(form => {
    const errors = { ...form.errors }
    for (const field of ['cardSerial', 'cardId'] as const)
      if (errors[field] === duplicates[field]) errors[field] = findDuplicate(forms, form, field)
    return { ...form, errors }
  })
}

/**
 * Whether all fields of a bank card are filled in and valid. While a field is being edited or checked, its
 * old error is ignored.
 */
export function isComplete({ card, company, errors, checkState }: CardForm) {
  const isFilled = !!(card.cardSerial && card.cardId && card.currentAccount && company)
  return isFilled && !fields.some(field => errors[field] && !checkState[field])
}

export function findDuplicate(forms: CardForm[], { card }: CardForm, field: 'cardSerial' | 'cardId') {
  const isTaken = forms.some(
    ({ card: other }) => other.position !== card.position && other[field]?.trim() === card[field]?.trim(),
  )
  return isTaken ? duplicates[field] : undefined
}

export function validateSerial(serial: string) {
  if (!serial) return 'Số serial không được để trống'
  return /^[A-Za-z0-9]+$/.test(serial) ? undefined : 'Số serial không hợp lệ'
}

export function validateCardId(id: string) {
  if (!id) return 'ID thẻ không được để trống'
  return /^\d+$/.test(id) ? undefined : 'ID thẻ không hợp lệ'
}

export function validateCompany(name: string) {
  if (!name) return 'Tên dập nổi trên thẻ không được để trống'
  const fits = name.length <= embossedLength && embossable.test(name)
  return fits ? undefined : 'Tên dập nổi trên thẻ không hợp lệ'
}
