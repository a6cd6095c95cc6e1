/*
 * Checks that ticking another person keeps a performer whose `code` is empty, although `code` is
 * the key given to `tick`.
 */
import { expect, test } from 'vitest'
import { tick } from '#/components/rmChoice'
import { performersOf } from './performersOf'

test('a manager, who has no RM code, stays when an RM joins', () => {
  const performers = performersOf({ userCode: '', fullNameUser: 'Phạm Thị Lan', userHrsCode: '1' })
  const joining = { code: 'RM1', fullName: 'Nguyễn Thu Hà', hrsCode: '2' }
  expect(tick(performers, joining, { key: 'code', text: 'fullName' })).toEqual([...performers, joining])
})
