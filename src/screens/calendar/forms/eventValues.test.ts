/*
 * Checks the request bodies built from a stored event and a set of edits. One event serves all
 * cases, and each update case lists only the fields that should differ from `stored`, so a field
 * that changes by accident fails the test.
 */
import { expect, test } from 'vitest'
import type { CalendarEventDetail } from '../calendarTypes'
import { type EventChanges, toDeleteBody, toUpdateBody } from './eventValues'

/**
 * Calendar entry for the second day of a two-day event. `start` is midnight in Vietnam, and `startRaw` is the
 * event's real start.
 */
const event: CalendarEventDetail = {
  idRoot: 'series',
  name: 'Hội thảo',
  code: 'NO_LONGER_KNOWN',
  description: 'Trình bày gói sản phẩm',
  location: 'Hà Nội',
  start: '2027-01-05T17:00:00Z',
  end: '2027-01-06T02:00:00Z',
  startRaw: '2027-01-05T02:00:00Z',
  endRaw: '2027-01-06T02:00:00Z',
  level: 'LOW',
  status: 'DONE',
  repeat: 2,
  comment: 'Mang theo biểu phí',
  userHrsCode: '1',
  listEventAssigns: [{ userHrsCode: '2', status: 'WAIT' }],
}
/**
 * The body for an event without edits. The times are the raw ones, `repeat` has become a string,
 * and the event's own user '1' follows the assigned '2'.
 */
const stored = {
  description: 'Trình bày gói sản phẩm',
  location: 'Hà Nội',
  start: event.startRaw,
  end: event.endRaw,
  isUpdateTime: false,
  level: 'LOW',
  result: '',
  code: 'NO_LONGER_KNOWN',
  name: 'Hội thảo',
  repeat: '2',
  status: 'DONE',
  comment: 'Mang theo biểu phí',
  scope: 'VIEW',
  rsId: 'rs',
  hrsCodeAssigns: ['2', '1'],
  idRoot: 'series',
}

/**
 * Each row holds a title, the edits and the expected differences. The stored event spans two days
 * yet keeps `repeat` '2', because only new times trigger the check. An end on the 7th gives '0',
 * and one on the 5th, the day of the start, keeps '2'.
 */
const changed: [string, EventChanges, object][] = [
  ['no change', {}, {}],
  ['a new comment', { comment: 'Tốt' }, { comment: 'Tốt' }],
  ['another activity type', { code: 'CALL' }, { code: 'CALL', name: 'Gọi điện' }],
  ['reopened', { isDone: false }, { status: 'NEW' }],
  ['all performers removed', { performers: [] }, { hrsCodeAssigns: ['9'] }],
  [
    'an end on another day, which stops the repetition',
    { end: '2027-01-07T02:00:00.000Z' },
    { end: '2027-01-07T02:00:00.000Z', isUpdateTime: true, repeat: '0' },
  ],
  [
    'an end on the same day',
    { end: '2027-01-05T03:00:00.000Z' },
    { end: '2027-01-05T03:00:00.000Z', isUpdateTime: true },
  ],
]

// `labelOf` gives the same label for every code, so a needless lookup would replace the stored
// name 'Hội thảo' and fail the other rows.
test.each(changed)('sends unchanged fields as they were stored: %s', (_, changes, expected) => {
  const user = { username: 'ha.nt', fullName: 'Hà', hrsCode: '9', branch: '' }
  const labelOf = () => 'Gọi điện'
  expect(toUpdateBody(event, changes, { rsId: 'rs', labelOf, user })).toEqual({ ...stored, ...expected })
})

// Without an `idRoot`, the body holds the `id` alone and no times.
test('an occurrence of a series is deleted by its stored times', () => {
  expect(toDeleteBody(event)).toEqual({ idRoot: 'series', start: event.startRaw, end: event.endRaw })
  expect(toDeleteBody({ ...event, idRoot: '', id: 'event' })).toEqual({ id: 'event' })
})
