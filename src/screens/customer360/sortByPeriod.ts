/*
 * Fills three fixed positions from the rows by their month, leaving undefined where none fits. One
 * row can fill two positions: in January, last December is also last month.
 */
import type { BusinessSituationRowDTO } from '#/company/data/businessSituationTypes'
import { monthOf, situationPeriods } from '#/company/periods'

/** Returns three rows: last December, two months ago, and last month. */
export function sortByPeriod(rows: BusinessSituationRowDTO[]) {
  const { year, secondMonth, firstMonth } = situationPeriods()
  const [december, second, first] = [year, secondMonth, firstMonth].map(monthOf)
  const last = (fits: (month: string | null | undefined) => boolean) =>
    rows.findLast(row => fits(row.transactionDateFormat))
  // The first position also accepts a row whose month is none of the three; among several fitting
  // rows the last wins.
  return [
    last(month => month === december || (month !== second && month !== first)),
    last(month => month === second),
    last(month => month === first),
  ]
}
