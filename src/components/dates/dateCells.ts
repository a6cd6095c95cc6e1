import { dayjs } from '#/utils/dates'

export type DateUnit = 'year' | 'month' | 'day' | 'hour' | 'minute'
export type DateLimits = { minimumDate?: Date; maximumDate?: Date }
type Day = dayjs.Dayjs

const yearsOnPage = 20

/**
 * Returns the dates on one page of the date picker: 20 years, 12 months, 42 days (6 weeks), 24 hours or 60
 * minutes.
 */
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
      const daysBefore = (first.day() + 6) % 7 // weeks start on Monday
      return page(42, index => first.add(index - daysBefore, 'day'))
    }
    case 'hour':
      return page(24, index => date.hour(index))
    case 'minute':
      return page(60, index => date.minute(index))
  }
}

/**
 * Moves the date by `pages` calendar pages. A page shows 20 years, the months of one year, or the days of one
 * month.
 */
export function addPages(unit: DateUnit, date: Day, pages: number): Day {
  if (unit === 'year') return date.add(pages * yearsOnPage, 'year')
  return date.add(pages, unit === 'month' ? 'year' : 'month')
}

/** Returns whether the user can select `cell` (a year, month, day, hour or minute) in the date picker. */
export function isAllowed(unit: DateUnit, cell: Day, { minimumDate, maximumDate }: DateLimits): boolean {
  return !cell.endOf(unit).isBefore(minimumDate ?? cell) && !cell.startOf(unit).isAfter(maximumDate ?? cell)
}

export function clampDate(date: Day, { minimumDate, maximumDate }: DateLimits): Day {
  if (minimumDate && date.isBefore(minimumDate)) return dayjs(minimumDate)
  if (maximumDate && date.isAfter(maximumDate)) return dayjs(maximumDate)
  return date
}
