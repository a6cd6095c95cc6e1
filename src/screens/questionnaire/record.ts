import { store } from '#/store/store'
import { withGivenReason } from './conclusion'
import type { AnswerEntry, LendingRecord } from './questionnaireTypes'
import type { Block, Question } from './questions/questionTypes'
import { setUpdateParams } from './zoriLendingFormSlice'

export const readRecord = () => store.getState().zoriLendingFormState.updateParams

/** With the text whose editing has just ended. */
export const hasUnsavedAnswers = () => store.getState().zoriLendingFormState.isSave === false

/** Puts whole entries into the record; they are made from the record as it is now. */
export function updateRecord(change: (record: LendingRecord) => LendingRecord) {
  const record = readRecord()
  store.dispatch(setUpdateParams(withGivenReason({ ...record, ...change(record) })))
}

/** The heading as it is stored. */
export const labelOf = ({ title, isRequired }: Block) => (isRequired ? `${title}*` : title)

/** Stores the answer of a question, and the heading over its parts. */
export function updateAnswer(
  block: Block,
  { key, label, caption }: Question,
  change: (entry: AnswerEntry) => AnswerEntry,
) {
  const heading = labelOf(block)
  updateRecord(record => ({
    ...(block.key && { [block.key]: { label: heading } }),
    [key]: { label: label ?? caption ?? heading, ...change(record[key] ?? {}) },
  }))
}
