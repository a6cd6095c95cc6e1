import { expect, test } from 'vitest'
import {
  canSave,
  changedRows,
  noPlans,
  type PlanDraft,
  type PlanState,
  planReducer,
  readTarget,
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
const loaded = planReducer(noPlans, { type: 'loaded', month: '05/2026', rows })

const type = (state: PlanState, line: typeof first, draft: PlanDraft) =>
  planReducer(state, { type: 'typed', row: line, draft })

test('a save sends every changed line of the group, whatever its title, and no other', () => {
  const typed = type(type(loaded, first, { target: '100', notes: '' }), third, { target: ' 12 ', notes: 'x' })
  expect(changedRows(typed, first)).toEqual([{ ...third, target: 12, error: '', notes: 'x' }])
  expect(changedRows(loaded, first)).toEqual([])
})

test('a target that is no number stops the save from any line', () => {
  const typed = type(loaded, second, { target: '12a' })
  expect([canSave(typed, first), canSave(loaded, first)]).toEqual([false, true])
  expect(['', '-1.5', '1e2', '0x10', 'Infinity', '1,5'].map(readTarget)).toEqual([
    0,
    -1.5,
    100,
    undefined,
    undefined,
    undefined,
  ])
})

test('a closed group forgets what was typed; what was saved shows only in its own month', () => {
  const opened = planReducer(type(loaded, first, { notes: 'x' }), { type: 'opened', row: first })
  expect(planReducer(opened, { type: 'closed', row: first })).toEqual(loaded)

  const saved = [{ ...first, notes: 'x' }]
  expect(
    planReducer(loaded, { type: 'saved', month: '05/2026', rows: saved, reply: [] }).rows[0]?.notes,
  ).toBe('x')
  expect(planReducer(loaded, { type: 'saved', month: '04/2026', rows: saved, reply: [] })).toBe(loaded)
})

test('a cancel goes back to what the server has answered to a save; a line that it left out is sent again', () => {
  const sent = [first, second].map(line => ({ ...line, target: 12.55 }))
  const reply = [{ ...first, target: 12.55, notes: 'seen' }]
  const saved = planReducer(loaded, { type: 'saved', month: '05/2026', rows: sent, reply })
  expect(saved.rows.slice(0, 2)).toEqual(sent)
  expect(changedRows(saved, first)).toEqual(sent)
  expect(planReducer(saved, { type: 'cancelled', row: first }).rows.slice(0, 2)).toEqual([...reply, second])
})
