/*
 * Checks ticking, searching and collapsing in the tree of regions, branches and offices. A small
 * fixed tree feeds the tests, and a helper turns a string of taps into successive calls of the
 * toggle functions, each working on the ticks that the one before returned. The tests then compare
 * both the ticked units and the groups ticked as a whole, since the two lists can differ for the
 * same tree.
 */
import { expect, test } from 'vitest'
import type { BranchTreeNode } from './customerlimitApi'
import {
  ALL_UNITS,
  findUnits,
  type Ticks,
  toggleGroup,
  toggleUnit,
  unitRows,
  untickIncompleteGroups,
} from './unitTree'

const unit = (code: string, parentCode: string | null, name = code) => ({ code, name, parentCode })
/**
 * The order matters to the expected results: ticking V1 follows the tree and gives B1 O1 O2 B2,
 * while ticking all units follows this list and gives B1 B2 B3 O1 O2.
 */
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
/** Regions and branches have a checkbox that ticks everything in them. Offices don't. */
const hasGroupCheckbox = (code: string) => !code.startsWith('O')
const noTicks: Ticks = { units: [], groups: [] }

/** Taps checkboxes: "B1" for branch B1 only, "*V1" for the whole region V1, "*" for all units. */
function tapCheckboxes(codes: string, from = noTicks, shown: BranchTreeNode[] = all) {
  // Each tap starts from the result of the previous one, so "*V1 O1 O1" ticks the region, unticks
  // one office and ticks it again. O1 then comes last in units, and V1 and B1 don't become whole
  // again.
  return codes.split(' ').reduce((ticks, code) => {
    const change = code.startsWith('*') ? toggleGroup : toggleUnit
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
])('tapping $presses ticks "$units"', ({ presses, units, whole }) => {
  const ticks = tapCheckboxes(presses)
  expect(ticks.units.join(' ')).toBe(units)
  // Ticking a group also records its offices in groups. They are filtered out here because no
  // checkbox shows them.
  expect(ticks.groups.filter(hasGroupCheckbox).join(' ')).toBe(whole)
})

test('a region ticked during a search loses its tick once its other units appear', () => {
  // NFD splits accented letters into a base letter and combining marks, so the search must match
  // text that is encoded differently from the names. The brackets must match literally.
  const shown = findUnits(all, 'láng hạ (1)'.normalize('NFD'))
  expect(shown.map(({ code }) => code)).toEqual(['V1', 'B1', 'O1'])
  const ticks = tapCheckboxes('*V1', noTicks, shown)
  expect(ticks.units).toEqual(['B1', 'O1'])
  expect(ticks.groups).toContain('V1')
  // With the full tree shown, V1 also needs O2 and B2, and B1 also needs O2, so both lose their
  // group tick.
  expect(untickIncompleteGroups(trees, ticks).groups.filter(hasGroupCheckbox)).toEqual([])
})

test('selecting all units includes those hidden by a search', () => {
  // The search shows only V2 and B3, yet the result must hold the branches and offices of both
  // regions.
  const ticks = tapCheckboxes('*', noTicks, findUnits(all, 'đà nẵng'))
  expect(ticks.units).toEqual(['B1', 'B2', 'B3', 'O1', 'O2'])
  expect(untickIncompleteGroups(trees, ticks).groups).toContain(ALL_UNITS)
})

test('units are listed below their parent unless it is collapsed', () => {
  const codes = (collapsed: string[]) => unitRows(all, collapsed).map(row => row.unit.code)
  expect(codes([])).toEqual(['V1', 'B1', 'O1', 'O2', 'B2', 'V2', 'B3'])
  // Collapsing B1 hides O1 and O2 but leaves its sibling B2 in place.
  expect(codes(['B1', 'V2'])).toEqual(['V1', 'B1', 'B2', 'V2'])
})
