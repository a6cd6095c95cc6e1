import { expect, test } from 'vitest'
import type { RmRow } from './RmMultiPickerV2'
import { tick } from './rmChoice'

const schema = { key: 'code', text: 'fullName' }
const all: RmRow = { code: '', fullName: 'Tất cả' }
const ha: RmRow = { code: 'RM1', fullName: 'Nguyễn Thu Hà', hrsCode: 'H1' }
const manh: RmRow = { code: 0, fullName: 'Trần Đức Mạnh', hrsCode: 'H2' }
const heldByName: RmRow = { fullName: 'Nguyễn Thu Hà' }

test.each([
  ['adds a row at the end', [ha], manh, [ha, manh]],
  ['lets the row for all stand alone', [ha, manh], all, [all]],
  ['drops the row for all with the next one', [all], manh, [manh]],
  ['takes a ticked row out', [ha, manh], ha, [manh]],
  ['takes out an entry that is only known by its name', [heldByName, manh], ha, [manh]],
])('a touch %s', (_, chosen, row, expected) => {
  expect(tick(chosen, row, schema)).toEqual(expected)
})
