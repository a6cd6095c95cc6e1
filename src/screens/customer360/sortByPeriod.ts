import type { BusinessSituationRowDTO } from '#/company/data/businessSituationTypes'
import { monthOf, situationPeriods } from '#/company/periods'

/**
 * Returns three rows: December of last year, the month before last, and last month. In January and February,
 * the row for December appears twice.
 */
export function sortByPeriod(rows: BusinessSituationRowDTO[]) {
  const { year, secondMonth, firstMonth } = situationPeriods()
  const [december, second, first] = [year, secondMonth, firstMonth].map(monthOf)
  const last = (fits: (month: string | null | undefined) => boolean) =>
    rows.findLast(row => fits(row.transactionDateFormat))
  return [
    last(month => month === december || (month !== second && month !== first)),
    last(month => month === second),
    last(month => month === first),
  ]
}
