import { expect, test } from 'vitest'
import {
  canSave,
  changedRows,
  emptyPlanState,
  type PlanDraft,
  type PlanState,
  parseTarget,
  planReducer,
} from './planState'

const row = (coachingTopicCode: string, rmTitleCode = 'RM', target: number | null = 100) => ({
  rmCode: 'RM1',
  rmLevelCode: 'L1',
  rmTitleCode,
  coachingTopicCode,
  target,
  notes: null,
})
const rows = [row('loans'), row('deposits'), row('trade', 'TRADE', null), { ...row('loans'), rmCode: 'RM2' }]
const [first = row(''), second = row(''), third = row('')] = rows
const loaded = planReducer(emptyPlanState, { type: 'loaded', month: '05/2026', rows })

const type = (state: PlanState, line: typeof first, draft: PlanDraft) =>
  planReducer(state, { type: 'typed', row: line, draft })

test('saving sends only the changed rows of a group, including those with another RM title', () => {
  const typed = type(type(loaded, first, { target: '100', notes: '' }), third, { target: ' 12 ', notes: 'x' })
  expect(changedRows(typed, first)).toEqual([{ ...third, target: 12, error: '', notes: 'x' }])
  expect(changedRows(loaded, first)).toEqual([])
})

test('an invalid target blocks saving the whole group', () => {
  const typed = type(loaded, second, { target: '12a' })
  expect([canSave(typed, first), canSave(loaded, first)]).toEqual([false, true])
  expect(['', '-1.5', '1e2', '0x10', 'Infinity', '1,5'].map(parseTarget)).toEqual([
    0,
    -1.5,
    100,
    undefined,
    undefined,
    undefined,
  ])
})

test('closing a group discards its input, and saved rows only replace those of the same month', () => {
  const opened = planReducer(type(loaded, first, { notes: 'x' }), { type: 'opened', row: first })
  expect(planReducer(opened, { type: 'closed', row: first })).toEqual(loaded)

  const saved = [{ ...first, notes: 'x' }]
  expect(
    planReducer(loaded, { type: 'saved', month: '05/2026', rows: saved, reply: [] }).rows[0]?.notes,
  ).toBe('x')
  expect(planReducer(loaded, { type: 'saved', month: '04/2026', rows: saved, reply: [] })).toBe(loaded)
})

test("cancelling restores the server's response, and rows missing from the response are sent again", () => {
  const sent = [first, second].map(line => ({ ...line, target: 12.55 }))
  const reply = [{ ...first, target: 12.55, notes: 'seen' }]
  const saved = planReducer(loaded, { type: 'saved', month: '05/2026', rows: sent, reply })
  expect(saved.rows.slice(0, 2)).toEqual(sent)
  expect(changedRows(saved, first)).toEqual(sent)
  expect(planReducer(saved, { type: 'cancelled', row: first }).rows.slice(0, 2)).toEqual([...reply, second])
})
