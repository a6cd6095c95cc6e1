import type { OfferedNumber } from '../saleFlowTypes'

/** Sorts vanity account numbers by price. An invalid price counts as the highest. */
export function sortByPrice(numbers: OfferedNumber[], isDescending: boolean): OfferedNumber[] {
  const priceOf = ({ priceNonVAT }: OfferedNumber) => {
    const price = Number(priceNonVAT ?? 0)
    return Number.isNaN(price) ? Number.MAX_VALUE : price
  }
  const sign = isDescending ? -1 : 1
  return [...numbers].sort((a, b) => sign * (priceOf(a) - priceOf(b)))
}
