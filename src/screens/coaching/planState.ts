import { convertString } from '#/utils/empty'
import type { CoachingPlanRow } from './coachingTypes'
import { groupKey } from './groupByRm'

/** Text entered for a row, not saved yet. */
export type PlanDraft = { target?: string; notes?: string }

export type PlanState = {
  /** Month of the rows, as "MM/YYYY". */
  month: string
  rows: CoachingPlanRow[]
  /** The server's last version of each row, by `rowKey`. */
  serverRows: Record<string, CoachingPlanRow>
  /** Unsaved input, by `rowKey`. */
  drafts: Record<string, PlanDraft>
  /** The `groupKey`s of the row groups that are being edited. */
  editing: string[]
}

export type PlanAction =
  | { type: 'loaded'; month: string; rows: CoachingPlanRow[] }
  | { type: 'saved'; month: string; rows: CoachingPlanRow[]; reply: CoachingPlanRow[] }
  | { type: 'opened' | 'closed' | 'cancelled'; row: CoachingPlanRow }
  | { type: 'typed'; row: CoachingPlanRow; draft: PlanDraft }

export type SavedPlans = Extract<PlanAction, { type: 'saved' }>

export const emptyPlanState: PlanState = { month: '', rows: [], serverRows: {}, drafts: {}, editing: [] }

export function planReducer(state: PlanState, action: PlanAction): PlanState {
  switch (action.type) {
    case 'loaded':
      return {
        ...state,
        month: action.month,
        rows: action.rows,
        serverRows: indexByKey(action.rows),
        drafts: {},
      }
    case 'opened':
      return { ...state, editing: [...state.editing, groupKey(action.row)] }
    case 'closed': {
      const drafts = { ...state.drafts }
      for (const line of groupRows(state, action.row)) delete drafts[rowKey(line)]
      return { ...state, drafts, editing: state.editing.filter(group => group !== groupKey(action.row)) }
    }
    case 'cancelled': {
      const rows = state.rows.map(line => {
        const { target, notes } = serverRowOf(state, line)
        return groupKey(line) === groupKey(action.row) ? { ...line, target, notes } : line
      })
      return planReducer({ ...state, rows }, { type: 'closed', row: action.row })
    }
    case 'typed':
      return { ...state, drafts: { ...state.drafts, [rowKey(action.row)]: action.draft } }
    case 'saved': {
      // The saved rows may belong to another month than the one shown.
      if (action.month !== state.month) return state
      const saved = indexByKey(action.rows)
      const rows = state.rows.map(row => saved[rowKey(row)] ?? row)
      return { ...state, rows, serverRows: { ...state.serverRows, ...indexByKey(action.reply) } }
    }
  }
}

export const draftOf = ({ drafts }: PlanState, row: CoachingPlanRow): PlanDraft => drafts[rowKey(row)] ?? {}

/** Parses a coaching target. Returns 0 for an empty string, and undefined if the string isn't a number. */
export function parseTarget(text: string) {
  const target = /[^\d.e+-]/i.test(text.trim()) ? Number.NaN : Number(text)
  return Number.isFinite(target) ? target : undefined
}

/** A group can be saved if all targets entered in its rows are valid. */
export const canSave = (state: PlanState, row: CoachingPlanRow) =>
  groupRows(state, row).every(line => parseTarget(draftOf(state, line).target ?? '') !== undefined)

/** Whether the user has changed a target or a note and hasn't saved it yet. */
export const hasChanges = (state: PlanState) =>
  state.rows.some(row => inputText({ ...row, ...draftOf(state, row) }) !== inputText(row))

/** Returns the changed rows that are in the same group as `row`. */
export function changedRows(state: PlanState, row: CoachingPlanRow): CoachingPlanRow[] {
  return groupRows(state, row).flatMap(line => {
    const { target = convertString(line.target), notes = convertString(line.notes) } = draftOf(state, line)
    const changes: Partial<CoachingPlanRow> = {}
    if (target !== convertString(line.target))
      Object.assign(changes, { target: parseTarget(target), error: '' })
    if (notes !== convertString(line.notes)) changes.notes = notes
    const origin = serverRowOf(state, line)
    const isSaved = inputText(line) === inputText(origin)
    return Object.keys(changes).length > 0 || !isSaved ? [{ ...line, ...changes }] : []
  })
}

const inputText = ({ target, notes }: CoachingPlanRow) => `${target ?? ''} ${notes ?? ''}`

const serverRowOf = ({ serverRows }: PlanState, row: CoachingPlanRow) => serverRows[rowKey(row)] ?? row

const indexByKey = (rows: CoachingPlanRow[]) => Object.fromEntries(rows.map(row => [rowKey(row), row]))

const groupRows = ({ rows }: PlanState, row: CoachingPlanRow) =>
  rows.filter(other => groupKey(other) === groupKey(row))

const rowKey = ({ rmCode, rmLevelCode, rmTitleCode, coachingTopicCode }: CoachingPlanRow) =>
  [rmCode, rmLevelCode, rmTitleCode, coachingTopicCode].join('-')
