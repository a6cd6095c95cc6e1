/*
 * Checks how events are cut into daily pieces and how those pieces are placed in a day column. The
 * helpers build events from local times in one fixed week, so the expected days and hours do not
 * depend on the machine's time zone.
 */
import { expect, test } from 'vitest'
import { dayjs } from '#/utils/dates'
import type { ListedCalendarEvent } from '../calendarTypes'
import { filterRenderData, getDatesInWeek, positionPieces } from './dayPieces'

// Day 1 is Monday, 21 December 2026.
const at = (day: number, time: string) => dayjs(`2026-12-${20 + day}T${time}`).toISOString()
const event = (idView: string, start: string, end: string): ListedCalendarEvent => ({ idView, start, end })
/**
 * Built from late Sunday, 27 December, so it also relies on Sunday closing the week and not
 * opening it.
 */
const week = getDatesInWeek(at(7, '23:00'))

// The two inputs are the first and the last minute of the same week, which also crosses a year
// boundary.
test('a week goes from Monday to Sunday', () => {
  const days = (date: string) => getDatesInWeek(date).map(day => dayjs(day).format('DD/MM'))
  const shown = ['28/12', '29/12', '30/12', '31/12', '01/01', '02/01', '03/01']
  expect(days('2026-12-28T00:00:00')).toEqual(shown)
  expect(days('2027-01-03T23:59:00')).toEqual(shown)
})

test('splits an event into one piece per day', () => {
  const events = [
    event('long', at(1, '22:00'), at(3, '02:00')),
    event('short', at(2, '09:00'), at(2, '09:30')),
  ]
  const groups = filterRenderData(events, week)
  const shown = (day: string) =>
    groups[day]?.map(({ idView, start, end, diff }) => [
      idView,
      ...[start, end].map(date => dayjs(date).format('HH:mm')),
      Math.round(diff * 100) / 100,
    ])
  // The first piece is cut at 23:59 but keeps the duration of the whole event: 28 hours are 1680
  // of 1440 minutes, or 116.67 percent.
  expect(shown('21/12/2026')).toEqual([['long', '22:00', '23:59', 116.67]])
  // The long event comes first although it covers the day from midnight, because a spanning piece
  // takes its dates from the event's last day. Its 1439 whole minutes give 99.93 percent.
  expect(shown('22/12/2026')).toEqual([
    ['long', '00:00', '23:59', 99.93],
    ['short', '09:00', '09:30', 2.08],
  ])
  expect(shown('23/12/2026')).toEqual([['long', '00:00', '02:00', 8.33]])
  // A requested day without events has an empty list, not a missing entry.
  expect(shown('24/12/2026')).toEqual([])
})

// Only the middle day is requested, so neither the start nor the end of the event lies within it.
test('keeps an event that starts before the shown days and ends after them', () => {
  const running = event('running', at(1, '10:00'), at(5, '10:00'))
  const day = new Date(at(3, '12:00'))
  expect(filterRenderData([running], [day])['23/12/2026']).toHaveLength(1)
})

// Expected values are `left/zIndex` in the order of the input. In the second case, the event at
// 09:00 is third in the list, latest first, and has order 1 among its overlapping events: 1 * 10 +
// 8 = 18, with `zIndex` 101.
test.each([
  ['the first two in the list are not indented', '09:00-10:00 09:30-10:30 11:00-12:00', '8/100 0/100 0/100'],
  [
    'an event that starts when another ends overlaps it',
    '08:00-09:00 09:00-10:00 14:00-15:00 16:00-17:00',
    '8/100 18/101 0/100 0/100',
  ],
  [
    'of two with the same start, the shorter is indented less',
    '08:00-10:00 08:00-09:00 14:00-15:00 16:00-17:00',
    '18/101 8/100 0/100 0/100',
  ],
  ['an event inside another is moved to the front', '09:00-12:00 10:00-11:00', '0/100 120/101'],
  ['one of two equal events is moved to the front', '09:00-10:00 09:00-10:00', '120/101 0/100'],
  [
    'an event with only an edge visible is moved to the front',
    '09:00-12:00 10:00-11:00 14:00-15:00',
    '8/100 128/101 0/100',
  ],
])('indentation and zIndex of overlapping pieces: %s', (_, times, expected) => {
  const events = times
    .split(' ')
    .map((span, index) => event(`${index}`, at(2, span.slice(0, 5)), at(2, span.slice(6))))
  const positions = positionPieces(filterRenderData(events, week)['22/12/2026'] ?? [], 60)
  // `positionPieces` keeps the order latest first, so the results are sorted back by id to match
  // the input.
  positions.sort((a, b) => a.piece.idView.localeCompare(b.piece.idView))
  expect(positions.map(({ left, zIndex }) => `${left}/${zIndex}`).join(' ')).toBe(expected)
})

test('a short event gets the minimum height', () => {
  const pieces = filterRenderData([event('short', at(2, '10:30'), at(2, '10:45'))], week)['22/12/2026'] ?? []
  // At 60 points per hour, 10:30 lies at 10.5 * 60 = 630. Fifteen minutes would be 15 points high
  // and are raised to 40.
  expect(positionPieces(pieces, 60)).toMatchObject([{ top: 630, height: 40 }])
})
