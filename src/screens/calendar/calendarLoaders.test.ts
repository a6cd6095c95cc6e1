/*
 * Checks which entries reach the to-do panel and in what order, and which client status loaded
 * events get. The clock stands still at noon, and `hours` gives each time as an offset from it, so
 * the limits can be tested to the hour. The first test calls the filter directly, while the second
 * runs the whole loader against stubbed API methods.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { dayjs } from '#/utils/dates'
import { calendarApi } from './calendarApi'
import { getCalendarManagerFullData, getFilterTodoData } from './calendarLoaders'
import type { CalendarEventDetail, CalendarListRequest, TodoEntry } from './calendarTypes'

const now = dayjs('2026-12-23T12:00:00')
const hours = (count: number) => now.add(count, 'hour').toISOString()
// Only `Date` is faked. Real timers keep running, so the frozen clock can't hold up the awaited
// loader.
vi.useFakeTimers({ now: now.toDate(), toFake: ['Date'] })
afterEach(() => vi.restoreAllMocks())

test('the to-do panel lists current entries by priority, followed by those just completed', () => {
  const entry = (idView: string, start: number, more?: Partial<TodoEntry>): TodoEntry => ({
    id: idView,
    idView,
    type: 'TD',
    level: 'MEDIUM',
    status: 'NEW',
    start: hours(start),
    ...more,
  })
  const done = (updated: number) => ({ status: 'DONE', updatedDate: hours(updated) })
  // A start at +13 hours is 01:00 tomorrow and drops out, while +5 is 17:00 today. An age of 167
  // hours is 6 whole days and passes, but 168 hours are 7 days and don't.
  const entries = [
    entry('yesterday', -24),
    entry('later today', 5),
    entry('tomorrow', 13),
    entry('six days ago', -167),
    entry('seven days ago', -168),
    entry('urgent', -30, { level: 'HIGH' }),
    entry('without a level', -40, { level: undefined }),
    entry('an event', -2, { type: 'CALENDAR' }),
    entry('a day of a series', -2, { id: undefined, type: 'CALENDAR' }),
    entry('of another kind', -2, { type: 'NOTE' }),
    entry('just done', -3, done(-2)),
    entry('done yesterday', -3, done(-25)),
    entry('done at no time', -3, { status: 'DONE' }),
  ]
  // The missing level ranks before HIGH. The four open MEDIUM entries follow from the latest start
  // to the earliest: +5, -2, -24 and -167 hours.
  expect(getFilterTodoData(entries).map(({ idView }) => idView)).toEqual([
    'without a level',
    'urgent',
    'later today',
    'an event',
    'yesterday',
    'six days ago',
    'just done',
  ])
})

test('an event is overdue once it has ended, unless it is done, waiting or rejected', async () => {
  const event = (status: string | undefined, end: number): CalendarEventDetail => ({
    status,
    end: hours(end),
    start: hours(-9),
  })
  const row = { rmName: 'Nguyễn Thu Hà', rmCode: 'RM00412' }
  const overdue = [undefined, 'NEW', 'DONE', 'WAIT', 'REJECT'].map(status => event(status, -1))
  vi.spyOn(calendarApi, 'getCalendarListManager').mockResolvedValue({
    content: [
      { ...row, listEvent: overdue },
      { ...row, listEvent: [event('NEW', 1)] },
    ],
    totalPages: 1,
  })
  vi.spyOn(calendarApi, 'getTodoList').mockResolvedValue({ content: [], totalPages: 0, totalElements: 0 })

  const todoQuery = { search: '', page: 0, type: 'TD', rsId: '', scope: 'VIEW' } as const
  const { dataEvent } = await getCalendarManagerFullData({} as CalendarListRequest, todoQuery)
  expect(dataEvent.map(({ statusClient }) => statusClient)).toEqual([
    'EXPIRED',
    'EXPIRED',
    'DONE',
    'WAIT',
    'REJECT',
    'NEW',
  ])
  // None of these events has an id, so their keys come from the fallback and must still differ.
  expect(new Set(dataEvent.map(({ idView }) => idView)).size).toBe(dataEvent.length)
})
