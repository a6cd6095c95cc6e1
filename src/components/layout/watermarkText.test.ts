/*
 * Checks watermarkText with one fixed user and date: seven copies of a unit when the watermark is
 * on, undefined otherwise.
 */
import { expect, test } from 'vitest'
import { watermarkText } from './watermarkText'

const user = { username: 'ha.nt', fullName: 'Nguyễn Thu Hà', hrsCode: '1', branch: 'B', level: 7 }
/**
 * A code left out of the record is not found by the lookup, which is how the cases without
 * SECOND_PARAM work.
 */
const settings = (values: Record<string, string>) =>
  Object.entries(values).map(([code, value]) => ({ commonCategoryCode: 'W', code, name: '', value }))

test.each([
  [
    'a user field, the date and a text',
    { TURN_ON: 'true', FIRST_PARAM: 'username', SECOND_PARAM: 'Nội bộ' },
    'HA.NT - 26/12/2026 - Nội bộ    ',
  ],
  ['no text', { TURN_ON: 'true', FIRST_PARAM: 'username' }, 'HA.NT - 26/12/2026 '],
  ['a user field that contains a number', { TURN_ON: 'true', FIRST_PARAM: 'level' }, '7 - 26/12/2026 '],
  [
    "a field that users don't have",
    { TURN_ON: 'true', FIRST_PARAM: 'toString', SECOND_PARAM: 'A' },
    ' - A    ',
  ],
])('%s', (_, values, unit) => {
  // The unit's own trailing spaces come on top of the two-space separator.
  expect(watermarkText(settings(values), user, '26/12/2026')).toBe(Array(7).fill(unit).join('  '))
})

test.each(['', 'TRUE', '1'])('off with "%s"', TURN_ON => {
  expect(watermarkText(settings({ TURN_ON }), user, '26/12/2026')).toBeUndefined()
})
