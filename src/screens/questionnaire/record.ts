import { store } from '#/store/store'
import { withImpliedReason } from './conclusion'
import type { AnswerEntry, LendingRecord } from './questionnaireTypes'
import type { Block, Question } from './questions/questionTypes'
import { setUpdateParams } from './zoriLendingFormSlice'

export const readRecord = () => store.getState().zoriLendingFormState.updateParams

/** Reads the current value from the store, because the value from the last render may be outdated. */
export const hasUnsavedAnswers = () => store.getState().zoriLendingFormState.isSave === false

/** Merges the answers that `change` returns into the stored questionnaire. */
export function updateRecord(change: (record: LendingRecord) => LendingRecord) {
  const record = readRecord()
  store.dispatch(setUpdateParams(withImpliedReason({ ...record, ...change(record) })))
}

/** Returns the title that is stored with the answers. The title of a required question ends with "*". */
export const storedHeading = ({ title, isRequired }: Block) => (isRequired ? `${title}*` : title)

/** Stores the answer to a question, and the title of the `block` that contains the question. */
export function updateAnswer(
  block: Block,
  { key, label, caption }: Question,
  change: (entry: AnswerEntry) => AnswerEntry,
) {
  const heading = storedHeading(block)
  updateRecord(record => ({
    ...(block.key && { [block.key]: { label: heading } }),
    [key]: { label: label ?? caption ?? heading, ...change(record[key] ?? {}) },
  }))
}
