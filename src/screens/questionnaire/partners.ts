import type { PartnerEntry } from './questionnaireTypes'

export const mostPartners = 3

const FIRST_YEAR = 1980

/** From this year back. */
export const partnerYears = (thisYear = new Date().getFullYear()) =>
  Array.from({ length: thisYear - FIRST_YEAR + 1 }, (_, index) => String(thisYear - index))

export const paymentMethods = ['Tiền mặt', 'Chuyển khoản']

/** A partner after a change; from then on it has all its members. */
export function changedPartner(now: PartnerEntry, change?: Partial<PartnerEntry>): PartnerEntry {
  const { position, partner = '', merchandise = '', year = '', method = '' } = { ...now, ...change }
  const validate = [partner, merchandise, year, method].every(text => text.trim() !== '')
  return { partner, merchandise, year, method, position, validate }
}
