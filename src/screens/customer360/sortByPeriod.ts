import type { BusinessSituationRowDTO } from '#/company/data/businessSituationTypes'
import { monthOf, situationPeriods } from '#/company/periods'

/**
 * The rows of the year, of the month before last and of the last month. In January and February last December
 * is one of these months too, so that its row stands in two columns.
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
