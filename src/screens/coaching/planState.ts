import { convertString } from '#/utils/empty'
import type { CoachingPlanRow } from './coachingTypes'
import { groupOf } from './groupByRm'

/** What stands in the fields of a line once somebody has typed there. */
export type PlanDraft = { target?: string; notes?: string }

export type PlanState = {
  /** "MM/YYYY", of the rows. */
  month: string
  rows: CoachingPlanRow[]
  /** By line: what the server has last said of it, which a save is compared with and a cancel goes back to. */
  origins: Record<string, CoachingPlanRow>
  /** By line. */
  drafts: Record<string, PlanDraft>
  /** Groups in edit mode. They stay so while other months are loaded. */
  editing: string[]
}

export type PlanAction =
  | { type: 'loaded'; month: string; rows: CoachingPlanRow[] }
  | { type: 'saved'; month: string; rows: CoachingPlanRow[]; reply: CoachingPlanRow[] }
  | { type: 'opened' | 'closed' | 'cancelled'; row: CoachingPlanRow }
  | { type: 'typed'; row: CoachingPlanRow; draft: PlanDraft }

export type SavedPlans = Extract<PlanAction, { type: 'saved' }>

export const noPlans: PlanState = { month: '', rows: [], origins: {}, drafts: {}, editing: [] }

export function planReducer(state: PlanState, action: PlanAction): PlanState {
  switch (action.type) {
    case 'loaded':
      return { ...state, month: action.month, rows: action.rows, origins: byLine(action.rows), drafts: {} }
    case 'opened':
      return { ...state, editing: [...state.editing, groupOf(action.row)] }
    case 'closed': {
      const drafts = { ...state.drafts }
      for (const line of groupRows(state, action.row)) delete drafts[lineOf(line)]
      return { ...state, drafts, editing: state.editing.filter(group => group !== groupOf(action.row)) }
    }
    case 'cancelled': {
      const rows = state.rows.map(line => {
        const { target, notes } = originOf(state, line)
        return groupOf(line) === groupOf(action.row) ? { ...line, target, notes } : line
      })
      return planReducer({ ...state, rows }, { type: 'closed', row: action.row })
    }
    case 'typed':
      return { ...state, drafts: { ...state.drafts, [lineOf(action.row)]: action.draft } }
    case 'saved': {
      // Another month may have taken the place of the one that was saved.
      if (action.month !== state.month) return state
      const saved = byLine(action.rows)
      const rows = state.rows.map(row => saved[lineOf(row)] ?? row)
      return { ...state, rows, origins: { ...state.origins, ...byLine(action.reply) } }
    }
  }
}

export const draftOf = ({ drafts }: PlanState, row: CoachingPlanRow): PlanDraft => drafts[lineOf(row)] ?? {}

/** Nothing counts as 0; undefined means that the text is no number. */
export function readTarget(text: string) {
  const target = /[^\d.e+-]/i.test(text.trim()) ? Number.NaN : Number(text)
  return Number.isFinite(target) ? target : undefined
}

/** Whether every target typed in the group of a row is a number. */
export const canSave = (state: PlanState, row: CoachingPlanRow) =>
  groupRows(state, row).every(line => readTarget(draftOf(state, line).target ?? '') !== undefined)

/** What the save of a group sends: the lines that differ from what is stored. */
export function changedRows(state: PlanState, row: CoachingPlanRow): CoachingPlanRow[] {
  return groupRows(state, row).flatMap(line => {
    const { target = convertString(line.target), notes = convertString(line.notes) } = draftOf(state, line)
    const changes: Partial<CoachingPlanRow> = {}
    if (target !== convertString(line.target))
      Object.assign(changes, { target: readTarget(target), error: '' })
    if (notes !== convertString(line.notes)) changes.notes = notes
    const origin = originOf(state, line)
    const isStored = entriesOf(line) === entriesOf(origin)
    return Object.keys(changes).length > 0 || !isStored ? [{ ...line, ...changes }] : []
  })
}

const entriesOf = ({ target, notes }: CoachingPlanRow) => `${target ?? ''} ${notes ?? ''}`

const originOf = ({ origins }: PlanState, row: CoachingPlanRow) => origins[lineOf(row)] ?? row

const byLine = (rows: CoachingPlanRow[]) => Object.fromEntries(rows.map(row => [lineOf(row), row]))

const groupRows = ({ rows }: PlanState, row: CoachingPlanRow) =>
  rows.filter(other => groupOf(other) === groupOf(row))

const lineOf = ({ rmCode, rmLevelCode, rmTitleCode, coachingTopicCode }: CoachingPlanRow) =>
  [rmCode, rmLevelCode, rmTitleCode, coachingTopicCode].join('-')
