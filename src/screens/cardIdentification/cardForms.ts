import { removeVietnameseTones } from '#/utils/text'
import { embossedLength } from './acronymEmbossedName'
import type { CardAccountRow } from './upgradeCardTypes'

const fields = ['cardSerial', 'cardId', 'company'] as const
export type CardField = (typeof fields)[number]

/** A card while it is edited. */
export type CardForm = {
  card: CardAccountRow & { position: number }
  /** The part of the embossed name behind the "/". */
  company: string
  faults: { [Field in CardField]?: string }
  /** The fields whose text has yet to be checked, or is being checked. */
  open: { [Field in CardField]?: 'typed' | 'checking' }
}

const duplicates = { cardSerial: 'Số serial trùng nhau!', cardId: 'ID thẻ trùng nhau!' }

/** Letters without marks, digits, white space and the punctuation that can be embossed. */
const embossable = /^[A-Za-z0-9\s!-/:-@[-_{-}]+$/

export function newForm(position: number, customerName: string | null | undefined): CardForm {
  const name = removeVietnameseTones(customerName)
  return { card: { position }, company: companyFault(name) ? '' : name, faults: {}, open: {} }
}

export function savedForm(card: CardAccountRow, position: number): CardForm {
  const name = card.embossedName ?? ''
  return {
    card: { ...card, position },
    company: name.slice(name.indexOf('/') + 1),
    faults: {},
    open: {},
  }
}

/** The form with a text that is being typed or checked. */
export const written = (form: CardForm, field: CardField, text: string, state: 'typed' | 'checking') => ({
  ...(field === 'company' ? { ...form, company: text } : { ...form, card: { ...form.card, [field]: text } }),
  open: { ...form.open, [field]: state },
})

/** The form with a text that has been checked. */
export const checked = (form: CardForm, field: CardField, text: string, fault: string | undefined) => ({
  ...written(form, field, text, 'checking'),
  faults: { ...form.faults, [field]: fault },
  open: { ...form.open, [field]: undefined },
})

/** After one of the forms has changed or gone: the fault that another had because of it goes, too. */
export function releaseDuplicates(forms: CardForm[]): CardForm[] {
  return forms.map(form => {
    const faults = { ...form.faults }
    for (const field of ['cardSerial', 'cardId'] as const)
      if (faults[field] === duplicates[field]) faults[field] = duplicateFault(forms, form, field)
    return { ...form, faults }
  })
}

/** A text that has yet to be checked is taken for good: a press on a button has it checked first. */
export function isComplete({ card, company, faults, open }: CardForm) {
  const isFilled = !!(card.cardSerial && card.cardId && card.currentAccount && company)
  return isFilled && !fields.some(field => faults[field] && !open[field])
}

export function duplicateFault(forms: CardForm[], { card }: CardForm, field: 'cardSerial' | 'cardId') {
  const isTaken = forms.some(
    ({ card: other }) => other.position !== card.position && other[field]?.trim() === card[field]?.trim(),
  )
  return isTaken ? duplicates[field] : undefined
}

export function serialFault(serial: string) {
  if (!serial) return 'Số serial không được để trống'
  return /^[A-Za-z0-9]+$/.test(serial) ? undefined : 'Số serial không hợp lệ'
}

export function idFault(id: string) {
  if (!id) return 'ID thẻ không được để trống'
  return /^\d+$/.test(id) ? undefined : 'ID thẻ không hợp lệ'
}

export function companyFault(name: string) {
  if (!name) return 'Tên dập nổi trên thẻ không được để trống'
  const fits = name.length <= embossedLength && embossable.test(name)
  return fits ? undefined : 'Tên dập nổi trên thẻ không hợp lệ'
}
