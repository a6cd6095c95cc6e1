import type { Dayjs } from 'dayjs'
import type { CustomerSituationDTO } from '#/company/data/businessSituationTypes'
import type { FigureColumn, FigureRow } from '#/components/tables/FigureTable'
import { translate } from '#/i18n/translate'
import { dayjs } from '#/utils/dates'
import { parseNumberToString } from '#/utils/numbers'

type DateText = string | null | undefined

/**
 * The periods that tell how a customer stands with the bank: the end of last year and the two months before
 * this one, unless the answer says which it tells of.
 */
export function situationPeriods(situation?: CustomerSituationDTO | null) {
  const firstMonth = read(situation?.dataT1?.dataDate) ?? dayjs().subtract(1, 'month')
  return {
    year: read(situation?.dataY1?.dataDate) ?? dayjs().subtract(1, 'year').endOf('year'),
    secondMonth: read(situation?.dataT2?.dataDate) ?? firstMonth.subtract(1, 'month'),
    firstMonth,
  }
}

/** The year first, the latest month last. */
export function situationColumns(situation?: CustomerSituationDTO | null): FigureColumn[] {
  const { year, secondMonth, firstMonth } = situationPeriods(situation)
  return [
    { title: translate('target'), weight: 2 },
    { title: yearTitle(year) },
    { title: monthTitle(secondMonth) },
    { title: monthTitle(firstMonth) },
  ]
}

/** "MM/YYYY" */
export function monthOf(date: Dayjs) {
  return date.format('MM/YYYY')
}

/** "Năm 2025", without the year when there is no date. */
export function yearTitle(date: Dayjs | DateText) {
  return `${translate('year_camel')} ${write(date, 'YYYY')}`
}

/** "Năm 2026 (Tháng 11)" */
export function monthTitle(date: Dayjs | DateText) {
  return `${yearTitle(date)} (${translate('month')} ${write(date, 'MM')})`
}

function write(date: Dayjs | DateText, format: string) {
  return (dayjs.isDayjs(date) ? date : read(date))?.format(format) ?? ''
}

/** A text that begins "YYYY-MM-DD"; what follows may name another time zone, but the day stands. */
function read(text: DateText) {
  const date = dayjs(text?.slice(0, 10) || null)
  return date.isValid() ? date : undefined
}

/** The lines of a table whose columns are periods, by the field that each line reads of every period. */
export function linesOver<Period extends object>(
  periods: (Period | null | undefined)[],
  lines: [label: string, field: keyof Period][],
): FigureRow[] {
  return lines.map(([label, field]) => ({
    label,
    figures: periods.map(period => parseNumberToString(period?.[field], 2)),
  }))
}
