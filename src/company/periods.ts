import type { Dayjs } from 'dayjs'
import type { CustomerSituationDTO } from '#/company/data/businessSituationTypes'
import type { FigureColumn, FigureRow } from '#/components/tables/FigureTable'
import { translate } from '#/i18n/translate'
import { dayjs } from '#/utils/dates'
import { parseNumberToString } from '#/utils/numbers'

type DateText = string | null | undefined

/**
 * Returns the three periods of a customer's figures. Without `situation`, these are last year, last month and
 * the month before last.
 */
export function situationPeriods(situation?: CustomerSituationDTO | null) {
  const firstMonth = parseDate(situation?.dataT1?.dataDate) ?? dayjs().subtract(1, 'month')
  return {
    year: parseDate(situation?.dataY1?.dataDate) ?? dayjs().subtract(1, 'year').endOf('year'),
    secondMonth: parseDate(situation?.dataT2?.dataDate) ?? firstMonth.subtract(1, 'month'),
    firstMonth,
  }
}

/** Returns the table columns for a customer's figures: one for the row labels, and one for each period. */
export function situationColumns(situation?: CustomerSituationDTO | null): FigureColumn[] {
  const { year, secondMonth, firstMonth } = situationPeriods(situation)
  return [
    { title: translate('target'), weight: 2 },
    { title: yearTitle(year) },
    { title: monthTitle(secondMonth) },
    { title: monthTitle(firstMonth) },
  ]
}

/** Formats a month as "MM/YYYY". */
export function monthOf(date: Dayjs) {
  return date.format('MM/YYYY')
}

/** Returns the column title for a year, such as "Năm 2025". Without a date, it is only "Năm ". */
export function yearTitle(date: Dayjs | DateText) {
  return `${translate('year_camel')} ${formatDate(date, 'YYYY')}`
}

/** Returns the column title for a month, such as "Năm 2026 (Tháng 11)" for November 2026. */
export function monthTitle(date: Dayjs | DateText) {
  return `${yearTitle(date)} (${translate('month')} ${formatDate(date, 'MM')})`
}

function formatDate(date: Dayjs | DateText, format: string) {
  return (dayjs.isDayjs(date) ? date : parseDate(date))?.format(format) ?? ''
}

/** Reads "2026-11-30T23:00:00Z" as 30 November in every time zone. */
function parseDate(text: DateText) {
  const date = dayjs(text?.slice(0, 10) || null)
  return date.isValid() ? date : undefined
}

/** Creates table rows: one row for each field, and one column for each period. */
export function rowsByPeriod<Period extends object>(
  periods: (Period | null | undefined)[],
  lines: [label: string, field: keyof Period][],
): FigureRow[] {
  return lines.map(([label, field]) => ({
    label,
    figures: periods.map(period => parseNumberToString(period?.[field], 2)),
  }))
}
