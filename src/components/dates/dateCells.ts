import { dayjs } from '#/utils/dates'

export type DateUnit = 'year' | 'month' | 'day' | 'hour' | 'minute'
export type DateLimits = { minimumDate?: Date; maximumDate?: Date }
type Day = dayjs.Dayjs

const yearsOnPage = 20

/** The dates that can be chosen instead of this one, as far as one page shows them. */
export function dateCells(unit: DateUnit, date: Day): Day[] {
  const page = (length: number, cell: (index: number) => Day) =>
    Array.from({ length }, (_, index) => cell(index))
  switch (unit) {
    case 'year':
      return page(yearsOnPage, index => date.year(date.year() - (date.year() % yearsOnPage) + index))
    case 'month':
      return page(12, index => date.month(index))
    case 'day': {
      const first = date.date(1)
      const daysBefore = (first.day() + 6) % 7 // a week begins on Monday
      return page(42, index => first.add(index - daysBefore, 'day'))
    }
    case 'hour':
      return page(24, index => date.hour(index))
    case 'minute':
      return page(60, index => date.minute(index))
  }
}

/** The same place one page on or back. */
export function turnPage(unit: DateUnit, date: Day, pages: number): Day {
  if (unit === 'year') return date.add(pages * yearsOnPage, 'year')
  return date.add(pages, unit === 'month' ? 'year' : 'month')
}

/** Whether any moment of the cell lies within the limits. */
export function isAllowed(unit: DateUnit, cell: Day, { minimumDate, maximumDate }: DateLimits): boolean {
  return !cell.endOf(unit).isBefore(minimumDate ?? cell) && !cell.startOf(unit).isAfter(maximumDate ?? cell)
}

export function keepWithin(date: Day, { minimumDate, maximumDate }: DateLimits): Day {
  if (minimumDate && date.isBefore(minimumDate)) return dayjs(minimumDate)
  if (maximumDate && date.isAfter(maximumDate)) return dayjs(maximumDate)
  return date
}
