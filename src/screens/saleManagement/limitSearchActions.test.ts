/*
 * Checks the filters that a tapped notification sets, by running the actions through the real root
 * reducer instead of comparing action lists. This also covers their order: the clearing action
 * comes after the new criteria and must not wipe them.
 */
import type { UnknownAction } from '@reduxjs/toolkit'
import { expect, test } from 'vitest'
import { rootreducer } from '#/store/rootReducer'
import { getDKKD } from './customerlimitSlice'
import { limitSearchActions } from './limitSearchActions'
import { setListRegionState } from './RegionSlice'

/**
 * `code` and `hrsCode` differ on purpose: the expected RM option carries "RM1" as its `hrsCode`,
 * not "101".
 */
const user = { username: 'ha.nt', fullName: 'Thu Hà', code: 'RM1', hrsCode: '101', branch: 'B1' }

/** Applies the Redux actions for a notification and returns the resulting search criteria. */
function criteriaAfter(type: string, startDate: string, by = user) {
  // Leftovers of an earlier search. Every notification type passed in must remove both, or the
  // list would stay narrowed by them.
  const before: UnknownAction[] = [getDKKD('0108472615'), setListRegionState(['B9'])]
  const state = [...before, ...limitSearchActions(type, startDate, by)].reduce<
    ReturnType<typeof rootreducer>
  >(rootreducer, rootreducer(undefined, { type: 'start' }))
  expect(state.RegionSlice.listRegionState).toEqual([])
  expect(state.customerlimitSlice.DKKD).toBe('')
  return state.customerlimitSlice
}

// Both date ranges start on 31 January 2026. Adding 60 days gives 1 April. Adding one month with
// `setMonth` gives 31 February, which rolls over to 3 March.
test.each([
  {
    types: ['NOTIFICATION_LIMIT_RESIGN', 'NOTI_LIMIT_RESIGN'],
    criteria: { startApproachDate: new Date(2026, 0, 31, 9), endApproachDate: new Date(2026, 3, 1, 9) },
  },
  {
    types: ['NOTIFICATION_LIMIT_NOT_ACTIVE', 'NOTI_NOT_ACTIVE'],
    criteria: { startAllotmentDate: new Date(2026, 0, 31, 9), endAllotmentDate: new Date(2026, 2, 3, 9) },
  },
  {
    types: ['NOTIFICATION_LIMIT_LOW_MINING', 'NOTI_LOW_MINING'],
    criteria: { tyLeKhaiThacHanMuc: '0', cacLoaiHanMuc: ['0'] },
  },
])('$types filter the limit list by the user and by the matching criteria', ({ types, criteria }) => {
  for (const type of types) {
    const limits = criteriaAfter(type, '2026-01-31T09:00:00')
    expect(limits).toMatchObject({ ...criteria, RmCode: ['RM1'] })
    expect(limits.valueRmCode).toMatchObject([{ fullName: 'RM1 - Thu Hà', hrsCode: 'RM1' }])
  }
})

test('the RM filter stays empty for a user without an RM code', () => {
  expect(criteriaAfter('NOTI_LIMIT_RESIGN', '2026-01-31', { ...user, code: '' }).RmCode).toEqual([])
})
