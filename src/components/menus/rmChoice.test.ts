/*
 * Checks how `toggleRow` changes a selection: adding, removing, and the row that can only be
 * selected alone.
 */
import { expect, test } from 'vitest'
import type { RmRow } from './RmMultiPickerV2'
import { toggleRow } from './rmChoice'

const schema = { key: 'code', text: 'fullName' }
const all: RmRow = { code: '', fullName: 'Tất cả' }
const ha: RmRow = { code: 'RM1', fullName: 'Nguyễn Thu Hà', hrsCode: 'H1' }
/**
 * The code 0 is falsy but still an ordinary key, so this row must combine with others.
 */
const manh: RmRow = { code: 0, fullName: 'Trần Đức Mạnh', hrsCode: 'H2' }
/**
 * Without an `hrsCode`, this entry is matched by name, so tapping the full row for the same name
 * removes it.
 */
const heldByName: RmRow = { fullName: 'Nguyễn Thu Hà' }

test.each([
  ['adds a row at the end', [ha], manh, [ha, manh]],
  ['on "Tất cả" clears all other rows', [ha, manh], all, [all]],
  ['on another row clears "Tất cả"', [all], manh, [manh]],
  ['on a selected row clears it', [ha, manh], ha, [manh]],
  ['also clears an entry without a code, by its name', [heldByName, manh], ha, [manh]],
])('a tap %s', (_, chosen, row, expected) => {
  expect(toggleRow(chosen, row, schema)).toEqual(expected)
})
