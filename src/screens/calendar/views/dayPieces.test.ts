import { expect, test } from 'vitest'
import type { ListedCalendarEvent } from '#/screens/calendar/calendarTypes'
import { dayjs } from '#/utils/dates'
import { filterRenderData, getDatesInWeek, placePieces } from './dayPieces'

// Monday, 21 December 2026, and the days after it.
const at = (day: number, time: string) => dayjs(`2026-12-${20 + day}T${time}`).toISOString()
const event = (idView: string, start: string, end: string): ListedCalendarEvent => ({ idView, start, end })
const week = getDatesInWeek(at(7, '23:00'))

test('a week goes from Monday to Sunday', () => {
  const days = (date: string) => getDatesInWeek(date).map(day => dayjs(day).format('DD/MM'))
  const shown = ['28/12', '29/12', '30/12', '31/12', '01/01', '02/01', '03/01']
  expect(days('2026-12-28T00:00:00')).toEqual(shown)
  expect(days('2027-01-03T23:59:00')).toEqual(shown)
})

test('an event is cut into the days that it touches', () => {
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
  expect(shown('21/12/2026')).toEqual([['long', '22:00', '23:59', 116.67]])
  expect(shown('22/12/2026')).toEqual([
    ['long', '00:00', '23:59', 99.93],
    ['short', '09:00', '09:30', 2.08],
  ])
  expect(shown('23/12/2026')).toEqual([['long', '00:00', '02:00', 8.33]])
  expect(shown('24/12/2026')).toEqual([])
})

test('an event that runs through the whole shown range stays', () => {
  const running = event('running', at(1, '10:00'), at(5, '10:00'))
  const day = new Date(at(3, '12:00'))
  expect(filterRenderData([running], [day])['23/12/2026']).toHaveLength(1)
})

test('pieces that share time stand side by side, and none is too low to be read', () => {
  const times = [
    ['09:00', '12:00'],
    ['10:00', '11:00'],
    ['10:30', '10:45'],
    ['11:30', '13:00'],
    ['15:00', '15:10'],
    ['15:20', '16:00'],
    ['18:00', '19:00'],
  ]
  const events = times.map(([start = '', end = '']) => event(start, at(2, start), at(2, end)))
  const places = placePieces(filterRenderData(events, week)['22/12/2026'] ?? [], 60)
  const shown = places.map(({ piece, top, height, left, width }) => [piece.idView, top, height, left, width])
  const third = 100 / 3
  expect(shown).toEqual([
    ['09:00', 540, 180, 0, third],
    ['10:00', 600, 60, third, third],
    ['10:30', 630, 40, 2 * third, third],
    ['11:30', 690, 90, third, third],
    ['15:00', 900, 40, 0, 50],
    ['15:20', 920, 40, 50, 50],
    ['18:00', 1080, 60, 0, 100],
  ])
})
