import { expect, test } from 'vitest'
import type { BranchTreeNode } from './customerlimitApi'
import { EVERYTHING, findUnits, settle, type Ticks, tickUnit, tickWhole, unitRows } from './unitTree'

const unit = (code: string, parentCode: string | null, name = code) => ({ code, name, parentCode })
const all = [
  unit('V1', null, 'Hà Nội'),
  unit('V2', null, 'Miền Trung'),
  unit('B1', 'V1', 'CN Đống Đa'),
  unit('B2', 'V1', 'CN Hoàn Kiếm'),
  unit('B3', 'V2', 'CN Đà Nẵng'),
  unit('O1', 'B1', 'PGD Láng Hạ (1)'),
  unit('O2', 'B1', 'PGD Thái Hà'),
]
const trees = { all, shown: all }
/** Units without others below them have no box for a whole. */
const isWhole = (code: string) => !code.startsWith('O')
const nothing: Ticks = { units: [], whole: [] }

/** Presses boxes one after the other; "*" marks those for a whole. */
function press(codes: string, from = nothing, shown: BranchTreeNode[] = all) {
  return codes.split(' ').reduce((ticks, code) => {
    const change = code.startsWith('*') ? tickWhole : tickUnit
    return change({ all, shown }, ticks, code.replace('*', ''))
  }, from)
}

test.each([
  { presses: 'B1 *V1', units: 'B1 O1 O2 B2', whole: 'V1 B1 B2' },
  { presses: 'B1 *B1', units: 'B1 O1 O2', whole: 'B1' },
  { presses: 'B1 O1 O2', units: 'B1 O1 O2', whole: '' },
  { presses: '*V1 B1', units: 'O1 O2 B2', whole: 'B2' },
  { presses: '*V1 O1', units: 'B1 O2 B2', whole: 'B2' },
  { presses: '*V1 O1 O1', units: 'B1 O2 B2 O1', whole: 'B2' },
  { presses: '*V1 *V1', units: '', whole: '' },
  { presses: '*', units: 'B1 B2 B3 O1 O2', whole: ' V1 V2 B1 B2 B3' },
  { presses: '* O1', units: 'B1 B2 B3 O2', whole: 'V2 B2 B3' },
  { presses: 'B3 * *', units: '', whole: '' },
])('pressing $presses ticks "$units"', ({ presses, units, whole }) => {
  const ticks = press(presses)
  expect(ticks.units.join(' ')).toBe(units)
  expect(ticks.whole.filter(isWhole).join(' ')).toBe(whole)
})

test('a region ticked during a search is no longer ticked as a whole once the rest of it shows', () => {
  const shown = findUnits(all, 'láng hạ (1)'.normalize('NFD'))
  expect(shown.map(({ code }) => code)).toEqual(['V1', 'B1', 'O1'])
  const ticks = press('*V1', nothing, shown)
  expect(ticks.units).toEqual(['B1', 'O1'])
  expect(ticks.whole).toContain('V1')
  expect(settle(trees, ticks).whole.filter(isWhole)).toEqual([])
})

test('everything means the units that a search hides, too', () => {
  const ticks = press('*', nothing, findUnits(all, 'đà nẵng'))
  expect(ticks.units).toEqual(['B1', 'B2', 'B3', 'O1', 'O2'])
  expect(settle(trees, ticks).whole).toContain(EVERYTHING)
})

test('units stand below the one that they belong to, unless it is folded', () => {
  const codes = (folded: string[]) => unitRows(all, folded).map(row => row.unit.code)
  expect(codes([])).toEqual(['V1', 'B1', 'O1', 'O2', 'B2', 'V2', 'B3'])
  expect(codes(['B1', 'V2'])).toEqual(['V1', 'B1', 'B2', 'V2'])
})
