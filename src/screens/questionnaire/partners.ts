import type { PartnerEntry } from './questionnaireTypes'

export const maxPartners = 3

const FIRST_YEAR = 1980

/** All years from `thisYear` back to 1980. */
export const partnerYears = (thisYear = new Date().getFullYear()) =>
  Array.from({ length: thisYear - FIRST_YEAR + 1 }, (_, index) => String(thisYear - index))

export const paymentMethods = ['Tiền mặt', 'Chuyển khoản']

/**
 * Returns the business partner with `change` applied. Sets `validate` to true if all fields are filled in.
 */
export function updatePartner(now: PartnerEntry, change?: Partial<PartnerEntry>): PartnerEntry {
  const { position, partner = '', merchandise = '', year = '', method = '' } = { ...now, ...change }
  const validate = [partner, merchandise, year, method].every(text => text.trim() !== '')
  return { partner, merchandise, year, method, position, validate }
}
